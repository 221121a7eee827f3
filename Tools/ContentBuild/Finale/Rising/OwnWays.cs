using System.Globalization;
using System.Numerics;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Finale;

/// <summary>Fits the films before a fight, which are the same for everybody, to what single heroes hold and wear: see blows.tsv and changes.tsv.</summary>
sealed class OwnWays
{
    /// <summary>Columns that tell how the pictures are shown, and not what they show.</summary>
    static readonly string[] _shown = ["first", "last", "tilt", "accent", "deep", "dusk", "shots", "ready", "delight", "heart", "shadow"];

    readonly TextTable _blows, _changes;
    readonly Kept<int, Statue> _statues;

    public OwnWays(string root, LookBook book)
    {
        _blows = TextTable.Load(Path.Combine(root, "World/looks/blows.tsv"));
        _changes = TextTable.Load(Path.Combine(root, "World/looks/changes.tsv"));
        _statues = new(hero => Moved(Glory.Of(GloryCutout.CardOf(book, hero), default), book.Suit(hero)).Moulded());
    }

    public TextRow Change(int hero) => _changes.Rows.First(row => row.Int("hero") == hero);
    public OnCard Card(int hero) => Change(hero).WordOr<OnCard>("card");

    /// <summary>Whether a shadow comes down with the weapon towards us.</summary>
    public bool Comes(int hero) => Card(hero) != OnCard.Stands || Change(hero)["shadow"] == "comes";

    public FootShot Foot(int hero) => Change(hero).WordOr<FootShot>("foot");

    /// <summary>All that both sheets say of a hero, to tell when pictures have to be painted anew.</summary>
    public string SourceOf(int hero) => string.Join('\t', new[] { _blows, _changes }
        .SelectMany(sheet => sheet.Rows.Where(row => row.Int("hero") == hero).SelectMany(row => sheet.Columns.Except(_shown).Select(column => row[column]))));

    /// <summary>The hero in the suit, with arms and legs that can be moved.</summary>
    public Statue Statue(int hero) => _statues.Get(hero);

    Statue Moved(Glory glory, Suit suit) => Card(suit.Hero) switch
    {
        OnCard.Crouches => new TalonStatue(suit, true),
        // who has a blow of their own holds the weapon well in it
        _ => Lunge.Of(suit.Hero) == null ? glory.Blow(suit) : glory.Statue(suit),
    };

    /// <summary>The hero as on the rarest card, unless the sheet has another pose for that moment.</summary>
    public Statue Posed(Glory glory, Suit suit, Moment moment) => FitAlone(suit.Hero, moment, new(Place.World)) is { Strike: not null } lunge
        ? new LungingStatue(Statue(suit.Hero), lunge) : glory.Statue(suit);

    public Lunge Fit(int hero, Moment moment, Lunge lunge) => Own(hero, moment).Aggregate(lunge, Changed);

    /// <summary>For a moment away from the enemy, in which nothing holds that does at any other.</summary>
    public Lunge FitAlone(int hero, Moment moment, Lunge lunge) => Only(hero, moment).Aggregate(lunge, Changed);

    /// <summary>Whether the hands are empty then.</summary>
    public bool IsBare(int hero, Moment moment) => Only(hero, moment).Any(static row => row["arms"] == "bare");

    /// <summary>What the picture of the hand that has taken the weapon shows in its middle, seen from the wrist, and pixels for a centimetre.</summary>
    public Vector3 Middle(int hero) => Only(hero, Moment.Taking).Select(static row => Vector(row, "middle")).FirstOrDefault() ?? new(7, 8, 15);

    /// <summary>Whether the legs can take a wide step, with the hero low over it.</summary>
    public bool Steps(int hero, Moment moment) => Own(hero, moment).All(static row => row["legs"] != "still");

    /// <summary>What holds at any moment stands first in the sheet.</summary>
    IEnumerable<TextRow> Own(int hero, Moment moment) =>
        _blows.Rows.Where(row => row.Int("hero") == hero && (row["moment"] == "any" || row.Word<Moment>("moment") == moment));

    IEnumerable<TextRow> Only(int hero, Moment moment) =>
        _blows.Rows.Where(row => row.Int("hero") == hero && row["moment"] != "any" && row.Word<Moment>("moment") == moment);

    static Lunge Changed(Lunge lunge, TextRow row)
    {
        if (Vector(row, "lean") is { } lean) lunge = lunge with { Lean = Place.World.Turned(lean.X, lean.Y, lean.Z) };
        if (row["arms"] == "still") return new(lunge.Lean);
        var strike = Changed(lunge.Strike, row, "wrist", "tip");
        return lunge with
        {
            Strike = strike == null ? null : strike with { Roll = row.Float("roll", strike.Roll), Size = row.Float("size", strike.Size) },
            Free = Enum.TryParse<Gesture>(row["free"], true, out var gesture) ? gesture.Reach() : Changed(lunge.Free, row, "free", "fingers"),
            Side = row.Int("side", lunge.Side), Bow = row.Float("bow", lunge.Bow),
        };
    }

    static Reach? Changed(Reach? reach, TextRow row, string wrist, string tip)
    {
        if (row[tip] == "back") return reach! with { Tip = -reach.Tip };
        var (at, way) = (Vector(row, wrist) ?? reach?.Wrist, Vector(row, tip) ?? reach?.Tip);
        return at == null || way == null ? null : (reach ?? new(default, default)) with { Wrist = at.Value, Tip = way.Value };
    }

    static Vector3? Vector(TextRow row, string column)
    {
        if (row[column].Length == 0) return null;
        float[] parts = [.. row[column].Split(',').Select(part => float.TryParse(part, CultureInfo.InvariantCulture, out var number)
            ? number : throw row.Wrong($"'{part}' in column '{column}' is no number"))];
        return parts.Length == 3 ? new(parts[0], parts[1], parts[2]) : throw row.Wrong($"column '{column}' has three numbers");
    }
}
