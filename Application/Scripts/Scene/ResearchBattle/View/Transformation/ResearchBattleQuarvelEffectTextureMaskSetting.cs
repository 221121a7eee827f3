namespace Pelso.Scene.ResearchBattle;

/// <summary>Uncovers the hero's words from the left, line after line.</summary>
public sealed class ResearchBattleQuarvelEffectTextureMaskSetting : Component
{
    [Field] RectTransform[] _masks = null!;
    [Field] Text[] _lines = null!;
    int _count;

    /// <summary>From 0 to 1, set by the timeline.</summary>
    public float Progress
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < _count; i++) _masks[i].SizeDelta = _masks[i].SizeDelta with { X = Rect.Size.X * Math.Clamp(value * _count - i, 0, 1) };
        }
    }

    /// <summary>Lines for which there is no mask join the last one. The lowest line always lies at the same height.</summary>
    public void SetMaskTexture(string text, SKColor shadow)
    {
        var lines = text.ReplaceLineEndings("\n").Split('\n', _lines.Length);
        _count = lines.Length;
        for (var i = 0; i < _lines.Length; i++)
        {
            _masks[i].Object.SetActive(i < _count);
            if (i >= _count) continue;
            (_lines[i].Value, _lines[i].Outline, _lines[i].Shadow) = (lines[i].Replace("\n", ""), shadow, shadow.WithAlpha(120));
            _masks[i].AnchoredPosition = new(0, (_count - 1 - i) * _masks[i].Size.Y);
        }
    }
}
