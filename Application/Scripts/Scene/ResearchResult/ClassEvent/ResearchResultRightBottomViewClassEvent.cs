/*
 * Lets a caller wait for a tap on either event button. Each call listens only while its wait
 * lasts, and plays the confirm sound once the tap has come.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>The two ways from a run straight into the event.</summary>
public sealed class ResearchResultRightBottomViewClassEvent : ResearchResultMainViewBase
{
    [Field] OskorButton _buttonEventTop = null!, _buttonEventBattle = null!;

    public Task TaskWaitOneShotEventTop(CancellationToken token) => TaskWaitOneShot(_buttonEventTop, token);
    public Task TaskWaitOneShotEventBattle(CancellationToken token) => TaskWaitOneShot(_buttonEventBattle, token);

    static async Task TaskWaitOneShot(OskorButton button, CancellationToken token)
    {
        var isClicked = false;
        // The tap only raises a flag, which the wait looks for. The using drops the subscription
        // however the wait ends, so a later call starts afresh.
        using (button.OnClickAsObservable().Subscribe(_ => isClicked = true)) await Frames.Until(() => isClicked, token);
        SoundManager.PlaySeConfirm();
    }
}
