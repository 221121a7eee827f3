using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero with the new power, close by, who looks at us.</summary>
sealed class HeroGlance(LookBook book, Studio studio, OwnWays ways)
{
    const int Width = 1334, Height = 750;

    /// <summary>After the victory.</summary>
    public static string Won(TextRow row) => row["won"] is { Length: > 0 } own ? own : Becoming.Face(row);

    /// <summary>A hammer is so broad that it needs more room.</summary>
    public byte[] Glance(CardLook card)
    {
        var suit = book.Suit(card.Hero);
        var (at, closer) = suit.Weapon == Weapon.Hammer ? (new SKPoint(500, 340), 1.46f) : (new(667, 350), 1.62f);
        using var hero = Shining(card, CloseShot.Paint(book, studio, card with { Face = Won(ways.Change(card.Hero)), Turn = -8, Gaze = 0 },
            (glory, suit) => ways.Posed(glory, suit, Moment.Glance), new(Width, Height), at, CloseShot.Of(suit).Scale * closer));
        return Picture.Photo(hero);
    }

    static SKImage Shining(CardLook card, SKImage posed) => Picture.Draw(Width, Height, c =>
    {
        using var hero = posed;
        c.Aura(hero, Glory.Of(card, default).Light.Key.Thin(.4f), 20);
        c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
        // from the weapon on, which is next to the light, to the far side of the body
        c.Layer(SKBlendMode.Multiply, () =>
        {
            c.Wash(SKBlendMode.SrcOver, new SKPoint(Width, 100), new SKPoint(300, Height), Tone.White, Tone.White, Tone.White, Tone.White,
                Tone.Hex("E2DCF2"), Tone.Hex("B0A8DA"));
            using var inside = new SKPaint { BlendMode = SKBlendMode.DstIn };
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, inside);
        });
        c.Bloom(hero, .14f);
    });
}
