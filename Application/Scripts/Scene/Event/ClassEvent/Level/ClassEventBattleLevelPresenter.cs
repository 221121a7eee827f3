/*
 * Joins the model and the view of the level scene. Prepare connects their callbacks, loads the
 * pictures and the leader's Live2D model side by side, and then fills the view. Start plays the
 * first list, the background and the fade together.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Live2D;
using Pelso.Scene.Header;
using Pelso.Scene.StandardBattle;

namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleLevelPresenter(Roles roles) : PresenterBase(roles)
{
    readonly ClassEventBattleLevelModel _model = roles.Model<ClassEventBattleLevelModel>();
    readonly ClassEventBattleLevelView _view = roles.View<ClassEventBattleLevelView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        HeaderRefills.Offer(Token);
        _model.CreateCancellationTokenSource(Token);
        (_model.FuncTaskDisplayDifficulty, _model.FuncTaskDisplayLevel) = (_view.TaskDisplayDifficulty, _view.TaskDisplayLevel);
        (_model.ActionSetEventInfo, _model.ActionSetBonusEnabled) = (_view.SetEventBattleInfo, _view.SetBonusEnabled);
        // Has to come before Start, because the level panels built there report through this
        // action.
        _view.SetButtonAction(_model.ButtonAction);

        var (resourceHandler, deck) = (new ClassEventBattleLevelResourceHandler(), BattleDeckControl.SelectedDeck);
        // An empty first slot gives null: no Live2D model is loaded, and the view hides the
        // figure.
        var leader = deck.ChaostoneModel1?.CharaModel;
        // Queues the pictures, so it must precede TaskAllLoad, just as Initialize must follow it.
        _model.Prepare(resourceHandler);
        await Task.WhenAll(resourceHandler.TaskAllLoad(Token),
            leader == null ? Task.CompletedTask : BattleLive2dController.LoadModel(leader.GetBattleLive2DLoadPath(), cancellationToken, Token));
        _view.SetBtlLive2D(leader);
        _model.Initialize(deck);
        StandardBattleCommon.PlayBGM();
    }

    public override Task Start(CancellationToken cancellationToken) =>
        Task.WhenAll(_model.TaskDisplayDefault(), _view.TaskDisplayBackground(), FadeResearchManager.FadeOut(cancellationToken));
}
