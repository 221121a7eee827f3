/*
 * Turns edited tab-separated text into rows whose cells are looked up by column name and converted
 * only when asked for. Parse takes the first line that is neither blank nor a '#' line as the
 * head, and its cell positions go into one dictionary that the rows share. Mistakes in the layout
 * show up while parsing, those in a cell's word only when a typed reader of TextRow reaches it.
 * Both become a TextFileException with file and line.
 */
using System.Globalization;

namespace Pelso.Engine.Assets;

/// <summary>A mistake in a file that people edit: says where it is and which word is wrong.</summary>
public sealed class TextFileException(string file, int line, string message)
    : Exception($"{file}:{line}: {message}")
{
    public string File { get; } = file;
    public int Line { get; } = line;
}

/// <summary>
/// Tab-separated text with a head line. Lines that begin with '#' and blank lines are passed over;
/// "\n" in a cell is a line break.
/// </summary>
public sealed class TextTable
{
    public string File { get; }
    public IReadOnlyList<string> Columns { get; }
    public IReadOnlyList<TextRow> Rows { get; }

    TextTable(string file, string[] columns, List<TextRow> rows)
    {
        File = file;
        Columns = columns;
        Rows = rows;
    }

    public static TextTable Load(string path) => Parse(path, System.IO.File.ReadAllText(path));

    public static TextTable Parse(string file, string text)
    {
        string[]? columns = null;
        var places = new Dictionary<string, int>();
        var rows = new List<TextRow>();
        var number = 0;
        foreach (var raw in text.Split('\n'))
        {
            // Counts skipped lines too, so that the number in a message matches the one in an
            // editor.
            number++;
            var line = raw.TrimEnd('\r');
            // The blank test comes first, as line[0] needs a character. A '#' after a space does
            // not make the line a comment.
            if (line.Trim().Length == 0 || line[0] == '#') continue;
            var cells = line.Split('\t');
            if (columns == null)
            {
                columns = cells;
                for (var i = 0; i < cells.Length; i++)
                    if (!places.TryAdd(cells[i], i)) throw new TextFileException(file, number, $"the column '{cells[i]}' stands twice");
                continue;
            }
            // Fewer cells than columns are allowed, more are not. A tab too many at the end counts
            // as a cell: three columns and "a\tb\tc\t" give four cells and throw.
            if (cells.Length > columns.Length)
                throw new TextFileException(file, number, $"{cells.Length} cells under {columns.Length} columns, from '{cells[columns.Length]}' on");
            rows.Add(new TextRow(file, number, places, cells));
        }
        return new TextTable(file, columns ?? throw new TextFileException(file, number, "no head line"), rows);
    }
}

/// <summary>One line of a <see cref="TextTable"/>; a cell that the line leaves out is empty.</summary>
public sealed class TextRow(string file, int line, IReadOnlyDictionary<string, int> places, string[] cells)
{
    public int Line => line;

    public string this[string column]
    {
        get
        {
            if (!places.TryGetValue(column, out var place)) throw Wrong($"no column '{column}'");
            return place < cells.Length ? cells[place].Replace("\\n", "\n") : "";
        }
    }

    /// <summary>
    /// The cast cuts toward zero: "2.9" gives 2 and "-2.9" gives -2.
    /// </summary>
    public int Int(string column, int empty = 0) => (int)Number(column, empty);
    public long Long(string column, long empty = 0) => (long)Number(column, empty);
    public float Float(string column, float empty = 0) => (float)Number(column, (decimal)empty);

    public bool Flag(string column) => this[column] switch
    {
        "yes" => true,
        "no" or "" => false,
        var word => throw Wrong($"'{word}' in column '{column}' is neither yes nor no"),
    };

    public T Enum<T>(string column) where T : struct, System.Enum =>
        System.Enum.TryParse<T>(this[column], out var value) && System.Enum.IsDefined(value)
            ? value
            : throw Wrong($"'{this[column]}' in column '{column}' is no {typeof(T).Name}");

    public TextFileException Wrong(string message) => new(file, line, message);

    decimal Number(string column, decimal empty)
    {
        var word = this[column];
        // Only a cell without any character takes the default; one that holds just spaces is no
        // number and throws.
        if (word.Length == 0) return empty;
        return decimal.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw Wrong($"'{word}' in column '{column}' is no number");
    }
}
