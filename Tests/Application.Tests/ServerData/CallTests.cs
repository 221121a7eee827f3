/*
 * Sends requests straight to the API classes within a played game, without going through the
 * screens, and checks both the answers and the models on the device. Arrange changes the server's
 * rows beforehand, and the requests then carry the changes to the models. Most checks rely on
 * models being updated in place, so objects fetched before a call are read again after it. Where
 * CheckBooks is used it comes last, so that it covers all calls before it.
 */
using Pelso.Application.Tests.DomainModel;
using Pelso.Scene.Dialog;
using Pelso.Server.Books;
using Pelso.SystemManager.HttpRequest.Deck;
using Pelso.SystemManager.HttpRequest.Honor;
using Pelso.SystemManager.HttpRequest.PresentBox;
using Pelso.SystemManager.HttpRequest.Story;
using Pelso.SystemManager.HttpRequest.Tutorial;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Application.Tests.ServerData;

/// <summary>The calls that many screens share, against the real server.</summary>
public sealed class CallTests
{
    [Fact]
    public void Settings_decks_and_presents_reach_the_models_and_leave_the_device_equal_to_the_server()
    {
        using var game = new PlayedGame(new());
        game.Play(async walk =>
        {
            game.Arrange(static visit =>
            {
                // The box is emptied first, so that the three presents put in below are the only
                // ones and can be told by their place in the list.
                visit.Rows<UPresentBoxContent>().Clear();
                Reward[] presents = [new(CCommonRewardType.Honor, 101, 1), Reward.Card(4), Reward.Coins(5)];
                foreach (var present in presents) PresentBox.Put(visit, CAllItemGetRouteType.EventPt, present);
            });
            var waiting = (await APIPresentBoxList.Request(default)).PresentBoxInfoList;
            // The list starts with the newest present: they went in as honor, card and coins, so
            // the last two are card and honor. What stays behind is the coins, hence the 5 in the
            // check below.
            var got = await APIPresentBoxGet.Request([.. waiting.TakeLast(2).Select(static present => present.PresentBoxContentNo)], default);
            Assert.Equal((2, true, 5, true), (got.RewardList.Count, got.IsNeedSynthesis, got.PresentBoxInfoList.Single().Num, GetHonorModel(101)!.IsNew));
            Assert.Equal(CCommonRewardType.Card, (await APIPresentBoxHistory.Request(default)).PresentBoxHistoryInfoList[^1].RewardType);

            await APIHonorCheck.Request(default);
            // The honor was new when it arrived and no longer is after the check. Passing null for
            // the second honor is stored as -1.
            var user = (await APIUserHonor.Request(GetHonorModel(101)!, null, default)).UserStatusModel;
            await APIUserComment.Request("一行め\n二行め", default);
            // The user model was fetched before the comment was sent, so the comment shows up here
            // only if the later answer is written into that same object.
            Assert.Equal((false, 101, -1, "一行め\n二行め"), (user.MainHonorModel!.IsNew, user.MainHonorId, user.SubHonorId, user.ProfileComment));

            var home = GetHomeSettingModel();
            var costume = AllCostumeLive2DModelCollection.First(static model => model.CharaId == 2);
            await APIUserHome.Request(costume, home.BgId, true, 1, default);
            // The setting must point to the very costume model of the collection, not to an equal
            // one.
            Assert.Same(costume, home.CostumeLive2DModel);

            await APIDeckResearch.Request([new(2, "夜の調査", 8, 4, -1, 12, -1)], default);
            await APIDeckBattle.Request([new(3, "空", -1, -1, -1, -1)], default);
            await APIDeckDearness.Request(2, -1, -1, -1, AllCostumeSDModelCollection.First(static model => model.CharaId == 2).ID, -1, -1, -1, true, default);
            // The deck refers to the shared model of card 8, so a change to that card is seen
            // through the deck as well.
            Assert.Same(GetCardModel(8), AllResearchDeckModelCollection.FindById(2)!.MainCardModel);
            game.CheckBooks();
        });
    }

    [Fact]
    public void Every_answer_of_a_run_reaches_the_models_that_it_changes()
    {
        using var game = new PlayedGame(new());
        game.Play(async walk =>
        {
            // The models are compared once in the middle of a run and once after the step that
            // follows its result, so that answers from both stretches are covered.
            await Runs.To(2, 1);
            await CheckModels();
            await Runs.To(CResearchState.Result);
            await Runs.Step();
            await CheckModels();
        });

        static async Task CheckModels()
        {
            // Taken while the models still hold what the answers of the run made of them. The
            // second snapshot follows SwitchToDownloadResource, and any entry of the first that is
            // missing from it is reported, which points to an answer that was not followed
            // correctly.
            var followed = ModelSnapshot.Take();
            await SwitchToDownloadResource(default);
            Assert.Equal([], followed.Except(ModelSnapshot.Take()));
        }
    }

    [Fact]
    public void The_tutorial_goes_step_by_step_and_a_story_is_new_once()
    {
        using var game = new PlayedGame(new());
        game.Play(async walk =>
        {
            // Progress and flags go back to zero so that the tutorial runs from its first step,
            // and the player is given story 501, which is read further down.
            game.Arrange(static visit =>
            {
                (visit.Player.User.MainTutorialProgress, visit.Player.User.SubTutorialFlags) = (0, 0);
                visit.Give(CAllItemGetRouteType.EventPt, new Reward(CCommonRewardType.EventStory, 501, 1));
            });
            await APITutorialMain.Request(CMainTutorialProgress.TutorialStart, default);
            await APITutorialSub.Request(CSubTutorialType.CardList, default);
            List<int> steps = [];
            // The step is noted after each request, so the list holds the progress reached and not
            // the one left behind, and it ends with the value at which IsMainTutorialEnd becomes
            // true.
            for (var user = GetUserStatusModel(); !user.IsMainTutorialEnd; steps.Add((int)user.MainTutorialProgress)) await APITutorialMain.Request(
                default(CancellationToken));
            Assert.Equal([2, 3, 4, 11, 21, 22, 31, 41, 42, 51, 52, 53, 61, 999], steps);
            // The flags began at 0 and one sub tutorial was reported, so a single bit is set: 16
            // is bit 4.
            Assert.Equal(16, GetUserStatusModel().SubTutorialFlags);
            // Once the end is reached there is no next step to ask for, and the request throws.
            await Assert.ThrowsAsync<ArgumentException>(static () => APITutorialMain.Request(CancellationToken.None));

            var (paragraph, story) = (AllStoryMainParagraphModelCollection.First(), AllStoryEventParagraphModelCollection.FindById(501)!);
            await APIStoryUpdateMain.Request(paragraph, false, default);
            // The same story is sent twice in this order: the first time counts as new and brings
            // one reward, the second brings none.
            var (first, second) = (await APIStoryUpdateEvent.Request(story, true, default), await APIStoryUpdateEvent.Request(story, true, default));
            Assert.Equal((true, 1, false, 0), (first.IsFirstTime, first.FirstReadRewardList.Count, second.IsFirstTime, second.FirstReadRewardList.Count));
            // Each of the two gets the opposite of the flag sent with it above, so a value left
            // over from before would not pass.
            await APIStoryUpdateAll.Request([new(paragraph, true)], [], [], [], [], [], [], [new(story, false)], default);
            Assert.Equal((true, false), (paragraph.IsFavorite, story.IsFavorite));
            game.CheckBooks();
        });
    }

    [Fact]
    public void Other_players_are_found_followed_and_borrowed_from()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            var stranger = (await APIFriendRecommend.Request(default)).RecommendFriendModelCollection.First();
            var detail = (await APIFriendProfile.Request(stranger, default)).FriendDetail;
            Assert.NotEqual(detail.UserId, GetUserStatusModel().UserId);
            // The open id comes from the profile and must lead back to the same user. An id that
            // nobody has is answered with a null model and not with an error.
            Assert.Equal(stranger.UserId, (await APIFriendSearch.Request(detail.OpenId, default)).FriendModel!.UserId);
            Assert.Null((await APIFriendSearchUserId.Request(-1, default)).FriendModel);

            // Following comes before the card list is asked for, because the stranger's card has
            // to be in it and marked as followed.
            await APIFriendFollow.Request(stranger.UserId, default);
            var card = (await APIFriendCard.Request(default)).FriendCardInfoList.Single(info => info.UserId == stranger.UserId);
            Assert.True(card.IsFollowed && card.Red > card.CardModel.DefaultRed);
            var lent = await APIFriendChaostone.Request(AllStoryMainBattleModelCollection.First().ID, default);
            // Rental stones belong to no player; the name of their character stands in the place
            // of the user name.
            Assert.All(lent.RentalChaostoneInfoList, static stone => Assert.Equal(stone.CharaModel.CharaName, stone.UserName));
            foreach (var stone in lent.FriendChaostoneInfoList.Take(3))
            {
                var model = (await APIFriendChaostoneDetail.Request(stone.UserId, stone.ChaostoneNo, default)).FriendChaostoneModel;
                Assert.Equal((stone.Score, 1), (model.Score, model.CardModel.CardLv));
                // The stone of another player comes with a card model of its own, at level 1. Were
                // it the shared model, the player's own card would be mixed up with the lender's.
                Assert.NotSame(GetCardModel(stone.CardId), model.CardModel);
            }
            await APIFriendUnfollow.Request(stranger.UserId, default);
            Assert.DoesNotContain((await APIFriendFollowee.Request(default)).FolloweeFriendModelCollection, friend => friend.UserId == stranger.UserId);
        });
    }

    [Fact]
    public void A_new_turn_is_told_and_leads_through_the_title()
    {
        using var game = new PlayedGame(new());
        game.Play(async walk =>
        {
            // The clock moves on by a week, so the next request of any kind meets the new turn.
            game.Time.Pass(TimeSpan.FromDays(7));
            // Kept and not awaited, since it stays open while the message is shown. It fails once
            // the player has gone to the title, and only then is it awaited.
            var refused = APIUserComment.Request("", default);
            await walk.Stop("NewTurn", NormalDialog.Body(63));
            await walk.Tap("タイトルへ");
            await Assert.ThrowsAnyAsync<Exception>(() => refused);
            Assert.NotNull(await walk.SignIn());
            game.CheckBooks();
        });
    }
}
