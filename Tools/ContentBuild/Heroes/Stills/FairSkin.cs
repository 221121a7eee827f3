/*
 * Supplies a colour filter that lowers green and blue in bright, skin-like colours and leaves
 * others as they are.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Warms skin that strong light would else turn to chalk: the fairer it is, the more.</summary>
static class FairSkin
{
    /// <summary>
    /// Compiled once, on first use of the class; a shader error stops the build there. Colour
    /// arrives multiplied by alpha, so it is divided out for the tests and multiplied back at the
    /// end.
    /// </summary>
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateColorFilter("""
        half4 main(half4 color) {
            float3 p = color.rgb / max(color.a, .004);
            float full = (p.r - min(p.g, p.b)) / max(p.r, .01);
            // rosier than cream, paler than red or orange cloth, and never blue
            float skin = smoothstep(.015, .045, p.r - p.g) * (1 - smoothstep(.3, .45, full)) * smoothstep(-.04, 0, p.g - p.b);
            return half4(half3(mix(float3(1), float3(1, .93, .885), skin * smoothstep(.7, .92, p.g)) * p * color.a), color.a);
        }
        """, out var errors) ?? throw new ContentException(errors);

    public static SKColorFilter Warmed() => Effect.ToColorFilter(new(Effect));
}
