using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of an arm whose elbow rests on the wall, the upper half comes out of its sleeve behind the forearm. In pixels of its still.</summary>
static class ProppedElbow
{
    static readonly SKColor _line = Tone.Hex("A03438");

    public static void Draw(SKCanvas c)
    {
        using var wall = Curve.Poly(1120, 634, 1240, 634, 1240, 670, 1120, 670);
        c.Inside(wall, () => c.Layer(SKBlendMode.Multiply, () => c.Stroke($"1136,634 1176,640 1216,634", 18, Tone.Hex("8A70B0"), .5f, .3f), 3));
        const string outside = "1180,530! 1194,547 1206,570 1214,594 1217,614 1212,628 1200,634!";
        using var upper = Curve.Closed($"1147,537! 1164,534 {outside} 1184,634! 1196,622 1196,606 1186,584 1170,562!");
        c.Fill(upper, new SKPoint(1160, 545), new SKPoint(1206, 620), Tone.Hex("E08A78"), Tone.Hex("F8B898"));
        c.Inside(upper, () => c.Stroke($"1176,634 1198,632 1216,618", 9, Tone.Hex("DC8078"), .5f, .2f));
        c.Trace($"{outside}", _line, 3);
        c.Stroke($"1146,536 1164,552 1180,572 1191,592 1197,612", 3, _line, .9f, .1f);
    }
}
