using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Whom a gacha's picture shows: what the rarest card and its hero are called, left of the hero in a line that the screen leaves free.</summary>
sealed class PrizeName
{
    const float Left = 126, Middle = 336;

    static readonly TextStyle _rarity = new(Weight.Black, 82, 1, .86f), _name = new(Weight.Black, 57, 1), _title = new(Weight.Black, 30, 1);

    readonly Dictionary<int, (string Name, string Title)> _heroes;

    public PrizeName(string root) => _heroes = TextTable.Load(Path.Combine(root, "World/characters.tsv")).Rows
        .ToDictionary(static row => row.Int("id"), static row => (row["name"], row["torix"]));

    public string SourceOf(int hero) => $"{_heroes[hero]}";

    public void Paint(SKCanvas c, int hero)
    {
        var (name, title) = _heroes[hero];
        var beside = Left + Lettering.Width("SSR", _rarity) + 22;
        c.Text("SSR", Left, Middle, _rarity, Tone.Gold, Align.Left, Tone.Ink, 18, lower: Tone.HoloPink);
        c.Text(title, beside + 5, Middle - 34, _title, Tone.Gold.Light(), Align.Left, Tone.Ink, 9);
        c.Text(name, beside, Middle + 17, _name, Tone.White, Align.Left, Tone.Ink, 13);
    }
}
