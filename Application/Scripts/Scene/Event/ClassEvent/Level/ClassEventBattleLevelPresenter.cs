using Pelso.CommonComponent.BattleDeck;
using Pelso.Live2D;
using Pelso.Scene.Event.EventTop;
using Pelso.Scene.StandardBattle;

namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleLevelPresenter(Roles roles, ClassEventModel classEvent, bool isBonus) : PresenterBase(roles)
{
    readonly ClassEventBattleLevelView _view = roles.View<ClassEventBattleLevelView>();
    readonly ClassEventBattleModelPrefab _pictures = roles.Model<ClassEventBattleModelPrefab>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        StandardBattleCommon.SetRecoveryActions(Token);
        var deck = BattleDeckControl.SelectedDeck;
        if (deck.ChaostoneModel1?.CharaModel is { } leader)
        {
            await BattleLive2dController.LoadModel(leader.GetBattleLive2DLoadPath(), cancellationToken, Token);
            _view.CenterView.SetBtlLive2D(leader);
        }
        else _view.CenterView.Object.SetActive(false);
        _view.SetInfo(classEvent, deck, _pictures);
        foreach (var (i, button) in _view.DifficultyButtons.Index())
            Bind(button.OnClickAsObservable(), () => DisplayLevel(CEventBattleDifficulty.Easy + i));
        if (isBonus) DisplayLevel(CEventBattleDifficulty.Bonus);
        else DisplayDifficulty();
        StandardBattleCommon.PlayBGM();
    }

    public override Task Start(CancellationToken cancellationToken) => FadeResearchManager.FadeOut(cancellationToken);

    void DisplayDifficulty()
    {
        _view.DisplayDifficulty();
        BackActionManager.SetBackButtonAction(() => EventTopScene.ToNextScene(classEvent));
    }

    /// <summary>The level that is under way comes first, then the others from the highest down.</summary>
    void DisplayLevel(CEventBattleDifficulty difficulty)
    {
        var battle = BattleClasssEventCommon.BattleOf(classEvent, difficulty)!;
        _view.DisplayLevel();
        foreach (var level in Enumerable.Range(1, battle.MaxEventBattleLv).OrderByDescending(level => (BattleClasssEventCommon.DamageAt(battle, level), level)))
        {
            var chosen = new ClassEventData(classEvent, battle, level);
            var panel = _view.AddPanel();
            panel.Set(chosen, _pictures.Resources);
            panel.GetComponent<OskorButton>()!.OnClickAsObservable().Bind(() => TaskMoveNextScene(chosen), panel.Object.Token);
        }
        BackActionManager.SetBackButtonAction(DisplayDifficulty);
    }

    async Task TaskMoveNextScene(ClassEventData chosen)
    {
        if (new ClassEventBattleDeckBoostData(chosen).AfterTicket >= 0) ClassEventBattleDeckScene.ToNextScene(chosen);
        else await BattleClasssEventCommon.TaskDialogOpenTicketShortage(Token);
    }
}
