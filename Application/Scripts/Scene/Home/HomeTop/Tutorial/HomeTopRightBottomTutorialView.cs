/*
 * Holds the copies of the three lower right buttons; the base class decides which one is seen and
 * which one takes taps.
 */
namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopRightBottomTutorialView : HomeTopTutorialPartView
{
    [Field] HomeTopTutorialObject _bar = null!, _torix = null!, _gacha = null!;

    public Observable<Unit> OnClickBarButton => _bar.Button.OnClickAsObservable();
    public Observable<Unit> OnClickTorixButton => _torix.Button.OnClickAsObservable();
    public Observable<Unit> OnClickGachaButton => _gacha.Button.OnClickAsObservable();

    /// <summary>
    /// The base class goes through this list alone, so a copy missing from it would never be
    /// hidden.
    /// </summary>
    protected override HomeTopTutorialObject[] TutorialObjectList => [_bar, _torix, _gacha];

    /// <summary>
    /// Showing one hides the other two: after PlayAnimGacha, bar and torix are off.
    /// </summary>
    public void PlayAnimBar() => SetActive(_bar);
    public void PlayAnimTorix() => SetActive(_torix);
    public void PlayAnimGacha() => SetActive(_gacha);
    public void DisplayFingerBar() => SetDisplayFinger(_bar);
    public void DisplayFingerTorix() => SetDisplayFinger(_torix);
    public void DisplayFingerGacha() => SetDisplayFinger(_gacha);
}
