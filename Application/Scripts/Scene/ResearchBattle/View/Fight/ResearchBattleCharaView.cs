using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Templates;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The fighters, and the moving background that takes the place of the scenery during the attack.</summary>
public sealed class ResearchBattleCharaView : ViewBase
{
    const int BehindScenery = -10;
    const double SceneryStaysSeconds = .3;

    [Field] ResearchBattleSpineView spineView = null!;
    [Field] BattleAttackBgEffect _attackBgEffect = null!;

    public Func<ProgressStatus, CancellationToken, Task> ActionMainProgress { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskCutin { get; set; } = null!;

    public void SetBackground(Action<(Vector2, Vector2), bool> zoom, Action<float> alpha) =>
        (spineView.ActionBackgroundZoom, _attackBgEffect.ActionBgFrontAlpha) = (zoom, alpha);

    public void SetStagingData(ResearchBattleTorixSpineData data)
    {
        spineView.SetStagingData(data);
        _attackBgEffect.SetSkeletonDataAsset(data.AttackBgEffectSkeletonDataAsset, BehindScenery);
    }

    public Task PlayStaging(CChara chara, ResearchBattleAnimParameter parameter, CancellationToken skip) =>
        spineView.TaskPlaySpineStaging(chara, parameter, skip);

    protected override void OnCreated()
    {
        spineView.ActionProgress = (status, skip) => status == ProgressStatus.BattleCutin ? FuncTaskCutin(skip) : ActionMainProgress(status, skip);
        spineView.ActionAttackBgEffectPlay = skip => TaskBgFrontMaterial(skip).Forget("attack background");
    }

    /// <summary>The effect itself brings the scenery back.</summary>
    Task TaskBgFrontMaterial(CancellationToken skip)
    {
        _attackBgEffect.SetCancellationToken(skip);
        _attackBgEffect.Play();
        return StagingMoves.Over(SceneryStaysSeconds, share => _attackBgEffect.ActionBgFrontAlpha?.Invoke(1 - share), skip);
    }
}
