/*
 * Speaks a text by adding beat after beat into one buffer. Speak reads the moras, gives them pitch
 * and length from speaker, mood and dice, and passes the same times to Say and to Mouth, so that
 * sound and lips agree. Say puts down the consonant, then a vowel made of a saw wave and breath
 * sent through the vowel's resonances. The dice are seeded from the text and the beat's index, so
 * nothing depends on lines spoken before.
 */
using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Speech;

/// <summary>Speaks a line in syllables that are no language, with the mouth's movement.</summary>
public sealed class Talker(Voices voices)
{
    const int Step = Generator.Step;
    const double QuestionBend = 5, Rest = 0.12;

    // The notes D E F# A B belong to every key of the music, so a voice never rubs against it.
    static readonly int[] House = [2, 4, 6, 9, 11];

    public (float[] Samples, Mouth Mouth) Speak(string text, Speaker speaker, Mood mood)
    {
        var moras = Mora.Read(text);
        // Seconds per beat: a speed of 8 at pace 1 gives 0.125.
        var beat = 1 / (speaker.Speed * mood.Pace);
        var total = moras.Sum(mora => mora.Beats) * beat;
        var samples = new float[Track.Samples(total + Rest)];
        var mouth = new Mouth(voices);
        var time = 0.0;
        var dice = new Dice(text.Sum(sign => sign));
        // Asked of the text itself, because Mora.Read turns the question mark into a pause and
        // drops it at the end.
        var isQuestion = text.TrimEnd() is [.., '？' or '?'];

        for (var i = 0; i < moras.Count; i++)
        {
            var seconds = moras[i].Beats * beat;
            // The last beat before a pause counts as last too. It gets no lilt and takes the
            // mood's bend; only the final beat of a question takes QuestionBend.
            var isLast = i == moras.Count - 1 || moras[i + 1].IsPause;
            var height = Height(mood.Line, time / total) * speaker.Range;
            var lilt = isLast ? 0 : (dice.Next() * 3.2 - 1.2) * speaker.Range;
            var bend = !isLast ? dice.Next() - 0.6 : isQuestion && i == moras.Count - 1 ? QuestionBend : mood.Bend;
            if (!moras[i].IsPause)
                Say(samples.AsSpan(Track.Samples(time)), moras[i], speaker, mood, Nearest(speaker.Note + height + lilt), bend, seconds, i);
            mouth.Move(moras[i], time, seconds, mood.Force);
            time += seconds;
        }
        mouth.Close();
        return (samples, mouth);
    }

    void Say(Span<float> target, Mora mora, Speaker speaker, Mood mood, double note, double bend, double seconds, int seed)
    {
        var vowel = voices.Vowels[mora.Vowel];
        var dice = new Dice(seed);
        var lead = Consonant(target, mora.Consonant, speaker, mood.Force, ref dice);
        // The vowel ends 4 ms before its beat does, which leaves a tiny gap before the next.
        var count = Math.Min(target.Length, Track.Samples(seconds - 0.004));
        Filter[] resonances = [.. vowel.Hertz.Select((hertz, f) => new Filter(hertz * speaker.Throat, 5 + 2 * f))];
        double[] levels = [.. vowel.Levels.Select(Track.Gain)];
        var soft = new Filter(4200, 0.6);
        var cords = new Generator(Wave.Saw, 0);
        Span<float> cord = stackalloc float[Step], still = stackalloc float[Step];
        still.Clear();

        for (var from = lead; from < count; from += Step)
        {
            // The shake is in semitones, 6.5 swings a second, and starts anew with the beat.
            var shake = mood.Shake * Math.Sin(from * 6.5 * Math.Tau / Track.Rate);
            cord.Clear();
            // The bend sets in after 35 percent of the beat, so of a question's 5 semitones at
            // most 5 * 0.65 = 3.25 are reached.
            cords.Add(cord, Pitches.Hertz(note + bend * Math.Max(0, (double)from / count - 0.35) + shake) / Track.Rate, 1, still);
            for (var i = from; i < Math.Min(count, from + Step); i++)
            {
                soft.Push(cord[i - from] + speaker.Breath * dice.Noise());
                var sum = 0.12 * soft.Low;
                for (var f = 0; f < resonances.Length; f++)
                {
                    resonances[f].Push(soft.Low);
                    sum += resonances[f].Band * levels[f];
                }
                target[i] += (float)(sum * mood.Force * Swell(i - lead, count - lead));
            }
        }
    }

    /// <summary>Breathed consonants are a puff before the vowel, voiced ones only a short closing of the mouth.</summary>
    /// <returns>the sample at which the vowel begins</returns>
    static int Consonant(Span<float> target, char name, Speaker speaker, double force, ref Dice dice)
    {
        // A beat without a consonant has 0 seconds: the loop below does not run and the vowel
        // begins at sample 0.
        var (hertz, seconds, level) = name switch
        {
            's' or 'z' => (6200, 0.045, 0.5),
            't' or 'd' => (3900, 0.018, 0.6),
            'k' or 'g' => (2100, 0.02, 0.6),
            'h' => (1500, 0.035, 0.3),
            'p' or 'b' => (900, 0.014, 0.6),
            'n' or 'm' or 'r' or 'y' or 'w' => (400, 0.012, 0.02),
            _ => (400, 0.0, 0.0),
        };
        var count = Math.Min(target.Length, Track.Samples(seconds));
        var filter = new Filter(hertz * speaker.Throat, 1.4);
        for (var i = 0; i < count; i++)
        {
            filter.Push(dice.Noise());
            target[i] += (float)(filter.Band * level * force * Math.Sin(Math.PI * i / count));
        }
        // The vowel sets in under the last 30 percent of the puff, so the two overlap: after 's'
        // it starts at about 0.0315 seconds.
        return (int)(count * 0.7);
    }

    static double Swell(int index, int count)
    {
        // Rising for 14 ms and falling for 38 ms avoids clicks at the beat's edges; in between the
        // loudness sinks towards 70 percent.
        var rise = Math.Min(1, index / (0.014 * Track.Rate));
        var fall = Math.Min(1, (count - index) / (0.038 * Track.Rate));
        return rise * fall * (1 - 0.3 * index / count);
    }

    /// <summary>
    /// The line needs three values. Part 0.25 lies midway between the first two, 0.75 midway
    /// between the last two.
    /// </summary>
    static double Height(double[] line, double part) =>
        part < 0.5 ? double.Lerp(line[0], line[1], part * 2) : double.Lerp(line[1], line[2], part * 2 - 1);

    static double Nearest(double note)
    {
        // House notes lie at most three semitones apart, so nine keys around the note contain
        // some. The double remainder brings negative keys into 0 to 11 as well.
        var near = Enumerable.Range((int)note - 4, 9).Where(key => House.Contains((key % 12 + 12) % 12)).MinBy(key => Math.Abs(key - note));
        // A little of the distance is kept, so the voice is not quite in tune: 67.4 is nearest to
        // 66 and becomes 66 + 0.15 * 1.4 = 66.21.
        return near + 0.15 * (note - near);
    }
}
