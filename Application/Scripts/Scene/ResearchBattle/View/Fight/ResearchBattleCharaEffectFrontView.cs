/*
 * Passes the calls for the layer in front of the fighters on to its cut-in panel, which holds the
 * picture, the model and the animation.
 */
using Pelso.Live2D;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The layer in front of the fighters.</summary>
public sealed class ResearchBattleCharaEffectFrontView : CancellableView
{
    [Field] ResearchBattleCharaEffectFrontCutinView cutinView = null!;

    public void SetCardSprite(Sprite? sprite) => cutinView.SetCardSprite(sprite);
    public void SetChaostone08(Func<Transform, ChaosStone08Live2dData> create) => cutinView.SetChaostone08(create);
    public void Chaostone08Release() => cutinView.Chaostone08Release();
    /// <summary>
    /// Loading runs on this view's own Token, whereas playing follows the one its caller hands in.
    /// </summary>
    public Task TaskChaostone08Load() => cutinView.TaskChaostone08Load(Token);
    public Task TaskPlayCutin(CancellationToken token) => cutinView.TaskPlay(token);
}
