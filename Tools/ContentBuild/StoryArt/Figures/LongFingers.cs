using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The fingers round a telephone part only at their knuckles, and bend in their joints. In pixels of its still.</summary>
static class LongFingers
{
    static readonly SKColor _line = Tone.Hex("76202E"), _shade = Tone.Hex("D0707C");

    public static void Draw(SKCanvas c)
    {
        foreach (var gap in new[] { "1060,352 1071,359 1081,366 1090,374", "1046,370 1058,378 1070,386 1080,394", "1042,393 1052,399 1063,406 1073,412" })
            c.Stroke($"{gap}", 3, _line, .3f, .05f);
        foreach (var knuckle in new[] { "1088,357 1094,358 1098,363", "1083,376 1089,378 1092,383", "1075,395 1081,397 1084,402" })
            c.Stroke($"{knuckle}", 3, _shade, .5f, .1f);
    }
}
