using Api.App.Classes.Tutorial;
using Pelso.Server.Runs;

namespace Pelso.Server.Areas;

/// <summary>How far the player has been led.</summary>
sealed class TutorialArea : IArea
{
    const long CandyItem = 6;
    const int WelcomeDays = 14;

    /// <summary>The step that follows each story of the tutorial, and where that story stands in the diary.</summary>
    static readonly (CMainTutorialProgress After, int Chapter, int Paragraph)[] Told =
    [
        (CMainTutorialProgress.PrologueAdv2, 0, 1), (CMainTutorialProgress.PrologueAdv3, 0, 2), (CMainTutorialProgress.PrologueAdv4, 0, 3),
        (CMainTutorialProgress.OpMovie, 0, 4), (CMainTutorialProgress.StoryMainAdv2, 1, 1), (CMainTutorialProgress.HomeTop1, 1, 2),
    ];

    static readonly long Guides = Enum.GetValues<CSubTutorialType>().Sum(static guide => 1L << (int)guide);

    public void Add(Routes routes)
    {
        routes.NewPlayer += PayStories;
        routes
            .Add(TutorialApi.Main, static (visit, request) =>
            {
                var step = (CMainTutorialProgress)request.MainTutorialProgress;
                if (step == CMainTutorialProgress.TutorialEnd) MakeUpFor(visit);
                Advance(visit, step);
                return new();
            })
            .Add(TutorialApi.ResearchResult, static (visit, request) =>
            {
                PracticeRun.Settle(visit, request.MainCardId, [request.SupportCardId1, request.SupportCardId2, request.SupportCardId3, request.SupportCardId4]);
                return new();
            })
            .Add(TutorialApi.Sub, static (visit, request) =>
            {
                visit.Player.User.SubTutorialFlags |= request.SubTutorialFlags & Guides;
                return new();
            });
    }

    /// <summary>Only forwards. Each story that is passed, read or skipped, counts as read.</summary>
    public static void Advance(Visit visit, CMainTutorialProgress step)
    {
        if (!Enum.IsDefined(step)) throw Refusal.Unknown($"step of the tutorial as {step}");
        var user = visit.Player.User;
        foreach (var id in StoriesOf(visit, next => user.MainTutorialProgress < (int)next && next <= step)) Stories.Main.Finish(visit, id);
        if (step == CMainTutorialProgress.TutorialEnd && user.MainTutorialProgress < (int)step) Welcome(visit);
        user.MainTutorialProgress = Math.Max(user.MainTutorialProgress, (int)step);
    }

    /// <summary>
    /// What the stories' dialogs show is there from the beginning: until the first home screen has shown the balance, no answer has a place for it.
    /// </summary>
    static void PayStories(Visit visit)
    {
        foreach (var _ in StoriesOf(visit, static _ => true))
            visit.Give(CAllItemGetRouteType.StoryMain, Reward.Diamonds(30), Reward.Coins(1500), Reward.Item(CandyItem, 4));
    }

    static List<long> StoriesOf(Visit visit, Predicate<CMainTutorialProgress> isMeant) =>
    [
        .. from story in Told
           where isMeant(story.After)
           from row in visit.Masters<MStoryMainParagraph>()
           where row.Paragraph == story.Paragraph && visit.Master<MStoryMainChapter>(row.StoryMainChapterId).Chapter == story.Chapter
           select row.StoryMainParagraphId,
    ];

    /// <summary>Who skips to the end gets the cards and the stone without which no run can be started.</summary>
    static void MakeUpFor(Visit visit)
    {
        if (visit.Player.User.MainTutorialProgress < (int)CMainTutorialProgress.ResearchDeck) GashaArea.DrawFirstTen(visit);
        Advance(visit, CMainTutorialProgress.ResearchIngame);
        long[] cards =
        [
            .. visit.Rows<UCard>().Select(card => visit.Master<MCard>(card.CardId)).OrderByDescending(static card => card.CardRarity)
                .DistinctBy(card => visit.Master<MChara>(card.CharaId).CharaGroupId).Select(static card => card.CardId),
        ];
        PracticeRun.Settle(visit, cards[0], cards[1..5]);
    }

    /// <summary>A new card, a second copy of the best one, and something that does not keep.</summary>
    static void Welcome(Visit visit)
    {
        var source = new Source(CAllItemGetRouteType.PresentBox, Message: "着任のお祝いです。");
        var owned = visit.Rows<UCard>();
        var cards = visit.Masters<MCard>().ToLookup(static card => (CCardRarity)card.CardRarity, static card => card.CardId);
        var best = cards[CCardRarity.SSR].OrderByDescending(id => owned.Has(id)).Take(1);
        foreach (var id in cards[CCardRarity.SR].Where(id => !owned.Has(id)).TakeLast(1).Concat(best)) PresentBox.Put(visit, source, Reward.Card(id));
        PresentBox.Put(visit, source, Reward.Coins(10_000), visit.Now.AddDays(WelcomeDays));
    }
}
