/*
 * Moves, colours and layers the cover that hides the screen in a training run. The four fades hand
 * the animator to PelsoAnimatorUtility and return its task, so callers can await the end of the
 * animation. OnInit has to run first, because it records the sorting order that ResetOrderInLayer
 * later restores. Whether the screen is covered is not remembered here but in FadeResearchManager,
 * which works through the interface.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.SystemManager;

public interface IFadeResearchController
{
    void OnInit();
    Task FadeIn(CancellationToken cancellationToken);
    Task FadeOut(CancellationToken cancellationToken);
    Task FadeOn(CancellationToken cancellationToken);
    Task FadeOff(CancellationToken cancellationToken);
    void SetColorByColorSetIndex(int index);
    void SetColorByEpType(CEpCategory epCategory);
    void SetColorByClassType(CClassType classType);
    void SetOrderInLayerOverDialog();
    void ResetOrderInLayer();
}

public sealed class FadeResearchController : Component, IFadeResearchController
{
    const int OrderOverDialogs = 10;

    [Field] Animator _animator = null!;
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] Canvas _canvas = null!;
    int _defaultOrderInLayer;

    public void OnInit()
    {
        _colorSetController.Object.SetActive(true);
        // Must be read before the order is raised; read afterwards, it would be 10 and the reset
        // would change nothing.
        _defaultOrderInLayer = _canvas.SortingOrder;
    }

    public Task FadeIn(CancellationToken cancellationToken) => PelsoAnimatorUtility.In(_animator, cancellationToken);
    public Task FadeOut(CancellationToken cancellationToken) => PelsoAnimatorUtility.Out(_animator, cancellationToken);
    public Task FadeOn(CancellationToken cancellationToken) => PelsoAnimatorUtility.On(_animator, cancellationToken);
    public Task FadeOff(CancellationToken cancellationToken) => PelsoAnimatorUtility.Off(_animator, cancellationToken);

    public void SetColorByColorSetIndex(int index) => _colorSetController.applyingColorSetIndex = index;

    /// <summary>
    /// The numbers do not follow one rule, CharaEp being 03 and SupportEp 02, so each category is
    /// listed. An unlisted one throws before the colour set is touched.
    /// </summary>
    public void SetColorByEpType(CEpCategory epCategory) => _colorSetController.SetApplyingColorSetName(epCategory switch
    {
        CEpCategory.ResearchEp => "Ep_01",
        CEpCategory.CharaEp => "Ep_03",
        CEpCategory.SupportEp => "Ep_02",
        CEpCategory.AreaEp => "Ep_04",
        CEpCategory.HolidayEp => "Ep_05",
        _ => throw new NotSupportedException($"no colour for {epCategory}"),
    });

    /// <summary>
    /// The name is the enum value padded to two digits: value 3 gives Class_03, value 12 Class_12.
    /// A value outside the enum throws.
    /// </summary>
    public void SetColorByClassType(CClassType classType) => _colorSetController.SetApplyingColorSetName(
        Enum.IsDefined(classType) ? $"Class_{(int)classType:00}" : throw new NotSupportedException($"no colour for class {classType}"));

    public void SetOrderInLayerOverDialog() => _canvas.SortingOrder = OrderOverDialogs;
    public void ResetOrderInLayer() => _canvas.SortingOrder = _defaultOrderInLayer;
}
