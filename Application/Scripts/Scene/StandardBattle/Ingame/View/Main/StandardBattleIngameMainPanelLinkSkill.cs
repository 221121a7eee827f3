/*
 * Fills one panel with a link skill and plays it in and out in a single motion. The motion's event
 * reaches the action trigger, which plays the flash sound and then tells the owner through
 * ActionSoundTriggerIgnition.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A link skill with the faces of its heroes. It slides in, flashes and leaves.</summary>
public class StandardBattleIngameMainPanelLinkSkill : StandardBattleIngameMainAnimationBase, IStandardBattleIngameViewInitialize
{
    const int EntranceSound = 47, FlashSound = 49;

    [Field] Text _textSkillName = null!, _textSKillInfo = null!;
    [Field] StandardBattleIngameActionTrigger _actionTrigger = null!;
    [Field] IconSdLinkSkillView[] _iconSdLinkSkills = null!;

    public Action ActionSoundTriggerIgnition { get; set; } = null!;

    public Task TaskInitialize(CancellationToken token)
    {
        // The owner's action is looked up when the event fires, so it only has to be set before
        // the panel plays.
        _actionTrigger.ActionTrigger = () =>
        {
            SoundManager.PlaySe01Common(FlashSound);
            SoundTriggerIgnition();
        };
        return Task.CompletedTask;
    }

    public virtual void SetLinkSkillData(StandardBattleIngameLinkSkill.Data link)
    {
        (_textSkillName.Value, _textSKillInfo.Value) = (link.Name, link.Info);
        foreach (var (i, icon) in _iconSdLinkSkills.Index())
        {
            // Icons without a sprite are hidden: with three icons and two sprites, the third gets
            // null and goes dark. Sprites beyond the icons are ignored.
            icon.Object.SetActive(link.Sprites.ElementAtOrDefault(i) != null);
            icon.SetIconSdLinkSkill(link.Sprites.ElementAtOrDefault(i));
        }
    }

    public Task TaskPlayInOut(CancellationToken token)
    {
        SoundManager.PlaySe01Common(EntranceSound);
        // InOut ends with the base class hiding the panel, so it is free for the next link.
        return TaskPlay(PlayKey.InOut, token);
    }

    public void SoundTriggerIgnition() => ActionSoundTriggerIgnition();
}
