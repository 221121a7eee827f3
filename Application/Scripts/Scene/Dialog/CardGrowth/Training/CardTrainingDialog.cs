namespace Pelso.Scene.Dialog.CardTraining;

public sealed class CardTrainingDialog() : DialogBase<CardTrainingDialogFacilitator>(DialogSize.DialogEX_NoTitle, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_CardTraining.prefab")
{
    public override string TitleText => "特訓";

    public static Task Open(CardGrowthArgs args, CancellationToken token) => DialogManager.Open<CardTrainingDialog>(args, token);
}

public sealed class CardTrainingDialogFacilitator : BodyButtonFacilitatorBase<CardGrowthArgs>
{
    protected override DialogBotButton CloseButton => Roles.View<CardTrainingMainView>().CloseButton;

    protected override PresenterBase CreatePresenter() => new CardTrainingPresenter(Roles, Args.CardModel);
}
