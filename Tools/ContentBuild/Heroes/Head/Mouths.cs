/*
 * Builds the mouth of a puppet as a set of drawings that two parameters choose between: "Mouth"
 * picks the form and "MouthOpen" the opening. Add registers the parts, and their callbacks lead to
 * Draw or Cry with the canvas moved to the mouth, so all the shapes are laid out around its middle
 * with y running down. Open shapes reach Between by way of Smiling, Part or Parted, and it paints
 * cavity, teeth, lips and lines in a fixed order; shut ones end in Closed. The resting mouth,
 * laugh and marks of the look vary the result.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The number of a form is its value of the "Mouth" parameter, which runs from 0 to the count less
/// one, here 8. Keep them numbered without gaps; moving one changes the value that selects it.
/// </summary>
enum MouthForm { Calm, Smile, Grin, Sad, Angry, Round, Wavy, Flat, Cry }

/// <summary>How the lips lie when a hero thinks of nothing; a slight smile keeps it.</summary>
enum RestingMouth
{
    /// <summary>
    /// Resting gives each its closed line, and a plain Bow to those it doesn't list. One that shows
    /// teeth in an idle smile must also stand in IsParted, or Parted is not reached.
    /// </summary>
    Gentle, Wide, Crooked, Firm, Still, Cat, Fang, Open, Grin, Smirk, Beaming, Lopsided, Laugh, Bright, Parted, Awed, Mild, Proud
}

/// <summary>Every form of the mouth, drawn closed and at three openings; speech goes through them like cels.</summary>
/// <param name="wide">1 is usual</param>
/// <param name="chin">how far below the mouth the chin ends</param>
sealed class Mouths(Puppet puppet, HeroLook look, float wide, float chin)
{
    /// <summary>
    /// From is the "MouthOpen" value at which a cel begins, Open how far it is drawn; it lasts
    /// until the next From, so these must rise. A value of .3 lies between .12 and .45 and shows
    /// the mouth drawn at .38.
    /// </summary>
    static readonly (float From, float Open)[] Cels = [(-1, 0), (.12f, .38f), (.45f, .70f), (.8f, 1)];

    /// <summary>How far a mouth must open before one sees the tongue.</summary>
    const float Wide = 10;

    /// <summary>Upper teeth that reach further down than this stand on the lower ones.</summary>
    const float Clenched = 10;

    /// <summary>How far below its edge the shadow of a lower lip ends.</summary>
    const float Shaded = 9;

    static readonly SKColor Rouge = new(0xC0, 0x20, 0x42), Throat = new(0x5A, 0x16, 0x2C), Warm = new(0xE8, 0x68, 0x5C);

    readonly Shades _skin = Shades.Skin(look.Skin);
    /// <summary>
    /// The skin is worked out again here because a field initializer can't read _skin, another
    /// field of the same instance.
    /// </summary>
    readonly SKColor _line = Shades.Skin(look.Skin).Line.Mix(new SKColor(0x7A, 0x1F, 0x3D), .5f);

    public void Add(float x, float y)
    {
        puppet.Parameter("Mouth", 0, Enum.GetValues<MouthForm>().Length - 1, 1, steps: true);
        puppet.Parameter("MouthOpen", 0, 1);
        // Forms the puppet doesn't take get no parts. Cry is a single part without a condition on
        // "MouthOpen", so speech leaves it as it is.
        foreach (var form in Enum.GetValues<MouthForm>().Where(form => puppet.Takes("Mouth", (float)form)))
            if (form == MouthForm.Cry) puppet.Part("mouthCry", 128, puppet.On("mouth"), c => c.Move(x, y, () => Cry(c, 21.5f * wide))).In("Mouth", (float)form);
            else for (var i = 0; i < Cels.Length; i++)
            {
                // A local of its own for every round: the callback would otherwise capture i
                // itself, which all rounds share and which ends at 4, past the last cel.
                var open = Cels[i].Open;
                var mouth = Cel($"mouth{form}{i}", form, i, c => Draw(c, form, open));
                // Just the shut smile of a sleepy hero goes on from here. "Rubs" then decides
                // between two parts in the same place: the smile at 0 and a fully open round mouth
                // at 1.
                if (!Yawns || form != MouthForm.Smile || i > 0) continue;
                mouth.In("Rubs", 0);
                Cel("yawn", form, i, c => Draw(c, MouthForm.Round, 1)).In("Rubs", 1);
            }

        // The first cel starts at -1 and the last ends at 2, both outside the range of 0 to 1, so
        // neither extreme of the parameter is left without a mouth.
        Piece Cel(string name, MouthForm form, int i, Action<SKCanvas> draw) => puppet.Part(name, 128, puppet.On("mouth"), c => c.Move(x, y, () => draw(c)))
            .In("Mouth", (float)form).While("MouthOpen", Cels[i].From, i + 1 < Cels.Length ? Cels[i + 1].From : 2);
    }

    /// <summary>Who is sleepy smiles, but yawns over a fist that rubs an eye.</summary>
    bool Yawns => look.Eyes.Kind == EyeKind.Sleepy;

    /// <summary>As wide open as it can be, whatever the mouth is like at rest: nobody speaks with it. On a short chin it begins higher.</summary>
    void Cry(SKCanvas c, float w)
    {
        // The mouth keeps 5 above the end of the chin, and about a third of the depth lost below
        // is added above. With a chin of 27, deep is 22 and up 1.8; from 33 on they stay at 28 and
        // 0.
        var deep = MathF.Min(28, chin - 5);
        var up = (28 - deep) * .3f;
        Between(c, Curve.Points($"{-w},{-up} {-w * .72f},{-6.4f - up} 0,{-9 - up} {w * .72f},{-6.4f - up} {w},{-up}"),
            Curve.Points($@"{-w},{-up} {-w * .92f},{deep * .5f} {-w * .54f},{deep * .91f} 0,{deep}
                {w * .54f},{deep * .91f} {w * .92f},{deep * .5f} {w},{-up}"), 7.5f, look.Marks.HasFlag(Mark.Fang) ? w * .5f : null);
    }

    void Draw(SKCanvas c, MouthForm form, float open)
    {
        // Width is half the mouth. A positive smile lifts the corners over the middle and a
        // negative one drops them: in Bow, 5.5 puts the corners at -4.1 and the middle at 3.2.
        var (width, smile) = form switch
        {
            MouthForm.Calm => (14.5f, 3.2f),
            MouthForm.Smile => (16.5f, 5.5f),
            MouthForm.Grin => (22.5f, 8),
            MouthForm.Sad => (15.5f, -6f),
            MouthForm.Angry => (21f, -6f),
            MouthForm.Round => (9f, 0),
            MouthForm.Wavy => (17f, 1),
            _ => (11f, 0),
        };
        width *= wide;
        // Grin is tested before the opening because it is never shut: at open 0 it is still drawn
        // at .52. Smile and Calm share Smiling once they open, while the other forms go to Part
        // with a depth in units, about 7, 13 and 18.5 for the three open cels.
        if (form == MouthForm.Grin) Smiling(c, width * (.95f + .05f * open), 1, .52f + .48f * open);
        else if (open > 0 && form is MouthForm.Smile or MouthForm.Calm) Smiling(c, width * (.94f + .2f * open), smile / 8, open * .94f);
        else if (open > 0) Part(c, form, width * (.82f + .18f * open), smile, open * 18.5f);
        else if (form == MouthForm.Smile && IsParted) Parted(c, width, smile);
        // its peaks keep clear of the nose
        else c.Move(0, form == MouthForm.Wavy ? 5.5f : 0, () => Closed(c, form, width, smile));
    }

    void Smiling(SKCanvas c, float w, float lift, float open)
    {
        var (upper, lower, teeth) = OpenMouth.Of(look.Laugh, w, lift, open);
        Between(c, upper, lower, teeth, look.Marks.HasFlag(Mark.Fang) ? w * .46f : null);
    }

    /// <summary>Whether the teeth show in an idle smile. Calm forms are closed for everybody.</summary>
    bool IsParted => look.Mouth is RestingMouth.Open or RestingMouth.Bright or RestingMouth.Grin or RestingMouth.Laugh or RestingMouth.Fang
        or RestingMouth.Parted or RestingMouth.Wide or RestingMouth.Beaming or RestingMouth.Lopsided or RestingMouth.Awed;

    void Parted(SKCanvas c, float w, float s)
    {
        // Reached only for a shut Smile whose look is in IsParted; Open, Bright, Grin, Laugh and
        // Wide share the default. The depth of 6.6 for Parted stays below the 7 at which Part
        // begins to show teeth.
        switch (look.Mouth)
        {
            case RestingMouth.Parted: Part(c, MouthForm.Smile, w * .96f, 4.4f, 6.6f); break;
            case RestingMouth.Beaming:
                Between(c, Curve.Points($"{-w * 1.4f},{-s * 1.5f} {-w * .7f},-1.6 0,.4 {w * .7f},-1.6 {w * 1.4f},{-s * 1.5f}"),
                    Curve.Points($"{-w * 1.4f},{-s * 1.5f} {-w * 1.08f},7.4 0,17 {w * 1.08f},7.4 {w * 1.4f},{-s * 1.5f}"), 12.5f);
                break;
            case RestingMouth.Lopsided:
                Between(c, Curve.Points($"{-w * 1.4f},{-s * 2.2f} {-w * .4f},-1 {w * .4f},.8 {w * 1.05f},{-s * .1f}"),
                    Curve.Points($"{-w * 1.4f},{-s * 2.2f} {-w * 1.08f},7 {-w * .2f},15 {w * .7f},8.6 {w * 1.05f},{-s * .1f}"), 6.4f);
                break;
            case RestingMouth.Awed:
                Between(c, Curve.Points($"{-w * .84f},-3.6 {-w * .42f},-.8 0,0 {w * .42f},-.8 {w * .84f},-3.6"),
                    Curve.Points($"{-w * .84f},-3.6 {-w * .74f},3.8 {-w * .44f},10.2 0,12.6 {w * .44f},10.2 {w * .74f},3.8 {w * .84f},-3.6"), 0);
                break;
            case RestingMouth.Fang:
                // The long tooth belongs to this mouth itself, whether or not the look has the
                // mark. A depth of 20 is more than the opening holds, so Teeth cuts the row off
                // just above the lower lip.
                Between(c, Curve.Points($"{-w * 1.1f},{-s * .1f} {-w * .3f},1.4 {w * .6f},-1 {w * 1.6f},{-s * 2}"),
                    Curve.Points($"{-w * 1.1f},{-s * .1f} {-w * .4f},5.6 {w * .45f},7.2 {w * 1.2f},1.6 {w * 1.6f},{-s * 2}"), 20, w * .86f);
                break;
            default: Smiling(c, w * 1.3f, .95f, .72f); break;
        }
    }

    /// <summary>An open mouth between two lines that meet at its corners.</summary>
    /// <param name="teeth">how far down the upper ones reach</param>
    /// <param name="fang">where one of them is longer</param>
    void Between(SKCanvas c, SKPoint[] upper, SKPoint[] lower, float teeth, float? fang = null)
    {
        // Both lines must run from left to right and share their end points. The lowest point of
        // the lower one, foot, sets wideOpen: 0 up to 5.4, .5 at 7.2 and 1 from 9 on.
        var (left, right, foot) = (upper[0].X, upper[^1].X, lower.Max(p => p.Y));
        // lips that hardly part show neither dark nor heavy lines
        var wideOpen = Math.Clamp((foot - 5.4f) / 3.6f, 0, 1);
        // heaviest just inside the corners, where the lips press together
        var (above, below) = (Stroke(upper, .1f, 1.9f * wideOpen, 1.5f, 1.3f), Stroke(lower, .1f, 1.2f * wideOpen, .6f, .35f));
        using var builder = new SKPathBuilder();
        // Out along the upper line and back along the lower one, which gives a closed ring that
        // doesn't cross itself.
        builder.AddPoly([.. Line(above), .. Line(below).Reverse()], true);
        using var mouth = builder.Detach();
        // the lower lip stands out: below it lies its shadow
        var (middle, half) = (lower.Where(p => p.Y > foot - .1f).Average(p => p.X), (right - left) * .13f);
        // Drawn only with room above the chin, under a mouth broader than it is high, and without
        // a beard. A foot at 12.6 needs a chin beyond 21.6.
        if (foot + Shaded < chin && right - left > foot - upper.Min(p => p.Y) && !look.Marks.HasFlag(Mark.Beard))
        {
            UnderLip(c, middle, foot + 4.6f, half * 1.3f);
            c.Stroke($"{middle - half},{foot + 2.4f} {middle},{foot + 3.1f} {middle + half * .6f},{foot + 2.6f}", 1.7f, Tone.White.Thin(.75f));
        }
        var deep = new SKColor(0xA8, 0x50, 0x56).Mix(Throat, wideOpen);
        c.Down(mouth, upper.Min(p => p.Y), foot, deep, new SKColor(0xC8, 0x78, 0x74).Mix(new SKColor(0x8A, 0x2A, 0x3C), wideOpen));
        c.Inside(mouth, () =>
        {
            // The oval is centred 2 below the foot, so only its upper part shows inside the clip.
            // Teeth come after it and the gap after them, as each has to cover the one before.
            if (foot - upper[upper.Length / 2].Y > Wide)
            {
                using var tongue = Curve.Oval(middle * .7f, foot + 2, (right - left) * .29f, foot * .5f);
                c.Down(tongue, foot * .5f, foot, new SKColor(0xF8, 0x8C, 0x8C), new SKColor(0xE8, 0x70, 0x7A));
            }
            if (teeth > 0) Teeth(c, above, below, teeth);
            if (teeth > 0 && look.Marks.HasFlag(Mark.Gap))
            {
                var gum = above.Point(.5f, 0);
                // It reaches 2 beyond the teeth, or a white rim would close it at the bottom, and
                // takes the colour of the cavity to look like a hole.
                using var gap = Curve.Poly(gum.X - 2.6f, gum.Y, gum.X + 2.6f, gum.Y, gum.X + 1.7f, gum.Y + teeth + 2, gum.X - 1.7f, gum.Y + teeth + 2);
                c.Fill(gap, deep);
            }
        });
        if (look.Marks.HasFlag(Mark.Lips)) Lips(c, upper, lower);
        using var lip = below.Outline;
        c.Fill(lip, _line.Mix(_skin.Shade, .1f));
        using var line = above.Outline;
        c.Fill(line, _line);
        if (fang is { } at) Fang.Draw(c, mouth, new(at, EyeShape.At(upper, at)), foot, teeth, _line);

        // Mirrored, so both halves match. At wideOpen 0 the corner weight is gone and the rest
        // shrinks to .62: the side of the upper line falls from 1.5 to .93.
        Ribbon Stroke(SKPoint[] way, float end, float corner, float side, float middle) =>
            new(way, Ribbon.Widths([.. new[] { end, corner, side, middle, middle, side, corner, end }.Select(w => w * (.62f + .38f * wideOpen))]));
    }

    static IEnumerable<SKPoint> Line(Ribbon ribbon) => Enumerable.Range(0, 33).Select(i => ribbon.Point(i / 32f, 0));

    /// <summary>One soft shape that keeps clear of both corners and of the lower lip, unless the teeth are clenched.</summary>
    static void Teeth(SKCanvas c, Ribbon above, Ribbon below, float depth)
    {
        const int steps = 32;
        var (corner, gap) = depth > Clenched ? (.09f, 1.3f) : (.08f, 2.2f);
        SKPoint[] lips = [.. Line(below)];
        SKPoint[] gums = [.. Enumerable.Range(0, steps + 1).Select(i => above.Point(corner + (1 - 2 * corner) * i / steps, 0))];
        // The edge hangs by depth from the gums but stops at gap above the lower lip, and never
        // rises over the gums where the lips meet. The power .55 fills the row out quickly: an
        // eighth of the way along it has 59% of its depth. The inner Max matters at the last step,
        // where the sine of a rounded pi is slightly negative and Pow would give NaN.
        SKPoint[] edge = [.. gums.Select((p, i) => new SKPoint(p.X, MathF.Max(p.Y,
            MathF.Min(p.Y + depth * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * i / steps)), .55f), EyeShape.At(lips, p.X) - gap))))];
        using var builder = new SKPathBuilder();
        // The upper side is raised by 3 so that no dark slit shows under the lip; the clip in
        // Between cuts off what stands over.
        builder.AddPoly([.. gums.Select(p => p - new SKPoint(0, 3)), .. edge.Reverse()], true);
        using var white = builder.Detach();
        c.Fill(white, new SKColor(0xFF, 0xFB, 0xF6));
        // the row is bent, and both its ends lie in the shade of the cheeks
        var (wide, dusk) = ((gums[^1].X - gums[0].X) * .2f, new SKColor(0x9A, 0x6E, 0x96).Thin(.62f));
        c.Inside(white, () =>
        {
            foreach (var end in new[] { gums[0], gums[^1] }) c.Spot(end.X, end.Y + depth * .4f, wide, depth * 1.4f, dusk);
        });
        using var shade = new Ribbon([.. gums.Where((_, i) => i % 4 == 0)], _ => 2.9f).Outline;
        c.Fill(shade, new SKColor(0x8E, 0x5A, 0x86).Thin(.34f));
    }

    void Closed(SKCanvas c, MouthForm form, float w, float s)
    {
        var arc = form switch
        {
            MouthForm.Wavy => Curve.Points($"{-w},1.5 {-w * .62f},-3 {-w * .2f},2.6 {w * .22f},-2.6 {w * .6f},2.4 {w},-1.5"),
            MouthForm.Calm or MouthForm.Smile => Resting(w, s),
            _ => Bow(w, s),
        };
        // Passing the same array twice tells Lips that the mouth is shut: it compares the
        // references and then makes the lower lip fuller.
        if (look.Marks.HasFlag(Mark.Lips)) Lips(c, arc, arc);
        // it runs out in both corners, which would be hooks on a tilted head
        var end = look.Mouth == RestingMouth.Proud ? 1.1f : .3f;
        using var line = new Ribbon(arc, look.Mouth == RestingMouth.Cat ? Ribbon.Widths(end, 1.6f, 1.8f, 1.3f, 1.8f, 1.6f, end)
            : Ribbon.Widths(end, 1.8f, 2.1f, 1.8f, end)).Outline;
        c.Fill(line, _line);
        c.Spot(0, 7 + s * .5f, w * .62f, 4.6f, Rouge.Thin(look.Eyes.Lash < .9f ? .11f : .20f), .2f);
        c.Stroke($"{-w * .34f},{4.6f + s * .45f} 0,{5.6f + s * .5f} {w * .2f},{5.1f + s * .48f}", 2, Tone.White.Thin(.8f));
        // The shadow follows the curve of the mouth: it begins at 10.55 under a smile of 5.5, but
        // at 4.8 when s is -6.
        UnderLip(c, 0, 7.8f + s * .5f, 7.5f);
    }

    /// <summary>Full lips around an opening: the upper one has two peaks, the lower one is round.</summary>
    void Lips(SKCanvas c, SKPoint[] upper, SKPoint[] lower)
    {
        var (left, right) = (upper[0].X, upper[^1].X);
        var full = MathF.Max(1, (right - left) / 32);
        // below an open mouth the chin is near
        var (high, deep) = (3.4f * full, upper == lower ? 3.6f * full : 1.6f);
        // The narrow bell around t = .5 takes away 42% there, which leaves a dip between two
        // peaks: .58 of the reach in the middle against .85 at t = .35. A negative reach swells
        // upwards.
        Around(upper, -high, t => MathF.Sin(MathF.PI * t) * (1 - .42f * MathF.Exp(-MathF.Pow((t - .5f) / .1f, 2))), Rouge.Mix(_skin.Shade, .35f));
        Around(lower, deep, t => MathF.Sqrt(MathF.Max(0, MathF.Sin(MathF.PI * t))), Rouge.Mix(look.Skin, .42f));

        void Around(SKPoint[] edge, float reach, Func<float, float> swell, SKColor color)
        {
            const int steps = 24;
            var across = Enumerable.Range(0, steps + 1).Select(i => left + (right - left) * i / steps);
            // Resampled at even steps of x, so swell gets the share of the width whatever the
            // spacing of the points in edge.
            SKPoint[] line = [.. across.Select(x => new SKPoint(x, EyeShape.At(edge, x)))];
            using var builder = new SKPathBuilder();
            builder.AddPoly([.. line, .. line.Select((p, i) => new SKPoint(p.X, p.Y + reach * swell((float)i / steps))).Reverse()], true);
            using var lip = builder.Detach();
            c.Fill(lip, color);
        }
    }

    /// <summary>The one shadow of the mouth, with a straight upper edge.</summary>
    void UnderLip(SKCanvas c, float x, float y, float half)
    {
        using var shadow = Curve.Closed(
            $"{x - half},{y}! {x},{y + .8f} {x + half},{y}! {x + half * .5f},{y + 3.9f} {x},{y + 5} {x - half * .5f},{y + 3.9f}");
        c.Fill(shadow, _skin.Shade.Mix(Warm, .2f));
    }

    static SKPoint[] Bow(float w, float s) =>
        Curve.Points($"{-w},{-s * .75f} {-w * .58f},{s * .16f} 0,{s * .58f} {w * .58f},{s * .16f} {w},{-s * .75f}");

    /// <summary>
    /// Calm comes here for every look, Smile only for those outside IsParted, so an entry such as
    /// Wide or Grin shapes the calm mouth alone. Bow also serves Open, Bright and Parted.
    /// </summary>
    SKPoint[] Resting(float w, float s) => look.Mouth switch
    {
        RestingMouth.Wide or RestingMouth.Beaming or RestingMouth.Laugh => Bow(w * 1.5f, s * 1.5f),
        RestingMouth.Mild => Bow(w * 1.25f, s * 1.7f),
        RestingMouth.Smirk => Curve.Points($"{-w * 1.3f},{-s * 2.2f} {-w * .86f},{-s * .3f} {-w * .1f},{s * .7f} {w * .95f},{s * .1f}"),
        RestingMouth.Gentle or RestingMouth.Proud =>
            Curve.Points($"{-w},{-s * .62f} {-w * .5f},{s * .4f} {w * .14f},{s * .62f} {w * .74f},{-s * .1f} {w * 1.16f},{-s * 1.3f}"),
        RestingMouth.Crooked => Curve.Points($"{-w * .95f},{s * .1f} {-w * .2f},{s * .3f} {w * .6f},{s * .05f} {w * 1.08f},{-s * .5f} {w * 1.38f},{-s * 1.3f}"),
        RestingMouth.Grin => Curve.Points($"{-w * .9f},{s * .5f} {-w * .3f},{s * .8f} {w * .5f},{s * .1f} {w * 1.25f},{-s * 1.7f}"),
        RestingMouth.Firm => Curve.Points($"{-w * 1.3f},1.4 {-w * .5f},1.6 {w * .5f},.2 {w * 1.4f},{-s * 1.2f}"),
        RestingMouth.Awed => Bow(w * .72f, s * .7f),
        RestingMouth.Lopsided => Curve.Points($"{-w * 1.3f},{-s * 1.7f} {-w * .5f},{s * .1f} {w * .3f},{s * .7f} {w * .9f},{s * .3f}"),
        RestingMouth.Still => Curve.Points($"{-w * 1.3f},{-s * 1.9f} {-w * .6f},.4 {w * .2f},2.4 {w * .95f},-.2"),
        RestingMouth.Fang => Curve.Points($"{-w},{s * .2f} {-w * .35f},{s * .7f} {w * .5f},{s * .1f} {w * 1.3f},{-s * 1.4f}"),
        RestingMouth.Cat => Curve.Points($@"{-w * 1.3f},{-s * .7f} {-w * 1.05f},2.8 {-w * .6f},5 {-w * .16f},2.6 0,-.6
            {w * .16f},2.6 {w * .6f},5 {w * 1.05f},2.8 {w * 1.3f},{-s * .7f}"),
        _ => Bow(w, s),
    };

    void Part(SKCanvas c, MouthForm form, float w, float s, float open)
    {
        // At small openings a cat keeps its split lip: the middle of the upper line rises by 3.5
        // and its sides sink by half of that. No teeth are shown as long as it does.
        var lip = look.Mouth == RestingMouth.Cat && open < 10 ? 3.5f : 0;
        var (upper, lower) = form switch
        {
            MouthForm.Round => (Half(-open * .58f), Half(open * .58f)),
            MouthForm.Angry => (Curve.Points($"{-w},{open * .5f} {-w * .78f},{-1 - s * .2f} 0,-4 {w * .78f},{-1 - s * .2f} {w},{open * .5f}"),
                Curve.Points($"{-w},{open * .5f} {-w * .7f},{open * .98f} 0,{open * .9f} {w * .7f},{open * .98f} {w},{open * .5f}")),
            // the upper lip hangs between raised corners, and the lower one is round from there on
            _ => (Curve.Points($@"{-w},{-s * .8f} {-w * .52f},{-s * .1f + lip * .5f} 0,{s * .2f - lip}
                    {w * .52f},{-s * .1f + lip * .5f} {w},{-s * .8f}"),
                Curve.Points($@"{-w},{-s * .8f} {-w * .85f},{open * .32f - s * .2f} {-w * .48f},{open * .83f} 0,{open}
                    {w * .48f},{open * .83f} {w * .85f},{open * .32f - s * .2f} {w},{-s * .8f}")),
        };
        // they show once the lips part, clenched at first, and then the upper ones alone
        var teeth = form switch
        {
            MouthForm.Round => 0,
            _ when lip > 0 => 0,
            MouthForm.Angry => open * .34f,
            _ when open < 7 => 0,
            _ when open < 11 => open,
            _ => MathF.Min(open < 16 ? 7.6f : 6.4f, open * .56f),
        };
        // For Sad, Wavy and Flat the teeth follow the three openings: at about 7 they fill the
        // whole depth, at 12.95 they reach 7.25, and at 18.5 they are held to 6.4. No fang is
        // drawn where teeth are 0, as in a round mouth.
        Between(c, upper, lower, teeth, look.Marks.HasFlag(Mark.Fang) && teeth > 0 ? w * .46f : null);

        SKPoint[] Half(float high)
        {
            // Neither value depends on high, so the two halves meet at the same corners. An
            // opening of 18.5 puts these at y 6.7, with the top at -4.1 and the foot at 17.4.
            var (half, middle) = (w * .7f + open * .16f, open * .36f);
            return Curve.Points($"{-half},{middle} {-half * .72f},{middle + high * .7f} 0,{middle + high} {half * .72f},{middle + high * .7f} {half},{middle}");
        }
    }
}
