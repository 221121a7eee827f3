namespace Pelso.Scene.ResearchDeck.ClassEvent;

/// <summary>The three figures that a deck is worth in an event.</summary>
public sealed class ResearchDeckClassEventView : Component
{
    [Field] ResearchDeckClassEventValueData[] _valueDatas = null!;

    /// <summary>For the deck page, where the panel is a button.</summary>
    public void SetButtonAction(Func<Task> action) => GetComponent<OskorButton>()!.OnClickAsObservable().Bind(action, Object.Token);

    public void SetEffectValueData(ResearchDeckClassEventData data)
    {
        foreach (var line in _valueDatas) line.Set(data.GetValueData(line.ValueType)!);
    }
}
