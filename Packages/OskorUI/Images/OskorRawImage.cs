using System.Numerics;
using OskorUI.Utility;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>A background that can grow with its screen.</summary>
public interface IScalerForExtremelyWideScreenAsBackground
{
    bool doScalingForExtremelyWideScreenAsBackground { get; set; }
    void ScaleForExtremelyWideScreenAsBackground();
}

/// <summary>A raw texture that covers the whole width of a very wide screen if it serves as background.</summary>
public class OskorRawImage : RawImage, IScalerForExtremelyWideScreenAsBackground
{
    [Field(Word = "originalSize")] Vector2 _originalTextureSize;
    [Field(Word = "background")] bool _doScalingForExtremelyWideScreenAsBackground;

    Canvas? _referringCanvasWhenScalesForExtremelyWideScreenAsBackground;

    public bool doScalingForExtremelyWideScreenAsBackground
    {
        get => _doScalingForExtremelyWideScreenAsBackground;
        set => _doScalingForExtremelyWideScreenAsBackground = value;
    }

    /// <summary>The root canvas that is measured; found when none is set.</summary>
    public Canvas? referringCanvasWhenScalesForExtremelyWideScreenAsBackground
    {
        get => HandyToolForUGUI.KeepRootCanvas(ref _referringCanvasWhenScalesForExtremelyWideScreenAsBackground, Transform);
        set => _referringCanvasWhenScalesForExtremelyWideScreenAsBackground = value;
    }

    /// <summary>Widens a picture that is narrower than the canvas, keeping its aspect. The depth is flat.</summary>
    public static Vector3 CalculateScale(Vector2 sizeYouWantToLook, Vector2 sizeDeltaInRectTransform, Vector2? canvasSizeDelta)
    {
        var look = sizeYouWantToLook;
        if (look.X < 1 || look.Y < 1) return Vector3.One;
        if (canvasSizeDelta is { } canvas && look.X < canvas.X) look *= canvas.X / look.X;
        return new(look / sizeDeltaInRectTransform, 0);
    }

    public virtual void ScaleForExtremelyWideScreenAsBackground()
    {
        if (!_doScalingForExtremelyWideScreenAsBackground || referringCanvasWhenScalesForExtremelyWideScreenAsBackground is not { } canvas) return;
        Transform.LocalScale = CalculateScale(Rect.Size, Rect.Size, canvas.Rect.Size);
    }

    public void ChangeRectSizeToOriginalTextureOne()
    {
        if (Texture != null) Rect.SetSize(_originalTextureSize);
    }

    protected override void OnStart() => ScaleForExtremelyWideScreenAsBackground();
}
