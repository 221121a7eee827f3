using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The light that bursts from behind a card as it strikes: white, then gold, and violet where it ends. It hides what lies behind.</summary>
static class CardBurst
{
    public const int Size = 1000;

    const int Beams = 64;

    public static void Paint(SKCanvas c)
    {
        var middle = new SKPoint(Size / 2f, Size / 2f);
        c.Wash(SKBlendMode.SrcOver, middle, Size / 2f, Tone.White, Tone.White, Tone.Hex("FFF6D0"), Tone.Hex("FFD670"), Tone.Hex("F48A6C"), Tone.Hex("A8449C"),
            Tone.Hex("5A2C9C"), Tone.Hex("2C1C74"), Tone.Hex("221660"), Tone.Hex("221660").Fade(.6f), Tone.Hex("1C1250").Fade(0));
        var dice = new Random(5);
        c.Layer(SKBlendMode.SrcATop, () =>
        {
            for (var i = 0; i < Beams; i++)
            {
                var (turn, half) = ((i + .6f * dice.NextSingle()) * MathF.Tau / Beams, .008f + .03f * dice.NextSingle());
                using var beam = Geo.Poly(0, middle, middle + Along(turn - half, 1), middle + Along(turn + half, 1));
                var strength = .3f + .5f * dice.NextSingle();
                c.Fill(beam, middle, middle + Along(turn, .45f), Tone.Hex("FFE6A0").Fade(strength), Tone.Hex("D050C0").Fade(strength));
            }
            c.Wash(SKBlendMode.DstIn, middle, Size / 2f, Tone.White, Tone.White, Tone.White.Fade(.7f), Tone.White.Fade(.3f), Tone.White.Fade(0));
        }, 1.5f);

        static SKPoint Along(float turn, float far) => new(Size * far * MathF.Cos(turn), Size * far * MathF.Sin(turn));
    }
}
