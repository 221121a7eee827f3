using System.Collections.Concurrent;
using Pelso.ContentBuild.Composing.Arranging;
using Pelso.ContentBuild.Composing.Measuring;
using Pelso.ContentBuild.Composing.Notation;
using Pelso.ContentBuild.Composing.Packing;
using Pelso.ContentBuild.Composing.Recipes;
using Pelso.ContentBuild.Composing.Speech;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing;

/// <summary>Records pieces, effects and lines at the loudness that their kind has.</summary>
public sealed class Studio
{
    public const double EffectLoudness = -20, VoiceLoudness = -16;

    /// <summary>Hits are shorter than loudness can measure, so their peaks are held down as well.</summary>
    const double HighestEffect = 0.7, HighestVoice = 0.85;

    /// <summary>A piece in the making takes some 200 MB, so only half of the cores make music at once.</summary>
    static readonly SemaphoreSlim Seats = new(Math.Max(1, Environment.ProcessorCount / 2));

    readonly SoundTexts _texts;
    readonly Kitchen _kitchen;
    readonly Band _band;
    readonly Patterns _patterns;
    readonly Voices _voices;
    readonly ConcurrentDictionary<string, Lazy<Pressing>> _pieces = [];
    readonly ConcurrentDictionary<(int Character, string Mood, string Text), Lazy<Pressing>> _sentences = [];

    public Studio(SoundTexts texts)
    {
        _texts = texts;
        var patches = texts.Patches();
        _kitchen = new Kitchen(patches);
        _band = new Band(patches, texts.Drums(), _kitchen);
        _patterns = texts.Patterns();
        _voices = texts.Voices();
    }

    /// <summary>A piece that several cues play is recorded once.</summary>
    public Pressing Piece(string name) => _pieces.GetOrAdd(name, _ => new(() =>
    {
        Seats.Wait();
        try
        {
            return Press.Code(Perform(name).Recording);
        }
        finally
        {
            Seats.Release();
        }
    })).Value;

    /// <param name="parts">takes each part of the mix</param>
    public (Score Score, Performance Performance, Recording Recording) Perform(string name, IDictionary<string, Track>? parts = null)
    {
        var score = _texts.Score(name);
        var performance = new Player(score, _patterns).Play();
        return (score, performance, new Recording(_band.Record(score, performance, parts), score.Loops ? performance.LoopStart : -1));
    }

    public Recording Effect(Recipe effect)
    {
        var track = _kitchen.Cook(effect);
        // "loud" sets an effect off against the others: a tap whispers, a rare card does not.
        track.Scale(Track.Gain(EffectLoudness + effect.Settings.Number("loud") - Loudness.Peak(track)));
        Master.Limit(track, HighestEffect);
        return new Recording(track, -1);
    }

    /// <summary>The same sentence is spoken once, whichever sheets it is on.</summary>
    public Pressing Say(VoiceLine line) => _sentences.GetOrAdd((line.Character, line.Mood, line.Text), _ => new(() => Press.Code(Line(line)))).Value;

    public Recording Line(VoiceLine line)
    {
        if (!_voices.Speakers.TryGetValue(line.Character, out var speaker))
            throw new ContentException($"{line.Cue}: character {line.Character} stands not in voices.txt");
        if (!_voices.Moods.TryGetValue(line.Mood, out var mood)) throw new ContentException($"{line.Cue}: no mood '{line.Mood}' in voices.txt");
        var (samples, mouth) = new Talker(_voices).Speak(line.Text, speaker, mood);
        var track = new Track(samples.Length);
        track.Add(samples, 1, 0);
        track.Scale(Track.Gain(VoiceLoudness - Loudness.Of(track)));
        Master.Limit(track, HighestVoice);
        return new Recording(track, -1, mouth.Moments);
    }
}
