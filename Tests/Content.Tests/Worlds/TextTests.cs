using System.Text.RegularExpressions;
using Pelso.ContentBuild.Worlds;
using Pelso.Definitions;

namespace Pelso.ContentBuild.Tests.Worlds;

public sealed partial class TextTests
{
    [Fact]
    public void EveryTextThatCodeAsksForByItsKeyExists()
    {
        var root = Checkout.Find();
        var asked = Directory.EnumerateFiles(Path.Combine(root, "Application", "Scripts"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Request().Matches(File.ReadAllText(file)).Select(m => (File: Path.GetFileName(file), Category: m.Groups[1].Value, Key: m.Groups[2].Value))).ToList();
        Assert.NotEmpty(asked);
        Assert.DoesNotContain(asked, a => !World.Of(root).Texts.In(Enum.Parse<StringCategory>(a.Category)).Any(text => text.Key == a.Key));
    }

    [GeneratedRegex(@"StringCategory\.(\w+),\s*""(\w+)""")]
    private static partial Regex Request();
}
