using System.Numerics;
using Pelso.Engine;

namespace OskorUI;

/// <summary>A guide sign with a clear rectangle, round which the veil sets in softly.</summary>
public sealed class RectGuide : GuideSignBase
{
    /// <summary>In pixels from the lower left.</summary>
    [Field] Vector2 _rectCenter;
    [Field] Vector2 _rectSize;
    [Field] float _gradationRadius;

    float _halfWidth, _halfHeight;

    public void MakeTexture(Vector2 rectCenter, Vector2 rectSize, float gradationRadius, SKColor? color = null)
    {
        (_rectCenter, _rectSize, _gradationRadius, Color) = (rectCenter, rectSize, gradationRadius, color ?? Color);
        MakeTexture();
    }

    protected override void preprocessOfMakeTexture() => (_halfWidth, _halfHeight) = ((int)_rectSize.X / 2, (int)_rectSize.Y / 2);

    protected override float determineTransparency(int x, int y) =>
        Vector2.Max(Vector2.Abs(new Vector2(x, y) - _rectCenter) - new Vector2(_halfWidth, _halfHeight), Vector2.Zero).Length() is > 0 and var distance
            ? System.Math.Clamp(distance / _gradationRadius, 0, 1)
            : 0;
}
