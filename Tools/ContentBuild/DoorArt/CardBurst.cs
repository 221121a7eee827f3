using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The light that bursts from behind a card as it strikes: white, then gold, and violet where it ends. It hides what lies behind.</summary>
static class CardBurst
{
    public const int Size = 1000;

    const int Beams = 26;

    public static void Paint(SKCanvas c)
    {
        var middle = new SKPoint(Size / 2f, Size / 2f);
        c.Wash(SKBlendMode.SrcOver, middle, Size / 2f, Tone.White, Tone.Hex("FFF8DC"), Tone.Hex("FFDF94"), Tone.Hex("DC6C84"), Tone.Hex("8C3494"),
            Tone.Hex("4C2490"), Tone.Hex("331A78"), Tone.Hex("241462"), Tone.Hex("1C1050"), Tone.Hex("1C1050").Fade(.6f), Tone.Hex("1C1050").Fade(0));
        var dice = new Random(5);
        // every third one is broad
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            for (var i = 0; i < Beams; i++)
            {
                var (turn, half) = ((i + .5f * dice.NextSingle()) * MathF.Tau / Beams, (i % 3 == 0 ? .06f : .02f) * (.7f + .6f * dice.NextSingle()));
                using var beam = Geo.Poly(0, middle, middle + Along(turn - half, 1), middle + Along(turn + half, 1));
                c.Fill(beam, middle, middle + Along(turn, .4f), Tone.Hex("FFF4C4"), Tone.Hex("FFE0A0").Fade(.7f), Tone.Hex("FFA08C").Fade(0));
            }
        }, 3);

        static SKPoint Along(float turn, float far) => new(Size * far * MathF.Cos(turn), Size * far * MathF.Sin(turn));
    }
}
