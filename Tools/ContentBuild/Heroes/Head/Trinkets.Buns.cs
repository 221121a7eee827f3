/*
 * Draws a pair of hair buns, one on each side of the head. For each, Buns makes the outline, lets
 * Bun fill it with wound strands, and then lays the tie on top, clipped by the same outline. The
 * side is -1 or 1 and mirrors the x values, so that both buns share one set of numbers.
 */
namespace Pelso.ContentBuild.Heroes;

sealed partial class Trinkets
{
    void Buns(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            using var bun = BunShape(side);
            Bun(c, look.Hair, bun, side);
            // it runs round the foot of the bun, and on behind it
            using var tie = new Ribbon(Curve.Points($"{side * 44},-196 {side * 84},-166 {side * 112},-134 {side * 126},-92"), _ => 8).Outline;
            c.Inside(bun, () => c.Part(tie, _accent, HairStrokes.Silhouette, .5f));
        }
    }

    /// <summary>
    /// Makes a new path that the caller disposes of. Bun only borrows it, as the tie is still
    /// clipped by it afterwards.
    /// </summary>
    static SKPath BunShape(int side) =>
        Curve.Closed($@"{side * 52},-166 {side * 66},-201 {side * 106},-209 {side * 145},-187
            {side * 160},-144 {side * 142},-104 {side * 100},-98 {side * 66},-126");

    static void Bun(SKCanvas c, HairLook from, SKPath bun, int side)
    {
        // wound up, the ends lie among the rest
        var (hair, tip) = (Shades.Hair(from.Color.Mix(from.Dye ?? from.Color, .26f)), from.Tip);
        var groove = hair.Shade.Mix(hair.Line, .45f);
        c.Rim(bun, hair.Line, HairStrokes.Silhouette);
        c.Down(bun, -212, -104, hair.Base.Mix(tip, .3f), hair.Base, hair.Base.Mix(hair.Shade, .7f));
        c.Inside(bun, () =>
        {
            c.Crescent(bun, new(-15, -10), hair.Shade.Thin(.7f));
            c.Spot(X(-26), -112, 48, 30, hair.Shade.Mix(hair.Line, .4f).Thin(.8f), .2f);
            // three strands come up from the head and are wound round the ball, each over the one before
            foreach (var way in new (float X, float Y)[][]
            {
                [(-30, 50), (-36, 6), (-14, -28), (24, -30), (50, -4)], [(-14, 52), (-18, 16), (2, -8), (28, -4), (40, 24)],
                [(4, 52), (6, 30), (18, 16), (30, 24)],
            })
            {
                // Shadow, groove and light lie over one another in this order. The light leaves
                // out the first and last points, so it is shorter than the groove, and it sits 9
                // higher.
                Strand(hair.Shade.Thin(.75f), 15, [.. way.Select(at => (at.X + 4, at.Y + 5))]);
                Strand(groove, 3.6f, way);
                Strand(hair.Light.Thin(.9f), 6.5f, [.. way[1..^1].Select(at => (at.X - 3, at.Y - 9))]);
            }
        });

        // Strand points count from the middle of the ball at 108,-158: -30,50 lands at 78,-108, or
        // at -78,-108 on the other side.
        float X(float x) => side * (108 + x);

        void Strand(SKColor color, float wide, params (float X, float Y)[] way)
        {
            // The sine starts at .08 of a half turn, so a strand of 15 begins about 3.7 wide, is
            // fullest just before its middle and ends in a point.
            using var strand = new Ribbon([.. way.Select(at => new SKPoint(X(at.X), at.Y - 158))],
                t => wide / 2 * MathF.Sin(MathF.PI * (.08f + .92f * t))).Outline;
            c.Fill(strand, color);
        }
    }
}
