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
    protected override PresenterBase CreatePresenter() => new ActivityStatusDialogPresenterMain(Roles);
}

public sealed class ActivityStatusDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly ActivityStatusDialogViewMain _mainView = roles.View<ActivityStatusDialogViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        var record = DomainModelManager.GetActivityStatusModel();
        var best = record.BestScoreChaostoneCardModel?.ChaostoneRankingModelCollection.MinBy(static entry => entry.Ranking);
        _mainView.SetText(DomainModelManager.GetUserStatusModel().InsDate, record);
        if (best != null) Bind(_mainView.ViewChaostone.OnClickIcon, () => ChaostoneDetailDialog.Open(best, Token));
        return Task.WhenAll(_mainView.SetChaostone(best, Token), _mainView.SetChara(record.BattleWinCount > 0 ? record.BestBattleCharaModel : null, Token));
    }
}

public sealed class ActivityStatusDialogViewMain : ViewBase
{
    [Field] Text _textGameStart = null!;
    [Field] CommonUISptiteNum01LongView _numResearch = null!;
    [Field] CommonUISptiteNum01View _numHighScore = null!;
    [Field] CommonUISptiteNum01View _numEdEp = null!;
    [Field] ChaostoneIcon01View _viewChaostone = null!;
    [Field] CommonUISptiteNum01LongView _numWin = null!;
    [Field] CommonUISptiteNum01View _numTotalCombatPower = null!;
    [Field] OskorImage _imageSdIcon = null!;
    [Field] Text _textCharaName = null!;
    [Field] SceneObject _objectSdIcon = null!;

    public ChaostoneIcon01View ViewChaostone => _viewChaostone;

    public void SetText(DateTimeOffset gameStartDate, ActivityStatusModel record)
    {
        _textGameStart.Value = gameStartDate.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);
        _numResearch.SetValue(record.ResearchCount);
        _numHighScore.SetValue(record.BestScore);
        _numEdEp.SetValue(record.EdEpCount);
        _numWin.SetValue(record.BattleWinCount);
        _numTotalCombatPower.SetValue(record.BestTotalCombatPower);
    }

    public async Task SetChaostone(ChaostoneRankingModel? entry, CancellationToken cancellationToken)
    {
        _viewChaostone.Object.SetActive(entry != null);
        if (entry == null) return;
        _viewChaostone.SetChaostoneType1WithoutSprite(entry);
        _viewChaostone.SetChaostoneImg(await ResourceManager.Load<Sprite>(entry.GetChaostone01Path(), cancellationToken, cancellationToken));
    }

    public async Task SetChara(CharaModel? chara, CancellationToken cancellationToken)
    {
        _objectSdIcon.SetActive(chara != null);
        if (chara == null) return;
        _textCharaName.Value = chara.CharaName;
        _imageSdIcon.Sprite = await ResourceManager.Load<Sprite>(chara.GetSDIcon01Path(), cancellationToken, cancellationToken);
    }
}
