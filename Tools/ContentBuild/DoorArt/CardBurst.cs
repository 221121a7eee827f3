using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The light that bursts from behind a card as it strikes: white, then gold, and violet where it ends. It hides what lies behind.</summary>
static class CardBurst
{
    public const int Size = 1000;

    const int Beams = 32;

    public static void Paint(SKCanvas c)
    {
        var middle = new SKPoint(Size / 2f, Size / 2f);
        c.Wash(SKBlendMode.SrcOver, middle, Size / 2f, Tone.Hex("FFF8DC"), Tone.Hex("FFF0BE"), Tone.Hex("FFD98C"), Tone.Hex("FAA05C"), Tone.Hex("D25C7E"),
            Tone.Hex("96349A"), Tone.Hex("602696"), Tone.Hex("3E2088"), Tone.Hex("2C1A70"), Tone.Hex("221660").Fade(.6f), Tone.Hex("1C1250").Fade(0));
        var dice = new Random(5);
        // every third one is broad
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            for (var i = 0; i < Beams; i++)
            {
                var (turn, half) = ((i + .5f * dice.NextSingle()) * MathF.Tau / Beams, (i % 3 == 0 ? .06f : .02f) * (.7f + .6f * dice.NextSingle()));
                using var beam = Geo.Poly(0, middle, middle + Along(turn - half, 1), middle + Along(turn + half, 1));
                c.Fill(beam, middle, middle + Along(turn, .46f), Tone.Hex("FFF4C4").Fade(0), Tone.Hex("FFF4C4").Fade(.3f), Tone.Hex("FFF0B0"),
                    Tone.Hex("FFDC7C"), Tone.Hex("FFB84C").Fade(.8f), Tone.Hex("F07C7C").Fade(0));
            }
        }, 2);

        static SKPoint Along(float turn, float far) => new(Size * far * MathF.Cos(turn), Size * far * MathF.Sin(turn));
    }
}
