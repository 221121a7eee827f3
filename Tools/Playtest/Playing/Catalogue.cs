namespace Pelso.Playtest;

/// <summary>Samples and roads are found by their classes, so that adding one edits no list.</summary>
public static class Catalogue
{
    public static List<T> All<T>() =>
    [
        .. typeof(T).Assembly.GetTypes().Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(T)))
            .OrderBy(static type => type.Name, StringComparer.Ordinal).Select(static type => (T)Activator.CreateInstance(type)!),
    ];

    /// <param name="wanted">names with commas between them, in which * stands for any letters</param>
    public static List<T> Named<T>(string wanted, Func<T, string> nameOf)
    {
        var all = All<T>();
        return [.. wanted.Split(',').SelectMany(Matching).Distinct()];

        List<T> Matching(string pattern) =>
            all.FindAll(each => System.IO.Enumeration.FileSystemName.MatchesSimpleExpression(pattern, nameOf(each))) is [_, ..] found
                ? found
                : throw new PlayFailure($"no {typeof(T).Name} is named {pattern}; there are: {string.Join(' ', Near(pattern))}");

        IEnumerable<string> Near(string word)
        {
            var names = all.ConvertAll(each => nameOf(each));
            return names.FindAll(name => name.Contains(word, StringComparison.OrdinalIgnoreCase)) is [_, ..] near ? near : names;
        }
    }
}
