/*
 * Performs the chosen pieces and effects through one shared Studio, writes WAV and PNG files below
 * the given folder and prints the measures as tables. Listen drives it all: Piece and Effect each
 * save their files first and then return finished table rows, which Print puts under the matching
 * head. Pieces are worked on in parallel, effects one after another. Printing waits until the rows
 * of a table are complete, so lines never mix.
 */
using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Packing;
using Pelso.ContentBuild.Composing.Recipes;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Measuring;

/// <summary>
/// Lets a person hear, see and read what the build composes: writes each sound as WAV and as pictures, and prints its measures.
/// </summary>
public sealed class SoundCheck(SoundTexts texts, string folder)
{
    /// <summary>
    /// The heads and the rows built in Piece and Effect must keep the same columns in the same
    /// order; nothing compares them. The last five columns come from Bands, one for each entry of
    /// Spectrum.Bands.
    /// </summary>
    const string MixHead = "piece | s | LUFS | peak dB | clipped % | bent % | seam | mono loss | <200 | <500 | <2k | <6k | <20k";
    const string TuneHead = "piece | bars | outside % | rubs | parallels | steps % | widest | breath s | rhythms | close % | motif";
    const string PartsHead = "piece | range and share of time heard, by part | look at (as written, in C)";
    const string EffectHead = "effect | cue | s | LUFS | peak dB | <200 | <500 | <2k | <6k | <20k";

    readonly Studio _studio = new(texts);

    /// <param name="wanted">part of a name, or nothing for all</param>
    public void Listen(string wanted)
    {
        // An empty text is contained in every name, so it selects everything; case counts.
        var pieces = texts.Pieces().Where(name => name.Contains(wanted)).ToArray();
        // Up to four calls of Piece run at once and share _studio and texts, so a change to Piece
        // must not keep state in this object. AsOrdered keeps the rows in the order of the names
        // whichever piece ends first.
        var rows = pieces.AsParallel().AsOrdered().WithDegreeOfParallelism(4).Select(Piece).ToArray();
        Print(MixHead, [.. rows.Select(row => row.Mix)]);
        Print(TuneHead, [.. rows.Select(row => row.Tune)]);
        Print(PartsHead, [.. rows.Select(row => row.Parts)]);
        Print(EffectHead, texts.EffectSheets().SelectMany(sheet => sheet.Cues).Where(cue => $"{cue.Effect.Name} {cue.Cue}".Contains(wanted))
            .Select(cue => Effect(cue.Cue, cue.Effect)).ToArray());
    }

    (string Mix, string Tune, string Parts) Piece(string name)
    {
        // Handed to Perform empty and read only afterwards, for the share of time heard; its keys
        // then decide which parts the row lists.
        var parts = new Dictionary<string, Track>();
        var (score, performance, recording) = _studio.Perform(name, parts);
        Save(recording, "music", name);
        Save(Pictures.Roll(score, performance), "music", name + "-notes");
        Save(Pictures.Spectrogram(recording.Track), "music", name + "-sound");

        var mix = new Mix(recording);
        var melody = new Melody(score, performance);
        var (outside, rubs, parallels, moves, rhythms) = (melody.Outside(), melody.Rubs(), melody.Parallels(), melody.Moves(), melody.Rhythms());
        var heard = Mix.Heard(parts);
        // A part without a range, one that Ranges does not return, is missing here and prints its
        // name with no notes behind it.
        var ranges = melody.Ranges().ToDictionary(range => range.Part, range => $" {Pitches.Name(range.Low)}-{Pitches.Name(range.High)}");
        return (
            $"{name} | {Seconds(recording):0} | {Loudness.Of(recording.Track):0.0} | {mix.Peak():0.0} | {mix.Clipped():0.000%} | {mix.Bent():0.00%} "
                + $"| {(score.Loops ? $"{mix.Seam():0.00}" : "-")} | {mix.MonoLoss():0.0} | {Bands(recording)}",
            $"{name} | {score.Bars} | {outside.Share:0.0%} | {rubs.Places.Count} of {rubs.Beats} | {parallels.Count} | {moves.Steps:0%} | {moves.Widest} "
                + $"| {melody.Breath():0.0} | {rhythms.Rhythms} of {rhythms.Bars} | {melody.Close():0%} | {melody.Motifs()}",
            $"{name} | {string.Join(", ", parts.Keys.Select(part => $"{part}{ranges.GetValueOrDefault(part)} {heard[part]:0%}"))} "
                + $"| {string.Join(", ", outside.Places.Concat(rubs.Places).Concat(parallels).Distinct())}");
    }

    string Effect(string cue, Recipe effect)
    {
        var recording = _studio.Effect(effect);
        // The cue goes into the file name because one recipe may serve several cues, which would
        // otherwise overwrite each other.
        Save(recording, "effects", $"{cue}-{effect.Name}");
        Save(Pictures.Spectrogram(recording.Track, 260, 200), "effects", $"{cue}-{effect.Name}");
        // The LUFS column is filled by Loudness.Peak here but by Loudness.Of for pieces, so the
        // two tables do not show the same measure.
        return $"{effect.Name} | {cue} | {Seconds(recording):0.00} | {Loudness.Peak(recording.Track):0.0} | {new Mix(recording).Peak():0.0} | "
            + $"{Bands(recording)}";
    }

    static double Seconds(Recording recording) => (double)recording.Track.Length / Track.Rate;

    static string Bands(Recording recording) => string.Join(" | ", Spectrum.Balance(recording.Track).Select(band => $"{band:0}"));

    static void Print(string head, string[] rows)
    {
        if (rows.Length == 0) return;
        // The second line needs one "---|" for each column: splitting "a | b" gives two pieces and
        // so "|---|---|". The heads therefore carry no outer bars.
        Console.WriteLine($"| {head} |\n|{string.Concat(head.Split('|').Select(_ => "---|"))}");
        foreach (var row in rows) Console.WriteLine($"| {row} |");
        Console.WriteLine();
    }

    void Save(Recording recording, string kind, string name) => WaveFile.Save(recording, Target(kind, name + ".wav"));

    void Save(SKBitmap picture, string kind, string name)
    {
        using var file = File.Create(Target(kind, name + ".png"));
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>
    /// Makes the folder before giving the path, since creating a file in a missing folder fails; an
    /// existing folder is left as it is.
    /// </summary>
    string Target(string kind, string name)
    {
        Directory.CreateDirectory(Path.Combine(folder, kind));
        return Path.Combine(folder, kind, name);
    }
}
