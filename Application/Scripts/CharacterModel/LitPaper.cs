using System.Numerics;

namespace Pelso.Live2D;

/// <summary>A button that takes the light of the place, so that at night it doesn't outshine the hero's face.</summary>
public sealed class LitPaper : Component
{
    /// <summary>How much of that light falls on it.</summary>
    [Field] float _share = 1;

    Image _image = null!;
    SKColor _own;

    protected override void OnCreated()
    {
        _image = Object.GetComponent<Image>() ?? throw new InvalidOperationException($"{Object.Path} is no paper");
        _own = _image.Color;
    }

    protected override void OnUpdate()
    {
        var paper = Vector4.Lerp(Vector4.One, LitPlace.Light.Paper, _share);
        _image.Color = new((byte)(_own.Red * paper.X), (byte)(_own.Green * paper.Y), (byte)(_own.Blue * paper.Z), _image.Color.Alpha);
    }
}
