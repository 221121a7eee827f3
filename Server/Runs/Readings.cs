/*
 * Each public method checks the part and turn, lets Read settle the episode, stores it as read and
 * moves the run on. Read accepts only the episode that Run.Offer has put on the row, draws one of
 * the rewards for the choice, applies it through Gains and logs it. Hero, support and area
 * episodes end the turn, while the main card's episodes set the next state themselves.
 */
using Api.App.Classes.Research;

namespace Pelso.Server.Runs;

/// <summary>An episode has been read to its end: it gives what the answer gives, and is the player's from then on.</summary>
static class Readings
{
    const int BondOfAnEpisode = 10;

    public static ReadResearchEpisodeResponse OfRun(Visit visit, ReadResearchEpisodeRequest request)
    {
        var run = new Run(visit).In(request.ResearchPart, request.ResearchTurn);
        // An unknown id gets the same refusal as an episode that is not on offer.
        var episode = visit.FindMaster<MResearchEp>(request.ResearchEpId) ?? throw NotDue();
        // Decides two things: whether skills are logged, and whether the finale begins after this
        // episode.
        var isLast = run.Row.ResearchPart == CResearchPartMax.ResearchPartMax;
        // The text log leaves out the reward of an episode that opens a part, and would put its skill under the next one.
        var info = Read(Turns.PassEncounter(run), episode.IsEdEp ? CEpCategory.EdEp : CEpCategory.ResearchEp, episode.ResearchEpId, request.ChoiceNo,
            id => EpisodeReward.OfRun(visit, id, CardGrowth.EpisodeSkillLv(run.Row.MainCardEvolution)), logsSkill: isLast);
        // Has to be asked before the Put below, or no ending would count as read for the first
        // time.
        if (episode.IsEdEp && !visit.Rows<UResearchEp>().Has(episode.ResearchEpId))
        {
            visit.Rows<UActivityStatus>().Single.EdEpCount++;
            visit.Report(Deed.Ending, subject: episode.CharaId);
        }

        visit.Rows<UResearchEp>().Put(
            new UResearchEp { ResearchEpId = episode.ResearchEpId, IsFavorite = request.IsFavorite, IsBookmark = request.IsBookmark });
        // An ending leads to Result, where Homecoming.Settle takes over. The last part's episode
        // lets Finale.Begin choose the ending, which comes back through this method after
        // Transform and Fight. After other episodes the next turn starts.
        if (episode.IsEdEp) run.State = CResearchState.Result;
        else if (isLast) Finale.Begin(run);
        else run.State = CResearchState.TurnStart;
        return new() { ResearchRewardEventInfo = info };
    }

    public static ReadCharaEpisodeResponse OfHero(Visit visit, ReadCharaEpisodeRequest request)
    {
        var run = new Run(visit).In(request.ResearchPart, request.ResearchTurn);
        var info = Read(run, CEpCategory.CharaEp, request.CharaEpId, request.ChoiceNo, id => EpisodeReward.OfHero(visit, id));
        visit.Rows<UCharaEp>().Put(new UCharaEp { CharaEpId = request.CharaEpId, IsFavorite = request.IsFavorite, IsBookmark = request.IsBookmark });
        Turns.End(run);
        return new() { ResearchRewardEventInfo = info };
    }

    public static ReadSupportEpisodeResponse OfSupport(Visit visit, ReadSupportEpisodeRequest request)
    {
        var run = new Run(visit).In(request.ResearchPart, request.ResearchTurn);
        // Teacher is called inside the callback, which Read runs only after matching the id with
        // the offer. A wrong episode is thus refused before a supporter is searched for its card.
        var info = Read(run, CEpCategory.SupportEp, request.SupportEpId, request.ChoiceNo,
            id => EpisodeReward.OfSupport(visit, id, CardGrowth.EpisodeSkillLv(Teacher().Evolution)));
        Teacher().Bond += BondOfAnEpisode;
        visit.Rows<USupportEp>().Put(new USupportEp { SupportEpId = request.SupportEpId, IsFavorite = request.IsFavorite, IsBookmark = request.IsBookmark });
        Turns.End(run);
        return new() { ResearchRewardEventInfo = info };

        Supporter Teacher() => run.Supporters.First(supporter => supporter.Card.CardId == visit.Master<MSupportEp>(request.SupportEpId).CardId);
    }

    public static ReadResearchAreaEpisodeResponse OfArea(Visit visit, ReadResearchAreaEpisodeRequest request)
    {
        var run = new Run(visit).In(request.ResearchPart, request.ResearchTurn);
        var info = Read(run, CEpCategory.AreaEp, request.ResearchAreaEpId, request.ChoiceNo, id => EpisodeReward.OfArea(visit, id));
        visit.Rows<UResearchAreaEp>().Put(
            new UResearchAreaEp { ResearchAreaEpId = request.ResearchAreaEpId, IsFavorite = request.IsFavorite, IsBookmark = request.IsBookmark });
        Turns.End(run);
        return new() { ResearchRewardEventInfo = info };
    }

    /// <param name="choice">below 1 for an episode that has asked nothing</param>
    static ResearchRewardEventInfo Read(
        Run run, CEpCategory category, long id, int choice, Func<long, IEnumerable<EpisodeReward>> rewardsOf, bool logsSkill = true)
    {
        // The state has to be Ep, and category and id must both match, since an id means something
        // only within its category.
        if ((run.At(CResearchState.Ep).Row.EpCategory, run.Row.EpId) != ((int)category, id)) throw NotDue();
        // An episode without a question sends 0 or less and is settled as the first choice.
        choice = Math.Max(choice, (int)EpChoiceType.Choice_1);
        var rewards = rewardsOf(id).Where(reward => reward.ChoiceNo == choice).ToList();
        // Several rows may belong to one choice, and one of them is drawn by weight. A choice
        // without rows is refused before anything has changed.
        var drawn = rewards.Count > 0 ? run.Random.Weighted(rewards, static reward => reward.Weight) : throw Refusal.Unknown($"answer as {choice}");

        var gains = new Gains(run);
        // Logged before the rewards and so with the old mood; the next entry has to wait until the
        // loop has filled it, and carries the new mood.
        run.Log(CResearchLogCategory.Ep, new() { EpCategory = (int)category, EpId = id, ChoiceNo = choice });
        foreach (var (type, num) in drawn.Parameters) gains.Reward(type, num);
        run.Log(CResearchLogCategory.EpRewardParameter, gains.Entry);
        // The skills are granted while the loop runs, so they are gained and appear in the answer
        // even if logsSkill is false.
        foreach (var entry in drawn.Skills.Select(skill => gains.Skill(skill.Id, skill.Levels)))
            if (logsSkill) run.Log(CResearchLogCategory.InheritanceChaoskill, entry);
        return gains.Info;
    }

    static Refusal NotDue() => Run.WrongStep("that episode is not due");
}
