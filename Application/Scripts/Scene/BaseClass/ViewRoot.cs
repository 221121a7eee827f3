namespace Pelso.Scene;

/// <summary>Stands on the root of a screen's or dialog's template and lists its views.</summary>
public sealed class ViewRoot : Component
{
    [Field(Gather = true)] ViewBase[] _views = [];

    public ViewBase[] Views => _views;

    /// <summary>Destroys the whole screen below.</summary>
    public new void Destroy() => Object.Destroy();
}
