using System.Numerics;
using Pelso.Engine.Interface;

namespace Pelso.Engine.Drawing;

/// <summary>
/// The large surfaces of what has been built, but is not shown yet, are painted beside the frames, one after the other, and wait as textures
/// of OpenGL: the frame that first shows them would be late.
/// </summary>
static class Foresight
{
    const float LeastArea = 150_000;
    const int Most = 8, MostWaiting = 1024;

    /// <summary>A film may show its last page only then.</summary>
    const int SoonPictures = 450;

    static readonly Queue<Image> Waiting = [];
    static readonly List<(Task<SKImage> Painting, long Until)> Ready = [];
    static readonly SKSamplingOptions Even = new(SKFilterMode.Linear);
    static float _density = 1;

    public static void Add(Image image)
    {
        if (!Pixels.AreUnpackedAhead || image.ShownSprite?.Surface == null || image.Color == default) return;
        if (Waiting.Count == MostWaiting) Waiting.Dequeue();
        Waiting.Enqueue(image);
    }

    /// <summary>At the beginning of a picture.</summary>
    /// <param name="density">pixels for a unit</param>
    public static void Step(Renderer renderer, float density)
    {
        Ready.RemoveAll(static ready => ready.Until < Renderer.Pictures || ready.Painting is { IsCompletedSuccessfully: true, Result.Handle: 0 });
        if (Ready.Count > 0) Keep(renderer);
        _density = density;
        while (Ready.TrueForAll(static ready => ready.Painting.IsCompleted) && Waiting.TryDequeue(out var image))
            if (image is { IsDestroyed: false, IsActive: false } && image.ShownSprite?.Surface is { } surface) Paint(surface, image.Rect.Size, image.Color);
    }

    public static void Paint(Surface surface, Vector2 size, SKColor color)
    {
        // More would only push each other out.
        if (!Pixels.AreUnpackedAhead || surface.IsSign || size.X * size.Y < LeastArea || Ready.Count >= Most) return;
        var until = Renderer.Pictures + SoonPictures;
        if (surface.PaintBeside(size, color, _density, until) is not { } painting) return;
        painting.Forget("painting ahead");
        Ready.Add((painting, until));
    }

    /// <summary>OpenGL gets what is drawn, and keeps only what was drawn lately: one point of each is enough.</summary>
    static void Keep(Renderer renderer)
    {
        if (!renderer.IsAccelerated) return;
        using var surface = renderer.CreateSurface(new(1, 1));
        foreach (var (painting, _) in Ready)
            if (painting.IsCompletedSuccessfully) surface.Canvas.DrawImage(painting.Result, SKRect.Create(1, 1), Even);
        surface.Flush();
    }
}
