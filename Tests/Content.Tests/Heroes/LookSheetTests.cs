/*
 * Spoils one piece of text in a copy of the look sheets and expects the LookBook constructor to
 * refuse the folder with a TextFileException. The exception must carry the file, the line and the
 * reason. Each case reads the sheets from the checkout and writes them only into a temporary
 * folder. The cases lean on the present content of the sheets, because the text to be spoilt has
 * to occur in them.
 */
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Assets;

namespace Pelso.Content.Tests.Heroes;

public sealed class LookSheetTests
{
    /// <summary>
    /// Each row holds the sheet, the text to find, what replaces it and a piece of the expected
    /// message. Tabs in the text tie it to a whole cell.
    /// </summary>
    [Theory]
    [InlineData("heroes", "\tcompass\t", "\tkompass\t", "'kompass' in column 'team' is no Team")]
    [InlineData("heroes", "FCD3B8", "FCD3B", "'FCD3B' in column 'skin' is no colour")]
    [InlineData("hair", "-86,-2 ", "-86;-2 ", "'-86;-2' is no point")]
    [InlineData("costumes", "\ttee\t", "\tTee\t", "'Tee' in column 'top' is no TopKind")]
    [InlineData("suits", "\tgoggles\t", "\tspectacles\t", "'spectacles' in column 'head' is no SuitHead")]
    [InlineData("poses", " fist behind\t2 6", " fist under\t2 6", "'under' in column 'rightArm' has no meaning there")]
    [InlineData("faces", "\tgrin", "\tsmirk", "'smirk' in column 'mouth' is no MouthForm")]
    [InlineData("motions", "\ts-ready\t", "\ts-redy\t", "no pose 's-redy' in poses.tsv")]
    [InlineData("motions", "\ts-pose\tbold", "\ts-pose\tproud", "no face 'proud' in faces.tsv")]
    [InlineData("poses", "32,142 38,273", "32,142 38;273", "'32,142' in column 'leftArm' has no meaning there")]
    [InlineData("scenePoses", "await\t", "run\t", "the pose 'run' stands twice")]
    [InlineData("cards", "\tglory.1\t", "\tglori.1\t", "no pose 'glori.1' in poses.tsv")]
    [InlineData("scenes", "FrownL=-", "Frown=-", "in column 'words' has no meaning there")]
    [InlineData("scenes", " befriends hands", " befriends hnds", "'hnds' in column 'words' has no meaning there")]
    [InlineData("cutins", "\tfierce\t", "\tfiery\t", "no face 'fiery' in faces.tsv")]
    [InlineData("cards", "\tglory.1\t", "\tstand\t", "the pose 'stand' has no hand for the prop or weapon")]
    [InlineData("cards", "\tawait\t", "\tglory.1\t", "the pose 'glory.1' needs a prop")]
    [InlineData("cards", "\tevening\t103\t", "\tevening\t999\t", "hero 2 has no costume 999")]
    public void A_mistake_is_told_with_file_and_line(string sheet, string right, string wrong, string message)
    {
        using var folder = new TemporaryFolder();
        // All sheets are copied, not just the spoilt one, since names are looked up across them: a
        // pose misspelt in motions.tsv is missed in poses.tsv.
        foreach (var file in Directory.GetFiles(Path.Combine(Checkout.Find(), "World/looks")))
            folder.Write("World/looks/" + Path.GetFileName(file), File.ReadAllText(file));
        var path = $"World/looks/{sheet}.tsv";
        var lines = File.ReadAllLines(Path.Combine(folder.Path, path));
        // Without a match this is -1 and the next line throws, so a case whose text has left the
        // sheet fails instead of passing unnoticed.
        var line = Array.FindIndex(lines, l => l.Contains(right, StringComparison.Ordinal));
        lines[line] = lines[line].Replace(right, wrong, StringComparison.Ordinal);
        folder.Write(path, string.Join('\n', lines));

        var fault = Assert.Throws<TextFileException>(() => new LookBook(folder.Path));

        Assert.Equal(line + 1, fault.Line);
        Assert.EndsWith(path, fault.File.Replace('\\', '/'));
        Assert.Contains(message, fault.Message);
    }
}
