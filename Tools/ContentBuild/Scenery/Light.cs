using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Skyline;

namespace Pelso.ContentBuild.Scenery;

enum Hour
{
    Dawn, Day, Evening, Night
}

/// <summary>Streets take the colour of the sky. Closed rooms grow dim at night, open ones keep their lamps on. A stone has its own light.</summary>
enum Kind
{
    Street, Closed, Open, Stone
}

/// <summary>
/// The colour script. A place is drawn once, in its day colours; every colour passes through here on its way to the canvas.
/// Outdoors and rooms are tinted differently, since rooms have lamps. Whatever shines by itself is drawn untinted.
/// </summary>
sealed record Light
{
    public static readonly Light Day = new()
    {
        Hour = Hour.Day, Air = Air.Day, Vivid = 1.06f, Lamps = .22f, Beam = Tone.Hex("FFF6D8").Fade(.5f),
        Sun = Tone.Hex("FFF4E0").Fade(.1f), Fall = new(.26f, -1, -.4f), Shadows = .8f,
    };
    public static readonly Light Evening = new()
    {
        Hour = Hour.Evening, Air = Air.Evening, Vivid = 1.16f, Lamps = .72f, Beam = Tone.Hex("FFB04A").Fade(.6f),
        Sun = Tone.Hex("FFBE50"), Fall = new(.3f, -1, -1.5f), Shadows = .45f,
        Tint = Tone.Hex("B0A2D6"), Lift = Tone.Hex("1C1250"), RoomTint = Tone.Hex("BAB0CE"), RoomLift = Tone.Hex("180E3E"),
    };
    public static readonly Light Night = new()
    {
        Hour = Hour.Night, Air = Air.Night, Vivid = 1.04f, Lamps = 1, Beam = Tone.Hex("8FA8FF").Fade(.26f),
        Sun = Tone.Hex("8CB4FF").Fade(.1f), Fall = new(.3f, -1, -.6f), Shadows = .4f,
        Tint = Tone.Hex("5C5EA4"), Lift = Tone.Hex("0E0C32"), RoomTint = Tone.Hex("6666AC"), RoomLift = Tone.Hex("100A30"),
    };
    public static readonly Light Dawn = new()
    {
        Hour = Hour.Dawn, Air = Air.Dawn, Vivid = 1.14f, Lamps = .6f, Beam = Tone.Hex("FFD9C0").Fade(.5f),
        Sun = Tone.Hex("FFDCB0").Fade(.7f), Fall = new(-.5f, -1, -1.5f), Shadows = .45f,
        Tint = Tone.Hex("C0B4E8"), Lift = Tone.Hex("241A56"), RoomTint = Tone.Hex("D0C4EC"), RoomLift = Tone.Hex("201448"),
    };

    /// <summary>Under lamps on a ceiling, shadows stay close to their things.</summary>
    public static readonly V RoomFall = new(.05f, -1, -.2f);

    public required Hour Hour { get; init; }
    public required Air Air { get; init; }

    /// <summary>Colour by which everything is multiplied, and colour that fills the shadows, so that none turns black.</summary>
    public SKColor Tint { get; init; } = Tone.White;
    public SKColor Lift { get; init; } = SKColors.Black;

    public SKColor RoomTint { get; init; } = Tone.White;
    public SKColor RoomLift { get; init; } = SKColors.Black;

    /// <summary>Saturation: tinting alone makes colours gray.</summary>
    public required float Vivid { get; init; }

    /// <summary>How strongly lamps shine, 0 to 1.</summary>
    public required float Lamps { get; init; }

    /// <summary>Light that falls through windows and between houses.</summary>
    public required SKColor Beam { get; init; }

    /// <summary>The sun, or the moon; its alpha is its strength.</summary>
    public required SKColor Sun { get; init; }

    /// <summary>Where a shadow falls for each centimetre of height.</summary>
    public required V Fall { get; init; }

    /// <summary>How much darker than the shade a thrown shadow is, 0 to 1.</summary>
    public required float Shadows { get; init; }

    public static Light At(Hour hour) => hour switch
    {
        Hour.Day => Day,
        Hour.Evening => Evening,
        Hour.Night => Night,
        _ => Dawn,
    };

    /// <summary>What is left of the light where neither sun nor lamp reaches.</summary>
    public (SKColor Tint, SKColor Lift) Shade(Kind kind) => kind switch
    {
        Kind.Street => (Tint, Lift),
        Kind.Stone => (Tone.White, SKColors.Black),
        Kind.Closed => (RoomTint, RoomLift),
        _ => (RoomTint.Mix(Tone.White, Hour == Hour.Night ? .2f : .35f), RoomLift),
    };

    public SKColor On(SKColor c, Kind kind)
    {
        var (tint, lift) = Shade(kind);
        var (r, g, b) = (Channel(c.Red, tint.Red, lift.Red), Channel(c.Green, tint.Green, lift.Green), Channel(c.Blue, tint.Blue, lift.Blue));
        // violet shade would turn leaves gray: green keeps part of itself
        var leaf = Math.Max(0, c.Green - Math.Max(c.Red, c.Blue)) * Math.Min(.2f, 1 - tint.Green / 255f) * 1.2f;
        r -= leaf * .5f;
        g += leaf * .75f;
        b += leaf * .2f;
        var gray = r * .3f + g * .55f + b * .15f;
        return new(Vivify(r), Vivify(g), Vivify(b), c.Alpha);

        byte Vivify(float channel) => (byte)Math.Clamp(gray + (channel - gray) * Vivid, 0, 255);
    }

    static float Channel(float c, float tint, float lift) => c * tint / 255 + lift * (255 - c) / 255;
}
