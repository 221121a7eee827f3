/*
 * Checks the pictures that the scenery, sign and poster makers paint from the sheets of the
 * checkout. All lists the products of the three makers, and a product paints its bytes when Make
 * is called, so tests about paths or about mistakes in sheets only list them. The others paint a
 * few products and look at their pixels or bytes. The test for mistakes works on a copy of the
 * sheets, so the checkout stays as it is.
 */
using System.Text;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs;
using Pelso.Engine.Assets;
using Pelso.Engine.Drawing;
using SkiaSharp;

namespace Pelso.Content.Tests.Scenery;

public sealed class PictureTests
{
    static readonly string _root = Checkout.Find();

    /// <summary>
    /// Each call starts with new makers and lists lazily: nothing is read until a caller goes
    /// through the result, and a mistake in a sheet comes up then.
    /// </summary>
    static IEnumerable<Product> All(string root) => new IMaker[] { new SceneryMaker(), new SignMaker(), new PosterMaker() }.SelectMany(m => m.Products(root));

    /// <summary>The game's own code asks for these, whatever the sheets say.</summary>
    [Theory]
    [InlineData("BG/Bg02/Bg02_{0:D4}_01_01_01", 3, 15, 16, 19, 65)]
    [InlineData("BG/Bg02/Bg02_{0:D4}_01_01_02", 2)]
    [InlineData("Gasha/BG/GashaBg_0001_{0:D4}", 1, 2, 3, 4, 5, 6, 7, 8, 9, 10)]
    [InlineData("Banner/Banner01/Banner01_0006_{0:D4}", 2)]
    [InlineData("Banner/Banner02/Banner02_0003_{0:D4}", 1)]
    [InlineData("Banner/Banner04/Banner04_0003_{0:D4}", 1)]
    [InlineData("Symbols/Icon/Item/Item01_{0:D4}_0001", 1, 2, 21, 23, 29, 31, 32, 33, 34)]
    [InlineData("Symbols/Icon/Item/Item01_0011_{0:D4}", 6, 11)]
    [InlineData("Symbols/Icon/GashaItem/GashaItem_{0:D4}_0001", 1)]
    [InlineData("Symbols/Icon/Exchange/IconExchange_{0:D4}_0001", 1, 2, 15)]
    [InlineData("Symbols/Icon/ChaostoneRank/IconChaostoneRank_{0:D2}", 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16)]
    [InlineData("Symbols/Icon/Chaoskill/Frame/Chaoskill_Frame_{0:D2}", 1, 2)]
    [InlineData("Symbols/Icon/Chaoskill/Icon/Chaoskill_Icon_{0:D4}_01", 1)]
    [InlineData("Symbols/Icon/ResearchPartSkill/Icon/ResearchPartSkill_Icon_{0:D4}", 2, 5)]
    [InlineData("Symbols/Icon/ResearchPartSkill/Frame/ResearchPartSkill_Frame_{0:D2}", 1, 2, 3)]
    [InlineData("Symbols/Icon/IconResearchRequest/IconResearchRequest_{0:D4}", 1, 2, 3, 4, 5, 6)]
    [InlineData("Symbols/Icon/IconPlace/IconPlace_{0:D4}", 5, 6, 7, 8)]
    [InlineData("Symbols/Logo/Area/Area01/LogoArea01_{0:D4}", 2, 3, 4, 5, 6)]
    [InlineData("Symbols/Logo/Area/Area02/LogoArea02_{0:D4}", 2, 3, 4, 5, 6)]
    [InlineData("Symbols/Logo/Area/Area03/LogoArea03_{0:D4}", 2, 3, 4, 5, 6)]
    [InlineData("Symbols/Logo/Class/LogoClass01/LogoClass01_{0:D4}", 1, 2, 3, 4, 5)]
    [InlineData("Symbols/Logo/Company/LogoCompany_{0:D4}", 2)]
    [InlineData("Symbols/Logo/Rest/LogoRest01_{0:D4}", 1)]
    [InlineData("UI/Scene/Research/Img/AreaResearchBtn_{0:D4}", 2)]
    [InlineData("UI/Scene/ResearchDeck/Img/ResearchDeck_Map_Area{0:D4}", 1, 2, 3, 4, 5, 6, 7)]
    public void Pictures_that_the_game_names_itself_are_painted(string path, params int[] numbers)
    {
        // Paths are enough here, so nothing is painted. The number goes into the pattern with
        // leading zeros: 3 in the first row asks for
        // Application/Resource/BG/Bg02/Bg02_0003_01_01_01.png.
        var painted = All(_root).Select(p => p.Path).ToHashSet();
        Assert.All(numbers, number => Assert.Contains($"Application/Resource/{string.Format(path, number)}.png", painted));
    }

    /// <summary>
    /// Painting runs in parallel, so Make has to bear being called on several threads at once.
    /// ToList waits for all of it, and the checks then run one after another. A single pixel that
    /// is not fully opaque fails the picture, which is named by its path.
    /// </summary>
    [Fact]
    public void Places_fill_the_picture_to_its_edges() =>
        Assert.All(new SceneryMaker().Products(_root).Where(p => p.Path.Contains("/Bg02/") && p.Path.EndsWith("_01.png", StringComparison.Ordinal)).AsParallel()
            .Select(p => (p.Path, Bytes: p.Make())).ToList(), picture =>
        {
            using var packed = SKImage.FromEncodedData(picture.Bytes);
            // The bitmap has pixels of its own, so Release may come before they are looked at.
            using var bitmap = SKBitmap.FromImage(Pixels.Of(packed));
            Pixels.Release(packed);
            Assert.Equal((SceneryMaker.Width, SceneryMaker.Height), (bitmap.Width, bitmap.Height));
            Assert.True(bitmap.Pixels.All(pixel => pixel.Alpha == 255), picture.Path);
        });

    [Fact]
    public void Every_picture_of_a_place_says_how_it_lights_the_heroes_before_it()
    {
        // The maker has exactly one product, a text table whose column "picture" holds file names
        // without folder or extension. The places are cut down to the same form below.
        var lights = TextTable.Parse("lights", Encoding.UTF8.GetString(new HeroLightMaker().Products(_root).Single().Make()))
            .Rows.Select(row => row["picture"]);
        var places = new SceneryMaker().Products(_root).Select(p => p.Path).Where(path => path.Contains("/Bg02/")).Select(Path.GetFileNameWithoutExtension);
        // This goes one way: a place without a row fails, while a row for some other picture does
        // no harm.
        Assert.Empty(places.Except(lights));
    }

    /// <summary>One tint over the day's picture would leave both spots alike.</summary>
    [Theory]
    [InlineData("Bg02_0201_01_01_02", 780, 500, 480, 640)] // evening sun on the street, and the shadow of its houses
    [InlineData("Bg02_0019_01_01_03", 250, 540, 720, 590)] // the path below a lamp, and away from it
    [InlineData("Bg02_0123_01_01_03", 170, 200, 100, 110)] // a wall below a downlight, and beside it
    public void Where_light_falls_it_is_warmer_and_brighter_than_in_the_shade(string name, int litX, int litY, int shadeX, int shadeY)
    {
        // The name is part of a path, and the first product that contains it is taken.
        using var picture = SKBitmap.Decode(All(_root).First(p => p.Path.Contains(name, StringComparison.Ordinal)).Make());
        var (lit, shade) = (picture.GetPixel(litX, litY), picture.GetPixel(shadeX, shadeY));
        // Brighter means over 40 more red, warmer means that red leads blue by over 30 more than
        // in the shade. A lit spot with red 200 and blue 120 passes against a shade of 130 and
        // 100: 70 is over 40, and 80 is over 30 + 30.
        Assert.True(lit.Red - shade.Red > 40 && lit.Red - lit.Blue > shade.Red - shade.Blue + 30, $"{lit} against {shade}");
    }

    [Theory]
    [InlineData("Bg02_0016_01_01_02")]
    [InlineData("ResearchDeck_Map_Area0003")]
    [InlineData("ShopImg01_0005")]
    [InlineData("EventBg_0002")]
    public void A_picture_is_the_same_each_time_it_is_painted(string name)
    {
        // Both calls make their own makers, so the second picture cannot come out of something
        // that the first maker kept.
        byte[] Paint() => All(_root).First(p => p.Path.Contains(name, StringComparison.Ordinal)).Make();
        Assert.Equal(Paint(), Paint());
    }

    /// <summary>
    /// Each row names a sheet, the text to be replaced at its first place, the wrong text, and a
    /// word that the message has to contain.
    /// </summary>
    [Theory]
    [InlineData("places.tsv", "\tlibrary\t", "\tlibary\t", "libary")]
    [InlineData("places.tsv", "\tclosed\t", "\tshut\t", "shut")]
    [InlineData("signs/streets.tsv", "船具 ", "", "9 signs")]
    [InlineData("signs/stones.tsv", "5A1440", "dark", "dark")]
    [InlineData("signs/items.tsv", "\thalfbattery\t", "\tbatery\t", "batery")]
    [InlineData("signs/gachas.tsv", "10 2 5", "10 2 55", "55")]
    [InlineData("signs/events.tsv", "\t203\t", "\t9999\t", "9999")]
    [InlineData("signs/help.tsv", "gem:blue", "gem:pink", "gem:pink")]
    [InlineData("honors.tsv", "\n1\tMain", "\n4711\tMain", "4711")]
    public void A_mistake_in_a_sheet_is_reported_with_its_file_line_and_word(string file, string right, string wrong, string word)
    {
        using var folder = new TemporaryFolder();
        // All sheets are copied, since the makers read more than the broken one.
        foreach (var sheet in Directory.GetFiles(Path.Combine(_root, "World"), "*.tsv", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(folder.Path, Path.GetRelativePath(_root, sheet));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(sheet, copy);
        }
        var broken = Path.Combine(folder.Path, "World", file);
        var text = File.ReadAllText(broken);
        // The text has to occur in the sheet. If it does not, the index is -1 and the slice below
        // throws, so a reworded sheet cannot let the test pass unnoticed.
        var at = text.IndexOf(right, StringComparison.Ordinal);
        File.WriteAllText(broken, text[..at] + wrong + text[(at + right.Length)..]);

        // Count only drives the listing, so the mistake has to be found before anything is
        // painted.
        var error = Assert.Throws<TextFileException>(() => All(folder.Path).Count());
        Assert.Equal((broken, text[..(at + (right[0] == '\n' ? 1 : 0))].Count(c => c == '\n') + 1), (error.File, error.Line));
        Assert.Contains(word, error.Message);
    }
}
