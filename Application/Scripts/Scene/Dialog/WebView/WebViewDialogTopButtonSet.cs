namespace Pelso.Scene.Dialog;

/// <summary>The tabs above a page. Where consent is asked for, the first two have a toggle each.</summary>
public sealed class WebViewDialogTopButtonSet : DialogTopButtonSet
{
    [Field] OskorToggle[] _toggles = [];

    public bool[] IsTogglesOn => [.. _toggles.Select(static toggle => toggle.IsOn)];

    public void TogglesOff()
    {
        foreach (var toggle in _toggles) toggle.Object.SetActive(false);
    }

    public Observable<bool> OnClickToggles() => _toggles.Take(2)
        .Select(static toggle => Observable.FromEvent<bool>(handler => toggle.ValueChanged += handler, handler => toggle.ValueChanged -= handler))
        .Aggregate(Observable.Empty<bool>(), static (all, next) => all.Merge(next));
}
