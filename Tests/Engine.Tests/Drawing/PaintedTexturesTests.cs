using Pelso.Engine.Drawing;

namespace Pelso.Engine.Tests.Drawing;

public sealed class PaintedTexturesTests
{
    [Fact]
    public void What_was_painted_ahead_and_never_seen_makes_room_even_while_no_picture_is_drawn()
    {
        var painted = new PaintedTextures<int>();

        var textures = Enumerable.Range(0, 40).Select(number =>
        {
            for (var frame = 0; frame < 200; frame++) Clock.Advance(1 / 30.0);
            using var surface = SKSurface.Create(new SKImageInfo(512, 512));
            return painted.Add(number, surface.Snapshot(), 1, isAhead: true);
        }).ToList();

        Assert.InRange(textures.Count(static texture => texture.Handle != 0), 1, 15);
    }
}
