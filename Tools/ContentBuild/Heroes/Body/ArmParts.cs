/*
 * Adds both arms to a Puppet, each painted whole in the resting pose and bent as one strip. Add
 * ties the strip to the arm, elbow and fore nodes by the distance down the arm, and registers it
 * at several depths, of which the Place parameter picks the visible ones. Paint draws either a
 * suit's gauntlet or layers of skin, top and jacket. The painters work on a Ribbon from Limb,
 * where t goes from 0 at the shoulder to 1 at the wrist and u from -1 to 1 across.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Arms hang in the resting figure and bend as one strip. An arm can lie beside the body, with its forearm behind it,
/// or before the face.
/// </summary>
sealed class ArmParts(Puppet puppet, Frame frame, HeroLook look, Costume wear, Suit? suit = null)
{
    public const float Beside = 0, Behind = 1, Before = 2;

    readonly Shades _skin = Shades.Skin(look.Skin);
    readonly float _thick = frame.Build.Arm;
    /// <summary>
    /// A sleeved jacket decides before the top does, as its sleeve is the outer one.
    /// </summary>
    readonly bool _patched = (wear.SleevedJacket?.Sleeves ?? wear.Top.Sleeves) != SleeveKind.None;

    public void Add()
    {
        foreach (var (side, name) in Frame.Sides)
        {
            puppet.Parameter("Place" + name, 0, 2, steps: true);
            var joint = frame.ArmJoint(side);
            // Length along a line that leans about 7 degrees outwards, as .9925 and .1219 are the
            // cosine and sine of that angle. A point 100 straight below the joint gives 99.25, and
            // 10 further out adds 1.2; side mirrors this for the other arm.
            float Down(SKPoint p) => (p.Y - joint.Y) * .9925f + (p.X - joint.X) * side * .1219f;
            // The bend is spread over 34 units on each side of the elbow, so that the strip curves
            // there and does not break.
            var hold = puppet.Along(Down, (Frame.UpperArm - 34, "arm" + name), (Frame.UpperArm, "elbow" + name), (Frame.UpperArm + 34, "fore" + name));
            var line = Cloth.Line;
            // The range takes in Beside (0) and Behind (1) but not Before (2).
            puppet.Part("armRim" + name, 14, hold, c => Rim(c, side, line), 30).While("Place" + name, -1, 1.5f);
            var arm = puppet.Part("arm" + name, 70, hold, c => Paint(c, side), 13).In("Place" + name, Beside);
            puppet.Again(arm, "armBehind" + name, 15).In("Place" + name, Behind);
            // With the forearm behind the body, the whole arm lies at depth 15. This copy keeps
            // the part above .82 of the upper arm at 70, so that the shoulder stays in front.
            puppet.Again(arm, "armUpper" + name, 70, p => Down(p) < Frame.UpperArm * .82f).In("Place" + name, Behind);
            puppet.Again(arm, "armBefore" + name, 172).In("Place" + name, Before);
            new Hands(puppet, look, suit == null ? _skin : Shades.Of(suit.Panel)).Add(side, name, frame.Wrist(side));
        }
    }

    Shades Cloth => Shades.Of(suit?.Cloth ?? wear.SleevedJacket?.Color ?? wear.Top.Color);

    /// <summary>
    /// The ribbon starts above the joint, and its first tenth is rounded like a quarter circle: the
    /// factor is 0 at t = 0, .87 at .05 and 1 from .1 on. Ease widens the whole limb, while the
    /// wrist takes its own addition, end.
    /// </summary>
    Ribbon Limb(int side, float ease, float end)
    {
        var joint = frame.ArmJoint(side);
        var width = Ribbon.Widths(_thick + ease, _thick + ease, _thick * .84f + ease, _thick * .62f + end);
        return new([Frame.Down(joint, side, -_thick * .85f), frame.Elbow(side), frame.Wrist(side)],
            t => width(t) * (t < .1f ? MathF.Sqrt(1 - MathF.Pow(1 - t / .1f, 2)) : 1));
    }

    /// <summary>Lies behind the body and gives the raised arm its line at the shoulder.</summary>
    void Rim(SKCanvas c, int side, SKColor line)
    {
        // The ease is the one that Paint gives to a jacket (6), to a top's sleeve (3) and to bare
        // skin (0), so that the rim keeps to the outline of the arm. A change there has to be made
        // here too.
        using var arm = Limb(side, wear.SleevedJacket != null ? 6 : wear.Top.Sleeves == SleeveKind.None ? 0 : 3, 0).Slice(0, .4f, _ => -1, _ => 1);
        c.Line(arm, line, 3.4f);
        c.Fill(arm, line);
    }

    void Paint(SKCanvas c, int side)
    {
        if (suit != null)
        {
            Gauntlet(c, side, suit);
            return;
        }
        var jacket = wear.SleevedJacket;
        // A long or wide jacket sleeve hides everything below it, so skin and top are then left
        // out. Otherwise they are painted first, from the inside out.
        var covered = jacket?.Sleeves is SleeveKind.Long or SleeveKind.Wide;
        if (!covered)
        {
            if (wear.Top.Sleeves is SleeveKind.None or SleeveKind.Short or SleeveKind.Rolled) Bare(c, Limb(side, 0, 0));
            if (wear.Top.Sleeves != SleeveKind.None) Sleeve(c, side, wear.Top.Sleeves, Shades.Of(wear.Top.Color), Shades.Of(wear.Top.Accent), 3, false);
        }
        if (jacket != null) Sleeve(c, side, jacket.Sleeves, Shades.Of(jacket.Color), Shades.Of(jacket.Accent), 6, jacket.Has(JacketDetail.Striped));
    }

    void Gauntlet(SKCanvas c, int side, Suit worn)
    {
        var arm = Limb(side, 1, 2);
        var (cloth, colour) = (Shades.Of(worn.Cloth), Shades.Of(worn.Colour));
        using var shape = arm.Outline;
        c.Fill(shape, cloth.Base);
        Shade(c, arm, cloth, 0, 1);
        using var stripe = arm.Slice(.05f, .6f, _ => -.12f, _ => .14f);
        c.Fill(stripe, colour.Base);
        Edges(c, arm, cloth.Line, 1);
        var wrist = _thick * .62f;
        // The glove starts at .62 of the arm and is widest there, 10 over the wrist's width, so
        // that it stands out from the sleeve.
        var cuff = new Ribbon([arm.Point(.62f, 0), arm.Point(.8f, 0), arm.Point(1, 0)], Ribbon.Widths(wrist + 10, wrist + 6, wrist + 7));
        using var glove = cuff.Outline;
        c.Part(glove, colour, 2.3f, .7f);
        using var ring = cuff.Slice(0, .13f, _ => -1, _ => 1);
        c.Fill(ring, worn.Glow);
        var at = cuff.Point(.56f, 0);
        using var gem = Curve.Poly(at.X, at.Y - 14, at.X + 8, at.Y, at.X, at.Y + 14, at.X - 8, at.Y);
        c.Part(gem, Shades.Of(worn.Stone.Color()), 1.7f, .3f);
    }

    void Bare(SKCanvas c, Ribbon arm)
    {
        using var shape = arm.Outline;
        c.Fill(shape, _skin.Base);
        Shade(c, arm, _skin, 0, 1);
        Edges(c, arm, _skin.Line, 1);
    }

    void Sleeve(SKCanvas c, int side, SleeveKind kind, Shades tone, Shades accent, float ease, bool striped)
    {
        // The share of the arm that is covered: a short sleeve ends at .46, a rolled one at .66,
        // all others at the wrist.
        var end = kind switch { SleeveKind.Short => .46f, SleeveKind.Rolled => .66f, _ => 1f };
        var arm = Limb(side, ease, kind == SleeveKind.Wide ? ease + 17 : ease + 1);
        using var shape = arm.Slice(0, end, _ => -1, _ => 1);
        c.Fill(shape, tone.Base);
        c.Inside(shape, () =>
        {
            if (striped)
                foreach (var u in new[] { -.16f, .30f })
                {
                    // Multiplying by side mirrors the stripes: the first covers -.16 to .04 on one
                    // arm and .16 to -.04 on the other.
                    using var stripe = arm.Slice(.06f, 1, _ => u * side, _ => (u + .2f) * side);
                    c.Fill(stripe, accent.Base);
                }
            Shade(c, arm, tone, 0, 1);
            // Both edges meet at .62 where t is .08 or .46, as the sine is 0 there; halfway, at
            // .27, the inner edge is at .38. The light so tapers to a point at both ends.
            using var light = arm.Slice(.08f, .46f, _ => .62f, t => .62f - .24f * MathF.Sin((t - .08f) / .38f * MathF.PI));
            c.Fill(light, tone.Light.Thin(.6f));
            // Short sleeves end above the elbow and get no folds. The fold at .88 lies beyond a
            // rolled sleeve, and the clip drops it.
            if (end > .6f) Folds(c, arm, tone);
        });
        if (side < 0 && _patched) Patch(c, arm.Point(.30f, -.12f));
        Edges(c, arm, tone.Line, end);
        // A long sleeve whose accent equals its cloth has no cuff; the other kinds get one even in
        // the same colour.
        if (kind == SleeveKind.Long && accent.Base == tone.Base) return;
        // Slightly wider than the sleeve, and painted after Edges, so that it covers the line at
        // the sleeve's end.
        using var cuff = arm.Slice(end - (kind == SleeveKind.Wide ? .05f : .065f), end, _ => -1.07f, _ => 1.07f);
        c.Part(cuff, accent, 1.7f, .5f);
    }

    /// <summary>The team's sign on the sleeve.</summary>
    void Patch(SKCanvas c, SKPoint at) => c.Move(at.X, at.Y, () =>
    {
        using var shield = Curve.Closed($"-13,-14! 13,-14! 13,5 0,17! -13,5");
        c.Part(shield, Shades.Of(look.Team.Color()), 1.9f, .3f);
        c.Move(0, -1, () => Emblems.Draw(c, look.Team, Tone.White), .19f);
    }, turn: 8);

    static void Shade(SKCanvas c, Ribbon arm, Shades tone, float from, float to)
    {
        // Side plays no part here, so both arms are dark towards the same edge of the ribbon. The
        // shade starts past that edge, at -1.1, to leave no gap, and its inner border waves
        // between -.58 and -.34.
        using var shade = arm.Slice(from, to, _ => -1.1f, t => -.46f + .12f * MathF.Sin(t * 11));
        c.Fill(shade, tone.Shade);
    }

    /// <summary>Short creases on both sides of the elbow and above the wrist.</summary>
    static void Folds(SKCanvas c, Ribbon arm, Shades tone)
    {
        foreach (var (t, width, reach, drop) in new[] { (.48f, 9f, .1f, -.045f), (.545f, 10f, .35f, .01f), (.60f, 7f, -.1f, .04f), (.88f, 6f, 0f, .03f) })
        {
            // Each crease starts just outside the edge, and drop tilts it along the arm: the first
            // goes from t = .48 over .462 to .435.
            var (p, q, e) = (arm.Point(t, -1.05f), arm.Point(t + drop * .4f, -.4f), arm.Point(t + drop, reach));
            using var fold = Ribbon.Stroke($"{p.X},{p.Y} {q.X},{q.Y} {e.X},{e.Y}", width, .15f, .02f);
            c.Fill(fold, tone.Shade.Mix(tone.Line, .12f));
        }
    }

    /// <summary>The lines fade out towards the shoulder, where arm and body are one.</summary>
    static void Edges(SKCanvas c, Ribbon arm, SKColor line, float end)
    {
        foreach (var (edge, from) in new[] { (-1f, .17f), (1f, .17f) })
        {
            using var stroke = arm.Edge(from, edge, 3.6f, end);
            c.Fill(stroke, line);
        }
        // Closes the open end across the arm, which for a rolled sleeve is at .66 and not at the
        // wrist.
        using var foot = new Ribbon([arm.Point(end, -1), arm.Point(end, 1)], _ => 1.5f).Outline;
        c.Fill(foot, line);
    }
}
