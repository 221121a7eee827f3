/*
 * Shows one fired skill and signals when the next panel may start. TaskPlay does it all in one
 * call: it lowers the flag, writes the skill and starts the motion, whose task ends with the
 * motion itself. ActionNextTrigger raises the flag earlier, so panels can overlap.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public class StandardBattleIngameCharaEffectFrontSkillPanel : StandardBattleIngameAnimationBase
{
    [Field] OskorColorSetController _colorSet = null!;
    [Field] SpriteNumViewBase _spriteNumSkillLevel = null!;
    [Field] IconChaoskilView _chaoskillView = null!;
    [Field] Text _textSkillName = null!;

    /// <summary>It has made room for the next one.</summary>
    public bool IsNextTrigger { get; private set; }

    public Task TaskPlay(StandardBattleIngameSkillPanel.SkillPanelData skill, CancellationToken token)
    {
        // The caller polls the flag straight after this call, so a true left from the panel's last
        // skill would bring in the next one too early.
        IsNextTrigger = false;
        SetPanelData(skill);
        return TaskPlay(PlayKey.InOut, token);
    }

    public void ActionNextTrigger() => IsNextTrigger = true;

    protected virtual void SetPanelData(StandardBattleIngameSkillPanel.SkillPanelData skill)
    {
        // Rarity 1 gives index 0, rarity 2 gives 1, and all others give 2.
        _colorSet.applyingColorSetIndex = (int)skill.Chaoskill.Rarity is 1 or 2 ? (int)skill.Chaoskill.Rarity - 1 : 2;
        _spriteNumSkillLevel.SetValue(skill.Chaoskill.ChaoskillLv);
        _chaoskillView.SetFrame(skill.SpriteFrame);
        _chaoskillView.SetIcon(skill.SpriteIcon);
        _textSkillName.Value = skill.Chaoskill.SkillName;
    }
}
