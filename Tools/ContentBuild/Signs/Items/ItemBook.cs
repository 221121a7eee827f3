using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>The items' pictures by the names of their shapes, each in the colour in which it first stands in the sheet.</summary>
sealed class ItemBook
{
    readonly Dictionary<string, Action<Stage>> _things = [];

    public ItemBook(string root)
    {
        foreach (var row in TextTable.Load(Path.Combine(root, "World/signs/items.tsv")).Rows)
        {
            var (shape, color) = (row.Pick("shape", Shapes.All), row.Color("colour"));
            _things.TryAdd(row["shape"], s => shape(s, color));
        }
    }

    public Action<Stage>[] Read(TextRow row, string column) => [.. row.Words(column).Select(name => Find(row, column, name))];

    public Action<Stage> Find(TextRow row, string column, string name) => _things.TryGetValue(name, out var thing)
        ? thing
        : throw row.Wrong($"'{name}' in column '{column}' is no shape of signs/items.tsv");
}
