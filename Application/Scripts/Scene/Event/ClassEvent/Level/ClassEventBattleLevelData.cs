/*
 * Holds each difficulty's battle and icons for the level scene, together with the values shown
 * around the lists. The model creates the entries, adds the battles and, after loading, the icons;
 * the views then read them.
 */
namespace Pelso.Scene.Event.ClassEvent;

/// <summary>A difficulty with its boss.</summary>
public sealed class ClassEventBattleLevelData(CEventBattleDifficulty difficulty)
{
    public CEventBattleDifficulty BattleDiffilculty => difficulty;
    public EventBattleModel? EventBattleModel { get; private set; }
    public Sprite? IconTicket { get; set; }
    public Sprite? IconEnemy { get; set; }
    public bool IsBonusOccured { get; private set; }
    /// <summary>
    /// Without a battle an entry is closed. The bonus also needs a state other than None.
    /// </summary>
    public bool IsOpen => EventBattleModel is { } battle && (difficulty != CEventBattleDifficulty.Bonus || battle.EventBattleState != CEventBattleState.None);

    /// <summary>It takes the place of the one before.</summary>
    public void Add(EventBattleModel battle) => EventBattleModel = battle;

    /// <summary>
    /// The answer is stored, so it stays the same until the next call.
    /// </summary>
    public void SetBonusOccured(ClassEventModel classEvent) => IsBonusOccured = BattleClasssEventCommon.IsBonusOccurred(classEvent);
}

/// <summary>What stands around the lists.</summary>
public sealed record ClassEventBattleLevelInfo(string DeckName, int TotalPower, int EventPt, int Ticket, Sprite? IconTicket, Sprite? Background);
