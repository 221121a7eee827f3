/*
 * Joins the fighters' staging to the attack's moving background and to callbacks set from outside.
 * Progress that the staging reports comes through here: a battle cut-in is played at once, and
 * everything else goes on to ActionMainProgress. When the attack begins, the staging starts the
 * background effect and has the scenery in front fade out.
 */
using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The fighters, and the moving background that takes the place of the scenery during the attack.</summary>
public sealed class ResearchBattleCharaView : ViewBase
{
    const int BehindScenery = -10;
    const double SceneryStaysSeconds = .3;

    [Field] ResearchBattleSpineView spineView = null!;
    [Field] BattleAttackBgEffect _attackBgEffect = null!;
    CancellationToken skipCancellationToken;

    public Action<ProgressStatus> ActionMainProgress { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskCutin { get; set; } = null!;
    public Action<float> ActionBgFrontMaterialAlpha { get; set; } = null!;

    public void SetBackgroundZoom(Action<(Vector2, Vector2), bool> zoom) => spineView.ActionBackgroundZoom = zoom;
    public SKColor ColourOf(CChara hero) => spineView.ColourOf(hero);
    public void PlaceHero(CChara hero) => spineView.PlaceHero(hero);
    public void WaitRelease() => spineView.WaitRelease();
    public void PreparePictures() => spineView.PreparePictures();
    public void Arrive() => spineView.Arrive();

    public void SetStagingData(ResearchBattleTorixSpineData data)
    {
        spineView.SetStagingData(data);
        _attackBgEffect.SetSkeletonDataAsset(data.AttackBgEffectSkeletonDataAsset, BehindScenery);
    }

    /// <summary>
    /// The token is kept as it is passed on, before the staging can report any progress, so that a
    /// battle cut-in is skipped together with the staging.
    /// </summary>
    public Task PlayStaging(CChara chara, ResearchBattleAnimParameter parameter, CancellationToken skip) =>
        spineView.TaskPlaySpineStaging(chara, parameter, skipCancellationToken = skip);

    public void ActionProgress(ProgressStatus status)
    {
        if (status == ProgressStatus.BattleCutin) TaskPlayButtonCutin().Forget("cut-in");
        else ActionMainProgress(status);
    }

    protected override void OnCreated()
    {
        (spineView.ActionProgress, spineView.ActionAttackBgEffectPlay) = (ActionProgress, _attackBgEffect.Play);
        // Nobody waits for this fade, so the attack runs on while the scenery vanishes.
        spineView.ActionBgFrontMaterialAlphaTrigger = skip => TaskBgFrontMaterial(skip).Forget("attack background");
        _attackBgEffect.ActionBgFrontAlpha = SetBgFrontMaterialAlpha;
    }

    /// <summary>
    /// Reads the callback at each call, so it may be set after OnCreated has handed this method to
    /// the effect.
    /// </summary>
    void SetBgFrontMaterialAlpha(float alpha) => ActionBgFrontMaterialAlpha(alpha);

    async Task TaskPlayButtonCutin()
    {
        await FuncTaskCutin(skipCancellationToken);
        // Ends the pause the staging may be in; with no pause open it does nothing.
        WaitRelease();
    }

    /// <summary>The effect itself brings the scenery back.</summary>
    Task TaskBgFrontMaterial(CancellationToken skip)
    {
        _attackBgEffect.SetCancellationToken(skip);
        // The alpha falls as the share grows: at a share of .25 it is .75, at 1 the scenery is
        // gone.
        return StagingMoves.Over(SceneryStaysSeconds, share => SetBgFrontMaterialAlpha(1 - share), skip);
    }
}
