namespace Pelso.Server.Books;

/// <summary>The player's rank follows from all experience so far, and opens paragraphs and districts.</summary>
public static class Ranks
{
    /// <summary>Experience ends where the last rank begins.</summary>
    public static void Gain(Visit visit, int exp)
    {
        var (ranks, user, status) = (visit.Masters<MUserRank>(), visit.Player.User, visit.Player.Status);
        status.UserExp = (int)Math.Min((long)status.UserExp + exp, ranks.Max(static rank => rank.UserExp));
        var reached = ranks.Where(rank => rank.UserExp <= status.UserExp).Max(static rank => rank.UserRank);
        visit.Report(Deed.Rank, reached - user.UserRank);
        user.UserRank = reached;
        Stories.UnlockReached(visit);
    }

    public static bool IsOpen(Visit visit, MResearchArea area) => visit.Player.User.UserRank >= area.OpenCondition;
}
