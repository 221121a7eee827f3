namespace OskorUI;

/// <param name="target">the colour in which the cheeks were drawn</param>
/// <param name="cheek">the one that they are shown in</param>
public sealed record CheekColor(SKColor target, SKColor cheek)
{
    public CheekColor() : this(SKColors.White, SKColors.White) { }

    public static CheekColor DefaultCheekColor { get; } = new();
    public static CheekColor EmptyCheekColor { get; } = new(SKColors.Empty, SKColors.Empty);
}
