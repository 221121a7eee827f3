/*
 * Shows a link skill by passing its data to the shared link skill panel and adding the characters
 * it needs and its detail text.
 */
using Pelso.Scene.Dialog.BattleLinkSkill;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

public sealed class ClassEventSpecialEffectDialogSkillLink : Component
{
    [Field] BattleLinkSkillDialogPanel _panel = null!;
    [Field] Text _txtConditions = null!, _txtDetail = null!;

    public void Set(ClassEventSpecialEffectDialogLinkSkillData.LinkSkillData data)
    {
        _panel.Set(data.BattleLinkSkillDialogData);
        (_txtConditions.Value, _txtDetail.Value) = (data.Conditions, data.Detail);
    }
}
