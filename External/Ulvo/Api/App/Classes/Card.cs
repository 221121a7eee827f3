/*
 * Holds the messages for actions on cards: marking a favourite, choosing a leader, and the
 * evolution, level, synthesis and training calls. Most requests name one card by CardId, and the
 * answers largely report changes through UpdateInfo. Some class names also exist in the Chaostone
 * namespace, so code that uses both has to qualify them.
 */
namespace Api.App.Classes.Card;

[MemoryPackable]
public partial class ChangeFavoriteRequest : IClassesRequest
{
    public long CardId { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class ChangeFavoriteResponse : AnClassesResponse
{
    /// <summary>
    /// The changed card returns in a list of its own, since this response has no UpdateInfo.
    /// </summary>
    public List<UCard>? UCard { get; set; }
}

[MemoryPackable]
public partial class ChangeLeaderRequest : IClassesRequest
{
    public long CardId { get; set; }
}

[MemoryPackable]
public partial class ChangeLeaderResponse : AnClassesResponse
{
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class EvolutionRequest : IClassesRequest
{
    public long CardId { get; set; }
    public int Count { get; set; }
}

[MemoryPackable]
public partial class EvolutionResponse : AnClassesResponse
{
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class LevelUpRequest : IClassesRequest
{
    public long CardId { get; set; }
    public int Level { get; set; }
    /// <summary>
    /// Travels beside Level as a separate value; nothing in this class checks that the items match
    /// the level asked for.
    /// </summary>
    public List<PartsRequest.UseItem>? UseItemList { get; set; }
}

[MemoryPackable]
public partial class LevelUpResponse : AnClassesResponse
{
    public CommonRewardList? ConversionItemList { get; set; }
    /// <summary>
    /// Kept apart from ConversionItemList, so a caller that shows converted items has to read both.
    /// </summary>
    public CommonRewardList? OverPossessionConversionItemList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class SynthesisRequest : IClassesRequest;

[MemoryPackable]
public partial class SynthesisResponse : AnClassesResponse
{
    /// <summary>
    /// SynthesisRequest has no members, so the caller passes no card or count, and learns what was
    /// converted only from this response.
    /// </summary>
    public CommonRewardList? ConversionItemList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class TrainingRequest : IClassesRequest
{
    public long CardId { get; set; }
    public int Count { get; set; }
}

[MemoryPackable]
public partial class TrainingResponse : AnClassesResponse
{
    public UpdateInfo? UpdateInfo { get; set; }
}
