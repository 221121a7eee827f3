/*
 * Writes sample rigs to bytes, reads them back and checks that the result behaves like the rig it
 * came from. Sameness is judged by playing: the cues told, the place of a node and the colours at
 * many points. The other tests take the atlas pixels away between two looks, and hand in bytes
 * that are foreign or cut short.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Engine.Tests.Rigs;

public sealed class RigFileTests
{
    [Fact]
    public void A_rig_that_was_written_and_read_moves_and_looks_the_same()
    {
        // Origin and scale are set to odd values, so that a file that loses them gives another
        // picture.
        var rig = SampleRig.Make(SampleRig.Clip("raise", 1, [(SampleRig.Raise, 0, 90)], ("top", .5f))) with { Origin = new(5, -5), Scale = .5f };
        var read = RigFile.Read(Write(rig));
        var pictures = new[] { rig, read }.Select(one =>
        {
            using var player = new RigPlayer(one);
            var cues = new List<string>();
            player.Play(0, "raise", false)!.Passed += (_, cue) => cues.Add(cue.Name);
            // Goes past the cue at .5, so the cues are compared as well.
            player.Advance(.7f);
            player[SampleRig.Wide] = .5f;
            player.Solve(1 / 30f);
            player.Solve(1 / 30f);
            // Looks at a grid of 20 by 20 points, 4 apart, from -40 to 36 both ways.
            return (string.Join(' ', cues), player.Place(3),
                string.Join(' ', Enumerable.Range(0, 400).Select(i => player.At(i % 20 * 4 - 40, i / 20 * 4 - 40))));
        }).ToArray();

        Assert.Equal(pictures[0], pictures[1]);
        // Two empty pictures would be equal too, so some opaque red must be among the points.
        Assert.Contains("#ffff0000", pictures[0].Item3);
    }

    [Fact]
    public void A_figure_looks_the_same_after_its_pixels_were_taken_away()
    {
        var rig = RigFile.Read(Write(SampleRig.Make()));
        using var early = new RigPlayer(rig);
        using var late = new RigPlayer(rig);
        var colour = Look(early);
        Pixels.Release(rig.Atlas);

        // One player has drawn before the release and the other has not; both must still come to
        // the same red.
        Assert.Equal((SKColors.Red, colour, colour), (colour, Look(early), Look(late)));

        static SKColor Look(RigPlayer player)
        {
            player.Solve(0);
            return player.At(5, 5);
        }
    }

    [Fact]
    public void Foreign_and_torn_files_are_refused()
    {
        var data = Write(SampleRig.Make());
        Assert.Throws<InvalidDataException>(() => RigFile.Read([1, 2, 3, 4, 5, 6, 7, 8]));
        // Any kind of IOException will do here, such as the one for a stream that ends too early.
        Assert.ThrowsAny<IOException>(() => RigFile.Read(data[..(data.Length / 3)]));
        Assert.Throws<InvalidDataException>(() => RigFile.Read(data[..^40]));
    }

    static byte[] Write(Rig rig)
    {
        using var png = rig.Atlas.Encode(SKEncodedImageFormat.Png, 100);
        return RigFile.Write(rig, png.AsSpan());
    }
}
