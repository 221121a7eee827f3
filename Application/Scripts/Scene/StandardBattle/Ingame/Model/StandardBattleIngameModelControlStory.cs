/*
 * Fits the single-battle model to a story battle, which can end in a loss, a win or a Continue.
 * The staged result shows no rewards, and TaskResult plays a story staging of its own before it
 * marks the battle as ended. ToNext then offers to follow the lender of a borrowed stone and picks
 * the next scene from the result and from what the scene arguments hold.
 */
using Pelso.Scene.StandardBattle.StandardBattleIngame.FriendFollow;
using Pelso.Scene.Story.StoryAdv;
using Pelso.Scene.Story.StorySelect;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A battle in the middle of the main story, which goes on after a win.</summary>
public sealed class StandardBattleIngameModelControlStory(StandardBattleIngameScene.SceneArgsStoryBattle args)
    : StandardBattleIngameModelControlSingle(args, args.StoryBattleResult, args.StoryMainBattleModel.Enemy, args.StoryMainBattleModel.EffectiveAttributeType)
{
    /// <summary>
    /// Null until the presenter's Connect sets it, which must happen before TaskResult runs.
    /// </summary>
    public Func<CancellationToken, Task> FuncTaskStangingStoryResult { get; set; } = null!;

    /// <summary>
    /// The loss is tested first, so a lost battle of type Continue is still Lose; a won one of that
    /// type is Continue, and any other win is Win.
    /// </summary>
    TypeJudge Judge => !args.StoryBattleResult.IsWin ? TypeJudge.Lose
        : args.StoryBattleResult.ResultType == CStoryBattleResultType.Continue ? TypeJudge.Continue : TypeJudge.Win;

    protected override string GetBackgroundPath() => args.StoryMainBattleModel.GetBgPrefabPath();
    /// <summary>
    /// Continue does not count as a win here, although the server's IsWin is true for it.
    /// </summary>
    protected override bool GetAPIResultWin() => Judge == TypeJudge.Win;

    protected override void InitializeCreateReward() =>
        (IngameResult.Judge, IngameResult.IsDearness, IngameResult.IsUseRetry, IngameResult.IsRewardHidden) = (Judge, false, false, true);

    protected override async Task TaskResult()
    {
        await FuncTaskStangingStoryResult(Token);
        SetBattleEnd();
    }

    protected override async Task ToNext()
    {
        // Only the first stone that is not the player's own is looked at. Without one, without
        // lender data or with a lender already followed, no offer is made; otherwise the scene
        // change waits for the dialog.
        if (Stones.Find(static stone => !stone.IsSelfData)?.FriendChaostoneInfo is { IsFollowed: false } lender)
            await FriendFollowDialog.Offer(lender.UserId, Token);
        NotificationManager.SetPause(false);
        // Tests IsWin and not Judge, so a Continue takes the winner's way onward.
        if (!args.StoryBattleResult.IsWin)
        {
            var paragraph = DomainModelManager.GetStoryMainParagraphModel(args.StoryMainBattleModel.StoryMainParagraphId)!;
            StorySelectScene.ToNextScene(PresenterType.mainStory, new() { MainChapterModel = paragraph.StoryMainChapterModel });
        }
        else if (args is { Next: StandardBattleIngameScene.SceneArgsStoryBattle.NextSceneType.Adv, NextSceneArgs: StoryAdvScene.SceneArgs story })
        {
            // The story picks up at the command stored in the battle's arguments, so the index
            // must be set before the scene opens.
            story.ResumeCommandIndex = args.AdvResumeCommandIndex;
            StoryAdvScene.ToNextScene(story);
            SoundManager.Stop(SoundManager.PlayType.BGM);
        }
        else
        {
            // Also reached when Next is Adv but the arguments are of another kind. The cast then
            // gives null, and the selection opens with the Enpty presenter and no story data.
            var list = args.NextSceneArgs as StorySelectScene.SceneArgs;
            StorySelectScene.ToNextScene(list?.ViewPresenterType ?? PresenterType.Enpty, list?.StoryData);
        }
    }
}
