/*
 * Checks how long textures painted ahead are kept if they are never seen. Time passes only by
 * Clock.Advance, and a texture whose handle is 0 has been disposed.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Tests.Drawing;

public sealed class PaintedTexturesTests
{
    [Fact]
    public void What_is_wanted_again_before_it_was_ever_seen_waits_as_long_as_at_first()
    {
        var painted = new PaintedTextures<int>();
        var textures = Enumerable.Range(0, 12).Select(number => painted.Add(number, Paint(), 1, isAhead: true)).ToList();
        // These 200 frames are about 6.7 seconds, long enough for unseen textures to go at the
        // next collection.
        for (var frame = 0; frame < 200; frame++) Clock.Advance(1 / 30.0);

        // Asking for texture 0 starts its wait again, while texture 1 keeps its age.
        painted.Find(0, isAhead: true);
        Garbage.Collect();

        Assert.NotEqual(0, textures[0].Handle);
        Assert.Equal(0, textures[1].Handle);
    }

    [Fact]
    public void What_was_painted_ahead_and_never_seen_makes_room_even_while_no_picture_is_drawn()
    {
        var painted = new PaintedTextures<int>();

        var textures = Enumerable.Range(0, 40).Select(number =>
        {
            for (var frame = 0; frame < 200; frame++) Clock.Advance(1 / 30.0);
            return painted.Add(number, Paint(), 1, isAhead: true);
        }).ToList();

        // No collection is asked for and nothing is drawn here, so adding and the passing of time
        // must suffice.
        Assert.InRange(textures.Count(static texture => texture.Handle != 0), 1, 15);
    }

    static SKImage Paint()
    {
        using var surface = SKSurface.Create(new SKImageInfo(512, 512));
        return surface.Snapshot();
    }
}
