using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What opens a battle: a moving background with its lettering while the heroes run in, and another while they charge.</summary>
public sealed class StandardBattleIngameCharaEffectBackView : Component
{
    const double BASE_BATTLESTART_END_TIME = .5;
    const float BASE_BATTLESTTART_POSITION_X = -30;
    const int BehindScenery = -10;

    [Field] StandardBattleIngameEffect _effectStandby = null!, _effectBattleStart = null!;
    [Field] Figure _stangingBackground = null!;

    Rig _skeletonStandBy = null!, _skeletonBattleStart = null!;

    /// <summary>The scenery lies over the moving background, and hides it as it comes back.</summary>
    public Action<float> ActionSetBackgroundMaterialAlpha { get; set; } = null!;

    public Action<float> ActionMoveCharaAndBackground { get; set; } = null!;

    public void SetSpine(Rig standBy, Rig battleStart) => (_skeletonStandBy, _skeletonBattleStart) = (standBy, battleStart);

    public async Task TaskPlayEffectSandby(Action zoomOut, CancellationToken token)
    {
        PlayStanging(_skeletonStandBy);
        await _effectStandby.TaskPlayEffect(zoomOut, ActionSetBackgroundMaterialAlpha, token);
        HiddenBackgroundSpine();
    }

    public Task TaskPlayEffectBattleStart(Action charaMove, CancellationToken token)
    {
        PlayStanging(_skeletonBattleStart);
        ActionMoveCharaAndBackground(BASE_BATTLESTTART_POSITION_X);
        return _effectBattleStart.TaskPlayEffect(charaMove, ActionSetBackgroundMaterialAlpha, token);
    }

    /// <summary>The scenery comes back, and the enemies slide in with it.</summary>
    public async Task TaskPlayBattleStartEnd(CancellationToken token)
    {
        await StagingMoves.Over(BASE_BATTLESTART_END_TIME, share =>
        {
            ActionSetBackgroundMaterialAlpha(share);
            ActionMoveCharaAndBackground(BASE_BATTLESTTART_POSITION_X * (1 - share));
        }, token);
        HiddenBackgroundSpine();
    }

    public void StangingSkip()
    {
        _effectStandby.Hide();
        _effectBattleStart.Hide();
        HiddenBackgroundSpine();
    }

    void PlayStanging(Rig background)
    {
        (_stangingBackground.Rig, _stangingBackground.SortingOrder) = (background, BehindScenery);
        _stangingBackground.Object.SetActive(true);
        _stangingBackground.Play(background.Clips[0].Name, true);
    }

    void HiddenBackgroundSpine() => _stangingBackground.Object.SetActive(false);
}
