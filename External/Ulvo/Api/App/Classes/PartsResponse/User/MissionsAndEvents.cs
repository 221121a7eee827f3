/*
 * Tracks a user's progress in missions, events and exchanges. The five mission classes have
 * identical columns apart from the id, yet share no base type, so common handling has to be
 * written per type or mapped first. Event rows are found by an event, battle or reward id.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class UDailyMission
{
    public long DailyMissionId { get; set; }
    /// <summary>
    /// Count and flags are stored independently: IsCleared is not computed from ClearedCount, so
    /// whoever changes the count also has to set the flag. A mission that is cleared but not yet
    /// collected has IsCleared true and IsReceived false.
    /// </summary>
    public int ClearedCount { get; set; }
    public bool IsCleared { get; set; }
    public bool IsReceived { get; set; }
}

[MemoryPackable]
public partial class UWeeklyMission
{
    public long WeeklyMissionId { get; set; }
    public int ClearedCount { get; set; }
    public bool IsCleared { get; set; }
    public bool IsReceived { get; set; }
}

[MemoryPackable]
public partial class UStandardMission
{
    public long StandardMissionId { get; set; }
    public int ClearedCount { get; set; }
    public bool IsCleared { get; set; }
    public bool IsReceived { get; set; }
}

[MemoryPackable]
public partial class UEventMission
{
    public long EventMissionId { get; set; }
    public int ClearedCount { get; set; }
    public bool IsCleared { get; set; }
    public bool IsReceived { get; set; }
}

[MemoryPackable]
public partial class UBeginnerMission
{
    public long BeginnerMissionId { get; set; }
    public int ClearedCount { get; set; }
    public bool IsCleared { get; set; }
    public bool IsReceived { get; set; }
}

[MemoryPackable]
public partial class UEvent
{
    public long EventId { get; set; }
    public int EventPt { get; set; }
    public int BonusBattleOccurrenceProbability { get; set; }
}

[MemoryPackable]
public partial class UEventBattle
{
    public long EventBattleId { get; set; }
    /// <summary>
    /// The highest level and the level in EventBattleLv are separate values, so changing one does
    /// not adjust the other.
    /// </summary>
    public int MaxEventBattleLv { get; set; }
    public int EventBattleLv { get; set; }
    /// <summary>
    /// An int, so the running total can hold at most 2,147,483,647.
    /// </summary>
    public int TotalBattleDamage { get; set; }
    public int EventBattleState { get; set; }
}

[MemoryPackable]
public partial class UEventPtLoopRewardContent
{
    /// <summary>
    /// One event can have many rows, so a row is told apart by event, loop and reward number
    /// together: reward 1 in loop 2 is a different entry from reward 1 in loop 3.
    /// </summary>
    public long EventId { get; set; }
    public int LoopCount { get; set; }
    public int RewardNo { get; set; }
}

[MemoryPackable]
public partial class UEventPtRewardContent
{
    /// <summary>
    /// The id is the whole row, so its presence in the list is the information; there is no flag or
    /// count to read.
    /// </summary>
    public long EventPtRewardContentId { get; set; }
}

[MemoryPackable]
public partial class UEventSpecialEffectChaostone
{
    /// <summary>
    /// Refers to UChaostone.ChaostoneNo. The row repeats no figures of the stone, so those have to
    /// be fetched through this number.
    /// </summary>
    public long ChaostoneNo { get; set; }
    public long EventSpecialEffectCardId { get; set; }
    public int Evolution { get; set; }
    public bool IsRental { get; set; }
}

[MemoryPackable]
public partial class UExchangeReward
{
    public long ExchangeRewardId { get; set; }
    public int ExchangeCount { get; set; }
}

[MemoryPackable]
public partial class UExchangeSticker
{
    public long ExchangeStickerId { get; set; }
    public int Num { get; set; }
}
