/*
 * Paints a glowing lantern as a stack of paper strips from the top down, each swelling between two
 * hoops, with a lacquered ring at either end. Two words on the layer change it: "below" bends all
 * curves more and opens the mouth, and "hangs" puts a cord and a handle in place of the shadow on
 * the ground. The local functions share the canvas and the bend with the strips, so all parts are
 * seen from one height.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Thin paper over hoops of bamboo, with its light in it. It stands on 0, or "hangs" above it; one looks down on what is "below".</summary>
static class PaperLantern
{
    static readonly Shades _lacquer = Shades.Of(Tone.Hex("3A2038"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        const int hoops = 9;
        // The strips have to fill the height: 9 * 19.4 = 174.6, which brings the last one from
        // -176 down to -1.4, behind the lower ring.
        const float top = -176, high = 19.4f;
        var light = layer.Or(Tone.Hex("FFD680"));
        // How far the middle of each hoop hangs below its ends.
        var bow = layer.Has("below") ? 17 : 7;
        var (ember, bamboo) = (Tone.Hex("F08A34"), Tone.Hex("A8562A"));
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, -90, 330, light.Fade(.8f)));
        if (layer.Has("hangs")) c.Cord($"0,{top - 400} 0,{top - 200} 0,{top - 46}", _lacquer, 7, 4);
        else c.Spot(8, 12, 96, 20, Tone.Night.Fade(.6f), .5f);
        for (var i = 0; i < hoops; i++)
        {
            // The lower width of a strip is the upper width of the next, so they join without a
            // step.
            var (y, upper, lower) = (top + i * high, Wide(i), Wide(i + 1));
            // Paper swells 2.4 beyond the mean of its hoops: the first strip, between 57 and about
            // 64.2, is about 63 at its middle.
            var belly = (upper + lower) / 2 + 2.4f;
            using var paper = Curve.Closed($"""
                {-upper},{y}! 0,{y + bow} {upper},{y}! {belly},{y + high / 2} {lower},{y + high}!
                0,{y + high + bow} {-lower},{y + high}! {-belly},{y + high / 2}
                """);
            c.Rim(paper, bamboo.Mix(Tone.Night, .4f), 2);
            c.Fill(paper, new SKPoint(-belly, 0), new SKPoint(belly, 0), ember, light, Tone.Hex("FFF0BC"), Tone.Hex("FFF0BC"), light, ember);
            c.Inside(paper, () =>
            {
                // each strip hangs in its own shade above the next hoop
                c.Trace($"{-lower},{y + high - 3} 0,{y + high + bow - 3} {lower},{y + high - 3}", ember.Fade(.5f), 7);
                // Seeded by the strip, so each has fibres of its own that are the same on every
                // run.
                var dice = new Random(i);
                for (var fibre = 0; fibre < 9; fibre++)
                {
                    var (x, down) = ((dice.NextSingle() * 2 - 1) * belly, y + dice.NextSingle() * high + 4);
                    c.Trace($"{x},{down} {x + 5},{down + dice.NextSingle() * 6 - 3} {x + 12},{down + 1}", Tone.Hex("D89048").Fade(.45f), 1.1f);
                }
            });
            // It is drawn over the joint with the strip above. The first strip has none, as a ring
            // covers its upper edge.
            if (i > 0) c.Trace($"{-upper},{y} 0,{y + bow} {upper},{y}", bamboo.Fade(.85f), 2.2f);
        }
        c.Layer(SKBlendMode.Screen, () => c.Spot(0, -70, 52, 74, Tone.Hex("FFE8A0").Fade(.6f), .2f));
        // The mouth goes first: the ring bends down as far as the rim does and becomes its front
        // wall.
        if (layer.Has("below")) Mouth();
        Ring(top - 13, 54);
        if (layer.Has("hangs")) c.Trace($"-50,{top - 8} -34,{top - 34} 0,{top - 48} 34,{top - 34} 50,{top - 8}", _lacquer.Line, 4);
        Ring(-8, 56);

        // 57 at both ends, and about 77.7 at hoops 4 and 5.
        static float Wide(int hoop) => 57 + 21 * MathF.Sin(MathF.PI * hoop / hoops);

        void Mouth()
        {
            using var rim = Curve.Oval(0, top - 13, 54, bow);
            using var inside = Curve.Oval(0, top - 11, 46, bow - 4);
            c.Part(rim, _lacquer, 2, .4f);
            c.Fill(inside, Tone.Hex("FFF6D0"), light);
        }

        void Ring(float y, float wide)
        {
            c.Part($"{-wide},{y}! 0,{y + bow - 1} {wide},{y}! {wide},{y + 16}! 0,{y + bow + 16} {-wide},{y + 16}!", _lacquer, .4f);
            c.Trace($"{-wide},{y + 2} 0,{y + bow + 1} {wide},{y + 2}", Tone.Gold, 2.6f);
            c.Stroke($"{-wide * .7f},{y + 10} {-wide * .3f},{y + bow + 5} {wide * .1f},{y + bow + 7}", 4.4f, Tone.White.Fade(.65f), .4f, .2f);
        }
    }
}
