/*
 * Prepares the deck screen of a class event and starts the battle against the chosen boss. Load
 * fetches the pictures, Initialize passes the event to the shared deck control and pushes boss and
 * boost data out through two actions, and Boost pushes again after each press. Both actions must
 * be set before Initialize, which calls them without a null check. TaskMoveBattle goes through the
 * checks and hands Fight to TaskStartBattle; Fight sends the order and builds the arguments of the
 * battle scene.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.BattleLinkSkill.ClassEvent;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.StandardBattle;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using Pelso.SystemManager.HttpRequest.Card;
using Pelso.SystemManager.HttpRequest.StandardBattle;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>The boss that was chosen, the boost, and the start of the battle.</summary>
public sealed class ClassEventBattleDeckModel(ClassEventData classEventData) : BattleDeckModelControlBase(new())
{
    const int HelpGroup = 26;

    readonly ClassEventBattleLevelResourceHandler _deckResourceHandler = new();
    readonly ClassEventBattleDeckBoostData _boostData = new(classEventData);
    readonly ClassEventModel _classEventModel = classEventData.ClassEventModel;
    readonly EventBattleModel _eventBattleModel = classEventData.EventBattleModel;
    readonly int _battleLevel = classEventData.EventBattleLevel;

    /// <summary>With the enemy's icon and the ticket's.</summary>
    public Action<EventBattleModel, int, Sprite?, Sprite?> ActionSetBattleInfo { get; set; } = null!;

    public Action<ClassEventBattleDeckBoostData> ActionSetClassEventBoostData { get; set; } = null!;
    public Sprite? Background => _deckResourceHandler.GetBackground();

    public override Task Load(CancellationToken cancellationToken)
    {
        // The three requests come first and TaskAllLoad then waits for them together. Initialize
        // and Background read the results, so they need Load to be done.
        _deckResourceHandler.CreateEnemeisSdIcon(_eventBattleModel);
        _deckResourceHandler.CreateItemIcon(_classEventModel.BossTicketItemModel!);
        _deckResourceHandler.CreateBackground(_classEventModel);
        return _deckResourceHandler.TaskAllLoad(cancellationToken);
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        _deckResourceHandler.Dispose();
        return base.Unload(cancellationToken);
    }

    public override void Initialize(BattleDeckResourceHandler resourceHandler)
    {
        BattleDeckControl.SetClassEventModel(_classEventModel);
        BattleDeckControl.SetEffectiveAttribute((int)_eventBattleModel.EffectiveAttributeType);
        // The event is bound in here because the control passes only slots and attribute.
        BattleDeckControl.FuncGetChaostoneConfirmedSkill = (slots, attribute) => BattleCommon.CalcChaostoneConfirmedSkill(slots, attribute, _classEventModel);
        BattleDeckControl.FuncTaskEventValueCarousel = TaskEventValueCarousel;
        base.Initialize(resourceHandler);
        ActionSetBattleInfo(_eventBattleModel, _battleLevel, _deckResourceHandler.GetEnemeisSdIcon(_eventBattleModel),
            _deckResourceHandler.GetItemIcon(_classEventModel.BossTicketItemModel!));
        ActionSetClassEventBoostData(_boostData);
    }

    public void Boost(bool isPlus)
    {
        if (isPlus) _boostData.Plus();
        else _boostData.Minus();
        // Pushed even when the count was at its limit and did not change.
        ActionSetClassEventBoostData(_boostData);
    }

    public void MoveBack() => ClassEventBattleLevelScene.ToNextScene(_classEventModel);

    public async Task TaskMoveBattle()
    {
        // The event's end is asked first: IsLeftAtEnd has by then already moved to the event's
        // top, and nothing more may be started here.
        if (await BattleClasssEventCommon.IsLeftAtEnd(_classEventModel, Token) || !await CheckLeader()) return;
        // Exactly enough passes: 10 tickets at a cost of 10 leave 0.
        if (_boostData.AfterTicket < 0)
        {
            await BattleClasssEventCommon.TaskDialogOpenTicketShortage(Token);
            return;
        }
        // True only when damage was dealt at another level: 300 at level 5 compares 300 > 0 for
        // level 7, but 300 > 300 for level 5 itself.
        var dropsDamage = _eventBattleModel.TotalBattleDamage > BattleClasssEventCommon.DamageAt(_eventBattleModel, _battleLevel);
        // Answer 0 is No, the first button in the list, and starts nothing.
        if (dropsDamage && await NormalDialog.Ask(NormalDialog.Title(66), NormalDialog.Body(212), [BotButton.No, BotButton.Yes], Token) == 0) return;
        await TaskStartBattle(Fight);
    }

    protected override Task TaskLinkSkillDialog() => BattleLinkSkillDialogClassEvent.Open(
        new(Deck.GetBattleLinkSkillModels(), Deck.GetAllChaostoneModel(), BattleDeckControl.EffectiveAttribute, _classEventModel), Token);

    Task TaskEventValueCarousel() => CarouselDialog.OpenHelpCarouselDialog(HelpGroup, false, Token);

    async Task<(StandardBattleIngameScene.SceneArgs, bool)> Fight()
    {
        var deck = Deck;
        // Read before the request, so the battle scene gets the damage and bonus state from before
        // this fight, even if the answer updates the models.
        var (damage, wasBonus) = (BattleClasssEventCommon.DamageAt(_eventBattleModel, _battleLevel), BattleClasssEventCommon.IsBonusOccurred(_classEventModel));
        var order = new EventBattleOrder(_eventBattleModel, _battleLevel, _boostData.BoostCount, deck.DeckNo, deck.DeckName,
            deck.GetChaostoneNo(1), deck.GetChaostoneNo(2), deck.GetChaostoneNo(3), deck.GetChaostoneNo(4), deck.GetBattleLinkSkillModels());
        var result = await (_eventBattleModel.EventBattleDifficulty == CEventBattleDifficulty.Bonus
            ? APIEventBattleBonusStart.Request(order, Token) : APIEventBattleStart.Request(order, Token));
        // Awaited before the arguments are returned, so the battle scene is not given them while
        // this is still running.
        if (result.IsNeedSynthesis) await APICardSynthesis.Request(Token);
        return (WithDeck(new StandardBattleIngameScene.SceneArgsClassEvent
        {
            ClassEventModel = _classEventModel, EventBattleModel = _eventBattleModel, BattleLevel = _battleLevel, EventBattleResult = result,
            CurrentTotalDamage = damage, IsCurrentBonusOccurred = wasBonus,
        }), result.IsWin);
    }
}
