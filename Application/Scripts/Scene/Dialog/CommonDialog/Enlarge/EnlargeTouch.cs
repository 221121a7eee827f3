/*
 * Turns touches and the wheel into the position and scale of one picture, measured in the world of
 * its layer's camera. FreeCameraTouch picks the gesture by the number of fingers, and the start of
 * a drag and the last pinch distance are kept between frames. A drag that would bare an edge of
 * the screen is refused, while a zoom is carried out and the picture then moved back.
 */
using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;

namespace Pelso.Scene.Dialog;

/// <summary>Lets a picture that fills the screen be dragged, and zoomed by two fingers or the wheel. Its owner calls a handler once a frame.</summary>
public sealed class EnlargeTouch(RectTransform target)
{
    /// <summary>
    /// PinchPerScale is the change in finger distance that adds 1 to the scale. Unmoved is compared
    /// with a squared distance, so it stands for 0.00001 in the world.
    /// </summary>
    const float MinRate = 1, MaxRate = 4, PinchPerScale = 200, ScalePerNotch = .25f, Touching = .001f, Unmoved = 1e-10f;

    readonly Camera _mainCamera = CameraManager.GetCamera(target.Object.Layer)!;
    readonly RectTransform _targetTransform = target;
    Vector2 _startPos, _mouseStartPos;
    float _dist0, _oldDist;

    /// <summary>The picture has been tapped.</summary>
    public Action? TouchEnded { get; set; }

    Vector2 Place
    {
        get => new(_targetTransform.Position.X, _targetTransform.Position.Y);
        set => _targetTransform.Position = new(value, 0);
    }

    (Vector2 Min, Vector2 Max) ScreenCorners => (_mainCamera.ScreenToWorld(Vector2.Zero), _mainCamera.ScreenToWorld(Screen.Size));

    public void FixedCameraTouch()
    {
        // Matches only when there is exactly one touch and it has just ended.
        if (Input.Current.Touches is [{ Phase: TouchPhase.Ended }]) TouchEnded?.Invoke();
    }

    public void FreeCameraTouch()
    {
        switch (Input.Current.Touches)
        {
            case [var finger]: Drag(finger); break;
            case [var first, var second, ..]: Pinch(first, second); break;
            // The wheel counts only while no finger is down. A scroll of 2 adds 0.5 to the scale.
            case [] when Input.Current.Scroll.Y != 0: Zoom(Input.Current.Scroll.Y * ScalePerNotch); break;
        }
    }

    /// <summary>Whether it covers the whole screen.</summary>
    public bool InScreen(RectTransform rect)
    {
        var (picture, screen) = (Corners(rect), ScreenCorners);
        // An edge that lies exactly on the screen's edge still counts as covered.
        return picture.Min.X <= screen.Min.X && picture.Min.Y <= screen.Min.Y && picture.Max.X >= screen.Max.X && picture.Max.Y >= screen.Max.Y;
    }

    /// <summary>Moves it back over an edge of the screen that it has left bare.</summary>
    public void AdjustImagePosition(RectTransform rect)
    {
        var (picture, screen) = (Corners(rect), ScreenCorners);
        // A negative low is a gap at the left or bottom, a positive high one at the right or top.
        var (low, high, place) = (screen.Min - picture.Min, screen.Max - picture.Max, rect.Position);
        // With the screen from -5 to 5 and the picture from -4 to 8, its place is 2 and low is -1,
        // so it moves down by 1 and covers -5 to 7.
        var up = place.Y > 0 && low.Y < 0 ? low.Y : place.Y < 0 && high.Y > 0 ? high.Y : 0;
        // Sideways it moves only if the picture also reaches past the opposite edge, so closing
        // one gap is not tried with a picture that ends inside the screen on both sides.
        var right = place.X > 0 && low.X < 0 && high.X < 0 ? low.X : place.X < 0 && high.X > 0 && low.X > 0 ? high.X : 0;
        rect.Position = place + new Vector3(right, up, 0);
    }

    /// <summary>Lower left and upper right in the world, also of a picture that lies on its side.</summary>
    static (Vector2 Min, Vector2 Max) Corners(RectTransform rect)
    {
        // On a turned picture these two corners can trade places, so the smaller and larger
        // coordinates are sorted out below.
        var (one, other) = (rect.ToWorld(rect.Area.Min), rect.ToWorld(rect.Area.Max));
        return (Vector2.Min(one, other), Vector2.Max(one, other));
    }

    void Drag(Touch finger)
    {
        var point = _mainCamera.ScreenToWorld(finger.Position);
        switch (finger.Phase)
        {
            case TouchPhase.Began:
                (_startPos, _mouseStartPos) = (Place, point);
                break;
            case TouchPhase.Moved:
                var before = Place;
                // Reckoned from the start of the drag and not from the last frame, so after
                // refused moves the picture follows again as soon as the finger is back at a place
                // that fits.
                Place = _startPos + point - _mouseStartPos;
                if (!InScreen(_targetTransform)) Place = before;
                break;
            // Only the distance between start and end counts, so a finger that returns to its
            // starting point also makes a tap.
            case TouchPhase.Ended when Vector2.DistanceSquared(point, _mouseStartPos) < Unmoved:
                TouchEnded?.Invoke();
                break;
        }
    }

    void Pinch(Touch first, Touch second)
    {
        var distance = Vector2.Distance(first.Position, second.Position);
        // The second finger's landing only records the distance, so the zoom does not jump from
        // that of an earlier pinch.
        if (second.Phase == TouchPhase.Began) _dist0 = distance;
        else if (first.Phase != TouchPhase.Moved || second.Phase != TouchPhase.Moved || Math.Min(_dist0, distance) < Touching) return;
        else Zoom((distance - _oldDist) / PinchPerScale);
        // Not reached when a frame is skipped above, so the change is counted once both fingers
        // move again. From 300 to 350 the scale grows by 50 / 200 = 0.25.
        _oldDist = distance;
    }

    void Zoom(float by)
    {
        var before = _targetTransform.LocalScale.X;
        var scale = Math.Clamp(before + by, MinRate, MaxRate);
        _targetTransform.LocalScale = new(scale, scale, 1);
        // Scaling the place too keeps the point of the picture at the world's origin where it is:
        // from scale 2 to 3, an X of 1 becomes 1.5. At the smallest scale the picture goes back to
        // the centre.
        Place = scale == MinRate ? Vector2.Zero : Place * (scale / before);
        // Comes last because it measures the corners with the new scale and place, and shrinking
        // can bare an edge.
        AdjustImagePosition(_targetTransform);
    }
}
