/*
 * Holds the views of an event battle and passes calls on to them. The Override methods lend the
 * replacement panels and gauge to whoever puts them in place, and the Task methods play the
 * result, the reward and the new card. FuncTaskDisplayRightBottomNext and the timeline controller
 * come from outside and must be set before the methods that use them run.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>All that an event adds to the battle screen.</summary>
public sealed class StandardBattleIngameClassEvent : Component
{
    [Field] StandardBattleIngameMainLinkSkillView _linkSkillView = null!;
    [Field] StandardBattleIngameCharaEffectFrontRenderTextureSkill _battleSkillView = null!;
    [Field] StandardBattleIngameCharaEffectFrontEnemyGaugeClassEvent _enemyGauge = null!;
    [Field] StandardBattleIngameClassEventResult _result = null!;
    [Field] StandardBattleIngameClassEventBonusEffect _effectBonus = null!;
    [Field] Transform _linkTimeline = null!;

    GashaTimelineController _gashaTimelineController = null!;

    public Transform LinkTimeline => _linkTimeline;
    public Func<PlayKey, CancellationToken, Task> FuncTaskDisplayRightBottomNext { get; set; } = null!;

    public void OverrideLinkSkill(Action<StandardBattleIngameMainLinkSkillView> take) => take(_linkSkillView);
    public void OverrideBattleSkill(Action<StandardBattleIngameCharaEffectFrontRenderTextureSkill> take) => take(_battleSkillView);
    public void OverrideEnemyGauge(Action<StandardBattleIngameCharaEffectFrontEnemyGauge> take) => take(_enemyGauge);
    public void SetButtonAction(Action<ButtonAction> action) => _result.SetButtonAction(action);
    public void SetResultData(StandardBattleIngameClassEventResultData data) => _result.Set(data);
    /// <summary>
    /// Hides the timeline as soon as it is received; TaskDisplayCardGet shows it only while it
    /// plays.
    /// </summary>
    public void SetGashaTimelineController(GashaTimelineController controller) => (_gashaTimelineController = controller).Object.SetActive(false);
    public Task TaskDisplayResult(CancellationToken token) => _result.TaskDisplayResult(token);

    public async Task TaskDisplayReward(bool isBonusOccurred, CancellationToken token)
    {
        await _result.TaskDisplayReward(token);
        // A bonus battle is announced in place of bringing in the lower right buttons, so after a
        // bonus this method leaves them where they are.
        await (isBonusOccurred ? _effectBonus.TaskPlay(token) : FuncTaskDisplayRightBottomNext(PlayKey.In, token));
    }

    public async Task TaskDisplayCardGet(CancellationToken token)
    {
        _gashaTimelineController.Object.SetActive(true);
        // The object has just been made active, and one frame passes before the replay starts on
        // it.
        await Frames.Next(token);
        await _gashaTimelineController.ReplayTimeLine(token);
        _gashaTimelineController.Object.SetActive(false);
    }
}
