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
        Hour = Hour.Day, Air = Air.Day, Vivid = 1.04f, Lamps = .22f, Beam = Tone.Hex("FFF6D8").Fade(.62f),
    };
    public static readonly Light Evening = new()
    {
        Hour = Hour.Evening, Air = Air.Evening, Vivid = 1.22f, Lamps = .75f, Beam = Tone.Hex("FFB05E").Fade(.66f),
        Tint = Tone.Hex("FFDAC0"), Lift = Tone.Hex("2E1C68"), RoomTint = Tone.Hex("FFE0C6"), RoomLift = Tone.Hex("261652"),
    };
    public static readonly Light Night = new()
    {
        Hour = Hour.Night, Air = Air.Night, Vivid = 1.02f, Lamps = 1, Beam = Tone.Hex("8FA8FF").Fade(.26f),
        Tint = Tone.Hex("6460A8"), Lift = Tone.Hex("140E3E"), RoomTint = Tone.Hex("7870B4"), RoomLift = Tone.Hex("160E3C"),
    };
    public static readonly Light Dawn = new()
    {
        Hour = Hour.Dawn, Air = Air.Dawn, Vivid = 1.2f, Lamps = .6f, Beam = Tone.Hex("FFD9C0").Fade(.5f),
        Tint = Tone.Hex("F2D8EC"), Lift = Tone.Hex("30205E"), RoomTint = Tone.Hex("F0E0F4"), RoomLift = Tone.Hex("201448"),
    };

    static readonly SKColor LampLight = Tone.Hex("FFE0C4");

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

    public static Light At(Hour hour) => hour switch
    {
        Hour.Day => Day,
        Hour.Evening => Evening,
        Hour.Night => Night,
        _ => Dawn,
    };

    public SKColor On(SKColor c, Kind kind)
    {
        var (tint, lift) = kind switch
        {
            Kind.Street => (Tint, Lift),
            Kind.Stone => (Tone.White, SKColors.Black),
            Kind.Closed => (RoomTint, RoomLift),
            _ => (RoomTint.Mix(LampLight, Hour == Hour.Night ? .62f : Hour == Hour.Day ? 0 : .3f), RoomLift),
        };
        var (r, g, b) = (Channel(c.Red, tint.Red, lift.Red), Channel(c.Green, tint.Green, lift.Green), Channel(c.Blue, tint.Blue, lift.Blue));
        // warm light would turn leaves gray: green keeps part of itself
        var leaf = Math.Max(0, c.Green - Math.Max(c.Red, c.Blue)) * Math.Min(.2f, 1 - tint.Green / 255f) * (Lamps < 1 ? 3 : 1.2f);
        r -= leaf * .5f;
        g += leaf * .75f;
        b += leaf * .2f;
        var gray = r * .3f + g * .55f + b * .15f;
        return new(Vivify(r), Vivify(g), Vivify(b), c.Alpha);

        byte Vivify(float channel) => (byte)Math.Clamp(gray + (channel - gray) * Vivid, 0, 255);
    }

    static float Channel(float c, float tint, float lift) => c * tint / 255 + lift * (255 - c) / 255;
}
