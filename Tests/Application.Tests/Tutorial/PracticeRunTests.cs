/*
 * Plays the practice with three different leading cards, from a fresh registration to the first
 * stone at home. The first run registers and then moves the player forward on the server, and the
 * second run starts the program again and resumes in the research scene.
 */
using Pelso.Playtest.Roads;
using Pelso.Server;
using Pelso.Server.Books;

namespace Pelso.Application.Tests.Tutorial;

public sealed class PracticeRunTests
{
    /// <summary>The first hero gives the episode to the second, the fourth has the effect of their own other card, and the ninth is none of the five.</summary>
    [Theory]
    [InlineData(1, new long[] { 8, 12, 16, 20 })]
    [InlineData(13, new long[] { 4, 8, 12, 20 })]
    [InlineData(33, new long[] { 4, 8, 12, 16 })]
    public void Whoever_leads_comes_home_with_a_stone_and_taps_as_they_were(long card, long[] supports)
    {
        using var game = new PlayedGame(new(FirstPlayer.None));
        game.Run(async walk =>
        {
            await walk.Register("ミドリ");
            // The server's player can be arranged only once the registration is through and the
            // screen has come to rest.
            await walk.Until(static () => !HttpRequestManager.IsNeedCreateUser && Walk.IsAtRest, "register");
            await walk.Wait(2);
            game.Arrange(visit =>
            {
                visit.Give(CAllItemGetRouteType.Gasha, Reward.Card(card));
                visit.Player.User.MainTutorialProgress = (int)CMainTutorialProgress.ResearchIngame;
            });
        });
        game.Run(async walk =>
        {
            await walk.Resume(SceneType.ResearchIngame);
            // Taken before the practice, as the points must not have dropped by its end.
            var points = DomainModelManager.GetUserStatusModel().GetCurrentRP();
            Assert.Equal(supports, new TutorialCast().SupportCards.Select(static support => support.CardId));

            await walk.Practise();
            await walk.SeeFirstStone();
            await walk.Scene(SceneType.HomeTop);

            Assert.Equal(card, DomainModelManager.GetAllChaostoneModelCollection()[0].CardModel.CardId);
            Assert.True(DomainModelManager.GetUserStatusModel().GetCurrentRP() >= points);
            Assert.False(ScreenTapManager.IsButtonOverride);
        });
    }
}
