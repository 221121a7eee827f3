/*
 * Reports a story that was played to its end, with one static class for each of four kinds of
 * story: main, class, event and dearness. Each Request takes the read state and the id from its
 * model, sends the id with the favourite flag, and pairs the earlier state with the rewards from
 * the response. StoryReadResult turns that pair into what callers need: whether this was the first
 * reading, and the rewards as a list. Only the main story also sends an analytics event.
 */
using Api.App.Classes.ClassStory;
using Api.App.Classes.DearnessStory;
using Api.App.Classes.EventStory;
using Api.App.Classes.StoryMain;

namespace Pelso.SystemManager.HttpRequest.Story;

/// <summary>What comes of a story that was played to its end.</summary>
public abstract class StoryReadResult(CReadState before, CommonRewardList? rewards)
{
    /// <summary>
    /// Compares the state from before the call: a story that stood at CanRead has now been read for
    /// the first time, and any other state makes this false.
    /// </summary>
    public bool IsFirstTime { get; } = before == CReadState.CanRead;
    /// <summary>
    /// Converted once, while the result is built. Both the reward list and its ItemEventInfo must
    /// be there, because the "!" marks check nothing at run time and a null rewards throws here.
    /// </summary>
    public List<ICommonItemRewardInfo> FirstReadRewardList { get; } = ICommonItemRewardInfoUtil.ConvertToICommonItemRewardInfo(rewards!.ItemEventInfo!);
}

public static class APIStoryUpdateMain
{
    public sealed class Result(CReadState before, CommonRewardList? rewards) : StoryReadResult(before, rewards);

    public static async Task<Result> Request(StoryMainParagraphModel storyMainParagraphModel, bool isFavorite, CancellationToken cancellationToken)
    {
        // The state has to be copied before the call. Read afterwards, it could already show the
        // story as read, and IsFirstTime would then be lost.
        var (before, id) = (storyMainParagraphModel.ReadState, storyMainParagraphModel.StoryMainParagraphId);
        var response = await StoryMainApi.Update.Call(new() { StoryMainParagraphId = id, IsFavorite = isFavorite }, cancellationToken);
        var result = new Result(before, response.FirstReadRewardList);
        // Sent after the server has answered and only for a first reading, so neither a failed
        // call nor a replay is counted.
        if (result.IsFirstTime) AdjustManager.SendMainStoryRead(storyMainParagraphModel);
        return result;
    }
}

public static class APIStoryUpdateClass
{
    public sealed class Result(CReadState before, CommonRewardList? rewards) : StoryReadResult(before, rewards);

    public static async Task<Result> Request(StoryClassModel storyClassModel, bool isFavorite, CancellationToken cancellationToken)
    {
        var (before, id) = (storyClassModel.ReadState, storyClassModel.ClassStoryId);
        return new(before, (await ClassStoryApi.Update.Call(new() { ClassStoryId = id, IsFavorite = isFavorite }, cancellationToken)).FirstReadRewardList);
    }
}

public static class APIStoryUpdateEvent
{
    public sealed class Result(CReadState before, CommonRewardList? rewards) : StoryReadResult(before, rewards);

    public static async Task<Result> Request(StoryEventParagraphModel storyEventParagraphModel, bool isFavorite, CancellationToken cancellationToken)
    {
        var (before, id) = (storyEventParagraphModel.ReadState, storyEventParagraphModel.EventStoryParagraphId);
        var response = await EventStoryApi.Update.Call(new() { EventStoryParagraphId = id, IsFavorite = isFavorite }, cancellationToken);
        return new(before, response.FirstReadRewardList);
    }
}

public static class APIStoryUpdateDearness
{
    public sealed class Result(CReadState before, CommonRewardList? rewards) : StoryReadResult(before, rewards);

    public static async Task<Result> Request(StoryDearnessModel storyDearnessModel, bool isFavorite, CancellationToken cancellationToken)
    {
        var (before, id) = (storyDearnessModel.ReadState, storyDearnessModel.DearnessStoryId);
        return new(before, (await DearnessStoryApi.Update.Call(new() { DearnessStoryId = id, IsFavorite = isFavorite }, cancellationToken))
            .FirstReadRewardList);
    }
}
