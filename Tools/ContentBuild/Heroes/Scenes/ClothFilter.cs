namespace Pelso.ContentBuild.Heroes;

/// <summary>Leaves little of skin, so that coloured light which lies on clothes gives no hand another colour than the face has.</summary>
static class ClothFilter
{
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateColorFilter("""
        half4 main(half4 color) {
            float3 p = color.rgb / max(color.a, .004);
            float most = max(p.r, max(p.g, p.b));
            float full = (most - min(p.g, p.b)) / max(most, .01);
            // rosier than cream, paler than red or orange cloth, and never blue
            float skin = smoothstep(.015, .045, p.r - p.g) * (1 - smoothstep(.54, .66, full)) * smoothstep(-.06, -.02, p.g - p.b) * smoothstep(.35, .5, most);
            return color * half(1 - .72 * skin);
        }
        """, out var errors) ?? throw new ContentException(errors);

    public static SKColorFilter Create() => Effect.ToColorFilter(new(Effect));
}
