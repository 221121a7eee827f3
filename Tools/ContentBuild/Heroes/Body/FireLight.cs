using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A weapon that burns shines on its wearer from the right: the cheek has a warm plane with a clear border, and the side of the trunk that is turned
/// away lies deeper.
/// </summary>
sealed class FireLight(Frame frame)
{
    const float Beyond = 600;

    static readonly string[] _trunk = ["body", "armhole"];

    static readonly SKColorFilter _blush = Light("2E1A09", "FFF8E2"), _deep = ClearShade.Of(Tone.Hex("C6B6DE"));

    /// <returns>how to paint a part in this light</returns>
    public Action<SKCanvas> On(string part, Action<SKCanvas> paint)
    {
        if (part == "face") return c => Draw(c, paint, _blush, Cheek());
        return _trunk.Any(form => part.StartsWith(form, StringComparison.Ordinal)) ? c => Draw(c, paint, _deep, Far()) : paint;
    }

    static void Draw(SKCanvas c, Action<SKCanvas> paint, SKColorFilter light, SKPath plane)
    {
        using var form = Painting.Record(paint);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            using var lit = new SKPaint { ColorFilter = light, BlendMode = SKBlendMode.SrcATop };
            c.Save();
            c.ClipPath(plane, SKClipOperation.Intersect, true);
            c.SaveLayer(lit);
            c.DrawPicture(form);
            c.Restore();
            c.Restore();
            plane.Dispose();
        });
    }

    /// <summary>One colour of light would make blue cloth green or white cloth look like skin, so black and white each tell what becomes of them.</summary>
    static SKColorFilter Light(string black, string white)
    {
        var (dark, light) = (Tone.Hex(black), Tone.Hex(white));
        return SKColorFilter.CreateColorMatrix(
            [.. Row(dark.Red, light.Red, 0), .. Row(dark.Green, light.Green, 1), .. Row(dark.Blue, light.Blue, 2), 0, 0, 0, 1, 0]);

        static float[] Row(byte from, byte to, int channel)
        {
            var row = new float[5];
            row[channel] = (to - from) / 255f;
            row[4] = from / 255f;
            return row;
        }
    }

    static SKPath Cheek() => Curve.Closed($"70,-6! 44,22 36,52 44,76 14,116! {Beyond},116! {Beyond},-6!");

    SKPath Far()
    {
        var (s, w, h) = (frame.Chest, frame.Waist, frame.Hip);
        return Curve.Closed($@"{-s * .5f},120! {-s * .56f},190 {-s * .5f},250 {-s * .24f},306! {-w * .5f},340 {-w * .42f},400 {-h * .3f},540! {-Beyond},540!
            {-Beyond},120!");
    }
}
