/*
 * Chooses which side of the reference resolution the canvas scale follows, by comparing the
 * screen's ratio with the reference ratio. The choice is made on enabling and whenever focus
 * returns, unless the match is fixed. A change of the canvas's rectangle is passed on through
 * executeEventsWhenChangesScale, on which other components can resize themselves.
 */
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>Keeps the reference height on wide screens and the reference width on all others.</summary>
public sealed class OskorCanvasScaler : CanvasScaler
{
    public static readonly float DefaultReferenceResolutionWidth = 1334;
    public static readonly float DefaultReferenceResolutionHeight = 750;
    public static readonly float MatchToWidth = 0;
    public static readonly float MatchToHeight = 1;

    /// <summary>Whether the match stays as the template sets it.</summary>
    [Field] bool isFixedMatchWidthOrHeight;
    [Field] int _upperLimitOfWidth = 1720;
    [Field] int _upperLimitOfHeight = 1000;

    /// <summary>After every change of the canvas's size, in the order of adding.</summary>
    public event Action? executeEventsWhenChangesScale;

    public static int screenWidthForManagingCanvasScaler => Screen.Width;
    public static int screenHeightForManagingCanvasScaler => Screen.Height;
    /// <summary>
    /// The cast comes before the division, which would otherwise cut 1920 / 1080 down to 1.
    /// </summary>
    public static float currentScreenRatio => (float)Screen.Width / Screen.Height;

    public float referenceResolutionRatio => ReferenceResolution.X / ReferenceResolution.Y;
    /// <summary>
    /// Equal ratios count as not wider and so match the width. Against 1334 by 750, about 1.78, a
    /// 2000 by 1000 screen matches the height and a 1024 by 768 one the width.
    /// </summary>
    public bool isMoreWidely => currentScreenRatio > referenceResolutionRatio;
    public int upperLimitOfWidth { get => _upperLimitOfWidth; set => _upperLimitOfWidth = value; }
    public int upperLimitOfHeight { get => _upperLimitOfHeight; set => _upperLimitOfHeight = value; }
    public RectTransform cachedRectTransform => Rect;

    public void SetAppropriateMatchWidthOrHeight()
    {
        if (!isFixedMatchWidthOrHeight) MatchWidthOrHeight = isMoreWidely ? MatchToHeight : MatchToWidth;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetAppropriateMatchWidthOrHeight();
    }

    protected override void OnFocus(bool focused)
    {
        if (focused) SetAppropriateMatchWidthOrHeight();
    }

    protected override void OnRectChanged() => executeEventsWhenChangesScale?.Invoke();
}
