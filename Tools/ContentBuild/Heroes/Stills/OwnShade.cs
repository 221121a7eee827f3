namespace Pelso.ContentBuild.Heroes;

/// <summary>What a lit thing looks like in the shade: a darker colour near its own. Skin turns rosy, yellow turns orange, white a cool gray.</summary>
static class OwnShade
{
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateColorFilter("""
        uniform float3 dusk;
        uniform float depth;

        half4 main(half4 color) {
            float3 p = color.rgb / max(color.a, .004);
            float most = max(p.r, max(p.g, p.b));
            float full = (most - min(p.r, min(p.g, p.b))) / max(most, .01);
            // the fairest skin is nearly white, but never yellow as white cloth is
            float warm = max(smoothstep(.04, .2, p.r - p.b), smoothstep(.05, .075, p.r - p.g));
            float3 cold = mix(float3(.74, .78, .94), float3(.56, .6, .8), full);
            float3 rosy = mix(float3(.95, .79, .77), float3(.8, .52, .58), smoothstep(.3, .8, full));
            float3 shade = mix(cold, rosy, warm);
            // the air of the place lies on what has no colour of its own, and keeps dark cloth from turning black
            shade *= mix(float3(1), dusk, .07 * (1 - full));
            p = p * mix(float3(1), shade, depth) + dusk * .09 * (1 - most);
            return half4(half3(p * color.a), color.a);
        }
        """, out var errors) ?? throw new ContentException(errors);

    /// <param name="dusk">the colour of the air in the shade</param>
    /// <param name="depth">0 leaves everything lit</param>
    public static SKColorFilter Filter(SKColor dusk, float depth) => Effect.ToColorFilter(new(Effect)
    {
        ["dusk"] = new[] { dusk.Red / 255f, dusk.Green / 255f, dusk.Blue / 255f }, ["depth"] = depth,
    });
}
