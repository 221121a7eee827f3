/*
 * Lays grain and stains over colours that are already on the canvas, so the ground has to be
 * painted first. Wood and Stone hand a shape and a number to Lay, which runs one of two shaders
 * and multiplies the result in; the number picks the part of the endless pattern that shows.
 * Upright turns the wood on end, and Concrete builds a wall out of stone panels. Patches goes
 * another way, with Skia's own noise in soft light.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What lies in the surface of wood, stone, dust and cloth, and changes the colours that are there already.</summary>
static class Grain
{
    /// <summary>
    /// Comes before the source of both shaders, so both have the same three uniforms and Lay can
    /// set them without asking which one it has. grit turns a position into a fixed number from 0
    /// up to 1; cloud blends the grit of a cell's four corners smoothly, so it has no seams between
    /// cells.
    /// </summary>
    const string Noise = """
        uniform float2 from;
        uniform half3 dark;
        uniform float origin;

        float grit(float2 p) {
            float3 q = fract(float3(p.xyx) * .1031);
            q += dot(q, q.yzx + 33.33);
            return fract((q.x + q.y) * q.z);
        }

        float cloud(float2 p) {
            float2 cell = floor(p);
            float2 t = fract(p);
            t = t * t * (3 - 2 * t);
            return mix(mix(grit(cell), grit(cell + float2(1, 0)), t.x), mix(grit(cell + float2(0, 1)), grit(cell + float2(1, 1)), t.x), t.y);
        }

        """;

    /// <summary>Years run along a board, and round its knots.</summary>
    static readonly SKRuntimeEffect _wood = Effect("""
        half4 main(float2 at) {
            float2 p = at + from;
            float2 part = float2(floor(p.x / 290), origin);
            float2 knot = float2((part.x + .25 + .5 * grit(part)) * 290, origin + 8 + 22 * grit(part + 7));
            float2 off = (p - knot + float2(0, 4 * sin(p.x * .05))) / float2(19, 7) / (.5 + .8 * grit(part + 5));
            float far = length(off);
            float has = step(.62, grit(part + 3));
            float year = p.y * .13 + 2.6 * cloud(p * float2(.006, .017)) + .5 * cloud(p * float2(.03, .06));
            year += has * sign(off.y) * 1.5 * exp(-far * far * .1);
            float ring = fract(year);
            float late = ring * ring * ring * (1 - smoothstep(.93, 1, ring));
            float fibre = cloud(p * float2(.035, 1.1));
            float pores = smoothstep(.78, .95, cloud(p * float2(.07, 1.7) + 40));
            float depth = .5 * late + .2 * fibre + .26 * pores;
            float heart = has * (1 - smoothstep(.5, 1.15, far));
            depth = mix(depth, .62 + .3 * sin(far * 17), heart);
            return half4(mix(half3(1), dark, half(clamp(depth, 0, 1))), 1);
        }
        """);

    /// <summary>Cast and weathered: pores, stains, and where the sea has eaten at it.</summary>
    static readonly SKRuntimeEffect _stone = Effect("""
        half4 main(float2 at) {
            float2 p = at + from;
            float stain = cloud(p * .014) * .5 + cloud(p * .04 + 9) * .3 + cloud(p * .11 + 5) * .2;
            float pit = smoothstep(.8, .9, cloud(p * float2(.2, .34)) * .75 + .25 * cloud(p * .05));
            float depth = .75 * smoothstep(.4, .75, stain) + .22 * cloud(p * float2(.7, 1)) + .7 * pit;
            return half4(mix(half3(1), dark, half(clamp(depth, 0, 1))), 1);
        }
        """);

    /// <param name="tree">each board is sawn from another place</param>
    public static void Wood(this SKCanvas c, SKPath board, SKColor dark, int tree) => Lay(c, board, _wood, dark, tree);

    /// <summary>Of a board that stands, such as the leaf of a door.</summary>
    public static void Upright(this SKCanvas c, SKPath board, SKColor dark, int tree)
    {
        // The shader's years run along x. The path is turned by -90 degrees and the canvas by 90,
        // so the shape ends up where it was while the grain runs upwards: 10, -200 becomes -200,
        // -10 and is shown at 10, -200 again.
        using var lying = board.Moved(SKMatrix.CreateRotationDegrees(-90));
        c.Save();
        c.RotateDegrees(90);
        c.Wood(lying, dark, tree);
        c.Restore();
    }

    public static void Stone(this SKCanvas c, SKPath block, SKColor dark, int quarry) => Lay(c, block, _stone, dark, quarry);

    /// <summary>A wall as it came out of its mould, panel beside panel.</summary>
    /// <param name="corner">of any panel</param>
    public static void Concrete(this SKCanvas c, SKPath wall, SKColor tone, SKPoint corner) => c.Inside(wall, () =>
    {
        const int wide = 236, high = 122;
        // The bounds decide which panels are needed, whichever panel the corner belongs to.
        var (area, shades) = (wall.Bounds, Shades.Of(tone));
        c.Fill(wall, tone.Mix(Tone.White, .1f), tone);
        // Floor is needed left of the corner. With the area's left at -300 and the corner at 0,
        // -1.27 becomes -2 and the first panel starts at -472; a bare cast would give -1 and leave
        // the wall empty from -300 to -236. Panels that reach beyond the wall are clipped by
        // Inside.
        for (var column = (int)MathF.Floor((area.Left - corner.X) / wide); corner.X + column * wide < area.Right; column++)
            for (var row = (int)MathF.Floor((area.Top - corner.Y) / high); corner.Y + row * high < area.Bottom; row++)
            {
                var (x, y) = (corner.X + column * wide, corner.Y + row * high);
                using var panel = Geo.Round(Geo.Box(x, y, wide, high), 0);
                // Neighbours get different numbers, such as 60, 61 below it and 67 beside it, so
                // the stains don't repeat from panel to panel. A number comes again seven rows
                // down, one column back.
                c.Stone(panel, Tone.Hex("D8D0EC"), column * 7 + row + 60);
                c.Line(panel, shades.Shade, 2.4f);
                c.Trace($"{x + 2.4f},{y + high}! {x + 2.4f},{y + 2.4f}! {x + wide},{y + 2.4f}!", shades.Light.Fade(.5f), 1.2f);
            }
    });

    /// <summary>Some are lighter than what is there, and some darker.</summary>
    /// <param name="across">how many of them fit into a unit</param>
    public static void Patches(this SKCanvas c, float across, float down, int octaves, float seed, float strength)
    {
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(across, down, octaves, seed);
        // Three equal rows make the noise gray and raise its contrast: red and green at .5 give .8
        // + .5 - .8 = .5, which soft light leaves unchanged. The last row replaces the alpha with
        // strength.
        using var gray = SKColorFilter.CreateColorMatrix([1.6f, 1, 0, 0, -.8f, 1.6f, 1, 0, 0, -.8f, 1.6f, 1, 0, 0, -.8f, 0, 0, 0, 0, strength]);
        using var patches = new SKPaint { Shader = noise, ColorFilter = gray, BlendMode = SKBlendMode.SoftLight };
        // Fills the whole clip, so the caller has to limit it to a shape.
        c.DrawPaint(patches);
    }

    /// <summary>
    /// Where the shader finds no depth it gives white, and multiplying by white changes nothing;
    /// deeper places move towards dark.
    /// </summary>
    static void Lay(SKCanvas c, SKPath shape, SKRuntimeEffect effect, SKColor dark, int origin)
    {
        // Taking off the shape's top makes the pattern start at origin * 57 on its upper edge,
        // wherever it lies. The wood shader relies on this to set knots 8 to 30 below that edge.
        // For 3, from is 199 across and 171 less the top.
        var values = new SKRuntimeEffectUniforms(effect)
        {
            ["from"] = new[] { origin * 731 % 997, origin * 57 - shape.Bounds.Top }, ["origin"] = origin * 57f,
            ["dark"] = new[] { dark.Red / 255f, dark.Green / 255f, dark.Blue / 255f },
        };
        using var shader = effect.ToShader(values);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Multiply, IsAntialias = true };
        c.DrawPath(shape, paint);
    }

    /// <summary>
    /// Runs while the static fields are set up, so a mistake in a shader shows at the first use of
    /// the class, as a TypeInitializationException with the ContentException inside.
    /// </summary>
    static SKRuntimeEffect Effect(string main) => SKRuntimeEffect.CreateShader(Noise + main, out var errors) ?? throw new ContentException(errors);
}
