/*
 * Checks the text tables from two sides: that scripts under Application/Scripts ask only for keys
 * which exist, and how Texts treats a key that stands in two rows. The first test reads the
 * scripts as plain text with the pattern at the end and looks up what it finds in the checkout's
 * World.
 */
using System.Text.RegularExpressions;
using Pelso.ContentBuild.Worlds;
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.Content.Tests.Worlds;

public sealed partial class TextTests
{
    [Fact]
    public void Every_text_that_code_asks_for_by_its_key_exists()
    {
        var root = Checkout.Find();
        var asked = Directory.EnumerateFiles(Path.Combine(root, "Application", "Scripts"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Request().Matches(File.ReadAllText(file))
                .Select(m => (File: Path.GetFileName(file), Category: m.Groups[1].Value, Key: m.Groups[2].Value))).ToList();
        // Without this, a pattern that no longer matches any script would let the next check pass
        // on an empty list.
        Assert.NotEmpty(asked);
        // A category that is no member of StringCategory makes Enum.Parse throw, which fails the
        // test too.
        Assert.DoesNotContain(asked, a => !World.Of(root).Texts.In(Enum.Parse<StringCategory>(a.Category)).Any(text => text.Key == a.Key));
    }

    [Fact]
    public void A_row_that_a_merge_has_doubled_counts_once_and_a_rival_is_named_with_both_lines()
    {
        using var folder = new TemporaryFolder();
        Texts Read(string rows)
        {
            folder.Write("table", "id\tkey\ttext\n" + rows);
            var texts = new Texts();
            texts.Read(StringCategory.UIHome, TextTable.Load(Path.Combine(folder.Path, "table")));
            return texts;
        }

        Assert.Single(Read("\tA\tone\n\tA\tone\n").In(StringCategory.UIHome));
        var fault = Assert.Throws<TextFileException>(() => Read("\tA\tone\n\tB\ttwo\n\tA\tthree\n"));
        Assert.Equal(4, fault.Line);
        Assert.Contains("line 2", fault.Message);
    }

    /// <summary>
    /// Sees only a category followed by a literal key; a key held in a variable or put together at
    /// run time goes unchecked.
    /// </summary>
    [GeneratedRegex(@"StringCategory\.(\w+),\s*""(\w+)""")]
    private static partial Regex Request();
}
