/*
 * Adds the legs of a seated figure to the puppet, with all parts attached to its hips. For each
 * side there is a shoe, a shin and a thigh, and a skirt joins them if one is worn. The parts are
 * drawn by callbacks that share the knee point, KneeY and Thick, so a change to one of these moves
 * shoe, shin, thigh and skirt together or alters both leg segments alike.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Legs of somebody who sits: the thighs point at the viewer, and the shins hang from the knees.</summary>
sealed class SeatedLegs(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    const float KneeY = 556, Shin = 250;

    readonly Shades _skin = Shades.Skin(look.Skin), _cloth = Shades.Of(wear.BottomColor).Deep;

    /// <summary>
    /// True for whatever covers the shins, so neither for a skirt nor for shorts. It chooses both
    /// the colour and the looser widths of the calf.
    /// </summary>
    bool Long => !wear.Skirted && wear.Bottom != BottomKind.Shorts;

    public void Add()
    {
        var shoes = new Shoes(wear, wear.Socks);
        foreach (var (side, name) in Frame.Sides)
        {
            // Taken once for each side, so that the three callbacks agree on where the leg bends.
            // The laps get slightly different numbers, 21.9 for side 1 and 22.1 for side -1, which
            // keeps them from tying.
            var knee = Knee(side);
            puppet.Part("sole" + name, 20, puppet.On("hips"), c =>
                c.Move(knee.X + side * 4, KneeY + Shin, () => shoes.Draw(c, aside: false), frame.Foot * 1.3f, mirror: side < 0));
            puppet.Part("calf" + name, 21, puppet.On("hips"), c => Calf(c, side, knee));
            puppet.Part("lap" + name, 22 - side * .1f, puppet.On("hips"), c => Thigh(c, side, knee));
        }
        if (wear.Skirted) puppet.Part("skirt", 44, puppet.On("hips"), Skirt);
    }

    /// <summary>
    /// A skirt brings the knees closer together: with a Hip of 100 they lie 52 from the middle
    /// instead of 78.
    /// </summary>
    SKPoint Knee(int side) => new(side * frame.Hip * (wear.Skirted ? .52f : .78f), KneeY);

    /// <summary>
    /// Scales the widths of calf and knee; a Leg of 42 gives 1.12.
    /// </summary>
    float Thick => frame.Build.Leg / 42 * 1.12f;

    void Calf(SKCanvas c, int side, SKPoint knee)
    {
        // The shin ends 8 below the point where the shoe is placed, so that the two overlap.
        var (r, end) = (Thick, new SKPoint(knee.X + side * 3, KneeY + Shin + 8));
        // A SockTop below 900 colours the whole calf as sock. From 900 on the calf stays skin, and
        // the sock is laid over its lower end further down. Long trousers win over both.
        var tone = Long ? _cloth : wear is { Socks: { } socks, SockTop: < 900 } ? Shades.Of(socks) : _skin;
        var leg = new Ribbon([knee, new(knee.X + side * 7, KneeY + Shin * .45f), end],
            Long ? Ribbon.Widths(40 * r, 40 * r, 36 * r, 32 * r, 30 * r) : Ribbon.Widths(31 * r, 32 * r, 29 * r, 19 * r, 15 * r));
        using var shape = leg.Outline;
        c.Part(shape, tone, 2.2f, 0);
        c.Inside(shape, () =>
        {
            // The shaded strip narrows towards the foot: its inner edge goes from -.1 at the knee
            // to -.5 at the end.
            using var dark = leg.Slice(0, 1, _ => -1.1f, t => -.1f - .4f * t);
            c.Shade(dark, tone);
            // the knee throws its shadow on the shin
            c.Spot(knee.X, KneeY + 36, 60, 46, tone.Shade.Mix(tone.Line, .2f).Thin(.9f), .4f);
        });
        // Leaves only the low sock to draw, as trousers hide it and a high one has already
        // coloured the calf.
        if (Long || wear.Socks is not { } sock || wear.SockTop < 900) return;
        using var low = leg.Slice(.62f, 1, _ => -1.05f, _ => 1.05f);
        c.Part(low, Shades.Of(sock), 1.8f, .5f);
    }

    /// <summary>It grows towards us, and ends in the round of the knee.</summary>
    void Thigh(SKCanvas c, int side, SKPoint knee)
    {
        var (r, hip) = (Thick, frame.Hip * .5f);
        var leg = new Ribbon([new(side * hip, 470), new(side * (hip + 6), 512), knee], Ribbon.Widths(hip + 3, hip + 6, 55 * r, 52 * r));
        using var band = leg.Outline;
        // The radius repeats the last width of the ribbon, 52 * r, so that the knee rounds off the
        // thigh without a step. Change both together.
        using var cap = Geo.Disc(knee.X, knee.Y, 52 * r);
        using var shape = band.Op(cap, SKPathOp.Union) ?? new SKPath(band);
        var tone = Long || wear.Bottom == BottomKind.Shorts ? _cloth : _skin;
        c.Below(484, () => c.Rim(shape, tone.Line, 2.2f));
        c.Fill(shape, tone.Base);
        c.Inside(shape, () =>
        {
            c.Spot(knee.X - 10, knee.Y - 18, 44 * r, 40 * r, tone.Light.Thin(.4f), .2f);
            c.Crescent(shape, new(-9, -13), tone.Shade);
            c.Fold(tone, Cloth.Cotton, 16, $"{side * hip * 2},486 {side * hip * 1.2f},508 {side * hip * .5f},506");
            // Holds only for shorts. The bare disc is smaller and sits 6 lower than the cap, so at
            // r = 1.12 about 11.6 of cloth shows above the knee and next to none below it.
            if (tone != _skin && !Long)
            {
                using var bare = Geo.Disc(knee.X, knee.Y + 6, 47 * r);
                c.Part(bare, _skin, 2, .8f);
            }
        });
    }

    /// <summary>It lies over the thighs and falls from the knees.</summary>
    void Skirt(SKCanvas c)
    {
        // Under a hoodie the skirt starts lower, at 440 instead of 378.
        var (x, y, far) = (frame.Waist + 10, wear.Top.Kind == TopKind.Hoodie ? 440f : 378, frame.Hip + 44);
        var hem = wear.Bottom == BottomKind.LongSkirt ? KneeY + 170 : KneeY + 58;
        using var shape = Curve.Both($@"0,{y + 6} {x},{y}! {frame.Hip + 14},462 {far + 6},{KneeY - 34} {far + 8},{KneeY + 6} {far + 2},{hem}!
            {far * .5f},{hem + 8} 0,{hem - 10}");
        c.Throw(shape, 0, 12);
        c.Part(shape, _cloth, 2.2f, 0);
        c.Inside(shape, () =>
        {
            // Nine folds fan out from the waist to the hem. The outermost reach .87 of x above and
            // .91 of far below, which keeps them within the sides.
            for (var i = -4; i <= 4; i++)
            {
                var (top, low) = (i * x / 4.6f, i * far / 4.4f);
                c.Stroke($"{top},{y + 12} {(top + low) / 2},{(y + KneeY) / 2 - 16} {low},{KneeY - 16} {low},{hem + 8}", 3, _cloth.Line.Thin(.7f), .6f);
                c.Turned(_cloth, Cloth.Cotton,
                    $"{top},{y + 20}! {low},{KneeY - 30} {low},{hem + 14}! {low + far * .11f},{hem + 14}! {low + far * .1f},{KneeY - 20}");
            }
            foreach (var side in new[] { -1, 1 }) c.Spot(side * frame.Hip * .5f, KneeY - 40, 40, 30, _cloth.Light.Thin(.35f), .1f);
            using var lap = Curve.Both($"0,470 {frame.Hip},476 {far},{KneeY - 20} 0,{KneeY - 6}");
            c.Fill(lap, _cloth.Light.Thin(.24f));
            // Shades what hangs in front of the shins. It reaches past the sides and the hem on
            // purpose, since the clip to the skirt's shape cuts it off.
            using var front = Curve.Closed($@"{-far - 20},{KneeY - 2}! {-far * .5f},{KneeY + 8} 0,{KneeY - 6} {far * .5f},{KneeY + 8}
                {far + 20},{KneeY - 2}! {far + 20},{hem + 40}! {-far - 20},{hem + 40}!");
            c.Shade(front, _cloth);
            c.Stroke($"{-far},{hem - 14} 0,{hem - 18} {far},{hem - 14}", 6, wear.Top.Accent.Mix(_cloth.Base, .2f), .5f, .9f);
        });
    }
}
