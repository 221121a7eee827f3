using Pelso.Engine.Platform;

namespace Pelso.Scene.Dialog;

/// <summary>Where a player can say what the game is like: a page, since no store gives the game away.</summary>
public sealed class ReviewManager
{
    public sealed record ReviewInfo(string Page);

    public static string StorePage => $"{HttpRequestManager.BaseURL}/pages/store";

    /// <summary>None when there is nowhere to go.</summary>
    public Task<ReviewInfo?> RequestReviewFlow() => Task.FromResult<ReviewInfo?>(new(StorePage));

    /// <summary>False when the page could not be opened.</summary>
    public Task<bool> LaunchReviewFlow(ReviewInfo review) => Task.FromResult(Browser.Open(review.Page));
}
