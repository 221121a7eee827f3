/*
 * Paints the icon of one chaos skill, for which SkillMaker passes the effect type and a condition.
 * The type's number steers everything: its range picks the tile's colour and the large motif, and
 * its last digit the number of arrows. The tile is painted first and the arrows last, so that they
 * lie over the motif. The helpers share no state and place their shapes straight on the icon's 128
 * x 128 square.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Signs.Logos;
using Pelso.Definitions;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Skills;

/// <summary>
/// A skill's icon says two things: large, when it works; in the lower right corner, for whom (one arrow: for itself; two: for several).
/// </summary>
static class ChaosSkills
{
    static readonly SKColor Speech = Tone.Hex("7C6BEA"), Friends = Tone.Hex("E86FB0"), Luck = Tone.Hex("F0A03C"), Finds = Tone.Hex("3CB8A8");

    /// <summary>
    /// What the condition means depends on the type: an attribute from 10 to 49, a key of teams
    /// from 50 to 69, and from 70 to 79 a number whose tens are the people shown. Elsewhere it
    /// isn't used. The key must be present in teams.
    /// </summary>
    public static void Paint(SKCanvas c, CChaoskillEffectType type, int condition, IReadOnlyDictionary<int, Badge> teams)
    {
        var number = (int)type;
        // The arms are tried from the top, so each bound also means "not below the one before": 34
        // falls to the attribute's colour.
        var color = number switch
        {
            < 10 => Speech,
            < 50 => ((Attr)condition).Color(),
            < 70 => teams[condition].Color,
            < 80 => Friends,
            < 90 => Luck,
            _ => Finds,
        };
        Frames.Tile(c, color);
        switch (number)
        {
            case < 10:
                People(c, number == 2 ? 3 : 1, 64, color, crowned: number == 4);
                break;
            case < 20:
                c.Gem((Attr)condition, 60, 58, 31);
                break;
            case < 30:
                Slots(c, (Attr)condition, 1);
                break;
            case < 40:
                Slots(c, (Attr)condition, 3);
                break;
            case < 50:
                Mask(c, (Attr)condition);
                break;
            case < 60:
                teams[condition].Emblem(c, 60, 58, 36);
                break;
            case < 70:
                foreach (var (x, y, r) in new[] { (36f, 42f, 21f), (84f, 42f, 21f), (60f, 72f, 25f) }) teams[condition].Emblem(c, x, y, r);
                break;
            case < 80:
                // Only the tens are drawn: 41 shows four people, and 23 shows two.
                People(c, condition / 10, 58, color, crowned: true);
                break;
            case < 90:
                Dice(c, color);
                break;
            default:
                c.Icon("gift", 60, 58, 66, Tone.White, color.Edge(), 6);
                break;
        }
        // A last digit of 1 gives one arrow, any other gives two: 31 has one, 34 has two. From 90
        // on there are none.
        if (number < 90) Arrows(c, number % 10 == 1 ? 1 : 2);
    }

    static void People(SKCanvas c, int count, float y, SKColor color, bool crowned)
    {
        var size = count switch { 1 => 62f, 2 => 46, _ => 38 };
        for (var i = 0; i < count; i++)
        {
            // Spreads the row evenly round x = 60. Three people stand 27.36 apart, at about 33, 60
            // and 87; four use the fixed step of 24 and stand at 24, 48, 72 and 96.
            var x = 60 + (i - (count - 1) / 2f) * (count > 3 ? 24 : size * .72f);
            c.Icon("hero", x, y + (i % 2 == 0 ? 0 : -7), size, Tone.White, color.Edge(), 8);
        }
        if (crowned) c.Icon("star", 60, y - size * .5f - 6, 26, Tone.Gold, color.Edge(), 12);
    }

    /// <summary>Three places of a deck, of which one or all have the colour.</summary>
    static void Slots(SKCanvas c, Attr attribute, int filled)
    {
        // With filled at 1 only the middle slot gets the gem; with 3 all of them do.
        for (var i = 0; i < 3; i++)
        {
            using var slot = Cut(Box(14 + i * 32, 34, 28, 46), 7, 3);
            c.Line(slot, attribute.Color().Edge(), 5);
            c.Fill(slot, i == 1 || filled > 1 ? Tone.White : attribute.Color().Shade(2));
            if (i == 1 || filled > 1) c.Gem(attribute, 28 + i * 32, 57, 12, false);
        }
    }

    /// <summary>A beast that keeps its mouth shut, with the colour on its forehead.</summary>
    static void Mask(SKCanvas c, Attr attribute)
    {
        var edge = attribute.Color().Edge();
        using var mask = Svg("M24 22 L44 40 Q60 34 76 40 L96 22 L94 66 Q84 96 60 98 Q36 96 26 66Z");
        c.Line(mask, edge, 8);
        c.Fill(mask, Tone.White, Tone.Mist);
        using var eyes = Svg("M36 60 L54 68 L50 76 L38 72Z M84 60 L66 68 L70 76 L82 72Z");
        c.Fill(eyes, edge);
        using var mouth = Svg("M50 87 H70");
        c.Line(mouth, edge, 4.5f);
        c.Gem(attribute, 60, 48, 12, false);
    }

    static void Dice(SKCanvas c, SKColor color) => c.Move(60, 58, () =>
    {
        using var die = Geo.Round(Box(-29, -29, 58, 58), 12);
        c.Line(die, color.Edge(), 8);
        c.Fill(die, Tone.White, Tone.Mist);
        foreach (var (x, y) in new[] { (-14f, -14f), (14f, -14f), (0f, 0f), (-14f, 14f), (14f, 14f) })
        {
            using var pip = Disc(x, y, 6);
            // Only the middle pip has an x of 0, so it alone is pink.
            c.Fill(pip, x == 0 ? Tone.Pink : color.Edge());
        }
    }, turn: 14);

    static void Arrows(SKCanvas c, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var x = count == 1 ? 92 : 78 + i * 20;
            // The white arrow has the broader outline and goes underneath, which leaves a light
            // rim round the pink one.
            c.Icon("up", x, 93 - i * 5, 34, Tone.White, Tone.White, 14);
            c.Icon("up", x, 93 - i * 5, 34, Tone.Pink, Tone.Pink.Edge(), 6);
        }
    }
}
