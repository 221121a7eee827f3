namespace Pelso.Scene.Adv;

/// <summary>The whole screen as a button.</summary>
public sealed class AdvTapCollider : Component
{
    [Field] OskorButton tapCollider = null!;
    [Field] AdvScrollRelay _scrollRelay = null!;

    public void AddListenerTapCollider(Action action) => tapCollider.Clicked += action;

    /// <summary>Lets the wheel and the dragging finger through to a list on the stage, while that is shown.</summary>
    public void LetThrough(ScrollView list) => _scrollRelay.Cover(list);
}
