namespace Pelso.ContentBuild.Composing.Notation;

/// <summary>Level: loudness against the other parts in dB. Pan: -1 left to 1 right.</summary>
public sealed record Part(string Name, string Instrument, double Level, double Pan);

/// <summary>What one part plays in one bar: notes, or names of figures after '@'.</summary>
public sealed record Cell(TextLine Line, string Text);

/// <summary>Bars hold their chords, cells are by part, one a bar. Force goes from the first to the last bar.</summary>
public sealed record Section(string Name, Chord[][] Bars, Dictionary<string, Cell[]> Cells, double From, double To);

/// <summary>
/// A piece. Lengths count eighths. Shift: semitones from the written to the sounding key. Loud: dB against the usual piece.
/// </summary>
/// <param name="Loop">the section that the loop begins with, "" for the first, "none" for a piece that ends</param>
public sealed record Score(string Name, string Title, double Tempo, double BarLength, int Shift, double Swing, double SwingUnit, double Loud,
    string Loop, Part[] Parts, Section[] Form)
{
    /// <summary>Whole samples, so that each pass of a loop falls on the same ones.</summary>
    public int SamplesPerBar => (int)Math.Round(BarLength * 30 / Tempo * Synthesis.Track.Rate);

    public double SecondsPerEighth => SamplesPerBar / BarLength / Synthesis.Track.Rate;
    public int Bars => Form.Sum(section => section.Bars.Length);
    public bool Loops => Loop != "none";
}
