using Pelso.ContentBuild.Composing.Arranging;
using Pelso.ContentBuild.Composing.Notation;

namespace Pelso.ContentBuild.Composing.Measuring;

/// <summary>What a musician would ask of a tune, counted. Findings name their place, for whoever has to mend them.</summary>
public sealed class Melody(Score score, Performance performance)
{
    /// <summary>Down a third, up a fourth, down a step, up a fourth: the name's five notes.</summary>
    static readonly int[] Motif = [-2, 3, -1, 3];

    readonly List<Note> _lead = [.. performance.Parts["lead"].OrderBy(note => note.Start)];
    readonly List<Note> _bass = performance.Parts.GetValueOrDefault("bass", []);
    readonly List<Note> _counter = performance.Parts.GetValueOrDefault("counter", []);

    readonly double _end = (double)performance.End / Synthesis.Track.Rate;

    double Bar => score.SecondsPerEighth * score.BarLength;

    /// <summary>In 4/4 the first and the third beat, in 3/4 and 6/8 the first.</summary>
    IEnumerable<double> StrongBeats
    {
        get
        {
            var beat = score.BarLength == 8 ? Bar / 2 : Bar;
            for (var time = 0.0; time < _end - 0.01; time += beat) yield return time;
        }
    }

    /// <summary>Notes foreign to the chord's scale, and their share of the time.</summary>
    public (double Share, List<string> Places) Outside()
    {
        var strangers = _lead.Where(note => !ChordAt(note.Start).Scale.Contains(Written(note) % 12)).ToList();
        return (strangers.Sum(note => note.Length) / _lead.Sum(note => note.Length), [.. strangers.Select(note => Place(note, "outside"))]);
    }

    /// <summary>
    /// Strong beats on which the tune stands a minor second or ninth above a tone of the chord, the bass or the
    /// counter-melody. A note held over from before that then steps down is a suspension, and welcome.
    /// </summary>
    public (int Beats, List<string> Places) Rubs()
    {
        var beats = 0;
        var places = new List<string>();
        foreach (var time in StrongBeats)
        {
            if (_lead.FindIndex(note => Sounds(note, time)) is var index && index < 0) continue;
            beats++;
            var (pitch, chord) = (Written(_lead[index]), ChordAt(time));
            var isHeld = _lead[index].Start < time - 0.05 && index + 1 < _lead.Count && _lead[index].Pitch - _lead[index + 1].Pitch is 1 or 2;
            if (chord.Has(pitch) || isHeld) continue;
            var below = chord.Tones.Select(tone => tone + chord.Root).Concat(_bass.Concat(_counter).Where(note => Sounds(note, time)).Select(Written));
            if (below.Any(other => (pitch - other + 60) % 12 == 1)) places.Add(Place(_lead[index], "rubs"));
        }
        return (beats, places);
    }

    /// <summary>Strong beats at which tune and bass move together into another fifth or octave.</summary>
    public List<string> Parallels()
    {
        var places = new List<string>();
        (int Top, int Low)? last = null;
        foreach (var time in StrongBeats)
        {
            var top = _lead.FirstOrDefault(note => Sounds(note, time));
            var low = _bass.FirstOrDefault(note => Sounds(note, time));
            (int Top, int Low)? now = top.Length > 0 && low.Length > 0 ? (top.Pitch, low.Pitch) : null;
            if (now is { } pair && last is { } before && pair.Top != before.Top && pair.Low != before.Low
                && (pair.Top - pair.Low) % 12 is 0 or 7 && (before.Top - before.Low) % 12 == (pair.Top - pair.Low) % 12) places.Add(Place(top, "parallel"));
            last = now;
        }
        return places;
    }

    /// <summary>Share of steps and repeated notes, and the widest leap inside a phrase.</summary>
    public (double Steps, int Widest) Moves()
    {
        var moves = _lead.Zip(_lead.Skip(1)).Where(pair => !IsBreath(pair.First, pair.Second))
            .Select(pair => Math.Abs(pair.Second.Pitch - pair.First.Pitch)).ToArray();
        return ((double)moves.Count(move => move <= 2) / moves.Length, moves.Max());
    }

    /// <summary>Longest stretch without a breath, in seconds.</summary>
    public double Breath()
    {
        double from = _lead[0].Start, longest = 0;
        for (var i = 0; i < _lead.Count; i++)
        {
            longest = Math.Max(longest, _lead[i].Start + _lead[i].Length - from);
            if (i + 1 < _lead.Count && IsBreath(_lead[i], _lead[i + 1])) from = _lead[i + 1].Start;
        }
        return longest;
    }

    /// <summary>Different rhythms among the bars: a hook repeats itself, a bore does nothing else.</summary>
    public (int Rhythms, int Bars) Rhythms()
    {
        var rhythms = _lead.GroupBy(note => (int)(note.Start / Bar + 0.02))
            .Select(notes => string.Join(" ", notes.Select(note => Math.Round((note.Start / Bar - notes.Key) * score.BarLength * 2)))).ToArray();
        return (rhythms.Distinct().Count(), rhythms.Length);
    }

    /// <summary>Share of the counter-melody that is closer than a third to the tune and would blur it.</summary>
    public double Close()
    {
        if (_counter.Count == 0) return 0;
        var near = _counter.SelectMany(note => _lead, (note, other) => (note, other)).Where(pair => Math.Abs(pair.other.Pitch - pair.note.Pitch) < 3);
        return near.Sum(pair => Math.Max(0, Math.Min(End(pair.note), End(pair.other)) - Math.Max(pair.note.Start, pair.other.Start)))
            / _counter.Sum(note => note.Length);
    }

    /// <summary>How often the name's motif sounds, in any part that plays a tune.</summary>
    public int Motifs() => performance.Parts.Where(part => part.Key is "lead" or "counter" or "answer").Sum(part =>
    {
        var steps = part.Value.OrderBy(note => note.Start).Select(note => Step(Written(note))).ToArray();
        return Enumerable.Range(0, Math.Max(0, steps.Length - 4))
            .Count(from => Motif.Select((move, i) => steps[from + i + 1] - steps[from + i] == move).All(fits => fits));
    });

    public IEnumerable<(string Part, int Low, int High)> Ranges() => performance.Parts
        .Where(part => part.Value.Any(note => note.Pitch > 0))
        .Select(part => (part.Key, part.Value.Min(note => note.Pitch), part.Value.Max(note => note.Pitch)));

    string Place(Note note, string fault) =>
        $"bar {(int)(note.Start / Bar + 0.02) + 1} {Pitches.Name(Written(note))} over {ChordAt(note.Start).Name} {fault}";

    bool IsBreath(Note note, Note next) => next.Start - End(note) > score.SecondsPerEighth * 0.8;

    Chord ChordAt(double time) => performance.Harmonies.Last(harmony => harmony.Start <= time + 0.02).Chord;

    int Written(Note note) => note.Pitch - score.Shift;

    static double End(Note note) => note.Start + note.Length;

    static bool Sounds(Note note, double time) => note.Start <= time + 0.03 && End(note) > time + 0.06;

    static int Step(int pitch) => pitch / 12 * 7 + new[] { 0, 0, 1, 2, 2, 3, 3, 4, 4, 5, 6, 6 }[pitch % 12];
}
