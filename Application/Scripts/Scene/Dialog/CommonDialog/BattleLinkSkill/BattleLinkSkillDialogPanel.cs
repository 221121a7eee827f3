namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>A link skill with the faces of its heroes.</summary>
public sealed class BattleLinkSkillDialogPanel : Component
{
    [Field] Text _textSkillName = null!, _textSkillInfo = null!;
    [Field] IconSdLinkSkillView[] _iconSdLinkSkillViews = [];
    [Field] SceneObject _specialEffect = null!;

    public void Set(BattleLinkSkillDialogData data)
    {
        (_textSkillName.Value, _textSkillInfo.Value) = (data.SkillName, data.SkillDetail);
        _specialEffect.SetActive(data.IsSpecialEffect);
        foreach (var (i, icon) in _iconSdLinkSkillViews.Index())
        {
            icon.Object.SetActive(i < data.Sprites.Count);
            icon.SetIconSdLinkSkill(data.Sprites.ElementAtOrDefault(i));
        }
    }
}
