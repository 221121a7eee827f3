/*
 * Shows the player's lifetime records in a dialog with a single close button. The facilitator
 * wraps the activity and user models in one dialog model, and the presenter copies its values into
 * the view. Prepare first loads the character icon and sets up the chaostone side by side, then
 * writes the texts. The best character and the chaostone may both be missing, and their parts of
 * the dialog are then hidden.
 */
using System.Globalization;
using Pelso.Scene.Dialog.ChaostoneDetail;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>The player's records since the first day.</summary>
public sealed class ActivityStatusDialog() : DialogBase<ActivityStatusDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Scene/Profile/Prefab/PrefabParts/Dialog/Dialog_ActivityStatus.prefab")
{
    public override string TitleText => StringCategory.UIPlayerProfile.Text("ActivityStatus");

    public static Task Open(CancellationToken cancellationToken) => DialogManager.Open<ActivityStatusDialog>(null, cancellationToken);
}

public sealed class ActivityStatusDialogFacilitator : DialogFacilitatorBase
{
    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter()
    {
        // The model must be added before the presenter is built, because the presenter looks it up
        // in its field initialisers.
        AddModels(new ActivityStatusDialogModelActivityData(DomainModelManager.GetActivityStatusModel(), DomainModelManager.GetUserStatusModel()));
        return new ActivityStatusDialogPresenterMain(Roles);
    }
}

/// <summary>
/// Reads the two domain models through to the dialog; most values are taken afresh at each access,
/// but the chaostone entry is picked once, at construction, as the one with the smallest Ranking.
/// </summary>
public sealed class ActivityStatusDialogModelActivityData(ActivityStatusModel record, UserStatusModel user) : ModelBase
{
    public DateTime GameStartDate => user.InsDate.DateTime;
    public long Research => record.ResearchCount;
    public int HighScore => record.BestScore;
    public int EdEp => record.EdEpCount;
    public long Win => record.BattleWinCount;
    public int TotalCombatPower => record.BestTotalCombatPower;

    /// <summary>None before the first run.</summary>
    public ChaostoneRankingModel? ChaostoneRankModel { get; } =
        record.BestScoreChaostoneCardModel?.ChaostoneRankingModelCollection.MinBy(static entry => entry.Ranking);

    /// <summary>None before the first win.</summary>
    public string? CharaName => Hero?.CharaName;

    /// <summary>
    /// Null until SetDefault has finished, and still null afterwards when there is no win.
    /// </summary>
    public Sprite? SpriteSdIcon { get; private set; }

    /// <summary>
    /// The win count decides, not the record's character: with 0 wins the result is null even if a
    /// character is set, and name and icon follow from that.
    /// </summary>
    CharaModel? Hero => Win > 0 ? record.BestBattleCharaModel : null;

    public async Task SetDefault(CancellationToken loadToken, CancellationToken unloadToken)
    {
        // The first token belongs to the loading, the second to the unloading; Prepare passes its
        // own token for the one and the presenter's Token for the other.
        if (Hero is { } hero) SpriteSdIcon = await ResourceManager.Load<Sprite>(hero.GetSDIcon01Path(), loadToken, unloadToken);
    }
}

public sealed class ActivityStatusDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly ActivityStatusDialogModelActivityData _modelActivity = roles.Model<ActivityStatusDialogModelActivityData>();
    readonly ActivityStatusDialogViewMain _mainView = roles.View<ActivityStatusDialogViewMain>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        // SetText has to wait for both, since it reads the sprite that SetDefault stores; run
        // earlier, it would put null into the image.
        await Task.WhenAll(_modelActivity.SetDefault(cancellationToken, Token), SetChaostone(_modelActivity.ChaostoneRankModel));
        SetText();
    }

    void SetText()
    {
        // The invariant culture keeps the slashes and the Gregorian year; the device's culture
        // could replace the separator or count years by another calendar.
        _mainView.TextGameStart.Value = _modelActivity.GameStartDate.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);
        _mainView.NumResearch.SetValue(_modelActivity.Research);
        _mainView.NumHighScore.SetValue(_modelActivity.HighScore);
        _mainView.NumEdEp.SetValue(_modelActivity.EdEp);
        _mainView.NumWin.SetValue(_modelActivity.Win);
        _mainView.NumTotalCombatPower.SetValue(_modelActivity.TotalCombatPower);
        // The name stands for the whole hero part: null hides the icon's object and leaves the
        // text empty.
        _mainView.ObjectSdIcon.SetActive(_modelActivity.CharaName != null);
        _mainView.TextCharaName.Value = _modelActivity.CharaName ?? "";
        _mainView.ImageSdIcon.Sprite = _modelActivity.SpriteSdIcon;
    }

    /// <summary>
    /// Without an entry the icon is hidden, no tap is bound and the task is already complete, so
    /// Prepare does not wait for it. With one, the tap opens the details of that same entry.
    /// </summary>
    Task SetChaostone(ChaostoneRankingModel? entry)
    {
        _mainView.ViewChaostone.Object.SetActive(entry != null);
        if (entry == null) return Task.CompletedTask;
        Bind(_mainView.ViewChaostone.OnClickIcon, () => ChaostoneDetailDialog.Open(entry, Token));
        return _mainView.ViewChaostone.SetChoatoneRanking(entry, Token);
    }
}

/// <summary>
/// Only hands out the prefab's parts; the presenter decides on their content and visibility.
/// </summary>
public sealed class ActivityStatusDialogViewMain : ViewBase
{
    [Field] Text _textGameStart = null!;
    [Field] ActivityStatusDialogSpriteNumView _numResearch = null!;
    [Field] CommonUISptiteNum01View _numHighScore = null!;
    [Field] CommonUISptiteNum01View _numEdEp = null!;
    [Field] ChaostoneIcon01View _viewChaostone = null!;
    [Field] ActivityStatusDialogSpriteNumView _numWin = null!;
    [Field] CommonUISptiteNum01View _numTotalCombatPower = null!;
    [Field] OskorImage _imageSdIcon = null!;
    [Field] Text _textCharaName = null!;
    [Field] SceneObject _objectSdIcon = null!;

    public Text TextGameStart => _textGameStart;
    public ActivityStatusDialogSpriteNumView NumResearch => _numResearch;
    public CommonUISptiteNum01View NumHighScore => _numHighScore;
    public CommonUISptiteNum01View NumEdEp => _numEdEp;
    public ChaostoneIcon01View ViewChaostone => _viewChaostone;
    public ActivityStatusDialogSpriteNumView NumWin => _numWin;
    public CommonUISptiteNum01View NumTotalCombatPower => _numTotalCombatPower;
    public OskorImage ImageSdIcon => _imageSdIcon;
    public Text TextCharaName => _textCharaName;
    public SceneObject ObjectSdIcon => _objectSdIcon;
}

/// <summary>
/// Takes the two counts that are long, research and wins; the int values go to
/// CommonUISptiteNum01View.
/// </summary>
public sealed class ActivityStatusDialogSpriteNumView : CommonUISptiteNum01LongView;
