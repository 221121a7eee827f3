using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws a hero whose body is posed in space, with the painted head on its neck.</summary>
/// <param name="size">of the picture</param>
/// <param name="face">where the face is on it</param>
/// <param name="scale">pixels per unit of the head</param>
sealed class SculptPainter(LookBook book, Studio studio, CardLook card, Statue statue, GloryLight light, SKSizeI size, SKPoint face, float scale)
{
    const int Finer = 2, Shadows = 1800;

    /// <summary>Units of the head in a centimetre.</summary>
    const float Unit = 6.8f;

    bool _hasHead = true;

    /// <param name="pose">without one it is that for all pictures but the card</param>
    public static SculptPainter Of(LookBook book, Studio studio, CardLook card, SKSizeI size, SKPoint face, float scale,
        Func<Glory, Suit, Statue>? pose = null)
    {
        var (glory, suit) = (Glory.Of(card, face), book.Suit(card.Hero));
        return new(book, studio, card, pose?.Invoke(glory, suit) ?? glory.Statue(suit), glory.Light, size, face, scale);
    }

    Lazy<List<Form>> _forms = new(() =>
    {
        var clay = new Sculpture();
        statue.Build(clay);
        return clay.Forms;
    });

    /// <summary>The same figure on another picture. Its forms take as long to build as to paint.</summary>
    public SculptPainter On(SKSizeI other, SKPoint at, float larger) =>
        new(book, studio, card, statue, light, other, at, larger) { _forms = _forms, _hasHead = _hasHead };

    /// <summary>The same picture with some of its forms alone.</summary>
    public SculptPainter Of(Func<Form, bool> shows, bool hasHead) =>
        new(book, studio, card, statue, light, size, face, scale) { _forms = new(() => [.. _forms.Value.Where(shows)]), _hasHead = hasHead };

    public bool HasGround => _forms.Value.Exists(IsOfCard);

    /// <param name="withGround">shows also that on which the hero stands, and who is there too</param>
    public SKImage Paint(bool withGround = false)
    {
        // the great lamps of the rarest cards shine round hair and weapons
        var edge = new EdgeLight(light, face, scale, card.Rarity == Rarity.Ssr ? 46 : 60, card.Rarity == Rarity.Ssr && !light.IsNear);
        if (statue.Drawn.Length > 0)
            using (var flat = Flat()) return edge.On(flat, flat);
        var forms = Forms(withGround);
        var lamp = new LampView(SculptLight.Toward(light), statue.Eyes + new Vector3(0, -35, 25), 115, Shadows);
        using var shadows = new Raster(Shadows, Shadows, RasterDetail.Depth);
        // what a hero holds would break up their clothes with its shadow
        shadows.Draw([.. Dark(forms).Where(static form => form.Part != FigurePart.Weapon)], lamp);
        var room = Room(forms);
        var lens = Lens(Finer, room.Location);
        using var seen = See(forms, lens, room.Size, Finer);
        var (body, before) = new SculptLight(light, new Vector2(face.X - room.Left, face.Y - room.Top) * Finer, lens, seen, new(shadows, lamp)).Paint();
        using (body)
        using (before)
        using (var skin = Skin(seen))
        using (var ground = withGround && HasGround ? Ground(seen) : null)
        using (var laid = ground != null && statue.Table is { } table ? Laid(body, ground, table, room.Location) : null)
        {
            if (ground != null && statue.IsGroundBehind) return OnGround(laid ?? body, ground, before, skin);
            using var figure = WithHead(laid ?? body, before, room.Location, skin: skin);
            using var free = ground == null ? null : WithHead(body, null, room.Location, null, ground);
            using var cover = ground == null ? null : Cover(seen, lens, room.Location);
            return edge.On(figure, free ?? figure, cover);
        }

        SKImage OnGround(SKImage all, SKImage ground, SKImage? before, SKImage skin)
        {
            using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut };
            using var alone = Picture.Draw(all.Width, all.Height, c =>
            {
                c.DrawImage(all, 0, 0, SKSamplingOptions.Default);
                // the line along its far edge lies just above it
                foreach (var up in new[] { 0, 3 }) c.DrawImage(ground, 0, -up, SKSamplingOptions.Default, cut);
            });
            using var figure = WithHead(alone, before, room.Location, skin: skin);
            using var whole = Picture.Draw(size.Width, size.Height, c =>
            {
                c.DrawImage(all, room.Left, room.Top, SKSamplingOptions.Default);
                c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            });
            return edge.On(whole, figure);
        }
    }

    /// <summary>The body with the shadows of all that lies on its table.</summary>
    SKImage Laid(SKImage body, SKImage ground, Place table, SKPointI corner) => Picture.Draw(body.Width, body.Height, c =>
    {
        c.DrawImage(body, 0, 0, SKSamplingOptions.Default);
        new GroundShadow(Dark(Forms(false)), table, Lens(1, corner)).Touch(c, SculptLight.Toward(light), scale * Unit, ground);
    });

    /// <summary>The outline of what of the body is ground, or too fine for light along its own.</summary>
    static SKImage Ground(Raster seen) =>
        seen.Image(Finer, pixel => seen.Forms[pixel] is { Part: FigurePart.Ground } or { IsFine: true } ? SKColors.White : SKColors.Transparent);

    /// <summary>The outline of ground that stands before the hero, such as the back of a chair.</summary>
    SKImage Cover(Raster seen, NearLens lens, SKPointI corner)
    {
        var face = lens.See(statue.Eyes).Z;
        using var near = seen.Image(Finer, pixel => seen.Forms[pixel] is { Part: FigurePart.Ground } && seen.Near[pixel] > face ? SKColors.White
            : SKColors.Transparent);
        return Picture.Draw(size.Width, size.Height, c => c.DrawImage(near, corner.X, corner.Y, SKSamplingOptions.Default));
    }

    /// <summary>The outline of the body's own skin, without the hands.</summary>
    static SKImage Skin(Raster seen) => seen.Image(Finer, pixel =>
        seen.Stuffs[pixel] is { Finish: Finish.Skin } && seen.Forms[pixel]!.IsWorn ? SKColors.White : SKColors.Transparent);

    /// <summary>Lays the hero's shadow on the ground of a place, before the hero comes on it.</summary>
    public void Shade(SKCanvas c)
    {
        if (statue.StandsOn is { } ground) new GroundShadow(Dark(Forms(false)), ground, Lens(1, default)).Draw(c, SculptLight.Toward(light), scale * Unit);
    }

    /// <summary>All that throws a shadow, with the head.</summary>
    Form[] Dark(Form[] forms)
    {
        var head = new Sculpture();
        head.Ball(new Stuff(SKColors.White), Place.World with { Origin = statue.Eyes + new Vector3(0, 5, -9) }, 15, 16, 13);
        return [.. forms.Where(form => !form.IsLight), .. head.Forms];
    }

    /// <summary>What the body covers of the picture, with its lines. Where nothing is, nothing has to be worked out.</summary>
    SKRectI Room(Form[] forms)
    {
        const int step = 8;
        var lens = Lens(1, default);
        var (least, most) = (new Vector2(size.Width, size.Height), Vector2.Zero);
        foreach (var point in forms.SelectMany(form => form.Points))
        {
            var seen = lens.See(point);
            (least, most) = (Vector2.Min(least, new(seen.X, seen.Y)), Vector2.Max(most, new(seen.X, seen.Y)));
        }
        var (left, top) = (Math.Max(0, (int)least.X / step - 1) * step, Math.Max(0, (int)least.Y / step - 1) * step);
        return new(left, top, Math.Clamp((int)most.X + step, left + step, size.Width), Math.Clamp((int)most.Y + step, top + step, size.Height));
    }

    /// <summary>The outline of a part of the figure, as far as one sees it.</summary>
    public SKImage Shape(FigurePart part)
    {
        if (part == FigurePart.All && statue.Drawn.Length > 0) return Flat();
        using var seen = See(Forms(false), Lens(1, default), size, 1, RasterDetail.Outline);
        using var body = seen.Image(1, pixel => part == FigurePart.All || part == seen.Forms[pixel]!.Part ? SKColors.White : SKColors.Transparent);
        return part == FigurePart.Weapon ? Picture.Draw(size.Width, size.Height, c => c.DrawImage(body, 0, 0, SKSamplingOptions.Default))
            : WithHead(body, null, default, part == FigurePart.Loose ? Planes.Hangs : null);
    }

    /// <summary>The outline of the body, as far as the head leaves it free.</summary>
    public SKImage Body()
    {
        using var seen = See(Forms(false), Lens(1, default), size, 1, RasterDetail.Outline);
        using var body = seen.Image(1, static _ => SKColors.White);
        using var nothing = Picture.Draw(1, 1, static _ => { });
        using var head = WithHead(nothing, null, default, static (rig, part) => !Planes.IsHairBehind(rig.Parts[part].Name));
        return Picture.Draw(size.Width, size.Height, c =>
        {
            c.DrawImage(body, 0, 0, SKSamplingOptions.Default);
            c.Layer(SKBlendMode.DstOut, () => c.Silhouette(head, SKColors.White, 0));
        });
    }

    /// <summary>Green where the figure comes at the viewer: a weapon, and all that is nearer than the face.</summary>
    public SKImage Close()
    {
        // a sleeper lies as near all over
        if (statue.Drawn.Length > 0) return Picture.Draw(size.Width, size.Height, static c => c.Clear(new SKColor(0, 180, 0)));
        var lens = Lens(1, default);
        using var seen = See(Forms(false), lens, size, 1, RasterDetail.Outline);
        var face = 1 / lens.See(statue.Eyes).Z;
        return Raster.Image(size.Width, size.Height, [.. Enumerable.Range(0, size.Width * size.Height).Select(pixel =>
            seen.Forms[pixel] is not { } form ? SKColors.Black : form.Part == FigurePart.Weapon ? SKColors.Lime
                : new SKColor(0, (byte)(255 * Vectors.Step(0, 30, face - 1 / seen.Near[pixel])), 0))]);
    }

    /// <summary>The eyes alone, and in which mood they look at us; no hair covers them.</summary>
    public SKImage Eyes(string mood)
    {
        using var nothing = Picture.Draw(1, 1, static _ => { });
        return new SculptPainter(book, studio, card with { Face = mood }, statue, light, size, face, scale)
            .WithHead(nothing, null, default, static (rig, part) => EyeParts.Looks(rig.Parts[part].Name));
    }

    SKImage Flat()
    {
        var (place, larger) = (CardPainter.Face(card), scale / CardPainter.Scale(card));
        return new StatueHead(book, studio, card, light, face, scale).Paint(SKRectI.Create(size), (_, _) => true, [.. statue.Drawn.Select(paint =>
            (Action<SKCanvas>)(c => c.Move(face.X, face.Y, () => c.Move(-place.X, -place.Y, () => paint(c)), larger)))]);
    }

    Form[] Forms(bool withGround) => [.. _forms.Value.Where(form => withGround || !IsOfCard(form))];

    static bool IsOfCard(Form form) => form.Part is FigurePart.Ground or FigurePart.Guest;

    static Raster See(Form[] forms, NearLens lens, SKSizeI size, int finer, RasterDetail detail = RasterDetail.Full)
    {
        var seen = new Raster(size.Width * finer, size.Height * finer, detail);
        seen.Draw(forms, lens);
        return seen;
    }

    /// <summary>It stands before the middle of the card, wherever that is on the picture.</summary>
    /// <param name="corner">of the picture's part that it shows</param>
    NearLens Lens(int finer, SKPointI corner)
    {
        var middle = face + (new SKPoint(CardPainter.Width / 2f, CardPainter.Height / 2f) - CardPainter.Face(card)).Times(scale / CardPainter.Scale(card));
        return NearLens.On(statue.Eyes, new Vector2(face.X - corner.X, face.Y - corner.Y) * finer, scale * Unit * statue.Tall * finer, statue.Away,
            new Vector2(middle.X - corner.X, middle.Y - corner.Y) * finer);
    }

    /// <param name="corner">where the body's picture lies</param>
    /// <param name="without">what is taken out of the body, with the hair behind that</param>
    /// <param name="skin">what of the body is bare</param>
    SKImage WithHead(SKImage body, SKImage? before, SKPointI corner, Func<Rig, int, bool>? shows = null, SKImage? without = null,
        SKImage? skin = null)
    {
        if (!_hasHead) return Picture.Draw(size.Width, size.Height, c => c.DrawImage(body, corner.X, corner.Y, SKSamplingOptions.Default));
        var painter = new StatueHead(book, studio, card, light, face, scale);
        var far = painter.Around(SKRectI.Create(size), IsBehind);
        using var behind = painter.Paint(far, IsBehind);
        // so far below the chin it darkens the neck
        const float shadow = 40;
        var reach = 420 * scale;
        var near = SKRectI.Ceiling(new(face.X - reach, face.Y - reach, face.X + reach, face.Y + reach * 1.1f));
        near.Intersect(SKRectI.Create(size));
        near = painter.Around(near, IsBefore);
        using var head = painter.Paint(near, IsBefore);
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut };
        return Picture.Draw(size.Width, size.Height, c =>
        {
            c.DrawImage(behind, far.Left, far.Top, SKSamplingOptions.Default);
            c.DrawImage(body, corner.X, corner.Y, SKSamplingOptions.Default);
            if (without != null) c.DrawImage(without, corner.X, corner.Y, SKSamplingOptions.Default, cut);
            if (shows == null) c.Move(near.Left, near.Top, () => GloryLight.Around(c, head, shadow * scale, _ => painter.Draw(c, head, near, skin, corner)));
            else c.DrawImage(head, near.Left, near.Top, SKSamplingOptions.Default);
            if (before == null) return;
            // what touches the head darkens it there
            using var tint = SKColorFilter.CreateBlendMode(statue.Contact.Fade(.42f), SKBlendMode.SrcIn);
            using var soft = SKImageFilter.CreateBlur(3 * scale, 3 * scale);
            using var contact = new SKPaint { ColorFilter = tint, ImageFilter = soft, BlendMode = SKBlendMode.SrcATop };
            c.DrawImage(before, corner.X - light.Toward.X * 7 * scale, corner.Y + 7 * scale, SKSamplingOptions.Default, contact);
            c.DrawImage(before, corner.X, corner.Y, SKSamplingOptions.Default);
        });

        bool IsBehind(Rig rig, int part) => Planes.IsHairBehind(rig.Parts[part].Name) && IsShown(rig, part);
        bool IsBefore(Rig rig, int part) => !Planes.IsHairBehind(rig.Parts[part].Name) && IsShown(rig, part);
        bool IsShown(Rig rig, int part) => !statue.Hides(rig.Parts[part].Name) && shows?.Invoke(rig, part) != false;
    }
}
