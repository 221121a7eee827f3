/*
 * Shows a card in one of two standings, at its first level or at its highest, on top of the common
 * card detail. The facilitator downloads the card's resources and supplies the models; the
 * presenter holds which standing is chosen, and the base presenter draws from Card. Two buttons
 * flip that choice, after which colours, info text and card are brought up to date together. The
 * buttons for growing the card are disabled, as the player may not own it.
 */
using OskorUI.ColorManagement;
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
    /// <summary>
    /// The presenter looks both models up by type in its constructor call, so they have to be
    /// registered before it is created.
    /// </summary>
    public GashaCardDetailDialogFacilitator() => AddModels(new GashaCardDetailDialogModelDialog(), new GashaCardDetailDialogModelPrefab());

    protected override DialogBotButton CloseButton => Roles.View<GashaCardDetailDialogMainView>().CloseButton;

    protected override PresenterBase CreatePresenter() => new GashaCardDetailDialogPresenter(Roles, Args.CardModel);

    public override async Task Download(CancellationToken cancellationToken)
    {
        // The card's own resources come first, then whatever the base needs; the dialog's download
        // is complete when both are.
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
    /// <summary>
    /// The one state behind Card, the button colours and the info text. Whoever changes it must
    /// call ShowLevel and Redraw, or the three no longer agree.
    /// </summary>
    bool _isCardBaseLevelView = true;

    /// <summary>
    /// Worked out anew at each reading, so it follows the flag without being stored. The first
    /// standing is level 1 with evolution and training 0; the second takes the level limit that
    /// holds at full evolution, with training 3.
    /// </summary>
    protected override CardStanding Card => _isCardBaseLevelView
        ? new(cardModel, 1, 0, 0)
        : new(cardModel, cardModel.GetCardLvMaxOnEvolutionMax(), CCardEvolution.CardEvolutionMax, LastTraining);

    /// <summary>The moving stone is shown off before it is earned.</summary>
    protected override bool HasMovingPicture => cardModel.Rarity == CCardRarity.SSR;

    public override Task Start(CancellationToken cancellationToken)
    {
        _mainView.SetButtonDisableColor();
        // The level buttons and texts are set up before the base starts, so the first standing is
        // already marked when the base goes to work.
        GashaUISetUp();
        return base.Start(cancellationToken);
    }

    /// <summary>
    /// Passes the level and evolution of the standing on show, so the list differs between the two
    /// buttons.
    /// </summary>
    protected override Task OpenGrowingList() => CardGrowingListDialog.Open(cardModel, Card.CardLv, Card.Evolution, Token);

    void GashaUISetUp()
    {
        _mainView.GashaUIOn();
        ShowLevel();
        // The filters are evaluated at each tap: a tap on the standing already shown is dropped,
        // and Switch can simply flip the flag. Without them a second tap on the same button would
        // show the other standing.
        Bind(_mainView.OnClickBaseLevelCardBtn.Where(_ => !_isCardBaseLevelView), Switch);
        Bind(_mainView.OnClickMaxLevelCardBtn.Where(_ => _isCardBaseLevelView), Switch);
    }

    Task Switch()
    {
        // Flipped first, because ShowLevel reads the flag and Redraw relies on Card, which depends
        // on it.
        _isCardBaseLevelView = !_isCardBaseLevelView;
        ShowLevel();
        return Redraw(keepsTab: true);
    }

    void ShowLevel()
    {
        if (_isCardBaseLevelView)
        {
            _mainView.SetBaseLevelColor();
            _mainView.SetInfoText();
            return;
        }
        _mainView.SetMaxLevelColor();
        _mainView.SetMaxInfoText();
    }
}

public sealed class GashaCardDetailDialogMainView : CardDetailMainViewBase
{
    [Field] OskorButton _evolutionButton = null!, _trainingButton = null!, _lvUpButton = null!, _baseLevelCardBtn = null!, _maxLevelCardBtn = null!;
    [Field] OskorColorSetController _baseLevelCardColorCtrl = null!, _maxLevelCardColorCtrl = null!;
    [Field] SceneObject _gashaUi = null!;
    [Field] Text _gashaTextInfo = null!;

    public Observable<Unit> OnClickBaseLevelCardBtn => _baseLevelCardBtn.OnClickAsObservable();
    public Observable<Unit> OnClickMaxLevelCardBtn => _maxLevelCardBtn.OnClickAsObservable();

    public void GashaUIOn()
    {
        _gashaUi.SetActive(true);
        ImageChangeButton.Object.SetActive(true);
    }

    public void SetButtonDisableColor() => _evolutionButton.Interactable = _trainingButton.Interactable = _lvUpButton.Interactable = false;
    /// <summary>
    /// Colour set 0 goes to the button of the standing on show and 1 to the other; SetMaxLevelColor
    /// is the mirror image.
    /// </summary>
    public void SetBaseLevelColor() => (_baseLevelCardColorCtrl.applyingColorSetIndex, _maxLevelCardColorCtrl.applyingColorSetIndex) = (0, 1);
    public void SetMaxLevelColor() => (_baseLevelCardColorCtrl.applyingColorSetIndex, _maxLevelCardColorCtrl.applyingColorSetIndex) = (1, 0);
    public void SetInfoText() => _gashaTextInfo.Value = StringCategory.UICommonDialog.Text("GashaInfo01");
    public void SetMaxInfoText() => _gashaTextInfo.Value = StringCategory.UICommonDialog.Text("GashaInfo02");
}
