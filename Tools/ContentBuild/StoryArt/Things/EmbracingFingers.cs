using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of the arm round the boy one sees the fingers that come round his own, and press its sleeve in. In pixels of their still.</summary>
static class EmbracingFingers
{
    static readonly SKColor _skin = Tone.Hex("FFDDBC"), _shade = Tone.Hex("F2AE94"), _line = Tone.Hex("8C2A2C"), _fold = Tone.Hex("2E8A6C");

    /// <summary>Where each comes round the edge of the sleeve, how long it is there, and whither it points.</summary>
    static readonly (float X, float Y, float Long, float Turn)[] _all =
        [(1116, 633, 21, 160), (1109, 619, 28, 156), (1101, 604, 31, 152), (1092, 590, 27, 147)];

    public static void Draw(SKCanvas c)
    {
        foreach (var (x, y, reach, turn) in _all)
            c.Move(x, y, () => c.Layer(SKBlendMode.Multiply,
                () => c.Stroke($"2,-3 {reach * .6f},-5 {reach + 6},-2", 15, Tone.Hex("6CB09C"), .6f, .5f), 2), 1, turn);
        c.Stroke($"1076,583 1062,588 1050,600", 4, _fold, .1f, .05f);
        c.Stroke($"1092,636 1080,646 1074,660", 4, _fold, .1f, .05f);
        foreach (var (x, y, reach, turn) in _all) c.Move(x, y, () => Finger(c, reach), 1, turn);
    }

    static void Finger(SKCanvas c, float reach)
    {
        using var finger = Curve.Closed(
            $"-2,0 0,-6 5,-7.4 {reach * .5f},-6.4 {reach - 4},-6 {reach},-3 {reach + .6f},1 {reach - 3},5 {reach * .5f},6.4 5,7 0,6");
        using var nail = Curve.Closed($"{reach - 8},-2 {reach - 3},-3 {reach - 1},0 {reach - 3},3 {reach - 8},3");
        c.Line(finger, _line, 4.2f);
        c.Fill(finger, _skin);
        c.Inside(finger, () => c.Crescent(finger, new(1, 4), _shade));
        c.Fill(nail, Tone.Hex("FFEDE2"));
        c.Line(nail, _shade, 1);
    }
}
