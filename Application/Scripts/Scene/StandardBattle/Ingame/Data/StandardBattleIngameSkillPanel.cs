using Pelso.Engine.Drawing;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The fired skills of each stone, by whom they raise.</summary>
public sealed class StandardBattleIngameSkillPanel(StandardBattleIngameChaostone stones, ResourceSet resources)
{
    public sealed class SkillPanelData(ChaoskillModel.ChaoskillInfoWithLevel skill, ResourceSet resources)
    {
        public ChaoskillModel.ChaoskillInfoWithLevel Chaoskill => skill;
        public Sprite? SpriteIcon { get; } = resources.Get<Sprite>(skill.ChaoskillModel.GetChaoskillIconPath());
        public Sprite? SpriteFrame { get; } = resources.Get<Sprite>(skill.ChaoskillModel.GetChaoskillIconFramePath());

        public static string[] PathsOf(ChaoskillModel.ChaoskillInfoWithLevel skill) =>
            [skill.ChaoskillModel.GetChaoskillIconPath(), skill.ChaoskillModel.GetChaoskillIconFramePath()];
    }

    public List<SkillPanelData> Get(ChaostonePosition position, SkillTarget target) =>
        [.. stones.ChaostoneDatas[(int)position].ActiveSkills.Where(skill => TargetOf(skill) == target).Select(skill => new SkillPanelData(skill, resources))];
}
