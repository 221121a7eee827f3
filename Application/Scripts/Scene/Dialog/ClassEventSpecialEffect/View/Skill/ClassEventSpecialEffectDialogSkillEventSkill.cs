/*
 * Fills a chaos skill's icon, its texts with and without the event's effect, and the cards that
 * teach it.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>A raised chaos skill above the cards that teach it.</summary>
public sealed class ClassEventSpecialEffectDialogSkillEventSkill : Component
{
    [Field] IconChaoskilView _skillIcon = null!;
    [Field] Template _eventSkillCard = null!;
    [Field] Transform _linkEventSkillCard = null!;
    [Field] Text _txtSkillName = null!, _txtSkillEffect = null!, _txtSkillConditions = null!;

    public void Set(ClassEventSpecialEffectDialogLinkSkillData.EventBattleSkill data)
    {
        _skillIcon.SetIcon(data.Icon);
        _skillIcon.SetFrame(data.Frame);
        (_txtSkillName.Value, _txtSkillEffect.Value, _txtSkillConditions.Value) = (data.SkillName, data.SkillInfo, data.SkillDefaultValue);
        // Cards are appended under the link, so a second Set on the same row would list them
        // twice.
        foreach (var card in data.CardModels) _eventSkillCard.Create(_linkEventSkillCard).GetComponent<ClassEventSpecialEffectDialogEventCard>()!.Set(card);
    }
}
