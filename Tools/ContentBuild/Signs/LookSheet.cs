/*
 * Joins the rows of one table to those of another by a shared key: the sheet is loaded and indexed
 * once, then Of finds the row that belongs to a thing.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Signs;

/// <summary>A sheet that tells how the things of another sheet look.</summary>
sealed class LookSheet
{
    readonly string _file;
    readonly TextTable _table;
    readonly Dictionary<string, TextRow> _rows;

    public LookSheet(string root, string file, string key)
    {
        _file = file;
        _table = TextTable.Load(Path.Combine(root, file));
        // A key that occurs twice makes ToDictionary throw.
        _rows = _table.Rows.ToDictionary(r => r[key]);
    }

    /// <summary>
    /// A missing row is reported against the thing that asked, and names this sheet's file.
    /// </summary>
    public TextRow Of(TextRow thing, string key) => _rows.TryGetValue(thing[key], out var row)
        ? row
        : throw thing.Wrong($"{key} {thing[key]} has no look in {_file}");

    public string Source(TextRow row) => row.Whole(_table);
}
