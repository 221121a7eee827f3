namespace Pelso.ContentBuild.Heroes;

sealed partial class JacketParts
{
    /// <summary>Sports jackets have the shoulders in another colour, down to a slanting seam.</summary>
    void Yoke(SKCanvas c, SKColor color, Shades accent, int side)
    {
        using var yoke = Shoulder(side);
        c.Fill(yoke, color);
        c.Inside(yoke, () =>
        {
            using var lit = yoke.Moved(-9, -15);
            var (cloth, s, n) = (Shades.Of(color).Crisp, frame.Chest, frame.Neck);
            // the collar lies on it, and the arm draws it
            using var under = Ribbon.Stroke($"{side * (n + 8)},116 {side * (n + 27)},154 {side * (n + 28)},188 {side * (Gap + 10)},236", 19, .55f, .1f);
            using var drawn = PulledCloth.Fold($"{side * (s + 6)},290 {side * s * .94f},226 {side * s * .64f},178", 34);
            c.Shade(under, cloth);
            c.Shade(drawn, cloth);
            c.ClipPath(lit, SKClipOperation.Difference, true);
            c.Shade(yoke, cloth);
        });
        c.Trace(Seam(side), accent.Line.Mix(accent.Base, .45f), 5);
    }

    /// <summary>A seam beside the open edge and the hem; beside the flank it would look like a second outline.</summary>
    /// <param name="isBare">without a collar it is seen up to the shoulder</param>
    void Stitching(SKCanvas c, SKPath shape, Shades tone, bool isBare)
    {
        const float inset = 9, thread = 2.2f, collar = 200, low = 1100;
        var (half, neck, top) = (frame.Waist - 6, frame.Neck + 14, isBare ? 100 : collar);
        using var front = Curve.Poly(-half, collar, -neck, collar, -neck, top, neck, top, neck, collar, half, collar, half, low, -half, low);
        c.Inside(front, () =>
        {
            c.Line(shape, tone.Line.Thin(.5f), (inset + thread) * 2);
            c.Line(shape, tone.Base, inset * 2);
        });
    }

    /// <summary>A vest's edge lies over the sleeve that comes out of it.</summary>
    void Armhole(SKCanvas c, Jacket jacket, Shades tone, int side, SKPicture light)
    {
        // it runs into the armpit, where the sleeve begins to lie before the flank
        var (s, pit) = (frame.Shoulder, frame.ArmJoint(1).X - frame.Build.Arm - wear.Sleeve.Ease);
        var hole = FormattableString.Invariant($"{s - 26},208 {s - 30},236 {(s - 30 + pit) / 2},264");
        using var right = Curve.Closed($@"{s * .44f},{frame.Slope(s * .44f) - 5}! {s * .68f},{frame.Slope(s * .68f) - 6} {s - 16},176! {hole}
            {pit - 6},284! {s * .3f},284! {s * .3f},226");
        using var shape = side > 0 ? new SKPath(right) : right.Mirrored();
        using var panel = Half(jacket, side);
        c.Inside(shape, () =>
        {
            // in one piece with its light, or its edge would be seen on the panel below
            c.SaveLayer();
            c.DrawColor(tone.Base);
            Patterned(c, jacket, tone);
            c.DrawPicture(light);
            c.Edge(panel, tone);
            c.Restore();
        });
        using var edge = Ribbon.Stroke(
            $"{side * (s - 15)},174 {side * (s - 26)},208 {side * (s - 30)},236 {side * (s - 30 + pit) / 2},264 {side * (pit - 4)},282", 5.5f, .5f, 0);
        c.Fill(edge, tone.Line);
        using var shine = Ribbon.Stroke($"{side * (s - 22)},182 {side * (s - 31)},210 {side * (s - 34)},240", 3, .5f);
        c.Fill(shine, tone.Light.Thin(.7f));
    }
}
