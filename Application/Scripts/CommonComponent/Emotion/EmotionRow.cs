namespace Pelso.CommonComponent;

/// <summary>A figure for each of the four colours.</summary>
public sealed class EmotionRow : Component
{
    [Field] EmotionNumber[] _emotions = null!;

    public void Set(Func<CAttributeType, int> valueOf)
    {
        foreach (var emotion in _emotions) emotion.SetNum(valueOf(emotion.AttributeType));
    }

    /// <summary>What the card is worth now; zeros without one.</summary>
    public void Set(CardModel? card) => Set(colour => card?.GetAttributeValueCurrent(colour) ?? 0);
}
