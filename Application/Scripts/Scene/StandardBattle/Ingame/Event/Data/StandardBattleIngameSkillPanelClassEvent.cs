/*
 * Extends the skill panels with a mark and an event text for each fired skill. It builds on the
 * base class, which fills the panel through the Create hooks; the overrides here make sure that
 * the entries are of the type that can carry the mark.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Marks the fired skills that the event raises.</summary>
public sealed class StandardBattleIngameSkillPanelClassEvent(ClassEventModel classEvent) : StandardBattleIngameSkillPanel
{
    public sealed class SkillPanelDataClassEvent(ChaoskillModel.ChaoskillInfoWithLevel skill) : SkillPanelData(skill)
    {
        public bool IsSpecialEffect { get; set; }
    }

    public override void Add(StandardBattleIngameChaostone stones, ChaoskillModelCollection fired, CBattleDeckPosition position)
    {
        // The base appends the new panel, so it must run first; the loop then touches just that
        // last one.
        base.Add(stones, fired, position);
        foreach (var skill in PanelDatas[^1].SkillDatas.SelectMany(static skills => skills.SkillPanelDatas).Cast<SkillPanelDataClassEvent>())
        {
            skill.IsSpecialEffect = classEvent.SpecialEffectChaoskillModelCollection.FilterByChaoskillId(skill.Chaoskill.ChaoskillId).Count > 0;
            // The text is replaced for unmarked skills too.
            skill.Info = skill.Chaoskill.GetSkillDetailWithEventEffect((int)classEvent.EventId);
        }
    }

    /// <summary>
    /// This starts the chain of panel, group and skill types; if one link fell back to its base
    /// type, the cast in Add would throw.
    /// </summary>
    protected override PanelData CreatePanelData(ChaostonePosition position) => new PanelDataClassEvent(position);

    sealed class PanelDataClassEvent(ChaostonePosition position) : PanelData(position)
    {
        protected override SkillData CreateSkillData(SkillTarget target) => new SkillDataClassEvent(target);
    }

    sealed class SkillDataClassEvent(SkillTarget target) : SkillData(target)
    {
        protected override SkillPanelData CreateSkillPanelData(ChaoskillModel.ChaoskillInfoWithLevel skill) => new SkillPanelDataClassEvent(skill);
    }
}
