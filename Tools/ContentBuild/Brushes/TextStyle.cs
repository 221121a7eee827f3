namespace Pelso.ContentBuild.Brushes;

enum Weight
{
    Medium, Bold, ExtraBold, Black
}

enum Align
{
    Left, Center, Right
}

/// <param name="Lean">0 upright, 1 the full lean of the house</param>
/// <param name="Narrow">horizontal scale: numerals .78, text 1</param>
readonly record struct TextStyle(Weight Weight, float Size, float Lean = 0, float Narrow = 1)
{
    public static readonly TextStyle Title = new(Weight.Black, 36, 1), Heading = new(Weight.Black, 27, 1);
    public static readonly TextStyle Button = new(Weight.Black, 26), Label = new(Weight.ExtraBold, 20);
    public static readonly TextStyle Note = new(Weight.Bold, 17);
    public static readonly TextStyle Number = new(Weight.Black, 26, 1, .78f);

    public TextStyle At(float size) => this with { Size = size };
}
