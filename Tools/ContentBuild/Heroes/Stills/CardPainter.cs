using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Paints a card's picture once, in full size; every smaller one is cut from it. An R and an SR stand in
/// the place's light, an SSR in its own.
/// </summary>
sealed class CardPainter(LookBook book, Studio studio, Backdrops backdrops)
{
    public const int Width = 960, Height = 1344;

    /// <summary>Pixels per unit that show a hero from head to hips.</summary>
    const float HeadToHips = 1.9f;

    /// <summary>Darker darks and lighter lights, while white skin keeps its shades.</summary>
    public static readonly byte[] Contrast =
        [.. Enumerable.Range(0, 256).Select(i => (byte)(i - 13 * MathF.Sin(i / 255f * MathF.Tau) + 9 * MathF.Sin(i / 255f * MathF.PI)))];

    public Portrait Paint(CardLook card)
    {
        var (scale, colour, team, face) = (Scale(card), card.Colour.Color(), book.Hero(card.Hero).Team, Face(card));
        var light = Lighting.Of(card);
        var glory = card.Rarity == Rarity.Ssr ? Glory.Of(card, team, face) : null;
        using var unlit = Shoot(card);
        using var figure = light.On(unlit, face, scale);
        using var scene = Picture.Draw(Width, Height, c =>
        {
            Place(c, card, light, face);
            if (glory != null) Lead(c, book.Suit(card.Hero).Colour, light.From);
            glory?.Behind(c, again => Place(again, card, light, face));
            if (card.Rarity == Rarity.Sr) Beams(c, light, card.Seed);
            c.Drift(card.Drift, Width, Height, colour, card.Seed, 0);
            // the haze lies on the side of the lamp; an even one would look like a sticker's edge
            c.Move(light.From * 20, -14, () => c.Aura(figure, (glory?.Halo ?? light.Key).Thin(.7f), 30));
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            if (card.Drift != Drift.None && card.Prop != PropKind.Umbrella && glory == null)
                c.Layer(SKBlendMode.SrcOver, () => c.Drift(card.Drift, Width, Height, colour, card.Seed + 7, 1), 3);
            if (glory != null) Glory.Before(c);
        });
        return new Portrait(Picture.Draw(Width, Height, c =>
        {
            using var vivid = SKColorFilter.CreateCompose(SKColorFilter.CreateTable(Contrast), SKColorFilter.CreateColorMatrix(
                [1.14f, -.1f, -.04f, 0, 0, -.05f, 1.09f, -.04f, 0, 0, -.05f, -.1f, 1.15f, 0, 0, 0, 0, 0, 1, 0]));
            using var print = new SKPaint { ColorFilter = glory == null ? null : vivid };
            c.DrawImage(scene, 0, 0, SKSamplingOptions.Default, print);
            if (card.Rarity != Rarity.R) c.Bloom(scene, .15f);
        }), face, scale);
    }

    static float Scale(CardLook card) => HeadToHips * card.Zoom;
    static SKPoint Face(CardLook card) => new(Width * (.5f + card.X), Height * (.33f + card.Y));

    SKImage Shoot(CardLook card)
    {
        var prop = card.Prop == PropKind.None ? null : new Prop(card.Prop, card.Colour.Color());
        var rig = Figure.Of(book, book.Hero(card.Hero), card.Costume, Scale(card), prop);
        using var atlas = rig.Atlas;
        using var whole = Posed(rig);
        return Planes.Shoot(rig, Posed, new(Width, Height), View(card, whole), Scale(card));

        RigPlayer Posed(Rig part) => studio.Pose(part, card.Pose, card.Face, card.Wind);
    }

    /// <summary>From the posed figure to its place on the card.</summary>
    public static SKMatrix View(CardLook card, RigPlayer player) =>
        Studio.View(player, Face(card), Scale(card), card.Turn).PostConcat(Seen(Face(card), card.Camera));

    /// <summary>From above, what is lower is further away and smaller; the face stays as it is.</summary>
    public static SKMatrix Seen(SKPoint face, float camera) => SKMatrix.CreateTranslation(-face.X, -face.Y)
        .PostConcat(new SKMatrix(1, 0, 0, 0, 1, 0, 0, camera / Height, 1)).PostConcat(SKMatrix.CreateTranslation(face.X, face.Y));

    /// <summary>The place tilts with the camera, and grows deeper in colour away from the face.</summary>
    void Place(SKCanvas c, CardLook card, Lighting light, SKPoint face)
    {
        var place = backdrops.Get(card.Place, card.Hour, Width, Height);
        using var contrast =
            SKColorFilter.CreateColorMatrix([1.3f, -.1f, -.02f, 0, -.14f, -.06f, 1.26f, -.02f, 0, -.14f, -.06f, -.1f, 1.3f, 0, -.09f, 0, 0, 0, 1, 0]);
        using var deep = new SKPaint { ColorFilter = contrast };
        var (sin, cos) = MathF.SinCos(MathF.Abs(card.Turn) * MathF.PI / 180);
        var (shown, rise) = (1 + MathF.Abs(card.Camera) * .5f, card.Camera * Height * .24f);
        c.Move(Width / 2f, Height / 2f, () => c.DrawImage(place, -Width / 2f, -Height / 2f - rise / shown, new SKSamplingOptions(SKFilterMode.Linear), deep),
            (cos + sin * Height / Width + .01f) * shown, card.Turn);
        c.Wash(SKBlendMode.Multiply, face, 1000, Tone.White, light.Fill.Mix(light.Shade, .4f), light.Shade.Times(light.Shade));
    }

    /// <summary>The hero's own colour leads the picture: the lamp sheds it on the place, and runs out towards the dusk.</summary>
    static void Lead(SKCanvas c, SKColor own, int from) => c.Wash(SKBlendMode.Color, new SKPoint(Width * (.5f + from * .5f), 0),
        new SKPoint(Width * (.5f - from * .5f), Height * .9f), own.Fade(.54f), own.Fade(.3f), own.Fade(0));

    /// <summary>Shafts and spots of light from the upper right.</summary>
    static void Beams(SKCanvas c, Lighting light, int seed) => c.Layer(SKBlendMode.Screen, () =>
    {
        var dice = new Random(seed);
        c.Glow(Width, 0, 520, light.Key);
        for (var i = 0; i < 6; i++)
            c.Move(Width + 120, -160, () =>
            {
                var wide = 30 + dice.Next(80);
                using var beam = Curve.Poly(0, 0, wide, 1600, -wide, 1600);
                c.Fill(beam, light.Key.Thin(.32f), light.Key.Thin(0));
            }, turn: 8 + i * 12 + dice.Next(7));
        for (var i = 0; i < 30; i++)
        {
            var radius = 12 + dice.Next(40);
            c.Spot(dice.Next(Width), dice.Next(Height), radius, radius, (i % 2 == 0 ? light.Key : light.Bounce).Thin(.2f + dice.NextSingle() * .35f), .86f);
        }
    });
}
