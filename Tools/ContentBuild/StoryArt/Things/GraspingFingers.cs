using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers that hold an arm reach round it into the bend of its elbow. In pixels of their still.</summary>
static class GraspingFingers
{
    static readonly SKColor _line = Tone.Hex("5A1C34"), _fold = Tone.Hex("821D15");

    /// <summary>What lies between them, and above and below them.</summary>
    static readonly string[] _sides =
    [
        "908,591.5 924,586 946,588 976,601", "902,608 930,602 952,604 976,614", "900,623 932,618 954,620 976,628",
        "902,639 932,635 954,635.5 976,641", "908,655 932,654 952,652 976,653",
    ];

    static readonly (string Skin, string Shade)[] _tones = [("FBC67C", "F2A878"), ("F6C79C", "EC8576"), ("EFA98A", "E0605E"), ("E99C82", "DF595A")];

    public static void Draw(SKCanvas c)
    {
        using var forearm = Curve.Closed("904,560! 940,562! 950,574 961,588 969,604 971,622 967,646 957,670! 906,670! 905,640 902,622 904,606 908,592");
        c.Inside(forearm, () =>
        {
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"930,660 952,658 976,657", Tone.Hex("A83C38"), 9), 2);
            foreach (var (i, (skin, shade)) in _tones.Index())
            {
                using var finger = Curve.Closed($"{_sides[i]}! {string.Join(' ', _sides[i + 1].Split(' ').Reverse())}!");
                c.Fill(finger, new SKPoint(902, 0), new SKPoint(934, 0), Tone.Hex(i == 0 ? skin : "F8C8A2"), Tone.Hex(skin));
                c.Inside(finger, () => c.Move(0, -2, () => c.Stroke($"{_sides[i + 1]}", 8, Tone.Hex(shade), .8f, .5f)));
            }
        });
        using var bend = Curve.Closed("890,560! 940,562! 950,574 961,588 969,604 971,622 967,646 957,670! 890,670!");
        c.Inside(bend, () =>
        {
            foreach (var (i, side) in _sides.Index())
                if (i is 0 or 4) c.Trace($"{side}", _line, 2.4f);
                else c.Stroke($"{side}", 2.4f, _line, .7f, .5f);
        });
        c.Stroke($"946,569 961,588 969,604 971,622 967,646 957,670", 5, _fold, .5f, .1f);
    }
}
