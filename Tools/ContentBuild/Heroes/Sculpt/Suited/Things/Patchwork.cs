/*
 * Paints a patchwork cover over the canvas, bulging as if stuffed. Draw has Sew lay the flat cloth
 * into a picture of its own, patch by patch with Print and then the seams, and hands that picture
 * to a shader, which looks up for each point of the canvas where on the flat cloth it lies. All
 * measures count from the middle of the cloth, so the flat picture and the shader must agree on
 * that origin.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is left of many shirts, sewn together by hand.</summary>
static class Patchwork
{
    const int Size = 132;

    static readonly (string Ground, string Print)[] _cloths =
        [("FFD2E0", "F0789E"), ("DCD0FF", "8A66E0"), ("FFEFC0", "F0A040"), ("CDEEE8", "4AA8A8"), ("FFF8F0", "C88AD0")];

    /// <summary>A stuffed one swells towards the viewer: in its middle the patches are large, and at its borders they turn away. Both her arms
    /// press it in, and draw the seams beside them along.</summary>
    static readonly SKRuntimeEffect Stuffed = SKRuntimeEffect.CreateShader("""
        uniform shader sewn;

        float2 drawn(float2 at, float2 elbow, float2 wrist) {
            float2 arm = wrist - elbow;
            float2 off = at - elbow - arm * clamp(dot(at - elbow, arm) / dot(arm, arm), 0, 1);
            return off / max(length(off), 1) * 32 * exp(-max(length(off) - 44, 0) / 70);
        }

        half4 main(float2 at) {
            at += drawn(at, float2(292, 146), float2(-40, 104)) + drawn(at, float2(122, -210), float2(-170, -90));
            float2 off = at / float2(390, 330);
            return sewn.eval(at * (.72 + .46 * min(dot(off, off), 1.1)));
        }
        """, out var errors) ?? throw new ContentException(errors);

    /// <summary>As it lies on a pillow.</summary>
    public static void Draw(SKCanvas c)
    {
        // drawn larger, so that what swells stays sharp
        const int reach = 4 * Size, fine = 2;
        // The picture is 2 * 528 * 2 = 2112 pixels wide, while the cloth reaches only 396 units
        // from its middle, which leaves a margin of one patch all round.
        using var flat = Picture.Draw(2 * reach * fine, 2 * reach * fine, sheet => sheet.Move(reach * fine, reach * fine, () => Sew(sheet), fine));
        // This undoes the move and the enlargement: pixel 1056 becomes 1056 / 2 - 528 = 0, the
        // middle again.
        using var sewn = flat.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new(SKFilterMode.Linear),
            SKMatrix.CreateScaleTranslation(1f / fine, 1f / fine, -reach, -reach));
        // In the middle the shader reads at .72 of the distance, so patches look 1.39 times as
        // large. Near an arm it reads up to 32 units farther away from it, which pulls the pattern
        // towards the arm; beyond 44 units this fades, to about 12 at 114. The lower limit of 1
        // prevents a division by zero on the arm itself.
        using var swollen = Stuffed.ToShader(new(Stuffed), new(Stuffed) { ["sewn"] = sewn });
        using var paint = new SKPaint { Shader = swollen };
        // This fills whatever the canvas is clipped to, so the caller sets the outline and puts
        // the origin in the middle.
        c.DrawPaint(paint);
    }

    static void Sew(SKCanvas c)
    {
        for (var row = -3; row <= 2; row++)
            for (var column = -3; column <= 2; column++)
            {
                // It runs from 18 to 33, never negative, so both remainders are valid choices. A
                // step aside adds 1 and a step down adds 2, so touching patches differ in cloth
                // and in print. The middle number, 27, gives cloth 2 with print 3, the flowers.
                var number = 27 + row * 2 + column;
                var (ground, print) = _cloths[number % _cloths.Length];
                using var patch = Geo.Round(Geo.Box(column * Size, row * Size, Size, Size), 0);
                c.Fill(patch, Tone.Hex(ground));
                // Prints run to 70 and more from the middle of a patch that ends at 66, so they
                // have to be clipped.
                c.Inside(patch, () => c.Move((column + .5f) * Size, (row + .5f) * Size, () => Print(c, number % 4, Tone.Hex(print).Fade(.75f))));
            }
        // Seams come after all patches, since they cover the joints from both sides.
        for (var seam = -3; seam <= 3; seam++)
        {
            Seam(c, new(seam * Size, -3 * Size), new(0, 1));
            Seam(c, new(-3 * Size, seam * Size), new(1, 0));
        }
    }

    static void Print(SKCanvas c, int kind, SKColor ink)
    {
        for (var i = -2; i <= 2; i++)
        {
            if (kind == 0) c.Trace($"{i * 28},-70! {i * 28},70!", ink, 9);
            // checked like a tablecloth
            if (kind == 1)
            {
                c.Trace($"{i * 30},-70! {i * 30},70!", ink.Fade(.4f), 15);
                c.Trace($"-70,{i * 30}! 70,{i * 30}!", ink.Fade(.4f), 15);
            }
            // Stripes and checks are done by now, and skip this loop.
            for (var k = -2; k <= 2 && kind > 1; k++)
            {
                // The remainder keeps its sign, so row -1 shifts 15 to the left and row 1 to the
                // right; either way the spots stand in the gaps of the next row.
                var (x, y) = (i * 30 + k % 2 * 15, k * 28);
                if (kind == 2) c.Spot(x, y, 7, 7, ink, .9f);
                else Flower(c, x, y, ink);
            }
        }
    }

    static void Flower(SKCanvas c, float x, float y, SKColor ink)
    {
        for (var petal = 0; petal < 5; petal++)
        {
            var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5);
            c.Spot(x + sin * 6, y - cos * 6, 5, 5, ink, .9f);
        }
        c.Spot(x, y, 4, 4, Tone.Hex("FFE27A"), .9f);
    }

    /// <summary>The cloth sinks in along it, and one sees each stitch.</summary>
    static void Seam(SKCanvas c, SKPoint from, SKPoint way)
    {
        var to = from + way.Times(6 * Size);
        c.Layer(SKBlendMode.Multiply, () => c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", Tone.Hex("C8A0D0"), 13), 3);
        c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", Tone.Hex("9A6AB0"), 3);
        for (var at = 8; at < 6 * Size; at += 19)
        {
            // Swapping x and y gives the direction across the seam only because seams run straight
            // along an axis. Stitches are 10 long with gaps of 9, and lie 8 to the right of an
            // upright seam or below a level one.
            var (start, end) = (from + way.Times(at) + new SKPoint(way.Y, way.X).Times(8), from + way.Times(at + 10) + new SKPoint(way.Y, way.X).Times(8));
            c.Trace($"{start.X},{start.Y}! {end.X},{end.Y}!", Tone.Hex("FFFFFF"), 4);
        }
    }
}
