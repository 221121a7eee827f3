/*
 * Joins three sheets into the list of places that can be painted. Each row of places.tsv becomes a
 * Place whose painter is a street found by district, a stone found by colour, or an entry of
 * Painters.All. The constructor must fill both dictionaries before it reads the places, since Read
 * looks into them. A place's Source holds its own line and that of its street or stone, so a
 * change in either shows there.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Places;
using Pelso.ContentBuild.Scenery.Streets;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Scenery;

/// <summary>All places that the sheets name, each with its painter.</summary>
sealed class Atlas
{
    static readonly Dictionary<string, Kind> Lights = Enum.GetValues<Kind>().ToDictionary(k => k.ToString().ToLowerInvariant());

    readonly Dictionary<int, (Street Street, string Source)> _streets;
    readonly Dictionary<Attr, (InnerWorld World, string Source)> _stones;

    public IReadOnlyList<Place> Places { get; }

    /// <summary>The insides of stones, with the lines from which they are painted.</summary>
    public IEnumerable<(InnerWorld World, string Source)> Stones => _stones.Values;

    /// <param name="root">the folder of the checkout</param>
    public Atlas(string root)
    {
        var streets = TextTable.Load(Path.Combine(root, "World/signs/streets.tsv"));
        var stones = TextTable.Load(Path.Combine(root, "World/signs/stones.tsv"));
        var places = TextTable.Load(Path.Combine(root, "World/places.tsv"));
        // A second row for the same district makes ToDictionary throw, as does a second stone of
        // the same colour below.
        _streets = streets.Rows.ToDictionary(r => r.Int("district"), r => (new Street(r), r.Whole(streets)));
        _stones = stones.Rows.ToDictionary(r => r.Attr("colour"), r => (new InnerWorld(r), r.Whole(stones)));
        Places = [.. places.Rows.Select(r => Read(r, r.Whole(places)))];
    }

    /// <summary>
    /// Throws when no place has the number.
    /// </summary>
    public Place Picture(int number) => Places.First(p => p.Picture == number);

    Place Read(TextRow row, string line)
    {
        // When the lookup in a "when" fails, the next case with the same word reports the row.
        // Only other words are sought among the painters.
        var (draw, source) = row["painter"] switch
        {
            "street" when _streets.TryGetValue(row.Int("district"), out var s) => (stage => s.Street.Paint(stage, row["name"]), s.Source),
            "street" => throw row.Wrong($"district {row["district"]} has no street in signs/streets.tsv"),
            "stone" when _stones.TryGetValue(row.Attr("colour"), out var s) => (s.World.Paint, s.Source),
            "stone" => throw row.Wrong($"the colour {row["colour"]} has no stone in signs/stones.tsv"),
            _ => (row.Pick("painter", Painters.All), ""),
        };
        return new Place
        {
            Picture = row.Int("picture"),
            Name = row["name"],
            Kind = row.Pick("light", Lights),
            Shift = row.Float("shift"),
            Colour = row.Attr("colour"),
            Draw = draw,
            Source = line + source,
        };
    }
}
