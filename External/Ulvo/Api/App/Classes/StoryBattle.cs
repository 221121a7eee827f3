/*
 * Defines the exchange that runs a story battle; unlike the standard battle it takes no count and
 * declares no rewards, only the outcome, battle progress and decks.
 */
namespace Api.App.Classes.StoryBattle;

[MemoryPackable]
public partial class StartRequest : IClassesRequest
{
    public long StoryBattleId { get; set; }
    public int UseDeckNo { get; set; }
    public PartsRequest.UBattleDeck? UBattleDeck { get; set; }
    public List<PartsRequest.BattleLinkSkill>? BattleLinkSkillIdList { get; set; }
}

[MemoryPackable]
public partial class StartResponse : AnClassesResponse
{
    public bool IsWin { get; set; }
    public long CombatPower { get; set; }
    public List<UStoryBattle>? UStoryBattle { get; set; }
    public List<UBattleDeck>? UBattleDeck { get; set; }
}
