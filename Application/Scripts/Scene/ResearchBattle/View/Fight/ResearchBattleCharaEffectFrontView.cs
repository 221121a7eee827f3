using Pelso.Engine.Animation;
using Pelso.Engine.Templates;
using Pelso.Live2D;

namespace Pelso.Scene.ResearchBattle;

/// <summary>A panel that sweeps over the fight with a card's picture, or with a living stone in its place.</summary>
public sealed class ResearchBattleCharaEffectFrontView : CancellableView
{
    [Field] Animator cutinView = null!;
    [Field] OskorImage _image = null!;
    [Field] Transform _linkEvo = null!;
    ChaosStone08Live2dData? _chaosStone08;

    public void SetCardSprite(Sprite? sprite) => _image.Sprite = sprite;

    public void SetChaostone08(Func<Transform, ChaosStone08Live2dData> create)
    {
        _chaosStone08 = create(_linkEvo);
        _image.Object.SetActive(false);
    }

    public void Chaostone08Release() => _chaosStone08?.Release();

    public async Task TaskChaostone08Load()
    {
        if (_chaosStone08 == null) return;
        await _chaosStone08.Load(Token, Token);
        _chaosStone08.Init();
        _chaosStone08.Hide();
    }

    public async Task TaskPlayCutin(CancellationToken token)
    {
        cutinView.Object.SetActive(true);
        _chaosStone08?.View();
        await cutinView.WaitCurrentAnimation(token);
        cutinView.Object.SetActive(false);
    }
}
