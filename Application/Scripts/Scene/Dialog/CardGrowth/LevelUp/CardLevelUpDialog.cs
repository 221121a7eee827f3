namespace Pelso.Scene.Dialog.CardLevelUp;

public sealed class CardLevelUpDialog() : DialogBase<CardLevelUpDialogFacilitator>(DialogSize.DialogEX_NoTitle, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_CardLvup.prefab")
{
    public override string TitleText => "";

    public static Task Open(CardGrowthArgs args, CancellationToken token) => DialogManager.Open<CardLevelUpDialog>(args, token);
}

public sealed class CardLevelUpDialogFacilitator : BodyButtonFacilitatorBase<CardGrowthArgs>
{
    protected override DialogBotButton CloseButton => Roles.View<CardLevelUpDialogMainView>().CloseButton;

    protected override PresenterBase CreatePresenter() => new CardLevelUpDialogPresenter(Roles, Args.CardModel);
}
