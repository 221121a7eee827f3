using System.Numerics;
using OskorUI.Utility;
using Pelso.Engine;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;

namespace OskorExtensions;

/// <summary>
/// The surface on which a movie is shown, around its object. It is sized here; somebody else writes the pictures into its material.
/// </summary>
public sealed class OskorCriMovieRenderer : WorldDrawn
{
    public enum DisplayMode
    {
        /// <summary>Covers the whole canvas; what sticks out is not seen.</summary>
        AutoFullScreen,
        /// <summary>Is seen whole, with bands where the proportions differ.</summary>
        AutoWholeMovie,
        Manual,
    }

    public static readonly Vector2 DefaultMovieAspectRatio = new(16, 9);

    [Field] DisplayMode _displayMode;
    [Field] int _width;
    [Field] int _height;
    [Field] Vector2 _movieAspectRatio = DefaultMovieAspectRatio;

    RenderTexture? _movieMaterial;
    Canvas? _referringCanvasWhenUsingAutoDisplayMode;

    public DisplayMode displayMode => _displayMode;
    public int width => _width;
    public int height => _height;

    /// <summary>Takes effect with the next change of mode or update.</summary>
    public Vector2 movieAspectRatio
    {
        get => _movieAspectRatio;
        set => _movieAspectRatio = Vector2.Max(value, Vector2.Zero);
    }

    /// <summary>Without one there is nothing to see.</summary>
    public RenderTexture? movieMaterial
    {
        get => _movieMaterial;
        set
        {
            _movieMaterial = value;
            World.Touch();
        }
    }

    /// <summary>The root canvas that the automatic modes measure; looked up when it is missing or no root any more.</summary>
    public Canvas? referringCanvasWhenUsingAutoDisplayMode
    {
        get => HandyToolForUGUI.KeepRootCanvas(ref _referringCanvasWhenUsingAutoDisplayMode, Transform);
        set => _referringCanvasWhenUsingAutoDisplayMode = value;
    }

    public void SetDisplayMode(DisplayMode mode)
    {
        switch (mode)
        {
            case DisplayMode.AutoFullScreen: MoveOnToAutoFullScreenMode(true); break;
            case DisplayMode.AutoWholeMovie: MoveOnToAutoWholeMovieMode(true); break;
            case DisplayMode.Manual: MoveOnToManualMode(_width, _height, true); break;
        }
    }

    public void ForceToUpdate() => SetDisplayMode(_displayMode);

    public void MoveOnToAutoFullScreenMode(bool forceToMoveOn) => MoveOnToAutoMode(DisplayMode.AutoFullScreen, forceToMoveOn);

    public void MoveOnToAutoWholeMovieMode(bool forceToMoveOn) => MoveOnToAutoMode(DisplayMode.AutoWholeMovie, forceToMoveOn);

    public void MoveOnToManualMode(int width, int height, bool forceToMoveOn)
    {
        if (!forceToMoveOn && _displayMode == DisplayMode.Manual) return;
        _displayMode = DisplayMode.Manual;
        Resize(width, height);
    }

    public void SetSizeIfCurrentModeIsManual(int width, int height)
    {
        if (_displayMode == DisplayMode.Manual) Resize(width, height);
    }

    protected override void OnStart() => ForceToUpdate();

    protected override void Draw(Pen pen)
    {
        if (_movieMaterial?.Image is not { } picture) return;
        // Both halves of the surface have whole sizes, so an odd one loses a unit.
        var (x, y) = (_width / 2, _height / 2);
        pen.Canvas.DrawImage(picture, new SKRect(-x, -y, x, y), new SKSamplingOptions(SKFilterMode.Linear), pen.Fresh(Color));
    }

    void MoveOnToAutoMode(DisplayMode mode, bool forceToMoveOn)
    {
        if (!forceToMoveOn && _displayMode == mode) return;
        _displayMode = mode;
        var (a, b) = (_movieAspectRatio.X, _movieAspectRatio.Y);
        if (referringCanvasWhenUsingAutoDisplayMode is not { } canvas || a <= 0 || b <= 0) return;
        var size = canvas.Rect.Size;
        var isMovieWider = a / b > size.X / size.Y;
        if (isMovieWider == (mode == DisplayMode.AutoWholeMovie)) Resize((int)size.X, (int)(size.X * b / a));
        else Resize((int)(size.Y * a / b), (int)size.Y);
    }

    void Resize(int width, int height)
    {
        (_width, _height) = (width, height);
        World.Touch();
    }
}
