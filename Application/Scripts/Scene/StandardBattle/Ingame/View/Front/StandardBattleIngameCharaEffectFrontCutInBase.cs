using Pelso.Engine.Drawing;
using Pelso.Live2D;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A stone's large picture, still or living, with its hero's name.</summary>
public abstract class StandardBattleIngameCharaEffectFrontCutInBase : StandardBattleIngameCharaEffectFrontAnimationBase
{
    const int CutInSound = 33;

    [Field] OskorImage _imageChr = null!;
    [Field] StoneRim _stoneRim = null!;
    [Field] Transform _linkEvo = null!;
    [Field] Text _textName = null!;

    ChaosStone08Live2dData? _chaosStone08;
    CAttributeType _attribute;

    public void PreparePicture()
    {
        if (_imageChr.Sprite is { } still) Pixels.Prepare(still.Texture);
        _chaosStone08?.PreparePicture();
    }

    public async Task TaskChaostone08Load(CancellationToken token)
    {
        if (_chaosStone08 is not { } model) return;
        await model.Load(token, token);
        model.Init();
        model.SetColor(_attribute);
    }

    public void ReleaseChaostone08()
    {
        _chaosStone08?.Release();
        _chaosStone08 = null;
    }

    public Task TaskEnter(PlayKey key, CancellationToken token)
    {
        SoundManager.PlaySe01Common(CutInSound);
        return TaskPlay(key, token);
    }

    protected void Show(StandardBattleIngameCutIn.CutInData data)
    {
        _chaosStone08 = data.FuncCreateLive2d?.Invoke(data.Live2dPath, _linkEvo);
        (_imageChr.Sprite, _textName.Value, _attribute) = (data.CharaSprite, data.Name, data.AttributeType);
        _stoneRim.SetColor(data.AttributeType);
        _imageChr.Object.SetActive(!data.IsLive2d);
    }
}
