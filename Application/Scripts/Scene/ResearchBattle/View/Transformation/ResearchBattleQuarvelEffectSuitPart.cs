using System.Numerics;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Shows a figure of light, over which the suit comes from one side.</summary>
public sealed class ResearchBattleQuarvelEffectSuitPart : Component
{
    [Field] Image _image = null!;

    /// <summary>Which of how many pictures, and in which direction the suit comes, in degrees from the right towards the lower edge.</summary>
    [Field] int _row;
    [Field] float _rows = 1, _way;

    /// <summary>The light is painted as well, small below the pictures.</summary>
    [Field] bool _hasBody;

    public SKImage Picture => _image.Sprite!.Texture;

    /// <summary>From -1, when all is light, to 1, set by the timeline.</summary>
    public float Progress
    {
        get;
        set
        {
            field = value;
            _image.Material!.SetFloat("_Position", value);
        }
    }

    public void SetSuit(Sprite pictures, SKColor glow)
    {
        var (sin, cos) = MathF.SinCos(_way * MathF.PI / 180);
        _image.Sprite = pictures;
        _image.Material!.SetFloat("_Row", _row);
        _image.Material.SetFloat("_Rows", _rows);
        _image.Material.SetFloat("_Body", _hasBody ? 1 : 0);
        _image.Material.SetVector("_Way", new Vector4(cos, sin, 0, 0));
        _image.Material.SetColor("_Color", glow);
        Progress = -1;
    }
}
