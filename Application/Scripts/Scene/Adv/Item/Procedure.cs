namespace Pelso.Scene.Adv;

/// <summary>Holds what its owner does in every frame.</summary>
public sealed class Procedure(Action? act = null)
{
    public Action? Func { get; set; } = act;

    /// <summary>Also runs it once at once.</summary>
    public Action? FuncUpdate
    {
        set => (Func = value)?.Invoke();
    }

    public void Update() => Func?.Invoke();
}
