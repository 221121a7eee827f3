using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Skin and sleeves.</summary>
/// <param name="badge">the team whose sign is sewn on, if any</param>
sealed class Sleeves(Build build, Shades skin, Sleeve sleeve, Team? badge) : IArmwear
{
    const float Elbow = Frame.UpperArm, Wrist = Frame.Forearm, Line = 2.1f;

    readonly Shades _cloth = Shades.Of(sleeve.Color), _accent = Shades.Of(sleeve.Accent);
    readonly float _wrist = 13 * build.Hand;

    bool CoversElbow => sleeve.Kind is SleeveKind.Long or SleeveKind.Wide;
    float Bend => build.Arm * .84f + (CoversElbow ? sleeve.Ease : 0);

    public void Rim(SKCanvas c)
    {
        var bare = sleeve.Kind == SleeveKind.None;
        using var arm = UpperShape(bare ? 0 : sleeve.Ease);
        c.Above(40, () => c.Line(arm, (bare ? skin : _cloth).Line, Line * 2));
    }

    public void Upper(SKCanvas c, int side)
    {
        var r = build.Arm + sleeve.Ease;
        if (!CoversElbow)
        {
            using var arm = UpperShape(0);
            Lay(c, arm, skin, 22, $"{-r},6! {-r * .3f},44 {-r * .2f},90 {-r * .5f},{Elbow - 14} {-r},{Elbow + 6}! -70,{Elbow}!");
        }
        if (sleeve.Kind == SleeveKind.None) return;
        var (end, half, band) = sleeve.Kind == SleeveKind.Short ? (86, r + 3, 11) : (128, Bend + sleeve.Ease, 24);
        using var shape = CoversElbow
            ? UpperShape(sleeve.Ease)
            : Curve.Closed($"0,{-r * .92f} {r * .76f},{-r * .52f} {r * 1.04f},20 {half},{end - 2}! {-half},{end - 2}! {-r},10 {-r * .7f},{-r * .6f}");
        Lay(c, shape, _cloth, 22, $"{-r},4! {-r * .55f},30 {r * .3f},52! {-r * .3f},50 {-r * .2f},84 {r * .55f},104! "
            + $"{-r * .1f},104! {r * .3f},124! {-r * .4f},122 {-r},{Elbow + 8}! -70,{Elbow}!", () =>
        {
            Pattern(c, -4, Elbow + 4);
            c.Stroke($"{r * .2f},{-r * .6f} {r * .68f},6 {r * .62f},70", 8, _cloth.Light.Thin(.45f), .35f);
            c.Stroke($"{-r},92 {-r * .3f},106 {r * .3f},108", 2.4f, _cloth.Line.Thin(.6f), .1f);
        });
        if (!CoversElbow) Band(c, end - band, end, half);
        if (side < 0 && badge is { } team) Patch(c, team);
    }

    public void Lower(SKCanvas c, int side)
    {
        var (e, w) = (Bend, _wrist);
        if (!CoversElbow)
        {
            using var arm = LowerShape(e, $"{e * 1.1f},32 {w * 1.2f},92 {w},{Wrist + 2}! {-w},{Wrist + 2}! {-w * 1.15f},92 {-e * 1.04f},36");
            Lay(c, arm, skin, 0, $"{-e},0! {-e * .4f},40 {-w * .4f},100 {-w},{Wrist + 2}! -70,{Wrist}!");
            return;
        }
        var (puff, cuff) = sleeve.Kind == SleeveKind.Wide ? (e + 12, w + 21) : (w + sleeve.Ease + 5, w + 4);
        using var shape = LowerShape(e,
            $"{(e + puff) / 2 + 2},50 {puff + 1},{Wrist - 32} {cuff},{Wrist - 14}! {-cuff},{Wrist - 14}! {-puff - 1},{Wrist - 34} {-e - 1},40");
        Lay(c, shape, _cloth, 0, $"{-e},2! {e * .35f},26! {-e * .3f},28 {-e * .25f},62 {puff * .5f},92! "
            + $"{-puff * .1f},90! {puff * .2f},{Wrist - 20} {puff + 4},{Wrist - 26}! {puff},{Wrist}! -70,{Wrist}!", () =>
        {
            Pattern(c, -4, Wrist);
            c.Stroke($"{-puff},{Wrist - 45} {-puff * .3f},{Wrist - 36} {puff * .3f},{Wrist - 35}", 2.4f, _cloth.Line.Thin(.6f), .1f);
        });
        Band(c, Wrist - 20, Wrist, cuff);
        using var opening = Curve.Oval(0, Wrist, cuff - 1, 6);
        c.Part(opening, _accent with { Base = _accent.Shade.Mix(_accent.Line, .45f) }, 1.6f, 0);
    }

    SKPath UpperShape(float ease)
    {
        var (r, e) = (build.Arm + ease, build.Arm * .84f + ease);
        return Curve.Closed($"0,{-r * .92f} {r * .76f},{-r * .52f} {r * 1.04f},20 {r * .94f},74 {e * 1.02f + ease * .4f},{Elbow - 26} {e},{Elbow} "
            + $"{e * .7f},{Elbow + e * .72f} 0,{Elbow + e} {-e * .7f},{Elbow + e * .72f} {-e},{Elbow} "
            + $"{-e - ease * .5f},{Elbow - 24} {-r * .96f},70 {-r},10 {-r * .7f},{-r * .6f}");
    }

    /// <summary>Round at the elbow, about which it turns.</summary>
    static SKPath LowerShape(float e, string rest) =>
        Curve.Closed($"{-e},0 {-e * .6f},{-e * .5f} 0,{-e * .66f} {e * .6f},{-e * .5f} {e},0 {rest}");

    /// <param name="lined">from where down it has an outline; above, it is one with the part that it grows from</param>
    static void Lay(SKCanvas c, SKPath shape, Shades tone, float lined, string shade, Action? details = null)
    {
        c.Below(lined, () => c.Line(shape, tone.Line, Line * 2));
        c.Fill(shape, tone.Base);
        using var dark = Curve.Closed(shade);
        c.Inside(shape, () =>
        {
            details?.Invoke();
            c.Shade(dark, tone);
        });
    }

    void Pattern(SKCanvas c, float from, float to)
    {
        Prints.AllOver(c, sleeve.Print, sleeve.Accent);
        if (!sleeve.Striped) return;
        foreach (var x in new[] { -1, 9 }) c.Stroke($"{x},{from - 12} {x + 1},{(from + to) / 2} {x},{to}", 5.5f, _accent.Base, end: .9f);
    }

    void Band(SKCanvas c, float top, float bottom, float half)
    {
        using var band = Curve.Both($"0,{top - 3} {half + 1},{top}! {half},{bottom}! 0,{bottom + 2}");
        c.Part(band, _accent, 1.9f, .6f);
    }

    static void Patch(SKCanvas c, Team team) => c.Move(4, 46, () =>
    {
        using var shield = Curve.Closed($"-13,-14! 13,-14! 13,5 0,17! -13,5");
        c.Part(shield, Shades.Of(team.Color()), 1.9f, .3f);
        c.Move(0, -1, () => Emblems.Draw(c, team, Tone.White), .19f);
    }, mirror: true);
}
