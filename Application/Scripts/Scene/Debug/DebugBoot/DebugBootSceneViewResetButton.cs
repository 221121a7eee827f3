/*
 * Passes the taps of the reset button on as an observable.
 */
namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneViewResetButton : ViewBase
{
    [Field] OskorButton _resetButton = null!;

    public Observable<Unit> OnClickResetButton => _resetButton.OnClickAsObservable();
}
