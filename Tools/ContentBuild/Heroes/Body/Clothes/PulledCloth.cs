namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Folds on the upper body, in a tone between light and shade. Where the body is short, cloth is pushed together at the waist; on the other side it is pulled
/// down from the armpit. They part where the cloth is held, and run out in points.
/// </summary>
/// <param name="chest">half the width of the garment there</param>
/// <param name="waist">the same at the waist</param>
sealed class PulledCloth(float chest, float waist, Shades tone)
{
    public void Draw(SKCanvas c, int pressed)
    {
        var (s, w) = (chest, waist);
        Paint(c, -pressed, s, (26, $"{s + 8},244 {s * .74f},258 {s * .3f},330"), (26, $"{s + 8},250 {s * .86f},292 {s * .5f},392"),
            (20, $"{s + 8},258 {s * .98f},330 {w * .76f},428"));
        Paint(c, pressed, s, (22, $"{s + 8},244 {s * .8f},254 {s * .46f},306"), (16, $"{s + 8},250 {s * .92f},280 {s * .74f},326"));
        Paint(c, pressed, w, (20, $"{w + 10},356 {w * .74f},350 {w * .32f},318"), (24, $"{w + 10},362 {w * .7f},368 {w * .24f},364"),
            (20, $"{w + 10},370 {w * .78f},386 {w * .42f},422"));
    }

    /// <summary>It begins where the cloth is held, and runs out in a point.</summary>
    public static SKPath Fold(FormattableString way, float wide) => new Ribbon(Curve.Points(way), t => wide / 2 * (1 - t) * (1 + .5f * t)).Outline;

    /// <summary>Darkest where they are held. On the side that lies in the shade already they only just show, or they would look like stains.</summary>
    void Paint(SKCanvas c, int side, float half, params (float Wide, FormattableString Way)[] folds)
    {
        var dark = tone.Darker().Mix(SKColors.White, side > 0 ? .5f : 0);
        c.Layer(SKBlendMode.Multiply, () =>
        {
            foreach (var (wide, way) in folds)
            {
                using var right = Fold(way, wide);
                using var fold = side > 0 ? new SKPath(right) : right.Mirrored();
                c.Fill(fold, new SKPoint(side * half, 0), new SKPoint(side * half * .3f, 0), dark.Mix(SKColors.White, .15f), dark.Mix(SKColors.White, .5f));
            }
        });
    }
}
