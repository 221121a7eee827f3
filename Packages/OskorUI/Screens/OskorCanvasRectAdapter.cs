/*
 * Copies the size of the target canvas, less the two offsets, into its own rectangle. It does so
 * at the start, on each later enabling, and whenever the canvas's OskorCanvasScaler raises
 * executeEventsWhenChangesScale. Without a canvas the size stays as it is.
 */
using OskorUI.Utility;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>Keeps its rectangle as large as the root canvas, less fixed margins.</summary>
public sealed class OskorCanvasRectAdapter : Component
{
    [Field(Optional = true)] Canvas? _targetCanvas;
    [Field] int _horizontalOffset;
    [Field] int _verticalOffset;

    /// <summary>
    /// Kept from the start, so that OnDestroyed unsubscribes from the very scaler to which OnStart
    /// subscribed.
    /// </summary>
    OskorCanvasScaler? _scaler;

    public Canvas? targetCanvas => _targetCanvas ??= HandyToolForUGUI.SearchForRootCanvas(Transform.Parent);
    public int horizontalOffset { get => _horizontalOffset; set => _horizontalOffset = value; }
    public int verticalOffset { get => _verticalOffset; set => _verticalOffset = value; }
    public bool hasCalledStartMethod { get; private set; }

    public void AdaptToCanvasSize()
    {
        if (targetCanvas is { } canvas) Rect.SizeDelta = canvas.Rect.SizeDelta - new System.Numerics.Vector2(_horizontalOffset, _verticalOffset);
    }

    protected override void OnStart()
    {
        AdaptToCanvasSize();
        _scaler = targetCanvas?.GetComponent<OskorCanvasScaler>();
        if (_scaler != null) _scaler.executeEventsWhenChangesScale += AdaptToCanvasSize;
        hasCalledStartMethod = true;
    }

    protected override void OnEnabled()
    {
        // An enabling before OnStart is left out, as OnStart adapts the size itself.
        if (hasCalledStartMethod) AdaptToCanvasSize();
    }

    protected override void OnDestroyed()
    {
        if (_scaler != null) _scaler.executeEventsWhenChangesScale -= AdaptToCanvasSize;
    }
}
