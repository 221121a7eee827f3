/*
 * Checks which products get a new key when a source is edited. Workshop writes a tiny set of signs
 * and brush code, Keys asks ContentSources for the keys of the Painter's two products, and each
 * test compares the keys before and after a change. Nothing is painted, as only paths and keys are
 * read.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Packing;

namespace Pelso.Content.Tests;

public sealed class MakerKeyTests
{
    const string Brushes = BrushSources.Folder, Signs = "Application/Resource/UI/Kit/Signs.xml";
    const string Star = """<sign name="star" path="1"/>""", Moon = """<sign name="half-moon" path="1"/>""";

    sealed class Painter : IMaker
    {
        public IReadOnlyList<string> Sources => [Brushes];

        /// <summary>
        /// The second field of each text matters: a.png names the half-moon, while b.png names a
        /// sun that the signs do not have.
        /// </summary>
        public IEnumerable<Product> Products(string root) => [new("a.png", "1\thalf-moon", () => []), new("b.png", "2\tsun", () => [])];
    }

    /// <summary>
    /// The half-moon touches only a.png, which names it. The star touches both, because Painter
    /// calls Twinkle and that draws it. A sign or class that nobody uses changes nothing, nor do
    /// comments and spacing in Ink.cs, but a new value there or in the table changes both.
    /// </summary>
    [Theory]
    [InlineData(Signs, $"""<look>{Star}{Moon}<sign name="new" path="1"/></look>""", "")]
    [InlineData(Signs, $"""<look>{Star}<sign name="half-moon" path="2"/></look>""", "a.png")]
    [InlineData(Signs, $"""<look><sign name="star" path="2"/>{Moon}</look>""", "a.png b.png")]
    [InlineData($"{Brushes}/New.cs", "class New { Painter painter; }", "")]
    [InlineData($"{Brushes}/Ink.cs", "// Why.\nclass Ink\n    { int width = 1; }", "")]
    [InlineData($"{Brushes}/Ink.cs", "class Ink { int width = 2; }", "a.png b.png")]
    [InlineData($"{Brushes}/Widths.tsv", "2", "a.png b.png")]
    public void An_edit_changes_the_keys_of_what_shows_it_and_no_others(string file, string text, string changed)
    {
        using var root = Workshop();
        var before = Keys(root);
        root.Write(file, text);
        // Pairs of path and key are compared, so what remains are the products with a new key, in
        // their own order. No change gives the empty text.
        Assert.Equal(changed, string.Join(' ', Keys(root).Except(before).Select(static product => product.Path)));
    }

    [Fact]
    public void Code_may_move_to_another_folder_and_paints_the_same()
    {
        using var root = Workshop();
        var before = Keys(root);
        Directory.CreateDirectory(Path.Combine(root.Path, Brushes, "Pens"));
        File.Move(Path.Combine(root.Path, Brushes, "Ink.cs"), Path.Combine(root.Path, Brushes, "Pens", "Ink.cs"));
        // The lists are compared whole, so the order of the products must stay the same as well.
        Assert.Equal(before, Keys(root));
    }

    [Fact]
    public void No_name_of_the_look_is_given_twice() => Assert.Empty(LookFiles.Clashes(Checkout.Find()));

    static TemporaryFolder Workshop()
    {
        var root = new TemporaryFolder();
        root.Write(Signs, $"<look>{Star}{Moon}</look>");
        root.Write($"{Brushes}/Painter.cs", "class Painter { void Paint() => canvas.Twinkle(); }");
        root.Write($"{Brushes}/Strokes.cs", """static class Strokes { static void Twinkle(this Canvas c) => new Ink("star"); }""");
        root.Write($"{Brushes}/Ink.cs", "class Ink { int width = 1; }");
        root.Write($"{Brushes}/Widths.tsv", "1");
        return root;
    }

    static List<(string Path, string Key)> Keys(TemporaryFolder root) =>
        [.. new ContentSources(root.Path, new(root.Path)).MadeBy(new Painter()).Select(static file => (file.Path, file.Key))];
}
