using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws a hero whose body is posed in space, with the painted head on its neck.</summary>
/// <param name="size">of the picture</param>
/// <param name="face">where the face is on it</param>
/// <param name="scale">pixels per unit of the head</param>
sealed class SculptPainter(GloryPainter glories, CardLook card, Statue statue, SKSizeI size, SKPoint face, float scale)
{
    const int Finer = 2, Shadows = 1800;

    /// <summary>Units of the head in a centimetre.</summary>
    const float Unit = 6.8f;

    public SKImage Paint(GloryLight light)
    {
        var clay = Built();
        // the head throws a shadow
        clay.Ball(new(SKColors.White), Place.World with { Origin = statue.Eyes + new Vector3(0, 2, -9) }, 9, 12, 10).IsUnseen = true;
        var lamp = new LampView(SculptLight.Toward(light), statue.Eyes + new Vector3(0, -35, 25), 115, Shadows);
        var shadows = new Raster(Shadows, Shadows, true);
        shadows.Draw([.. clay.Forms.Where(form => !form.IsLight)], lamp);
        var lens = Lens(Finer);
        var (body, before) = new SculptLight(light, new Vector2(face.X, face.Y) * Finer, lens, See(clay, lens, Finer), shadows, lamp).Paint();
        using (body)
        using (before)
            return WithHead(body, before);
    }

    /// <summary>The outline of a part of the figure, as far as one sees it.</summary>
    public SKImage Shape(FigurePart part)
    {
        var seen = See(Built(), Lens(1), 1);
        using var body = Raster.Image(size.Width, size.Height,
            [.. seen.Forms.Select(form => form != null && (part == form.Part || part == FigurePart.All && form.Part != FigurePart.Ground) ? SKColors.White
                : SKColors.Transparent)]);
        return WithHead(body, null, (rig, i) => part == FigurePart.All || part == FigurePart.Loose && Planes.Hangs(rig, i));
    }

    Sculpture Built()
    {
        var clay = new Sculpture();
        statue.Build(clay);
        return clay;
    }

    Raster See(Sculpture clay, NearLens lens, int finer)
    {
        var seen = new Raster(size.Width * finer, size.Height * finer, false);
        seen.Draw([.. clay.Forms.Where(form => !form.IsUnseen)], lens);
        return seen;
    }

    SKImage WithHead(SKImage body, SKImage? before, Func<Rig, int, bool>? shows = null)
    {
        var reach = 420 * scale;
        var (whole, near) = (SKRectI.Create(size), SKRectI.Ceiling(new(face.X - reach, face.Y - reach, face.X + reach, face.Y + reach * 1.1f)));
        near.Intersect(whole);
        var layers = glories.Head(card, face, scale, (whole, (rig, i) => Planes.IsHairBehind(rig.Parts[i].Name) && shows?.Invoke(rig, i) != false),
            (near, (rig, i) => !Planes.IsHairBehind(rig.Parts[i].Name) && shows?.Invoke(rig, i) != false));
        using var behind = layers[0];
        using var head = layers[1];
        return Picture.Draw(size.Width, size.Height, c =>
        {
            c.DrawImage(behind, 0, 0, SKSamplingOptions.Default);
            c.DrawImage(body, 0, 0, SKSamplingOptions.Default);
            c.DrawImage(head, near.Left, near.Top, SKSamplingOptions.Default);
            if (before != null) c.DrawImage(before, 0, 0, SKSamplingOptions.Default);
        });
    }

    /// <summary>It stands before the middle of the card, wherever that is on the picture.</summary>
    NearLens Lens(int finer)
    {
        var off = (new SKPoint(CardPainter.Width / 2f, CardPainter.Height / 2f) - CardPainter.Face(card)).Times(scale / CardPainter.Scale(card));
        return NearLens.On(statue.Eyes, new Vector2(face.X, face.Y) * finer, scale * Unit * finer, statue.Away, new Vector2(face.X + off.X, face.Y + off.Y)
            * finer);
    }
}
