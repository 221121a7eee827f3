namespace Pelso.Scene.Adv;

/// <summary>The button of one answer.</summary>
public abstract class AdvChoiceBase : AdvItemBase
{
    [Field] OskorButton _button = null!;
    [Field] Text _text = null!;
    Action? _chosen;

    /// <summary>In place of the one before: two questions may lead to the same label, and share its button.</summary>
    public void AddListener(Action chosen) => _chosen = chosen;

    public void Invoke() => _chosen?.Invoke();

    public void SetText(string text) => _text.Value = text;

    protected override void OnCreated() => _button.Clicked += Invoke;
}
