namespace Pelso.Scene.Adv;

/// <summary>The whole screen as a button.</summary>
public sealed class AdvTapCollider : Component
{
    [Field] OskorButton _tapCollider = null!;

    public void AddListenerTapCollider(Action action) => _tapCollider.Clicked += action;
}
