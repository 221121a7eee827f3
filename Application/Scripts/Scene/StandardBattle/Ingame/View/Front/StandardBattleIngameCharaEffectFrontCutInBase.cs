/*
 * Fills and plays a cut-in of a hero with a stone. Show sets pictures, name and colours and
 * creates the living figure if there is one; TaskChaostone08Load then loads it, and
 * ReleaseChaostone08 lets it go. PreparePicture can be called ahead of TaskEnter, so that the
 * drawing work does not fall into the entrance.
 */
using Pelso.Engine.Drawing;
using Pelso.Live2D;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A hero, large and in that one's colour, with the name and the stone, still or living.</summary>
public abstract class StandardBattleIngameCharaEffectFrontCutInBase : StandardBattleIngameCharaEffectFrontAnimationBase
{
    const int CutInSound = 33;

    [Field] OskorImage _imageHero = null!, _imageChr = null!;

    /// <summary>What takes the hero's colour.</summary>
    [Field] Image[] _tinted = null!;

    [Field] StoneRim _stoneRim = null!;
    [Field] Transform _linkEvo = null!;
    [Field] Text _textName = null!;

    ChaosStone08Live2dData? _chaosStone08;
    /// <summary>
    /// Kept from Show, because the figure can take its colour only after its load.
    /// </summary>
    CAttributeType _attribute;

    public void PreparePicture()
    {
        Drawn.Prepare(Object);
        _chaosStone08?.PreparePicture();
    }

    public async Task TaskChaostone08Load(CancellationToken token)
    {
        if (_chaosStone08 is not { } model) return;
        await model.Load(token, token);
        model.Init();
        // Comes last, once the figure is loaded and initialised.
        model.SetColor(_attribute);
    }

    public void ReleaseChaostone08()
    {
        _chaosStone08?.Release();
        _chaosStone08 = null;
    }

    public Task TaskEnter(PlayKey key, CancellationToken token)
    {
        // The sound starts together with the animation, so callers should enter through here and
        // not through TaskPlay.
        SoundManager.PlaySe01Common(CutInSound);
        return TaskPlay(key, token);
    }

    protected void Show(StandardBattleIngameCutIn.CutInData data, SKColor colour)
    {
        _chaosStone08 = data.FuncCreateLive2d?.Invoke(data.Live2dPath, _linkEvo);
        (_imageChr.Sprite, _textName.Value, _attribute) = (data.CharaSprite, data.Name, data.AttributeType);
        _imageHero.Sprite = data.HeroSprite;
        // Each part keeps its own transparency: one with alpha 128 takes the hero's red, green and
        // blue and stays at 128.
        foreach (var part in _tinted) part.Color = colour.WithAlpha(part.Color.Alpha);
        _stoneRim.SetColor(data.AttributeType);
        _imageChr.Object.SetActive(!data.IsLive2d);
    }
}
