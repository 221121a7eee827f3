namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>
/// Makes what a list shows out of its entries and its settings; the entries given stay as they are.
/// A sort type that a kind of list does not know orders it as none does.
/// </summary>
public static partial class SortFilterDialogCommon
{
    static DateTimeOffset Now => HttpRequestManager.LastRequestDate;

    static long CurrentEventId => DomainModelManager.AllClassEventModelCollection.Find(static model => model.IsOpen(Now))?.EventId ?? -1;

    /// <summary>One category: with nothing chosen it keeps all.</summary>
    static IEnumerable<T> Keep<T, TValue>(this IEnumerable<T> entries, List<TValue> chosen, Func<T, TValue, bool> matches) =>
        chosen.Count == 0 ? entries : entries.Where(entry => chosen.Exists(value => matches(entry, value)));

    /// <summary>A category whose values stand for the members of the same names in one of the game's enumerations.</summary>
    static IEnumerable<T> KeepNamed<T, TValue, TNamed>(this IEnumerable<T> entries, List<TValue> chosen, Func<T, TNamed?[]> shown)
        where TValue : struct, Enum where TNamed : struct, Enum
    {
        if (chosen.Count == 0) return entries;
        HashSet<TNamed?> named = [.. Enum.GetValues<TNamed>().Where(member => chosen.Exists(value => Enum.GetName(value) == Enum.GetName(member)))];
        return entries.Where(entry => Array.Exists(shown(entry), named.Contains));
    }

    static IEnumerable<T> KeepFavorites<T>(this IEnumerable<T> entries, FilterSetting filter, Func<T, bool> isFavorite) =>
        entries.Keep(filter.SortFilterFavoriteTypes, (entry, type) => isFavorite(entry) == (type == SortFilterFavoriteType.On));

    static IEnumerable<T> KeepChaoskills<T>(this IEnumerable<T> entries, FilterSetting filter, Func<T, IEnumerable<IChaoskillWithLevel>> skills)
    {
        if (filter.SortFilterChaoskillTypes.Count == 0) return entries;
        var conditions = filter.SortFilterChaoskillTypes.SelectMany(SortFilterChaoskillTypeCommon.GetSortFilterConditions).ToHashSet();
        return entries.Where(entry => skills(entry).Any(skill =>
            conditions.Contains((skill.EffectType, (int)skill.ChaoskillModel.GetSortFilterChaoskillTriggerConditionValue()))));
    }

    /// <summary>Every event counts that has not ended, also one that has not begun.</summary>
    static IEnumerable<T> KeepSpecialEffects<T>(this IEnumerable<T> entries, FilterSetting filter, Func<T, long, bool> hasEffect)
    {
        var events = DomainModelManager.AllClassEventModelCollection.FindAll(static model => model.EndDate > Now);
        return entries.Keep(filter.SortFilterSpecialEffectTypes, (entry, type) => events.Count == 0
            ? type == SortFilterSpecialEffectType.Off
            : events.Exists(model => hasEffect(entry, model.EventId) == (type == SortFilterSpecialEffectType.On)));
    }

    /// <summary>Each key decides the ties of those before it.</summary>
    static IEnumerable<T> Sort<T>(this IEnumerable<T> entries, SortSetting sort, Func<T, long>[] keys) =>
        keys.Skip(1).Aggregate(entries.OrderBy(keys[0]), static (ordered, key) => ordered.ThenBy(key)).InOrder(sort);

    /// <summary>In the order by colour, stones without one stay last and as they came, in both directions.</summary>
    static IEnumerable<T> SortStones<T>(this IEnumerable<T> entries, SortSetting sort, Func<T, long>[] keys, Func<T, CAttributeType> color)
    {
        var byRest = entries.ToLookup(entry => sort.SelectedSortType == SortType.Attribute && color(entry) == CAttributeType.Non);
        return byRest[false].Sort(sort, keys).Concat(byRest[true]);
    }

    static IEnumerable<T> InOrder<T>(this IEnumerable<T> entries, SortSetting sort) => sort.SortOrder == SortOrder.Descending ? entries.Reverse() : entries;

    static CAttributeType ColorOf(SortType type) => CAttributeType.Red + (type - SortType.Red);
}
