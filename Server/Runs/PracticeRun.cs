/*
 * Settle takes the report of the tutorial's run and gives a stone, a filled deck, player
 * experience and affinity. The tutorial's progress decides whether it may: at ResearchIngame it
 * settles, before that it refuses, and after that it returns without a change. Advancing the
 * progress is the last step, and this is what makes a repeated report harmless.
 */
using Pelso.Server.Areas;
using Pelso.ServerData;

namespace Pelso.Server.Runs;

/// <summary>The tutorial's run is played on the device. Its report leaves the first stone and the first deck, once.</summary>
static class PracticeRun
{
    const int Ending = 1, Power = 220;

    public static void Settle(Visit visit, long mainCardId, long[] supportIds)
    {
        var progress = (CMainTutorialProgress)visit.Player.User.MainTutorialProgress;
        if (progress > CMainTutorialProgress.ResearchIngame) return;
        if (progress < CMainTutorialProgress.ResearchIngame) throw Refusal.NotNow("the tutorial is not at its run");
        // The main card comes first and the supports follow in their order, so that cards[1..]
        // below are the supports.
        var cards = Array.ConvertAll([mainCardId, .. supportIds], id => visit.Rows<UCard>().Need(id));
        // Compared by hero and not by card: two different cards of the same hero are refused as
        // well.
        if (cards.DistinctBy(card => visit.Master<MCard>(card.CardId).CharaId).Count() < cards.Length) throw Refusal.NotNow("a hero is named twice");
        var main = visit.Master<MCard>(mainCardId);
        var stone = Chaostones.Add(visit, StoneOf(visit, main, cards[1..]));
        // Deck 1 has to exist already. The supports are copied by position, so three ids are
        // expected.
        var deck = visit.Rows<UResearchDeck>().Need(1);
        (deck.MainCardId, deck.ChaostoneNo) = (mainCardId, stone.ChaostoneNo);
        (deck.SupportCardId1, deck.SupportCardId2, deck.SupportCardId3) = (supportIds[0], supportIds[1], supportIds[2]);
        Ranks.Gain(visit, CUserExp.ResearchSuccessUserExp);
        Affinity.Gain(visit, main.CharaId, CDearnessPt.ResearchSuccessDearnessPtMain);
        TutorialArea.Advance(visit, CMainTutorialProgress.ResearchResult);
    }

    /// <summary>It has the values on which the run's screen has ended.</summary>
    static UChaostone StoneOf(Visit visit, MCard main, UCard[] supports)
    {
        // The sample's colours are replaced, so score and rank have to be worked out again, in
        // that order: the colours add up to 850, and ScoreOf gets this with the sum of the skill
        // levels.
        var stone = new SampleStones(visit.World.Basic, visit.World.Low).Of(main, Ending, Power, supports);
        (stone.Red, stone.Blue, stone.Yellow, stone.Green) = (250, 200, 200, 200);
        stone.Score = ChaostoneRanks.ScoreOf(stone.Red + stone.Blue + stone.Yellow + stone.Green, stone.ChaoskillList!.Sum(static skill => skill.ChaoskillLv));
        stone.ChaostoneRank = (int)ChaostoneRanks.Of(stone.Score, visit.Masters<MResearchChaostoneRank>());
        return stone;
    }
}
