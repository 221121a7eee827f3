/*
 * Puts a battle hero on the screen by passing calls to its BattleLive2dController, while the base
 * class fades it through that same controller. Init comes first, since it binds the model that
 * View and SetScale need; without one they do nothing. ChangeModel swaps the hero later.
 */
using System.Numerics;

namespace Pelso.Live2D;

/// <summary>The hero in the middle of the battle levels.</summary>
public sealed class BattleLive2dChr : FadingModel
{
    [Field] BattleLive2dController _live2DController = null!;

    protected override FilmController Controller => _live2DController;

    /// <summary>
    /// While a model is bound a second call does nothing; if none could be made, the call may be
    /// repeated.
    /// </summary>
    public void Init(string loadPath, int instanceId = 0, bool isInternal = false) => _live2DController.Init(loadPath, instanceId, isInternal);
    public void Init(int charaId, int variationId, int suitId, int instanceId = 0, bool isInternal = false) =>
        Init(BattleLive2dController.GetLoadPath(charaId, variationId, suitId), instanceId, isInternal);

    /// <summary>
    /// Hides and unbinds the old model, then runs Init anew.
    /// </summary>
    public void ChangeModel(string loadPath, int instanceId = 0, bool disable = true, bool isInternal = false) =>
        _live2DController.ChangeModel(loadPath, instanceId, disable, isInternal);
    public void ChangeModel(int charaId, int variationId, int suitId, int instanceId = 0, bool disable = true, bool isInternal = false) =>
        ChangeModel(BattleLive2dController.GetLoadPath(charaId, variationId, suitId), instanceId, disable, isInternal);

    public void View() => _live2DController.Live2DView();
    public void Hide() => _live2DController.Live2DHide();
    public void SetScale(Vector3 scale) => _live2DController.SetScale(scale);
    public void SetPosition(Vector3 offset) => _live2DController.SetPosition(offset);
    public void Release() => _live2DController.ReleaseData(true);
}
