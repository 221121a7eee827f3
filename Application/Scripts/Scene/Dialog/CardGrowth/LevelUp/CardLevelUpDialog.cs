/*
 * Joins the parts of the level-up dialog. Open hands the card to DialogManager, and
 * CreateFacilitator supplies the facilitator, which registers the item model and builds the
 * presenter from the card in the arguments.
 */
namespace Pelso.Scene.Dialog.CardLevelUp;

public sealed class CardLevelUpDialog() : CardGrowthDialogBase("Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_CardLvup.prefab")
{
    public override string TitleText => "";

    public override IDialogFacilitator CreateFacilitator() => new CardLevelUpDialogFacilitator();

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<CardLevelUpDialog>(args, token);
}

public sealed class CardLevelUpDialogFacilitator : BodyButtonFacilitatorBase<CardLevelUpDialog.DialogArgs>
{
    /// <summary>
    /// Added on construction, so the model is in Roles before CreatePresenter passes them on.
    /// </summary>
    public CardLevelUpDialogFacilitator() => AddModels(new CardLevelUpDialogModelItem());

    /// <summary>
    /// Taken from the body's view, as the base dialog asks for no buttons of its own.
    /// </summary>
    protected override DialogBotButton CloseButton => Roles.View<CardLevelUpDialogMainView>().CloseButton;

    protected override PresenterBase CreatePresenter() => new CardLevelUpDialogPresenter(Roles, Args.CardModel);
}
