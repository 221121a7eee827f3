using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Live2D;

/// <summary>The light of the place on a character.</summary>
public sealed partial class Live2dController
{
    /// <summary>With the outline, in units of the picture.</summary>
    const float Rim = 6;

    /// <summary>
    /// A rim needs the whole figure in a picture of its own, which takes half as long again. In a crowd nobody looks for it, and the figures
    /// are only tinted while they are drawn, as are those in the shade.
    /// </summary>
    const int MostRims = 2;

    const float RimFading = .3f, ShadeFading = .25f;

    /// <summary>What is left of the light on those who only listen.</summary>
    static readonly Vector4 _shade = new(.85f, .8f, .81f, 1);

    static (long Frame, int Count, int Before) _lit;

    /// <summary>Not in a panel, on a phone or before a plain ground.</summary>
    [Field] bool _isLit;

    Material? _light;

    /// <summary>How much there is of it, up to 1. Below 0 it waits: who comes rarely comes alone, and the frames of that moment have enough to draw.</summary>
    float _rim = -1;

    /// <summary>How deep in the shade it stands, from 0 to 1.</summary>
    float _depth;

    public bool IsLit { get => _isLit; set => _isLit = value; }

    /// <summary>Stands back while somebody else speaks.</summary>
    public bool IsInShade { get; set; }

    void MeetLight()
    {
        var light = _isLit ? LitPlace.Light.Behind(_shade, FadeShade()) : PlaceLight.None;
        var (figure, veil) = (Model!.Figure, light.Veil);
        if (figure.Tint != veil) figure.Tint = veil;
        if (light.Lamp.W <= 0 || FadeRim() <= 0)
        {
            Image.Light = null;
            return;
        }
        _light ??= Material.Create("HeroLight")!;
        _light.SetVector("_Lamp", light.Lamp with { W = light.Lamp.W * _rim });
        _light.SetVector("_Side", new(light.Side * Rim, -Rim / 3, 0, 0));
        Image.Light = _light;
    }

    float FadeShade() => _depth = Math.Clamp(_depth + (IsInShade ? 1 : -1) * Clock.Delta / ShadeFading, 0, 1);

    float FadeRim()
    {
        if (_lit.Frame != Clock.Frame) _lit = (Clock.Frame, 0, _lit.Frame == Clock.Frame - 1 ? _lit.Count : 0);
        if (!IsInShade) _lit.Count++;
        // Of somebody who is just appearing the whole picture has to be mixed as well.
        var isShown = !IsInShade && Alpha >= 1 && Math.Max(_lit.Count, _lit.Before) <= MostRims;
        var step = Clock.Delta / RimFading;
        return _rim = Math.Clamp(_rim + (isShown ? step : -step), -1, 1);
    }
}
