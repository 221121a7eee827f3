using System.Reflection;

namespace Pelso.Server.Books;

/// <summary>The one way in which a finished run leaves its stone.</summary>
public static class Chaostones
{
    const int RankedOfACard = 3;

    static readonly (PropertyInfo From, PropertyInfo To)[] Recorded =
    [
        .. from to in typeof(UChaostoneRanking).GetProperties()
           join member in typeof(UChaostone).GetProperties() on to.Name equals member.Name
           select (member, to),
    ];

    /// <summary>A stone bears the number of its run, so no number comes again after a sale. The first one is lent.</summary>
    public static UChaostone Add(Visit visit, UChaostone stone)
    {
        var (stones, activity) = (visit.Rows<UChaostone>(), visit.Rows<UActivityStatus>().Single);
        var cardId = visit.Master<MChaostone>(stone.ChaostoneId).CardId;
        (stone.ChaostoneNo, stone.IsRental) = (++activity.ResearchCount, stones.Count == 0);
        if (stone.Score > activity.BestScore) (activity.BestScore, activity.BestScoreChaostoneCardId) = (stone.Score, cardId);
        Rank(visit, cardId, stone);
        Albums.Keep(visit, AlbumIds.OfTransformation(visit.Master<MChaostone>(stone.ChaostoneId).CharaId));
        return stones.Put(stone);
    }

    /// <summary>Of two with one score the earlier stays ahead.</summary>
    static void Rank(Visit visit, long cardId, UChaostone stone)
    {
        var table = visit.Rows<UChaostoneRanking>();
        var entry = new UChaostoneRanking { CardId = cardId, InsDate = visit.Now, Chaoskill = stone.ChaoskillList };
        foreach (var (from, to) in Recorded) to.SetValue(entry, from.GetValue(stone));
        var ranked = table.Under(cardId);
        ranked.ForEach(table.Remove);
        foreach (var (i, row) in ranked.Append(entry).OrderByDescending(static row => row.Score).Take(RankedOfACard).Index())
        {
            row.Ranking = i + 1;
            table.Put(row);
        }
    }
}
