using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints stills as from a film: layer upon layer of a scene, all in one light.</summary>
/// <param name="guests">finds somebody of the town by name</param>
sealed class ScenePainter(LookBook book, Studio studio, Scenery.Atlas places, Func<string, Guest>? guests = null)
{
    /// <summary>How far hair, arms and capes reach to each side of a face, in units of the figure.</summary>
    const float Span = 560;

    /// <summary>Over how much of it an arm on a table goes over into the one behind that table.</summary>
    const float Sleeve = 50;

    /// <summary>Words for somebody's parts that lie on what is painted already.</summary>
    static readonly string[] _parts = ["hands", "head"];

    readonly SceneGround _ground = new(places);

    public Portrait Paint(CardLook card)
    {
        var view = SceneView.Of(card);
        return new Portrait(Paint(view, card), view.Face, CardPainter.Scale(card));
    }

    public SKImage Paint(SceneView view, CardLook? card = null)
    {
        var layers = book.SceneOf(view.Name);
        var light = SceneLight.Of(view.Hour, Row("light")) with { Reflex = Row("reflex")?.Colour };
        using var crowd = card == null ? new Crowd(view.Size, layers.Where(static layer => layer.What == "someone").Max(static layer => layer.Size)) : null;
        using var scene = Picture.Draw(view.Size.Width, view.Size.Height, c =>
        {
            var first = layers.FirstOrDefault(static layer => layer.What is "me" or "someone");
            foreach (var layer in layers)
            {
                // rays before somebody would take the colour from hair and clothes
                if (layer == first && view.IsRich) SceneFilm.Shafts(c, view, light, layers.Any(IsLamp));
                Add(c, layer, view, card, light, crowd);
            }
        });
        return Picture.Draw(view.Size.Width, view.Size.Height, c => SceneFilm.Print(c, scene, view, light));

        SceneLayer? Row(string what) => layers.FirstOrDefault(layer => layer.What == what);

        bool IsLamp(SceneLayer layer) => layer.Has("lit") && SKPoint.Distance(new(layer.X, layer.Y), light.Lamp) < 100;
    }

    /// <summary>Somebody alone, for a picture that sheets don't tell.</summary>
    public void Paint(SKCanvas c, SceneLayer someone, SceneView view, SceneLight light, Crowd crowd) => Someone(c, someone, view, null, light, crowd);

    void Add(SKCanvas c, SceneLayer layer, SceneView view, CardLook? card, SceneLight light, Crowd? crowd)
    {
        switch (layer.What)
        {
            case "light" or "reflex": break;
            case "place": _ground.Paint(c, layer, view, light); break;
            case "drift": SceneThings.Float(c, layer, view); break;
            case "loupe": SceneThings.Loupe(c, layer); break;
            case "me": Me(c, layer, view, card!, light); break;
            case "someone" when layer.Has("spoon"): SceneThings.Reflect(c, layer, () => Someone(c, layer, view, card, light, crowd)); break;
            case "someone": Someone(c, layer, view, card, light, crowd); break;
            default: SceneThings.Paint(c, layer, view, light, crowd); break;
        }
    }

    void Me(SKCanvas c, SceneLayer layer, SceneView view, CardLook card, SceneLight light)
    {
        if (Sculpted(c, layer, view, card, light)) return;
        var scale = CardPainter.Scale(card);
        var hero = new Guest(book.Hero(card.Hero), book.Wear(card.Hero, card.Costume), 1, null);
        using var somebody = new SceneFigure(book, studio, hero, layer, card.Pose, card.Face, view, view.Face, scale, card.Turn);
        using var me = somebody.Shoot(light, CardPainter.Seen(view.Face, card.Camera));
        Put(c, me, layer, light, view.Face, scale);
    }

    /// <summary>Somebody who poses in space.</summary>
    /// <returns>whether the row names such a pose</returns>
    bool Sculpted(SKCanvas c, SceneLayer layer, SceneView view, CardLook card, SceneLight light)
    {
        if (EverydayStatue.Of(layer, book.Hero(card).InScene(), book.Wear(card.Hero, card.Costume)) is not { } statue) return false;
        var (face, scale) = (CardPainter.Face(card), CardPainter.Scale(card));
        var painter = new SculptPainter(book, studio, card, statue, light.Sculpting(face), view.Size, face, scale);
        // hands that lie on something which was painted after the body
        var hasHands = layer.Has("hands");
        if (hasHands) painter = painter.Of(statue.IsHand, false);
        // and a head over the hands of somebody else
        else if (layer.Has("head")) painter = painter.Of(static _ => false, true);
        else painter.Shade(c);
        using var plain = painter.Paint(true);
        using var figure = light.Along(plain, face, scale, hasHands);
        if (hasHands && !layer.Has("free")) LieOn(c, figure, light, face, scale);
        SceneLight.Draw(c, figure);
        return true;
    }

    /// <summary>Somebody else: who, pose and face. The colour is that of the hair, for those who are no heroes.</summary>
    void Someone(SKCanvas c, SceneLayer layer, SceneView view, CardLook? card, SceneLight light, Crowd? crowd)
    {
        SKColor? hair = layer.Colour is { Alpha: > 0 } own ? own : null;
        if (card != null && layer.Who is { } hero)
        {
            var look = card with
            {
                Hero = hero.Hero, Costume = hero.Costume, Face = layer.Word(2), Zoom = layer.Size, Turn = layer.Turn, IsGuest = true,
                Hair = hair, X = layer.X / CardPainter.Width - .5f, Y = layer.Y / CardPainter.Height - .33f,
            };
            if (Sculpted(c, layer, view, look, light)) return;
        }
        var guest = layer.Who is { } who ? new Guest(book.Hero(who.Hero), book.Wear(who.Hero, who.Costume), 1, null)
            : guests?.Invoke(layer.Word(0)) ?? throw new ContentException($"scenes.tsv, {layer.Scene}: nobody knows '{layer.Word(0)}' there");
        if (hair is { } dye) guest = guest with { Look = guest.Look.Dyed(dye) };
        var (at, scale) = (new SKPoint(layer.X, layer.Y), CardPainter.HeadToHips * layer.Size * guest.Size);
        if (card != null)
        {
            using var other = Figure(guest, view, at);
            using var figure = other.Shoot(light);
            Put(c, figure, layer, light, at, scale);
            return;
        }
        guest = guest with { Look = guest.Look with { Build = guest.Look.Build.Near() } };
        // on a still everybody stands upright: only the strip that somebody can fill is painted, and nothing below its edge
        var (left, right) = (MathF.Max(0, MathF.Floor(at.X - Span * scale)), MathF.Min(view.Size.Width, MathF.Ceiling(at.X + Span * scale)));
        var (strip, face) = (view with { Size = new((int)(right - left), view.Size.Height) }, at - new SKPoint(left, 0));
        var near = light with { Lamp = light.Lamp - new SKPoint(left, 0) };
        using var somebody = Figure(guest, strip, face);
        using var open = somebody.Shoot(near, isSeen: part => at.Y + scale * StillFigure.TopOf(part) < view.Size.Height);
        // between the fingers that hold chopsticks one does see what is behind
        var hasGaps = _parts.Any(layer.Has) || layer.Named<PropKind>() == PropKind.Chopsticks;
        using var person = Gaps.Filled(open, Tone.Dusk, hasGaps ? 0 : (int)(260 * scale * scale));
        c.Move(left, 0, () =>
        {
            if (!_parts.Any(layer.Has)) crowd?.Join(c, person, left, near, face, scale);
            using var air = crowd?.Air(light, layer.Size);
            if (layer.Edge is { } edge) c.ClipRect(new(0, edge - Sleeve * scale, strip.Size.Width, strip.Size.Height));
            Put(c, person, layer, near, face, scale, crowd != null, air, somebody.Arms);
        });

        SceneFigure Figure(Guest who, SceneView seen, SKPoint face) =>
            new(book, studio, who, layer, layer.Word(1), layer.Word(2), seen, face, scale, layer.Turn);
    }

    static void Put(SKCanvas c, SKImage figure, SceneLayer layer, SceneLight light, SKPoint face, float scale, bool isOnStill = false,
        SKColorFilter? air = null, SKImage? arms = null)
    {
        using var lit = light.On(figure, face, scale, isOnStill, arms);
        using var dim = !layer.Has("dim") ? null : isOnStill ? light.OnThings(.9f, .45f) : light.OnThings(.3f, .2f);
        using var far = dim != null && air != null ? SKColorFilter.CreateCompose(dim, air) : null;
        using var soft = layer.Blur > 0 ? SKImageFilter.CreateBlur(layer.Blur, layer.Blur, SKShaderTileMode.Clamp) : null;
        using var how = new SKPaint { ImageFilter = soft, ColorFilter = far ?? dim ?? air };
        if (_parts.Any(layer.Has) && !layer.Has("free"))
        {
            c.Save();
            if (layer.Edge is { } table) c.ClipRect(new(0, table, figure.Width, figure.Height));
            LieOn(c, figure, light, face, scale);
            c.Restore();
        }
        if (layer.Wall is { } top)
        {
            c.Save();
            c.ClipRect(new(0, top, figure.Width, figure.Height));
            SceneLight.Below(c, figure, SKMatrix.CreateTranslation(light.Aside(face) * 30 * scale, 26 * scale), 12 * scale);
            c.Restore();
        }
        if (layer.Floor is { } floor)
            SceneLight.Below(c, figure, new SKMatrix(1, light.Aside(face) * -.6f, light.Aside(face) * .6f * floor, 0, .15f, .85f * floor, 0, 0, 1), 2 * scale);
        if (layer.Edge is not { } edge)
        {
            c.DrawImage(lit, 0, 0, SKSamplingOptions.Default, how);
            return;
        }
        // above the table the same arm is painted already, in the shade of the hair
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawImage(lit, 0, 0, SKSamplingOptions.Default, how);
            c.Wash(SKBlendMode.DstIn, new SKPoint(0, edge - Sleeve * scale), new SKPoint(0, edge), Tone.White.Fade(0), Tone.White);
        });
    }

    /// <summary>A soft shadow, and a narrow dark border without which a hand would float above the table.</summary>
    static void LieOn(SKCanvas c, SKImage part, SceneLight light, SKPoint face, float scale)
    {
        foreach (var (far, soft) in new[] { (1f, 4f), (.5f, .7f) })
            SceneLight.Below(c, part, SKMatrix.CreateTranslation(light.Aside(face) * 7 * far * scale, 11 * far * scale), soft * scale);
    }
}
