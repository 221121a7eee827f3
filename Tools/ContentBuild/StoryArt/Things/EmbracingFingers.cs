using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of the arm round the boy one sees the fingers that come round his own. In pixels of their still.</summary>
static class EmbracingFingers
{
    static readonly SKColor _skin = Tone.Hex("FFDDBC"), _shade = Tone.Hex("F2AE94"), _line = Tone.Hex("8C2A2C");

    static readonly (float X, float Y, float Size, float Turn)[] _all =
        [(1116, 640, .84f, 164), (1109, 622, 1, 160), (1099, 603, 1.06f, 157), (1087, 585, .98f, 153)];

    public static void Draw(SKCanvas c)
    {
        using var finger = Curve.Closed("-6,0 -5,-8 6,-10 22,-9 36,-9.5 50,-8 57,-4 58,1 54,7 44,9 32,8.5 18,10 4,10 -5,8");
        using var sleeve = Curve.Closed("1000,520! 1068,555! 1090,585 1108,612 1125,655! 1130,680! 1000,680!");
        c.Inside(sleeve, () => c.Layer(SKBlendMode.Multiply, () => c.Move(-3, 4, () => Each(() => c.Line(finger, Tone.Hex("5C9C8C"), 8))), 2.5f));
        Each(() =>
        {
            c.Line(finger, _line, 5);
            c.Fill(finger, _skin);
            c.Inside(finger, () =>
            {
                c.Trace($"-8,-9 8,-10 24,-7 38,-9 54,-9", _shade, 7);
                c.Stroke($"23,9 26,5 25,1", 1.8f, _shade, .3f, .1f);
            });
            using var nail = Curve.Closed("46,-3 52,-4 56,0 53,5 47,5 45,1");
            c.Fill(nail, Tone.Hex("FFE9DA"));
            c.Line(nail, _shade, 1.3f);
        });

        void Each(Action paint)
        {
            foreach (var (x, y, size, turn) in _all) c.Move(x, y, paint, size, turn);
        }
    }
}
