/*
 * Wires the deck control and the strip view to each other and brings the screen up. Prepare sets
 * the callbacks in both directions, initializes the model, loads the assets it has named, and only
 * then builds the view and fills its panels. Start plays the pose effect and sets TaskUpdate going
 * without waiting for it.
 */
using Pelso.Scene;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>Joins a deck screen's editor to its strip of decks.</summary>
public abstract class BattleDeckPresenterBase<TModel, TView>(Roles roles, TModel modelControl, TView deckView) : PresenterBase(roles)
    where TModel : BattleDeckModelControlBase where TView : BattleDeckViewBase
{
    protected TModel ModelControl => modelControl;
    protected TView DeckView => deckView;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        var control = modelControl.BattleDeckControl;
        control.ActionSetActiveTab = deckView.SetActiveTab;
        control.ActionSetDeckData = deckView.SetDeckData;
        control.ActionSetDeckNameChange = deckView.SetDeckName;
        control.ActionBattleDeckViewActionParameterCallback = deckView.ExecViewActionParameter;
        // A lambda, so that the index is read at each call and not fixed now.
        control.FuncGetActiveElementIndex = () => deckView.ActiveElementIndex;
        control.FuncGetScrollNodeStatuses = deckView.GetScrollNodeStatuses;
        deckView.ActionViewButtonClick = modelControl.ViewButtonClick;
        deckView.ActionMoveActiveElement = control.MoveActiveElement;
        deckView.ActionMoveElementDirection = control.MoveElementDirection;
        deckView.ActionMoveTabRefresh = control.MoveTabRefresh;

        var handler = new BattleDeckResourceHandler();
        // Must precede Initialize, which hands the model's token to the control.
        modelControl.CreateCancellationTokenSource(Token);
        modelControl.Initialize(handler);
        // Registered before the load below, so the icon arrives together with the sprites and
        // figures.
        handler.CreateHandleIconChaostone();
        await handler.TaskAllLoad(cancellationToken);
        // The sprites can be fetched only after the load, and the slots need them before
        // CreatePanelData shows the decks.
        control.InitResouceLoadBeforeSet();
        await deckView.Initialize(handler.GetChaostoneIcon(), control.DeckCount, cancellationToken);
        // Calls back into the view, so the view has to be initialized first.
        CreatePanelData();
        await deckView.TaskLoopStart(cancellationToken);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        deckView.PlayTorixDearnessEffect();
        TaskUpdate().Forget("deck screen");
        return Task.CompletedTask;
    }

    protected virtual void CreatePanelData() => modelControl.BattleDeckControl.CreatePanelData();

    /// <summary>What the screen does by itself once it is in.</summary>
    protected virtual Task TaskUpdate() => Task.CompletedTask;
}
