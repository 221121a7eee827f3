/*
 * Shows one fired skill on a panel and lets its player know how far the motion has come. The skill
 * is written by SetPanelData, then TaskPlay lowers both flags through PlayPrepare, the action
 * trigger raises IsNextTrigger, and PlayEnd raises IsPlayEnd once the motion is over. Initialize
 * has to come before the first play, as it ties the trigger to the flag.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public class StandardBattleIngameCharaEffectFrontRenderTextureSkillPanel : StandardBattleIngameCharaEffectFrontRenderTextureAnimationBase
{
    [Field] StandardBattleIngameActionTrigger _actionTrigger = null!;
    [Field] OskorColorSetController _colorSet = null!;
    [Field] SpriteNumViewBase _spriteNumSkillLevel = null!;
    [Field] IconChaoskilView _chaoskillView = null!;
    [Field] Text _textSkillName = null!, _textSkillInfo = null!;

    /// <summary>It has made room for the next one.</summary>
    public bool IsNextTrigger { get; private set; }

    public bool IsPlayEnd { get; private set; }

    public void Initialize() => _actionTrigger.ActionTrigger = ActionNextTrigger;

    public virtual void SetPanelData(StandardBattleIngameSkillPanel.SkillPanelData skill)
    {
        // Rarity 1 takes set 0 and rarity 2 takes set 1; all other values take set 2.
        _colorSet.applyingColorSetIndex = (int)skill.Chaoskill.Rarity is 1 or 2 ? (int)skill.Chaoskill.Rarity - 1 : 2;
        _spriteNumSkillLevel.SetValue(skill.Chaoskill.ChaoskillLv);
        _chaoskillView.SetFrame(skill.SpriteFrame);
        _chaoskillView.SetIcon(skill.SpriteIcon);
        (_textSkillName.Value, _textSkillInfo.Value) = (skill.Chaoskill.SkillName, skill.Info);
    }

    /// <summary>
    /// Panels are used again, and a flag left true would start the following panel at once.
    /// </summary>
    protected override void PlayPrepare() => (IsNextTrigger, IsPlayEnd) = (false, false);
    protected override void PlayEnd() => IsPlayEnd = true;

    void ActionNextTrigger() => IsNextTrigger = true;
}
