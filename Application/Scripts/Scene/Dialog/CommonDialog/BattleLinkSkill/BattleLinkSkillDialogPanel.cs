/*
 * Shows a link skill's name, detail and faces. The faces come from the data's Sprites, which must
 * be filled before Set is called.
 */
namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>A link skill with the faces of its heroes.</summary>
public class BattleLinkSkillDialogPanel : Component
{
    [Field] Text _textSkillName = null!, _textSkillInfo = null!;
    [Field] IconSdLinkSkillView[] _iconSdLinkSkillViews = [];

    public virtual void Set(BattleLinkSkillDialogData data)
    {
        (_textSkillName.Value, _textSkillInfo.Value) = (data.SkillName, EffectText.OnPaper(data.SkillDetail));
        // Icons without a face are hidden and given null: with four icons and two faces, icons 2
        // and 3 are switched off.
        foreach (var (i, icon) in _iconSdLinkSkillViews.Index())
        {
            icon.Object.SetActive(i < data.Sprites.Count);
            icon.SetIconSdLinkSkill(data.Sprites.ElementAtOrDefault(i));
        }
    }
}
