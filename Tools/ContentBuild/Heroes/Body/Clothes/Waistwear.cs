/*
 * Adds the pieces a costume wears at the waist to the puppet, chosen by its trims. Add registers
 * each as a part with a depth, a hold that ties it to the rig and a painter that runs on the
 * canvas; Champion, Belt and Galley are such painters, and draw in figure coordinates with x 0 in
 * the middle and y growing downwards. Their widths come from the trunk or the frame, so they
 * follow the hero's build. The apron alone gets a spring node of its own, declared before the part
 * that names it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What goes round the waist over all but a jacket: a champion's belt, and the apron of who serves behind a counter.</summary>
sealed class Waistwear(Puppet puppet, Frame frame, HeroLook look, Costume wear, Trunk trunk)
{
    /// <summary>Its depth: over tops and trousers, and under the hem of a jacket.</summary>
    const float Depth = 46.5f;

    /// <summary>
    /// Used as a half width: the apron reaches from about -W to W at the top.
    /// </summary>
    float W => frame.Waist + 5;

    /// <summary>
    /// The trims are tested one by one, so a costume may have several. Galley comes last behind an
    /// early return; a new trim has to be handled above that.
    /// </summary>
    public void Add()
    {
        if (wear.Has(Trim.Champion)) trunk.Round(puppet.Part("champion", Depth, trunk.Hold, Champion, 30), 12);
        if (wear.Has(Trim.Belt)) trunk.Round(puppet.Part("belt", Depth, trunk.Hold, Belt, 30), 12);
        // At 16.5 the bow sorts far below Depth, behind the layer of the belts.
        if (wear.Has(Trim.Obi))
            puppet.Part("obi", 16.5f, trunk.Hold, c => new ObiBow(Shades.Of(look.Accent)).Draw(c, frame.Waist), 30);
        if (wear.Has(Trim.Cloud)) trunk.Round(puppet.Part("cloudStrap", 52, trunk.Hold, c => CloudPurse.Strap(c, frame, trunk), 40), 17);
        if (!wear.Has(Trim.Galley)) return;
        const float top = 440, end = 700;
        puppet.Node("galley", "hips", 0, top, new RigSpring(new(0, end), 60, 8, .6f, .5f, .8f));
        // Down to y 470 the cloth goes with the hips, so the band does not swing; from there the
        // hold passes over to the spring node, which has it fully at y 700.
        puppet.Part("galley", Depth, puppet.Along(p => p.Y, (top + 30, "hips"), (end, "galley")), c => Galley(c, top, end), 34);
    }

    /// <summary>Gold plates on leather, the largest in the middle.</summary>
    void Champion(SKCanvas c)
    {
        const float low = 436;
        var (leather, hip) = (Shades.Of(look.Accent.Mix(Tone.Night, .3f)), trunk.Width(low, 1) + 3);
        // The strap runs 30 past the hip on both sides, and this shape, 3 wider than the trunk,
        // cuts it off at the body's edge.
        using var waist = Curve.Both($"0,390! {trunk.Width(400, 1) + 3},400! {hip},{low} {trunk.Width(480, 1) + 3},480! 0,490!");
        // The width is 19 in the middle (t = .5) and falls to 14 at both ends (t = 0 or 1).
        var strap = new Ribbon(Curve.Points($"{-hip - 30},{low - 24} {-hip - 4},{low - 14} 0,{low + 2} {hip + 4},{low - 14} {hip + 30},{low - 24}"),
            static t => 19 - 5 * MathF.Pow(2 * t - 1, 2));
        using var belt = strap.Outline;
        c.Inside(waist, () =>
        {
            c.Throw(belt);
            c.Part(belt, leather, 2.6f, .5f);
            foreach (var side in new[] { -1, 1 }) Plate(c, side * hip * .72f, low - 5, 16, 21);
        });
        // Painted after the clipped block, so the waist shape can't cut the middle plate and it
        // lies over the strap.
        Plate(c, 0, low, 42, 35);
        c.Icon("star", 0, low, 40, look.Accent, Shades.Brass.Line, 3);
    }

    /// <summary>Of the leather of the shoes, with a heavy buckle.</summary>
    void Belt(SKCanvas c)
    {
        const float low = 438;
        var (leather, hip) = (Shades.Of(wear.ShoeColor), trunk.Width(low, -7));
        using var belt = new Ribbon(Curve.Points($"{-hip},{low - 8} 0,{low + 3} {hip},{low - 8}"), static _ => 10).Outline;
        c.Throw(belt, 2, 6);
        c.Part(belt, leather, 2.4f, .4f);
        // Its middle is at low + 3, the height at which the strap passes x 0. Move the two
        // together.
        using var buckle = Curve.Closed($"-17,{low - 12}! 17,{low - 12}! 17,{low + 18}! -17,{low + 18}!");
        c.Throw(buckle, 2, 5);
        c.Rim(buckle, Shades.Brass.Line, 2.2f);
        c.Metal(buckle, Shades.Brass);
        // Filled with the leather again, so that the strap seems to run through the frame; the
        // prong has to follow, to lie across it.
        using var hole = Curve.Closed($"-9,{low - 5}! 9,{low - 5}! 9,{low + 11}! -9,{low + 11}!");
        c.Part(hole, leather, 1.8f, .3f);
        c.Cord($"-15,{low + 3}! 16,{low + 3}!", Shades.Brass, 6, 3.4f);
    }

    /// <summary>
    /// half and high are reaches from the middle: 42 and 35 give a plate 84 wide and 70 high.
    /// </summary>
    static void Plate(SKCanvas c, float x, float y, float half, float high)
    {
        using var plate = Curve.Closed($@"{x - half},{y - high * .5f}! {x - half * .45f},{y - high * .8f} {x},{y - high}! {x + half * .45f},{y - high * .8f}
            {x + half},{y - high * .5f}! {x + half * .9f},{y + high * .4f} {x},{y + high}! {x - half * .9f},{y + high * .4f}");
        c.Throw(plate, 2, 4);
        c.Rim(plate, Shades.Brass.Line, 2.6f);
        c.Metal(plate, Shades.Brass);
        // Stroked inside its own shape, the line keeps just its inner half and leaves the dark rim
        // alone.
        c.Inside(plate, () => c.Line(plate, Shades.Brass.Light, 4.5f));
    }

    /// <summary>A cook's, gathered on a band that is tied at the hip, with the sign of the house.</summary>
    void Galley(SKCanvas c, float top, float end)
    {
        var (cloth, low) = (Shades.Of(Tone.Hex("33478C")), W + 46);
        // The upper edge slants: with top at 440 it runs from y 430 on the left over 450 to 496 on
        // the right, where the bow sits.
        using var apron = Curve.Closed($@"{-W - 10},{top - 10}! 0,{top + 10} {W + 10},{top + 56}! {W + 34},{top + 130} {low},{end - 38}!
            {low * .72f},{end - 10} {low * .2f},{end + 10} {-low * .4f},{end + 8} {-low * .8f},{end - 8} {-low},{end - 28}!");
        c.Part(apron, cloth, 2.6f, 0);
        c.Inside(apron, () =>
        {
            // x is a share of W at the top and of low at the hem, and x * 30 follows the slant.
            // bottom is a share of the length: .5 ends the fold at y 570.
            foreach (var (x, bottom, width) in new[] { (-.8f, 1f, 22f), (-.5f, .5f, 12), (.5f, .6f, 13), (.74f, 1, 24) })
                c.Fold(cloth, Cloth.Cotton, width, $"{x * W},{top + x * 30} {x * W * 1.1f},{top + 120} {x * low},{top + (end - top) * bottom}");
            // it goes round the hips, away from the light
            c.Crescent(apron, new(-38, -6), cloth.Shade);
            // A seam 20 above the hem, point for point; a change to the hem's curve has to be
            // repeated here.
            c.Stroke($"{-low},{end - 48} {-low * .8f},{end - 28} {-low * .4f},{end - 12} {low * .2f},{end - 10} {low * .72f},{end - 30} {low},{end - 58}", 2.4f,
                cloth.Line.Thin(.7f), .9f, .9f);
            Surf(c, low, end);
            c.Move(-14, 0, () => Anchor(c, Tone.Hex("FFF6E6"), (top + end) / 2 + 14));
            c.Edge(apron, cloth);
        });
        var tape = Shades.Of(look.Accent);
        // Follows the apron's upper edge within a few units and is painted later, so it covers the
        // gathers.
        using var band = new Ribbon(Curve.Points($"{-W - 10},{top - 14} 0,{top + 8} {W + 12},{top + 54}"), static _ => 12).Outline;
        c.Part(band, tape, 2.6f, .4f);
        // Tails, then loops, then the knot, which hides where they meet.
        c.Move(W * .82f, top + 56, () =>
        {
            foreach (var tail in (FormattableString[])[$"-2,4! 16,2! 34,56 30,112! 14,104! 2,112! 6,56", $"-6,4! 8,4! 4,50 -12,92! -24,80! -38,84! -18,44"])
                c.Part(tail, tape, .6f);
            c.Part($"0,0 -26,-22 -50,-16 -52,8 -30,18", tape, .8f);
            c.Part($"0,0 26,-24 52,-14 52,10 28,18", tape, .8f);
            c.Part($"-11,-11 11,-11 13,9 0,14 -13,9", tape, .5f);
        });
    }

    /// <summary>The sea runs along its hem.</summary>
    static void Surf(SKCanvas c, float low, float end)
    {
        // The second row is shifted by 17, half a wave of 34, so its crests stand between those of
        // the first. Both run past the apron and rely on the caller's clip.
        foreach (var (high, shift, colour) in new[] { (44f, 0f, Tone.Hex("5FB8E8")), (24, 17, Tone.Hex("FFF6E6")) })
        {
            using var sea = new SKPathBuilder();
            sea.MoveTo(-low - 40, end + 40);
            for (var x = -low - 40 + shift; x < low + 40; x += 34)
            {
                sea.LineTo(x, end - high);
                // The control point is 22 lower, which makes the trough 11 deep: with end at 700
                // the first row moves between 656 and 667.
                sea.QuadTo(x + 17, end - high + 22, x + 34, end - high);
            }
            sea.LineTo(low + 60, end + 40);
            sea.Close();
            using var waves = sea.Detach();
            c.Fill(waves, colour);
        }
    }

    /// <summary>
    /// y is near the middle of the shank. The ring ends at y - 51, just where the shank begins, so
    /// they join.
    /// </summary>
    static void Anchor(SKCanvas c, SKColor paper, float y)
    {
        using var ring = Geo.Disc(0, y - 62, 11);
        c.Line(ring, paper, 7);
        c.Trace($"0,{y - 50}! 0,{y + 56}!", paper, 11);
        c.Trace($"-28,{y - 30}! 28,{y - 30}!", paper, 10);
        c.Trace($"-50,{y + 10}! -42,{y + 42} 0,{y + 58} 42,{y + 42} 50,{y + 10}!", paper, 11);
        foreach (var side in new[] { -1, 1 })
        {
            using var fluke = Curve.Poly(side * 52, y - 8, side * 66, y + 22, side * 34, y + 20);
            c.Fill(fluke, paper);
        }
    }
}
