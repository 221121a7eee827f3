namespace Pelso.ContentBuild.Heroes;

/// <summary>Finds the skin of a painted figure by its colour, so that face, arms and hands can be lit alike.</summary>
static class SkinTone
{
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateColorFilter("""
        uniform float3 base;
        uniform float3 shade;
        uniform float3 light;
        uniform float share;

        float away(float3 p, float3 a, float3 b) {
            return distance(p, mix(a, b, clamp(dot(p - a, b - a) / dot(b - a, b - a), 0, 1)));
        }

        half4 main(half4 color) {
            float3 p = color.rgb / max(color.a, .004);
            // pale cloth is as light as skin, but not as warm
            float warm = smoothstep(.5, .85, (p.r - p.b) / (base.r - base.b));
            // skin also lies in the shadow of a hand or a head
            float3 dim = float3(.77, .7, .87);
            float own = max(warm * (1 - smoothstep(.05, .1, away(p, base, shade))), 1 - smoothstep(.02, .055, away(p, base * dim, shade * dim)));
            own *= share * color.a;
            return half4(half3(p * light * own), half(own));
        }
        """, out var errors) ?? throw new ContentException(errors);

    /// <summary>Leaves only the skin of a picture.</summary>
    /// <param name="light">multiplies its colours</param>
    /// <param name="share">how much of what lies below it covers</param>
    public static SKColorFilter Filter(SKColor skin, SKColor light, float share)
    {
        var tones = Shades.Skin(skin);
        return Effect.ToColorFilter(new(Effect)
        {
            ["base"] = Part(tones.Base), ["shade"] = Part(tones.Shade), ["light"] = Part(light), ["share"] = share,
        });

        static float[] Part(SKColor c) => [c.Red / 255f, c.Green / 255f, c.Blue / 255f];
    }
}
