/*
 * Draws an arm in two halves, bare or in a sleeve, each from its own joint: Upper has the shoulder
 * at 0 and Lower the elbow. Both build an outline, then hand it to Lay, which puts line, colour
 * and clipped shading in that order. CoversElbow decides whether cloth or skin crosses the joint,
 * and Bend gives both halves the same width there. Stripes is a step of its own that runs over
 * both halves, and on a striped sleeve it also takes over the badge from Upper.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Skin and sleeves.</summary>
/// <param name="badge">the team whose sign is sewn on, if any</param>
sealed class Sleeves(Build build, Shades skin, Sleeve sleeve, Team? badge) : IArmwear
{
    /// <summary>
    /// Outlines are stroked at twice Line, and the fill then hides the inner half.
    /// </summary>
    const float Elbow = Frame.UpperArm, Wrist = Frame.Forearm, Line = 2.7f;

    readonly Shades _cloth = Shades.Of(sleeve.Color), _accent = Shades.Of(sleeve.Accent);
    readonly float _wrist = 13 * build.Hand;

    /// <summary>How narrow a bare elbow is between the muscles of both halves.</summary>
    const float Joint = .72f;

    public bool CoversElbow => sleeve.Kind is SleeveKind.Long or SleeveKind.Wide;
    /// <summary>
    /// Half the width at the elbow. UpperShape repeats this sum with its own ease, so change both
    /// together, or the halves no longer meet at one width.
    /// </summary>
    float Bend => CoversElbow ? build.Arm * .84f + sleeve.Ease : build.Arm * Joint;

    /// <summary>
    /// Outlines only the top of the arm, down to 40. Lay starts its own line at 22, so the two
    /// overlap by 18.
    /// </summary>
    public void Rim(SKCanvas c)
    {
        var bare = sleeve.Kind == SleeveKind.None;
        using var arm = UpperShape(bare ? 0 : sleeve.Ease);
        c.Above(40, () => c.Line(arm, (bare ? skin : _cloth).Line, Line * 2));
    }

    public void Upper(SKCanvas c, int side)
    {
        var r = build.Arm + sleeve.Ease;
        // The bare arm is laid first, so that a sleeve ending above the elbow covers its upper
        // part.
        if (!CoversElbow)
        {
            using var arm = UpperShape(0);
            Lay(c, arm, skin, 22, side, () => c.Turned(skin, Cloth.Cotton,
                $"{side * 70},20! {Dark(side, r, .5f)},34 {Dark(side, r, .36f)},84 {Dark(side, r, .5f)},{Elbow + 30}! {side * 70},{Elbow}!"));
        }
        if (sleeve.Kind == SleeveKind.None) return;
        // Where the sleeve ends, half its width there and the depth of its band: a short one ends
        // at 86 with the band from 75, the other that leaves the elbow bare at 128 with the band
        // from 104.
        var (end, half, band) = sleeve.Kind == SleeveKind.Short ? (86, r + 3, 11) : (128, Bend + sleeve.Ease, 24);
        using var shape = CoversElbow
            ? UpperShape(sleeve.Ease)
            : Curve.Closed($"0,{-r * .92f} {r * .66f},{-r * .58f} {r * .97f},18 {half},{end - 2}! {-half},{end - 2}! {-r},10 {-r * .7f},{-r * .6f}");
        Lay(c, shape, _cloth, 22, side, () =>
        {
            var (fabric, e) = (sleeve.Cloth, Bend);
            Prints.AllOver(c, sleeve.Print, sleeve.Accent);
            if (sleeve.Yoke is { } shoulder)
            {
                const float seam = 30;
                // The yoke covers the print but lies under the shades that follow.
                c.Above(seam, () => c.Fill(shape, shoulder));
                c.Trace($"-80,{seam}! 80,{seam}!", _accent.Line.Mix(_accent.Base, .45f), 5);
            }
            c.Turned(_cloth, fabric, $@"{side * 70},10! {Dark(side, r, .72f)},24 {Dark(side, r, .52f)},70 {Dark(side, e, .6f)},{Elbow + 30}!
                {side * 70},{Elbow}!");
            // Greater shares than in the shade above keep this darker core nearer to the arm's far
            // edge.
            c.Core(_cloth, fabric, $@"{side * 70},24! {Dark(side, r, .94f)},40 {Dark(side, r, .8f)},84 {Dark(side, e, 1)},{Elbow - 20}!
                {Dark(side, e, .78f)},{Elbow + 30}! {side * 70},{Elbow}!");
            c.Fold(_cloth, fabric, 15, $"{-r - 2},24 {-r * .3f},44 {r * .3f},46");
            // This leaves only the shading; the yoke's line, the band and the badge still follow.
            if (!CoversElbow) return;
            c.Fold(_cloth, fabric, 17, $"{-e - 4},{Elbow - 6} {-e * .3f},{Elbow - 26} {e * .2f},{Elbow - 58}");
        });
        // no line of the sleeve's own colour shows where its top runs into the shoulder
        if (sleeve.Yoke is { } color) c.Above(20, () => c.Line(shape, color, 1.8f));
        if (!CoversElbow) Band(c, end - band, end, half);
        // On a striped sleeve the badge waits for Stripes, which would otherwise paint over it.
        if (!Striped) Patch(c, side);
    }

    public void Lower(SKCanvas c, int side)
    {
        var (e, w) = (Bend, _wrist);
        if (!CoversElbow)
        {
            using var arm = LowerShape(e, $@"{e * 1.36f},32 {e * 1.1f},66 {w * 1.22f},99 {w * .9f},{Wrist + 3}! {-w * .9f},{Wrist + 3}! {-w * 1.12f},104
                {-e * .88f},72 {-e * 1.12f},36");
            Lay(c, arm, skin, 0, side, () => c.Turned(skin, Cloth.Cotton,
                $"{side * 70},10! {Dark(side, e, .6f)},14 {Dark(side, e, .45f)},50 {Dark(side, w, .4f)},{Wrist + 6}! {side * 70},{Wrist}!"));
            return;
        }
        // Half widths of the sleeve at its fullest and at its end. A wide one hangs 21 beyond the
        // wrist on either side, any other that gets here 4.
        var (puff, cuff) = sleeve.Kind == SleeveKind.Wide ? (e + 12, w + 21) : (w + sleeve.Ease + 5, w + 4);
        using var shape = LowerShape(e,
            $@"{e * 1.12f + 1},36 {(e + puff) / 2 + 2},78 {puff},{Wrist - 30} {cuff},{Wrist - 14}! {-cuff},{Wrist - 14}! {-puff},{Wrist - 32}
                {-e * 1.08f - 1},44");
        Lay(c, shape, _cloth, 0, side, () =>
        {
            var fabric = sleeve.Cloth;
            Prints.AllOver(c, sleeve.Print, sleeve.Accent);
            c.Turned(_cloth, fabric, $"{side * 70},10! {Dark(side, e, .66f)},10 {Dark(side, e, .5f)},50 {Dark(side, puff, .5f)},{Wrist}! {side * 70},{Wrist}!");
            c.Core(_cloth, fabric, $@"{side * 70},16! {Dark(side, e, .9f)},20 {Dark(side, e, .76f)},56 {Dark(side, puff, .9f)},{Wrist - 40}!
                {Dark(side, puff, .66f)},{Wrist}! {side * 70},{Wrist}!");
            c.Fold(_cloth, fabric, 22, $"{-e - 3},8 {-e * .2f},26 {e * .5f},66");
            c.Fold(_cloth, fabric, 13, $"{-puff - 3},{Wrist - 38} {-puff * .2f},{Wrist - 28} {puff * .5f},{Wrist - 34}");
        });
        // The cloth stops at Wrist - 14 and the band starts at Wrist - 20, so the cloth's end is
        // hidden.
        Band(c, Wrist - 20, Wrist, cuff);
        // A flat oval in a darkened accent shows the inside of the sleeve, over the band's lower
        // edge.
        using var opening = Curve.Oval(0, Wrist, cuff - 1, 6);
        c.Part(opening, _accent with { Base = _accent.Shade.Mix(_accent.Line, .45f) }, 1.6f, 0);
    }

    /// <summary>Where the shade begins across an arm; it reaches further on the one that lies away from the light.</summary>
    static float Dark(int side, float half, float share) => half * (side > 0 ? share - .55f : -share);

    SKPath UpperShape(float ease)
    {
        // Below the elbow the shape goes on as a round end of depth e, while LowerShape starts .66
        // e above it. This overlap keeps the joint closed when the arm bends.
        var (r, e) = (build.Arm + ease, CoversElbow ? build.Arm * .84f + ease : build.Arm * Joint);
        return Curve.Closed($"0,{-r * .92f} {r * .66f},{-r * .58f} {r * .97f},18 {r * .94f},74 {e * 1.02f + ease * .4f},{Elbow - 26} {e},{Elbow} "
            + $"{e * .7f},{Elbow + e * .72f} 0,{Elbow + e} {-e * .7f},{Elbow + e * .72f} {-e},{Elbow} "
            + $"{-e - ease * .5f},{Elbow - 24} {-r * .96f},70 {-r},10 {-r * .7f},{-r * .6f}");
    }

    /// <summary>Round at the elbow, about which it turns.</summary>
    static SKPath LowerShape(float e, string rest) =>
        Curve.Closed($"{-e},0 {-e * .6f},{-e * .5f} 0,{-e * .66f} {e * .6f},{-e * .5f} {e},0 {rest}");

    /// <param name="lined">from where down it has an outline; above, it is one with the part that it grows from</param>
    void Lay(SKCanvas c, SKPath shape, Shades tone, float lined, int side, Action shade)
    {
        // a bare arm goes on into the hand
        var end = tone == skin ? Wrist + .5f : 1000;
        c.Below(lined, () => c.Above(end, () => c.Line(shape, tone.Line, Line * 2)));
        c.Fill(shape, tone.Base);
        c.Inside(shape, () =>
        {
            shade();
            if (tone != skin) c.Below(lined + 10, () => c.Edge(shape, tone));
            // not where the elbow bends
            c.Below(lined + 26, () => c.Above(Elbow - 40, () => c.Bounce(shape, tone, side * 4)));
        });
    }

    public bool Striped => sleeve.Striped;

    /// <summary>Both stripes from the shoulder to the cuff in one piece, so that they bend with the elbow and never break there.</summary>
    public void Stripes(SKCanvas c, int side)
    {
        foreach (var x in new[] { -5.5f, 5.5f })
        {
            // Measured along the whole straight arm from the shoulder. On a long sleeve the
            // stripes stop 2 above the cuff's band, otherwise at 104.
            var end = CoversElbow ? Elbow + Wrist - 22 : 104;
            // The smaller of the two keeps the third point above the end when the sleeve stops
            // before the elbow.
            c.Trace($"{x + 6},-8 {x + 2},40 {x},{MathF.Min(Elbow, end - 2)} {x},{end}", _accent.Base, 5.2f);
            // Darker stretches near the shoulder, at the elbow and at the end; those that would
            // pass the end are left out.
            foreach (var (from, to) in new[] { (38, 52), (Elbow - 20, Elbow + 6), (end - 20, end) })
                if (to <= end) c.Trace($"{x},{from} {x},{to}", _accent.Shade.Mix(_accent.Base, .4f), 5.2f);
        }
        Patch(c, side);
    }

    void Band(SKCanvas c, float top, float bottom, float half)
    {
        using var band = Curve.Both($"0,{top - 3} {half + 1},{top}! {half},{bottom}! 0,{bottom + 2}");
        c.Part(band, _accent, 1.9f, .6f);
    }

    /// <summary>It is sewn on over the stripes, on the left arm of the picture alone.</summary>
    void Patch(SKCanvas c, int side)
    {
        // The shield reaches from 32 to 63, so it clears even the band of a short sleeve at 75.
        if (side < 0 && badge is { } team) c.Move(4, 46, () => Patch(c, team), mirror: true);
    }

    static void Patch(SKCanvas c, Team team)
    {
        using var shield = Curve.Closed($"-13,-14! 13,-14! 13,5 0,17! -13,5");
        c.Part(shield, Shades.Of(team.Color()), 1.9f, .3f);
        c.Move(0, -1, () => Emblems.Draw(c, team, Tone.White), .19f);
    }
}
