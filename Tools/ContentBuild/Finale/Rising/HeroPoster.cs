using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero as on a poster: in the moment of the rarest card, but so near that the face is a third of the picture and the frame cuts the rest.</summary>
sealed class HeroPoster
{
    /// <summary>Of a stage in which the left side is left to the name.</summary>
    const int Width = 1334, Height = 750;

    /// <summary>Pixels per unit of the figure; who holds the weapon low is further away, so that the hand is seen.</summary>
    const float Near = 1.4f, Far = 1.08f;

    /// <summary>How much of the figure is taken beyond the card's edges.</summary>
    const int Margin = 500;

    static readonly SKPoint Face = new(800, 290);

    /// <summary>As far up as a face may be, and as far down as the hand with the weapon.</summary>
    const float Highest = 225, Lowest = 640;

    readonly Studio _studio;
    readonly GloryPainter _painter;
    readonly Kept<CardLook, SKImage> _figures;

    public HeroPoster(LookBook book, Studio studio) => (_studio, _painter, _figures) = (studio, new(book, studio), new(Take));

    public byte[] Hero(CardLook card) => Paint(card, static (c, figure, light) =>
    {
        c.Aura(figure, light.Thin(.4f), 20);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        c.Bloom(figure, .14f);
    });

    /// <summary>What flares up round the hero a beat later.</summary>
    public byte[] Behind(CardLook card) => Paint(card, static (c, figure, light) =>
    {
        c.Aura(figure, light, 60);
        c.Silhouette(figure, light.Mix(Tone.White, .5f), 7);
    });

    /// <summary>What a body of light throws behind it.</summary>
    public byte[] Shadow(CardLook card) => Paint(card, static (c, figure, _) => c.Silhouette(figure, Tone.Ink, 0));

    byte[] Paint(CardLook card, Action<SKCanvas, SKImage, SKColor> paint) =>
        Picture.Photo(Width, Height, c => paint(c, _figures.Get(card), Glory.Of(card, Face).Light.Key));

    SKImage Take(CardLook card)
    {
        var (face, down) = (CardPainter.Face(card), Grip(card));
        var near = down > 0 ? Math.Clamp((Lowest - Highest) / down, Far, Near) : Near;
        using var figure = _painter.Alone(card, Margin);
        return Picture.Draw(Width, Height, c =>
        {
            c.Translate(Face.X, Math.Clamp(Lowest - down * near, Highest, Face.Y));
            c.Scale(near / CardPainter.Scale(card));
            c.DrawImage(figure, -face.X - Margin, -face.Y - Margin, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        });
    }

    /// <summary>How far below the face the weapon is held, in units of the figure.</summary>
    float Grip(CardLook card)
    {
        using var player = _studio.Pose(card.Hero, card.Costume, card.Pose, card.Face);
        return (GloryPainter.Place(player, CardPainter.View(card, player), "weapon").Y - CardPainter.Face(card).Y) / CardPainter.Scale(card);
    }
}
