/*
 * Places an element by setting both its anchors to one point, given as a fraction of the safe area
 * or of the whole parent. Reposition turns the chosen position into that point, maps it into the
 * safe area unless that is ignored, and then sets the scale. The scale falls below or rises above
 * 1 only when the root canvas has an OskorCanvasScaler and NeedToScaleTransformForSafeArea agrees.
 * SetAnchor only stores the choice, so Reposition has to follow it.
 */
using System.Numerics;
using OskorUI.Utility;
using Pelso.Engine;

namespace OskorUI;

/// <summary>Pins its element to a place of the part of the screen that no notch covers.</summary>
public sealed class OskorAnchor : Component
{
    [Field] bool _ignoreSafeArea;
    [Field(Word = "position")] AnchorPositionType _anchorPosition;

    public enum AnchorPositionType { Center, Top, Bottom, Left, Right, LeftTop, RightTop, LeftBottom, RightBottom }

    public static int screenWidthForManagingAnchor => Screen.Width;
    public static int screenHeightForManagingAnchor => Screen.Height;

    public bool ignoreSafeArea => _ignoreSafeArea;

    /// <summary>In pixels from the lower left corner.</summary>
    public static Area GetSafeArea() => Screen.SafeArea;

    public static void CalculateAnchorMinMaxConsideringSafeArea(
        Vector2 anchorMin, Vector2 anchorMax, out Vector2 anchorMinAsOutput, out Vector2 anchorMaxAsOutput) =>
        CalculateAnchorMinMaxConsideringSafeArea(anchorMin, anchorMax, GetSafeArea(), out anchorMinAsOutput, out anchorMaxAsOutput);

    public static void CalculateAnchorMinMaxConsideringSafeArea(
        Vector2 anchorMin, Vector2 anchorMax, Area safeArea, out Vector2 anchorMinAsOutput, out Vector2 anchorMaxAsOutput)
    {
        // Both become fractions of the screen. On a screen 2000 wide with a safe area from 100 to
        // 1900, the corner is .05 and the span .9, so the anchors 0, .5 and 1 become .05, .5 and
        // .95.
        var corner = safeArea.Min / Screen.Size;
        var span = safeArea.Size / Screen.Size;
        anchorMinAsOutput = corner + anchorMin * span;
        anchorMaxAsOutput = corner + anchorMax * span;
    }

    public static Vector2 GetPositionFromAnchorPositionType(AnchorPositionType type) => type switch
    {
        AnchorPositionType.Top => new(.5f, 1),
        AnchorPositionType.Bottom => new(.5f, 0),
        AnchorPositionType.Left => new(0, .5f),
        AnchorPositionType.Right => new(1, .5f),
        AnchorPositionType.LeftTop => new(0, 1),
        AnchorPositionType.RightTop => new(1, 1),
        AnchorPositionType.LeftBottom => new(0, 0),
        AnchorPositionType.RightBottom => new(1, 0),
        _ => new(.5f, .5f),
    };

    /// <summary>Less than a pixel on either axis counts as none.</summary>
    public static bool HasSafeArea(float width, float height) => width <= Screen.Width - 1 && height <= Screen.Height - 1;

    /// <summary>
    /// Without a scaler or a safe area nothing is scaled. On a 2000 by 1000 screen with a reference
    /// height of 750 and a width limit of 1720, a safe area of 1620 by 900 gives 1500 &lt;= 1548
    /// and is scaled; one of 1440 by 900 gives 1500 &lt;= 1376 and is not.
    /// </summary>
    public static bool NeedToScaleTransformForSafeArea(float width, float height, OskorCanvasScaler? scaler)
    {
        if (scaler == null || !HasSafeArea(width, height)) return false;
        var ratio = OskorCanvasScaler.currentScreenRatio;
        return ratio * scaler.ReferenceResolution.Y <= width / height / ratio * scaler.upperLimitOfWidth;
    }

    /// <summary>Moves nothing before <see cref="Reposition"/>.</summary>
    public void SetAnchor(AnchorPositionType type) => _anchorPosition = type;

    public void Reposition()
    {
        var point = GetPositionFromAnchorPositionType(_anchorPosition);
        // The scale is written in either case, so a call that needs none also undoes that of an
        // earlier call.
        var scale = 1f;
        if (_ignoreSafeArea) Rect.AnchorMin = Rect.AnchorMax = point;
        else
        {
            CalculateAnchorMinMaxConsideringSafeArea(point, point, out var min, out var max);
            (Rect.AnchorMin, Rect.AnchorMax) = (min, max);
            var safe = GetSafeArea().Size;
            var scaler = HandyToolForUGUI.SearchForRootCanvas(Transform.Parent)?.GetComponent<OskorCanvasScaler>();
            if (NeedToScaleTransformForSafeArea(safe.X, safe.Y, scaler)) scale = safe.X / safe.Y / OskorCanvasScaler.currentScreenRatio;
        }
        Transform.LocalScale = new(scale, scale, 1);
    }

    protected override void OnStart()
    {
        // An element that ignores the safe area keeps the anchors and scale it came with until
        // someone calls Reposition.
        if (!_ignoreSafeArea) Reposition();
    }
}
