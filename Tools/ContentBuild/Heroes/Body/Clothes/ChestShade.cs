namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The far side of a top: one shade with a clear border, out of which folds run to where the cloth is held. A milder one lies before it, where the body
/// turns from the light.
/// </summary>
/// <param name="chest">half the width of the garment there</param>
/// <param name="waist">the same at the waist</param>
sealed class ChestShade(float chest, float waist, float hem, Shades tone)
{
    const float Beyond = 60, Floor = 1200;

    public SKPath Side
    {
        get
        {
            var (s, w) = (chest, waist);
            return Curve.Closed($@"{s + Beyond},206! {s * .84f},226 {s * .6f},262 {s * .46f},300! {w * .3f},322 {-w * .26f},336!
                {w * .18f},344 {w * .3f},362! {w * .3f},380 {w * .16f},{hem - 12} {w * .04f},{hem + 20}! {w * .04f},{Floor}! {s + 8 * Beyond},{Floor}!
                {s + 8 * Beyond},206!");
        }
    }

    /// <param name="hangs">as a jacket does, which is only drawn in at the waist</param>
    /// <param name="turned">the side to which the chest turns: there is no room there for folds at the waist</param>
    public void Draw(SKCanvas c, bool hangs = false, int turned = 0)
    {
        using var side = Side;
        using var folded = Folded(hangs, turned);
        Lay(c, side, folded, -waist * .2f);
    }

    /// <summary>The far side with all folds that leave it.</summary>
    public SKPath Folded(bool hangs = false, int turned = 0)
    {
        var (s, w) = (chest, waist);
        // cloth is drawn from the armpit
        List<(float Wide, FormattableString Way)> folds = [(34, $"{-s - 8},250 {-s * .7f},264 {-s * .3f},330")];
        folds.AddRange(hangs
            ? [(13, $"{-s - 8},240 {-s * .76f},232 {-s * .38f},238"), (10, $"{-s - 8},232 {-s * .8f},212 {-s * .5f},200")]
            : [(17, $"{-w * .56f},{hem + 6} {-w * .54f},{hem - 30} {-w * .4f},{hem - 58}"),
                (13, $"{-w * .14f},{hem + 6} {-w * .14f},{hem - 26} {-w * .04f},{hem - 50}")]);
        if (hangs && turned >= 0) folds.Add((24, $"{-w - 16},366 {-w * .76f},388 {-w * .4f},{hem - 16}"));
        using var side = Side;
        using var shapes = new SKPathBuilder();
        shapes.AddPath(side);
        foreach (var (wide, way) in folds)
        {
            using var fold = PulledCloth.Fold(way, wide);
            shapes.AddPath(fold);
        }
        using var all = shapes.Detach();
        return all.Simplify();
    }

    /// <summary>Cloth is drawn from the armpit, and gathered where it is held.</summary>
    public void Fold(SKCanvas c, params (float Wide, FormattableString Way)[] folds)
    {
        foreach (var (wide, way) in folds)
        {
            using var fold = PulledCloth.Fold(way, wide);
            c.Shade(fold, tone);
        }
    }

    /// <summary>Between the open edges of a jacket one sees the shadow of the far one, which runs along it down to the hem.</summary>
    public void DrawBetween(SKCanvas c)
    {
        using var side = Curve.Closed($@"{Beyond},196! 27,214 21,262 16,306 13,340 16,380 24,{hem + 20}! {Beyond},{hem + 20}!");
        Lay(c, side, side, -9);
    }

    /// <param name="folded">the side with all the folds that leave it</param>
    void Lay(SKCanvas c, SKPath side, SKPath folded, float turning)
    {
        using var before = side.Moved(turning, 6);
        using var mild = new SKPaint { IsAntialias = true, Color = tone.Darker().Mix(SKColors.White, .66f), BlendMode = SKBlendMode.Multiply };
        c.DrawPath(before, mild);
        c.Plane(folded, tone);
    }
}
