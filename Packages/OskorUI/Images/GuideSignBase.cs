using OskorUI.Utility;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>A veil over the whole canvas, in the graphic's colour, that leaves clear what the player is to look at.</summary>
public abstract class GuideSignBase : RawImage
{
    Canvas? _targetCanvas;

    public Canvas? targetCanvas => HandyToolForUGUI.KeepRootCanvas(ref _targetCanvas, Transform);

    public SKSizeI sizeOfTargetCanvas => targetCanvas is { Rect.Size: var size } ? new((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y)) : default;

    protected bool requiredToMakeTexture { get; private set; }

    /// <summary>Asks for every pixel, so it is not for each frame.</summary>
    public void MakeTexture()
    {
        requiredToMakeTexture = false;
        var (width, height) = (sizeOfTargetCanvas.Width, sizeOfTargetCanvas.Height);
        if (width <= 0 || height <= 0) return;
        Rect.SetSize(new(width, height));
        preprocessOfMakeTexture();
        var pixels = new byte[width * height];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                pixels[(height - 1 - y) * width + x] = (byte)(determineTransparency(x, y) * byte.MaxValue + .5f);
        using var last = Texture;
        Texture = SKImage.FromPixelCopy(new(width, height, SKColorType.Alpha8), pixels);
    }

    /// <summary>From 0, clear, to 1, opaque; pixels count from the lower left.</summary>
    protected abstract float determineTransparency(int x, int y);

    protected abstract void preprocessOfMakeTexture();

    protected override void OnStart() => requiredToMakeTexture = Texture == null;

    protected override void OnUpdate()
    {
        if (requiredToMakeTexture) MakeTexture();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Texture?.Dispose();
    }
}
