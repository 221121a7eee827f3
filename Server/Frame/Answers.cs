using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Pelso.Server.Frame;

/// <summary>
/// Fills in what a handler has left null. A list of the player's rows gets those that the device has not seen, also from earlier
/// requests whose answers had no place for them, and a single row is always sent. So do the lists of an UpdateInfo. A list of
/// rewards is left empty.
/// </summary>
static class Answers
{
    static readonly ConcurrentDictionary<Type, PropertyInfo[]> Parts = new();

    public static void Complete(Visit visit, object record)
    {
        Fill(visit, record, isChange: false);
        foreach (var member in Parts.GetOrAdd(record.GetType(), static type => [.. type.GetProperties().Where(IsPart)]))
        {
            if (member.GetValue(record) is not { } part) member.SetValue(record, Make(visit, member.PropertyType));
            else if (part is not (UpdateInfo or CommonRewardList)) Complete(visit, part);
        }
    }

    static bool IsPart(PropertyInfo member) => member.PropertyType == typeof(UpdateInfo) || member.PropertyType == typeof(CommonRewardList)
        || member.PropertyType == typeof(BasicUser) || member.PropertyType == typeof(Api.App.Classes.User.User);

    static object Make(Visit visit, Type part) => part == typeof(UpdateInfo) ? Changes(visit) : new CommonRewardList { ItemEventInfo = [] };

    static UpdateInfo Changes(Visit visit)
    {
        var waiting = visit.Rows<UTmpCard>();
        var (rewards, missions) =
            (new RewardUpdate { PresentBoxContentCount = visit.Rows<UPresentBoxContent>().Count, UTmpCard = [.. waiting] }, new MissionUpdate());
        Fill(visit, rewards, isChange: true);
        Fill(visit, missions, isChange: true);
        // No list of waiting cards means unchanged, an empty one means that none is left.
        if (!waiting.HasNews) rewards.UTmpCard = null;
        return new() { RewardUpdate = rewards, MissionUpdate = missions };
    }

    /// <summary>A device puts such a list in the place of its table.</summary>
    static bool IsSentWhole(RowKind kind) => kind.IsSingle || kind.Type == typeof(UChaostoneRanking);

    static void Fill(Visit visit, object record, bool isChange)
    {
        foreach (var (member, kind) in RowLists.Of(record.GetType()))
        {
            var table = visit.Player.Rows.Of(kind);
            if (member.GetValue(record) is not IList rows) member.SetValue(record, rows = IsSentWhole(kind) && !isChange ? table.All() : table.Unsent());
            if (!visit.IsAnswerDropped) table.MarkSent(rows);
        }
    }
}
