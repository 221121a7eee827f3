using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.StandardBattle.StandardBattleLevel;
using Pelso.SystemManager.HttpRequest.StandardBattle;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The buttons and the back key, and how every battle ends.</summary>
public abstract partial class StandardBattleIngameModelControl
{
    readonly Cancellation _backKeycancellation = new();
    Task _flow = Task.CompletedTask;

    public Action ActionReleaseNextWait { get; set; } = null!;
    public Action<bool> ActionScreenTouchDialogActive { get; set; } = null!;
    public Action<Action> ActionSetScreenTouchDialogAction { get; set; } = null!;
    public Action<int> ActionSetCurrentBp { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskResultFinish { get; set; } = null!;

    /// <summary>Ends with the scene.</summary>
    protected CancellationToken Token { get; private set; }

    /// <summary>The result has been shown to its end: Next leaves the scene.</summary>
    protected bool IsNextBattleEnd { get; private set; }

    public Task TaskPlay(CancellationToken cancellationToken)
    {
        Token = cancellationToken;
        return TaskPlayStanging();
    }

    public virtual void OnButton(ButtonAction button)
    {
        switch (button)
        {
            case ButtonAction.Next when IsNextBattleEnd:
                Begin(ToNext, DialogButtonSEType.Confirm);
                break;
            case ButtonAction.Next:
                SoundManager.PlaySeConfirm();
                ActionReleaseNextWait();
                break;
            case ButtonAction.Replay when SceneArgs is StandardBattleIngameScene.SceneArgsListedBattle args:
                Begin(() => TaskReplay(args), DialogButtonSEType.Confirm);
                break;
        }
    }

    public void SetBackKeyButtonAction(ButtonAction button) => SetBackKeyAction(() => OnButton(button));

    public void SetBackKeyAction(Action action)
    {
        _backKeycancellation.CreateCancellationTokenSource(Token);
        BackActionManager.SetBackKeyAction(action, _backKeycancellation.Token);
    }

    public void DisposeBackKeyAction() => _backKeycancellation.Dispose();

    protected abstract Task TaskPlayStanging();

    protected virtual Task ToNext()
    {
        StandardBattleLevelScene.ToNextScene();
        return Task.CompletedTask;
    }

    /// <summary>One thing at a time: a second tap while it runs does nothing.</summary>
    protected void Begin(Func<Task> flow, DialogButtonSEType sound)
    {
        if (!_flow.IsCompleted || SceneManager.IsMoving) return;
        SoundManager.PlaySe(sound);
        (_flow = Run()).Forget("battle button");

        async Task Run()
        {
            try { await flow(); }
            // The player has read of it.
            catch (PelsoHttpRequestException) { NotificationManager.SetPause(false); }
        }
    }

    /// <summary>The affinity of the teams, then the last buttons.</summary>
    protected async Task TaskEnd()
    {
        if (IngameResult.IsDearness) await TaskOpenDialogBattleClassDearness();
        SetBattleEnd();
        await FuncTaskResultFinish(Token);
    }

    protected void SetBattleEnd()
    {
        IsNextBattleEnd = true;
        SetBackKeyButtonAction(ButtonAction.Next);
    }

    async Task TaskOpenDialogBattleClassDearness()
    {
        using var skip = new Cancellation();
        skip.CreateCancellationTokenSource(Token);
        ActionSetScreenTouchDialogAction(skip.TaskCancel);
        SetBackKeyAction(skip.TaskCancel);
        await DearnessClassDialog.Open(new(IngameResult.ClassDatas, ActionScreenTouchDialogActive, DisposeBackKeyAction, skip.Token), Token);
        NotificationManager.SetPause(false);
    }

    async Task TaskReplay(StandardBattleIngameScene.SceneArgsListedBattle last)
    {
        if (!await NoBpQuestion.Ask(Token)) return;
        ActionSetCurrentBp(DomainModelManager.GetUserStatusModel().BP);
        if (await BpDeficientDialog.Open(Token) is not { IsCancel: false, PlayCount: var count }) return;
        NotificationManager.SetPause(true);
        var (battle, deck, links) = (last.StandardBattleModel, last.BattleDeckModel, last.BattleLinkSkillModels);
        var no = last.BattleDeckChaostone.ConvertAll(static slot => slot.ChaostoneNo);
        StandardBattleIngameScene.ToNextScene(count == 1
            ? new StandardBattleIngameScene.SceneArgsStandardBattle(last)
            {
                StandardBattleResult = await APIStandardBattleStartSingle.Request(battle, deck.DeckNo, deck.DeckName, no[0], no[1], no[2], no[3], links, Token),
            }
            : new StandardBattleIngameScene.SceneArgsStandardBattleMulti(last)
            {
                StandardBattleMultiResult =
                    await APIStandardBattleStartMulti.Request(battle, count, deck.DeckNo, deck.DeckName, no[0], no[1], no[2], no[3], links, Token),
            });
    }
}
