/*
 * Paints three piles, each from its lowest coin upwards, so that a coin covers the face of the one
 * below and leaves its notched edge in sight.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Coins for the next rounds, which players pile up on the machine.</summary>
static class CoinPiles
{
    const int Wide = 27, Flat = 10, Thick = 9;

    static readonly Shades _silver = Shades.Of(Tone.Hex("B8C0E8"));

    public static void Draw(SKCanvas c)
    {
        Pile(c, 1196, 646, 7);
        Pile(c, 1168, 690, 4);
        Pile(c, 1222, 704, 2);
    }

    /// <param name="y">where its lowest coin lies</param>
    static void Pile(SKCanvas c, float x, float y, int coins)
    {
        c.Ground(x + 9, y + Thick, Wide + 14, Flat + 5, Tone.Hex("2A1870"));
        // The remainder shifts the coins by -2, 0, 2, -1 and 1, then starts over, so a pile looks
        // careless and is still the same on each run.
        for (var i = 0; i < coins; i++) Coin(c, x + i * 7 % 5 - 2, y - i * Thick);
    }

    static void Coin(SKCanvas c, float x, float y) => c.Move(x, y, () =>
    {
        using var edge = Geo.Svg($"M{-Wide} 0 V{Thick} A{Wide} {Flat} 0 0 0 {Wide} {Thick} V0Z");
        using var face = Curve.Oval(0, 0, Wide, Flat);
        using var rim = Curve.Oval(0, 0, Wide - 4, Flat - 2);
        c.Line(edge, _silver.Line, 3);
        c.Fill(edge, new SKPoint(-Wide, 0), new SKPoint(Wide, 0), _silver.Shade, Tone.White, _silver.Base, _silver.Shade, Tone.Hex("F0A8E8"));
        for (var notch = -Wide + 4; notch < Wide; notch += 4)
        {
            // How far the front of the ellipse hangs down at this notch: some 5.2 at -23, almost
            // 10 near the middle. Without the cast the division would be one of whole numbers and
            // give 0, and notch has to stay within Wide for the root to exist.
            var bow = Flat * MathF.Sqrt(1 - notch * notch / (float)(Wide * Wide));
            c.Trace($"{notch},{bow + 1}! {notch},{bow + Thick - 1}!", _silver.Line.Fade(.45f), 1);
        }
        c.Line(face, _silver.Line, 2);
        c.Fill(face, new SKPoint(-Wide, -Flat), new SKPoint(Wide, Flat), Tone.White, _silver.Light, _silver.Base);
        c.Line(rim, _silver.Shade, 1.4f);
        c.Text("100", 0, 0, TextStyle.Title.At(13), _silver.Line, Align.Center);
    });
}
