using Api.App.Classes.Research;

namespace Pelso.Server.Runs;

/// <summary>From the last turn to the ending: which one it is, the score, and the fight that is always won.</summary>
static class Finale
{
    /// <summary>The ending whose condition is met; with both or none, the one of the higher colour.</summary>
    public static void Begin(Run run)
    {
        var (visit, row) = (run.Visit, run.Row);
        long[] heroes = [.. run.Supporters.Select(static supporter => supporter.Card.CharaId)];
        row.EdEpId = (from episode in visit.Masters<MResearchEp>()
                      where episode.CardId == row.MainCardId && episode.IsEdEp
                      join condition in visit.Masters<MResearchEdEpCondition>() on episode.ResearchEpId equals condition.ResearchEpId
                      orderby Ending.IsReached(condition, row.Red, row.Blue, row.Yellow, row.Green, heroes) descending, run[ColourOf(run, episode)] descending
                      select episode.ResearchEpId).First();
        run.State = CResearchState.Quarvel;
    }

    public static CAttributeType ColourOf(Run run, MResearchEp ending) =>
        (CAttributeType)(ending.Num == (int)CResearchEdEpType.EdEp1 ? run.Card.Attribute1 : run.Card.Attribute2);

    public static QuarvelResponse Transform(Visit visit)
    {
        var run = new Run(visit).At(CResearchState.Quarvel);
        run.Row.Score = ChaostoneRanks.ScoreOf(
            Run.Colours.Sum(colour => Math.Min(run[colour], CChaostone.AttributeMax)), visit.Rows<UResearchChaoskill>().Sum(static skill => skill.ChaoskillLv));
        run.State = CResearchState.Battle;
        return new();
    }

    public static BattleResponse Fight(Visit visit)
    {
        var run = new Run(visit).At(CResearchState.Battle);
        run.Offer(CEpCategory.EdEp, run.Row.EdEpId);
        return new();
    }
}
