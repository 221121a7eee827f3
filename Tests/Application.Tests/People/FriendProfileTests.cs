/*
 * Follows a friend's lent stone from download to disposal: a game that starts without its content
 * boots and fetches the title's share, then opens a stranger's profile and leaves it again. The
 * two steps share one game, so the second builds on what the first has fetched.
 */
using Pelso.Engine.Rigs;
using Pelso.Live2D;
using Pelso.Playtest.Roads;
using Pelso.Scene;
using Pelso.Server;

namespace Pelso.Application.Tests.People;

public sealed class FriendProfileTests
{
    const long UnknownCard = 5;

    [Fact]
    public void The_stone_of_a_friends_lent_card_is_fetched_and_lives_while_the_profile_is_shown()
    {
        // With IsDownloaded false the stone's model has to be fetched when the profile asks for
        // it.
        using var game = new PlayedGame(new(FirstPlayer.Beginner) { IsDownloaded = false });
        game.Run(static async walk =>
        {
            await walk.Boot();
            await ResourceManager.Download(ResourceManager.GetDownloadDeckProgressTitleDownload(), false, false, default);
        });
        game.Play(static async walk =>
        {
            var friend = (await PeopleWalk.Strangers()).First(static stranger => stranger.LeaderCardInfo.CardId == UnknownCard);
            // The premise of the test: the player does not have this card, so its stone comes from
            // the friend alone.
            Assert.False(friend.LeaderCardInfo.CardModel.HasCard);
            FriendProfileTopScene.ToNextScene(friend, false);
            await walk.Scene(SceneType.FriendProfileTop);
            Assert.True(Walk.All<ChaosStoneLive2dController>() is [{ IsView: true, HasModel: true }]);
            Assert.NotEmpty(Walk.All<Figure>());
            await walk.Back();
            await walk.Scene(SceneType.FriendList);
            // Figures must go with the scene; one left over here would outlive the profile that
            // showed it.
            Assert.Empty(Walk.All<Figure>());
        });
    }
}
