using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Gathers the display texts of all string tables and gives each its packed id.</summary>
public sealed class Texts
{
    // Texts that only screens ask for, by their key, are numbered from here; ids below belong to data rows.
    const int FirstFreeId = 40000;

    readonly Dictionary<StringCategory, Dictionary<int, StringRecord>> _tables = [];
    readonly HashSet<(StringCategory, string)> _keys = [];

    /// <returns>the id by which data rows name the text</returns>
    public int Add(StringCategory category, long id, string text, string? key = null)
    {
        if (id is < 0 or > ushort.MaxValue) throw new ContentException($"{category}: a text cannot have the id {id}");
        key ??= $"{category}{id}";
        var table = Table(category);
        if (!table.TryAdd((int)id, new StringRecord(key, (int)id, text))) throw new ContentException($"{category}: two texts have the id {id}");
        if (!_keys.Add((category, key))) throw new ContentException($"{category}: two texts have the key '{key}'");
        return Pack(category, id);
    }

    /// <summary>Reads a table written by hand, with the columns id, key and text; id or key may stay empty.</summary>
    public void Read(StringCategory category, TextTable file)
    {
        var free = FirstFreeId;
        var (keys, ids) = (new Dictionary<string, TextRow>(), new Dictionary<string, TextRow>());
        foreach (var row in file.Rows)
        {
            if ((Earlier(keys, row, "key") ?? Earlier(ids, row, "id")) is { } earlier)
            {
                // A merge keeps the rows of both sides, also where both have added the same.
                if (Array.TrueForAll(["id", "key", "text"], column => earlier[column] == row[column])) continue;
                throw row.Wrong($"'{row["key"]}' ({row["text"]}) has the key or id of line {earlier.Line} ({earlier["text"]}): keep one of the two");
            }
            try
            {
                var id = row["id"].Length > 0 ? row.Int("id") : free++;
                Add(category, id, row["text"], row["key"].Length > 0 ? row["key"] : null);
            }
            catch (ContentException e)
            {
                throw row.Wrong(e.Message);
            }
        }
    }

    public IReadOnlyList<StringRecord> In(StringCategory category) => [.. Table(category).Values.OrderBy(r => r.Id)];

    public bool Has(long packedId) => _tables.TryGetValue((StringCategory)(packedId >> 16), out var table) && table.ContainsKey((int)(packedId & 0xFFFF));

    public static int Pack(StringCategory category, long id) => ((int)category << 16) + (int)id;

    static TextRow? Earlier(Dictionary<string, TextRow> seen, TextRow row, string column) =>
        row[column].Length == 0 || seen.TryAdd(row[column], row) ? null : seen[row[column]];

    Dictionary<int, StringRecord> Table(StringCategory category) =>
        _tables.TryGetValue(category, out var table) ? table : _tables[category] = [];
}
