/*
 * Plays the skill effect of a deck from a queue, one at a time. ListSkillEffects decides what
 * there is to play, SetPlaySkillEffectData clears what is left of an earlier run and fills the
 * queue, and WatchEffects works it off from OnUpdate.
 */
namespace Pelso.CommonComponent.BattleDeck;

public partial class BattleDeckPanelView
{
    const double SecondsBetweenEffects = .5;

    [Field] BattleDeckPlayEffect _skillEffect = null!;

    readonly List<BattleDeckPlayEffect> _battleDeckPlayEffectList = [];
    readonly Queue<BattleDeckPlayEffect> _queueBattleDeckPlayEffect = [];
    bool _isEffectMonitor;
    double _nextEffectTime;

    protected virtual bool IsPlayEffect => true;

    void ListSkillEffects(BattleDeckData deck)
    {
        _battleDeckPlayEffectList.Clear();
        if (deck.SkillValue <= 0) return;
        _skillEffect.SetNum(deck.SkillValue);
        _battleDeckPlayEffectList.Add(_skillEffect);
    }

    void SetPlaySkillEffectData()
    {
        while (_queueBattleDeckPlayEffect.TryDequeue(out var earlier)) earlier.Deactive();
        _battleDeckPlayEffectList.ForEach(_queueBattleDeckPlayEffect.Enqueue);
        (_isEffectMonitor, _nextEffectTime) = (_queueBattleDeckPlayEffect.Count > 0, 0);
    }

    void WatchEffects()
    {
        // The head is asked to Play in each frame until it returns true. The flag must be tested
        // first, since Peek throws on an empty queue.
        if (!_isEffectMonitor || Clock.UnscaledTime < _nextEffectTime || !_queueBattleDeckPlayEffect.Peek().Play()) return;
        _queueBattleDeckPlayEffect.Dequeue().Deactive();
        (_isEffectMonitor, _nextEffectTime) = (_queueBattleDeckPlayEffect.Count > 0, Clock.UnscaledTime + SecondsBetweenEffects);
    }
}
