using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Materials of the city. Saturated and light; the colour script makes them darker, never the painter.</summary>
static class Hue
{
    public static readonly SKColor Cream = Tone.Hex("FFF1DC"), Stone = Tone.Hex("DCDDF0");
    public static readonly SKColor Wood = Tone.Hex("E5AC78"), Oak = Tone.Hex("B9785A"), Walnut = Tone.Hex("7C4A5A"), Brass = Tone.Hex("F5BE4E");
    public static readonly SKColor Steel = Tone.Hex("9AA8D0"), Iron = Tone.Hex("5B5F94"), Glass = Tone.Hex("BFE6FF"), Rust = Tone.Hex("E0764E");
    public static readonly SKColor Leaf = Tone.Hex("37B87C"), Grass = Tone.Hex("8ADB8E"), Sea = Tone.Hex("3FA9E8"), Sky = Tone.Hex("9BDBFF");
    public static readonly SKColor Navy = Tone.Hex("35468F"), Brick = Tone.Hex("E88468"), Sand = Tone.Hex("F2DDBB");
    public static readonly SKColor Warm = Tone.Hex("FFD98A"), Cold = Tone.Hex("BFE0FF");
    /// <summary>Small bright things: book backs, tins, bottles, tickets, clothes.</summary>
    public static readonly SKColor[] Candy = [Tone.Hex("FF6B7D"), Tone.Hex("5AA2FF"), Tone.Hex("FFC94A"), Tone.Hex("4FCF92"), Tone.Hex("FFF6E6"),
        Tone.Hex("A98CFF"), Tone.Hex("FF9F5A"), Tone.Hex("54D6D0")];
    public static SKColor Any(Random r) => Candy[r.Next(Candy.Length)];
}
