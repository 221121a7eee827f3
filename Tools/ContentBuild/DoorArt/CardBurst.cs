using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The light that bursts from behind a card as it strikes: white, then gold, and violet where it ends. It hides what lies behind.</summary>
static class CardBurst
{
    public const int Size = 1000;

    const int Beams = 36;

    public static void Paint(SKCanvas c)
    {
        var middle = new SKPoint(Size / 2f, Size / 2f);
        c.Wash(SKBlendMode.SrcOver, middle, Size / 2f, Tone.White, Tone.White, Tone.Hex("FFF4C4"), Tone.Hex("FFB85C"), Tone.Hex("D2488C"), Tone.Hex("6A2AA6"),
            Tone.Hex("3A1E8A"), Tone.Hex("281A70"), Tone.Hex("221660"), Tone.Hex("221660").Fade(.6f), Tone.Hex("1C1250").Fade(0));
        var dice = new Random(5);
        // every third one is broad
        for (var i = 0; i < Beams; i++)
        {
            var (turn, half) = ((i + .5f * dice.NextSingle()) * MathF.Tau / Beams, (i % 3 == 0 ? .05f : .014f) * (.7f + .6f * dice.NextSingle()));
            using var beam = Geo.Poly(0, middle, middle + Along(turn - half, 1), middle + Along(turn + half, 1));
            c.Fill(beam, middle, middle + Along(turn, .46f), Tone.White, Tone.White, Tone.Hex("FFEE9C"), Tone.Hex("FFC04C"), Tone.Hex("E85C9C").Fade(0));
        }

        static SKPoint Along(float turn, float far) => new(Size * far * MathF.Cos(turn), Size * far * MathF.Sin(turn));
    }
}
