using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero in the suit, in the pose of the rarest card: first as a shadow against the light, then close by and in full colour.</summary>
sealed class RisenHero(LookBook book)
{
    /// <summary>Units of the figure from the picture's upper to its lower edge.</summary>
    const float Whole = 1130, Near = 760;

    readonly Studio _studio = new(book);

    public byte[] InColour(CardLook card) => Paint(card, new(1920, 1080), Near, .36f, (c, figure, face, scale) =>
    {
        using var lit = Lighting.Of(card).On(figure, face, scale);
        c.Aura(figure, card.Colour.Color().Mix(Tone.White, .55f), 26);
        c.Silhouette(figure, Tone.White, 3);
        c.DrawImage(lit, 0, 0, SKSamplingOptions.Default);
        c.Bloom(lit, .12f);
    });

    /// <summary>The light behind falls on the edges within the outline too, else crossed arms would be a lump.</summary>
    public byte[] Shadow(CardLook card, Suit suit) => Paint(card, new(1440, 810), Whole, .33f, (c, figure, face, scale) =>
    {
        var behind = new Lighting(suit.Glow, Tone.Hex("221C42"), Tone.Ink, suit.Colour.Mix(Tone.White, .3f));
        using var dark = behind.On(figure, face, scale);
        c.Silhouette(figure, suit.Glow, 4);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Silhouette(figure, Tone.Ink, 0);
            c.Layer(SKBlendMode.SrcATop, () => c.DrawImage(dark, 0, 0, SKSamplingOptions.Default));
        });
    });

    /// <param name="height">where the face is, as a share of the picture's height</param>
    byte[] Paint(CardLook card, SKSizeI size, float view, float height, Action<SKCanvas, SKImage, SKPoint, float> paint)
    {
        var (face, scale) = (new SKPoint(size.Width / 2f, size.Height * height), size.Height / view);
        var rig = Heroes.Figure.Of(book, book.Hero(card.Hero), card.Costume, scale);
        using var atlas = rig.Atlas;
        using var whole = Posed(rig);
        var fall = new SKPoint(MathF.Round(4 * scale), MathF.Round(11 * scale));
        using var figure = Planes.Shoot(rig, Posed, size, Studio.View(whole, face, scale, card.Turn), fall);
        return Picture.Photo(size.Width, size.Height, c => paint(c, figure, face, scale));

        RigPlayer Posed(Rig part) => _studio.Pose(part, card.Pose, card.Face, card.Wind);
    }
}
