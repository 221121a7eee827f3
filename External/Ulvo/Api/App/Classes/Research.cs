/*
 * Defines the request and response pairs that drive a research run. StartRequest picks an area and
 * deck; the actions inside the run then mostly send the current part and turn plus a target id,
 * and get back an updated UResearch with new log entries. ResultResponse instead returns rewards
 * and the player records outside the run, and ReturnResponse returns the lists that surround
 * UResearch. The lists are nullable, and MemoryPack keeps null distinct from empty, so a reader
 * has to handle both. StartRequest and StartResponse also exist in the battle namespaces, so code
 * using several of them must qualify the names.
 */
namespace Api.App.Classes.Research;

[MemoryPackable]
public partial class StartRequest : IClassesRequest
{
    public long ResearchAreaId { get; set; }
    public int UseDeckNo { get; set; }
    /// <summary>
    /// The PartsRequest qualifier selects the request-side deck type; the unqualified UResearchDeck
    /// in StartResponse is the response-side class, and the two are not interchangeable.
    /// </summary>
    public PartsRequest.UResearchDeck? UResearchDeck { get; set; }
    /// <summary>
    /// Sent apart from the deck; UResearch has a member of the same name for the running state.
    /// </summary>
    public long RentalUserId { get; set; }
}

[MemoryPackable]
public partial class StartResponse : AnClassesResponse
{
    public ResearchRewardEventInfo? ResearchRewardEventInfo { get; set; }
    public List<SupportEffectEventInfo>? SupportEffectEventInfo { get; set; }
    /// <summary>
    /// A list even though the request starts one run, in line with the other U-prefixed records in
    /// these responses.
    /// </summary>
    public List<UResearch>? UResearch { get; set; }
    public List<UResearchResearchPlace>? UResearchResearchPlace { get; set; }
    public List<UResearchResearchRequest>? UResearchResearchRequest { get; set; }
    public List<UResearchChaoskill>? UResearchChaoskill { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
    public List<UStatus>? UStatus { get; set; }
    public List<UResearchDeck>? UResearchDeck { get; set; }
}

[MemoryPackable]
public partial class TurnStartRequest : IClassesRequest
{
    /// <summary>
    /// Part and turn correspond to UResearch.ResearchPart and ResearchTurn, so the sender should
    /// take them from the latest UResearch it received.
    /// </summary>
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
}

[MemoryPackable]
public partial class TurnStartResponse : AnClassesResponse
{
    public List<UResearch>? UResearch { get; set; }
    public List<SupportEffectEventInfo>? SupportEffectEventInfo { get; set; }
    /// <summary>
    /// Within this namespace these entries come back only here and in ReturnResponse; other actions
    /// do not resend them.
    /// </summary>
    public List<UResearchActivatedSupportEffect>? UResearchActivatedSupportEffect { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
}

[MemoryPackable]
public partial class ResearchHolidayRequest : IClassesRequest
{
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
}

[MemoryPackable]
public partial class ResearchHolidayResponse : AnClassesResponse
{
    /// <summary>
    /// UResearchLog calls its holiday outcome ResearchHolidayResultType, without "Energy", so do
    /// not match the two by name.
    /// </summary>
    public int ResearchHolidayEnergyResultType { get; set; }
    public ResearchRewardEventInfo? ResearchRewardEventInfo { get; set; }
    public List<SupportEffectEventInfo>? SupportEffectEventInfo { get; set; }
    public List<UResearch>? UResearch { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
}

[MemoryPackable]
public partial class TargetCheckRequest : IClassesRequest
{
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
}

[MemoryPackable]
public partial class TargetCheckResponse : AnClassesResponse
{
    /// <summary>
    /// UResearchLog has a member of the same name, so the outcome can appear both here and in the
    /// log entries below.
    /// </summary>
    public int TargetCheckResultType { get; set; }
    public ResearchRewardEventInfo? ResearchRewardEventInfo { get; set; }
    public List<UResearch>? UResearch { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
}

[MemoryPackable]
public partial class QuarvelRequest : IClassesRequest;

[MemoryPackable]
public partial class QuarvelResponse : AnClassesResponse
{
    /// <summary>
    /// The request has no members of its own, so the effect of this action is visible only through
    /// the returned run state.
    /// </summary>
    public List<UResearch>? UResearch { get; set; }
}

[MemoryPackable]
public partial class BattleRequest : IClassesRequest;

[MemoryPackable]
public partial class BattleResponse : AnClassesResponse
{
    /// <summary>
    /// Unlike the StartResponse types of the battle namespaces, this declares no IsWin; the
    /// returned UResearch is what shows the new state.
    /// </summary>
    public List<UResearch>? UResearch { get; set; }
}

[MemoryPackable]
public partial class ResultRequest : IClassesRequest;

[MemoryPackable]
public partial class ResultResponse : AnClassesResponse
{
    public int BonusValue { get; set; }
    public bool NeedFollowDialog { get; set; }
    /// <summary>
    /// Ordinary rewards and event special effect rewards are separate lists; showing only this one
    /// would leave out the second.
    /// </summary>
    public CommonRewardList? RewardList { get; set; }
    public CommonRewardList? EventSpecialEffectRewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    /// <summary>
    /// From here on come player records that outlive the run, such as episodes, stories and
    /// dearness. Neither UResearch nor UResearchLog is among them.
    /// </summary>
    public List<UChaostone>? UChaostone { get; set; }
    public List<UEventSpecialEffectChaostone>? UEventSpecialEffectChaostone { get; set; }
    public List<UChaostoneRanking>? UChaostoneRanking { get; set; }
    public List<UResearchEp>? UResearchEp { get; set; }
    public List<USupportEp>? USupportEp { get; set; }
    public List<UCharaEp>? UCharaEp { get; set; }
    public List<UResearchAreaEp>? UResearchAreaEp { get; set; }
    public List<UUser>? UUser { get; set; }
    public List<UStoryMainParagraph>? UStoryMainParagraph { get; set; }
    public List<UStoryBattle>? UStoryBattle { get; set; }
    public List<UDearnessLvChara>? UDearnessLvChara { get; set; }
    public List<UDearnessLvClass>? UDearnessLvClass { get; set; }
    public List<UDearnessLvCharaReward>? UDearnessLvCharaReward { get; set; }
    public List<UDearnessLvClassReward>? UDearnessLvClassReward { get; set; }
    public List<UActivityStatus>? UActivityStatus { get; set; }
}

[MemoryPackable]
public partial class ReturnRequest : IClassesRequest;

[MemoryPackable]
public partial class ReturnResponse : AnClassesResponse
{
    /// <summary>
    /// The main UResearch record is not part of this response, only the lists around it, so a
    /// caller that needs the run state must already hold it.
    /// </summary>
    public List<UResearchResearchPlace>? UResearchResearchPlace { get; set; }
    public List<UResearchChaoskill>? UResearchChaoskill { get; set; }
    public List<UResearchResearchRequest>? UResearchResearchRequest { get; set; }
    public List<UResearchEventItemBox>? UResearchEventItemBox { get; set; }
    public List<UResearchActivatedSupportEffect>? UResearchActivatedSupportEffect { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
}

[MemoryPackable]
public partial class DeleteRequest : IClassesRequest;

[MemoryPackable]
public partial class DeleteResponse : AnClassesResponse;

[MemoryPackable]
public partial class ResearchAreaRequest : IClassesRequest
{
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
    /// <summary>
    /// Matches UResearchResearchPlace.ResearchPlaceId; the response returns that list along with
    /// the run state.
    /// </summary>
    public long ResearchPlaceId { get; set; }
}

[MemoryPackable]
public partial class ResearchAreaResponse : AnClassesResponse
{
    /// <summary>
    /// Also present on UResearchLog under the same name, whereas ItemDropType has no counterpart
    /// there.
    /// </summary>
    public int ResearchAreaResultType { get; set; }
    public int ItemDropType { get; set; }
    public ResearchRewardEventInfo? ResearchRewardEventInfo { get; set; }
    public List<SupportEffectEventInfo>? SupportEffectEventInfo { get; set; }
    public List<UResearch>? UResearch { get; set; }
    public List<UResearchResearchPlace>? UResearchResearchPlace { get; set; }
    public List<UResearchEventItemBox>? UResearchEventItemBox { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
}

[MemoryPackable]
public partial class ResearchRequestCardRequest : IClassesRequest
{
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
    /// <summary>
    /// Only the id is sent, without the category that UResearchResearchRequest pairs with it;
    /// RequestReserveRequest, by contrast, sends both.
    /// </summary>
    public long ResearchRequestId { get; set; }
}

[MemoryPackable]
public partial class ResearchRequestCardResponse : AnClassesResponse
{
    public int ResearchRequestResultType { get; set; }
    /// <summary>
    /// A different type from the ResearchRewardEventInfo used by the other actions, so reward
    /// handling cannot be shared without a conversion.
    /// </summary>
    public ResearchRequestRewardEventInfo? ResearchRequestRewardEventInfo { get; set; }
    public List<UResearch>? UResearch { get; set; }
    public List<UResearchResearchRequest>? UResearchResearchRequest { get; set; }
    public List<UResearchChaoskill>? UResearchChaoskill { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
}

[MemoryPackable]
public partial class ResearchRequestResearchAreaRequest : IClassesRequest
{
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
    public long ResearchRequestId { get; set; }
}

[MemoryPackable]
public partial class ResearchRequestResearchAreaResponse : AnClassesResponse
{
    public int ResearchRequestResultType { get; set; }
    public ResearchRequestRewardEventInfo? ResearchRequestRewardEventInfo { get; set; }
    public List<UResearch>? UResearch { get; set; }
    public List<UResearchResearchRequest>? UResearchResearchRequest { get; set; }
    public List<UResearchChaoskill>? UResearchChaoskill { get; set; }
    /// <summary>
    /// The one member that ResearchRequestCardResponse lacks. It stands before UResearchLog, so the
    /// two payloads differ from this point and need their own types.
    /// </summary>
    public List<UResearchResearchPlace>? UResearchResearchPlace { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
}

[MemoryPackable]
public partial class RequestReserveRequest : IClassesRequest
{
    /// <summary>
    /// Named ResearchCategory here, while UResearchResearchRequest and UResearchLog say
    /// ResearchRequestCategory; mapping by name would miss it.
    /// </summary>
    public int ResearchCategory { get; set; }
    public long ResearchRequestId { get; set; }
}

[MemoryPackable]
public partial class RequestReserveResponse : AnClassesResponse
{
    public List<UResearch>? UResearch { get; set; }
}

[MemoryPackable]
public partial class RequestCancelRequest : IClassesRequest;

[MemoryPackable]
public partial class RequestCancelResponse : AnClassesResponse
{
    /// <summary>
    /// The cancel request needs no id because UResearch has room for a single reservation; the
    /// returned record shows the state afterwards.
    /// </summary>
    public List<UResearch>? UResearch { get; set; }
}

[MemoryPackable]
public partial class ReadResearchEpisodeRequest : IClassesRequest
{
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
    /// <summary>
    /// The four episode requests have the same layout and differ only in what this id refers to, so
    /// a payload sent as the wrong type would still decode, with the id misread.
    /// </summary>
    public long ResearchEpId { get; set; }
    /// <summary>
    /// Both flags are sent as full values with each read, so leaving one unset sends false rather
    /// than "no change".
    /// </summary>
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
    /// <summary>
    /// Not nullable, so an episode read without a choice still sends a number, 0 if nothing is
    /// assigned.
    /// </summary>
    public int ChoiceNo { get; set; }
}

[MemoryPackable]
public partial class ReadResearchEpisodeResponse : AnClassesResponse
{
    public ResearchRewardEventInfo? ResearchRewardEventInfo { get; set; }
    public List<UResearch>? UResearch { get; set; }
    public List<UResearchChaoskill>? UResearchChaoskill { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
    /// <summary>
    /// The closing list is what sets the four episode responses apart: each returns the record
    /// class for its own episode kind, here UResearchEp.
    /// </summary>
    public List<UResearchEp>? UResearchEp { get; set; }
}

[MemoryPackable]
public partial class ReadCharaEpisodeRequest : IClassesRequest
{
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
    public long CharaEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
    public int ChoiceNo { get; set; }
}

[MemoryPackable]
public partial class ReadCharaEpisodeResponse : AnClassesResponse
{
    public ResearchRewardEventInfo? ResearchRewardEventInfo { get; set; }
    public List<UResearch>? UResearch { get; set; }
    public List<UResearchChaoskill>? UResearchChaoskill { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
    /// <summary>
    /// Holds UCharaEp records, whose flags have the same names as those in the request.
    /// </summary>
    public List<UCharaEp>? UCharaEp { get; set; }
}

[MemoryPackable]
public partial class ReadSupportEpisodeRequest : IClassesRequest
{
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
    public long SupportEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
    public int ChoiceNo { get; set; }
}

[MemoryPackable]
public partial class ReadSupportEpisodeResponse : AnClassesResponse
{
    public ResearchRewardEventInfo? ResearchRewardEventInfo { get; set; }
    public List<UResearch>? UResearch { get; set; }
    public List<UResearchChaoskill>? UResearchChaoskill { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
    public List<USupportEp>? USupportEp { get; set; }
}

[MemoryPackable]
public partial class ReadResearchAreaEpisodeRequest : IClassesRequest
{
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
    /// <summary>
    /// Refers to an area episode, not to the area itself, which StartRequest names through
    /// ResearchAreaId.
    /// </summary>
    public long ResearchAreaEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
    public int ChoiceNo { get; set; }
}

[MemoryPackable]
public partial class ReadResearchAreaEpisodeResponse : AnClassesResponse
{
    public ResearchRewardEventInfo? ResearchRewardEventInfo { get; set; }
    public List<UResearch>? UResearch { get; set; }
    public List<UResearchChaoskill>? UResearchChaoskill { get; set; }
    public List<UResearchLog>? UResearchLog { get; set; }
    public List<UResearchAreaEp>? UResearchAreaEp { get; set; }
}
