using Pelso.Engine.Drawing;

namespace Pelso.Scene.Adv;

public sealed class AdvBg : AdvPicture
{
    const float Focusing = .4f, Dimming = .3f;

    static readonly SKColor _dusk = new(0x6A, 0x5F, 0xB0);

    /// <summary>None on a phone.</summary>
    [Field(Optional = true)] BlurredImage? _haze;

    Material? _material;
    float _softness;

    /// <summary>Out of focus and dimmed behind a crowd, which would cut its painted words in pieces.</summary>
    public bool IsSoft { get; set; }

    public void SaveMaterial() => _material = image.Material;

    public void RemoveMaterial() => image.Material = null;

    /// <summary>The one that was saved.</summary>
    public void SetMaterial() => image.Material = _material;

    protected override void OnLateUpdate()
    {
        if (_haze == null) return;
        _softness = Math.Clamp(_softness + (IsSoft ? 1 : -1) * Clock.Delta / Focusing, 0, 1);
        _haze.Enabled = _softness > 0 && image.Material == null;
        if (!_haze.Enabled) return;
        _haze.Sharp = image.Sprite;
        _haze.Color = image.Color.Mix(_dusk, Dimming).WithAlpha((byte)(image.Color.Alpha * _softness));
    }
}
