using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws a hero whose body is posed in space; the head is painted flat and set on the neck.</summary>
sealed class SculptPainter(LookBook book, GloryPainter glories)
{
    const int Finer = 2, Shadows = 1800;

    /// <summary>Units of the painted head in a centimetre.</summary>
    const float Unit = 6.8f;

    public SKImage Paint(CardLook card)
    {
        var statue = Statue.Of(card.Hero, book.Suit(card.Hero));
        var clay = new Sculpture();
        statue.Build(clay);
        clay.Ball(new(SKColors.White), Place.World with { Origin = statue.Eyes + new Vector3(0, 2, -9) }, 9, 12, 10).IsUnseen = true;
        var (size, face) = (new Vector2(CardPainter.Width, CardPainter.Height) * Finer, statue.Face);
        var lens = NearLens.On(statue.Eyes, face * Finer, statue.Scale * Finer, statue.Away, size);
        var light = Glory.Of(card, new(face.X, face.Y)).Light;
        var toward = SculptLight.Toward(light);
        var lamp = new LampView(toward, statue.Eyes + new Vector3(0, -35, 25), 115, Shadows);
        var shadows = new Raster(Shadows, Shadows, true);
        shadows.Draw([.. clay.Forms.Where(form => !form.IsLight)], lamp);
        var raster = new Raster((int)size.X, (int)size.Y, false);
        raster.Draw([.. clay.Forms.Where(form => !form.IsUnseen)], lens);
        var (all, before) = new SculptLight(light, face * Finer, lens, raster, shadows, lamp).Paint();
        using (all)
        using (before)
        {
            var still = card with
            {
                X = face.X / CardPainter.Width - .5f, Y = face.Y / CardPainter.Height - .33f, Zoom = statue.Scale / Unit / CardPainter.HeadToHips,
                Turn = statue.Tilt, Camera = 0, Slant = 0,
            };
            var (reach, whole) = (420 * statue.Scale / Unit, SKRectI.Create(CardPainter.Width, CardPainter.Height));
            var near = SKRectI.Intersect(whole, SKRectI.Ceiling(new(face.X - reach, face.Y - reach, face.X + reach, face.Y + reach * 1.1f)));
            var layers = glories.Layers(still, (whole, (rig, i) => Planes.IsHead(rig, i) && i < First(rig) || statue.KeepsFlat(rig.Parts[i].Name)),
                (near, (rig, i) => Planes.IsHead(rig, i) && i >= First(rig)));
            using var behind = layers[0];
            using var head = layers[1];
            return Picture.Draw(CardPainter.Width, CardPainter.Height, c =>
            {
                c.DrawImage(behind, 0, 0, SKSamplingOptions.Default);
                c.DrawImage(all, 0, 0, SKSamplingOptions.Default);
                c.DrawImage(head, near.Left, near.Top, SKSamplingOptions.Default);
                if (before != null) c.DrawImage(before, 0, 0, SKSamplingOptions.Default);
            });
        }

        static int First(Engine.Rigs.Rig rig) => rig.Parts.Index().First(part => part.Item.Name == "earL").Index;
    }
}
