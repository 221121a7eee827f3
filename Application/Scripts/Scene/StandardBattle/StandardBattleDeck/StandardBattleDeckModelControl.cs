/*
 * Keeps how many battles are to be fought and turns the buttons' events into a new count or into
 * the start. Both actions must be set and Load must be done before Initialize, which calls
 * ActionSetBattleInfo with the loaded picture and begins to watch the player's BP. Each change of
 * count goes through SetBp, which also tells the view. The start takes FightOnce or FightSeveral
 * according to the count.
 */
using Pelso.CommonComponent.BattleDeck;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameScene;

namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

/// <summary>How many times the battle is fought, one BP each, and its start.</summary>
public class StandardBattleDeckModelControl(StandardBattleModel standardBattle) : BattleDeckModelControlBase(new())
{
    readonly StandardBattleDeckResourceHandler _deckResourceHandler = new();
    int _battlePlayCount;
    bool _isStarting;

    public Action<StandardBattleModel, Sprite?> ActionSetBattleInfo { get; set; } = null!;

    /// <summary>The player's BP, how many are to be used, and what is left then.</summary>
    public Action<int, int, int> ActionSetBp { get; set; } = null!;

    static int BP => DomainModelManager.GetUserStatusModel().BP;

    public override Task Load(CancellationToken cancellationToken)
    {
        _deckResourceHandler.CreateEnemeisSdIcon(standardBattle.GetIconPath());
        return _deckResourceHandler.TaskAllLoad(cancellationToken);
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        _deckResourceHandler.Dispose();
        return base.Unload(cancellationToken);
    }

    public override void Initialize(BattleDeckResourceHandler resourceHandler)
    {
        BattleDeckControl.SetEffectiveAttribute((int)standardBattle.EffectiveAttributeType);
        base.Initialize(resourceHandler);
        ActionSetBattleInfo(standardBattle, _deckResourceHandler.GetEnemeisSdIcon());
        // The current BP comes through at once, which lifts the first count from 0 to 1 if there
        // is any. Later changes clamp the count again: 5 chosen and BP down to 3 gives 3. During a
        // start they are ignored, so the count stays as chosen.
        Observable.EveryValueChanged(this, static _ => BP).Where(_ => !_isStarting).Subscribe(_ => SetBp(_battlePlayCount)).RegisterTo(Token);
    }

    /// <summary>
    /// Any arrow argument but 0 takes one battle away. A step past either end is put right by
    /// SetBp.
    /// </summary>
    public void ButtonClickAction(StandardBattleDeckDefines.ButtonAction action, int arg)
    {
        if (action == StandardBattleDeckDefines.ButtonAction.BattleStart)
        {
            SoundManager.PlaySeConfirm();
            ButtonFlow.Start(TaskMoveBattle);
        }
        else if (action == StandardBattleDeckDefines.ButtonAction.BpArrow)
        {
            SoundManager.PlaySeTap();
            SetBp(_battlePlayCount + (arg == 0 ? 1 : -1));
        }
    }

    void SetBp(int count)
    {
        // The upper bound comes last, so without BP the count is 0 and not 1. With BP 3, a count
        // of 4 becomes 3 and a count of 0 becomes 1.
        _battlePlayCount = Math.Min(Math.Max(count, 1), BP);
        ActionSetBp(BP, _battlePlayCount, BP - _battlePlayCount);
    }

    async Task TaskMoveBattle()
    {
        if (_isStarting || !await CheckLeader()) return;
        // A count of 0 means no BP. A refill does not start the battle: the watched BP raises the
        // count to 1, and the player presses start again.
        if (_battlePlayCount < 1)
        {
            await NoBpQuestion.Ask(Token);
            return;
        }
        _isStarting = true;
        try { await TaskStartBattle(_battlePlayCount == 1 ? FightOnce : FightSeveral); }
        catch
        {
            // Only a failure or a cancellation frees the start again; after a success it stays
            // barred.
            _isStarting = false;
            throw;
        }
    }

    async Task<(SceneArgs, bool)> FightOnce()
    {
        var args = WithDeck(new SceneArgsStandardBattle { StandardBattleModel = standardBattle });
        await args.Fight(Deck.DeckName, Token);
        return (args, args.StandardBattleResult.IsWin);
    }

    /// <summary>
    /// One win is enough for the second value: lost, won, lost gives true.
    /// </summary>
    async Task<(SceneArgs, bool)> FightSeveral()
    {
        var args = WithDeck(new SceneArgsStandardBattleMulti { StandardBattleModel = standardBattle });
        await args.Fight(_battlePlayCount, Deck.DeckName, Token);
        return (args, args.StandardBattleMultiResult.BattleResultList.Exists(static one => one.IsWin));
    }
}
