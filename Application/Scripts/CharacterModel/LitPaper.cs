namespace Pelso.Live2D;

/// <summary>A white button that takes the colour of the place, so that at night it doesn't outshine the hero's face.</summary>
public sealed class LitPaper : Component
{
    Image _image = null!;

    protected override void OnCreated() => _image = Object.GetComponent<Image>() ?? throw new InvalidOperationException($"{Object.Path} is no paper");

    protected override void OnUpdate()
    {
        var paper = LitPlace.Light.Paper * 255;
        _image.Color = new((byte)paper.X, (byte)paper.Y, (byte)paper.Z, _image.Color.Alpha);
    }
}
