using MemoryPack;
using Pelso.ServerData;

namespace Pelso.Server.Books;

[MemoryPackable]
sealed partial record Followee(long UserId) : IStoredRow
{
    public RowKey Key() => UserId;
}

/// <summary>The players who lend, and which of them this one follows.</summary>
public static class Follows
{
    public const int Most = 50;

    public static Lender LenderOf(Visit visit, long userId) =>
        visit.World.Lenders.Find(lender => lender.User.UserId == userId) ?? throw Refusal.Unknown($"player as {userId}");

    public static bool Has(Visit visit, long userId) => visit.Rows<Followee>().Has(userId);
    public static int Count(Visit visit) => visit.Rows<Followee>().Count;

    /// <summary>Following somebody again changes nothing: the dialog after a run may offer it.</summary>
    public static void Add(Visit visit, long userId)
    {
        if (Has(visit, LenderOf(visit, userId).User.UserId)) return;
        if (Count(visit) >= Most) throw Refusal.NotNow($"{Most} players are followed");
        visit.Rows<Followee>().Put(new Followee(userId));
        visit.Report(Deed.Follow);
    }

    public static void Remove(Visit visit, long userId) => visit.Rows<Followee>().Remove(new(LenderOf(visit, userId).User.UserId));
}
