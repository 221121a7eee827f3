/*
 * Handles the buttons of the battle screen, the back key that stands in for one of them, and the
 * way out of a battle. OnButton either releases a wait in the staging or starts a flow through
 * Begin, which lets one flow run at a time. TaskEnd closes the result and turns Next into the
 * exit. A replay asks its questions, has the new battle fought, and then moves to a scene with the
 * new arguments.
 */
using Pelso.Scene.StandardBattle.StandardBattleLevel;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameScene;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The buttons and the back key, and how every battle ends.</summary>
public abstract partial class StandardBattleIngameModelControl
{
    readonly Cancellation _backKeycancellation = new();
    /// <summary>
    /// The flow last started by Begin; it starts out completed so that the first tap is accepted.
    /// </summary>
    Task _flow = Task.CompletedTask;

    public Action ActionReleaseNextWait { get; set; } = null!;
    public Action<bool> ActionScreenTouchDialogActive { get; set; } = null!;
    public Action<Action> ActionSetScreenTouchDialogAction { get; set; } = null!;
    public Action<int> ActionSetCurrentBp { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskResultFinish { get; set; } = null!;

    /// <summary>Ends with the scene.</summary>
    protected CancellationToken Token { get; set; }

    /// <summary>The result has been shown to its end: Next leaves the scene.</summary>
    protected bool IsNextBattleEnd { get; private set; }

    /// <summary>
    /// Buttons without a case here do nothing, which leaves Skip and Report to the overrides.
    /// </summary>
    public virtual void OnButton(ButtonAction button)
    {
        switch (button)
        {
            // Must stand before the plain Next case, which takes the taps made while the result is
            // still being shown.
            case ButtonAction.Next when IsNextBattleEnd:
                Begin(ToNext, DialogButtonSEType.Confirm);
                break;
            case ButtonAction.Next:
                SoundManager.PlaySeConfirm();
                ActionReleaseNextWait();
                break;
            // Only a battle started from a list can be replayed; with other arguments the tap has
            // neither sound nor effect.
            case ButtonAction.Replay when SceneArgs is SceneArgsListedBattle args:
                Begin(() => TaskReplay(args), DialogButtonSEType.Confirm);
                break;
        }
    }

    public void SetBackKeyButtonAction(ButtonAction button) => SetBackKeyAction(() => OnButton(button));

    public void SetBackKeyAction(Action action)
    {
        // The source is made from Token, so Token has to be set before a back key action is.
        _backKeycancellation.CreateCancellationTokenSource(Token);
        BackActionManager.SetBackKeyAction(action, _backKeycancellation.Token);
    }

    public void DisposeBackKeyAction() => _backKeycancellation.Dispose();

    protected virtual Task ToNext()
    {
        StandardBattleLevelScene.ToNextScene();
        return Task.CompletedTask;
    }

    /// <summary>One thing at a time: a second tap while it runs does nothing.</summary>
    protected void Begin(Func<Task> flow, DialogButtonSEType sound)
    {
        // A flow that failed or was cancelled also counts as completed, so an error does not lock
        // the buttons.
        if (!_flow.IsCompleted || SceneManager.IsMoving) return;
        SoundManager.PlaySe(sound);
        (_flow = flow()).Forget("battle button");
    }

    /// <summary>The affinity of the teams, then the last buttons.</summary>
    protected async Task TaskEnd()
    {
        if (IngameResult.IsDearness) await TaskOpenDialogBattleClassDearness();
        SetBattleEnd();
        await FuncTaskResultFinish(Token);
    }

    /// <summary>
    /// Both steps belong together: the back key sends Next, and Next leaves only once the flag is
    /// set.
    /// </summary>
    protected void SetBattleEnd()
    {
        IsNextBattleEnd = true;
        SetBackKeyButtonAction(ButtonAction.Next);
    }

    async Task TaskOpenDialogBattleClassDearness()
    {
        using var skip = new Cancellation();
        skip.CreateCancellationTokenSource(Token);
        // A touch on the screen and the back key do the same here: both cancel the skip source,
        // not the scene's token.
        ActionSetScreenTouchDialogAction(skip.TaskCancel);
        SetBackKeyAction(skip.TaskCancel);
        // The dialog gets two tokens: skip.Token for the hurry and Token for the end of the scene.
        // Afterwards skip is disposed, and TaskEnd gives the back key its next action through
        // SetBattleEnd.
        await DearnessClassDialog.Open(new(IngameResult.ClassDatas, ActionScreenTouchDialogActive, DisposeBackKeyAction, skip.Token), Token);
        // TaskSetReplay pauses notifications before a battle is fought; here they may appear
        // again, once the dialog has closed.
        NotificationManager.SetPause(false);
    }

    async Task TaskReplay(SceneArgsListedBattle last)
    {
        // A refusal ends the flow and leaves the result screen as it was, with its buttons usable
        // again.
        if (!await NoBpQuestion.Ask(Token)) return;
        ActionSetCurrentBp(DomainModelManager.GetUserStatusModel().BP);
        // A null answer and a cancelled one both fail the pattern, and no battle is started.
        if (await BpDeficientDialog.Open(Token) is { IsCancel: false } choice) await TaskSetReplay(last, choice.PlayCount);
    }

    Task TaskSetReplay(SceneArgsListedBattle last, int playCount)
    {
        NotificationManager.SetPause(true);
        // A count of 1 gives a staged battle; another count, such as 3, goes to the summary of
        // several.
        return playCount == 1 ? TaskReplaySingle(new(last)) : TaskReplayMulti(new(last), playCount);
    }

    async Task TaskReplaySingle(SceneArgsStandardBattle next)
    {
        // The battle is fought before the scene changes. If the request throws, ToNextScene is not
        // reached and the player stays here.
        await next.Fight(next.BattleDeckModel.DeckName, Token);
        ToNextScene(next);
    }

    async Task TaskReplayMulti(SceneArgsStandardBattleMulti next, int playCount)
    {
        await next.Fight(playCount, next.BattleDeckModel.DeckName, Token);
        ToNextScene(next);
    }
}
