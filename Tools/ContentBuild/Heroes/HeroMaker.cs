/*
 * Lists the pictures to be made of each hero, with the path, the inputs and a delegate that
 * paints. Products reads the looks, the name table and the backdrops once, then asks Portraits for
 * each hero's pictures and adds the name plates. Shot and Outing build the products, and nothing
 * is painted until a product's delegate is run. Pictures of one hero in one costume share a batch.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Worlds;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints the heroes' icons, panels and name plates.</summary>
public sealed class HeroMaker : IMaker
{
    const string Gacha = PelsoPathGetter.ResourceBasePath + "UI/Scene/Gasha/Img/";

    /// <summary>Her eye behind the glass would be larger than the faces beside her.</summary>
    const int Magnified = 7;

    /// <summary>His hair stands out to the left.</summary>
    const int Crested = 8;

    internal static readonly string[] Paints = ["Tools/ContentBuild/Heroes", .. BrushSources.All, "Engine/Rigs"];

    /// <summary>Of the heroes side by side, no two look alike.</summary>
    static readonly string[] Moods =
        ["smile", "confident", "gentle", "serious", "gentle", "wink", "smile", "smile", "confident", "smile", "laugh", "closed", "wink", "surprised",
            "smile", "gentle", "sleepy"];

    public IReadOnlyList<string> Sources => [.. Paints, "Tools/ContentBuild/Scenery"];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var studio = new Studio(book);
        // Keyed by id, so a repeated id throws here. A hero without a row still gets portraits,
        // but no name plate.
        var names = new Sheets(root)["characters"].ToDictionary(row => row.Int("id"), row => row["name"]);
        var backdrops = new Backdrops(new(root));
        return
        [
            .. book.Heroes.SelectMany(hero => Portraits(hero, book, new PortraitPainter(studio, backdrops), backdrops)),
            .. book.Heroes.Where(hero => names.ContainsKey(hero.Id)).Select(hero => new Product(
                $"{PelsoPathGetter.ResourceBasePath}UI/Scene/Dearness/Image/ChrName_{hero.Id:D4}.png", hero.Source + names[hero.Id],
                () => NamePlate.Paint(hero, names[hero.Id]))),
        ];
    }

    static IEnumerable<Product> Portraits(HeroLook hero, LookBook book, PortraitPainter painter, Backdrops backdrops)
    {
        var id = hero.Id;
        // all faces are equally large
        var sign = new Framing($"sign.{id}", "smile", 385 * hero.Build.Head, Y: .60f);
        yield return Shot(PelsoPathGetter.GetIconChrPath(id), sign, f => painter.Badge(hero, 192, f));
        // A guide has the badge only. Leaving here also spares guides the search for a card below,
        // which throws if there is none of rarity R.
        if (hero.IsGuide) yield break;
        yield return Shot(PelsoPathGetter.GetSDIcon01Path(id), sign with { Face = "laugh" }, f => painter.Badge(hero, 192, f));
        yield return Shot(PelsoPathGetter.GetCharaIconTorixPhonePath(id), sign with { Face = "wink" }, f => painter.Badge(hero, 160, f));
        yield return Shot($"{Gacha}IconGasha/IconGasha_{id:D4}_01.png", sign with { Face = "surprised" }, f => painter.Badge(hero, 192, f));
        yield return Shot(PelsoPathGetter.GetIconTorixPath(id), sign with { Face = "confident", View = 438 * hero.Build.Head, Y = .52f },
            f => painter.Crest(hero, 192, f));
        var place = book.Cards.First(card => card.Hero == id && card.Rarity == Rarity.R).Place;
        // One panel for each costume, with its number in the framing; that number also decides the
        // batch.
        foreach (var wear in book.Costumes.Where(w => w.Hero == id))
            yield return Shot(PelsoPathGetter.GetCostumeDearnessIconPath(id, wear.Number), new("stand", "normal", 480, Y: .37f, Costume: wear.Number),
                f => painter.Panel(hero, 400, 400, f));
        yield return Outing(PelsoPathGetter.GetPanelChr01Path(id), new($"stand.{id}", "smile", 400, Y: .36f));
        // Moods is read by id - 1: hero 1 smiles and hero 17 is sleepy. A hero with a higher id
        // needs a new entry, or this throws.
        var chosen = new Framing($"stand.{id}", Moods[id - 1], 375, Y: .46f);
        yield return Outing(PelsoPathGetter.GetPanelStory02_01Path(id), id switch
        {
            Magnified => chosen with { Pose = $"talking.{id}", X = .36f },
            Crested => chosen with { X = .58f },
            _ => chosen,
        });
        yield return Shot($"{Gacha}TorixProfile/TorixProfile_{id:D4}.png",
            new($"stand.{id}", "confident", 826, Y: .32f), f => painter.Cutout(hero, 560, 560, f));

        // Starts from Shot and replaces its inputs, since the backdrop shows in the picture and
        // its source has to count as well. Path, delegate and batch are kept.
        Product Outing(string path, Framing framing) =>
            Shot(path, framing, f => painter.Outing(hero, place, 300, 420, f)) with { Inputs = book.SourceOf(id, framing) + backdrops.SourceOf(place) };

        // The same framing goes into the inputs, the batch and the painter, so what is recorded
        // matches what is drawn.
        Product Shot(string path, Framing framing, Func<Framing, byte[]> paint) =>
            new(path, book.SourceOf(id, framing), () => paint(framing)) { Batch = Dressed(id, framing) };
    }

    /// <summary>Dressing a hero takes longer than a picture.</summary>
    static string Dressed(int hero, Framing framing) => $"hero {hero} in costume {framing.Costume}";
}
