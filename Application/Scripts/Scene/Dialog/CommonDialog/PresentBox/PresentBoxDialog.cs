/*
 * Runs the present box as a dialog with two tabs, each of which is a dialog of its own. The
 * facilitator picks the presenter and the buttons by the type in its arguments. Presenter and
 * facilitator share a state model: a tap on the other tab writes Next and asks for closing, the
 * close button only asks for closing. DialogMain waits for that and returns Next, and Open loops
 * until it is null.
 */
using Pelso.Scene.Dialog.CardEvolution;

namespace Pelso.Scene.Dialog.PresentBox;

/// <summary>The presents that wait, or the history of those that have gone. A tab closes the one and opens the other.</summary>
public sealed class PresentBoxDialog() : DialogBase<PresentBoxDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Present/Dialog_PresentBox.prefab")
{
    public enum DialogType { Present, History }

    public override string TitleText => StringCategory.UIMission.Text("DialogTitle_PresentBox");

    public static Task OpenPresent(Action<bool>? updateBadgeDel, CancellationToken token) => Open(new(DialogType.Present, updateBadgeDel), token);
    public static Task OpenHistory(CancellationToken token) => Open(new(DialogType.History, null), token);

    /// <summary>
    /// Each turn opens one tab and waits for its result. The new arguments keep the badge callback
    /// but drop ReceivedAtOnce, so a present is not received again when the player comes back to
    /// the tab.
    /// </summary>
    public static async Task Open(DialogArgs args, CancellationToken token)
    {
        while (await Open<PresentBoxDialog, DialogResult>(args, token) is { Next: { } next }) args = new(next, args.BadgeUpdateDel);
    }

    /// <param name="BadgeUpdateDel">is told after each load whether any present waits</param>
    /// <param name="ReceivedAtOnce">the number of a present that is received as soon as the box is open</param>
    public sealed record DialogArgs(DialogType Type, Action<bool>? BadgeUpdateDel, long? ReceivedAtOnce = null) : IDialogArgs;

    /// <param name="Next">the tab that was tapped</param>
    public sealed record DialogResult(DialogType? Next) : IDialogResult;
}

public sealed class PresentBoxDialogModelDialogState : DialogStateModel
{
    /// <summary>
    /// Stays null unless a tab was tapped, which is how Open tells a change of tab from a real
    /// close.
    /// </summary>
    public PresentBoxDialog.DialogType? Next { get; set; }
}

public sealed class PresentBoxDialogFacilitator : DialogFacilitatorBase<PresentBoxDialog.DialogArgs>
{
    readonly PresentBoxDialogModelDialogState _modelState = new();
    /// <summary>
    /// Set only for the presents; the history leaves it null.
    /// </summary>
    PresentBoxDialogPresenter? _presenter;

    /// <summary>
    /// Registers the models that the presenters fetch through their roles, so this must come before
    /// a presenter is created.
    /// </summary>
    public PresentBoxDialogFacilitator() => AddModels(new CardEvolutionDialogModelPrefab(), _modelState);

    bool IsHistory => Args.Type == PresentBoxDialog.DialogType.History;

    /// <summary>
    /// The order counts: the first is the close button, and the second is the one that
    /// CreatePresenter binds to receiving all.
    /// </summary>
    protected override BotButton[] Buttons =>
        IsHistory ? [BotButton.Close] : [BotButton.Close, BotButton.Pink(StringCategory.UIMission.Text("Btn_ItemAllGet"))];

    protected override PresenterBase CreatePresenter()
    {
        if (IsHistory) return new PresentBoxHistoryPresenter(Roles);
        var receiveAll = CurrentFrame.BotButtonSet!.BotButton2!;
        // The presenter switches the receive button itself, through UpdateButton, whenever it
        // shows a page.
        _presenter = new(Roles, ((Component)CurrentFrame).Transform) { UpdateButton = receiveAll.SetEnable, FinishDel = Args.BadgeUpdateDel };
        receiveAll.OnClickButton.Bind(_presenter.ReceiveAll, Roles.Token, DialogButtonSEType.None);
        return _presenter;
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The dialog is declared with a single button, which suits the history; the presents need
        // the second one switched on.
        if (IsHistory) dialogFrame.Title!.SetTitleText(StringCategory.UIMission.Text("DialogTitle_History"));
        else dialogFrame.BotButtonSet!.SetButtonType(DialogButtonType.Double);
        // Button 1 closes in both types. Next is left alone, so the loop in Open ends.
        dialogFrame.BotButtonSet!.BotButton1!.OnClickButton.Subscribe(_ => _modelState.DoCloseDialog = true).RegisterTo(Roles.Token);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Needs the presenter and its loaded list, so ReceivedAtOnce belongs only to the type
        // Present. The receipt is started and not awaited, so the wait for closing begins at once.
        if (Args.ReceivedAtOnce is { } present) ButtonFlow.Start(() => _presenter!.ReceiveDrawn(present));
        await _modelState.WaitCloseDialog(cancellationToken);
        return new PresentBoxDialog.DialogResult(_modelState.Next);
    }
}
