using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The sheets of World/looks: everything about the cast's looks that people edit.</summary>
sealed class LookBook
{
    public const string Folder = "World/looks";

    readonly string _root;

    LookBook(string root) => _root = root;

    public IReadOnlyList<HeroLook> Heroes { get; private init; } = [];
    public IReadOnlyList<Costume> Costumes { get; private init; } = [];
    public IReadOnlyList<Pose> Poses { get; private init; } = [];
    public IReadOnlyList<FaceMood> Faces { get; private init; } = [];

    public static LookBook Load(string root)
    {
        var book = new LookBook(root);
        var hair = book.Rows("hair").Select(row => (Hero: row.Int("Hero"), Part: ReadHair(row))).ToLookup(h => h.Hero, h => h.Part);
        return new LookBook(root)
        {
            Heroes = book.Read("heroes", row => HeroLook.Read(row, new HairLook(row.Color("Hair"), row.Color("Tip"), row.Color("Streak", row.Color("Tip")),
                row.Enum<Shine>("Shine"), [.. hair[row.Int("Id")]]))),
            Costumes = book.Read("costumes", Costume.Read),
            Poses = book.Read("poses", Pose.Read),
            Faces = book.Read("faces", FaceMood.Read),
        };
    }

    public HeroLook Hero(int id) => Heroes.FirstOrDefault(h => h.Id == id) ?? throw new ArgumentException($"no hero {id} in {Folder}/heroes.tsv");

    public Costume Wear(int hero, int number) => Costumes.FirstOrDefault(c => c.Hero == hero && c.Number == number)
        ?? throw new ArgumentException($"no costume {number} of hero {hero} in {Folder}/costumes.tsv");

    /// <summary>A number that a row's line of points may hold is checked here, where file and line are known.</summary>
    static HairPart ReadHair(TextRow row)
    {
        try
        {
            Curve.Points(row["Line"]);
        }
        catch (FormatException wrong)
        {
            throw row.Wrong(wrong.Message);
        }
        return new HairPart(row.Enum<HairLayer>("Layer"), row.Float("Width"), row["End"].Length == 0 ? LockEnd.Plain : row.Enum<LockEnd>("End"), row["Line"]);
    }

    IReadOnlyList<TextRow> Rows(string sheet) => TextTable.Load(Path.Combine(_root, Folder, sheet + ".tsv")).Rows;
    List<T> Read<T>(string sheet, Func<TextRow, T> read) => [.. Rows(sheet).Select(read)];
}
