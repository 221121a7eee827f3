using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Who of World/enemies.tsv is painted, and in which colour.</summary>
static class EnemySheet
{
    public static IEnumerable<(EnemyKind Kind, Attr Colour)> Load(string root) =>
        TextTable.Load(Path.Combine(root, "World/enemies.tsv")).Rows.Select(static row => ((EnemyKind)row.Int("id"), row.Attr("colour")));
}
