/*
 * Shows a card's picture and its stone's, and stores the one that is tapped. The facilitator
 * creates a single image model that serves as the choice, as the presenter's data and as the
 * source of the result. The presenter loads the pictures into it, shows them and turns taps into
 * SetType, which completes Chosen. The change button switches between the stones of the two
 * endings; the ending on show at the time of the request is the one that is stored.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>Chooses between a card's picture and its stone's, and stores both the card and the choice.</summary>
public sealed class SelectIllustDialog() : DialogBase<SelectIllustDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Scene/Profile/Prefab/PrefabParts/Dialog/Dialog_SelectIllust.prefab")
{
    /// <summary>
    /// The taps here yield only Card or Chaostone; ChaostoneAnim can come in as the current type
    /// from a profile whose stone moves.
    /// </summary>
    public enum IllustType { Card, Chaostone, ChaostoneAnim }

    public override string TitleText => StringCategory.UIPlayerProfile.Text("DialogTitle_SelectFavCard");

    public static Task<DialogResult> Open(CardModel card, IllustType current, CancellationToken cancellationToken) =>
        Open<SelectIllustDialog, DialogResult>(new DialogArgs(card, current), cancellationToken);

    public sealed record DialogArgs(CardModel ModelCard, IllustType Type) : IDialogArgs;
    public sealed record DialogResult(IllustType Type, bool IsCancel) : IDialogResult;
}

public sealed class SelectIllustDialogFacilitator : ChoiceFacilitatorBase<SelectIllustDialog.DialogArgs>
{
    SelectIllustDialogModelImageData _illustData = null!;

    protected override IChoiceModel Choice => _illustData;
    protected override BotButton[] Buttons => [BotButton.Cancel];

    protected override IDialogResult Conclude(bool isCancel) => new SelectIllustDialog.DialogResult(_illustData.Type, isCancel);

    protected override PresenterBase CreatePresenter()
    {
        // The model has to be added before the presenter is built, because the presenter looks it
        // up in Roles while being constructed. Choice and Conclude also need this field, so they
        // may be used only after this method.
        AddModels(_illustData = new(Args.ModelCard, Args.Type));
        return new SelectIllustDialogPresenterMain(Roles);
    }
}

public sealed class SelectIllustDialogModelImageData : PlayerProfileTopModelImageData, IChoiceModel
{
    readonly TaskCompletionSource _chosen = new();

    public SelectIllustDialogModelImageData(CardModel card, SelectIllustDialog.IllustType type)
    {
        (ModelCard, Type) = (card, type);
        // The ending starts as EdEp1, so only a stored EdEp2 needs the switch. A card whose stones
        // do not differ stays at EdEp1, as its change button is hidden and could not switch back.
        if (card.HasDifferentCharaChaostone && DomainModelManager.GetUserStatusModel().PlayerProfileIllustType == CPlayerProfileIllustType.EdEp2)
            ToggleChaostoneEpType();
    }

    /// <summary>The ending whose stone is shown.</summary>
    public CPlayerProfileIllustType PlayerProfileIllustType { get; private set; } = CPlayerProfileIllustType.EdEp1;

    public CResearchEdEpType EdEpType => EndingOf(PlayerProfileIllustType);
    public SelectIllustDialog.IllustType Type { get; private set; }
    public Task Chosen => _chosen.Task;

    public void SetType(SelectIllustDialog.IllustType type)
    {
        // Set before the task completes, since code waiting for Chosen may run inside TrySetResult
        // and read Type at once.
        Type = type;
        _chosen.TrySetResult();
    }

    public void ToggleChaostoneEpType() =>
        PlayerProfileIllustType = PlayerProfileIllustType == CPlayerProfileIllustType.EdEp2 ? CPlayerProfileIllustType.EdEp1 : CPlayerProfileIllustType.EdEp2;

    /// <summary>
    /// The type sent combines two states: Card is sent as Card, and anything else as the ending on
    /// show, so Chaostone with EdEp2 showing sends EdEp2. Whether the stone moves is not sent.
    /// </summary>
    public Task Request(CancellationToken cancellationToken) => APIUserProfileIllust.Request(ModelCard!.CardId,
        (int)(Type == SelectIllustDialog.IllustType.Card ? CPlayerProfileIllustType.Card : PlayerProfileIllustType), cancellationToken);
}

public sealed class SelectIllustDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly SelectIllustDialogModelImageData _modelImage = roles.Model<SelectIllustDialogModelImageData>();
    readonly SelectIllustDialogViewMain _mainView = roles.View<SelectIllustDialogViewMain>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        // The sprites read below are null until this has finished.
        await _modelImage.LoadPictures(Token);
        _mainView.ImageCard.Sprite = _modelImage.SpriteCard;
        _mainView.ButtonChange.Object.SetActive(_modelImage.ModelCard!.HasDifferentCharaChaostone);
        var shown = SetCardImage();
        // Left running so that Prepare need not wait for the moving stone; the task is kept for
        // the change button.
        shown.Forget("stone");
        Bind(_mainView.OnClickCard, () => _modelImage.SetType(SelectIllustDialog.IllustType.Card), DialogButtonSEType.Confirm);
        Bind(_mainView.OnClickChaostone, () => _modelImage.SetType(SelectIllustDialog.IllustType.Chaostone), DialogButtonSEType.Confirm);
        Bind(_mainView.OnClickChange, async () =>
        {
            // Lets the first showing end, so that it and the next one do not drive the same stone
            // view at once.
            await shown;
            _modelImage.ToggleChaostoneEpType();
            await SetCardImage();
        });
    }

    async Task SetCardImage()
    {
        _mainView.Chaostone.ShowStill(_modelImage.SpriteOf(_modelImage.PlayerProfileIllustType));
        // Without a movie the still picture is the final state.
        if (_modelImage.ModelCard is not { HasChaostoneMovie: true } card) return;
        // The still picture is seen first: the model takes longer than a dialog may.
        await Frames.Delay(.1, Token);
        await _mainView.Chaostone.ShowMoving(card, _modelImage.EdEpType, Token);
    }
}

public sealed class SelectIllustDialogViewMain : ViewBase
{
    [Field] OskorImage _imageCard = null!;
    [Field] ProfileIllust _chaostone = null!;
    [Field] OskorButton _buttonChange = null!;
    [Field] OskorButton _buttonSetCard = null!;
    [Field] OskorButton _buttonSetChaostone = null!;

    public OskorImage ImageCard => _imageCard;
    public ProfileIllust Chaostone => _chaostone;
    public OskorButton ButtonChange => _buttonChange;
    public Observable<Unit> OnClickChange => _buttonChange.OnClickAsObservable();
    public Observable<Unit> OnClickCard => _buttonSetCard.OnClickAsObservable();
    public Observable<Unit> OnClickChaostone => _buttonSetChaostone.OnClickAsObservable();
}
