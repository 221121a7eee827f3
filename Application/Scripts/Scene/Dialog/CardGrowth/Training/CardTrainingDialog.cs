/*
 * Declares the training dialog and wires it up: Open shows it through DialogManager, and its
 * facilitator registers the three models and builds the presenter from them.
 */
namespace Pelso.Scene.Dialog.CardTraining;

public sealed class CardTrainingDialog() : CardGrowthDialogBase("Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_CardTraining.prefab")
{
    public override string TitleText => "特訓";

    public override IDialogFacilitator CreateFacilitator() => new CardTrainingDialogFacilitator();

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<CardTrainingDialog>(args, token);
}

public sealed class CardTrainingDialogFacilitator : BodyButtonFacilitatorBase<CardTrainingDialog.DialogArgs>
{
    public CardTrainingDialogFacilitator() =>
        AddModels(new CardTrainingDialogModelItem(), new CardTrainingDialogModelCard(), new CardTrainingDialogModelUserStatus());

    protected override DialogBotButton CloseButton => Roles.View<CardTrainingMainView>().CloseButton;

    protected override PresenterBase CreatePresenter()
    {
        // The card goes into its model first, because the presenter reads it from there while it
        // is being constructed and passes it to its base class.
        Roles.Model<CardTrainingDialogModelCard>().SetCardModel(Args.CardModel);
        return new CardTrainingPresenter(Roles);
    }
}
