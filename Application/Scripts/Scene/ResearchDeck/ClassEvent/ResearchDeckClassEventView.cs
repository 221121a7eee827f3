namespace Pelso.Scene.ResearchDeck.ClassEvent;

/// <summary>The three figures that a deck is worth in an event.</summary>
public sealed class ResearchDeckClassEventView : Component
{
    [Field] ResearchDeckClassEventValueData[] _valueDatas = null!;

    /// <summary>Only on the deck page, where the panel is a button.</summary>
    [Field(Optional = true)] OskorButton? _button;

    public void SetButtonAction(Func<Task> action) => _button!.OnClickAsObservable().Bind(action, Object.Token);

    public void SetEffectValueData(ResearchDeckClassEventData data)
    {
        foreach (var line in _valueDatas) line.Set(data.GetValueData(line.ValueType)!);
    }
}
