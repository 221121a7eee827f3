/*
 * Plays two moving backgrounds one after the other on a single figure. SetSpine shows the first
 * and keeps the second, SetBattleStart swaps it in and puts the enemies aside, and PlayStanging
 * starts whichever is set. TaskPlayBattleStartEnd then brings scenery and enemies back through the
 * three callbacks, which must be set before it runs.
 */
using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The moving backgrounds of the opening, and the node on which the enemies slide in at its end.</summary>
public sealed class StandardBattleIngameCharaEffectBackSpineView : Component, IStandardBattleIngameSkip
{
    const double BASE_BATTLESTART_END_TIME = .5, GaugeTime = .1;
    const float BASE_BATTLESTTART_POSITION_X = -30;

    [Field] StandardBattleIngameCharaEffectBackSpineStangingBackground _stangingBackground = null!;
    [Field] Transform _transformEnemy = null!;

    Rig _skeletonBattleStart = null!;

    public Transform TransformEnemy => _transformEnemy;
    public Action<Vector2> ActionMoveCharaAndBackground { get; set; } = null!;
    public Action ActionEnemeyGaugeRelease { get; set; } = null!;
    public Action<float> ActionSetBackgroundMaterialAlpha { get; set; } = null!;

    public void SetSpine(Rig standBy, Rig battleStart)
    {
        _stangingBackground.SetSkeletonDataAsset(standBy);
        _skeletonBattleStart = battleStart;
    }

    public void SetBattleStart()
    {
        _stangingBackground.SetSkeletonDataAsset(_skeletonBattleStart);
        // The same distance from which the slide at the end begins, so that the enemies do not
        // jump when it starts.
        _transformEnemy.LocalPosition = new(BASE_BATTLESTTART_POSITION_X, 0, 0);
    }

    public void PlayStanging()
    {
        _stangingBackground.Object.SetActive(true);
        _stangingBackground.Play();
    }

    /// <summary>The scenery comes back, and the enemies slide in with it.</summary>
    public async Task TaskPlayBattleStartEnd(CancellationToken token)
    {
        await StagingMoves.Over(BASE_BATTLESTART_END_TIME, share =>
        {
            // From -30 to 0: at a share of .5 the enemies are at -15. The callback gets the same
            // place, which keeps the others in step with them.
            var place = new Vector2(BASE_BATTLESTTART_POSITION_X * (1 - share), 0);
            _transformEnemy.LocalPosition = new(place, 0);
            ActionSetBackgroundMaterialAlpha(share);
            ActionMoveCharaAndBackground(place);
            // Reached at a share of .2, as .2 * .5 s = .1 s. It is called again at each later
            // step, so the receiver must bear repeated calls.
            if (share * BASE_BATTLESTART_END_TIME >= GaugeTime) ActionEnemeyGaugeRelease();
        }, token);
        // Only now, since until then the scenery is not fully back.
        HiddenBackgroundSpine();
    }

    public void HiddenBackgroundSpine() => _stangingBackground.Object.SetActive(false);
    public void StangingSkip(bool isFinish) => HiddenBackgroundSpine();
}
