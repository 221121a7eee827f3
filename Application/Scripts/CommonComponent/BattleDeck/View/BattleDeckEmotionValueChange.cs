namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The mark of a value that has risen or fallen. It plays whenever it appears.</summary>
public sealed class BattleDeckEmotionValueChange : Component
{
    [Field] bool _isUp;

    public bool IsUp => _isUp;

    public void Play() => Object.SetActive(true);
    public void Deactive() => Object.SetActive(false);
}
