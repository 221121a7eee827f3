/*
 * Gathers the skills that fired in a battle into one panel for each stone added, and within a
 * panel into groups by target. Add appends a panel and fills it, then SetSprite gives icons and
 * frames to the skills gathered so far, so it belongs after the last Add. The three Create methods
 * are hooks through which a subclass puts its own data types into the same structure.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The fired skills of each stone, by whom they raise.</summary>
public class StandardBattleIngameSkillPanel
{
    public class SkillPanelData(ChaoskillModel.ChaoskillInfoWithLevel skill)
    {
        public ChaoskillModel.ChaoskillInfoWithLevel Chaoskill => skill;
        /// <summary>
        /// Worked out once, at construction; the setter lets a subclass put other words in its
        /// place.
        /// </summary>
        public string Info { get; set; } = skill.GetSkillDetail();
        public Sprite? SpriteIcon { get; set; }
        public Sprite? SpriteFrame { get; set; }
    }

    public class SkillData(SkillTarget target)
    {
        public SkillTarget SkillTarget => target;
        public List<SkillPanelData> SkillPanelDatas { get; } = [];

        public void Add(ChaoskillModel.ChaoskillInfoWithLevel skill) => SkillPanelDatas.Add(CreateSkillPanelData(skill));

        protected virtual SkillPanelData CreateSkillPanelData(ChaoskillModel.ChaoskillInfoWithLevel skill) => new(skill);
    }

    public class PanelData(ChaostonePosition position)
    {
        public ChaostonePosition ChaostonePosition => position;
        public List<SkillData> SkillDatas { get; } = [];

        public SkillData? Get(SkillTarget target) => SkillDatas.Find(skills => skills.SkillTarget == target);

        /// <summary>
        /// A group is made with the first skill of its target, so skills for targets A, B, A leave
        /// two groups, A with two skills and then B with one.
        /// </summary>
        public void Add(SkillTarget target, ChaoskillModel.ChaoskillInfoWithLevel skill)
        {
            if (Get(target) == null) SkillDatas.Add(CreateSkillData(target));
            Get(target)!.Add(skill);
        }

        protected virtual SkillData CreateSkillData(SkillTarget target) => new(target);
    }

    public List<PanelData> PanelDatas { get; } = [];

    public PanelData? Get(ChaostonePosition position) => PanelDatas.Find(panel => panel.ChaostonePosition == position);

    /// <summary>A skill that the stone does not have gets no panel.</summary>
    public virtual void Add(StandardBattleIngameChaostone stones, ChaoskillModelCollection fired, CBattleDeckPosition position)
    {
        var stone = stones.GetChaostoneData(position)!;
        // Must come before the loop, which writes into the last panel. A stone with no matching
        // skill keeps an empty panel.
        PanelDatas.Add(CreatePanelData(stone.ChaostonePosition));
        foreach (var model in fired.OfType<ChaoskillModel>())
            if (stone.GetChaoskillInfoWithLevel(model.ChaoskillId) is { } skill) PanelDatas[^1].Add(TargetOf(skill), skill);
    }

    public void SetSprite(StandardBattleIngameResourceHandlerSprite sprites)
    {
        foreach (var skill in PanelDatas.SelectMany(static panel => panel.SkillDatas).SelectMany(static skills => skills.SkillPanelDatas))
            (skill.SpriteIcon, skill.SpriteFrame) = (sprites.GetSkillIcon(skill.Chaoskill), sprites.GetSkillFrame(skill.Chaoskill));
    }

    protected virtual PanelData CreatePanelData(ChaostonePosition position) => new(position);
}
