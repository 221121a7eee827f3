/*
 * Renders a performance into one stereo track. The parts of the score are played one after another
 * into shared buffers, brought to their loudness, and added to a dry mix and to the sends for room
 * and echo. Pitched parts go through Play, Chorus.Spread and, where the patch asks for it,
 * GiveWay; drums go through Beat. The answers of echo and room join once all parts are in, and
 * only then is the whole mastered.
 */
using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Recipes;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Arranging;

/// <summary>Plays a performance on the instruments and mixes it.</summary>
public sealed class Band(IReadOnlyDictionary<string, Patch> patches, IEnumerable<Recipe> drums, Kitchen kitchen)
{
    /// <summary>LUFS of a piece whose score asks for nothing else.</summary>
    public const double Loudness = -17;

    const double Tail = 4, RoomSeconds = 2.1, DrumsRoom = 0.06;

    /// <summary>
    /// Cooked once per Band and used by all its recordings. Two recipes of one name would make
    /// ToDictionary throw.
    /// </summary>
    readonly Dictionary<string, Track> _kit = drums.ToDictionary(drum => drum.Name, kitchen.Cook);

    /// <param name="parts">takes each part as it goes into the mix</param>
    public Track Record(Score score, Performance performance, IDictionary<string, Track>? parts = null)
    {
        // A loop gets no tail, as the overlap is already counted in End; other pieces get 4
        // seconds to ring out.
        var length = performance.End + (score.Loops ? 0 : Track.Samples(Tail));
        // Fresh memory costs more than what is done with it, so all parts are played in the same.
        Track mix = new(length), room = new(length), echo = new(length), track = new(length);
        var samples = new float[length];
        var kicks = performance.Parts.Values.SelectMany(notes => notes).Where(note => note.Drum == "kick").Select(note => note.Start).Order().ToArray();

        foreach (var part in score.Parts)
        {
            var notes = performance.Parts[part.Name];
            if (notes.Count == 0) continue;
            var patch = part.Instrument == "drums" ? null : Patch(part);
            track.Clear();
            if (patch == null) Beat(notes, track);
            else
            {
                Play(patch, notes, samples);
                // The last argument is the number of samples after which the music repeats: End
                // less LoopStart for a loop, else the whole piece.
                Chorus.Spread(samples, track, patch.Chorus, part.Pan, performance.End - (score.Loops ? performance.LoopStart : 0));
                if (patch.Duck > 0) GiveWay(track, kicks, patch.Duck);
            }

            // Levels in a score are loudnesses, so that a mix can be written by someone who cannot hear it.
            var gain = Track.Gain(part.Level - 20 - Measuring.Loudness.Of(track));
            // A part of level 3 that measures -26 LUFS gets 3 - 20 + 26 = 9 dB. Room and echo take
            // the same gain, so a new level keeps the balance of dry and wet.
            mix.Add(track, gain);
            room.Add(track, gain * (patch?.Room ?? DrumsRoom));
            if (patch is { Echo: > 0 }) echo.Add(track, gain * patch.Echo);
            if (parts == null) continue;
            parts[part.Name] = track.Cut(0, length);
            parts[part.Name].Scale(gain);
        }

        mix.Add(Echo.Answer(echo, score.SecondsPerEighth * 1.5), 1);
        mix.Add(new Room(RoomSeconds).Answer(room), 1);
        Master.Shine(mix);
        // Measured after Shine, so that its effect on the loudness counts, and before Limit, which
        // has to meet the peaks this gain raises.
        mix.Scale(Track.Gain(Loudness + score.Loud - Measuring.Loudness.Of(mix)));
        Master.Limit(mix);
        return score.Loops ? mix : Master.Trim(mix);
    }

    Patch Patch(Part part) => patches.TryGetValue(part.Instrument, out var patch) ? patch : throw new FormatException($"no instrument '{part.Instrument}'");

    static void Play(Patch patch, List<Note> notes, float[] samples)
    {
        Array.Clear(samples);
        var synthesizer = new Synthesizer(patch);
        // A piece plays many bars several times, and each pass of a loop sounds the same.
        foreach (var same in notes.GroupBy(static note => (note.Pitch, Track.Samples(note.Length), (float)note.Force, note.Seed)))
        {
            // The key holds length in samples and force as float, so that tiny rounding
            // differences between bars seldom cost another rendering.
            var note = same.First();
            var sound = new float[synthesizer.Samples(note.Length)];
            synthesizer.Play(sound, Pitches.Hertz(note.Pitch), note.Length, note.Force, note.Seed);
            foreach (var again in same) Track.Add(samples, Track.Samples(again.Start), sound, 1);
        }
        CutLow(samples, patch.LowCut);
    }

    static void CutLow(float[] samples, double hertz)
    {
        var filter = new Filter(hertz, 0.7);
        for (var i = 0; i < samples.Length; i++)
        {
            filter.Push(samples[i]);
            samples[i] = (float)filter.High;
        }
    }

    void Beat(List<Note> notes, Track track)
    {
        foreach (var note in notes)
            track.Add(_kit.TryGetValue(note.Drum, out var drum) ? drum : throw new FormatException($"no drum '{note.Drum}'"), note.Force,
                Track.Samples(note.Start));
    }

    /// <summary>
    /// Dips the track after each kick. At 48 kHz the dip opens over 240 samples, 5 ms, instead of
    /// jumping, then fades; with a depth of 0.5 the gain is about 0.54 there and 0.99 after the
    /// fifth of a second at which the loop stops. Dips that overlap multiply.
    /// </summary>
    static void GiveWay(Track track, double[] kicks, double depth)
    {
        foreach (var kick in kicks)
        {
            var from = Track.Samples(kick);
            for (var i = 0; i < Track.Rate / 5 && from + i < track.Length; i++)
            {
                var gain = (float)(1 - depth * Math.Min(1, i / 240.0) * Math.Exp(-i / (0.055 * Track.Rate)));
                track.Left[from + i] *= gain;
                track.Right[from + i] *= gain;
            }
        }
    }
}
