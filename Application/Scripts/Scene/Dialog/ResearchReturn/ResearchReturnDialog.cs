/*
 * Shows an unfinished run with its main card, values and turn, and lets the player resume it,
 * delete it or leave it as it is. The two bottom buttons are bound by the facilitator and the
 * delete button by the presenter, and all three act on one shared model. DialogMain waits for that
 * model's IsCanceled task, whose value becomes the result. Afterwards Open resets the layer order
 * of the curtain that resuming has raised.
 */
namespace Pelso.Scene.Dialog.ResearchReturn;

/// <summary>Shows the run that was left unfinished, to be taken up again or given up.</summary>
public sealed class ResearchReturnDialog() : DialogBase<ResearchReturnDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/Dialog_RscRestart.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("ReserachRestart");

    public static async Task<DialogResult> Open(ResearchModel run, CancellationToken token)
    {
        try { return await Open<ResearchReturnDialog, DialogResult>(new DialogArgs(run), token); }
        // The curtain had only this dialog to cover: left above all, it would hide the message of a call that fails behind it.
        finally { if (FadeResearchManager.IsReady) FadeResearchManager.ResetOrderInLayer(); }
    }

    public sealed record DialogArgs(ResearchModel ResearchModel) : IDialogArgs;

    /// <param name="IsCanceled">no move to the run has begun</param>
    public sealed record DialogResult(bool IsCanceled) : IDialogResult;
}

public sealed class ResearchReturnDialogFacilitator : DialogFacilitatorBase<ResearchReturnDialog.DialogArgs>
{
    /// <summary>
    /// One instance serves both DialogMain and the presenter; with two, a deletion would complete a
    /// task that nobody waits for.
    /// </summary>
    readonly ResearchReturnDialogModelButtonAction _model = new();

    /// <summary>
    /// The order counts: DialogMain binds the first button to leaving and the second to resuming.
    /// </summary>
    protected override BotButton[] Buttons =>
        [BotButton.Gray(StringCategory.UICommonDialog.Text("DialogCancel")), BotButton.Pink(StringCategory.UICommonDialog.Text("Restart"))];

    protected override PresenterBase CreatePresenter() => new ResearchReturnDialogPresenterMain(Roles, _model, Args.ResearchModel);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var foot = CurrentFrame.BotButtonSet!;
        // The buttons are bound by hand because a press does not settle the result at once:
        // resuming first has to ask the server.
        foot.BotButton1!.OnClickButton.Bind(_model.OnTapCancel, cancellationToken, DialogButtonSEType.None);
        foot.BotButton2!.OnClickButton.Bind(() => _model.OnTapResearchReturn(cancellationToken), cancellationToken, DialogButtonSEType.None);
        // The value is true when the player leaves or the run has been deleted, and false once the
        // move to its scene has begun.
        return new ResearchReturnDialog.DialogResult(await _model.IsCanceled.WaitAsync(cancellationToken));
    }
}

public sealed class ResearchReturnDialogPresenterMain(Roles roles, ResearchReturnDialogModelButtonAction model, ResearchModel run) : PresenterBase(roles)
{
    readonly ResearchReturnDialogViewMain _view = roles.View<ResearchReturnDialogViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // This button belongs to the view and not to the bottom row, so it is bound here. Its
        // question may be declined, in which case the dialog stays open.
        Bind(_view.OnTapResearchCancelButton, () => model.OnTapResearchCancel(Token), DialogButtonSEType.Confirm);
        return _view.SetResearchModel(run, cancellationToken);
    }
}

public sealed class ResearchReturnDialogViewMain : ViewBase
{
    [Field] CardIcon01View _cardIcon = null!;
    [Field] EmotionRow _values = null!;
    [Field] Text _partTurnText = null!;
    [Field] OskorButton _researchCancelButton = null!;

    public Observable<Unit> OnTapResearchCancelButton => _researchCancelButton.OnClickAsObservable();

    /// <summary>
    /// Values and turn are written at once; the returned task covers only the main card.
    /// </summary>
    public Task SetResearchModel(ResearchModel run, CancellationToken token)
    {
        SetAttributeValueSet(run);
        SetPartTurn(run);
        return SetMainCard(run.MainCardModel, token);
    }

    void SetAttributeValueSet(ResearchModel run) => _values.Set(colour => run.AttributeValueSet.GetAttributeValue(colour).Value);

    /// <summary>
    /// Part2 takes the late wording, any other part the early one. Part0 shows the full number of
    /// turns, while the other parts show RemainingTurn + 1: 4 remaining reads as 5, and 0 as 1.
    /// </summary>
    void SetPartTurn(ResearchModel run) => _partTurnText.Value = StringCategory.UIHome.Text(
        run.CurrentPart == CResearchPart.Part2 ? "ReserachPartTurn_Late" : "ReserachPartTurn_Early",
        run.CurrentPart == CResearchPart.Part0 ? CResearchTurnMax.ResearchTurnMax : run.RemainingTurn + 1);

    Task SetMainCard(CardModel card, CancellationToken token)
    {
        _cardIcon.HideAllIcon();
        return _cardIcon.SetCardModelNo10(card, token);
    }
}
