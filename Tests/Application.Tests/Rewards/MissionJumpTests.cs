/*
 * Checks where the challenge button of a mission leads. Places is the expected table, and the
 * first test walks it in both directions: each listed type reaches its scene, and an unlisted one
 * offers no button. The second test covers the cases in which the player's state sends the jump
 * elsewhere. Goal is a minimal mission that both use to ask for a jump.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.Exchange;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.Scene.Mission;
using Pelso.Scene.Story.StorySelect;
using Pelso.Server;
using static Pelso.Definitions.CMissionCategory;

namespace Pelso.Application.Tests.Rewards;

public sealed class MissionJumpTests
{
    /// <summary>
    /// Each row is one destination with the mission types that share it. StorySelect has two rows
    /// because event type 131 opens it on a different view from the others, and a row may hold only
    /// one kind of jump.
    /// </summary>
    static readonly (SceneType Scene, (CMissionCategory Category, int[] Types)[] Missions)[] Places =
    [
        (SceneType.ResearchDeck,
            [(Daily, [1]), (Weekly, [1]), (Standard, [1, 11, 12, 13, 14, 21, 22, 23, 31, 32]), (Beginner, [1, 8]), (Event, [11, 13, 14, 15, 21, 22, 23])]),
        (SceneType.StandardBattleLevel, [(Daily, [2]), (Weekly, [2]), (Standard, [41, 42, 43]), (Beginner, [2]), (Event, [41, 42, 43, 44, 45, 46])]),
        (SceneType.DearnessVipRoop, [(Daily, [3]), (Weekly, [3]), (Standard, [51, 52, 61, 62, 71, 81, 221]), (Beginner, [3, 4]), (Event, [51, 61])]),
        (SceneType.TorixChaostoneList, [(Weekly, [4]), (Standard, [151, 161])]),
        (SceneType.TorixCardList, [(Standard, [91, 101, 102, 103, 104, 111, 112]), (Event, [91])]),
        (SceneType.GashaTop, [(Standard, [121, 122, 123])]),
        (SceneType.StorySelect, [(Standard, [131, 132, 133]), (Beginner, [7]), (Event, [132])]),
        (SceneType.ExchangeList, [(Standard, [141])]),
        (SceneType.StorySelect, [(Event, [131])]),
        (SceneType.HonorList, [(Standard, [191])]),
        (SceneType.HomeTop, [(Standard, [201, 202, 203]), (Beginner, [5])]),
        (SceneType.DearnessTop, [(Standard, [211])]),
        (SceneType.PlayerProfileTop, [(Standard, [231]), (Beginner, [9])]),
        (SceneType.FriendList, [(Standard, [241]), (Beginner, [6])]),
    ];

    [Fact]
    public void Every_type_leads_to_the_screen_on_which_it_is_done_and_no_other_type_leads_anywhere()
    {
        using var game = new PlayedGame(new(FirstPlayer.Experienced));
        game.Play(static async walk =>
        {
            // Collects the goals of all rows for the reverse check at the end.
            HashSet<Goal> listed = [];
            foreach (var (scene, missions) in Places)
            {
                Goal[] goals = [.. missions.SelectMany(static kind => kind.Types.Select(type => new Goal(kind.Category, type)))];
                listed.UnionWith(goals);
                // All goals of a row must resolve to one and the same jump. That is why moving
                // with the first goal alone is enough below.
                Assert.Single(goals.Select(MissionJumps.Of).Distinct());
                await MissionCommon.MoveScene(goals[0], default);
                await walk.Scene(scene);
                // The scene type alone does not tell which part of a screen opens, so the
                // arguments are checked where they matter. An id of 0 means that the mission names
                // no particular gacha or event.
                switch (SceneManager.CurrentSceneArgs)
                {
                    case StorySelectScene.SceneArgs story:
                        // Event missions must open the event stories; standard and beginner ones
                        // the main categories.
                        Assert.Equal(goals[0].MissionCategory == Event ? PresenterType.eventSelect : PresenterType.mainCategory, story.ViewPresenterType);
                        break;
                    case GashaTopScene.SceneArgs gasha: Assert.Equal(0, gasha.GashaId); break;
                    case ExchangeListScene.SceneArgs exchange: Assert.Equal(0, exchange.EventId); break;
                }
            }
            // Tries the types 0 to 999 in each category. Goal is a record and compares by value,
            // so Except removes the listed pairs although these are new objects.
            var all = Enum.GetValues<CMissionCategory>().SelectMany(static category => Enumerable.Range(0, 1000).Select(type => new Goal(category, type)));
            Assert.DoesNotContain(all.Except(listed), MissionCommon.ShowChallengeButton);
        });
    }

    [Fact]
    public void Locked_battles_an_unexplained_room_and_an_unfinished_run_turn_the_jump_aside()
    {
        using var game = new PlayedGame(new(FirstPlayer.Beginner));
        game.Play(static async walk =>
        {
            await walk.Until(static () => Walk.IsAtRest, "rest");
            // Not awaited yet, because the jump ends only after its notice has been answered.
            // Daily type 2 would lead to the battle levels, which a beginner has not unlocked.
            var notice = MissionCommon.MoveScene(new Goal(Daily, 2), default);
            await walk.Answer<TextDialogS>();
            await notice;
            // From here on a run is unfinished, and the research jump must ask about it instead of
            // opening the deck.
            await Runs.Start();
            // Left running on purpose: its dialog is never answered in this test, so awaiting it
            // would not return.
            MissionCommon.MoveScene(new Goal(Daily, 1), default).Forget();
            // The dialog is told by the name of its type, and it must be the only one waiting.
            await walk.Until(static () => DialogManager.Waiting is [{ } dialog] && dialog.GetType().Name == "ResearchReturnDialog", "be asked about the run");
            // Daily type 3 reaches DearnessVipRoop in the table above; for this beginner it must
            // stop at DearnessTop.
            await MissionCommon.MoveScene(new Goal(Daily, 3), default);
            await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.DearnessTop, "reach the base");
        });
    }

    /// <summary>
    /// Only category and type vary. The rest describes an open mission, cleared 0 times out of 1,
    /// with option id 0, so that a jump depends on the two values alone.
    /// </summary>
    sealed record Goal(CMissionCategory MissionCategory, int MissionTypeIndex) : IMissionInfo
    {
        public long ID => 1;
        public string MissionNameBase => "";
        public long MissionOptionId => 0;
        public int MissionOptionNum => 0;
        public int ClearedCount => 0;
        public int ClearCount => 1;
        public bool IsCleared => false;
        public bool IsReceived => false;
        public bool IsShow => true;
        public bool CanReceive => false;
        public CCommonRewardType RewardType => CCommonRewardType.Coin;
        public int Num => 1;
        public long OptionId => 0;
    }
}
