namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public class StandardBattleIngameMainPanelLinkSkill : Component
{
    [Field] Text _textSkillName = null!, _textSKillInfo = null!;
    [Field] IconSdLinkSkillView[] _iconSdLinkSkills = null!;

    public virtual void SetLinkSkillData(StandardBattleIngameLinkSkill.Data link)
    {
        (_textSkillName.Value, _textSKillInfo.Value) = (link.Name, link.Info);
        foreach (var (i, icon) in _iconSdLinkSkills.Index())
        {
            var face = link.Sprites.ElementAtOrDefault(i);
            icon.Object.SetActive(face != null);
            icon.SetIconSdLinkSkill(face);
        }
    }
}
