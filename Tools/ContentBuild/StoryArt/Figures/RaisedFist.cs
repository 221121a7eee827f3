/*
 * Paints a raised fist from back to front over a still: the back of the hand, four fingers, then
 * the thumb. Whatever comes later hides part of what came before, so the order of the calls in
 * Draw and of the entries in _fingers is what makes the fingers overlap. Nearly every shape gets
 * its dark line first and its skin after, which hides the inner half of the line.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The knuckles of a fist stand in an arc, and its thumb holds the fingers down. In pixels of its still.</summary>
static class RaisedFist
{
    static readonly SKColor _line = Tone.Hex("742030"), _skin = Tone.Hex("F8CCA2"), _shade = Tone.Hex("F0907E");

    /// <summary>From the smallest to the first, each over the one before.</summary>
    static readonly string[] _fingers =
    [
        "1266,196 1270,182 1280,177 1290,182 1294,196 1291,220 1284,240 1274,243 1264,232",
        "1237,186 1240,165 1252,158 1266,163 1272,180 1270,210 1264,234 1250,240 1239,232",
        "1205,182 1208,159 1221,151 1236,155 1243,172 1242,204 1238,236 1222,240 1208,232",
        "1175,194 1178,172 1190,162 1204,166 1211,184 1211,210 1206,238 1192,246 1179,234",
    ];

    public static void Draw(SKCanvas c)
    {
        // The two sides are traced apart from each other, so no line crosses the wrist, where
        // 1230,304 closes the filled shape.
        const string thumbSide = "1193,296! 1182,278 1174,256 1178,228!";
        const string outside = "1236,156! 1268,158 1292,172 1304,196 1305,216 1301,240 1291,268 1279,292 1267,315!";
        using var hand = Curve.Closed($"{thumbSide} {outside} 1230,304");
        c.Trace($"{thumbSide}", _line, 5);
        c.Trace($"{outside}", _line, 5);
        c.Fill(hand, _skin);
        c.Inside(hand, () =>
        {
            c.Stroke($"1262,150 1296,176 1302,214 1296,250 1282,290 1264,326", 30, _shade, .4f, .4f);
            c.Stroke($"1214,268 1226,280 1226,298", 9, _shade.Fade(.7f), .3f, .1f);
        });
        // The outlines run from right to left, from about x 1266 to 1175. Another order would
        // change which finger covers its neighbour.
        foreach (var outline in _fingers)
        {
            using var finger = Curve.Closed(outline);
            c.Line(finger, _line, 5);
            c.Fill(finger, _skin);
            c.Inside(finger, () => c.Crescent(finger, new(-5, -3), _shade));
        }
        // The thumb spans about y 222 to 268 and must come last to cover the lower ends of the
        // fingers.
        Thumb(c);
    }

    static void Thumb(SKCanvas c)
    {
        const string outline = "1177,262! 1178,246 1190,234 1210,227 1234,223 1254,222 1267,227 1271,237 1264,247 1246,251 1226,256 1212,268!";
        using var thumb = Curve.Closed(outline);
        c.Trace($"{outline}", _line, 5);
        c.Fill(thumb, _skin);
        c.Inside(thumb, () => c.Stroke($"1208,272 1226,255 1246,249 1268,243", 8, _shade, .4f, .2f));
        c.Stroke($"1222,227 1227,235 1225,243", 2.4f, _shade, .4f, .1f);
        using var nail = Curve.Closed("1246,228! 1260,228 1266,234 1262,240 1248,242! 1244,235");
        c.Fill(nail, Tone.Hex("FFE0D4"));
        c.Line(nail, _shade, 1.4f);
    }
}
