namespace Pelso.Engine.Interface;

/// <summary>How a kind of text looks; the game's look names its own.</summary>
/// <param name="Font">the name of its typeface</param>
/// <param name="Lean">sideways over height; 0 is upright</param>
/// <param name="Narrow">width of the letters, 1 as they were drawn</param>
/// <param name="LineStep">from line to line, in sizes</param>
public sealed record TextStyle(string Font, float Size, float Lean = 0, float Narrow = 1, float LineStep = 1.5f)
{
    public static readonly TextStyle Plain = new("", 21);

    /// <summary>The styles that templates may name.</summary>
    public static Dictionary<string, TextStyle> Known { get; } = [];
}
