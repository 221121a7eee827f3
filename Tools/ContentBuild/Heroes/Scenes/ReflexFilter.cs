/*
 * Tints the pale lilac shadows of a finished figure with a colour from its surroundings, by a
 * shader that runs once over each pixel. The shader is compiled when the class is first used, and
 * a text that does not compile ends in a ContentException. Lit fills in its values and returns a
 * new image of the same size, leaving the figure to its owner.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Gives the lilac shade of white cloth the colour of what lies beside somebody. Faces and what is above them stay as they are.</summary>
static class ReflexFilter
{
    /// <summary>
    /// Alpha is divided out first and multiplied in again at the end, so soft edges are judged by
    /// their true colour. The share is a product: hue, saturation, brightness and height must all
    /// fit, and one zero leaves the pixel alone. The reflex is scaled to the pixel's own
    /// brightness, so folds keep their depth, and at most .85 of it is mixed in.
    /// </summary>
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateShader("""
        uniform shader figure;
        uniform float3 reflex;
        uniform float2 neck;

        half4 main(float2 at) {
            half4 color = figure.eval(at);
            if (color.a < .02) return color;
            float3 own = float3(color.rgb) / color.a;
            float most = max(own.r, max(own.g, own.b));
            float full = (most - min(own.r, min(own.g, own.b))) / max(most, .01);
            float lilac = smoothstep(.02, .07, own.b - own.g) * smoothstep(-.05, .0, own.b - own.r) * smoothstep(-.04, .0, own.r - own.g);
            float pale = smoothstep(.07, .17, full) * (1 - smoothstep(.41, .48, full)) * smoothstep(.6, .72, most);
            float share = lilac * pale * smoothstep(neck.x, neck.y, at.y);
            float light = dot(own, float3(.3, .59, .11)) / dot(reflex, float3(.3, .59, .11));
            return half4(half3(mix(own, min(reflex * light * 1.04, 1), share * .85)) * color.a, color.a);
        }
        """, out var errors) ?? throw new ContentException(errors);

    /// <param name="neck">where the figure's clothes begin</param>
    public static SKImage Lit(SKImage figure, SKColor reflex, float neck, float scale)
    {
        using var drawing = figure.ToShader();
        // The effect fades in below the neck: with neck 300 and scale 2 there is none at 300 and
        // all of it from 340 on. The scale has to be above zero, as smoothstep needs its first
        // edge below its second.
        using var lit = Effect.ToShader(
            new(Effect) { ["reflex"] = new[] { reflex.Red / 255f, reflex.Green / 255f, reflex.Blue / 255f }, ["neck"] = new[] { neck, neck + 20 * scale } },
            new(Effect) { ["figure"] = drawing });
        using var paint = new SKPaint { Shader = lit };
        return Picture.Draw(figure.Width, figure.Height, c => c.DrawPaint(paint));
    }
}
