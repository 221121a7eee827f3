namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A weapon that burns shines on its wearer from the right: the cheek has a warm plane with a clear border, and the side of the trunk that is turned away
/// lies deeper.
/// </summary>
sealed class FireLight(Frame frame, SKColor flame)
{
    const float Beyond = 600;

    static readonly SKColor _dusk = new(0xC6, 0xB6, 0xDE), _orange = new(0xFF, 0x80, 0x20);

    static readonly string[] _trunk = ["body", "armhole"];

    readonly SKColorFilter _blush = Light(flame.Mix(_orange, .4f), .18f), _deep = ClearShade.Of(_dusk);

    /// <returns>how to paint a part in this light</returns>
    public Action<SKCanvas> On(string part, Action<SKCanvas> paint)
    {
        if (part == "face") return c => Draw(c, paint, (_blush, Cheek()));
        return _trunk.Any(form => part.StartsWith(form, StringComparison.Ordinal)) ? c => Draw(c, paint, (_deep, Far())) : paint;
    }

    static void Draw(SKCanvas c, Action<SKCanvas> paint, params (SKColorFilter Light, SKPath Plane)[] planes)
    {
        using var form = Painting.Record(paint);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            foreach (var (light, plane) in planes)
            {
                using var lit = new SKPaint { ColorFilter = light, BlendMode = SKBlendMode.SrcATop };
                c.Save();
                c.ClipPath(plane, SKClipOperation.Intersect, true);
                c.SaveLayer(lit);
                c.DrawPicture(form);
                c.Restore();
                c.Restore();
                plane.Dispose();
            }
        });
    }

    /// <summary>Every colour takes on some of the light's. Outlines take on less, as they have none of their own.</summary>
    static SKColorFilter Light(SKColor color, float strength)
    {
        return SKColorFilter.CreateColorMatrix([.. Row(color.Red, 0), .. Row(color.Green, 1), .. Row(color.Blue, 2), 0, 0, 0, 1, 0]);

        float[] Row(byte light, int channel)
        {
            var row = new float[5];
            row[channel] = 1 - strength * (1 - light / 255f);
            row[4] = strength * light / 255;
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
