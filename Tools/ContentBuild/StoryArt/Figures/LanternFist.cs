using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of the fist that lifts a lantern, each finger is seen to roll in, and the thumb to lie across them. In pixels of its still.</summary>
static class LanternFist
{
    static readonly SKColor _line = Tone.Hex("6E1E14");

    public static void Draw(SKCanvas c)
    {
        foreach (var end in new[] { "1093,343 1091,350 1094,356 1100,359", "1077,376 1073,383 1076,390 1083,392", "1083,393 1073,399 1073,408 1079,414",
            "1081,415 1075,421 1076,429 1084,433" })
            c.Stroke($"{end}", 3, _line, .5f, .25f);
        c.Trace($"1094,357! 1103,360 1109,366 1111,374 1108,381 1102,384 1094,382 1082,376 1068,371!", _line, 2.8f);
    }
}
