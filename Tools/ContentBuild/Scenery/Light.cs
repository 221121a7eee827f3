using Pelso.ContentBuild.Brushes;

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
/// <param name="Tint">Colour by which everything outdoors is multiplied.</param>
/// <param name="Lift">Colour that fills the shadows, so that none turns black.</param>
/// <param name="Vivid">Saturation, since tinting alone makes greens gray.</param>
/// <param name="Lamps">How strongly lamps shine, 0 to 1.</param>
/// <param name="Beam">Light that falls through windows and between houses.</param>
record Light(Hour Hour, Air Air, SKColor Tint, SKColor Lift, SKColor RoomTint, SKColor RoomLift, float Vivid,
    float Lamps, SKColor Beam)
{
    public static readonly Light Day = new(Hour.Day, Air.Day, Tone.White, SKColors.Black, Tone.White, SKColors.Black, 1.04f, .22f,
        Tone.Hex("FFF6D8").Fade(.62f));
    public static readonly Light Evening = new(Hour.Evening, Air.Evening, Tone.Hex("FFCCB4"), Tone.Hex("30164E"), Tone.Hex("FFD2B2"),
        Tone.Hex("281040"), 1.16f, .75f, Tone.Hex("FFB05E").Fade(.66f));
    public static readonly Light Night = new(Hour.Night, Air.Night, Tone.Hex("6460A8"), Tone.Hex("140E3E"), Tone.Hex("7870B4"),
        Tone.Hex("160E3C"), 1.02f, 1, Tone.Hex("8FA8FF").Fade(.26f));
    public static readonly Light Dawn = new(Hour.Dawn, Air.Dawn, Tone.Hex("F2D8EC"), Tone.Hex("30205E"), Tone.Hex("F0E0F4"),
        Tone.Hex("201448"), 1.2f, .6f, Tone.Hex("FFD9C0").Fade(.5f));

    public static Light At(Hour h) => h switch
    {
        Hour.Day => Day,
        Hour.Evening => Evening,
        Hour.Night => Night,
        _ => Dawn
    };

    public SKColor On(SKColor c, Kind kind)
    {
        var (tint, lift) = kind switch
        {
            Kind.Street => (Tint, Lift),
            Kind.Stone => (Tone.White, SKColors.Black),
            Kind.Closed => (RoomTint, RoomLift),
            _ => (RoomTint.Mix(Tone.Hex("FFE0C4"), Hour == Hour.Night ? .62f : Hour == Hour.Day ? 0 : .3f), RoomLift)
        };
        float r = Channel(c.Red, tint.Red, lift.Red), g = Channel(c.Green, tint.Green, lift.Green), b = Channel(c.Blue, tint.Blue, lift.Blue);
        // warm light would turn leaves gray: green keeps part of itself
        float leaf = Math.Max(0, c.Green - Math.Max(c.Red, c.Blue)) * Math.Min(.2f, 1 - tint.Green / 255f) * (Lamps < 1 ? 3 : 1.2f);
        r -= leaf * .5f;
        g += leaf * .75f;
        b += leaf * .2f;
        float gray = r * .3f + g * .55f + b * .15f;
        return new(Byte(gray + (r - gray) * Vivid), Byte(gray + (g - gray) * Vivid), Byte(gray + (b - gray) * Vivid), c.Alpha);
    }

    static float Channel(float c, float tint, float lift) => c * tint / 255 + lift * (255 - c) / 255;
    static byte Byte(float v) => (byte)Math.Clamp(v, 0, 255);
}
