/*
 * Playtest samples that check whether friend and rental screens hold the longest texts of other
 * players. LongNames rewrites the lenders in the game's world, and each sample calls it from
 * Prepare, so the texts are there before the screen asks for its data.
 */
using Pelso.Playtest.Roads;
using Pelso.Rules;
using Pelso.Scene.Dialog.RentalSelect;
using Pelso.Scene.Dialog.RentalSupportSelect;
using Pelso.Scene.Friend.FriendList;
using Pelso.Scene.StandardBattle.StandardBattleIngame.FriendFollow;

namespace Pelso.Playtest.Samples;

/// <summary>Other players with the longest names and comments that they may have.</summary>
static class LongNames
{
    public static Task Give(Walk walk)
    {
        // Changes the user objects in the world itself, not what the client has received, so data
        // fetched earlier keeps the old names.
        walk.Game.Arrange(static visit =>
        {
            // Both texts repeat one dense full-width character up to the limit in PlayerTexts,
            // which makes them as wide as the rules allow and follows those limits if they change.
            foreach (var user in visit.World.Lenders.Select(static lender => lender.User))
                (user.UserName, user.Comment) = (new('鬱', PlayerTexts.LongestName), new('鬱', PlayerTexts.LongestComment));
        });
        return Task.CompletedTask;
    }
}

sealed class FriendListFullSample() : SceneSample<FriendListScene>(FriendListScene.ToNextScene)
{
    public override Task Prepare(Walk walk) => LongNames.Give(walk);
}

/// <summary>
/// The stranger is fetched on opening, after Prepare, and so already carries the long texts.
/// </summary>
sealed class FriendFollowFullSample() : DialogSample<FriendFollowDialog>(static async token =>
    await FriendFollowDialog.Offer((await PeopleWalk.Stranger()).UserId, token))
{
    public override Task Prepare(Walk walk) => LongNames.Give(walk);
}

sealed class RentalCardsFullSample() : DialogSample<RentalSupportSelectDialog>(static token => RentalSupportSelectDialog.Open(new(), token))
{
    public override Task Prepare(Walk walk) => LongNames.Give(walk);
}

sealed class RentalStonesFullSample() : DialogSample<RentalSelectDialog>(static token => RentalSelectDialog.Open(new(8, []), token))
{
    public override Task Prepare(Walk walk) => LongNames.Give(walk);

    public override async Task Pose(Walk walk)
    {
        // Scrolls the grid before the picture is taken, and the wait after it lets the movement
        // settle.
        await walk.Drag("grid", new(0, 200));
        await walk.Wait(1);
    }
}
