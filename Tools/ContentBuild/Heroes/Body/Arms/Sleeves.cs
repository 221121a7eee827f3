namespace Pelso.ContentBuild.Heroes;

/// <summary>Skin and sleeves.</summary>
/// <param name="badge">the team whose sign is sewn on, if any</param>
sealed class Sleeves(Build build, Shades skin, Sleeve sleeve, Team? badge) : IArmwear
{
    const float Elbow = Frame.UpperArm, Wrist = Frame.Forearm, Line = 1.9f;

    readonly Shades _cloth = Shades.Of(sleeve.Color).Crisp, _accent = Shades.Of(sleeve.Accent);
    readonly float _wrist = 13 * build.Hand;

    /// <summary>How narrow a bare elbow is between the muscles of both halves.</summary>
    const float Joint = .82f;

    /// <summary>The same within a long sleeve.</summary>
    const float Clothed = .76f;

    /// <summary>How far the elbow on a side is bent, for a figure that takes no other pose.</summary>
    public Func<int, float>? Bent { get; init; }

    public bool Flares => sleeve.Kind == SleeveKind.Wide;
    public bool CoversElbow => Flares || sleeve.Kind == SleeveKind.Long;

    /// <summary>A jacket whose shoulders have another colour.</summary>
    bool IsSport => sleeve is { IsPointed: true, Yoke: not null };

    float Bend => CoversElbow ? build.Arm * Clothed + sleeve.Ease * .8f : build.Arm * Joint;

    public void Rim(SKCanvas c)
    {
        using var arm = Worn;
        var tone = sleeve.Kind == SleeveKind.None ? skin : sleeve.Yoke is { } shoulder ? Shades.Of(shoulder).Crisp : _cloth;
        c.Above(40, () => c.Line(arm, tone.Line, Line * 2 * tone.Bold));
    }

    public void ElbowRim(SKCanvas c)
    {
        using var joint = LowerShape(Bend, FormattableString.Invariant($"{Bend * .9f},24 {-Bend * .9f},24"));
        Outline(c, joint, CoversElbow ? _cloth : skin);
    }

    public void Upper(SKCanvas c, int side)
    {
        var r = build.Arm + sleeve.Ease;
        if (!CoversElbow)
        {
            using var arm = UpperShape(0);
            Lay(c, arm, skin, 22);
        }
        if (sleeve.Kind == SleeveKind.None) return;
        var (end, half, band) = Hem;
        var folds = Folds(side);
        var dark = Side(r, folds != null);
        using var shape = Worn;
        Lay(c, shape, _cloth, 22, () =>
        {
            // a bent elbow would leave only scraps of those that lie on it
            Printed(c, dark, Elbow - 16);
            if (sleeve.Yoke is { } shoulder) Shoulder(c, shoulder, r);
        }, dark, relief =>
        {
            relief.Fold(new(-r - 3, 34), new(-r * .1f, 62), new(r * .5f, 112), 28, 9);
            if (CoversElbow) relief.Fold(new(-Bend - 3, Elbow - 4), new(-Bend * .2f, Elbow - 26), new(Bend * .6f, Elbow - 44), 24, 9);
        }, folds);
        // no line of the sleeve's own colour shows where its top runs into the shoulder
        if (!IsSport && sleeve.Yoke is { } color) c.Above(36, () => c.Line(shape, color, 1.8f));
        // the line that parts arm and trunk runs out in the armpit
        var (bold, edge) = (Line * _cloth.Bold, r + Line * _cloth.Bold / 2);
        c.Stroke($"{-edge - 3},34 {-edge - 1},18 {-edge * .8f},{(IsSport ? 4 : -10)}", bold,
            sleeve.Yoke is { } yoke ? Shades.Of(yoke).Line : _cloth.Line, .25f, 0);
        // it goes on as the seam by which a long sleeve is sewn on
        if (CoversElbow && sleeve.Yoke == null)
            c.Stroke($"{-edge * .8f},-10 {-r * .5f},{-r * .5f} {-r * .05f},{-r * .82f} {r * .2f},{-r * .9f}", bold * .7f, _cloth.Line.Thin(.7f), .2f, .2f);
        if (IsSport) c.Inside(shape, () => Lit(c, $"{r * .76f},44 {r * .7f},74 {Bend * .7f},{Elbow - 26}"));
        if (!CoversElbow) Band(c, end - band, end, half);
        if (!Striped) Patch(c, side);
    }

    /// <summary>On a jacket it runs out in a point down the arm, between two pipings; on a suit it only runs round the arm.</summary>
    void Shoulder(SKCanvas c, SKColor color, float r)
    {
        var border = sleeve.IsPointed ? (FormattableString)$"{r + 8},14! {r},20! 4,74! {-r},20! {-r - 8},14!"
            : $"{r + 8},36! {r},38 {r * .6f},45 0,48 {-r * .6f},45 {-r},38 {-r - 8},36!";
        using var edge = Curve.Open(border);
        using var cap = Curve.Closed($"-80,-80! 80,-80! {border}");
        c.Fill(cap, color);
        if (sleeve.IsPointed) c.Inside(cap, () => Pulled(c, Shades.Of(color).Crisp, r));
        // piping of the shoulder's own colour would be lost on it, and only its broken outlines be seen
        var isPiped = sleeve.IsPointed && color != sleeve.Accent;
        c.Line(edge, isPiped ? _accent.Line : _accent.Line.Mix(_accent.Base, .45f), isPiped ? 7 : sleeve.IsPointed ? 5 : 4);
        if (isPiped) c.Line(edge, _accent.Base, 4);
    }

    /// <summary>The dark side of the shoulder, and the cloth that a raised arm pulls up out of the armpit.</summary>
    static void Pulled(SKCanvas c, Shades tone, float r)
    {
        using var side = Curve.Closed($"{-r * 1.8f},2! {-r * .96f},4! {-r * .62f},24 {-r * .3f},50 {-r * .2f},90! {-r * 1.8f},90!");
        using var fold = Curve.Closed($"{-r * 1.1f},2! {-r * .4f},8 {r * .46f},30! {-r * .2f},26 {-r * .74f},30!");
        using var both = side.Op(fold, SKPathOp.Union);
        c.Shade(both, tone);
    }

    public void Lower(SKCanvas c, int side)
    {
        var (e, w) = (Bend, _wrist);
        if (!CoversElbow)
        {
            // a strong forearm grows thinner evenly, down to the hand
            var (low, middle) = Bent == null ? (MathF.Max(w * 1.1f, e * .2f + w * .8f), .96f) : (w * 1.04f, .88f);
            using var arm = LowerShape(e, $@"{e * 1.14f},28 {e * middle},60 {low},96 {w * .99f},{Wrist + 3}! {-w * .99f},{Wrist + 3}! {-low * .96f},100
                {-e * (middle - .12f)},66 {-e * 1.04f},32");
            // round, so that no gap opens where the hand is bent aside
            using var joint = Geo.Disc(0, Wrist, w);
            Outline(c, joint, skin);
            c.Fill(joint, skin.Base);
            Lay(c, arm, skin, 0);
            return;
        }
        // seen from near, a sleeve that is as wide all along looks like a hose
        var (puff, cuff) = (sleeve.Kind == SleeveKind.Wide ? Bent == null ? e + 12 : Opening + 3 : w + sleeve.Ease * (Bent == null ? 1.3f : .3f) + 2, Opening);
        // it is pushed together below the elbow and above the cuff, and lies close between them
        var slack = sleeve.Ease * (Bent == null ? .5f : .2f);
        using var shape = LowerShape(e,
            $@"{e * 1.16f + slack},24 {e * 1.06f},52 {e * .55f + puff * .45f},78 {puff},{Wrist - 27} {cuff},{Wrist - 14}! {-cuff},{Wrist - 14}!
                {-puff - slack * .4f},{Wrist - 30} {-e * .4f - puff * .52f},{Wrist - 56} {-e * 1.1f - slack},30");
        var folds = Folds(side);
        // where it meets that of the upper arm it is as broad
        var begins = FormattableString.Invariant(folds != null ? (FormattableString)$"{e * .36f},-60! {e * .2f},8"
            : $"{-e * .2f},-60! {-e * .2f},2! {e * .2f},24 {e * .62f},62! {e * .12f},46 {-e * .24f},38!");
        FormattableString dark = $@"{-e * 1.8f},-60! {begins}
            {-e * .34f},{Wrist * .5f} {-puff * .1f},{Wrist - 44} {-cuff * .3f},{Wrist - 20}! {-cuff * .3f},{Wrist + 20}! {-e * 1.8f},{Wrist + 20}!";
        if (folds == null) Half();
        else folds.Meet(c, Half);
        if (IsSport) c.Inside(shape, () => Gathered(c, e, puff, folds != null));
        Cuff(c);
        using var opening = Curve.Oval(0, Wrist, cuff - 1, 4.5f);
        c.Part(opening, _accent with { Base = _accent.Shade.Mix(_accent.Line, .45f) }, 1.6f, 0);

        void Half() => Lay(c, shape, _cloth, 0, () => Printed(c, dark), dark, relief =>
        {
            relief.Fold(new(-e - 3, 10), new(-e * .1f, 38), new(e * .5f, 84), 28, 9);
            relief.Fold(new(e + 4, 8), new(e * .3f, 22), new(-e * .5f, 20), 20, 9);
            relief.Fold(new(puff + 3, Wrist - 34), new(0, Wrist - 24), new(-puff * .7f, Wrist - 36), 20, 8);
        }, folds);
    }

    ElbowFolds? Folds(int side) => Bent != null && CoversElbow ? ElbowFolds.Of(_cloth.Line, Bent(side), Bend, sleeve) : null;

    /// <summary>Half as wide as a sleeve ends.</summary>
    float Opening => _wrist + (sleeve.Kind != SleeveKind.Wide ? 2 : Bent == null ? 21 : 11);

    public void Cuff(SKCanvas c)
    {
        Band(c, Wrist - 20, Wrist, Opening);
        if (sleeve.HasRibbedCuff) Ribs(c, Opening);
    }

    /// <summary>Cloth that is held at the elbow and at the cuff lies in creases there, and catches the light between them.</summary>
    /// <param name="isBent">there it has folds of its own at the elbow</param>
    void Gathered(SKCanvas c, float e, float puff, bool isBent)
    {
        Lit(c, $"{e * .86f},22 {e * .84f},50 {puff * .66f},{Wrist - 40}");
        foreach (var (from, over, to) in new[]
        {
            (new SKPoint(e * 1.1f, 3), new SKPoint(e * .7f, 9), new SKPoint(e * .3f, 25)), (new(-e * 1.2f, 8), new(-e * .8f, 12), new(-e * .4f, 30)),
            (new(puff + 2, Wrist - 18), new(puff * .7f, Wrist - 27), new(puff * .36f, Wrist - 48)),
            (new(-puff - 2, Wrist - 20), new(-puff * .7f, Wrist - 26), new(-puff * .3f, Wrist - 42)),
        }.Skip(isBent ? 2 : 0))
            c.Stroke($"{from.X},{from.Y} {over.X},{over.Y} {to.X},{to.Y}", 3, _cloth.Line, .2f, 0);
    }

    /// <summary>The edge that is turned to the lamp as soon as an arm is raised.</summary>
    void Lit(SKCanvas c, FormattableString way) => c.Stroke(way, 7, _cloth.Lit(12), .4f, 0);

    void Printed(SKCanvas c, FormattableString side, float end = float.MaxValue)
    {
        using var fold = Curve.Closed(side);
        Prints.AllOver(c, sleeve.Print, sleeve.Accent, fold, build.Arm + sleeve.Ease + 6, end);
        if (sleeve.Ribbed) Prints.Ribs(c, _cloth, fold, build.Arm + sleeve.Ease + 6);
    }

    /// <summary>The dark side of the upper arm, and a fold out of it that begins in the elbow. It would end where a wide sleeve begins to hang,
    /// and cross those that spread from the crook of a bent one.</summary>
    FormattableString Side(float r, bool isBent)
    {
        if (sleeve.Kind == SleeveKind.Wide || isBent) return $"{-r * 1.8f},12! {-r * .7f},36 {-r * .34f},74 {-r * .3f},{Elbow + 60}! {-r * 1.8f},{Elbow + 60}!";
        return $@"{-r * 1.8f},12! {-r * .7f},36 {-r * .3f},74 {-r * .2f},{Elbow - 44}! {r * .14f},{Elbow - 58} {r * .56f},{Elbow - 82}!
            {r * .3f},{Elbow - 48} {-r * .14f},{Elbow - 14}! {-Bend * .2f},{Elbow}! {-Bend * .2f},{Elbow + 60}! {-r * 1.8f},{Elbow + 60}!";
    }

    /// <summary>Where a sleeve ends above the elbow, half its width there, and how broad its band is.</summary>
    (float End, float Half, float Band) Hem =>
        sleeve.Kind == SleeveKind.Short ? (78, build.Arm + sleeve.Ease + 3, 11) : (112, build.Arm * .92f + sleeve.Ease, 22);

    /// <summary>The upper arm with what is worn on it.</summary>
    SKPath Worn
    {
        get
        {
            if (sleeve.Kind == SleeveKind.None) return UpperShape(0);
            if (CoversElbow) return UpperShape(sleeve.Ease);
            var (r, (end, half, _)) = (build.Arm + sleeve.Ease, Hem);
            return Curve.Closed($"0,{-r * .92f} {r * .66f},{-r * .58f} {r * .97f},18 {half},{end - 2}! {-half},{end - 2}! {-r},10 {-r * .7f},{-r * .6f}");
        }
    }

    SKPath UpperShape(float ease)
    {
        var (r, e) = (build.Arm + ease, CoversElbow ? build.Arm * Clothed + ease * .8f : build.Arm * Joint);
        return Curve.Closed($"0,{-r * .92f} {r * .7f},{-r * .58f} {r * 1.05f},20 {r * 1.08f},58 {r * .94f},96 {e},{Elbow} "
            + $"{e * .7f},{Elbow + e * .72f} 0,{Elbow + e} {-e * .7f},{Elbow + e * .72f} {-e},{Elbow} "
            + $"{-r * .92f},{Elbow - 40} {-r * 1.05f},72 {-r},14 {-r * .7f},{-r * .6f}");
    }

    /// <summary>Round at the elbow, about which it turns.</summary>
    static SKPath LowerShape(float e, string rest) =>
        Curve.Closed($"{-e},0 {-e * .6f},{-e * .5f} 0,{-e * .66f} {e * .6f},{-e * .5f} {e},0 {rest}");

    static void Outline(SKCanvas c, SKPath shape, Shades tone) => c.Line(shape, tone.Line, Line * 2 * tone.Bold);

    /// <param name="lined">from where down it has an outline; above, it is one with the part that it grows from</param>
    /// <param name="side">the shade on the inner side, which is the lower one as soon as an arm is raised, and the folds that run out of it</param>
    /// <param name="creases">the folds of stiff cloth, which has them instead</param>
    /// <param name="folds">those of a bent elbow</param>
    void Lay(SKCanvas c, SKPath shape, Shades tone, float lined, Action? details = null, FormattableString? side = null, Action<PuppetRelief>? creases = null,
        ElbowFolds? folds = null)
    {
        // a bare forearm goes on into the hand
        var end = tone == skin && lined == 0 ? Wrist + .5f : PuppetRelief.Far;
        c.Below(lined, () => c.Above(end, () => Outline(c, shape, tone)));
        c.Inside(shape, () =>
        {
            // in one piece with its light, or its edge would be seen on the shoulder
            c.SaveLayer();
            c.DrawColor(tone.Base);
            details?.Invoke();
            if (side != null && !sleeve.Creased && sleeve.Cloth is Cloth.Cotton or Cloth.Knit)
            {
                using var dark = Curve.Closed(side);
                using var gathered = folds?.Join(dark, lined > 0 ? Elbow : 0, lined > 0 ? -1 : 1);
                c.Plane(gathered ?? dark, tone.Deep);
            }
            else
            {
                var (stuff, cloth) = tone == skin ? (skin, Cloth.Cotton) : (tone.Deep, sleeve.Cloth);
                var relief = new PuppetRelief(shape, from: lined, to: Elbow, mirrored: true);
                if (sleeve.Creased) creases?.Invoke(relief);
                relief.Light(c, stuff, cloth, begins: lined > 0 ? lined - 12 : -PuppetRelief.Far, ends: end);
            }
            c.Restore();
        });
    }

    public bool Striped => sleeve.Striped;

    /// <summary>Both stripes from the shoulder to the cuff in one piece, so that they bend with the elbow and never break there.</summary>
    public void Stripes(SKCanvas c, int side)
    {
        // below the seam of a shoulder of another colour, or they would look like paint that runs down from it
        var top = sleeve.Yoke == null ? -8 : 76;
        foreach (var x in new[] { -5.5f, 5.5f })
        {
            var (begin, end) = (IsSport && x < 0 ? top - 14 : top, CoversElbow ? Elbow + Wrist - 22 : 104);
            c.Trace($"{x + 4 - top * .08f},{begin} {x + 2},{MathF.Max(40, top + 10)} {x},{MathF.Min(Elbow, end - 2)} {x},{end}", _accent.Base, 5.2f);
            foreach (var (from, to) in new[] { (38, 52), (Elbow - 20, Elbow + 6), (end - 20, end) })
                if (from >= top && to <= end) c.Trace($"{x},{from} {x},{to}", _accent.Shade.Mix(_accent.Base, .4f), 5.2f);
        }
        Patch(c, side);
    }

    /// <summary>They lie closer towards both sides, round which the cuff turns.</summary>
    void Ribs(SKCanvas c, float half)
    {
        var groove = _accent.Shade.Mix(_accent.Line, .3f);
        foreach (var x in new[] { -.86f, -.56f, -.2f, .2f, .56f, .86f })
            c.Trace($"{x * half},{Wrist - 19} {x * half * 1.02f},{Wrist - 11} {x * half * .98f},{Wrist - 3}", groove, 1.7f);
    }

    void Band(SKCanvas c, float top, float bottom, float half)
    {
        using var band = Curve.Both($"0,{top - 3} {half + 1},{top}! {half},{bottom}! 0,{bottom + 2}");
        c.Part(band, _accent, 1.9f, .6f);
    }

    /// <summary>It is sewn on over the stripes, on the left arm of the picture alone.</summary>
    void Patch(SKCanvas c, int side)
    {
        if (side < 0 && badge is { } team) c.Move(4, 46, () => Emblems.Patch(c, team), mirror: true);
    }
}
