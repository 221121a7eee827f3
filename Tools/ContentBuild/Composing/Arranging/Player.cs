/*
 * Walks through the bars of a score's form and writes their notes and chords, timed in seconds.
 * Lay first gives each written bar its chords and hand voicings; PlayBar then sends each part's
 * cell to PlayMelody, PlayFigure or PlayBeat. Positions stay in eighths until Seconds applies
 * swing and tempo. Notes, harmonies and open ties gather in the fields, so bars must be played in
 * order and a Player serves for one call of Play.
 */
using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Arranging;

/// <summary>Turns a score into notes: spells out figures over the chords, sets swing, force and ties.</summary>
public sealed class Player(Score score, Patterns patterns)
{
    const int LowestBass = 33;

    /// <summary>Fingers never land together: eighths between the voices of a chord.</summary>
    const double Strum = 0.025;

    /// <summary>
    /// A loop begins that many seconds late and ends that much later, in its second pass, so that what rings on is
    /// in both places and nothing is cut or faded.
    /// </summary>
    const double Overlap = 4;

    /// <summary>
    /// Parts that never play keep an empty list, so a lookup by any part's name succeeds.
    /// </summary>
    readonly Dictionary<string, List<Note>> _played = score.Parts.ToDictionary(part => part.Name, _ => new List<Note>());
    readonly List<Harmony> _harmonies = [];
    readonly Dictionary<string, bool> _tied = [];

    public Performance Play()
    {
        var bars = score.Form.SelectMany(section => section.Bars.Select((_, bar) => (Section: section, Bar: bar))).ToArray();
        // Where no section bears the loop's name, FindIndex gives -1 and the loop starts at the
        // first bar.
        var loopFrom = Math.Max(0, Array.FindIndex(bars, bar => bar.Section.Name == score.Loop));
        // Rounded up to whole bars: with bars of 1.5 seconds, 4 seconds take 3 more bars.
        var again = score.Loops ? (int)Math.Ceiling(Overlap * Track.Rate / score.SamplesPerBar) : 0;
        var places = Lay(bars, loopFrom);

        for (var i = 0; i < bars.Length + again; i++)
        {
            // Bars past the end come from the loop again, more than once if it is short: with 10
            // bars and a loop from 8, the indices 10, 11, 12 play bars 8, 9, 8. The position runs
            // on, but the seed is the written bar, so a repeat sounds the same.
            var bar = i < bars.Length ? i : loopFrom + (i - bars.Length) % (bars.Length - loopFrom);
            PlayBar(bars[bar].Section, bars[bar].Bar, places[bar], i * score.BarLength, bar);
        }
        // Both ends move by the same number of bars, so the loop keeps its length: 20 bars looping
        // from 4 with 3 more run from bar 7 to bar 23, still 16.
        return new Performance(_played, _harmonies, (loopFrom + again) * score.SamplesPerBar, (bars.Length + again) * score.SamplesPerBar);
    }

    /// <summary>The chords of each bar with the hand's voices and the chord that comes next.</summary>
    Place[][] Lay((Section Section, int Bar)[] bars, int loopFrom)
    {
        var chords = bars.Select(bar => bar.Section.Bars[bar.Bar]).ToArray();
        var places = new Place[bars.Length][];
        // Carried from chord to chord, as each voicing is chosen by its distance from the one
        // before. The chords must therefore be visited in order.
        int[]? voices = null;
        for (var i = 0; i < bars.Length; i++)
        {
            var length = score.BarLength / chords[i].Length;
            // The last bar leads back to the first chord of the loop, so that an approach note at
            // the end aims at what is heard next.
            var after = chords[i + 1 < bars.Length ? i + 1 : loopFrom][0];
            places[i] = [.. chords[i].Select((chord, place) => new Place(place * length, chord,
                place + 1 < chords[i].Length ? chords[i][place + 1] : after, voices = Voicing.Next(chord, voices, score.Shift)))];
        }
        return places;
    }

    void PlayBar(Section section, int bar, Place[] places, double position, int seed)
    {
        // Runs evenly from the first bar to the last: from 0.4 to 0.8 over 5 bars, the third has
        // 0.6. A section of one bar stays at From, and Max keeps it from dividing by zero.
        var force = section.From + (section.To - section.From) * bar / Math.Max(1, section.Bars.Length - 1);
        _harmonies.AddRange(places.Select(place => new Harmony(Seconds(position + place.Start), place.Chord)));

        foreach (var part in score.Parts)
        {
            if (!section.Cells.TryGetValue(part.Name, out var cells)) continue;
            var cell = cells[bar % cells.Length];
            // Faults in tokens and patterns do not know where they were called from; the cell's
            // line is added here.
            try
            {
                // Several names in one cell sound together, each from the start of the bar.
                if (!cell.Text.StartsWith('@')) PlayMelody(part.Name, cell.Text, position, force, seed);
                else
                    foreach (var name in cell.Text.Split('@', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
                        if (part.Instrument == "drums") PlayBeat(part.Name, patterns.Beat(name), position, force);
                        else PlayFigure(part.Name, patterns.Figure(name), places, position, force, seed);
            }
            catch (FormatException fault)
            {
                throw cell.Line.Wrong(fault.Message);
            }
        }
    }

    void PlayMelody(string part, string cell, double start, double force, int seed)
    {
        var position = start;
        foreach (var token in Token.Read(cell))
        {
            if (!token.IsRest) Add(part, position, token, token.Pitch, force + (position % 2 == 0 ? 0.03 : 0), seed);
            position += token.Length;
        }
        // A melody must fill its bar exactly, rests included: 7.5 eighths in a bar of 8 are
        // reported as 0.5 too short. The tolerance lets fractions add up inexactly.
        var rest = position - start - score.BarLength;
        if (Math.Abs(rest) > 1e-6) throw new FormatException($"'{cell}' is {Math.Abs(rest):0.##} eighths too {(rest > 0 ? "long" : "short")}");
    }

    void PlayFigure(string part, List<Token> figure, Place[] places, double start, double force, int seed)
    {
        double within = 0;
        // The figure repeats until the bar is full and may break off between tokens, but no token
        // may cross the bar line: eight tokens of 1 fill 8 eighths, while tokens of 3 reach 9 and
        // are refused.
        for (var i = 0; within < score.BarLength - 1e-6; i++)
        {
            var token = figure[i % figure.Count];
            var place = places.Last(place => place.Start <= within + 1e-6);
            if (!token.IsRest)
                foreach (var (voice, pitch) in Pitches(token, place).Index())
                    Add(part, start + within + voice * Strum, token, pitch + 12 * token.Octave, force - (within % 2 == 0 ? 0 : 0.05) - voice * 0.02, seed);
            within += token.Length;
        }
        if (within > score.BarLength + 1e-6) throw new FormatException("a figure is too long for the bar");
    }

    IEnumerable<int> Pitches(Token token, Place place)
    {
        // Pitches here are as written; Add applies the score's shift. Letters beyond the hand's
        // voices go on an octave higher: with three voices, d is the lowest one plus 12.
        var root = Bass(place.Chord);
        return token.Sign switch
        {
            'X' => place.Voices,
            >= 'a' and <= 'e' => [place.Voices[(token.Sign - 'a') % place.Voices.Length] + 12 * ((token.Sign - 'a') / place.Voices.Length)],
            'R' => [root],
            'O' => [root + 12],
            'T' => [Above(root, place.Chord, 1)],
            'F' => [Above(root, place.Chord, 2)],
            'S' => [Above(root, place.Chord, 3)],
            'N' => [Approach(root, Bass(place.Next), place.Chord)],
            _ => throw new FormatException($"a figure cannot have '{token.Sign}'"),
        };
    }

    int Bass(Chord chord)
    {
        // Shift is taken off here because Add puts it back, so the bass sounds from 33 to 44. With
        // a shift of 2, low is 31 and a bass of 0 becomes 36, heard as 38. The second modulo is
        // for negative remainders.
        var low = LowestBass - score.Shift;
        return low + ((chord.Bass - low) % 12 + 12) % 12;
    }

    static int Above(int root, Chord chord, int index)
    {
        // A chord without that tone gives its root instead. Over a bass of 36, the tones 0, 4, 7
        // of a chord on 0 give 40, 43 and, for index 3, 48, since the result always lies above the
        // bass.
        var tone = chord.Root + (index < chord.Tones.Length ? chord.Tones[index] : 12);
        var pitch = root + ((tone - root) % 12 + 12) % 12;
        return pitch == root ? root + 12 : pitch;
    }

    /// <summary>The step of the scale next to the coming root, from the side where the bass is.</summary>
    static int Approach(int from, int to, Chord chord)
    {
        // From 43 to 36 it tries 37 and, if the present chord's scale lacks it, takes 38.
        var side = from < to ? -1 : 1;
        return chord.Scale.Contains((to + side + 12) % 12) ? to + side : to + 2 * side;
    }

    void PlayBeat(string part, Fields beat, double position, double force)
    {
        foreach (var (drum, steps) in beat.All)
            for (var i = 0; i < steps.Length; i++)
            {
                var hit = steps[i] switch { 'X' => 1.0, 'x' => 0.78, 'o' => 0.4, '.' => 0, _ => throw new FormatException($"a beat cannot have '{steps[i]}'") };
                // Even at force 0 a hit keeps 0.4 of its strength; an x at force 0.5 gets 0.78 *
                // 0.7 = 0.546.
                if (hit > 0) _played[part].Add(new Note(Seconds(position + i * score.BarLength / steps.Length), 0, 0, hit * (0.4 + 0.6 * force), 0, drum));
            }
    }

    void Add(string part, double position, Token token, int pitch, double force, int seed)
    {
        var notes = _played[part];
        var start = Seconds(position);
        // Taken between two swung times, so that a note ends where the next one begins.
        var length = Seconds(position + token.Length * (token.Short ? 0.45 : 1)) - start;
        // After a tie, the same pitch lengthens the part's last note instead of striking again;
        // another pitch starts a new note.
        var isHeld = _tied.GetValueOrDefault(part) && notes.Count > 0 && notes[^1].Pitch == pitch + score.Shift;
        if (isHeld) notes[^1] = notes[^1] with { Length = start + length - notes[^1].Start };
        else notes.Add(new Note(start, length, pitch + score.Shift, Math.Clamp(force, 0.1, 1), seed * 128 + pitch));
        _tied[part] = token.Tied;
    }

    /// <summary>Swing moves the second half of each pair of eighths or sixteenths.</summary>
    double Seconds(double position)
    {
        var pair = Math.Floor(position / score.SwingUnit + 1e-9);
        var within = position / score.SwingUnit - pair;
        // Swing is the share of the pair at which its second half begins, 0.5 being straight. With
        // a unit of 2 and a swing of 0.6, position 3 moves to 3.2 and 2.5 to 2.6, as everything
        // between is stretched in proportion.
        var swung = within < 0.5 ? within * 2 * score.Swing : score.Swing + (within - 0.5) * 2 * (1 - score.Swing);
        return (pair + swung) * score.SwingUnit * score.SecondsPerEighth;
    }

    /// <summary>A chord within a bar, its start in eighths.</summary>
    readonly record struct Place(double Start, Chord Chord, Chord Next, int[] Voices);
}
