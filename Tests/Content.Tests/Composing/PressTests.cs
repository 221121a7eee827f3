/*
 * Records a piece, codes it, binds it into a sheet on disk and plays it back through the mixer, to
 * show that what is heard follows the recording over the loop's seam. The sheet is read from the
 * temporary folder and entered in the static SoundSheets, so Dispose clears those entries before
 * it deletes the folder.
 */
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Packing;
using Pelso.ContentBuild.Composing.Synthesis;
using Pelso.Engine.Sound;

namespace Pelso.Content.Tests.Composing;

public sealed class PressTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("press").FullName;

    public void Dispose()
    {
        SoundSheets.Clear();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void What_is_played_is_what_was_recorded_also_across_the_seam_of_a_loop()
    {
        var recording = new Studio(new SoundTexts(Checkout.Find())).Perform("hero-utane").Recording;
        // The short cut goes first, so that the piece does not begin at the start of the waves. A
        // loop start of -1 marks the cut as not looping.
        var (table, waves) = Press.Bind([("first", Press.Code(new(recording.Track.Cut(0, 30000), -1))), ("piece", Press.Code(recording))]);
        File.WriteAllBytes(Path.Combine(_folder, "a.acb"), table);
        File.WriteAllBytes(Path.Combine(_folder, "a.awb"), waves);
        var sheet = SoundSheets.Add(Path.Combine(_folder, "a"), Path.Combine(_folder, "a.acb"), "")!;

        var track = recording.Track;
        const int before = Track.Rate;
        var mixer = new Mixer();
        // Playing starts one second before the end. The buffer holds two seconds of stereo, so the
        // seam falls at its middle, frame `before`.
        mixer.Play(sheet, sheet.Bank.Find("piece")!, new(1, Start: TimeSpan.FromSeconds((double)(track.Length - before) / Track.Rate)));
        var played = new float[before * 4];
        mixer.Mix(played);

        double same = 0, other = 0;
        for (var i = 0; i < before * 2; i++)
        {
            // Up to the seam this is the track's last second; from there on the samples that
            // follow LoopStart.
            var recorded = track.Left[i < before ? track.Length - before + i : recording.LoopStart + i - before];
            same += recorded * recorded;
            other += Math.Pow(recorded - played[i * 2], 2);
            // The coder bends the wave a little everywhere; a seam would stick out.
            if (Math.Abs(i - before) < 200) Assert.InRange(Math.Abs(recorded - played[i * 2]), 0, 0.1);
        }
        // Signal to error in decibels: 10 means that the recording has at least ten times the
        // energy of the error.
        Assert.InRange(10 * Math.Log10(same / other), 10, 100);
    }
}
