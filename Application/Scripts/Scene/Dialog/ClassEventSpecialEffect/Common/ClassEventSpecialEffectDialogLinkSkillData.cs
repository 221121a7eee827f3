/*
 * Holds what the skill tab shows: link skills, chaos skills and the event's logo. Entries wrap the
 * event's effect models and build most of their texts on reading, so they need no refresh. Sprites
 * stay null until someone assigns them, and the teaching cards are added one by one after the
 * skill.
 */
using Pelso.Scene.Dialog.BattleLinkSkill;
using static Pelso.Scene.Dialog.ClassEventSpecialEffect.ClassEventSpecialEffectDialogCommon;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>The link skills and chaos skills that the event raises.</summary>
public sealed class ClassEventSpecialEffectDialogLinkSkillData
{
    public List<LinkSkillData> LinkSkillDatas { get; } = [];
    public List<EventBattleSkill> EventBattleSkills { get; } = [];
    public Sprite? EventLogo { get; set; }

    public void AddLinkSkillData(EventSpecialEffectBattleLinkSkillModel effect) => LinkSkillDatas.Add(new(effect));

    /// <summary>
    /// Returns the new entry so that the caller can go on to give it cards and sprites.
    /// </summary>
    public EventBattleSkill AddBattleSkillData(EventSpecialEffectChaoskillModel effect)
    {
        EventBattleSkills.Add(new(effect));
        return EventBattleSkills[^1];
    }

    public sealed class LinkSkillData(EventSpecialEffectBattleLinkSkillModel effect)
    {
        public BattleLinkSkillDialogData BattleLinkSkillDialogData { get; } = new(effect);
        public string Detail => StringCategory.UIEvent.Text("LinkSkill_After", effect.BattleLinkSkillModel!.GetSkillDetail());

        /// <summary>
        /// The key follows the number of characters: three give LinkSkill_Chr03, whose places are
        /// filled with the three names in order.
        /// </summary>
        public string Conditions => string.Format(GetUIEventString($"LinkSkill_Chr{BattleLinkSkillDialogData.CharaModels.Count:D2}"),
            BattleLinkSkillDialogData.CharaModels.Select(static chara => (object)chara.CharaName).ToArray());
    }

    public sealed class EventBattleSkill(EventSpecialEffectChaoskillModel effect)
    {
        public ChaoskillModel ChaoskillModel => effect.ChaoskillModel!;
        public string SkillName => StringCategory.UIEvent.Text("BattleSkillName", ChaoskillModel.SkillName);
        /// <summary>
        /// Level 1 with the event's effect; SkillDefaultValue is the same level without it, for
        /// comparison.
        /// </summary>
        public string SkillInfo => StringCategory.UIEvent.Text("BattleSkill_Lv01", ChaoskillModel.GetSkillDetailWithEventEffect(1, (int)effect.EventId));
        public string SkillDefaultValue => StringCategory.UIEvent.Text("BattleSkill_After", ChaoskillModel.GetSkillDetail(1).ReplaceLineEndings(""));
        public Sprite? Frame { get; set; }
        public Sprite? Icon { get; set; }

        /// <summary>The cards whose episodes teach it, whether owned or not.</summary>
        public List<ClassEventSpecialEffectDialogDetailData.CardData> CardModels { get; } = [];

        /// <summary>
        /// A card may teach the skill in more than one episode, so a CardId already listed is
        /// passed over and the first entry keeps its place.
        /// </summary>
        public void AddCardModel(CardModel card)
        {
            if (!CardModels.Exists(listed => listed.CardModel.CardId == card.CardId)) CardModels.Add(new(card));
        }
    }
}
