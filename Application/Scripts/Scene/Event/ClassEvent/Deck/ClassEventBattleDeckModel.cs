using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using Pelso.SystemManager.HttpRequest.Card;
using Pelso.SystemManager.HttpRequest.StandardBattle;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>The boss that was chosen, the boost, and the start of the battle.</summary>
public sealed class ClassEventBattleDeckModel(ClassEventData classEventData) : CancellableModel
{
    const int WinningVoice = 68, LosingVoice = 69, HelpGroup = 26;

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
        _deckResourceHandler.CreateEnemeisSdIcon(_eventBattleModel);
        _deckResourceHandler.CreateItemIcon(_classEventModel.BossTicketItemModel!);
        _deckResourceHandler.CreateBackground(_classEventModel);
        return _deckResourceHandler.TaskAllLoad(cancellationToken);
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        _deckResourceHandler.Dispose();
        return Task.CompletedTask;
    }

    public void Initialize()
    {
        ActionSetBattleInfo(_eventBattleModel, _battleLevel, _deckResourceHandler.GetEnemeisSdIcon(_eventBattleModel),
            _deckResourceHandler.GetItemIcon(_classEventModel.BossTicketItemModel!));
        ActionSetClassEventBoostData(_boostData);
    }

    public void Boost(bool isPlus)
    {
        if (isPlus) _boostData.Plus();
        else _boostData.Minus();
        ActionSetClassEventBoostData(_boostData);
    }

    public void MoveBack() => ClassEventBattleLevelScene.ToNextScene(_classEventModel);
    public Task TaskEventValueCarousel() => CarouselDialog.OpenHelpCarouselDialog(HelpGroup, false, Token);

    public async Task TaskMoveBattle(BattleDeckData deck)
    {
        if (_boostData.AfterTicket < 0)
        {
            await BattleClasssEventCommon.TaskDialogOpenTicketShortage(Token);
            return;
        }
        var dropsDamage = _eventBattleModel.TotalBattleDamage > BattleClasssEventCommon.DamageAt(_eventBattleModel, _battleLevel);
        if (dropsDamage && await NormalDialog.Ask(NormalDialog.Title(66), NormalDialog.Body(212), [BotButton.No, BotButton.Yes], Token) == 0) return;

        using var hold = ScreenTapManager.HoldTap();
        // A notice of what the battle has brought would give its outcome away.
        NotificationManager.SetPause(true);
        try { StandardBattleIngameScene.ToNextScene(await Fight(deck)); }
        // After a failure that has led back to the title, the manager is gone.
        catch when (NotificationManager.IsReady)
        {
            NotificationManager.SetPause(false);
            throw;
        }
    }

    async Task<StandardBattleIngameScene.SceneArgs> Fight(BattleDeckData deck)
    {
        var (damage, wasBonus) = (BattleClasssEventCommon.DamageAt(_eventBattleModel, _battleLevel), BattleClasssEventCommon.IsBonusOccurred(_classEventModel));
        var order = new EventBattleOrder(_eventBattleModel, _battleLevel, _boostData.BoostCount, deck.DeckNo, deck.DeckName,
            deck.GetChaostoneNo(1), deck.GetChaostoneNo(2), deck.GetChaostoneNo(3), deck.GetChaostoneNo(4), deck.LinkSkills);
        var result = await (_eventBattleModel.EventBattleDifficulty == CEventBattleDifficulty.Bonus
            ? APIEventBattleBonusStart.Request(order, Token) : APIEventBattleStart.Request(order, Token));
        if (result.IsNeedSynthesis) await APICardSynthesis.Request(Token);
        SoundManager.PlayVoice01Type01((int)deck.GetChaostoneModel(1).CharaModel.Chara, result.IsWin ? WinningVoice : LosingVoice, null);
        return new StandardBattleIngameScene.SceneArgsClassEvent
        {
            ClassEventModel = _classEventModel, EventBattleModel = _eventBattleModel, BattleLevel = _battleLevel, EventBattleResult = result,
            CurrentTotalDamage = damage, IsCurrentBonusOccurred = wasBonus, BattleDeckModel = deck.BattleDeckModel, BattleLinkSkillModels = deck.LinkSkills,
            BattleDeckChaostone = deck.GetAllChaostoneModel(), RenderSpineNumPlus = 1,
        };
    }
}
