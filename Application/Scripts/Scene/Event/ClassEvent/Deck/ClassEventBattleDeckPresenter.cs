using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.StandardBattle;

namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleDeckPresenter(Roles roles) : BattleDeckPresenterBase(roles)
{
    readonly ClassEventBattleDeckModel _model = roles.Model<ClassEventBattleDeckModel>();
    readonly ClassEventBattleDeckView _view = roles.View<ClassEventBattleDeckView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        _model.CreateCancellationTokenSource(Token);
        (_model.ActionSetBattleInfo, _model.ActionSetClassEventBoostData) = (_view.Center.SetBattleInfo, _view.Center.SetBoostData);
        _model.Initialize();
        _view.SetBackground(_model.Background);
        Bind(_view.Center.Boost.OnPlus, () => _model.Boost(true));
        Bind(_view.Center.Boost.OnMinus, () => _model.Boost(false));
        Bind(_view.Center.OnStartBattle, TaskStart, DialogButtonSEType.Confirm);
        await base.Prepare(cancellationToken);
        Bind(DeckView.OnPanels(static panel => ((ClassEventBattleDeckPanelView)panel).OnClickEffectValue), _model.TaskEventValueCarousel);
        StandardBattleCommon.SetRecoveryActions(Token);
        BackActionManager.SetBackButtonAction(_model.MoveBack);
        StandardBattleCommon.PlayBGM();
    }

    async Task TaskStart()
    {
        if (await CheckLeader()) await _model.TaskMoveBattle(Deck);
    }
}
