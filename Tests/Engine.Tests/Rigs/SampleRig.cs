/*
 * Builds a small rig whose picture can be worked out by hand, and reads its colours back. Make
 * joins nodes, parameters and two squares with the clips from Clip, and Square takes its texture
 * from the two-coloured image of Atlas. At then draws a player of that rig on a fresh surface.
 */
using Pelso.Engine.Rigs;

namespace Pelso.Engine.Tests.Rigs;

/// <summary>A blue square from (-10, -10) to (30, 30), and before it a red one from (0, 0) to (20, 20) on an arm that swings from (10, 0).</summary>
static class SampleRig
{
    /// <summary>
    /// Indices into the Parameters of Make, so both orders have to change together.
    /// </summary>
    public const int Raise = 0, Eye = 1, Hand = 2, Wide = 3;

    public static Rig Make(params RigClip[] clips) => new(Atlas())
    {
        Nodes = [new("root", -1, default), new("arm", 0, new(10, 0)), new("hair", 1, new(10, 20), new RigSpring(new(10, 60), Hang: 0, Wind: 0)),
            new("tip", 2, new(10, 60))],
        Parameters = [new("Raise", -90, 90, 0), new("Eye", 0, 1, 1, Blinks: true), new("Hand", 0, 3, 0, Steps: true), new("Wide", 0, 1, 0)],
        Bends = [new(Raise, 1, RigChannel.Angle, [-90, 90], [-90, 90])],
        Parts = [Square("back", -10, 40, 36, 0), Square("front", 0, 20, 4, 1) with { Switches = [new(Hand, -.5f, 1.5f)] }],
        Morphs = [new(Wide, 1, [0, 1], [null, [default, new(8, 0), new(8, 0), default]])],
        Clips = clips,
    };

    /// <summary>
    /// A move becomes two linear keys, so -90 to 90 over 2 seconds passes 0 after 1 second.
    /// </summary>
    public static RigClip Clip(string name, float length, (int Parameter, float From, float To)[] moves, params (string Name, float Time)[] cues) =>
        new(name, length,
        [.. moves.Select(m => new RigTrack(m.Parameter, -1, default, [new(0, m.From, RigEase.Linear), new(length, m.To, RigEase.Linear)]))],
        [.. cues.Select(c => new RigCue(c.Name, c.Time))]);

    /// <summary>The colour at a place, on white.</summary>
    public static SKColor At(this RigPlayer player, float x, float y)
    {
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        surface.Canvas.Clear(SKColors.White);
        surface.Canvas.Translate(50, 50);
        player.Draw(surface.Canvas);
        using var pixels = surface.PeekPixels();
        // The cast comes before the shift, so -0.5 is cut to 0 and reads column 50. Places from
        // -50 to 49 lie on the surface.
        return pixels.GetPixelColor((int)x + 50, (int)y + 50);
    }

    /// <summary>
    /// The texture spans 20 pixels: 4 gives 4 to 24 in the red half, 36 gives 36 to 56 in the blue.
    /// </summary>
    static RigPart Square(string name, float corner, float size, float texture, ushort node) => new(name,
        [.. new[] { (0, 0), (1, 0), (1, 1), (0, 1) }.Select(c =>
            new RigPoint(new(corner + c.Item1 * size, corner + c.Item2 * size), new(texture + c.Item1 * 20, 4 + c.Item2 * 20), node, node, 0))],
        [0, 1, 2, 0, 2, 3], [0, 1, 2, 3]);

    static SKImage Atlas()
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, 32));
        surface.Canvas.Clear(SKColors.Red);
        using var blue = new SKPaint { Color = SKColors.Blue };
        surface.Canvas.DrawRect(32, 0, 32, 32, blue);
        return surface.Snapshot();
    }
}
