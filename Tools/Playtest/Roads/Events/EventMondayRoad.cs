/*
 * Visits an event that is over, where rewards and exchange remain, and then plays a whole research
 * run to see that nothing of the event appears in it. Tickets and stones are counted between the
 * two halves and compared after the result and the news have been passed.
 */
using Pelso.Scene.Event.EventTop;
using Pelso.Scene.Research;
using Pelso.Scene.ResearchDeck;
using static Pelso.Playtest.Roads.EventWalk;

namespace Pelso.Playtest.Roads;

/// <summary>The one day without an event: the last one can still be visited, and a whole run goes through the plain screens.</summary>
sealed class EventMondayRoad : Road
{
    public override Setup Setup => new() { Now = Setup.At(2026, 6, 15) };

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.GoHome();
        await walk.Tap("bannerButton");
        await walk.Scene(SceneType.ClassEvent);
        Walk.Expect(walk.IsShown("exchangeEndDate") && !walk.IsShown("eventBattleButton") && !walk.IsShown("eventSpEffectButton"));
        await walk.Tap("rewardListButton");
        await walk.Answer<EventRewardListDialog>();
        await walk.Tap("exchangeButton");
        await walk.Scene(SceneType.ExchangeList);

        var (tickets, stones) = (Tickets, DomainModelManager.GetAllChaostoneModelCollection().Count);
        await walk.GoHome();
        await walk.Tap("researchButton");
        await walk.SkipHeroes();
        Walk.Expect(!walk.IsShown("classEventView"));
        await walk.Borrow();
        await walk.Tap("next");
        await walk.Page<ResearchDeck03View>();
        await walk.RunOnAuto();
        // Asked only once RunOnAuto has reached the run's own scene, since before that the view
        // would be missing in any case.
        Walk.Expect(Walk.All<ResearchMainRightTopViewClassEvent>().Count == 0);
        await walk.Until(static () => RunWalk.IsOver, "end the run", 1500);
        await walk.SkipFinale();
        await walk.ReachResultPage("drops");
        await walk.PassResult();
        await walk.PassNews();
        // The tickets must be exactly the same, while the run itself still brings one new stone.
        Walk.Expect(Tickets == tickets && DomainModelManager.GetAllChaostoneModelCollection().Count == stones + 1);
    });
}
