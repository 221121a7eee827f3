/*
 * Gives the presenter the message tab's sliders, default button and optional parts. It holds no
 * logic: the presenter binds each slider to an int setting and decides whether the optional parts
 * are seen.
 */
namespace Pelso.Scene.Dialog.Option;

public sealed class OptionDialogMessageView : ViewBase
{
    [Field] OskorSlider _sliderRest = null!;
    [Field] OskorSlider _sliderConvert = null!;
    [Field] OskorSlider _sliderConvertHighRank = null!;
    [Field] OskorSlider _sliderRP = null!;
    [Field] OskorSlider _sliderOther = null!;
    [Field] OskorButton _defaultButton = null!;
    /// <summary>
    /// Switched on or off together, once, when the presenter starts.
    /// </summary>
    [Field] SceneObject[] _hideObjectList = [];

    public OskorSlider SliderRest => _sliderRest;
    public OskorSlider SliderConvert => _sliderConvert;
    public OskorSlider SliderConvertHighRank => _sliderConvertHighRank;
    public OskorSlider SliderRP => _sliderRP;
    public OskorSlider SliderOther => _sliderOther;

    /// <summary>What has no meaning during a run.</summary>
    public SceneObject[] HideObjectList => _hideObjectList;

    public Observable<Unit> OnClickDefault => _defaultButton.OnClickAsObservable();
}
