using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Assets;

namespace Pelso.Live2D;

/// <summary>A motion or face of a model, by the number and name that stories and tables use.</summary>
public sealed record Live2dClips(ClipKind Kind, int Id, string Name, string Begin, string End);

/// <summary>Talk: the same as body, for who stands among others.</summary>
public enum ClipKind { body, face, quarvin, chaos, talk }

/// <summary>The motions and faces that a model has.</summary>
public sealed class Live2dAsset
{
    const int Usual = 1;

    readonly string _name;
    readonly List<Live2dClips> _clips;

    public Live2dAsset(TextAsset table)
    {
        _name = table.Name;
        _clips = [.. TextTable.Parse(table.Name, table.Text)
            .Rows.Select(static row => new Live2dClips(row.Enum<ClipKind>("kind"), row.Int("id"), row["name"], row["begin"], row["end"]))];
    }

    public IEnumerable<Live2dClips> Of(ClipKind kind) => _clips.Where(clips => clips.Kind == kind);

    public Live2dClips? Find(ClipKind kind, int id) => Find(kind, clips => clips.Id == id, id);

    /// <param name="name">its own, or the one that tables give it by its number</param>
    public Live2dClips? Find(ClipKind kind, string name) => Find(kind, clips => clips.Name == name || NameInTables(clips) == name, name);

    /// <summary>Whether the model rests in it, rather than doing something once.</summary>
    public static bool IsUsual(Live2dClips clips) => clips.Id == Usual;

    static string? NameInTables(Live2dClips clips) => clips.Kind switch
    {
        ClipKind.body or ClipKind.talk => $"m_c{clips.Id:000}_forward",
        ClipKind.face => $"e_{clips.Id:000}",
        _ => null,
    };

    Live2dClips? Find(ClipKind kind, Predicate<Live2dClips> fits, object wanted)
    {
        if (_clips.Find(clips => clips.Kind == kind && fits(clips)) is { } found) return found;
        var usual = _clips.Find(clips => clips.Kind == kind && IsUsual(clips));
        Log.Warning($"{_name}: no {kind} '{wanted}', so '{usual?.Name}' is played");
        return usual;
    }
}
