using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Live2D;

/// <summary>The light of the place on a character.</summary>
public sealed partial class Live2dController
{
    /// <summary>With the outline, in units of the picture.</summary>
    const float Rim = 6;

    /// <summary>Not in a panel, on a phone or before a plain ground.</summary>
    [Field] bool _isLit;

    Material? _light;

    public bool IsLit { get => _isLit; set => _isLit = value; }

    void MeetLight()
    {
        var light = _isLit ? LitPlace.Light : PlaceLight.None;
        if (light == PlaceLight.None)
        {
            Image.Light = null;
            return;
        }
        _light ??= Material.Create("HeroLight")!;
        _light.SetVector("_Tint", light.Tint);
        _light.SetVector("_Lamp", light.Lamp);
        _light.SetVector("_Side", new(light.Side * Rim, -Rim / 3, 0, 0));
        Image.Light = _light;
    }
}
