using System.Text;
using Pelso.ContentBuild.Brushes;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints the cast: cards, icons and panels of every hero.</summary>
public sealed class HeroMaker : IMaker
{
    const string Images = PelsoPathGetter.ResourceBasePath;

    public IReadOnlyList<string> Sources =>
        ["Tools/ContentBuild/Heroes", "Tools/ContentBuild/Brushes", "Tools/ContentBuild/Scenery", "Engine/Drawing/Brushes", "Engine/Rigs", "World/looks"];

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        var studio = new Studio(book, new Scenery.Atlas(root));
        var painter = new CardPainter(studio);
        var portraits = new Kept<CardLook, Portrait>(12, painter.Paint);
        var names = Sheet(root, "characters").Rows.ToDictionary(row => row.Int("id"), row => row["name"]);
        var stones = new ChaostonePainter(studio);
        var clear = new Kept<CardLook, Portrait>(12, stones.Paint);
        return
        [
            .. book.Heroes.SelectMany(hero => Portraits(hero, book, new PortraitPainter(studio))),
            .. book.Heroes.Where(hero => names.ContainsKey(hero.Id)).Select(hero => new Product(
                $"{Images}UI/Scene/Dearness/Image/ChrName_{hero.Id:D4}.png", hero.Source + names[hero.Id], () => NamePlate.Paint(hero, names[hero.Id]))),
            .. book.Suits.SelectMany(suit => Transformation(book.Hero(suit.Hero), suit, new TransformationPainter(studio))),
            .. book.Heroes.SelectMany(hero => Rigs(hero, book)),
            .. LargeRigs.SharedTables(book).Select(table => Text($"{PelsoPathGetter.Live2DBasePath}{table.File}.asset", table.Text)),
            .. Sheet(root, "enemies").Rows.Select(row => (Id: row.Int("id"), Colour: row.Attr("colour"))).Select(enemy => RigProduct(
                PelsoPathGetter.GetSpineSd02Path(enemy.Id, 1), enemy + book.MotionSource, () => SmallRigs.Of(book, (EnemyKind)enemy.Id, enemy.Colour.Color()))),
            .. book.Cards.SelectMany(card => Cards(card, portraits)),
            .. book.Cards.SelectMany(card => Chaostones(card, stones, clear)),
        ];
    }

    static TextTable Sheet(string root, string name) => TextTable.Load(Path.Combine(root, "World", name + ".tsv"));

    static IEnumerable<Product> Portraits(HeroLook hero, LookBook book, PortraitPainter painter)
    {
        var (id, source) = (hero.Id, hero.Source);
        var sign = new Framing("stand", "smile", 262, Y: .56f);
        yield return new(PelsoPathGetter.GetIconChrPath(id), source, () => painter.Badge(hero, 192, sign));
        if (id > 1000) yield break;
        yield return new(PelsoPathGetter.GetSDIcon01Path(id), source, () => painter.Badge(hero, 192, sign with { Face = "laugh" }));
        yield return new(PelsoPathGetter.GetCharaIconTorixPhonePath(id), source, () => painter.Badge(hero, 160, sign with { Face = "wink" }));
        yield return new($"{Images}UI/Scene/Gasha/Img/IconGasha/IconGasha_{id:D4}_01.png", source, () => painter.Badge(hero, 192, sign with { Face = "surprised" }));
        yield return new(PelsoPathGetter.GetIconTorixPath(id), source, () => painter.Crest(hero, 192, sign with { Face = "confident", View = 330, Y = .54f }));
        foreach (var wear in book.Costumes.Where(w => w.Hero == id))
            yield return new(PelsoPathGetter.GetCostumeDearnessIconPath(id, wear.Number), source + wear, () => painter.Panel(hero, 200, 200, new("stand", "normal", 430, Y: .20f, Costume: wear.Number)));
        yield return new(PelsoPathGetter.GetPanelChr01Path(id), source, () => painter.Panel(hero, 300, 420, new("hip", "smile", 420, Y: .36f)));
        yield return new(PelsoPathGetter.GetPanelStory02_01Path(id), source, () => painter.Panel(hero, 300, 420, new("stand", "gentle", 360, Y: .40f)));
        yield return new(PelsoPathGetter.GetPanelStory02_02Path(id), source, () => painter.Page(hero, 1334, 750, new("wave", "smile", 1160, .28f, .33f)));
        yield return new($"{Images}UI/Scene/Gasha/Img/TorixProfile/TorixProfile_{id:D4}.png", source, () => painter.Cutout(hero, 420, 560, new("hip", "confident", 560, Y: .32f)));
        yield return new(PelsoPathGetter.GetTitleDownloadBg($"TitleDownloadBg_{id:D4}_01"), source, () => painter.Page(hero, 1334, 750, new("hip", "confident", 1080, .27f, .36f)));
        yield return new($"{Images}BG/DearnessBg02/DearnessBg02_{id:D4}_01.png", source, () => painter.Page(hero, 1334, 750, new("stand", "gentle", 1240, .72f, .33f)));
    }

    static IEnumerable<Product> Chaostones(CardLook card, ChaostonePainter painter, Kept<CardLook, Portrait> portraits)
    {
        var (hero, variation) = (card.Hero, card.Variation);
        foreach (var colour in Enum.GetValues<Attr>())
            yield return new(PelsoPathGetter.GetChaostone01Path(hero, variation, (int)colour), card.Source, () => painter.Icon(card, colour));
        if ((hero, variation) == (1, 1)) yield return new(PelsoPathGetter.GetChaostone01Path(hero, variation, 0), card.Source, () => painter.Icon(card, null));
        yield return new(PelsoPathGetter.GetChaostone06Path(hero, variation), card.Source, () => portraits.Get(card).Cut(960, 1344, 0));
        yield return new(PelsoPathGetter.GetChaostone05Path(hero, variation), card.Source, () => portraits.Get(card).Cut(600, 840, 0));
        yield return new(PelsoPathGetter.GetChaostone03Path(hero, variation), card.Source, () => portraits.Get(card).Cut(400, 560, 0));
    }

    static IEnumerable<Product> Transformation(HeroLook hero, Suit suit, TransformationPainter painter)
    {
        var (who, source) = ((CChara)hero.Id, hero.Source + suit);
        yield return new(PelsoPathGetter.GetQuarvelEffectTorixMarkTexturePath(who), source, () => TransformationPainter.Mark(hero, suit));
        yield return new(PelsoPathGetter.GetQuarvelEffectEyeTexturePath(who, $"CharaVFX_Eye_{hero.Id:D4}"), source, () => TransformationPainter.Eye(hero, suit));
        yield return new(PelsoPathGetter.GetQuarvelEffectShadowTexturePath(who, 1, 1), source, () => painter.Shadow(hero, suit));
    }

    static IEnumerable<Product> Rigs(HeroLook hero, LookBook book)
    {
        var id = hero.Id;
        foreach (var costume in book.CostumesOf(id))
        {
            var source = hero.Source + book.SourceOf(id, costume) + book.MotionSource;
            var model = costume == Suit.Number ? PelsoPathGetter.GetSuitLive2DLoadPath(id, 1) : PelsoPathGetter.GetCostumeLive2DLoadPath(id, costume);
            yield return RigProduct($"{model}Rig.asset", source, () => LargeRigs.Of(book, id, costume));
            yield return Text($"{model}.prefab", LargeRigs.Template($"{model}Rig.asset", "idle"));
            if (costume == Suit.Number) yield return Text(PelsoPathGetter.GetBattleLevelLive2DPrefabPath(id, 1), LargeRigs.Template($"{model}Rig.asset", "battle"));
            yield return Text($"{model}Asset.asset", LargeRigs.ClipTable(book));
            yield return RigProduct(costume == Suit.Number ? PelsoPathGetter.GetSpineSd02Path(id, 1) : PelsoPathGetter.GetSpineSd01Path(id, costume), source, () => SmallRigs.Of(book, id, costume));
        }
    }

    static Product Text(string path, string text) => new(path, text, () => Encoding.UTF8.GetBytes(text));

    static Product RigProduct(string path, string source, Func<Engine.Rigs.Rig> make) => new(path, source, () =>
    {
        var rig = make();
        using var pixels = rig.Atlas.PeekPixels();
        using var atlas = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 92)) ?? throw new InvalidOperationException($"the atlas of {path} cannot be written");
        return Engine.Rigs.RigFile.Write(rig, atlas.AsSpan());
    })
    {
        ClassName = nameof(Engine.Rigs.Rig),
    };

    static IEnumerable<Product> Cards(CardLook card, Kept<CardLook, Portrait> portraits)
    {
        yield return new(PelsoPathGetter.GetCard06Path(card.Hero, card.Variation), card.Source, () => portraits.Get(card).Cut(960, 1344, 0));
        yield return new(PelsoPathGetter.GetCard05Path(card.Hero, card.Variation), card.Source, () => portraits.Get(card).Cut(600, 840, 0));
        yield return new(PelsoPathGetter.GetCard03Path(card.Hero, card.Variation), card.Source, () => portraits.Get(card).Cut(400, 560, 620));
        yield return new(PelsoPathGetter.GetCard02Path(card.Hero, card.Variation), card.Source, () => portraits.Get(card).Cut(300, 420, 460));
        yield return new(PelsoPathGetter.GetCard01Path(card.Hero, card.Variation), card.Source, () => portraits.Get(card).Cut(300, 332, 330));
    }
}
