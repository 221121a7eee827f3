/*
 * Plays through the private room and checks the hero, the gifts and the rewards against their
 * models. Go puts gifts into the player's hands at the server before it enters, then runs Knock,
 * Give and TakeRewards on the one hero model fetched at the start. The gifts come before the
 * rewards because TakeRewards needs at least one due level, first for the hero and then for the
 * team. The change of hero comes last, since it takes effect on leaving the room.
 */
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Dialog.RewardGet;
using Pelso.Server.Books;

namespace Pelso.Playtest.Roads;

/// <summary>Knocks, gifts that bring a level, rewards of hero and team, the profiles, and a change of hero that is sent on leaving.</summary>
sealed class AffinityRoomRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        var hero = DomainModelManager.GetVipRoomCharaModel();
        // Give spends 40 of item 1, so 45 are enough even for a player who owned none.
        await walk.Meanwhile(static visit => visit.Give(CAllItemGetRouteType.MissionStandard, new Reward(CCommonRewardType.DearnessItem, 1, 45)));
        await walk.EnterRoom();
        await Knock(walk, hero);
        await Give(walk, hero);
        await TakeRewards(walk, new HeroLevel(hero), 0);
        await TakeRewards(walk, new TeamLevel(hero.ClassModel), 1);
        await walk.Tap("profileButton");
        await walk.TapOf<ProfileCharaItem>(4);
        await walk.Tap("arrowRButton");
        await walk.TapOf<ProfileCharaItem>(15);
        await walk.Stop("Profile");
        await walk.StepBack();
        await walk.Tap("charaChangeButton");
        await walk.Dialog<VIPRoomChangeChrDialog>();
        await walk.Tap("tabs.2");
        await walk.Tap("changeBtn");
        await walk.Tap("panel.1");
        await walk.Answer<VIPRoomChangeChrDialog>();
        await walk.Wait(1);
        await walk.Stop("Changed");
        // Another hero has been picked, but the old one still holds the place; the new one is
        // expected only after the return to the base.
        Walk.Expect(hero.IsVIP);
        await walk.StepBack();
        await walk.Scene(SceneType.DearnessTop);
        Walk.Expect(DomainModelManager.GetVipRoomCharaModel().CharaId == 17);
        walk.Game.CheckBooks();
    });

    static async Task Knock(Walk walk, CharaModel hero)
    {
        var points = hero.DearnessPt;
        for (var knock = 0; knock < 4; knock++)
        {
            await walk.Tap("charaTapButton");
            await walk.Stop("Knock", "charaNextTextButton");
            await walk.Tap("charaNextTextButton");
        }
        // Four knocks are played and three pay, so the last one must leave the points unchanged.
        Walk.Expect(hero.DearnessPt == points + 3 * CDearnessPt.VIPTouchDearnessPt);
    }

    static async Task Give(Walk walk, CharaModel hero)
    {
        var (level, gift) = (hero.DearnessLv, DomainModelManager.GetDearnessItemModel(1)!);
        var owned = gift.Num;
        await walk.Tap("presentButton");
        await walk.Wait(1);
        await walk.Tap("giftButton");
        await walk.Dialog<VIPRoomPresentNumDialog>();
        // These presses must leave the number at 40, since the wait below expects the stock to
        // fall by exactly that: from 45 to 5, for example.
        foreach (var step in (string[])["maxBtn", "maxBtn", "maxBtn", "maxBtn", "minusBtn"]) await walk.Tap(step);
        await walk.Answer<VIPRoomPresentNumDialog>(1);
        await walk.Until(() => gift.Num == owned - 40, "give forty");
        await walk.Stop("Gift");
        await walk.Stop("LevelUp", "levelUpEff");
        await walk.Tap("cancelButton");
        await walk.Stop("Given", "presentButton");
        Walk.Expect(hero.DearnessLv > level);
    }

    /// <summary>
    /// Takes one level with getButton and the rest with a single press. The gauge is the index of
    /// the rewardButton to tap: 0 for the hero, 1 for the team.
    /// </summary>
    static async Task TakeRewards(Walk walk, ILevelSource source, int gauge)
    {
        var due = DueLevels();
        await walk.Tap("rewardButton", gauge);
        await walk.Dialog<LevelRewardDialog>();
        await walk.Tap("getButton");
        await walk.Answer<RewardGetDialog>();
        Walk.Expect(DueLevels() == due - 1);
        await walk.Dialog<LevelRewardDialog>();
        // With one due level the first get has already emptied the list, so there is nothing left
        // for the second press.
        if (due > 1)
        {
            await walk.Press(1);
            await walk.Answer<RewardGetDialog>();
        }
        await walk.Answer<LevelRewardDialog>();
        await walk.Stop("Thanks");
        Walk.Expect(DueLevels() == 0);

        // Counts levels, not rewards, because one get takes a whole level. Due rewards at levels
        // 2, 2 and 3 count as 2, and as 1 after the first get. It is worked out afresh at each
        // call.
        int DueLevels() => source.Rewards.Where(static reward => reward.IsDue).DistinctBy(static reward => reward.Level).Count();
    }
}
