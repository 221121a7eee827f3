/*
 * Holds the header's type, title, ticker and back-button state, which the layouts follow and the
 * facilitator reads. SetSceneFacilitator watches three properties of the new scene and copies
 * their changes here until that scene unloads or another takes its place. SetHeaderType and
 * SetEnableBackButton can overrule the values in between.
 */
namespace Pelso.Scene.Header;

/// <summary>What the current scene wants the header to show.</summary>
public sealed class HeaderModelHeaderInfo : ModelBase
{
    readonly ReactiveProperty<HeaderType> _headerType = new(Definitions.HeaderType.None);
    readonly ReactiveProperty<string> _titleText = new("");
    readonly ReactiveProperty<List<string>> _tickerText = new([]);
    readonly ReactiveProperty<bool> _isBackEnabled = new(true);
    /// <summary>
    /// Assigning the next scene's subscriptions disposes those of the last one.
    /// </summary>
    readonly SerialDisposable _following = new();

    public ReadOnlyReactiveProperty<HeaderType> HeaderType => _headerType;
    public ReadOnlyReactiveProperty<string> TitleText => _titleText;

    /// <summary>Only another list object is a change.</summary>
    public ReadOnlyReactiveProperty<List<string>> TickerText => _tickerText;

    public ReadOnlyReactiveProperty<bool> IsBackEnabled => _isBackEnabled;

    /// <summary>
    /// In None, Home and TypeC this is false even while the button is enabled.
    /// </summary>
    public bool CanTapBackButton =>
        _isBackEnabled.Value && _headerType.Value is not (Definitions.HeaderType.None or Definitions.HeaderType.Home or Definitions.HeaderType.TypeC);

    public void SetEnableBackButton(bool isEnabled) => _isBackEnabled.Value = isEnabled;
    public void SetHeaderType(HeaderType headerType) => _headerType.Value = headerType;

    public void SetSceneFacilitator(ISceneFacilitator scene)
    {
        var unload = scene.GetCancellationTokenOnSceneUnload();
        // A scene that had disabled the button does not pass that on to the next.
        SetEnableBackButton(true);
        _following.Disposable = Disposable.Combine(
            Observable.EveryValueChanged(scene, static s => s.HeaderType, unload).Subscribe(SetHeaderType),
            Observable.EveryValueChanged(scene, static s => s.CurrentHeaderTitle, unload).Subscribe(title => _titleText.Value = title),
            Observable.EveryValueChanged(scene, static s => s.CurrentHeaderTicker, unload).Subscribe(ticker => _tickerText.Value = ticker));
    }
}
