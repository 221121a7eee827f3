namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints a place as a ground for somebody: in deep, calm colours that lean towards the air in the shade and the lamp in the light.</summary>
static class GroundTone
{
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateColorFilter("""
        uniform float3 shade;
        uniform float3 light;

        half4 main(half4 color) {
            float3 p = color.rgb / max(color.a, .004);
            float lum = dot(p, float3(.3, .59, .11));
            float full = max(p.r, max(p.g, p.b)) - min(p.r, min(p.g, p.b));
            p = clamp(mix(float3(lum), p, 1 + .35 * (1 - full)), 0, 1);
            p = pow(p, float3(1.5)) * mix(shade, light, smoothstep(.1, .8, lum));
            // orange and red would glare behind a face
            p = mix(float3(dot(p, float3(.3, .59, .11))), p, 1 - .6 * smoothstep(.4, 1, p.r - p.b));
            // the purest light colours belong to hair and eyes, while shadows stay deep
            p = mix(float3(dot(p, float3(.3, .59, .11))), p, 1 - .16 * smoothstep(.1, .6, lum));
            return half4(half3(p * color.a), color.a);
        }
        """, out var errors) ?? throw new ContentException(errors);

    public static SKColorFilter Filter(SKColor shade, SKColor light) => Effect.ToColorFilter(new(Effect) { ["shade"] = Part(shade), ["light"] = Part(light) });

    /// <summary>As light as it can be.</summary>
    static float[] Part(SKColor c)
    {
        var most = MathF.Max(c.Red, MathF.Max(c.Green, c.Blue));
        return [c.Red / most, c.Green / most, c.Blue / most];
    }
}
