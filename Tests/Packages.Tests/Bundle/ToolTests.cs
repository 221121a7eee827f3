/*
 * Checks the small helpers of the bundle runtime: the 64-bit checksum, the 32 flags of Bit32 and
 * the token sources that end with a scene object.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Pelso.Engine;

namespace Pelso.Packages.Tests.Bundle;

public sealed class ToolTests
{
    /// <summary>
    /// The values are those of FNV-1, which multiplies before it XORs; FNV-1a differs for all but
    /// the empty text.
    /// </summary>
    [Theory]
    [InlineData("", 0xcbf29ce484222325)]
    [InlineData("a", 0xaf63bd4c8601b7be)]
    [InlineData("foobar", 0x340d8765a4dda9c2)]
    public void Checksums_are_those_published(string text, ulong hash)
    {
        var bytes = System.Text.Encoding.UTF8.GetBytes(text);
        // The stream has an extra byte in front and is read from offset 1, so both ways must give
        // one hash.
        Assert.Equal((hash, hash), (HashCalculator.GetFnv64(bytes), HashCalculator.GetFnv64(new MemoryStream([0, .. bytes]), 1)));
    }

    [Fact]
    public void Flags_end_at_the_thirty_second()
    {
        // int.MinValue has only its highest bit set, number 31.
        Assert.Equal((true, false), (new Bit32(int.MinValue)[31], new Bit32(int.MinValue)[30]));
        Assert.Throws<ArgumentOutOfRangeException>(() => Bit32.BitShift(32));
        Assert.Throws<ArgumentOutOfRangeException>(() => Bit32.BitShift(-1));
    }

    [Fact]
    public void A_source_ends_with_its_object_or_its_tokens()
    {
        using var frames = new GameFrames();
        using var other = new CancellationTokenSource();
        var holder = new SceneObject("holder");
        var own = CancellationTokenSourceOnDestroyGenerator.CreateCancellationTokenSourceOnDestroy(holder).Token;
        var linked = CancellationTokenSourceOnDestroyGenerator.CreateLinkedTokenSourceOnDestroy(holder, other.Token).Token;
        other.Cancel();
        // Cancelling the other token ends the linked source alone.
        Assert.Equal((false, true), (own.IsCancellationRequested, linked.IsCancellationRequested));
        holder.Destroy();
        frames.Run(() => own.IsCancellationRequested);
    }
}
