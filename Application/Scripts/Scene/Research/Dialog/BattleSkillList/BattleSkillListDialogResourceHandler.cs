namespace Pelso.Scene.Research.Dialog.BattleSkillList;

/// <summary>The icons and frames of the listed skills, loaded together before the list is shown.</summary>
public sealed class BattleSkillListDialogResourceHandler : ResourceSet
{
    public void CreateHandlerSprite(ChaoskillModel skill) => Add<Sprite>([skill.GetChaoskillIconFramePath(), skill.GetChaoskillIconPath()]);
    public Sprite? GetCChaoSkillIcon(ChaoskillModel skill) => Get<Sprite>(skill.GetChaoskillIconPath());
    public Sprite? GetCChaoSkillFrame(ChaoskillModel skill) => Get<Sprite>(skill.GetChaoskillIconFramePath());
}
