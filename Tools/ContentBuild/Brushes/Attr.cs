namespace Pelso.ContentBuild.Brushes;

/// <summary>The four colours of a feeling, numbered as in the game's data.</summary>
enum Attr
{
    Red = 1, Blue, Yellow, Green
}

static class AttrColors
{
    public static SKColor Color(this Attr a) => a switch
    {
        Attr.Red => Tone.Red,
        Attr.Blue => Tone.Blue,
        Attr.Yellow => Tone.Yellow,
        _ => Tone.Green,
    };
}
