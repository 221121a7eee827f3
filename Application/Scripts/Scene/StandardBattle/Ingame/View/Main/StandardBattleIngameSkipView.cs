/*
 * Passes the handler and the motions on to its one skip button. SkipButtonAnimation sets a pose
 * without waiting, with Off hiding the button, while TaskPlayButton can be awaited to the motion's
 * end.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The layer of the skip button. A skip leaves it alone.</summary>
public sealed class StandardBattleIngameSkipView : Component, IStandardBattleIngameButton
{
    [Field] StandardBattleIngameSkipButton _skipButton = null!;

    public void SetButtonAction(Action<ButtonAction> action) => _skipButton.SetButtonAction(action);
    public void SkipButtonAnimation(PlayKey key) => _skipButton.Play(key);
    public Task TaskPlayButton(PlayKey key, CancellationToken token) => _skipButton.TaskPlay(key, token);
}
