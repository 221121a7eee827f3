/*
 * Puts on the puppet whatever the suit wears on its head, as parts with a depth and a hold. Add is
 * the way in: it sees to a forehead stone, lets some kinds register parts of their own, and gives
 * the rest one hat part whose painter is picked by Suit.Head. Higher numbers lie nearer to the
 * viewer, so plumes go behind and the stone in front. Within a painter the order of the lines
 * decides what covers what.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is worn on the head. What makes a hero known stays: beret, moon, glasses, clips.</summary>
sealed partial class SuitHats(SuitKit kit) : SuitPiece(kit)
{
    public override void Add()
    {
        // This stands before the switch, whose early returns would otherwise lose the stone for a
        // bare head, ears, headband, nightcap or comb. Under a circlet it sits at -74 rather than
        // -92, to hang below the chain that dips to -88.
        if (Suit.Worn == StonePlace.Forehead) Puppet.Part("browStone", 167, Puppet.On("hairFront"), c => Jewel(c, 0, Suit.Head == SuitHead.Circlet ? -74 :
            -92, .46f));
        // Headband and Nightcap register a part named hat themselves, so they must return before
        // the common one below is made.
        switch (Suit.Head)
        {
            case SuitHead.None or SuitHead.Ears: return;
            case SuitHead.Headband: Headband(); return;
            case SuitHead.Nightcap: Nightcap(); return;
            case SuitHead.Comb: Comb(); return;
        }
        if (Suit.Head is SuitHead.Winged or SuitHead.Roses or SuitHead.Leaf) Puppet.Part("plumes", 138.5f, Puppet.On("hairFront"), Plumes);
        if (Suit.Head == SuitHead.Cap) Puppet.Part("peakShadow", 111.5f, Puppet.On("face"), UnderPeak);
        // A kind that gets this far without a case below has an empty hat, so a new one needs its
        // line here. Winged, Roses and Leaf have a painter here besides their plumes.
        Puppet.Part("hat", 166, Puppet.On("hairFront"), c =>
        {
            switch (Suit.Head)
            {
                case SuitHead.Goggles: Goggles(c); break;
                case SuitHead.Circlet: Circlet(c); break;
                case SuitHead.Leaf: Leaf(c); break;
                case SuitHead.Cap: Cap(c); break;
                case SuitHead.Aerial: Aerial(c); break;
                case SuitHead.Winged: Winged(c); break;
                case SuitHead.TopHat: TopHat(c); break;
                case SuitHead.Roses: Rose(c); break;
                case SuitHead.Bulb: Bulb(c); break;
                case SuitHead.Visor: Visor(c); break;
                case SuitHead.Brim: Brim(c); break;
            }
        });
    }

    /// <summary>Its long ends fly behind; two splinters stand up from it.</summary>
    void Headband()
    {
        foreach (var (i, x, y, wide) in new[] { (0, -330f, 70f, 17f), (1, -270f, 170f, 15f) })
            Hang("backBand" + i, 8, "hairFront", new(-96, -50), new(x, y), c =>
            {
                var way = Curve.Points($"-92,-52 {x * .52f},{-70 + i * 60} {x * .78f},{y * .3f + 10} {x},{y}");
                // from near, its back would be a brown patch
                if (!Puppet.IsLit)
                {
                    var smooth = new Ribbon(way, Ribbon.Widths(8, wide, wide, wide + 3));
                    Sew(c, smooth.Outline, Panel, Glow, 2.6f, () => c.Fill(smooth.Slice(.76f, 1, _ => -1, _ => 1), Stone.Base));
                    return;
                }
                // it is flat: where it twists one sees its edge, and behind that its back
                const float twist = .5f;
                // The fifth of nine widths, 2.5, lies halfway if they are spread evenly, and twist
                // puts the change from front to back at the same place. Move one and the other
                // must follow, or the back's colour begins where the band is broad.
                var band = new Ribbon(way, Ribbon.Widths(4, wide * .7f, wide, wide * .8f, 2.5f, wide * .8f, wide + 3, wide + 5, wide + 6));
                Sew(c, band.Outline, Panel, Glow, 2.6f, () =>
                {
                    c.Fill(band.Slice(twist, 1, _ => -1, _ => 1), Panel.Shade.Mix(Panel.Line, .25f));
                    c.Fill(band.Slice(.8f, 1, _ => -1, _ => 1), Stone.Shade);
                });
            }, 1.3f);
        Puppet.Part("hat", 166, Puppet.On("hairFront"), c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                Splinter(c, side * 74, -100, side * 26, side < 0 ? 92 : 70, 15);
                Splinter(c, side * 92, -84, side * 48, 46, 11);
            }
            // both ends slip under the hair
            using var band = new Ribbon(Curve.Points($"-122,-38 -98,-64 -60,-84 0,-94 60,-84 98,-64 122,-38"),
                Ribbon.Widths(.5f, 9, 13, 13, 13, 9, .5f)).Outline;
            Sew(c, band, Panel, Glow, 2.6f);
            c.Trace($"-58,-85! -26,-92! -14,-108! 2,-76! 14,-104! 24,-92! 58,-85!", Colour.Base, 5);
            Jewel(c, 0, -94, .54f);
        });
    }

    /// <summary>A thin chain with drops, and a crown of standing water.</summary>
    void Circlet(SKCanvas c)
    {
        // a dark edge, as it lies on hair that is pale itself
        var edge = Tone.Hex("24387E");
        // Seven drops stand on an arc: the square of i lowers them from -152 in the middle to -152
        // + 9 * 4.4 = -112.4 at the ends, while their height shrinks from 66 to 33 and they lean
        // out by up to 39 degrees.
        for (var i = -3; i <= 3; i++)
            c.Move(i * 29, -152 + MathF.Abs(i) * MathF.Abs(i) * 4.4f, () =>
            {
                var tall = 66 - MathF.Abs(i) * 11;
                using var drop = Curve.Closed($"0,{-tall}! 12,-6! 0,18! -12,-6!");
                using var far = Curve.Closed($"0,{-tall}! 12,-6! 0,18!");
                c.Rim(drop, edge, 4.4f);
                c.Fill(drop, Tone.White, Tone.Hex("C4ECFF"));
                c.Fill(far, Tone.Hex("3A7CE4"), Tone.Hex("2450B8"));
            }, turn: i * 13);
        // The hoop comes after the drops and covers their feet: the middle one ends at -152 + 18 =
        // -134, right on the hoop's centre line.
        using var hoop = new Ribbon(Curve.Points($"-122,-34 -106,-66 -60,-118 0,-134 60,-118 106,-66 122,-34"),
            Ribbon.Widths(.3f, 4, 5.4f, 5.6f, 5.4f, 4, .3f)).Outline;
        c.Rim(hoop, edge, 4.4f);
        // polished gold mirrors light and dark by turns
        string[] gold = ["B8642A", "FFD04A", "FFF6C8", "E89A2E", "FFC23A", "FFF2B8", "D8822A", "FFC84A", "A8562A"];
        c.Fill(hoop, new SKPoint(-122, 0), new SKPoint(122, 0), [.. gold.Select(Tone.Hex)]);
        // each drop stands in a setting
        for (var i = -3; i <= 3; i++) Stud(c, i * 28, -134 + i * i * 4.2f, 6.4f - MathF.Abs(i) * .7f);
        c.Trace($"-60,-118 -26,-92 0,-88 26,-92 60,-118", Tone.Hex("FFE9A0"), 3);
    }

    void Comb()
    {
        // The drops hang from a node with a spring of its own, while the comb holds to hairFront
        // and does not swing with them. The node is made before the part that names it, and the
        // comb's depth of 169 covers the upper ends of the threads at 168.
        Puppet.Node("comb", "hairFront", 86, -96, new RigSpring(new(92, 40), 60, 5, .12f, .1f, 1));
        Puppet.Part("combDrops", 168, Puppet.On("comb"), c =>
        {
            foreach (var (x, end) in new[] { (88f, 4f), (102, 44), (115, 20) })
            {
                c.Trace($"{x},-92! {x + 2},{end}!", Metal.Base, 2.4f);
                // Beads run every 22 and stop more than 10 above the thread's end, which leaves
                // room for the star: ends of 4, 44 and 20 give 3, 5 and 4 beads.
                for (var y = -66f; y < end - 10; y += 22) Stud(c, x + 1, y, 3.6f);
                using var star = Geo.Star(x + 2, end + 6, 13, 4, .4f, 1);
                c.Part(star, Metal, 1.6f, .2f);
            }
        });
        Puppet.Part("comb", 169, Puppet.On("hairFront"), c => c.Move(88, -102, () =>
        {
            using var moon = Curve.Closed($"-46,-12! -30,24 6,32 38,14 50,-22! 28,0 0,6 -26,-2");
            Forge(c, moon);
            c.Facets([new(2, -22), new(14, -6), new(2, 12), new(-10, -6)], Stone.Base, .4f, 1.6f);
        }, turn: 22));
    }

    /// <summary>The shadow of the cap's peak is round as the forehead is; the brows lie over it.</summary>
    void UnderPeak(SKCanvas c) => OnBrow(c, () =>
    {
        using var shadow = Curve.Closed($"-96,0! 98,0! 94,40! 60,56 20,64 -20,64 -62,55 -92,38!");
        c.Fill(shadow, Shades.Skin(Look.Skin).Shade);
    });

    /// <summary>
    /// Moves to the brow, shrinks to .92 and turns by 9 degrees. Cap and UnderPeak both draw
    /// through it, so that the shadow, which reaches down to 64, keeps its place under a peak that
    /// ends at 44. Placing one without the other would part them.
    /// </summary>
    static void OnBrow(SKCanvas c, Action paint) => c.Move(8, -73, paint, .92f, 9);

    /// <summary>A captain's cap, pulled down to the brows.</summary>
    void Cap(SKCanvas c) => OnBrow(c, () =>
    {
        // it throws its shadow on the crest behind it
        using (var shadow = Curve.Closed($"-108,2! -158,-44 -112,-102 -60,-112! -60,-20!")) c.Fill(shadow, Shades.Hair(Look.Hair.Color).Line.Fade(.5f));
        Sew(c, $"-112,6! -142,-52 -96,-108 0,-122 100,-112 150,-62 114,6!", Panel, null, 0, () =>
        {
            Fold(c, $"120,-20 60,-44 -20,-50", Panel, 18);
            c.Trace($"-140,-46 -60,-28 60,-28 146,-50", Panel.Line.Thin(.5f), 2.6f);
        });
        Sew(c, $"-112,-26! -50,-44 50,-44 114,-26! 116,16! 50,2 -50,2 -114,16!", Cloth, Metal.Base, 3.4f);
        using var peak = Curve.Closed($"-106,10! -50,-2 50,-2 108,10! 92,44 40,36 -40,36 -92,44");
        c.Part(peak, Shades.Of(Tone.Night), 2.4f, 1);
        c.Stroke($"-84,34 0,22 84,34", 5, Metal.Base, end: .4f);
        c.Move(0, -30, () =>
        {
            using var plate = Geo.Disc(0, 0, 25);
            Forge(c, plate);
            c.Move(0, 0, () => Emblems.Draw(c, Look.Team, Colour.Line), .33f);
        });
    });

    /// <summary>Headphones with hearts and one very long aerial.</summary>
    void Aerial(SKCanvas c)
    {
        // the bow presses on her hair
        c.Stroke($"-102,-34 -96,-86 -56,-140 0,-159 56,-140 96,-86 102,-34", 22, Shades.Hair(Look.Hair.Color).Line.Fade(.5f), .5f, .2f);
        using var bow = new Ribbon(Curve.Points($"-116,-10 -110,-88 -64,-152 0,-172 64,-152 110,-88 116,-10"), _ => 9).Outline;
        Sew(c, bow, Panel, Glow, 2);
        c.Cord($"116,-20! 150,-250!", Metal, 8, 4.6f);
        c.Icon("heart", 152, -268, 50, Stone.Base, Stone.Line, 3);
        foreach (var side in new[] { -1, 1 })
            foreach (var r in new[] { 42, 62 })
                c.Stroke($"{152 + side * r * .8f},{-268 - r * .55f} {152 + side * r},-268 {152 + side * r * .8f},{-268 + r * .55f}", 6,
                    Glow.Mix(Colour.Base, .5f), end: .6f);
        foreach (var side in new[] { -1, 1 })
        {
            // The cups come after the bow and the aerial and hide their lower ends: the bow's, at
            // 116, -10, lies about 20 from the cup's middle, well within its 34.
            using var cup = Geo.Disc(side * 114, 10, 34);
            Sew(c, cup, Colour, Panel.Base, 4);
            c.Icon("heart", side * 114, 12, 34, Tone.White, Colour.Line, 2);
        }
        // the aerial stands in a socket
        Forge(c, $"103,-20! 107,-42! 129,-39! 131,-16! 117,-22");
    }

    /// <summary>Much too small, and over one ear.</summary>
    void TopHat(SKCanvas c) => c.Move(62, -150, () =>
    {
        using (var shadow = Curve.Oval(-4, 22, 70, 17)) c.Fill(shadow, Colour.Line.Fade(.5f));
        using var brim = Curve.Oval(0, 8, 78, 17);
        Sew(c, brim, Colour, Glow, 2);
        Sew(c, $"-46,2! -40,-50 -54,-104! -36,-112 0,-115 36,-112 54,-104! 40,-50 46,2! 34,10 0,14 -34,10", Colour, null, 0,
            () => Fold(c, $"30,-100 24,-40 34,10", Colour, 18));
        Sew(c, $"-46,1! -34,9 0,13 34,9 46,1! 41,-28! 30,-21 0,-17 -30,-21 -41,-28!", Panel, Metal.Base, 2.4f);
        // The lid has to match the crown's top: its half width of 54 meets the crown's corners,
        // and its far edge at -104 - 11 = -115 is the crown's highest point.
        using var lid = Curve.Oval(0, -104, 54, 11);
        c.Rim(lid, Colour.Line, 3);
        c.Fill(lid, Colour.Light.Mix(Colour.Base, .35f));
        c.Icon("note", 34, -40, 46, Metal.Base, Metal.Line, 3);
    }, 1.16f, 20);

    Shades Felt => Shades.Of(Suit.Felt);

    /// <summary>A felt hat, whose wide brim runs round his head and dips over his brow.</summary>
    void Brim(SKCanvas c) => c.Move(0, -98, () =>
    {
        using var shadow = Curve.Closed($"-98,20! 0,30 98,10! 100,38 50,54 0,58 -50,60 -100,50");
        c.Fill(shadow, Tone.Night.Fade(.4f));
        using var brim = Curve.Closed($"-192,14 -184,-8 -150,-20 -90,-34 0,-40 90,-38 146,-30 178,-20 186,-2 164,16 110,32 40,39 -40,40 -116,38 -172,29");
        Sew(c, brim, Felt, Metal.Base, 3.4f, () =>
        {
            c.Layer(SKBlendMode.SrcOver, () => c.Stroke($"-112,4 -60,22 0,26 60,20 116,-2", 20, Felt.Line.Fade(.45f), .4f, .4f), 3);
            c.Stroke($"-176,14 -140,28 -70,35", 9, Felt.Light, .3f, .1f);
        });
        using var crown = Curve.Closed($@"-96,0! -93,-60 -86,-108 -70,-138 -42,-150 -16,-142 6,-126! 30,-146 58,-152 80,-134
            90,-100 95,-56 97,0! 60,13 0,18 -60,14");
        Sew(c, crown, Felt, null, 0, () =>
        {
            Fold(c, $"80,-138 72,-60 84,10", Felt, 20);
            // it is pinched between two fingers
            using var pinch = Curve.Closed($"-22,-150! -12,-120 -2,-88 8,-62! 14,-92 26,-124 44,-154! 6,-126");
            c.Fill(pinch, Felt.Shade.Mix(Felt.Line, .35f));
            c.Stroke($"-22,-146 -13,-118 -3,-88 7,-64", 5, Felt.Light, .4f, .1f);
            // The band is cut wider than the crown, 104 against 96 and 97, so that it reaches both
            // sides. The jewel is painted after the crown is done and lies over the band.
            using var band = Curve.Closed($"-104,-4! -60,9 0,13 60,8 104,-6! 102,-34! 60,-20 0,-15 -60,-19 -102,-32!");
            Sew(c, band, Shades.Of(Tone.Hex("F0A83C")), Metal.Light, 3);
        });
        Jewel(c, 16, -4, .74f);
    }, 1.14f, -4);

    void Nightcap()
    {
        // it grows out of the crown, folds over by its own weight, and hangs
        Hang("capTip", 166.5f, "hairFront", new(60, -180), new(222, 60), c =>
        {
            var tip = new Ribbon(Curve.Points($"24,-160 84,-196 142,-178 176,-108 186,-30 216,40"), Ribbon.Widths(40, 42, 25, 21, 17, 9));
            Sew(c, tip.Outline, Colour, null, 0, () =>
            {
                // Seven rings: t runs .05, .205 and on to .98. The last ends at 1.055, so Round
                // asks the tube for places past its end, and the star painted afterwards lies over
                // that spot.
                for (var t = .05f; t < 1; t += .155f)
                {
                    using var ring = Round(tip, t, t + .075f);
                    c.Fill(ring, Panel.Base);
                }
            });
            using var star = Geo.Star(222, 66, 40, 5, .56f, 7);
            c.Spot(222, 66, 70, 70, Tone.Gold.Fade(.5f));
            c.Part(star, Metal, 2.4f, .8f);
        }, .9f);
        Puppet.Part("hat", 167, Puppet.On("hairFront"), c =>
        {
            Sew(c, $"-114,-72! -104,-150 -44,-206 40,-214 98,-170 116,-72! 0,-104", Colour, null, 0, () =>
            {
                foreach (var x in new[] { -70, 0, 70 }) c.Stroke($"{x * 1.2f},-80 {x},-150 {x * .4f + 20},-220", 24, Panel.Base, end: .7f);
            });
            // Nine tufts cover the cap's lower edge, from x -112 to 112. The square of i lowers
            // them from -92 in the middle to -92 + 16 * 2.4 = -53.6 at the sides.
            Fluff(c, [.. Enumerable.Range(-4, 9).Select(i => (i * 28f, -92 + i * i * 2.4f, 25f))]);
        });
    }

    /// <summary>A ring of a tube, whose edges bend round it.</summary>
    static SKPath Round(Ribbon tube, float from, float to)
    {
        // One edge is walked forwards and the other backwards, so that the 26 points run round the
        // ring; without Reverse its sides would cross. The path is handed to the caller, who must
        // dispose it.
        using var ring = new SKPathBuilder();
        ring.AddPoly([.. Edge(from), .. Edge(to).Reverse()], true);
        return ring.Detach();

        // Thirteen points from one side of the tube to the other. The shift along it is 0 at both
        // sides, .0225 halfway (i = 3) and .03 in the middle, which gives the stripe its bend.
        IEnumerable<SKPoint> Edge(float at) => Enumerable.Range(-6, 13).Select(i => tube.Point(at + .03f * (1 - i * i / 36f), i / 6f));
    }
}
