using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The sheets of World/looks: everything about the cast's looks that people edit.</summary>
sealed class LookBook
{
    const string Folder = "World/looks";

    public IReadOnlyList<HeroLook> Heroes { get; }
    public IReadOnlyList<Costume> Costumes { get; }
    public IReadOnlyList<Suit> Suits { get; }
    public IReadOnlyList<Pose> Poses { get; }
    public IReadOnlyList<FaceMood> Faces { get; }
    public IReadOnlyList<CardLook> Cards { get; }

    /// <param name="root">the folder of the checkout</param>
    public LookBook(string root)
    {
        var hair = Sheet("hair").Rows.Select(row => (Hero: row.Int("hero"), Part: HairPart.Read(row))).ToLookup(h => h.Hero, h => h.Part);
        var heroes = Sheet("heroes");
        Heroes = [.. heroes.Rows.Select(row => HeroLook.Read(row, row.Whole(heroes), [.. hair[row.Int("id")]]))];
        Costumes = Read("costumes", Costume.Read);
        Suits = Read("suits", ContentBuild.Heroes.Suit.Read);
        Poses = Read("poses", ContentBuild.Heroes.Pose.Read);
        Faces = Read("faces", FaceMood.Read);
        var cards = Sheet("cards");
        Cards = [.. cards.Rows.Select(row => Checked(row, CardLook.Read(row, row.Whole(cards))))];

        TextTable Sheet(string name) => TextTable.Load(Path.Combine(root, Folder, name + ".tsv"));
        List<T> Read<T>(string name, Func<TextRow, T> read) => [.. Sheet(name).Rows.Select(read)];
    }

    public HeroLook Hero(int id) => Heroes.First(h => h.Id == id);
    public Costume Wear(int hero, int number) => Costumes.First(c => c.Hero == hero && c.Number == number);
    public Suit Suit(int hero) => Suits.First(s => s.Hero == hero);
    public Pose Pose(string name) => Poses.First(p => p.Name == name);
    public FaceMood Face(string name) => Faces.First(f => f.Name == name);

    CardLook Checked(TextRow row, CardLook card)
    {
        if (Heroes.All(h => h.Id != card.Hero)) throw row.Wrong($"no hero {card.Hero} in heroes.tsv");
        if (card.Costume != ContentBuild.Heroes.Suit.Number && Costumes.All(c => c.Hero != card.Hero || c.Number != card.Costume)) throw row.Wrong($"hero {card.Hero} has no costume {card.Costume} in costumes.tsv");
        if (Poses.All(p => p.Name != card.Pose)) throw row.Wrong($"no pose '{card.Pose}' in poses.tsv");
        if (Faces.All(f => f.Name != card.Face)) throw row.Wrong($"no face '{card.Face}' in faces.tsv");
        return card;
    }
}
