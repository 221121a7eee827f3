namespace Pelso.ContentBuild.Heroes;

/// <summary>Moves a place into the distance: it keeps its own colours, but they grow paler, cool in the shade and warm in the light.</summary>
static class GroundTone
{
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateColorFilter("""
        uniform float3 shade;
        uniform float3 light;

        half4 main(half4 color) {
            float3 p = color.rgb / max(color.a, .004);
            float lum = dot(p, float3(.3, .59, .11));
            p = mix(p, mix(shade, light, smoothstep(.2, 1, lum)), mix(.2, .04, lum));
            return half4(half3(p * color.a), color.a);
        }
        """, out var errors) ?? throw new ContentException(errors);

    public static SKColorFilter Filter(SKColor shade, SKColor light) => Effect.ToColorFilter(new(Effect) { ["shade"] = Part(shade), ["light"] = Part(light) });

    static float[] Part(SKColor c) => [c.Red / 255f, c.Green / 255f, c.Blue / 255f];
}
