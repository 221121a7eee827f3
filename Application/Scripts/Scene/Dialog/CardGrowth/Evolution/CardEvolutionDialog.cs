namespace Pelso.Scene.Dialog.CardEvolution;

/// <summary>Breaks a card's limit.</summary>
public sealed class CardEvolutionDialog() : DialogBase<CardEvolutionFacilitator>(DialogSize.DialogEX_NoTitle, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_CardEvolution.prefab")
{
    public override string TitleText => "限界突破";

    public static Task Open(CardGrowthArgs args, CancellationToken token) => DialogManager.Open<CardEvolutionDialog>(args, token);
}

public sealed class CardEvolutionFacilitator : BodyButtonFacilitatorBase<CardGrowthArgs>
{
    public CardEvolutionFacilitator() => AddModels(new CardEvolutionDialogModelPrefab());

    protected override DialogBotButton CloseButton => Roles.View<CardEvolutionDialogMainView>().CloseButton;

    protected override PresenterBase CreatePresenter() => new CardEvolutionDialogPresenter(Roles, Args.CardModel);
}
