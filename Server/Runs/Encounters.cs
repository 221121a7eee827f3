namespace Pelso.Server.Runs;

/// <summary>The episodes that chance brings after a command: each once in a run, and those first that the player has never read.</summary>
static class Encounters
{
    const int Chance = 20;

    /// <summary>Offers an episode, or ends the turn.</summary>
    /// <param name="near">the supports who could have something to say</param>
    public static void After(Run run, IEnumerable<Supporter> near, bool isAtPlace = false)
    {
        var visit = run.Visit;
        var group = visit.Master<MChara>(run.Card.CharaId).CharaGroupId;
        List<(CEpCategory Category, long Id, bool IsRead)> open =
        [
            .. from supporter in near
               join episode in visit.Masters<MSupportEp>() on supporter.Card.CardId equals episode.CardId
               select (CEpCategory.SupportEp, episode.SupportEpId, visit.Rows<USupportEp>().Has(episode.SupportEpId)),
            .. from episode in visit.Masters<MCharaEp>()
               where episode.CharaGroupId == @group
               select (CEpCategory.CharaEp, episode.CharaEpId, visit.Rows<UCharaEp>().Has(episode.CharaEpId)),
            .. from episode in visit.Masters<MResearchAreaEp>()
               where isAtPlace && episode.ResearchAreaId == run.Row.ResearchAreaId
               select (CEpCategory.AreaEp, episode.ResearchAreaEpId, visit.Rows<UResearchAreaEp>().Has(episode.ResearchAreaEpId)),
        ];
        var seen = visit.Rows<UResearchLog>().Select(static entry => ((CEpCategory)entry.EpCategory, entry.EpId)).ToHashSet();
        open.RemoveAll(episode => seen.Contains((episode.Category, episode.Id)));

        // The bonus waits for the support episode that it has promised.
        var bonus = open is [{ Category: CEpCategory.SupportEp }, ..] ? run.Row.SupportEpOccurrenceBonus : 0;
        if (open.Count == 0 || !run.Random.Hits(Chance + bonus))
        {
            Turns.End(run);
            return;
        }

        var (category, id, _) = open.Where(episode => bonus == 0 || episode.Category == CEpCategory.SupportEp).MinBy(static episode => episode.IsRead);
        run.Row.SupportEpOccurrenceBonus -= bonus;
        run.Offer(category, id);
    }
}
