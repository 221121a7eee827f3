/*
 * Paints a flask and its cup, first the shades of both on the ground and then the two things, each
 * round the middle of its own foot. Flask lays steel, enamel and tartan over one another and
 * rounds the body with a wash; Cup adds tea and steam. Both call Across for the gleam of steel.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>It stands between the two lunches, and its lid is the cup for both.</summary>
static class TeaFlask
{
    static readonly Shades _steel = Shades.Of(Tone.Hex("B4C0E0")), _enamel = Shades.Of(Tone.Hex("D8404C")), _cork = Shades.Of(Tone.Hex("3A4A7C"));

    public static void Draw(SKCanvas c)
    {
        c.Layer(SKBlendMode.Multiply, () =>
        {
            c.Spot(1000, 712, 62, 13, Tone.Hex("6A5A98"), .5f);
            c.Spot(1084, 728, 54, 11, Tone.Hex("6A5A98"), .5f);
        });
        c.Move(1012, 712, () => Flask(c));
        c.Move(1092, 726, () => Cup(c));
    }

    static void Flask(SKCanvas c)
    {
        using var body = Geo.Svg("M-34 -4 V-104 Q-34 -120 -20 -124 H20 Q34 -120 34 -104 V-4 Q0 12 -34 -4Z");
        using var neck = Geo.Svg("M-21 -122 V-138 Q0 -144 21 -138 V-122 Q0 -116 -21 -122Z");
        using var stopper = Geo.Round(new(-15, -154, 15, -137), 5);
        using var foot = Geo.Svg("M-34 -16 Q0 0 34 -16 V-4 Q0 12 -34 -4Z");
        // From the top down, since the neck hides the lower end of the stopper, and the body that
        // of the neck.
        c.Part(stopper, _cork, 2.4f, .5f);
        c.Part(neck, _steel, 2.4f, .4f);
        // The radius has to be half the width of the shape, here 21, as the gradient runs from
        // -radius to radius.
        Across(c, neck, 21, _steel);
        c.Part(body, _enamel, 3, .4f);
        c.Fill(body, _enamel.Base);
        c.Inside(body, () => Tartan(c));
        c.Inside(body, () => c.Wash(SKBlendMode.Multiply, new SKPoint(-34, 0), new SKPoint(34, 0),
            Tone.Hex("B08CC0"), Tone.White, Tone.White, Tone.Hex("D0A8CC"), Tone.Hex("8060A0"), Tone.Hex("B090C8")));
        // After the wash, or the steel would be tinted too.
        Across(c, foot, 34, _steel);
        c.Stroke($"-20,-108 -22,-70 -21,-28", 6, Tone.White.Fade(.8f), .4f, .2f);
    }

    /// <summary>
    /// Thin yellow stripes run midway between broad blue ones, such as -11 between -24 and 2. Those
    /// across sag by 8 in the middle to follow the round body, and all overshoot it, so the caller
    /// must clip.
    /// </summary>
    static void Tartan(SKCanvas c)
    {
        foreach (var x in new[] { -24, 2, 28 }) c.Trace($"{x},-130! {x},10!", Tone.Hex("2A3A80").Fade(.6f), 9);
        foreach (var y in new[] { -98, -66, -34 }) c.Trace($"-36,{y}! 0,{y + 8} 36,{y}!", Tone.Hex("2A3A80").Fade(.6f), 9);
        foreach (var x in new[] { -11, 15 }) c.Trace($"{x},-130! {x},10!", Tone.Hex("FFE08A").Fade(.9f), 2);
        foreach (var y in new[] { -114, -82, -50, -18 }) c.Trace($"-36,{y}! 0,{y + 8} 36,{y}!", Tone.Hex("FFE08A").Fade(.9f), 2);
    }

    static void Cup(SKCanvas c)
    {
        using var cup = Geo.Svg("M-30 -40 L-24 0 Q0 9 24 0 L30 -40Z");
        using var mouth = Curve.Oval(0, -40, 30, 9);
        // Lower and smaller than the mouth, so more of the inner wall shows behind the tea than
        // before it.
        using var tea = Curve.Oval(0, -38, 25, 6.4f);
        c.Part(cup, _steel, 2.6f, .4f);
        Across(c, cup, 30, _steel);
        c.Part(mouth, _steel, 2.4f, .3f);
        c.Fill(tea, Tone.Hex("8CA83C"), Tone.Hex("C8D45C"));
        c.Layer(SKBlendMode.Screen, () =>
        {
            c.Stroke($"-8,-48 -20,-76 2,-100 -10,-130", 13, Tone.White.Fade(.6f), .4f, .1f);
            c.Stroke($"10,-48 2,-70 20,-92 10,-114", 10, Tone.White.Fade(.5f), .4f, .1f);
        }, 4);
    }

    /// <summary>What is round and polished shows the sky beside the sea.</summary>
    static void Across(SKCanvas c, SKPath shape, float radius, Shades tone) =>
        c.Fill(shape, new SKPoint(-radius, 0), new SKPoint(radius, 0), tone.Shade, Tone.White, tone.Base, tone.Line, tone.Light, tone.Shade);
}
