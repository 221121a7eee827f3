using System.Numerics;

namespace Pelso.Engine.Interface;

/// <summary>Chooses the scale at which a canvas of a reference size covers the screen.</summary>
public class CanvasScaler : Component
{
    [Field] Vector2 _reference = new(1334, 750);
    /// <summary>0 keeps the reference width, 1 its height; between them the scales are blended.</summary>
    [Field] float _match;

    public Vector2 ReferenceResolution => _reference;

    public float MatchWidthOrHeight
    {
        get => _match;
        set
        {
            _match = value;
            Apply();
        }
    }

    protected override void OnEnabled() => Apply();

    void Apply()
    {
        if (GetComponent<Canvas>() is not { } canvas) return;
        var scale = Screen.Size / _reference;
        canvas.ScaleFactor = MathF.Pow(scale.X, 1 - _match) * MathF.Pow(scale.Y, _match);
    }
}
