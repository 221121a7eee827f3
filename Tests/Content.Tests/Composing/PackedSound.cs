using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Synthesis;
using Pelso.ContentBuild.Packing;
using Pelso.Engine.Sound;

namespace Pelso.Content.Tests.Composing;

/// <summary>The measures of one cue of the pack, as the game's mixer plays it.</summary>
/// <param name="Loudness">of an effect its loudest moment, else of the whole</param>
/// <param name="Seam">the sharpest bend of the wave where the loop closes, against those around it</param>
/// <param name="MouthFits">the share of its time in which the mouth is open to a sound or shut to a silence</param>
sealed record PackedSound(Cue Cue, double Loudness, double Peak, double End, double Seam, double MouthFits)
{
    /// <summary>Played so softly that the mixer bends no peak.</summary>
    const float Volume = .5f;

    const int Around = Track.Rate / 4, Seams = Track.Rate / 500, Moment = Track.Rate / Cue.MouthRate;

    static readonly Lazy<PackedSound[]> _all = new(() => [.. Sheets().SelectMany(sheet => sheet.Bank.Cues, (sheet, cue) => (sheet, cue))
        .DistinctBy(sound => sound.cue.Name).AsParallel().Select(sound => Hear(sound.sheet, sound.cue))]);

    public static PackedSound[] All => _all.Value;

    public double Seconds => (double)Cue.Length / Track.Rate;

    public override string ToString() => Cue.Name;

    static SoundSheet[] Sheets()
    {
        var files = new ContentSources(Checkout.Find(), new MakerCache(MakerCache.UserFolder)).MadeBy(new Composer());
        return [.. files.Chunk(2).ToArray().AsParallel()
            .Select(pair => new SoundSheet(pair[0].Path, SoundBank.Read(new MemoryStream(pair[0].Read())), pair[1].Read()))];
    }

    static PackedSound Hear(SoundSheet sheet, Cue cue)
    {
        var mixer = new Mixer();
        mixer.Play(sheet, cue, new(Volume));
        var track = new Track(cue.Length + (cue.Loops ? Around : 0));
        var played = new float[track.Length * 2];
        mixer.Mix(played);
        for (var i = 0; i < track.Length; i++) (track.Left[i], track.Right[i]) = (played[i * 2] / Volume, played[i * 2 + 1] / Volume);

        var isEffect = cue.Mouth.Length == 0 && !cue.Name.StartsWith("Sound02");
        return new(cue, isEffect ? ContentBuild.Composing.Measuring.Loudness.Peak(track) : ContentBuild.Composing.Measuring.Loudness.Of(track), track.Peak(),
            Math.Abs(track.Left[^1]),
            cue.Loops ? Math.Max(SeamOf(track.Left, cue.Length), SeamOf(track.Right, cue.Length)) : 0,
            Enumerable.Range(0, cue.Mouth.Length / 2).Select(i => Sounds(i) == cue.Mouth[i * 2 + 1] > 0 ? 1.0 : 0).DefaultIfEmpty().Average());

        bool Sounds(int moment) => track.Left.Skip(moment * Moment).Take(Moment).Any(sample => Math.Abs(sample) > .02);
    }

    static double SeamOf(float[] side, int seam)
    {
        return Sharpest(seam - 8, seam + 8) / Math.Max(Sharpest(seam - Around, seam - Seams), Sharpest(seam + Seams, seam + Around - 1));

        double Sharpest(int from, int to) => Enumerable.Range(from, to - from).Max(i => Math.Abs(side[i - 1] - 2 * side[i] + side[i + 1]));
    }
}
