/*
 * Carries changed user rows in two independent halves, rewards and missions, either of which can
 * be null. Every property inside the halves has a counterpart of the same name in BasicUser and
 * uses the same row class. A receiver can therefore match a row to the user data it already holds
 * by that row's id columns.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class UpdateInfo
{
    public RewardUpdate? RewardUpdate { get; set; }
    public MissionUpdate? MissionUpdate { get; set; }
}

[MemoryPackable]
public partial class RewardUpdate
{
    /// <summary>
    /// Nullable so that null can mean no count is given, while 0 is a real count of an empty box.
    /// Collapsing null to 0 would erase that difference.
    /// </summary>
    [OptionalInt] public int? PresentBoxContentCount { get; set; }
    /// <summary>
    /// A null list carries no rows for its table, which is not a statement that the user has none;
    /// BasicUser holds the full set of tables.
    /// </summary>
    public List<UStatus>? UStatus { get; set; }
    public List<UItem>? UItem { get; set; }
    public List<UDearnessItem>? UDearnessItem { get; set; }
    public List<UGashaTicket>? UGashaTicket { get; set; }
    public List<UExchangeSticker>? UExchangeSticker { get; set; }
    public List<UGasha>? UGasha { get; set; }
    public List<UGashaTicketPaid>? UGashaTicketPaid { get; set; }
    public List<UDearnessStory>? UDearnessStory { get; set; }
    public List<UClassStory>? UClassStory { get; set; }
    public List<UCard>? UCard { get; set; }
    public List<UTmpCard>? UTmpCard { get; set; }
    public List<UHonor>? UHonor { get; set; }
    public List<UVoice>? UVoice { get; set; }
    public List<UCostumeLive2D>? UCostumeLive2D { get; set; }
    public List<UCostumeSD>? UCostumeSD { get; set; }
    public List<UBgGroup>? UBgGroup { get; set; }
    public List<UAlbum>? UAlbum { get; set; }
    public List<UBGM>? UBGM { get; set; }
    public List<ULimeMessage>? ULimeMessage { get; set; }
    public List<UEventStoryParagraph>? UEventStoryParagraph { get; set; }
}

[MemoryPackable]
public partial class MissionUpdate
{
    /// <summary>
    /// The five mission lists have unrelated row types, so each has to be processed separately
    /// against its own id column.
    /// </summary>
    public List<UBeginnerMission>? UBeginnerMission { get; set; }
    public List<UDailyMission>? UDailyMission { get; set; }
    public List<UWeeklyMission>? UWeeklyMission { get; set; }
    public List<UStandardMission>? UStandardMission { get; set; }
    public List<UEventMission>? UEventMission { get; set; }
}
