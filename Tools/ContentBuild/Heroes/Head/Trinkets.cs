/*
 * Adds what a hero wears on the head, or bears on the skin, to a puppet as parts, each with a
 * depth, a node it hangs on and a painter. Add is the way in: it goes through a table of marks,
 * then the ties of the hair, the headset and the earrings, and gives the puppet delegates that
 * draw on a canvas. The painters share the shades of accent and metal and the heights of eyes and
 * cheeks, which are taken from the look once. A node has to be made before a part is hung on it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Glasses, clips and marks on the skin, and where all that is worn on the head is fixed.</summary>
sealed partial class Trinkets(Puppet puppet, HeroLook look, SKColor? metal = null)
{
    /// <summary>
    /// Without a metal of its own the set falls back to brass; a colour that is given becomes a
    /// whole set of shades.
    /// </summary>
    readonly Shades _accent = Shades.Of(look.Accent), _metal = metal is { } lit ? Shades.Of(lit) : Shades.Brass;
    readonly SKColor _dark = Shades.Skin(look.Skin).Line;

    /// <summary>What sits on the cheeks keeps clear of the eyes.</summary>
    readonly float _cheek = new FaceShape(look).Eyes + new EyeShape(look.Eyes).Foot;
    readonly float _eyes = new FaceShape(look).Eyes;

    /// <summary>Where an earring goes through the ear.</summary>
    const float Lobe = 36;

    public void Add()
    {
        // The mask is added for every look, whatever its marks, and ParamMask alone fades it. The
        // parameter is declared first, since the part refers to it by name.
        puppet.Parameter("ParamMask", 0, 1);
        puppet.Part("mask", 137, puppet.On("face"), Mask).FadesBy("ParamMask");
        // One row for each mark that is a single part: its flag, its depth, the node it follows
        // and its painter. A new mark of that kind needs only a row here, while ties, headset and
        // earrings have conditions of their own below.
        foreach (var (mark, depth, node, draw) in new (Mark, float, string, Action<SKCanvas>)[]
        {
            (Mark.Freckles, 114, "cheeks", Freckles), (Mark.Mole, 114, "cheeks", Mole), (Mark.Plaster, 115, "cheeks", Plaster),
            (Mark.Heart, 115, "cheeks", Heart), (Mark.TearMole, 114, "cheeks", TearMole),
            (Mark.Glasses, 136, "glasses", Glasses), (Mark.Buns, 138, "hairFront", Buns), (Mark.HairClip, 165, "hairFront", Clips),
            (Mark.Moon, 165, "hairFront", Moon), (Mark.Rose, 165, "hairFront", c => Rose.Draw(c, _accent)),
            (Mark.Ribbon, 165, "hairFront", Ribbons), (Mark.Pencil, 165, "hairFront", TuckedPencil.Draw), (Mark.Sheep, 165, "hairFront", SheepClip.Draw),
            (Mark.Beret, 166, "hairFront", c => Beret.Draw(c, look, _metal)),
        })
        {
            if (!look.Marks.HasFlag(mark)) continue;
            // Glasses have their own node at the height of the eyes, under the face, and it must
            // exist before On asks for it in the next step.
            if (mark == Mark.Glasses) puppet.Node("glasses", "face", 0, _eyes);
            var part = puppet.Part(mark.ToString(), depth, puppet.On(node), draw);
            // beside a glass that is held before the face only its end would look out
            if (mark == Mark.Pencil) part.While("ForeR", -Magnifier.Folded, Magnifier.Raised);
        }
        // seen from behind, a tail hangs before the head
        var tied = look.Hair.Of(HairLayer.Back).Any() ? 13.5f : 158;
        // A tie that lies on the cap goes with the front hair at depth 158. Any other goes with
        // the back hair, at 13.5 if the look has a back layer and at 158 if it has none.
        foreach (var tie in look.Hair.Of(HairLayer.Tie))
        {
            var isOnHead = IsOnCap(tie);
            puppet.Part("tie", isOnHead ? 158 : tied, puppet.On(isOnHead ? "hairFront" : "hairBack"), c => Tie(c, tie));
        }
        if (look.Marks.HasFlag(Mark.Headset)) new Headset(look).Add(puppet);
        // Only earrings follow, so a look with neither flag ends here; a step for another mark has
        // to stand before this line.
        if ((look.Marks & (Mark.Earring | Mark.Hoop)) == 0) return;
        foreach (var (side, name) in Frame.Sides)
        {
            var x = side * (new FaceShape(look).Ear - 3);
            // If a side lock covers the lobe, this side gets neither node nor part. The sides are
            // judged one by one, so a hero may wear a single ring.
            if (look.Hair.Of(HairLayer.Side).Any(part => new HairLock(part, look.Hair.Shine).Outline.Contains(x, Lobe))) continue;
            puppet.Node("ring" + name, "ear" + name, x, Lobe, new RigSpring(new(x, 74), 70, 3, .9f, 1, 0));
            // The canvas is moved to the lobe, so Hoop and Drop draw round 0,0 as the pierced
            // spot. With both flags set the hoop wins. The ranges for Turn overlap from -.12 to
            // .12, where both rings are in view; beyond that only one range still holds.
            puppet.Part("ring" + name, 117, puppet.On("ring" + name), c => c.Move(x, Lobe, () =>
            {
                if (look.Marks.HasFlag(Mark.Hoop)) Hoop(c);
                else Drop(c);
            })).While("Turn", side > 0 ? -2 : -.12f, side > 0 ? .12f : 2);
        }
    }

    void Drop(SKCanvas c)
    {
        // Painted from the back forwards: the metal drop from 4 to 37, the stone inside it from 10
        // to 30, and the stud last, over the pierced spot.
        using var drop = Curve.Poly(0, 4, 8, 19, 0, 37, -8, 19);
        c.Part(drop, _metal, 1.7f, .3f);
        using var stone = Curve.Poly(0, 10, 4.6f, 19, 0, 30, -4.6f, 19);
        c.Fill(stone, _accent.Base);
        using var stud = Geo.Disc(0, 0, 3.6f);
        c.Part(stud, _metal, 1.5f, .3f);
    }

    /// <summary>As a sailor's: heavy, and of gold.</summary>
    void Hoop(SKCanvas c)
    {
        // The ring's top is at 10.5 - 11.5 = -1, so it just passes through the lobe at 0. The wide
        // dark line goes first, and the narrower one leaves (8.6 - 5.4) / 2 = 1.6 of it on either
        // edge.
        using var hoop = Geo.Disc(0, 10.5f, 11.5f);
        c.Line(hoop, _metal.Line, 8.6f);
        c.Line(hoop, _metal.Base, 5.4f);
        c.Stroke($"10.8,13.5 5,20.8 -4,21.2", 4, _metal.Shade);
        c.Stroke($"-11.2,13 -10.8,4 -3.5,-.2", 2.8f, Tone.Hex("FFF6C8"));
    }

    /// <summary>Whether strands lead to it over the side of the head, and not behind it.</summary>
    bool IsOnCap(HairPart tie)
    {
        // The second point of the tie's line stands for the whole tie, so that line needs at least
        // two points. The look also needs a cap layer, as First throws without one.
        var middle = Curve.Points(tie.Line)[1];
        using var cap = Curve.Closed(look.Hair.Of(HairLayer.Cap).First().Line);
        return cap.Contains(middle.X, middle.Y);
    }

    /// <summary>What holds a tail together.</summary>
    void Tie(SKCanvas c, HairPart tie)
    {
        // The root keeps the band almost at full width and rounds it off at its ends: at t = .5
        // the factor is 1, at .25 still about .97, and at 0 and 1 it is 0.
        var band = new Ribbon(Curve.Points(tie.Line), t => tie.Width / 2 * MathF.Sqrt(1 - MathF.Pow(MathF.Abs(2 * t - 1), 4)));
        using var shape = band.Outline;
        c.Part(shape, _metal, HairStrokes.Silhouette, .5f);
        // it runs round the tail: both ends turn away, and the folds with them
        foreach (var (from, to) in new[] { (0, .16f), (.80f, 1f) })
        {
            using var away = band.Slice(from, to, _ => -1, _ => 1);
            c.Fill(away, _metal.Shade.Thin(.8f));
        }
        foreach (var t in new[] { .30f, .46f, .63f })
        {
            // Folds stop short of both edges, at -.62 and .9 of the half width, and lie between
            // the darkened ends.
            using var fold = band.Slice(t, t + .045f, _ => -.62f, _ => .9f);
            c.Fill(fold, _metal.Shade.Mix(_metal.Line, .2f).Thin(.8f));
        }
    }

    /// <summary>What the phone shows while nobody is to know who is calling.</summary>
    void Mask(SKCanvas c)
    {
        // Both mirrors this right half, so the text begins and ends on x = 0; the corner at
        // 102,-34 becomes the pointed tip on each side.
        using var mask = Curve.Both($"0,-6 40,-22 84,-20 102,-34! 98,8 78,42 44,50 18,36 0,24");
        using var left = Curve.Closed($"-70,18! -52,2 -30,4 -18,20! -32,32 -54,32");
        using var right = left.Mirrored();
        c.Save();
        // The eyes are kept open by clipping and not by cutting the path. So the metal line
        // follows the outer edge only, and the gem is held off the eyes too. The clip has to last
        // until all three are drawn.
        c.ClipPath(left, SKClipOperation.Difference, true);
        c.ClipPath(right, SKClipOperation.Difference, true);
        c.Part(mask, Shades.Of(Tone.Night), 2.2f, .7f);
        c.Line(mask, _metal.Base, 2.6f);
        c.Facets([new(0, -22), new(10, -8), new(0, 10), new(-10, -8)], look.Accent, .45f, 1.6f);
        c.Restore();
    }

    void Freckles(SKCanvas c)
    {
        var brown = look.Skin.Mix(Tone.Hex("7A3E18"), .55f);
        // Three spots a side at mirrored places, measured from the cheek line so that they stay
        // below eyes of any size.
        foreach (var (x, y) in new[] { (-57f, 3f), (-49f, 8f), (-41f, 4f), (57f, 3f), (49f, 8f), (41f, 4f) }) c.Spot(x, _cheek + y, 2.1f, 1.9f, brown, .6f);
    }

    /// <summary>
    /// Placed by the length of the face and not by the cheek line: half of what Long adds moves it
    /// down.
    /// </summary>
    void Mole(SKCanvas c) => c.Spot(42, 62 + look.Long * .5f, 2.6f, 2.6f, _dark, .7f);

    /// <summary>Where a tear would run.</summary>
    void TearMole(SKCanvas c) => c.Spot(-55, _cheek + 5, 2.9f, 2.9f, _dark, .8f);

    /// <summary>Painted on, below the eye that nothing hides.</summary>
    void Heart(SKCanvas c) => c.Move(-50, _cheek + 11, () =>
    {
        using var heart = Curve.Closed($"0,9! -10,-1 -9,-8 -4,-9 0,-4! 4,-9 9,-8 10,-1");
        // The white line goes under the fill, which covers its inner half, so 1.5 of its 3 remains
        // as a rim.
        c.Line(heart, Tone.White.Thin(.9f), 3);
        c.Fill(heart, Tone.Hex("FF4F96"));
    }, 1, -12);

    void Plaster(SKCanvas c) => c.Move(57, _cheek + 7, () =>
    {
        // it follows the cheek
        var band = new Ribbon(Curve.Points("-22,2 0,-3 22,2"), static t => 7.4f * MathF.Sqrt(1 - MathF.Pow(MathF.Abs(2 * t - 1), 7)));
        // The seventh power in the band's width makes its ends blunter than those of a tie.
        // Shadow, strip, pad and holes follow in this order, each over the one before.
        using var strip = band.Outline;
        using (var fallen = strip.Moved(1.4f, 3.2f)) c.Fill(fallen, HairParts.Falling);
        c.Part(strip, Shades.Of(Tone.Hex("FFD79A")), 1.5f, 0);
        using var pad = band.Slice(.33f, .67f, _ => -.9f, _ => .9f);
        c.Fill(pad, Tone.Hex("FFF2D8"));
        // Two holes at each end, clear of the pad that spans .33 to .67. They are placed along the
        // band, so they bend with it.
        foreach (var t in new[] { .15f, .85f })
            foreach (var u in new[] { -.4f, .4f })
                c.Spot(band.Point(t, u).X, band.Point(t, u).Y, 1.3f, 1.3f, Tone.Hex("D99A50"), .8f);
    }, .84f, -8);

    /// <summary>Large and thin, from just under the brows to the cheeks, so that no rim crosses an eye.</summary>
    void Glasses(SKCanvas c) => c.Move(0, _eyes, () =>
    {
        var frame = Shades.Of(Tone.Hex("33427F"));
        foreach (var side in new[] { -1, 1 })
        {
            // Multiplying each x by side gives both lenses from one text; the heights are shared.
            using var lens = Curve.Closed(
                $@"{side * 13},-20 {side * 20},-28 {side * 46},-31 {side * 74},-28 {side * 81},-19 {side * 78},8 {side * 66},25 {side * 44},29
                    {side * 23},24 {side * 14},6");
            c.Fill(lens, Tone.Hex("D8F0FF").Thin(.05f));
            // The glint is shifted from the middle of each lens by the same amounts and not
            // mirrored, so both catch the light from one direction. The clip cuts off what reaches
            // past the rim.
            c.Inside(lens, () =>
            {
                // below, where it crosses no eye
                using var glint = Curve.Poly(side * 46 + 42, -10, side * 46 + 42, 4, side * 46 + 18, 34, side * 46 + 6, 34);
                c.Fill(glint, Tone.Hex("C8ECFF"));
            });
            // on the cheek the rim throws a shadow
            c.Save();
            // With the lens clipped away, the shadow shows on the skin only and does not dull the
            // eye behind the glass.
            c.ClipPath(lens, SKClipOperation.Difference, true);
            using (var fallen = lens.Moved(3, 7)) c.Line(fallen, HairParts.Falling, 4);
            c.Restore();
            c.Line(lens, frame.Line, 3.2f);
            c.Line(lens, frame.Base, 1.1f);
            c.Trace($"{side * 81},-17! {side * 108},-22!", frame.Line, 3.2f);
        }
        c.Trace($"-13,-12 0,-17 13,-12", frame.Line, 3.2f);
    });

    void Clips(SKCanvas c)
    {
        // Teams are records, so this compares their values; every team but Tuner gets the pins.
        if (look.Team == Team.Tuner) Flower(c);
        else ScrewPins.Draw(c, _accent);
    }

    void Flower(SKCanvas c) => c.Move(98, -82, () =>
    {
        var petals = Shades.Of(_accent.Base.Mix(Tone.White, .72f));
        // The small blossom comes first, so that the large one at 0,0 overlaps it.
        foreach (var (x, y, size) in new[] { (20f, 17f, .62f), (0, 0, 1f) })
            c.Move(x, y, () =>
            {
                // One disc throws the shadow for the whole blossom; a shadow for each petal would
                // fall on its neighbours.
                using (var whole = Geo.Disc(0, 0, 18)) c.Throw(whole, 2, 5);
                for (var i = 0; i < 5; i++)
                    c.Move(0, 0, () =>
                    {
                        using var petal = Curve.Closed($"0,0! -8,-8 -8.5,-17 -3,-21! 0,-18.5! 3,-21! 8.5,-17 8,-8");
                        c.Rim(petal, _accent.Line, 1.3f);
                        // The colour runs from the tip at -21 to the middle at 0, where it reaches
                        // the accent. Five turns of 72 degrees close the circle, and the heart
                        // then covers where the petals meet.
                        c.Down(petal, -21, 0, petals.Base, petals.Base, _accent.Base);
                    }, turn: i * 72);
                using var heart = Geo.Disc(0, 0, 4.6f);
                c.Part(heart, Shades.Of(Tone.Gold), 1.2f, .2f);
            }, size);
    }, turn: 14);

    /// <summary>It hangs on a pin that goes through the hair.</summary>
    void Moon(SKCanvas c)
    {
        var gold = Shades.Of(Tone.Gold);
        using var moon = Curve.Closed($"6,-26! -18,-16 -22,6 -8,24 16,24! -2,14 -8,0 -4,-14");
        using var pin = Ribbon.Stroke($"-16,0 14,7 42,15", 5, .3f, .4f);
        using var hair = Curve.Closed(look.Hair.Of(HairLayer.Cap).First().Line);
        // The shadow is the same moon and pin, set 5 to the right and 9 down. Size and turn must
        // match those of the real one below. Clipping to the cap keeps it from falling beside the
        // hair.
        c.Inside(hair, () => c.Move(-109, -133, () =>
        {
            var dark = Shades.Hair(look.Hair.Color).Line.Thin(.6f);
            c.Fill(moon, dark);
            c.Fill(pin, dark);
        }, 1.9f, -12));
        c.Move(-114, -142, () =>
        {
            c.Part(pin, gold, 1.4f, .3f);
            // it goes in under a strand
            using var under = Curve.Poly(25, -10, 50, -10, 50, 30, 22, 30);
            // The darkened stretch is clipped to the pin and drawn before the moon, so only the
            // pin seems to dive into the hair.
            c.Inside(pin, () => c.Fill(under, gold.Shade.Mix(gold.Line, .35f)));
            c.Part(moon, gold, 1.9f, .3f);
        }, 1.9f, -12);
        // hangs free of the hair
        c.Stroke($"-148,-116 -152,-104 -151,-90", 3, gold.Line, .8f, .8f);
        // Drawn after its thread, whose end at -90 it hides: the star reaches up to -75 - 17 =
        // -92.
        using var star = Geo.Star(-151, -75, 17, 5, .45f);
        c.Part(star, Shades.Of(Tone.Hex("FFF4C8")), 2.4f, 0);
    }

    void Ribbons(SKCanvas c)
    {
        // The two bows are not mirror images: the left has full size and leans by -38 degrees, the
        // right has .9 of it and leans by 24. In each, the ends lie under the loops and the knot
        // covers where all meet.
        foreach (var side in new[] { -1, 1 })
            c.Move(side * 106, -118, () =>
            {
                foreach (var s in new[] { -1, 1 })
                {
                    using var end = Curve.Closed($"0,2! {s * 16},16 {s * 22},44! {s * 13},38! {s * 5},46! {s * 2},22");
                    Silk(c, end, 2, 46);
                }
                foreach (var s in new[] { -1, 1 })
                {
                    using var loop = Curve.Closed($"0,0! {s * 18},-24 {s * 44},-24 {s * 47},2 {s * 38},20 {s * 16},15");
                    Silk(c, loop, -24, 22);
                    foreach (var (x, y) in new[] { (30, -9), (27, 7) })
                        c.Stroke($"{s * 7},{y * .2f} {s * 18},{y * .8f} {s * x},{y}", 3, _accent.Shade.Mix(_accent.Line, .4f), .3f);
                    c.Stroke($"{s * 20},-17 {s * 30},-19 {s * 39},-14", 3.4f, _accent.Light);
                }
                using var knot = Curve.Closed($"-8,-9 8,-9 9,9 -9,9");
                Silk(c, knot, -9, 9);
            }, side > 0 ? .9f : 1, side > 0 ? 24 : -38);
    }

    /// <summary>
    /// Top and bottom are the heights between which the silk runs from light to shade; each caller
    /// gives about the extent of its own piece, so that every piece shows the full range.
    /// </summary>
    void Silk(SKCanvas c, SKPath piece, float top, float bottom)
    {
        c.Rim(piece, _accent.Line, 1.7f);
        c.Down(piece, top, bottom, _accent.Base.Mix(_accent.Light, .4f), _accent.Base, _accent.Shade);
    }
}
