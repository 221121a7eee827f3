using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Always of the first stone: the eyes flash, and then the hero leaps.</summary>
public sealed class StandardBattleIngameCharaEffectFrontFinishCutIn : StandardBattleIngameCharaEffectFrontCutInBase
{
    [Field] OskorImage _imageEyes = null!;

    public void Set(StandardBattleIngameCutIn cutIn, Func<CChara, SKColor> colourOf)
    {
        var data = cutIn.Get(ChaostonePosition.Position1)!;
        Show(data with { HeroSprite = data.FinisherSprite }, colourOf(data.Hero));
        _imageEyes.Sprite = data.EyesSprite;
    }
}
