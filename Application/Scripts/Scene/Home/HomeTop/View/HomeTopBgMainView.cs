/*
 * Gives the presenter the place where the room is built and the taps on the room behind the
 * panels.
 */
namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopBgMainView : ViewBase
{
    [Field] SceneObject _linkObj = null!;
    [Field] OskorButton _buttonBg = null!;

    public Transform LinkObj => _linkObj.Transform;
    public Observable<Unit> OnClickBgButton => _buttonBg.OnClickAsObservable();
}
