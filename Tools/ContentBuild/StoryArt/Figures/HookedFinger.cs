using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The first finger of the hand that holds up a stone hooks round its edge. In pixels of its still.</summary>
static class HookedFinger
{
    static readonly SKColor _skin = Tone.Hex("FFDCCE"), _line = Tone.Hex("8A4858");

    public static void Draw(SKCanvas c)
    {
        using var tip = Curve.Closed("986,334! 977,322! 967,325 959,333 956,342 959,348 965,347 971,341 983,341!");
        c.Layer(SKBlendMode.Multiply, () => c.Move(-2, 4, () => c.Fill(tip, Tone.Hex("5C88D8"))), 2);
        c.Fill(tip, _skin);
        c.Stroke($"962,347 967,344 972,339 981,337", 3, Tone.Hex("F4B8A4"), .4f, .4f);
        c.Trace($"977,322! 967,325 959,333 956,342 959,348 965,347 971,341 983,341!", _line, 2.2f);
    }
}
