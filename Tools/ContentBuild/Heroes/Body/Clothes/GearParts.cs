/*
 * Gives a puppet the one piece of gear that its team calls for. Add picks it by look.Team, sets up
 * a spring node for what swings, and hands a paint method with a depth to puppet.Part. Pieces with
 * a front and a back become separate parts, so that neck and body can lie between them. AddOnHead
 * is a second entry for headphones and goes by the trim, not by the team. The paint methods take
 * widths from the frame and colours from two team palettes, so a change to either reaches the
 * whole piece.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The piece that everybody of a team wears over the clothes.</summary>
sealed class GearParts(Puppet puppet, Frame frame, HeroLook look, Costume wear, Trunk trunk)
{
    /// <summary>
    /// Both come from the team alone. The deep one serves what lies under or behind, such as strap,
    /// bag and neck loop, and the plain one serves what should be seen first.
    /// </summary>
    readonly Shades _team = Shades.Of(look.Team.Color()), _deep = Shades.Of(look.Team.Deep());

    public void Add()
    {
        switch (look.Team)
        {
            case Team.Compass:
                // Depth 60 keeps the strap just below its badge at 60.1 and the pouch at 61.
                trunk.Round(puppet.Part("strap", 60, trunk.Hold, Strap, 40), 17);
                // on a body that turns aside it stays round
                var badge = Band.Point(.38f, 0);
                // The badge sits .38 of the way along the strap, on its middle line. Round gets
                // the same x for every height here, where the lanyard gives one that changes with
                // y.
                trunk.Round(puppet.Part("strapBadge", 60.1f, trunk.Hold, c => c.Move(badge.X, badge.Y, () => Badge(c)), 20), 17, _ => badge.X);
                // The node comes first because the part below is bound to it by name.
                puppet.Node("pouch", "hips", frame.Hip + 16, 450, new RigSpring(new(frame.Hip + 22, 502), 90, 9, .6f, .6f, .5f));
                puppet.Part("pouch", 61, puppet.On("pouch"), Pouch);
                break;
            case Team.Pulse:
                // Weights go by height: the scarf follows the neck at 132 and the chest at 180, so
                // a turning head does not drag its point along.
                trunk.Round(puppet.Part("scarf", 62, puppet.Along(p => p.Y, (132, "neck"), (180, "chest")), Scarf, 30), 15);
                break;
            // These wearers get their pair from AddOnHead, and without this case they would have a
            // second one round the neck. It has to stand before the plain Tuner case.
            case Team.Tuner when wear.Has(Trim.Headphones): break;
            case Team.Tuner:
                // One method paints both layers: the bow behind the neck at depth 13, arms and
                // cups before the chest at 62.
                puppet.Part("phonesBehind", 13, puppet.On("chest"), c => Phones(c, true));
                trunk.Round(puppet.Part("phones", 62, puppet.On("chest"), c => Phones(c, false)), 10);
                break;
            case Team.Prism:
                puppet.Node("prism", "chest", 0, 156, new RigSpring(new(0, 350), 55, 4, .9f, .8f, .6f));
                // lapels lie closer to the neck than it hangs
                if (wear.Jacket?.Kind != JacketKind.Lapel) trunk.Round(puppet.Part("prismBehind", 33.5f, trunk.Hold, Loop), 17);
                // Lanyard and prism share this binding, so they stay joined while they swing. The
                // glass begins at y 310, past the stop at 260, and so moves with the prism node
                // alone.
                var hung = puppet.Along(p => p.Y, (150, "chest"), (260, "prism"));
                // Hanging describes the right half only; side mirrors the x that Trunk.Along finds
                // in it at height y.
                foreach (var (side, name) in Frame.Sides)
                    trunk.Round(puppet.Part("lanyard" + name, 53.4f, hung, c => Lanyard(c, side), 10), 17, y => side * Trunk.Along(Hanging, y));
                trunk.Round(puppet.Part("prism", 53.5f, hung, Prism, 40), 17);
                break;
            case Team.Lantern:
                new HalfCape(puppet, frame, _deep).Add(trunk);
                break;
            default:
                // Teams without a case of their own get a pin, which is why Pin draws the emblem
                // of look.Team and not a fixed one.
                trunk.Round(puppet.Part("pin", 62, puppet.On("chest"), Pin), 12);
                break;
        }
    }

    /// <summary>For when there is a head.</summary>
    public void AddOnHead()
    {
        if (wear.Has(Trim.Headphones)) Headphones.Add(puppet, Bow, Cup);
    }

    Ribbon Band
    {
        get
        {
            // Runs from the shoulder at negative x to the opposite hip. With a shoulder of 100, x
            // is 60: the strap starts at -68, passes -33.6 at height 236 and 21 at 344, and ends
            // 24 beyond the hip.
            var x = frame.Shoulder * .6f;
            return new(Curve.Points($"{-x - 8},{frame.Slope(x) - 26} {-x * .56f},236 {x * .35f},344 {frame.Hip + 24},452"), _ => 9);
        }
    }

    void Strap(SKCanvas c)
    {
        // Each read of Band builds a new ribbon, so outline and seams share this one.
        var band = Band;
        using var strap = band.Outline;
        trunk.OverShoulder(c, strap, _deep, () =>
        {
            c.Throw(strap, 2, 5);
            c.Part(strap, _deep, 2.2f, 0);
            foreach (var side in new[] { -1, 1 })
            {
                // Each seam is the thin strip between .6 and .72 of the way from the middle line
                // to the edge, once on either side.
                using var seam = band.Slice(0, 1, _ => side * .72f, _ => side * .6f);
                c.Fill(seam, _team.Light.Thin(.8f));
            }
        });
    }

    static void Badge(SKCanvas c)
    {
        using var rim = Geo.Disc(0, 0, 21);
        c.Part(rim, Shades.Brass, 2.2f, .5f);
        using var face = Geo.Disc(0, 0, 15.5f);
        c.Fill(face, Tone.Night);
        c.Move(0, 0, () => Emblems.Draw(c, Team.Compass, Tone.White), .27f, 14);
    }

    /// <summary>
    /// The shapes are drawn round 0,0 and then moved. That origin lies 4 further out and 14 lower
    /// than the pouch node, so the two places must be changed together.
    /// </summary>
    void Pouch(SKCanvas c) => c.Move(frame.Hip + 20, 464, () =>
    {
        using var shadow = Curve.Closed($"-31,-14! 0,-18! 0,37! -25,38 -35,20");
        c.Fill(shadow, Tone.Dusk.Fade(.34f));
        using var bag = Curve.Closed($"-26,-18! 26,-18! 30,17 22,30 -22,30 -30,17");
        c.Part(bag, _deep, 2.3f, .8f);
        using var flap = Curve.Closed($"-28,-22! 28,-22! 30,0 0,12 -30,0");
        c.Part(flap, _team, 2, .6f);
        using var clasp = Curve.Closed($"-6,2! 6,2! 6,16! -6,16!");
        c.Part(clasp, Shades.Brass, 1.6f, .3f);
    }, turn: 8);

    void Scarf(SKCanvas c)
    {
        var n = frame.Neck;
        using var cloth = Curve.Both($"0,160 {n + 13},132! {n + 24},158 {n * .45f},210 3,236!");
        c.Throw(cloth);
        c.Part(cloth, _team, 2.3f, .7f);
        // The clip trims the beat and the fold, so both may run on past the cloth.
        c.Inside(cloth, () =>
        {
            using var beat = Curve.Open($"-66,178! -24,186! -13,164! 2,206! 13,178! 21,186! 66,178!");
            c.Line(beat, Tone.White, 4.6f);
            using var fold = Ribbon.Stroke($"{-n - 15},140 0,172 {n + 15},140", 4);
            c.Fill(fold, _team.Line.Thin(.5f));
        });
    }

    void Phones(SKCanvas c, bool behind)
    {
        var (n, shell) = (frame.Neck, Shades.Of(Tone.Hex("F7F8FF")));
        if (behind)
        {
            using var bow = new Ribbon(Curve.Points($"{-n - 30},178 {-n - 25},138 0,114 {n + 25},138 {n + 30},178"), _ => 6.2f).Outline;
            c.Part(bow, shell, 2, .3f);
            return;
        }
        foreach (var side in new[] { -1, 1 })
        {
            // The arm starts under the cup and thins from 6.2 to 1.5 as it climbs to 114, the
            // height where the bow behind passes the neck.
            using var arm = new Ribbon(Curve.Points($"{side * (n + 30)},180 {side * (n + 27)},150 {side * (n + 15)},128 {side * (n + 1)},114"),
                Ribbon.Widths(6.2f, 6.2f, 5.4f, 1.5f)).Outline;
            c.Part(arm, shell, 2, .3f);
            // The cup is painted after its arm and hides the lower end. Its tilt changes sign with
            // side, but the emblem is not mirrored.
            c.Move(side * (n + 29), 190, () =>
            {
                using var cup = Curve.Closed($"-16,-23 16,-23 22,0 16,25 -16,25 -22,0");
                c.Part(cup, shell, 2.3f, .6f);
                using var pad = Curve.Oval(0, 1, 13, 15);
                c.Part(pad, _team, 1.8f, .4f);
                c.Move(0, 1, () => Emblems.Draw(c, Team.Tuner, Tone.White), .19f);
            }, turn: side * -14);
        }
    }

    void Bow(SKCanvas c)
    {
        // The sine is 0 at both ends and 1 in the middle, so the width grows from 7.5 at the cups
        // to 12 on top.
        var band = new Ribbon(Curve.Points("-116,6 -126,-76 -84,-148 2,-175 88,-150 128,-78 116,6"), t => 7.5f + 4.5f * MathF.Sin(t * MathF.PI));
        Headphones.Press(c, band, look);
        using var bow = band.Outline;
        c.Part(bow, Shades.Of(Tone.Hex("F7F8FF")), 2.3f, .7f);
    }

    /// <summary>So large that they stand out of thick curls.</summary>
    void Cup(SKCanvas c, int side) => c.Move(side * 12, 0, () =>
    {
        // Each x is multiplied by side, so the pad bulges to -30 towards the head on the right and
        // to 30 on the left.
        using var pad = Curve.Closed($"{side * -27},-34 {side * -16},-46 {side * 4},-44 {side * 4},44 {side * -16},46 {side * -27},34 {side * -30},0");
        c.Part(pad, Shades.Of(Tone.Dusk), 2.2f, .4f);
        using var cup = Curve.Closed($@"{side * -16},-42 {side * 6},-49 {side * 24},-34 {side * 30},0
            {side * 24},34 {side * 6},49 {side * -16},42 {side * -21},0");
        c.Part(cup, Shades.Of(Tone.Hex("F7F8FF")), 2.5f, 1);
        using var plate = Curve.Oval(side * 5, 0, 17, 28);
        c.Part(plate, _team, 2, .5f);
        c.Move(side * 5, 0, () => Emblems.Draw(c, Team.Tuner, Tone.White), .28f);
    }, 1.08f);

    /// <summary>Where the lanyard comes over the shoulder: a vest reaches higher up the neck than what is worn under it.</summary>
    (float Aside, float High) Hung => wear.Jacket?.Kind == JacketKind.Vest ? (frame.Neck + 6, frame.Slope(frame.Neck + 6) - 12)
        : (frame.Neck + 8, frame.Slope(frame.Neck + 8) - 4);

    /// <summary>The lanyard behind the neck.</summary>
    void Loop(SKCanvas c)
    {
        // Hanging starts at the same point. The loop goes on 8 below it, so that no gap opens
        // between the layers at the shoulder.
        var (x, y) = Hung;
        using var loop = new Ribbon(Curve.Points($@"{-x},{y + 8} {-x + 1},{y - 4} {-x + 12},{y - 18} 0,{y - 26}
            {x - 12},{y - 18} {x - 1},{y - 4} {x},{y + 8}"), _ => 3).Outline;
        c.Part(loop, _deep, 1.5f, 0);
    }

    /// <summary>How the lanyard hangs from the right shoulder.</summary>
    SKPoint[] Hanging => Curve.Points($"{Hung.Aside},{Hung.High} {Hung.Aside - 4},178 {Hung.Aside * .3f + 10},246 3,316");

    void Lanyard(SKCanvas c, int side)
    {
        using var right = new Ribbon(Hanging, Ribbon.Widths(3, 3.2f, 3.2f, 3.2f)).Outline;
        // Both variables dispose their path, so the right side gets a copy and not the same
        // object.
        using var band = side > 0 ? new SKPath(right) : right.Mirrored();
        c.Part(band, _team, 1.5f, 0);
    }

    void Prism(SKCanvas c)
    {
        using var glass = Curve.Poly(0, 310, 22, 353, -22, 353);
        c.Rim(glass, _deep.Line, 2.2f);
        c.Fill(glass, new SKPoint(-22, 352), new SKPoint(22, 324), Tone.Hex("FF9AD0"), Tone.Hex("FFF0A8"), Tone.Hex("8CF0E0"), Tone.Hex("7AB0FF"));
        using var glint = Curve.Poly(0, 316, 4, 346, -15, 350);
        c.Fill(glint, Tone.White.Thin(.65f));
    }

    void Pin(SKCanvas c) => c.Move(frame.Shoulder * .52f, 226, () =>
    {
        using var pin = Curve.Poly(0, -16, 16, 0, 0, 16, -16, 0);
        c.Part(pin, Shades.Of(Tone.HoloCyan), 2, .4f);
        c.Move(0, 0, () => Emblems.Draw(c, look.Team, Tone.White), .2f);
    });
}
