/*
 * Holds the palettes with which the skyline is painted, one fixed record for each of five moods of
 * light. City.Skyline takes one and reads both colours and switches from it: Disc above 0 brings a
 * visible sun, Stars brings stars and a moon. The required members must be set in every palette or
 * the code does not compile, while Disc and Stars fall back to 0 and false. Points and radii are
 * in picture coordinates, with y running downwards.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Skyline;

/// <summary>Colours of one time of day. Things far away take the colour of the low sky.</summary>
sealed record Air
{
    /// <summary>
    /// Leaves out Disc, so the high sun shows only as a glow without an edge.
    /// </summary>
    public static readonly Air Day = new()
    {
        Sky = Colors("2F8DF5", "6FC1FF", "C9EEFF", "FFF7E6"), Cloud = Tone.White, CloudShade = Tone.Hex("BFDDFB"),
        Far = Tone.Hex("A9D6F7"), Mid = Tone.Hex("86B2EE"), Near = Tone.Hex("6C83DC"), Window = Tone.Hex("F2FBFF"), Awake = .5f,
        Sun = P(760, 40), Glow = Tone.Hex("FFFBE2"),
    };
    /// <summary>
    /// The one palette with five sky colours. Gradients take the array as it is, and City counts
    /// from its end, so the number may differ.
    /// </summary>
    public static readonly Air Dusk = new()
    {
        Sky = Colors("211B57", "5B3A9E", "C9559F", "FF8A80", "FFD08A"), Cloud = Tone.Hex("FF9FB4"), CloudShade = Tone.Hex("A85BB0"),
        Far = Tone.Hex("C4609B"), Mid = Tone.Hex("6D4597"), Near = Tone.Hex("2A2460"), Window = Tone.Hex("FFDB8C"), Awake = .42f,
        Sun = P(667, 470), Glow = Tone.Hex("FF9E7E"), Disc = 176,
    };
    /// <summary>
    /// Stars turns Sun into the place of the moon. Disc stays 0, otherwise a sun would be painted
    /// beneath the moon.
    /// </summary>
    public static readonly Air Night = new()
    {
        Sky = Colors("1A1A5E", "35359A", "6A58C4", "C583D6"), Cloud = Tone.Hex("6A64C6"), CloudShade = Tone.Hex("4A46A4"),
        Far = Tone.Hex("5D50AE"), Mid = Tone.Hex("3D3684"), Near = Tone.Hex("231E52"), Window = Tone.Hex("FFE59A"), Awake = .42f,
        Sun = P(1010, 120), Glow = Tone.Hex("A99CFF"), Stars = true,
    };
    public static readonly Air Dawn = new()
    {
        Sky = Colors("3B3A9E", "8C78E0", "FFB9CF", "FFF0C4"), Cloud = Tone.Hex("FFE6EC"), CloudShade = Tone.Hex("C9A0E0"),
        Far = Tone.Hex("C7A9E6"), Mid = Tone.Hex("8E7FD2"), Near = Tone.Hex("4C4498"), Window = Tone.Hex("FFF1C4"), Awake = .2f,
        Sun = P(667, 400), Glow = Tone.Hex("FFE9BE"), Disc = 110,
    };
    /// <summary>
    /// Shares the sun's place with Dawn, but has a larger disc and more than twice the share of lit
    /// windows.
    /// </summary>
    public static readonly Air Evening = new()
    {
        Sky = Colors("3A4CC0", "8A6CD6", "FF9C82", "FFD880"), Cloud = Tone.Hex("FFD2A6"), CloudShade = Tone.Hex("A870BC"),
        Far = Tone.Hex("C27CAC"), Mid = Tone.Hex("7C5CB0"), Near = Tone.Hex("4A3E90"), Window = Tone.Hex("FFE9A8"), Awake = .45f,
        Sun = P(667, 400), Glow = Tone.Hex("FFC878"), Disc = 120,
    };

    /// <summary>From the zenith down to the horizon.</summary>
    public required SKColor[] Sky { get; init; }

    public required SKColor Cloud { get; init; }
    public required SKColor CloudShade { get; init; }

    /// <summary>The three rows of houses.</summary>
    public required SKColor Far { get; init; }
    /// <summary>
    /// City gives this colour to the nearest row of houses, and a blend of Far and Mid to the row
    /// behind.
    /// </summary>
    public required SKColor Mid { get; init; }
    /// <summary>
    /// City mixes this into the dark line under the rails and into the train's windows when there
    /// are no stars.
    /// </summary>
    public required SKColor Near { get; init; }

    public required SKColor Window { get; init; }

    /// <summary>Share of windows that are lit.</summary>
    public required float Awake { get; init; }

    /// <summary>Where the light comes from: the sun, or the moon among stars.</summary>
    public required SKPoint Sun { get; init; }
    /// <summary>
    /// Colours more than the sky: the landmark's halo and the train's cars take it too.
    /// </summary>
    public required SKColor Glow { get; init; }

    /// <summary>Radius of a low sun that can be looked at.</summary>
    public float Disc { get; init; }

    /// <summary>
    /// Also lights the train's windows and weakens the dots laid over the finished picture.
    /// </summary>
    public bool Stars { get; init; }

    /// <summary>
    /// Taken from Sky at each reading, so it cannot drift from it. Sky needs two colours at least,
    /// for City also reads the last but one.
    /// </summary>
    public SKColor Horizon => Sky[^1];

    static SKColor[] Colors(params string[] hex) => [.. hex.Select(Tone.Hex)];
}
