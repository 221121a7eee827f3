using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The open garment over the top: two panels whose hems swing, and its collar.</summary>
sealed partial class JacketParts(Puppet puppet, Frame frame, Costume wear, Trunk trunk)
{
    const float Ease = 11;

    /// <summary>Between its middle and the open edge, below the collar.</summary>
    public const float Gap = 36;

    readonly JacketCollar _collar = new(frame);

    public void Add()
    {
        if (wear.Jacket is not { } jacket) return;
        var (tone, accent) = (Shades.Of(jacket.Color).Crisp, Shades.Of(jacket.Accent));
        using var light = Painting.Record(c => Drape(c, jacket, tone));
        foreach (var (side, name) in Frame.Sides)
        {
            puppet.Node("hem" + name, "hips", side * 50, Frame.WaistY + 20, new RigSpring(new(side * 60, MathF.Max(480, jacket.Hem)), 90, 11, .5f, .3f, .5f));
            frame.Swing(puppet, "hem" + name, !IsLong(jacket) ? 4 : side == frame.Free ? 13 : 0);
            var hold = (side == frame.Stance.Pressed, jacket.Kind) switch
            {
                (true, _) when IsLong(jacket) => Gently(Bent(230, 540, jacket.Hem)),
                (true, JacketKind.Shawl) => Gently(Bent(250, 470, MathF.Max(520, jacket.Hem))),
                _ => Bent(290, 420, MathF.Max(470, jacket.Hem)),
            };
            Hold Bent(float chest, float hips, float hem) => puppet.Along(p => p.Y, (chest, "chest"), (hips, "hips"), (hem, "hem" + name));
            trunk.Round(puppet.Part("jacket" + name, 50, hold, c => Panel(c, jacket, tone, accent, side, light), 18), 15);
            // on the far half it would be squeezed to a broken thread
            if (JacketBorders.HasZip(jacket))
                trunk.Round(puppet.Part("zip" + name, 50.5f, hold, c => JacketBorders.Zip(c, jacket.Hem, side), 10), 15, y => side * (Front(y) - 1));
            // it runs down to the hem, and swings with that
            if (jacket.Kind == JacketKind.Shawl)
                trunk.Round(puppet.Part("collar" + name, 54, hold, c => _collar.Shawl(c, jacket, accent, side), 10), 15,
                    y => side * Trunk.Along(_collar.ShawlWay(jacket), y));
            if (!IsLong(jacket)) trunk.Round(puppet.Part("hemShadow" + name, 45, hold, c => Shadow(c, jacket, side), 18), 15);
        }
        if (IsLong(jacket))
            puppet.Part("coatBack", 16, puppet.Along(p => p.Y, (400, "hips"), (jacket.Hem, "hem" + (frame.Free < 0 ? "L" : "R"))),
                c => c.Move(0, 0, () => Back(c, jacket, tone), mirror: frame.Free < 0), 40);
        if (jacket.Kind == JacketKind.Vest)
            foreach (var (side, name) in Frame.Sides)
                trunk.Round(puppet.Part("armhole" + name, 53, trunk.Hold, c => Armhole(c, jacket, tone, side, light)), 16);
        else
        {
            trunk.AddNape(frame.Neck, jacket.Kind is JacketKind.Rib or JacketKind.Shawl ? accent : tone, jacket.Kind == JacketKind.Stand ? 98 : 110);
            if (jacket.Kind == JacketKind.Shawl) return;
            // each half keeps its width when the body turns
            foreach (var (side, name) in Frame.Sides)
                trunk.Round(puppet.Part("collar" + name, 54, trunk.Hold, c => _collar.Draw(c, jacket, tone, accent, side), 8), 14,
                    y => side * Trunk.Along([new(frame.Neck + 6, 104), new(frame.Neck + 20, 160), new(Gap, 210)], y));
        }
    }

    /// <summary>What hangs from the shoulders gives way to a bend over its whole length.</summary>
    static Hold Gently(Hold hold) => place =>
    {
        var (above, below, share) = hold(place);
        return (above, below, share * share * (3 - 2 * share));
    };

    float EaseOf(Jacket jacket) => jacket.Has(JacketDetail.Waisted) ? 1 : jacket.Kind == JacketKind.Vest && wear.Top.Kind != TopKind.Knit ? 8 : Ease;

    /// <summary>The outline of the panel on one side.</summary>
    SKPath Half(Jacket jacket, int side)
    {
        var (hem, ease) = (jacket.Hem, EaseOf(jacket));
        var (top, high) = jacket.Kind == JacketKind.Vest ? (frame.Neck + 5, 11) : (frame.Neck + 10, 6);
        var below = IsLong(jacket) ? Tail(jacket, ease, side == frame.Free, side == frame.Stance.Pressed) : Below(ease, hem);
        var right = Curve.Closed($"{top},{frame.Slope(top) - high}! {below} {Front(368)},368 {Gap - 3},258");
        if (side > 0) return right;
        using (right) return right.Mirrored();
    }

    /// <summary>How far a waisted one reaches aside at its hem, which stands off the hips.</summary>
    float Flared(float ease, float hem) => trunk.Width(hem, ease) + 22;

    /// <summary>The outline of a short one from the shoulder to the open edge. Above tails it is cut away in front.</summary>
    string Below(float ease, float hem)
    {
        var (front, wide, flared) = (Front(hem), trunk.Width(hem, ease), Flared(ease, hem));
        FormattableString outline = wear.Jacket! switch
        {
            var jacket when jacket.Has(JacketDetail.Waisted) => $@"{trunk.Flank(ease, 384)[..^1]} {flared - 10},{hem - 52} {flared},{hem - 6}!
                {flared * .76f},{hem + 15} {flared * .56f},{hem + 3} {front},{hem + 12}!",
            _ when wear.Along == Belonging.Tails => $"{trunk.Flank(ease, hem)} {wide * .72f},{hem - 16} {front + 6},{hem - 62}!",
            // what is knitted hangs lower between its folds
            { Kind: JacketKind.Shawl } => $@"{trunk.Flank(ease, hem - 30)[..^1]} {wide + 12},{hem - 4}! {wide * .84f},{hem + 17} {wide * .62f},{hem + 5}
                {front},{hem + 12}!",
            var jacket => $"{trunk.Flank(ease, hem, isSleeved: jacket.Kind != JacketKind.Vest)} {front},{hem + 12}!",
        };
        return FormattableString.Invariant(outline);
    }

    /// <summary>A short jacket stands off, and so throws a hard shadow on hips and thighs.</summary>
    void Shadow(SKCanvas c, Jacket jacket, int side)
    {
        const float deep = 19;
        // the low corners of what is knitted hang beside the legs
        var (hem, hip) = (jacket.Hem, frame.Hip * (jacket.Kind == JacketKind.Shawl ? .8f : 1));
        using var panel = Half(jacket, side);
        using var below = Curve.Both($@"0,{hem - 20}! {hip - 6},{hem - 20}! {hip - 6},{hem + deep * .2f}!
            {hip * .84f},{hem + deep * .9f} {hip * .6f},{hem + 70} 0,{hem + 80}");
        using var shadow = panel.Moved(4, deep);
        c.Inside(below, () => c.Fill(shadow, Shades.Of(wear.BottomColor).Line.Fade(.38f)));
    }

    /// <summary>Light and folds go round the whole body, over both panels.</summary>
    void Drape(SKCanvas c, Jacket jacket, Shades tone)
    {
        if (jacket.Has(JacketDetail.Creased))
        {
            using var left = Half(jacket, -1);
            using var right = Half(jacket, 1);
            using var both = left.Op(right, SKPathOp.Union);
            trunk.Drape(c, tone with { Shade = tone.Shade.Mix(tone.Base, .4f) }, EaseOf(jacket), jacket.Cloth, both);
            return;
        }
        var shade = Shade(jacket, tone);
        shade.Draw(c, true, frame.Stance.Turned);
        if (!IsLong(jacket)) return;
        foreach (var side in new[] { -1, 1 }) Blown(c, shade, jacket, side);
    }

    ChestShade Shade(Jacket jacket, Shades tone)
    {
        const float body = 480;
        return new(frame.Chest + EaseOf(jacket) * .6f, trunk.Width(Frame.WaistY, EaseOf(jacket)), MathF.Min(jacket.Hem, body),
            jacket.Kind == JacketKind.Vest ? tone with { Shade = tone.Shade.Mix(tone.Base, .4f) } : tone.Deep);
    }

    void Panel(SKCanvas c, Jacket jacket, Shades tone, Shades accent, int side, SKPicture light)
    {
        var (hem, ease) = (jacket.Hem, EaseOf(jacket));
        using var shape = Half(jacket, side);
        using var front = Inside(jacket, side);
        c.Inside(front, () => c.Throw(shape, side < 0 ? 13 : -5, 0));
        using var lining = shape.Moved(-side * 6, 0);
        // that of a vest ends below its corner, or one would see two
        if (jacket.Kind == JacketKind.Vest) lining.Transform(SKMatrix.CreateScale(1, .95f, 0, hem));
        c.Inside(front, () => c.Part(lining, tone with { Base = tone.Shade.Mix(tone.Line, .25f) }, 2, 0));
        c.Part(shape, tone, 2.6f * tone.Bold, 0);
        if (jacket.Yoke is { } top)
        {
            // it has the outline of its own colour
            using var yoke = Shoulder(side);
            var own = Shades.Of(top).Crisp;
            c.Inside(yoke, () => c.Part(shape, own, 2.6f * MathF.Max(own.Bold, tone.Bold), 0));
        }
        c.Inside(shape, () =>
        {
            if (!IsLong(jacket)) Stitching(c, shape, tone, jacket.Kind == JacketKind.Vest);
            Patterned(c, jacket, tone);
            if (jacket.Has(JacketDetail.Ribbed)) Ribs(c, hem, accent);
            if (jacket.Kind == JacketKind.Shawl)
            {
                using var folds = Shade(jacket, tone).Folded(true, frame.Stance.Turned);
                Prints.Ribs(c, tone, folds, frame.Chest + ease + 12);
            }
            if (jacket.Has(JacketDetail.Waisted))
                c.Trace($@"{side * Front(hem)},{hem + 7}! {side * Flared(ease, hem) * .56f},{hem - 2} {side * Flared(ease, hem) * .76f},{hem + 10}
                    {side * Flared(ease, hem)},{hem - 11}!", accent.Base, 9);
            Paws(jacket.Accent);
            c.DrawPicture(light);
            if (IsLong(jacket)) c.Below(470, () => Border(c, shape, jacket, accent));
            // golden thread shines a little in the folds too
            Paws(jacket.Accent.Thin(.5f));
            c.Edge(shape, tone);
            if (jacket.Yoke is { } shoulders) Yoke(c, shoulders, accent, side);
        });
        if (jacket.Has(JacketDetail.Pockets))
        {
            var y = MathF.Min(hem - 44, 420);
            var x = side * (Front(y) + trunk.Width(y, ease)) / 2;
            using var flap = Curve.Closed($"{x - 19},{y + side * 3}! {x + 19},{y - side * 3}! {x + 18},{y + 16}! {x},{y + 21}! {x - 18},{y + 16}!");
            c.Part(flap, tone, 1.8f, .5f);
            c.Inside(flap, () => c.DrawPicture(light));
        }
        if (jacket.Kind == JacketKind.Vest && jacket.Has(JacketDetail.Pockets))
            c.Inside(shape, () => BreastPocket.Draw(c, tone, side * (Gap + frame.Chest) / 2, 296, light));
        if (wear.Has(Trim.Clipboard) && side < 0 && IsLong(jacket))
            c.Inside(shape, () => PenPocket.Draw(c, tone, accent, side * frame.Chest * .66f, 290));
        if (jacket.Has(JacketDetail.Woollen)) JacketBorders.Buttons(c, tone, side, jacket.Has(JacketDetail.Waisted));
        if (IsLong(jacket)) c.Inside(shape, () => Piping(c, hem, side, accent.Base));

        void Paws(SKColor thread)
        {
            if (IsLong(jacket) && jacket.Has(JacketDetail.Paws)) PawPrints.Draw(c, jacket.Hem, thread, side, trunk.Width(470, Ease), side == frame.Free);
        }
    }

    /// <summary>What is woven or sewn into the cloth goes on over both panels.</summary>
    void Patterned(SKCanvas c, Jacket jacket, Shades tone)
    {
        if (jacket.Print != PrintKind.None)
        {
            // smaller folds would leave only scraps of it
            using var side = Shade(jacket, tone).Side;
            Prints.AllOver(c, jacket.Print, jacket.Accent, side, frame.Chest + EaseOf(jacket) + 12);
        }
        if (jacket.Has(JacketDetail.Chevrons)) JacketBorders.Chevrons(c, jacket.Accent);
        if (jacket.Has(JacketDetail.Flames)) JacketBorders.Flames(c, jacket.Hem);
    }

    /// <summary>Where one sees its inner side along the open edge: from the collar to the hem, before which that of a long coat runs out.</summary>
    static SKPath Inside(Jacket jacket, int side)
    {
        var (collar, low) = (jacket.Kind switch { JacketKind.Vest => 156, JacketKind.Stand => 214, _ => 190 }, IsLong(jacket) ? 540 : jacket.Hem + 20);
        var ends = IsLong(jacket) ? FormattableString.Invariant($"{Front(low)},{low}! {Front(430) - 16},430!")
            : FormattableString.Invariant($"{Gap - 30},{low}!");
        var right = Curve.Closed($"{Gap - 30},{collar + 70}! {Gap - 10},{collar + 34}! {Gap + 2},{collar}! {Gap + 30},{collar}! {Gap + 30},{low}! {ends}");
        if (side > 0) return right;
        using (right) return right.Mirrored();
    }

    SKPath Shoulder(int side) => Curve.Closed($"0,100! {side * Reach},100! {Seam(side)}");

    float Reach => frame.Shoulder + 40;

    /// <summary>Below a yoke, as low as the armpit, so that it runs on round an arm that is raised.</summary>
    FormattableString Seam(int side) => $"{side * Reach},238! {side * frame.Chest * .96f},246 {side * frame.Chest * .66f},252 {side * (Gap - 8)},276!";

    /// <summary>Sports jackets have the shoulders in another colour, down to a slanting seam.</summary>
    void Yoke(SKCanvas c, SKColor color, Shades accent, int side)
    {
        using var yoke = Shoulder(side);
        c.Fill(yoke, color);
        c.Inside(yoke, () =>
        {
            using var lit = yoke.Moved(-9, -15);
            var (cloth, s, n) = (Shades.Of(color).Crisp, frame.Chest, frame.Neck);
            // the collar lies on it, and the arm draws it
            using var under = Ribbon.Stroke($"{side * (n + 8)},116 {side * (n + 27)},154 {side * (n + 28)},188 {side * (Gap + 10)},236", 19, .55f, .1f);
            using var drawn = PulledCloth.Fold($"{side * (s + 6)},290 {side * s * .94f},226 {side * s * .64f},178", 34);
            c.Shade(under, cloth);
            c.Shade(drawn, cloth);
            c.ClipPath(lit, SKClipOperation.Difference, true);
            c.Shade(yoke, cloth);
        });
        c.Trace(Seam(side), accent.Line.Mix(accent.Base, .45f), 5);
    }

    /// <summary>A seam beside the open edge and the hem; beside the flank it would look like a second outline.</summary>
    /// <param name="isBare">without a collar it is seen up to the shoulder</param>
    void Stitching(SKCanvas c, SKPath shape, Shades tone, bool isBare)
    {
        const float inset = 9, thread = 2.2f, collar = 200, low = 1100;
        var (half, neck, top) = (frame.Waist - 6, frame.Neck + 14, isBare ? 100 : collar);
        using var front = Curve.Poly(-half, collar, -neck, collar, -neck, top, neck, top, neck, collar, half, collar, half, low, -half, low);
        c.Inside(front, () =>
        {
            c.Line(shape, tone.Line.Thin(.5f), (inset + thread) * 2);
            c.Line(shape, tone.Base, inset * 2);
        });
    }

    /// <summary>Where the open edge is; it falls apart towards the hem.</summary>
    public static float Front(float y) => Gap + MathF.Max(0, y - 340) * .1f;

    /// <summary>A vest's edge lies over the sleeve that comes out of it.</summary>
    void Armhole(SKCanvas c, Jacket jacket, Shades tone, int side, SKPicture light)
    {
        // it runs into the armpit, where the sleeve begins to lie before the flank
        var (s, pit) = (frame.Shoulder, frame.ArmJoint(1).X - frame.Build.Arm - wear.Sleeve.Ease);
        var hole = FormattableString.Invariant($"{s - 26},208 {s - 30},236 {(s - 30 + pit) / 2},264");
        using var right = Curve.Closed($@"{s * .44f},{frame.Slope(s * .44f) - 5}! {s * .68f},{frame.Slope(s * .68f) - 6} {s - 16},176! {hole}
            {pit - 6},284! {s * .3f},284! {s * .3f},226");
        using var shape = side > 0 ? new SKPath(right) : right.Mirrored();
        using var panel = Half(jacket, side);
        c.Inside(shape, () =>
        {
            // in one piece with its light, or its edge would be seen on the panel below
            c.SaveLayer();
            c.DrawColor(tone.Base);
            Patterned(c, jacket, tone);
            c.DrawPicture(light);
            c.Edge(panel, tone);
            c.Restore();
        });
        using var edge = Ribbon.Stroke(
            $"{side * (s - 15)},174 {side * (s - 26)},208 {side * (s - 30)},236 {side * (s - 30 + pit) / 2},264 {side * (pit - 4)},282", 5.5f, .5f, 0);
        c.Fill(edge, tone.Line);
        using var shine = Ribbon.Stroke($"{side * (s - 22)},182 {side * (s - 31)},210 {side * (s - 34)},240", 3, .5f);
        c.Fill(shine, tone.Light.Thin(.7f));
    }

    static void Ribs(SKCanvas c, float hem, Shades accent)
    {
        using var band = Curve.Poly(-300, hem - 14, 300, hem - 14, 300, hem + 30, -300, hem + 30);
        c.Fill(band, accent.Base);
        for (var i = -22; i < 22; i++)
        {
            using var rib = Curve.Poly(i * 8.5f, hem - 11, i * 8.5f + 2, hem - 11, i * 8.5f + 2, hem + 14, i * 8.5f, hem + 14);
            c.Fill(rib, accent.Line.Thin(.35f));
        }
    }
}
