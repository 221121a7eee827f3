/*
 * Connects the deck editor to its dialogs and prepares what a battle needs. Initialize gives the
 * control its four dialog tasks and then has it build the decks; from then on ViewButtonClick
 * passes button presses to the control. Deriving screens can replace two of the dialogs and extend
 * the arguments of the stone picker. For a battle they combine CheckLeader, WithDeck and
 * TaskStartBattle, which runs the fight with taps held and notices paused.
 */
using Pelso.Scene;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.BattleLinkSkill;
using Pelso.Scene.Dialog.BattleRecommend;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>What every deck screen gives its editor: the dialogs and the calculators; and what it takes to start a battle.</summary>
public abstract class BattleDeckModelControlBase(BattleDeckControl control) : CancellableModel
{
    const int DeckCheckTitle = 15, WinningVoice = 68, LosingVoice = 69;

    /// <summary>
    /// Stays null until Initialize, so Unload also copes with a screen that never got that far.
    /// </summary>
    BattleDeckResourceHandler? _resourceHandler;

    public BattleDeckControl BattleDeckControl => control;

    /// <summary>
    /// Looked up at each use, so it follows the player from deck to deck.
    /// </summary>
    protected BattleDeckData Deck => control.GetActiveDeckData();

    public virtual void Initialize(BattleDeckResourceHandler resourceHandler)
    {
        _resourceHandler = resourceHandler;
        control.FuncTaskChaostoneDialog = TaskChaostoneDialog;
        control.FuncTaskChaostoneDetailDialog = TaskChaostoneDetailDialog;
        control.FuncTaskLinkSkillDialog = TaskLinkSkillDialog;
        control.FuncTaskBattleRecommendDialog = TaskBattleRecommendDialog;
        // Passes Token on, so the token source has to exist before Initialize is called; the
        // presenter creates it just before.
        control.Initialize(resourceHandler, Token);
    }

    public virtual Task ViewButtonClick(ButtonAction action, int arg) => control.ViewButtonClick(action, arg);

    public override Task Unload(CancellationToken cancellationToken)
    {
        _resourceHandler?.Dispose();
        return Task.CompletedTask;
    }

    /// <summary>
    /// Called when the shared arguments are filled and the dialog is not open yet, so an override
    /// can still change them.
    /// </summary>
    protected virtual void AddChaostoneDialogArg(ChaostoneListDialog.DialogArgs dialogArgs, int col) { }
    protected virtual Task TaskChaostoneDetailDialog(int col) => ChaostoneDetailDialog.Open(Deck.GetChaostoneModel(col).SelfChaostoneModel!, Token);

    protected virtual Task TaskLinkSkillDialog() =>
        BattleLinkSkillDialog.Open(new(Deck.GetBattleLinkSkillModels(), Deck.GetAllChaostoneModel(), control.EffectiveAttribute), Token);

    /// <summary>The leader speaks for the deck, so no battle starts without one.</summary>
    protected async Task<bool> CheckLeader()
    {
        if (!Deck.GetChaostoneModel(1).IsBlank) return true;
        // The caller gets its false only after the player has closed this dialog.
        await NormalDialog.Ask(NormalDialog.Title(DeckCheckTitle), StringCategory.UIStandardBattle.Text("Dialog_NoLeader"), [BotButton.Ok], Token);
        return false;
    }

    /// <summary>
    /// Fills and returns the object it was given, so the caller keeps the derived type of its
    /// arguments.
    /// </summary>
    protected TArgs WithDeck<TArgs>(TArgs args) where TArgs : StandardBattleIngameScene.SceneArgs
    {
        // The slots below come from the edited deck, while this model is the one the deck was
        // created from.
        args.BattleDeckModel = Deck.BattleDeckModel;
        (args.BattleLinkSkillModels, args.BattleDeckChaostone) = (Deck.GetBattleLinkSkillModels(), Deck.GetAllChaostoneModel());
        return args;
    }

    /// <summary>Has the server fight, and moves to the staging of it.</summary>
    protected async Task TaskStartBattle(Func<Task<(StandardBattleIngameScene.SceneArgs Args, bool IsWin)>> fight)
    {
        // Released when the method ends, also after a failure.
        using var hold = ScreenTapManager.HoldTap();
        await WithoutNotices(async () =>
        {
            // The outcome is known here, before the staging begins; if the fight throws, neither
            // the voice nor the scene change follows.
            var (args, isWin) = await fight();
            args.RenderSpineNumPlus = 1;
            // Index 0 is slot 1, the leader's. It must be filled, which CheckLeader makes sure of.
            SoundManager.PlayVoice01Type01((int)args.BattleDeckChaostone[0].CharaModel.Chara, isWin ? WinningVoice : LosingVoice, null);
            StandardBattleIngameScene.ToNextScene(args);
        });
    }

    /// <summary>A notice of what the battle has brought would give its outcome away, so all of them wait for the end of the staging.</summary>
    protected static async Task WithoutNotices(Func<Task> start)
    {
        // Set before the start, so that nothing slips out while the fight is under way. After a
        // success this method leaves the pause on.
        NotificationManager.SetPause(true);
        try { await start(); }
        // After a failure that has led back to the title, the manager is gone.
        catch when (NotificationManager.IsReady)
        {
            // No staging will follow to end the pause, so it is lifted here before the failure
            // goes on to the caller.
            NotificationManager.SetPause(false);
            throw;
        }
    }

    async Task<(DialogCloseType, ChaostoneModel?)> TaskChaostoneDialog(int col)
    {
        var args = new ChaostoneListDialog.DialogArgs
        {
            ExistsChaostoneNos = control.GetActiveDeckExistsChaostoneNos(), ExistsCardIds = control.GetActiveDeckChaostoneCardIdExsistCol(col),
            RemoveChaostoneNo = control.GetActiveDeckChaostoneNo(col), DisableChaostoneNo = control.GetActiveDeckChaostoneNo(1),
            IsDisableChaostone = control.GetActiveDeckIsChangeDisableChaostone(col), ClassEventId = Deck.ClassEvent?.EventId ?? -1,
        };
        // Has to come after the shared arguments and before Open.
        AddChaostoneDialogArg(args, col);
        var result = await ChaostoneListDialog.Open(args, Token);
        // Cancel is checked first and wins over Next; a result that is neither counts as Confirm.
        return (result.IsCancel ? DialogCloseType.Cancel : result.IsNext ? DialogCloseType.Next : DialogCloseType.Confirm, result.Chaostone);
    }

    async Task TaskBattleRecommendDialog()
    {
        // No choice means the dialog was closed, and the deck stays as it is.
        if (await BattleRecommendDialog.Open(new(Deck.ClassEvent != null), Token) is { } choice)
            await control.TaskSetRecommendEdit(choice.AttributeType, choice.IsEvent, Token);
    }
}
