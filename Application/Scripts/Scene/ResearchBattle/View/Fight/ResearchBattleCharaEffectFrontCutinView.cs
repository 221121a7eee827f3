/*
 * Sweeps a panel over the fight that holds either a card's picture or a Live2D model created under
 * its own transform. The model has to be created before it is loaded, and loading leaves it hidden
 * until the panel plays.
 */
using Pelso.Engine.Animation;
using Pelso.Live2D;

namespace Pelso.Scene.ResearchBattle;

/// <summary>A panel that sweeps over the fight with a card's picture, or with a living stone in its place.</summary>
public sealed class ResearchBattleCharaEffectFrontCutinView : Component
{
    [Field] Animator animator = null!;
    [Field] OskorImage _image = null!;
    [Field] Transform _linkEvo = null!;
    ChaosStone08Live2dData? _chaosStone08;

    public void SetCardSprite(Sprite? sprite) => _image.Sprite = sprite;

    public void SetChaostone08(Func<Transform, ChaosStone08Live2dData> create)
    {
        _chaosStone08 = create(_linkEvo);
        // The picture gives way to the model, which is created in its stead.
        _image.Object.SetActive(false);
    }

    public void Chaostone08Release() => _chaosStone08?.Release();

    public async Task TaskChaostone08Load(CancellationToken token)
    {
        if (_chaosStone08 == null) return;
        await _chaosStone08.Load(token, token);
        _chaosStone08.Init();
        _chaosStone08.Hide();
    }

    public async Task TaskPlay(CancellationToken token)
    {
        Object.SetActive(true);
        // Undoes the Hide after loading; without a model only the picture sweeps by.
        _chaosStone08?.View();
        await animator.WaitCurrentAnimation(token);
        Object.SetActive(false);
    }
}
