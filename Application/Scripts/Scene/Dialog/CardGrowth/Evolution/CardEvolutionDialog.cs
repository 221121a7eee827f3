/*
 * Joins the parts of the limit break dialog. Open hands the card to DialogManager,
 * CreateFacilitator supplies the facilitator, and that one registers the models and builds the
 * presenter around the card.
 */
namespace Pelso.Scene.Dialog.CardEvolution;

/// <summary>Breaks a card's limit.</summary>
public sealed class CardEvolutionDialog() : CardGrowthDialogBase("Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_CardEvolution.prefab")
{
    public override string TitleText => "限界突破";

    public override IDialogFacilitator CreateFacilitator() => new CardEvolutionFacilitator();

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<CardEvolutionDialog>(args, token);
}

public sealed class CardEvolutionFacilitator : BodyButtonFacilitatorBase<CardEvolutionDialog.DialogArgs>
{
    /// <summary>
    /// The presenter fetches both models from Roles while it is constructed, so they have to be
    /// added before CreatePresenter runs.
    /// </summary>
    public CardEvolutionFacilitator() => AddModels(new CardEvolutionDialogModelItem(), new CardEvolutionDialogModelPrefab());

    /// <summary>
    /// The button belongs to the body's own view, because the base dialog is created with
    /// DialogButtonType.None.
    /// </summary>
    protected override DialogBotButton CloseButton => Roles.View<CardEvolutionDialogMainView>().CloseButton;

    protected override PresenterBase CreatePresenter() => new CardEvolutionDialogPresenter(Roles, Args.CardModel);
}
