using Pelso.Engine.Animation;

namespace Pelso.CommonComponent;

/// <summary>A short effect on a battle deck, which plays whenever it appears.</summary>
public sealed class BattleDeckPlayEffect : Component
{
    [Field] int _skillType;
    [Field] Animator _animator = null!;
    [Field] Text _text = null!;

    string? _displayText;

    public int SkillType => _skillType;

    /// <summary>Takes the template's words as the form for <see cref="SetNum"/>.</summary>
    public void SetText() => _displayText = _text.Value;

    public void SetNum(int value) => _text.Value = string.Format(_displayText ??= _text.Value, value);
    public void Deactive() => Object.SetActive(false);

    /// <summary>To be called each frame: shows it, and tells whether it has played through.</summary>
    public bool Play()
    {
        if (Object.ActiveSelf) return _animator.GetState().Time >= 1;
        Object.SetActive(true);
        return false;
    }
}
