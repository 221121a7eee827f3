using Pelso.Live2D;
using Pelso.Scene.Dialog.StandardBattleDropItemList;
using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.StandardBattle.StandardBattleDeck;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

public sealed class StandardBattleLevelPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly StandardBattleLevelModelControl _model = roles.Model<StandardBattleLevelModelControl>();
    readonly StandardBattleLevelView _view = roles.View<StandardBattleLevelView>();
    readonly bool _isGuided = !DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.StandardBattle);

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        StandardBattleCommon.SetRecoveryActions(Token);
        BackActionManager.SetBackButtonAction(static () => HomeTopScene.ToNextScene());
        await BattleLive2dController.LoadModel(_model.Leader.GetBattleLive2DLoadPath(), cancellationToken, Token);
        _view.CenterView.SetBtlLive2D(_model.Leader);
        _view.SetBackgroundTexture(_model.Backdrop);
        _view.SetDeckData(_model.Deck);

        await Frames.Until(() => _view.IsAbleToAddElements, cancellationToken);
        foreach (var level in _model.Battles.Select(_model.DataOf))
        {
            var panel = _view.AddPanel(level);
            Bind(panel.SelectButton.OnClickAsObservable(), () => StandardBattleDeckScene.ToNextScene(new(level.BattleModel)), DialogButtonSEType.Confirm);
            Bind(panel.DetailButton.OnClickAsObservable(), () => StandardBattleDropItemListDialog.Open(new(level.DropRewardContents), Token));
        }
        await Frames.Next(cancellationToken);
        // The guide points at the easiest one.
        _view.SetPosition(_isGuided ? -1 : _model.Battles.FindIndex(static battle => battle.IsWin));
        StandardBattleCommon.PlayBGM();
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        if (_isGuided && _view.Panels.Count > 0) StandardBattleLevelGuide.Script(_view).Play(Token).Forget("battle guide");
        return Task.CompletedTask;
    }
}
