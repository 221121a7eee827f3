/*
 * Checks written scores by letting a Player turn them into notes. Melody then judges each tune of
 * the checkout against its score, another test compares the two passes of a loop note by note, and
 * the last one spoils a small score to see how the fault is reported. The tests share the
 * checkout's texts, from which the patterns for the Player come too.
 */
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Arranging;
using Pelso.ContentBuild.Composing.Measuring;
using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Synthesis;
using Pelso.Engine.Assets;

namespace Pelso.Content.Tests.Composing;

public class ScoreTests
{
    static readonly SoundTexts Texts = new(Checkout.Find());

    public static TheoryData<string> Pieces => [.. Texts.Pieces()];

    [Theory]
    [MemberData(nameof(Pieces))]
    public void Every_tune_fits_its_chords_breathes_and_says_the_name(string name)
    {
        var score = Texts.Score(name);
        var melody = new Melody(score, new Player(score, Texts.Patterns()).Play());
        // Outside and Rubs give the places at fault, so a failing test shows where to look in the
        // score.
        Assert.Empty(melody.Outside().Places);
        Assert.Empty(melody.Rubs().Places);
        Assert.InRange(melody.Moves().Widest, 1, 10);
        Assert.InRange(melody.Breath(), 1, 10);
        Assert.InRange(melody.Close(), 0, 0.05);
        Assert.NotEqual(0, melody.Motifs());
    }

    [Fact]
    public void The_second_pass_of_a_loop_is_played_like_the_first()
    {
        var score = Texts.Score("victory");
        var performance = new Player(score, Texts.Patterns()).Play();
        var loop = (double)(performance.End - performance.LoopStart) / Track.Rate;
        // The performance runs on past the written bars by this many samples, which repeat the
        // beginning of the loop.
        var overlap = performance.End - score.Bars * score.SamplesPerBar;
        // Together with `loop` this comes to the end of the written bars: LoopStart - overlap +
        // End - LoopStart is End - overlap. The filter below therefore keeps just the notes of the
        // second pass.
        var start = (double)(performance.LoopStart - overlap) / Track.Rate;
        var again = performance.Parts.SelectMany(part => part.Value.Where(note => note.Start >= start + loop - 1e-6), (part, note) => (part.Value, note))
            .ToArray();
        // The lower bound matters most: with no notes found, the check below would pass without
        // comparing anything.
        Assert.InRange(again.Length, 50, 500);
        // Start is compared one loop apart, with room for rounding. Start and Length are then set
        // to 0 on both sides, so that the records compare by their other values; lengths may
        // differ.
        Assert.All(again, second => Assert.Contains(second.Value, first =>
            Math.Abs(first.Start + loop - second.note.Start) < 1e-6 && first with { Start = 0, Length = 0 } == second.note with { Start = 0, Length = 0 }));
    }

    /// <summary>
    /// The line numbers expected below count from 1 at the title, so a line put in here shifts
    /// them. Each word that a case replaces stands here once, which keeps a case to one mistake.
    /// </summary>
    const string Small = """
        title   Test
        tempo   120
        metre   4/4
        key     D
        form    A
        part lead lead 0
        part bass slap 0
        section A
        force   mf
        chords  C  | G
        lead    C8 | D8
        bass    @walk
        """;

    /// <summary>
    /// In 4/4 a bar has eight eighths, so D7 leaves its bar one short. The other cases name
    /// something that does not exist or is no number.
    /// </summary>
    [Theory]
    [InlineData("tempo   120", "tempo   fast", 2, "'fast' is no number")]
    [InlineData("form    A", "form    A B", 5, "no section 'B'")]
    [InlineData("mf", "mezzo", 9, "no force 'mezzo'")]
    [InlineData("| G", "| Gmaj8", 10, "unknown chord 'Gmaj8'")]
    [InlineData("D8", "D7", 11, "'D7' is 1 eighths too short")]
    [InlineData("lead    C8", "laed    C8", 11, "no part 'laed'")]
    [InlineData("@walk", "@wlak", 12, "no figure 'wlak'")]
    public void A_mistake_is_reported_with_its_line_and_word(string right, string wrong, int line, string message)
    {
        var path = Path.GetTempFileName();
        try
        {
            File.WriteAllText(path, Small.Replace(right, wrong));
            // Reading and playing both stand inside the check, so a fault may come from either
            // step.
            var fault = Assert.Throws<TextFileException>(() => new Player(ScoreReader.Read(path), Texts.Patterns()).Play());
            Assert.Equal($"{path}:{line}: {message}", fault.Message);
        }
        finally
        {
            File.Delete(path);
        }
    }
}
