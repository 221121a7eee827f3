using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.CardDetail;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>A card that the player need not have: as it arrives, or fully grown.</summary>
public sealed class GashaCardDetailDialog() : DialogBase<GashaCardDetailDialogFacilitator>(DialogSize.DialogEX_NoTitle, DialogButtonType.None,
    GashaCommon.Dialogs + "Dialog_GashaCardDetail.prefab")
{
    public override string TitleText => "カード詳細";

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<GashaCardDetailDialog>(args, token);

    public sealed record DialogArgs(CardModel CardModel) : IDialogArgs;
}

public sealed class GashaCardDetailDialogFacilitator : BodyButtonFacilitatorBase<GashaCardDetailDialog.DialogArgs>
{
    public GashaCardDetailDialogFacilitator() => AddModels(new GashaCardDetailDialogModelDialog(), new GashaCardDetailDialogModelPrefab());

    protected override DialogBotButton CloseButton => Roles.View<GashaCardDetailDialogMainView>().CloseButton;

    protected override PresenterBase CreatePresenter() => new GashaCardDetailDialogPresenter(Roles, Args.CardModel);

    public override async Task Download(CancellationToken cancellationToken)
    {
        await ResourceManager.DownloadCardResources(Args.CardModel.CardId, true, true, cancellationToken);
        await base.Download(cancellationToken);
    }
}

public sealed class GashaCardDetailDialogModelDialog : CardDetailModelDialogBase;

public sealed class GashaCardDetailDialogModelPrefab : CardDetailDialogModelPrefab;

public sealed class GashaCardDetailDialogPresenter(Roles roles, CardModel cardModel) : CardDetailPresenterBase(
    roles, roles.View<GashaCardDetailDialogMainView>(), roles.Model<GashaCardDetailDialogModelPrefab>(), roles.Model<GashaCardDetailDialogModelDialog>())
{
    const int LastTraining = 3;

    readonly GashaCardDetailDialogMainView _mainView = roles.View<GashaCardDetailDialogMainView>();
    bool _isMax;

    protected override CardStanding Card =>
        _isMax ? new(cardModel, cardModel.GetCardLvMaxOnEvolutionMax(), CCardEvolution.CardEvolutionMax, LastTraining) : new(cardModel, 1, 0, 0);

    public override Task Start(CancellationToken cancellationToken)
    {
        Bind(_mainView.OnClickBaseLevelCardBtn.Where(_ => _isMax), Switch);
        Bind(_mainView.OnClickMaxLevelCardBtn.Where(_ => !_isMax), Switch);
        _mainView.ShowLevel(_isMax);
        return base.Start(cancellationToken);
    }

    protected override Task OpenGrowingList() => CardGrowingListDialog.Open(cardModel, Card.CardLv, Card.Evolution, Token);

    protected override int LevelOf(IChaoskillWithLevel skill) => Card.Evolution + 1;

    Task Switch()
    {
        _mainView.ShowLevel(_isMax = !_isMax);
        return Redraw();
    }
}

public sealed class GashaCardDetailDialogMainView : CardDetailMainViewBase
{
    [Field] OskorButton _baseLevelCardBtn = null!, _maxLevelCardBtn = null!;
    [Field] OskorUI.ColorManagement.OskorColorSetController _levelColors = null!;
    [Field] Text _gashaTextInfo = null!;

    public Observable<Unit> OnClickBaseLevelCardBtn => _baseLevelCardBtn.OnClickAsObservable();
    public Observable<Unit> OnClickMaxLevelCardBtn => _maxLevelCardBtn.OnClickAsObservable();

    public void ShowLevel(bool isMax)
    {
        _levelColors.applyingColorSetIndex = isMax ? 1 : 0;
        _gashaTextInfo.Value = StringCategory.UICommonDialog.Text(isMax ? "GashaInfo02" : "GashaInfo01");
    }
}
