using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The fitted suit from neck to hips, and what closes it in front.</summary>
sealed partial class SuitTrunk(SuitKit kit) : SuitPiece(kit)
{
    /// <summary>So small that the outline stays smooth when the body turns.</summary>
    const float Cell = 14;

    public override void Add()
    {
        Trunk.AddNeck(Shades.Skin(Look.Skin), new FaceShape(Look).IsGrown);
        if (Suit.Front != SuitFront.Wrap) Trunk.AddRoll(HighNeck);
        var (body, legs) = (Puppet.Part("body", 40, Trunk.Hold, Body, Cell), new Legs(Puppet, Frame));
        Trunk.Round(body, 12);
        foreach (var (side, name) in Frame.Sides)
        {
            legs.Fill(body, side, name);
            legs.Join(body, side, name);
            // a raised thigh takes the cloth between the legs along
            Puppet.Morph(body, "Leg" + name, (15, null), (45, Lifted));
            Armhole(side, name);
            legs.Join(Flank(side, name), side, name);
        }
    }

    /// <summary>The outline from the armpit to the hip: on a body that turns aside that of the far half would be squeezed away.</summary>
    Piece Flank(int side, string name)
    {
        var way = Curve.Points($@"{side * (Frame.Chest + .6f)},268 {side * (Frame.Chest * .7f + Frame.Waist * .3f + 1.7f)},312 {side * Trunk.Width(360, 1)},360
            {side * Trunk.Width(420, 1)},420 {side * Trunk.Width(470, 1)},470");
        var line = Puppet.Part("flank" + name, 40.1f, Trunk.Hold, c =>
        {
            c.Fill(new Ribbon(way, Ribbon.Widths(1, 1.9f, 1.9f, 1.9f, .4f)).Outline, Cloth.Line);
            // the weapon shines on the side that is turned to it, below the arm
            if (side > 0) c.Fill(new Ribbon([.. way[1..4].Select(at => at - new SKPoint(3.6f, 0))], Ribbon.Widths(0, 1.8f, 2.6f, 1.4f, 0)).Outline, Suit.Shine);
        }, Cell);
        Trunk.Round(line, 12, y => Trunk.Along(way, y));
        return line;
    }

    static SKPoint Lifted(SKPoint place)
    {
        const float from = 490, most = 22;
        return place - new SKPoint(0, most * Math.Clamp((place.Y - from) / (Frame.Crotch - from), 0, 1));
    }

    /// <summary>
    /// The front lies over the top of the sleeve, so that an arm comes out of the suit however it is raised. One that crosses the chest lies on it.
    /// </summary>
    void Armhole(int side, string name)
    {
        var (chest, arm) = (Frame.Chest, Look.Build.Arm);
        float top = Frame.Shoulder - 22, middle = Frame.Shoulder - 19 - arm * .36f, inner = MathF.Min(Frame.Neck + 12, Frame.Shoulder - 44 - arm * 1.2f);
        var front = Puppet.Part("armhole" + name, 54, Trunk.Hold, c =>
        {
            using var room = Curve.Closed($@"{side * inner},{Frame.Slope(inner) - 9}! {side * top},{Frame.Slope(top) - 9}!
                {side * (middle + 2)},190 {side * middle},214 {side * (chest - 9)},250 {side * (chest - 10)},286!
                {side * inner * .2f},262! {side * inner * .2f},190!");
            // as one sheet, since shade would turn light where the edge is half clear, and in the same shade as the body that it lies on
            c.Inside(room, () => c.Layer(SKBlendMode.SrcOver, () =>
            {
                if (Puppet.IsLit) FarShade.Draw(c, "body", Body);
                else Body(c);
            }));
        }, Cell);
        Trunk.Round(front, 12);
        var way = Curve.Points($"{side * top},{Frame.Slope(top) - 2} {side * (middle + 2)},190 {side * middle},214 {side * (chest - 6)},238");
        var seam = Puppet.Part("seam" + name, 54.1f, Trunk.Hold, c =>
        {
            if (Suit.Front != SuitFront.Vest)
            {
                Sewn(1, (Suit.Front == SuitFront.Bodice ? Shades.Of(Suit.Sleeves) : Cloth).Line);
                return;
            }
            // a waistcoat ends here, with the same border as in front
            Sewn(2.6f, Waistcoat.Line);
            Sewn(1.5f, Metal.Base);

            void Sewn(float wide, SKColor tone) => c.Fill(new Ribbon(way, Ribbon.Widths(1.1f * wide, 1.7f * wide, 1.8f * wide, .5f * wide)).Outline, tone);
        }, Cell);
        Trunk.Round(seam, 12, y => Trunk.Along(way, y));
        foreach (var piece in new[] { front, seam }) piece.While("Arm" + name, -8, 190);
        if (!Frame.IsSmall) ArmParts.WhileNear(seam, side);
    }

    void HighNeck(SKCanvas c)
    {
        var n = Frame.Neck;
        using var high = Curve.Both($"0,136 {n + 2},124! {n + 3},146 {n + 10},160! 0,176");
        Sew(c, high, Suit.Front is SuitFront.Bodice or SuitFront.Vest or SuitFront.Breasted ? Panel : Cloth);
    }

    /// <summary>A gown is of one cloth from neck to hem, a little deeper than its sleeves, so that one sees them before it.</summary>
    Shades Top => Suit.Below == SuitBelow.Nightgown ? Shades.Of(Boots.Base.Mix(Tone.Dusk, .22f)) : Cloth;

    void Body(SKCanvas c)
    {
        var n = Frame.Neck;
        using var body = Curve.Both($"0,158 {n + 4},142! {Trunk.Flank(1, 484)} {Frame.Hip - 4},506! 12,{Frame.Crotch + 14} 0,{Frame.Crotch + 12}");
        c.Part(body, Top, 3, 0);
        c.Inside(body, () =>
        {
            // between flames the cloth is smooth
            Trunk.Drape(c, Top, 1, Suit.Fabric, body, covered: Suit.Neck == SuitNeck.Wings);
            switch (Suit.Front)
            {
                case SuitFront.Zip: Zip(c); break;
                case SuitFront.Wrap: Wrap(c); break;
                case SuitFront.Breasted: Breasted(c); break;
                case SuitFront.Bodice: Bodice(c); break;
                case SuitFront.Vest: Vest(c); break;
                default: Romper(c); break;
            }
            if (Suit.Front is SuitFront.Zip or SuitFront.Breasted or SuitFront.Romper && Plane(Top) is { } plane) c.Crescent(body, new(15, 2), plane);
            Far(c);
        });
    }

    /// <summary>The side away from the lamp: one shade from the armpit down, out of which two folds run from the raised shoulder towards the belt.</summary>
    void Far(SKCanvas c)
    {
        // of the sky's colour alone, as that of dark cloth would soil a bright front, and the sky would in its turn make yellow brown
        Top.Base.ToHsl(out var hue, out _, out var light);
        var sky = hue is > 30 and < 60 && light < 75 ? Tone.Hex("FBCBA4") : Tone.Hex("C4B8EE");
        var (s, w) = (Frame.Chest, Frame.Waist);
        using var side = Curve.Closed($@"{s + 60},200! {s * .74f},222 {s * .42f},272 {w * .02f},322 {-w * .5f},342! {w * .04f},338 {w * .4f},306! {w * .3f},352
            {w * .04f},394 {-w * .34f},412! {w * .14f},408 {w * .42f},364! {w * .38f},420 {w * .26f},480 {w * .14f},560! {s + 60},560!");
        using var shade = new SKPaint { IsAntialias = true, Color = sky, BlendMode = SKBlendMode.Multiply };
        c.DrawPath(side, shade);
    }

    /// <summary>A racing jacket: coloured yoke, a bright middle, and a zip off the middle.</summary>
    void Zip(SKCanvas c)
    {
        var (s, w, n) = (Frame.Chest, Frame.Waist, Frame.Neck);
        using var yoke = Curve.Closed($"{-s - 60},120! {s + 60},120! {s + 60},226! {s * .5f},232! {n * .4f},262! {-s * .55f},214! {-s - 60},204!");
        Sew(c, yoke, Colour, Glow, 3);
        if (Suit.Neck == SuitNeck.Wings)
        {
            using var shirt = Curve.Both($"0,120! {s + 20},120! {s + 20},440! 0,440!");
            Sew(c, shirt, Panel, details: () =>
            {
                Fold(c, $"{-w * .06f},206 {-w * .1f},270 {-w * .42f},350", Panel, 12);
                Fold(c, $"{w * .42f},236 {w * .3f},300 {w * .02f},386", Panel, 13);
            });
            foreach (var side in new[] { -1, 1 }) Jacket(c, side);
            return;
        }
        if (Suit.Neck == SuitNeck.High)
            // both flanks are let in, so that the waist is seen on dark cloth too
            foreach (var side in new[] { -1, 1 })
                Sew(c, $@"{side * (s + 60)},236! {side * s * .7f},256! {side * w * .62f},316 {side * w * .56f},372 {side * w * .7f},440!
                    {side * (w + 60)},440!",
                    Colour, Metal.Base, 2.6f, stuff: Leather);
        using var middle = Curve.Closed($"{-n * .9f},130! {n + 6},130! {n * 1.1f},236 {w * .5f},330 {w * .42f},400! {-w * .3f},400! {-w * .35f},310");
        Sew(c, middle, Panel, Metal.Base, 2.6f);
        Seam(c, $"{-n * .8f},140 {-w * .33f},300 {-w * .3f},396");
        c.Cord($"{n + 1},146 {n * .94f},236 {w * .36f},330 {w * .3f},400", Metal, 5.4f, 2.8f);
        using var breast = Curve.Both($"0,150! {s + 20},150! {s + 4},236 {s * .7f},276! {s * .3f},284 0,304!");
        if (Suit.Neck == SuitNeck.Muffler) Sew(c, breast, Panel, Colour.Base, 7, stuff: Leather);
    }

    /// <summary>Half of an open jacket without sleeves.</summary>
    void Jacket(SKCanvas c, int side)
    {
        var (s, w, n) = (Frame.Chest, Frame.Waist, Frame.Neck);
        using var half = Curve.Closed($@"{side * n * .9f},120! {side * s * .96f},120! {side * s * .9f},190 {side * (s + 60)},236! {side * (w + 60)},420!
            {side * w * .7f},420! {side * w * .74f},330 {side * s * .58f},230");
        c.Throw(half, 7, 9);
        Sew(c, half, Colour, Metal.Base, 3);
        // its lapel is turned back, and lies on it
        using var lapel = Curve.Closed($@"{side * n * .9f},120! {side * (n + 26)},120! {side * s * .78f},216! {side * s * .66f},226! {side * s * .74f},246!
            {side * w * .76f},336! {side * s * .58f},230");
        c.Throw(lapel, 3, 6);
        Sew(c, lapel, Cloth, Metal.Base, 2.6f, stuff: Leather);
    }

    /// <summary>Two panels that cross, the left one on top.</summary>
    void Wrap(SKCanvas c)
    {
        var (s, w, n) = (Frame.Chest, Frame.Waist, Frame.Neck);
        foreach (var side in new[] { 1, -1 })
        {
            using var half = Curve.Closed($@"{side * (n + 4)},120! {side * (s + 60)},120! {side * (s + 60)},420! {-side * w * .7f},420! {-side * 22},300
                {side * 8},212");
            Sew(c, half, side > 0 ? Cloth : Tinted(.22f));
            foreach (var (width, tone) in new[] { (50f, Colour.Line), (46, Metal.Base), (38, Colour.Base), (24, Colour.Line), (20, Panel.Base) })
                c.Trace($"{side * (n + 12)},128! {side * 17},212 {-side * 14},300 {-side * w * .66f},420", tone, width);
            c.Trace($"{side * (n + 18)},128! {side * 24},212 {-side * 7},300 {-side * w * .58f},420", Colour.Base, 6);
        }
    }

    /// <summary>Two rows of buttons on a light front.</summary>
    void Breasted(SKCanvas c)
    {
        var (w, n) = (Frame.Waist, Frame.Neck);
        using var front = Curve.Closed($"{-n * 1.9f},150! {n * 1.9f},150! {w * .86f},250 {w * .55f},400! {-w * .55f},400! {-w * .86f},250");
        Sew(c, front, Panel, Metal.Base, 3.2f, () => c.Crescent(front, new(13, 0), Panel.Shade));
        c.Trace($"2,160 4,280 2,400", Panel.Line.Thin(.6f), 2.4f);
        // none looks out half from under the stone or a sash
        var (first, end) = (Suit.Worn == StonePlace.Chest ? 1 : 0, Suit.Waist == SuitWaist.Sash ? 3 : 4);
        for (var i = first; i < end; i++)
        {
            var (x, y) = (w * .56f - i * 4, 226 + i * 42);
            c.Cord($"{-x},{y} 0,{y + 8} {x},{y}", Metal, 6, 3.4f);
            foreach (var side in new[] { -1, 1 }) Stud(c, side * x, y, 6.5f);
        }
    }

    /// <summary>A laced bodice over a light blouse.</summary>
    void Bodice(SKCanvas c)
    {
        var (s, w) = (Frame.Chest, Frame.Waist);
        using var blouse = Curve.Both($"0,120! {s + 60},120! {s + 60},250! 0,270!");
        var silk = Shades.Of(Suit.Sleeves);
        c.Fill(blouse, silk.Base);
        foreach (var x in new[] { -.62f, -.32f, .32f, .62f }) Fold(c, $"{s * x * .7f},170 {s * x * .9f},206 {s * x},250", silk, 7);
        using var bodice = Curve.Both($"0,250! {s * .34f},222 {s * .8f},232 {s + 120},262! {s + 120},560! 0,560!");
        // a skirt as red as the bodice would make one dress of both
        Sew(c, bodice, Shades.Of(Suit.Below == SuitBelow.Curtain ? Colour.Base.Mix(Cloth.Base, .74f) : Colour.Base.Mix(Colour.Shade, .6f)), Metal.Base, 3.4f);
        if (Suit.Below == SuitBelow.Curtain) c.Inside(bodice, () => Prints.AllOver(c, PrintKind.Blossoms, Metal.Base.Mix(Colour.Base, .35f), s));
        using var middle = Curve.Both($"0,262! {w * .34f},252! {w * .22f},400! 0,440!");
        Sew(c, middle, Cloth, Glow, 2.2f);
        Laces(c, 276, 4, w * .33f, 29);
        foreach (var side in new[] { -1, 1 }) c.Trace($"{side * s * .62f},240 {side * w * .72f},320 {side * w * .6f},410", Colour.Line.Thin(.5f), 2.4f);
    }

    /// <summary>A gold cord, crossed down the middle.</summary>
    void Laces(SKCanvas c, float top, int crosses, float half, float pitch)
    {
        for (var i = 0; i < crosses; i++)
        {
            var (x, y) = (half * (1 - i * .08f), top + i * pitch);
            c.Trace($"{-x},{y}! {x},{y + pitch * .76f}!", Metal.Base, 3.4f);
            c.Trace($"{x},{y}! {-x},{y + pitch * .76f}!", Metal.Base, 3.4f);
        }
    }

    /// <summary>One soft piece with a round yoke.</summary>
    void Romper(SKCanvas c)
    {
        var s = Frame.Chest;
        if (Suit.Below == SuitBelow.Nightgown)
        {
            // sewn over with the same stars as the rest of it
            foreach (var (x, y, size) in new[] { (-.62f, 226f, 14f), (.2f, 262, 13), (.74f, 236, 12), (-.4f, 300, 12), (.44f, 330, 13), (-.5f, 368, 12) })
                Stitch(c, x * s, y, size);
            return;
        }
        if (Suit.Below is SuitBelow.Tutu or SuitBelow.Petals) Heart(c);
        using var yoke = Curve.Both($"0,110! {s + 60},110! {s + 20},214 {s * .6f},252 0,268");
        c.Throw(yoke, 3, 9);
        Sew(c, yoke, Panel, Colour.Base, 5);
    }

    /// <summary>A close waist whose upper edge is a heart, with a frill behind it.</summary>
    void Heart(SKCanvas c)
    {
        var (s, w) = (Frame.Chest, Frame.Waist);
        var tone = Shades.Of(Boots.Base.Mix(Colour.Base, .6f));
        using var frill = Curve.Both($"0,322! {s * .14f},292 {s * .42f},274 {s * .76f},280 {s + 60},304! {s + 60},560! 0,560!");
        c.Throw(frill, 3, -6);
        Sew(c, frill, Shades.Of(Tone.White));
        using var heart = Curve.Both($"0,340! {s * .14f},310 {s * .42f},292 {s * .76f},298 {s + 60},322! {s + 60},560! 0,560!");
        Sew(c, heart, tone, Metal.Base, 2.4f, () =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Trace($"{side * s * .44f},294 {side * w * .44f},344 {side * w * .36f},410", tone.Line.Thin(.6f), 2.6f);
        });
        if (Suit.Below == SuitBelow.Petals) Laces(c, 312, 3, w * .2f, 22);
    }
}
