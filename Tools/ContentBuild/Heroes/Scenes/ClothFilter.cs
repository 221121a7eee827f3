/*
 * Wraps a picture in a shader that fades what has the colour of skin and leaves other colours as
 * they are. A pixel counts as skin only if, in each of four directions, at least one neighbour
 * looks like skin too. Full skin keeps .28 of its colour and alpha.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Leaves little of skin, so that coloured light which lies on clothes gives no hand another colour than the face has.</summary>
static class ClothFilter
{
    /// <summary>
    /// Compiled once, when the class is first used; source that does not compile ends in an
    /// exception with the compiler's message.
    /// </summary>
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateShader("""
        uniform shader figure;

        // rosier than cream, paler than red or orange cloth, and never blue
        float skin(half4 color) {
            float3 p = color.rgb / max(color.a, .004);
            float most = max(p.r, max(p.g, p.b));
            float full = (most - min(p.g, p.b)) / max(most, .01);
            return smoothstep(.015, .045, p.r - p.g) * (1 - smoothstep(.54, .66, full)) * smoothstep(-.06, -.02, p.g - p.b) * smoothstep(.35, .5, most);
        }

        // of what lies on both sides of a place
        float beside(float2 at, float2 way) {
            return max(skin(figure.eval(at + way)), skin(figure.eval(at - way)));
        }

        half4 main(float2 at) {
            half4 color = figure.eval(at);
            float own = skin(color);
            if (own < .01) return color;
            // the seam between white cloth and its shade has the colour of skin too, but nothing like it beside it
            float wide = min(min(beside(at, float2(3, 0)), beside(at, float2(0, 3))), min(beside(at, float2(2, 2)), beside(at, float2(2, -2))));
            return color * half(1 - .72 * min(own, wide));
        }
        """, out var errors) ?? throw new ContentException(errors);

    public static SKShader Of(SKImage figure)
    {
        using var drawing = figure.ToShader();
        // The key must match the name declared in the shader. The picture is its only input, so
        // the uniforms stay empty.
        return Effect.ToShader(new(Effect), new(Effect) { ["figure"] = drawing });
    }
}
