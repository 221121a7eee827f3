using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The place of a fight. It follows the zooms of the stage, and fades to let the moving backgrounds behind it be seen.</summary>
public sealed class BattleBackground : Component
{
    const string FadingMaterial = "BtlBg01_Front";
    const int BehindFighters = -5, BeforeFighters = 20;

    [Field] SpriteRenderer _scenery = null!;

    /// <summary>To the left and to the right.</summary>
    [Field] SpriteRenderer[] _foreground = [];

    [Field] SceneObject _motes = null!;
    (Vector2 Position, Vector2 Scale) _base, _original;

    /// <param name="isSet">the zoom has ended, and the next one starts from here</param>
    public void SetZoom((Vector2 Shift, Vector2 Growth) zoom, bool isSet)
    {
        var pose = (Position: _base.Position + zoom.Shift, Scale: _base.Scale * (Vector2.One + zoom.Growth));
        (Transform.LocalPosition, Transform.LocalScale) = (new(pose.Position, 0), new(pose.Scale, 1));
        if (isSet) _base = pose;
    }

    /// <summary>For good: the zooms start from this size and return to it.</summary>
    public void SetScaleTimes(float rate)
    {
        _original.Scale *= rate;
        ResetZoom();
    }

    public void ResetZoom()
    {
        _base = _original;
        SetZoom(default, true);
    }

    public void SetMaterialAlpha(float alpha)
    {
        var opacity = (byte)MathF.Round(255 * Math.Clamp(alpha, 0, 1));
        if (_scenery.Material is { } material && material.Name.Contains(FadingMaterial)) material.Color = material.Color.WithAlpha(opacity);
        // It will come back, and its pictures would have to be unpacked again then.
        if (_scenery.Enabled && opacity == 0) PreparePictures();
        _scenery.Enabled = opacity > 0;
        foreach (var side in _foreground) side.Color = side.Color.WithAlpha(opacity);
    }

    public void PreparePictures()
    {
        foreach (var layer in new[] { _scenery, _foreground[0] }) Pixels.Prepare(layer.Sprite!.Texture);
    }

    /// <summary>Of the light that falls on it. Nothing sparkles where that is dim.</summary>
    public void SetLight(SKColor light)
    {
        _scenery.Color = light;
        foreach (var side in _foreground) side.Color = light.WithAlpha(side.Color.Alpha);
        _motes.SetActive(light == SKColors.White);
    }

    protected override void OnCreated()
    {
        _base = _original = StagingMoves.PoseOf(Transform);
        _scenery.SortingOrder = BehindFighters;
        foreach (var side in _foreground) side.SortingOrder = BeforeFighters;
    }
}
