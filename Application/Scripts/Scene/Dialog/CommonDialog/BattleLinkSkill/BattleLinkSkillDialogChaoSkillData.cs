/*
 * Pairs a stone with its confirmed skills, which are judged against the whole deck and the
 * effective attribute.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.StandardBattle;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>A stone with those of its chaos skills that are in force in its deck.</summary>
public class BattleLinkSkillDialogChaoSkillData(BattleDeckChaostone stone, IReadOnlyList<BattleDeckChaostone> deck, int effectiveAttribute)
{
    public string IconPath => stone.IconPath;
    public BattleDeckChaostone ChaostoneModel => stone;
    public Sprite? ChaostoneIcon { get; set; }

    /// <summary>
    /// Filtered on first reading and then kept, so sprites given to the entries stay with them, but
    /// a later change of the deck is not seen.
    /// </summary>
    public List<ChaoSkillData> ChaoSkillDatas => field ??=
        [.. stone.Chaoskills.Where(skill => BattleCommon.ValidCheckConfirmedSkill(skill, stone, deck, effectiveAttribute)).Select(CreateChaoSkillData)];

    /// <summary>
    /// A derived class can override this to supply its own kind of entry.
    /// </summary>
    protected virtual ChaoSkillData CreateChaoSkillData(ChaoskillModel.ChaoskillInfoWithLevel skill) => new(skill);

    public class ChaoSkillData(ChaoskillModel.ChaoskillInfoWithLevel skill)
    {
        public ChaoskillModel.ChaoskillInfoWithLevel ChaoskillInfoWithLevel => skill;
        public string FramePath => skill.ChaoskillModel.GetChaoskillIconFramePath();
        public string IconPath => skill.ChaoskillModel.GetChaoskillIconPath();
        public Sprite? Frame { get; set; }
        public Sprite? Icon { get; set; }
        /// <summary>
        /// The setter lets a derived entry replace the skill's ordinary text.
        /// </summary>
        public string SkillInfo { get; protected set; } = skill.GetSkillDetail();
    }
}
