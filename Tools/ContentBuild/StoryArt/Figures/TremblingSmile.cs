using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Who says that all is well, and weeps, smiles with closed lips that are not quite steady. In pixels and in the colours of its still.</summary>
static class TremblingSmile
{
    static readonly SKColor _line = Tone.Hex("7A2448");

    public static void Draw(SKCanvas c)
    {
        using var skin = Curve.Closed("642,422! 656,426 674,430 693,428! 696,434 686,440 672,441 656,438 646,431");
        c.Layer(SKBlendMode.SrcOver, () => c.Fill(skin, new SKPoint(645, 0), new SKPoint(692, 0), Tone.Hex("FAE9DD"), Tone.Hex("FBE5DC")), .8f);
        c.Stroke($"645,424 651,429.5 658,432.4 664,433.6 669,433.1 674,433.8 681,432.6 687,429.5 692,425", 4, _line, .35f, .35f);
    }
}
