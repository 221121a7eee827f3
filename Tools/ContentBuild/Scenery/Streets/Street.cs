/*
 * Builds one district's street from a table row and paints it on a Stage. The constructor resolves
 * the names in the row through the three tables into delegates and checks the number of signs, so
 * that Paint needs no more lookups. Paint goes broadly from far to near, because later paint
 * covers earlier: sky, ground, the view at the end, both rows of houses, the garland, then the
 * things on the pavement. Row paints one wall and leaves the ground floors to the chosen front.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Scenery.Streets;

/// <summary>The main street of a district: two rows of houses, told apart by fronts, ground, what hangs above and what closes the view.</summary>
sealed class Street
{
    public const float Half = 230;
    const float Near = 285, Length = 1500;
    const int Houses = 5;

    delegate void PaintFront(Stage s, float x, float width, string sign, SKColor color);

    static readonly Dictionary<string, PaintFront> AllFronts = new()
    {
        ["shop"] = Fronts.Shop, ["yard"] = Fronts.Yard, ["booth"] = Fronts.Booth, ["showcase"] = Fronts.Showcase, ["lobby"] = Fronts.Lobby,
    };
    static readonly Dictionary<string, Action<Stage>> AllGarlands = new()
    {
        ["pennants"] = Garlands.Pennants, ["bookmarks"] = Garlands.Bookmarks, ["whistles"] = Garlands.Whistles,
        ["bulbs"] = Garlands.Bulbs, ["mirrors"] = Garlands.Mirrors, ["clocks"] = Garlands.Clocks,
    };
    static readonly Dictionary<string, Action<Stage>> AllViews = new()
    {
        ["tower"] = Views.Tower, ["school"] = Views.School, ["harbour"] = Views.Harbour,
        ["bulb"] = Views.GreatBulb, ["mirror"] = Views.GreatMirror, ["station"] = Views.Station,
    };

    readonly SKColor _left, _right, _ground, _accent;
    readonly string[] _shops;
    readonly string _word;
    readonly PaintFront _front;
    readonly Action<Stage> _garland, _view;
    readonly bool _towerAtEnd;

    public int District { get; }

    public Street(TextRow row)
    {
        District = row.Int("district");
        _left = row.Color("left");
        _right = row.Color("right");
        _ground = row.Color("ground");
        _accent = row.Color("accent");
        _front = row.Pick("front", AllFronts);
        _garland = row.Pick("garland", AllGarlands);
        _view = row.Pick("view", AllViews);
        _towerAtEnd = row["view"] == "tower";
        _word = row["word"];
        _shops = row.Words("shops");
        // Row reads _shops[first + n] up to index 9; a table row with another count is refused
        // here, before anything is painted.
        if (_shops.Length != Houses * 2) throw row.Wrong($"{_shops.Length} signs in column 'shops', but the street has {Houses * 2} houses");
    }

    public void Paint(Stage s, string name)
    {
        // The seed depends on the district alone, 16 for district 1, so a street gets the same one
        // each time. If the view is the tower itself, the sky's own is set at -400 instead of 760.
        s.Sky(seed: District * 7 + 9, tower: _towerAtEnd ? -400 : 760, tall: .6f);
        s.Ground(_ground.Mix(s.Light.Air.Sky[^1], .3f), _ground);
        s.Level(-Half, 0, Near + Length, () =>
        {
            s.Wash(0, 0, Half * 2, Length, _ground, _ground.Light());
            s.Paving(Half * 2, Length, 46, 40, Tone.Dusk.Fade(.13f));
            s.Rect(Half - 23, 0, 46, Length, _accent.Fade(.16f));
            s.Rect(0, 0, 46, Length, _ground.Shade(.8f));
            s.Rect(Half * 2 - 46, 0, 46, Length, _ground.Mix(Tone.White, .5f));
        });
        s.Manhole(96, 500);
        _view(s);
        s.House(-Half - 600, Near, 600, 620, Length, _left, () => Row(s, _left, 0, true));
        s.House(Half, Near, 600, 620, Length, _right, () => Row(s, _right, Houses, false));
        _garland(s);
        s.Front(152, 318, 880, () => s.Tall(0, 0, 56, name, _accent));
        // These spots are repeated in the last four Front calls below; move both together.
        foreach (var (x, z) in new[] { (-196f, 900f), (196f, 720f), (-200f, 1330f), (200f, 1180f) }) s.Shadow(x, z, 40, 16, .22f);
        // other people in each street
        int[] walkers = [1, 3, 0];
        // Neighbouring indexes into three entries differ, so the two passers are not alike:
        // district 1 gives 3 and 0.
        foreach (var (i, (x, z)) in new[] { (124f, 1170f), (-128, 1140) }.Index())
            s.Stand(x, z, 26, () => s.Passer(_ground.Mix(Tone.Dusk, .45f), walkers[(District + i) % 3], x > 0));
        s.Front(-200, 0, 1330, () => s.Rubber(92, Hue.Leaf, _accent));
        s.Front(200, 0, 1180, () => s.Flowers(84, _accent.Light(), Tone.Paper, Hue.Wood));
        s.Front(-196, 0, 900, () => s.Flowers(92, _accent, Tone.Hex("FFE48F"), Tone.Paper));
        s.Front(196, 0, 720, () => Sandwich(s));
    }

    /// <summary>Board on the pavement: the street's own word of the day.</summary>
    void Sandwich(Stage s)
    {
        s.Stroke("M-22 0 L-18 -74 M22 0 L18 -74", Hue.Oak, 5);
        s.Panel(-24, -78, 48, 62, Tone.Hex("3F5A68"), 3, 2, .16f);
        s.Text(_word, 0, -55, 15, Tone.White, 42);
        s.Stroke("M-14 -40 H14 M-14 -31 H8", _accent.Light(), 3);
    }

    /// <summary>
    /// The parameter first is where this wall's five signs begin, 0 or 5. n counts the houses away
    /// from the viewer on both walls, while i follows the wall's own x, which on the right runs the
    /// other way.
    /// </summary>
    void Row(Stage s, SKColor wall, int first, bool nearFirst)
    {
        var w = Length / Houses;
        for (var i = 0; i < Houses; i++)
        {
            var n = nearFirst ? i : Houses - 1 - i;
            var color = wall.Mix(new[] { Tone.White, _accent, Tone.White, Tone.Lilac, _accent }[n], new[] { 0, .28f, .35f, .3f, .15f }[n]);
            var x = i * w;
            s.Panel(x, 0, w, 620, color, 0, 2, 0);
            s.Rect(x, 0, 12, 620, color.Light());
            // Two of a house's six windows get false: i + j * 2 + k runs through six numbers in a
            // row, and one in three is divisible by 3.
            for (var j = 0; j < 3; j++)
                for (var k = 0; k < 2; k++)
                    s.Pane(x + 46 + k * 122, 26 + j * 118, 84, 74, (i + j * 2 + k) % 3 > 0, Tone.White);
            // Left gives 0, 3, 6, 1, 4 and right 5, 0, 3, 6, 1. Only the left row's last house
            // hits 4, and the 5 put in its place is still free there.
            var pick = (n * 3 + first) % 8;
            _front(s, x + 14, w - 28, _shops[first + n], Hue.Candy[pick == 4 ? 5 : pick]);
        }
    }
}
