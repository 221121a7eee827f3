using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Gathers a place's many colours into a large one, before which a figure of another colour stands out.</summary>
static class GroundTone
{
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateColorFilter("""
        uniform float3 dark;
        uniform float3 middle;
        uniform float3 light;
        uniform float share;

        half4 main(half4 color) {
            float3 p = color.rgb / max(color.a, .004);
            float lum = pow(smoothstep(.1, 1, dot(p, float3(.3, .59, .11))), 1.35);
            float3 tone = lum < .6 ? mix(dark, middle, lum / .6) : mix(middle, light, (lum - .6) / .4);
            return half4(half3(mix(p, tone, share) * color.a), color.a);
        }
        """, out var errors) ?? throw new ContentException(errors);

    public static SKColorFilter Filter(SKColor colour) => Effect.ToColorFilter(new(Effect)
    {
        ["dark"] = Part(colour.Mix(Tone.Night, .66f)), ["middle"] = Part(colour), ["light"] = Part(colour.Mix(Tone.Hex("FFF6DC"), .62f)), ["share"] = .7f,
    });

    static float[] Part(SKColor c) => [c.Red / 255f, c.Green / 255f, c.Blue / 255f];
}
