namespace Pelso.ContentBuild.Heroes;

/// <summary>Leaves the shade of white cloth no more than a breath of the sky's violet; in full it would outshine a face.</summary>
static class PaleShade
{
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateColorFilter("""
        half4 main(half4 color) {
            float3 p = color.rgb / max(color.a, .004);
            float full = (p.b - min(p.r, p.g)) / max(p.b, .01);
            // violet rather than blue or pink, and paler than violet cloth
            float shade = smoothstep(.02, .1, p.b - p.r) * smoothstep(-.04, .02, p.r - p.g) * (1 - smoothstep(.5, .62, full)) * smoothstep(.4, .6, p.b);
            float3 calm = mix(float3(dot(p, float3(.3, .59, .11))), p, .42) * 1.05;
            return half4(half3(mix(p, calm, shade) * color.a), color.a);
        }
        """, out var errors) ?? throw new ContentException(errors);

    /// <summary>Whether something of this colour would be taken for white cloth.</summary>
    public static bool Takes(SKColor color) => color.Blue > color.Red && color.Red > color.Green && color.Green > 140;

    public static SKColorFilter Calmed() => Effect.ToColorFilter(new(Effect));
}
