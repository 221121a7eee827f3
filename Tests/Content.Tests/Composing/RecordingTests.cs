/*
 * Measures finished recordings: a whole piece through Mix and Loudness, and spoken lines by their
 * length and mouth movement. The pieces and lines come from one static Studio, while the last test
 * makes two Composers of its own to compare their bytes.
 */
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Arranging;
using Pelso.ContentBuild.Composing.Measuring;
using Pelso.ContentBuild.Composing.Packing;
using Pelso.ContentBuild.Composing.Synthesis;
using Pelso.Engine.Sound;

namespace Pelso.Content.Tests.Composing;

public class RecordingTests
{
    static readonly SoundTexts Texts = new(Checkout.Find());
    static readonly Studio Studio = new(Texts);

    [Fact]
    public void A_piece_is_loud_enough_unclipped_seamless_and_its_tune_and_bass_are_heard()
    {
        var parts = new Dictionary<string, Track>();
        var (_, _, recording) = Studio.Perform("victory", parts);
        var mix = new Mix(recording);
        Assert.Equal(Band.Loudness, Loudness.Of(recording.Track), 0.3);
        Assert.Equal(0, mix.Clipped());
        Assert.InRange(mix.Bent(), 0, 0.001);
        Assert.InRange(mix.Seam(), 0, 1);
        Assert.InRange(mix.MonoLoss(), 0, 1.5);
        // Perform has filled `parts` with a track for each part, which is what Heard works on.
        // Lead and bass must reach 0.85, while the others may sink to 0.25.
        var heard = Mix.Heard(parts);
        Assert.All(heard, part => Assert.InRange(part.Value, part.Key is "lead" or "bass" ? 0.85 : 0.25, 1));
    }

    [Theory]
    [InlineData("はい。", "えっ、ほんとうに？ いっしょに行こう。", 3)]
    [InlineData("ねむ", "ねむーーー", 1.5)]
    [InlineData("", "……", 1)]
    public void A_line_lasts_as_long_as_its_text_and_moves_the_mouth_all_along(string small, string large, double factor)
    {
        var (one, other) = (Say(small), Say(large));
        // A factor of 1 asks only that the second line is no shorter, as for the empty text
        // against the dots.
        Assert.True(other.Track.Length >= one.Track.Length * factor);
        // Both lengths are in seconds. The mouth may stop up to 0.15 before the sound or run 0.05
        // past it.
        foreach (var line in new[] { one, other })
            Assert.InRange(line.Mouth!.Count / (double)Cue.MouthRate - (double)line.Track.Length / Track.Rate, -0.15, 0.05);
        // The mouth must be shut at the last step, or it would stay open after the line.
        Assert.Equal(0, other.Mouth![^1].Open);

        static Recording Say(string text) => Studio.Line(new("", "", 1, "smile", text));
    }

    [Fact]
    public void The_same_texts_give_the_same_bytes()
    {
        // Each round has a new Composer, so the second cannot take its bytes from what the first
        // one holds.
        var files = new[] { 0, 1 }.Select(_ => new Composer().Products(Checkout.Find()).Where(product => product.Path.Contains("Sound01_0001_0101"))
            .Select(product => product.Make()).ToArray()).ToArray();
        Assert.Equal(files[0], files[1]);
        // Without this count two empty results would pass as equal.
        Assert.Equal(2, files[0].Length);
    }
}
