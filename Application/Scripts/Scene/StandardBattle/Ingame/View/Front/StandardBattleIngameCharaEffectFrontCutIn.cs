/*
 * Shows a stone's picture and name, with a living figure in place of the still picture where the
 * data can create one. SetCutInData has to come first, then the figure's load, and the release at
 * the end.
 */
using Pelso.Engine.Drawing;
using Pelso.Live2D;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A stone's large picture, still or living.</summary>
public sealed class StandardBattleIngameCharaEffectFrontCutIn : StandardBattleIngameAnimationBase
{
    [Field] OskorImage _imageChr = null!;
    [Field] Transform _linkEvo = null!;
    [Field] Text _textName = null!;

    ChaosStone08Live2dData? _chaosStone08;

    public void SetCutInData(StandardBattleIngameCutIn.CutInData data)
    {
        _chaosStone08 = data.FuncCreateLive2d?.Invoke(_linkEvo);
        (_imageChr.Sprite, _textName.Value) = (data.CharaSprite, data.Name);
        // The still picture gives way only if a figure was really created.
        _imageChr.Object.SetActive(_chaosStone08 == null);
    }

    public async Task TaskChaostone08Load(CancellationToken token)
    {
        // A still stone has nothing to load and is done at once.
        if (_chaosStone08 is not { } model) return;
        await model.Load(token, token);
        model.Init();
    }

    public void ReleaseChaostone08()
    {
        _chaosStone08?.Release();
        // Clearing the field makes a second release, or a later load, do nothing.
        _chaosStone08 = null;
    }
}
