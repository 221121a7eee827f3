using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The fight that is always won: the hero runs in, is struck once, attacks once, and cheers.</summary>
public sealed class ResearchBattleSpineView : ResearchBattleMainViewBase
{
    const int WinVoice = 64;
    const double WinSeconds = 3, EnemiesLastSeconds = .1;

    /// <summary>With which the cheer begins. The hero watches what has been freed in its place, and would cut through it.</summary>
    const float Flourish = .8f;

    const float Calming = .16f;

    /// <summary>When in the blow the weapon lies on the enemy: so a hero comes out of the film.</summary>
    const float Landed = 2.28f;

    /// <summary>How far to the right a leap brings a weapon at least. Whoever strikes from afar has not leapt, and would stand beside the picture.</summary>
    const float Leapt = 7;
    static readonly Vector2 Ahead = new(2.6f, 0);

    /// <summary>By which share of its breadth a weapon comes down less far: the struck face is seen beside it.</summary>
    const float BesideFace = .6f;

    /// <summary>So soon the hero has come down, and so far above the lowest place a weapon can lie on the enemy.</summary>
    const double Falling = .1;
    const float Higher = 1.5f;

    /// <summary>So long the weapon stays on the enemy.</summary>
    const double Contact = .2;

    /// <summary>From the enemy's place up to the hero it strikes back at, and where its claw meets that one: below the face.</summary>
    static readonly Vector2 Reach = new(.4f, 1.6f);
    static readonly Vector2 Belt = new(1.1f, .2f);

    /// <summary>Its claw lies on the body of whom it strikes.</summary>
    const int OverHero = 1;

    /// <summary>By which the stage moves then, or the hero would be thrown out of the picture.</summary>
    static readonly Vector2 Beside = new(211, -108);

    /// <summary>How much farther from the enemy the hero waits than where the blows are dealt, and how long the way there takes.</summary>
    const float Apart = 2.8f;
    const double StepIn = .2;

    /// <summary>How suddenly the stage moves, and how calmly it moves back.</summary>
    const double Aside = .12, Back = .2;

    /// <summary>So long the enemy's blow is felt, so long the hero flies in it, and then stands ready.</summary>
    const double Stricken = .48, Flight = .2, Ready = .1;

    /// <summary>How far that throws the hero, who stays in the picture.</summary>
    const float Thrown = .5f;

    /// <summary>So close the stage is when the fight begins: both fighters are seen whole.</summary>
    const float Near = 1.1f;

    /// <summary>By which it moves for as long as both wait, so that they fill it.</summary>
    static readonly Vector2 Facing = new(-94, -28);

    /// <summary>By which it then moves, so that the hero cheers before the light, and where what has been rescued floats there.</summary>
    static readonly Vector2 Winner = new(-20, -46), Rescued = new(5.4f, -2.2f);

    [Field] Figure skeletonAnimation = null!;
    [Field] ResearchBattleSpineEnemyEffectView enemyEffectView = null!;
    [Field] ResearchBattleSpineEnemyView[] _enemeys = null!;
    [Field] BattleBlow _blow = null!;
    [Field] SceneObject arrival = null!, life = null!;

    /// <summary>Carries the hero about, so that a blow can throw the figure.</summary>
    [Field] Transform runner = null!;

    [Field] Transform flash = null!, met = null!;

    [Field] float moveTime, startPoistion;
    readonly Cancellation _zoom = new();
    List<ResearchBattleSpineEnemyView> _activeEnemeys = [];
    ResearchBattleTorixSpineData _spineData = null!;
    ResearchBattleAnimParameter animParameter = null!;
    CChara _chara;
    int _blows;
    CancellationToken skipCancellationToken;
    Vector2 skeletonOriginalVector2;
    (Vector2 Position, Vector2 Scale) tupleOriginVector2;

    /// <summary>Is told what the fight pauses for.</summary>
    public Action<ProgressStatus> ActionProgress { get; set; } = null!;
    public Action ActionAttackBgEffectPlay { get; set; } = null!;
    public Action<CancellationToken> ActionBgFrontMaterialAlphaTrigger { get; set; } = null!;
    public Action<(Vector2, Vector2), bool>? ActionBackgroundZoom { get; set; }

    /// <summary>Where the hero waits for the player's tap.</summary>
    Vector2 Waiting => skeletonOriginalVector2 - new Vector2(Apart, 0);

    Vector2 DashStart(CChara hero) => Waiting + new Vector2(startPoistion - BesideFace * _blow.BreadthOf((int)hero), 0);

    public SKColor ColourOf(CChara hero) => _blow.ColourOf((int)hero);

    /// <summary>Enemies for whom there is no place stay away.</summary>
    public void SetStagingData(ResearchBattleTorixSpineData data)
    {
        (_spineData, skeletonAnimation.Rig) = (data, data.TorixSkeletonDataAsset);
        foreach (var (enemy, rig) in _enemeys.Zip(data.EneySkeletonDataAssets)) enemy.SetSkeletonDataAsset(rig);
        _activeEnemeys = [.. _enemeys.Take(data.EneySkeletonDataAssets.Count)];
        skeletonAnimation.Play(BattleMotion.PoseLoop, true);
        ComeNear();
    }

    public void PlaceHero(CChara hero) => runner.LocalPosition = new(DashStart(hero), 0);

    public void PreparePictures()
    {
        foreach (var figure in new[] { skeletonAnimation }.Concat(_activeEnemeys.Select(static enemy => enemy.Figure))) figure.PreparePicture();
        foreach (var part in arrival.GetComponentsInChildren<SpriteRenderer>(true)) Pixels.Prepare(part.Sprite!.Texture);
    }

    /// <summary>The film's last blow ends here, on the enemy.</summary>
    public void Arrive()
    {
        arrival.SetActive(true);
        life.SetActive(true);
        skeletonAnimation.Play(BattleMotion.AttackSp, false)!.Seek(Landed);
        skeletonAnimation.Animate(0);
        if (skeletonAnimation.Extent is { Right: < Leapt }) Recoil().Forget("shot");
        var low = flash.LocalPosition.Y;
        StagingMoves.Over(Falling, _ => Meet(low), Object.Token).Forget("sparks");
        foreach (var enemy in _activeEnemeys) enemy.Land().Forget("enemy comes down");
    }

    /// <summary>Sparks fly where the weapon crosses the enemy.</summary>
    void Meet(float height)
    {
        if (skeletonAnimation.Player is not { } hero || hero.Rig.FindNode("tip") is not (>= 0 and var tip)) return;
        var hand = PlaceOf(hero.Rig.FindNode("weapon"));
        var way = PlaceOf(tip) - hand;
        // a bow stands upright in the hand
        if (way.X <= MathF.Abs(way.Y)) return;
        var x = flash.LocalPosition.X;
        var crossed = hand.Y + way.Y * (x - hand.X) / way.X;
        flash.LocalPosition = met.LocalPosition = new(x, Math.Clamp(crossed, height, height + Higher), 0);

        Vector2 PlaceOf(int node) => Transform.ToLocal(skeletonAnimation.Transform.ToWorld(hero.Place(node) * new Vector2(1, -1)));
    }

    async Task Recoil()
    {
        var (place, _) = StagingMoves.PoseOf(arrival.Transform);
        arrival.Transform.LocalPosition = new(place + Ahead, 0);
        await Frames.Delay(Contact, Object.Token);
        await StagingMoves.Over(moveTime, share => arrival.Transform.LocalPosition = new(place + Ahead * (1 - share * share), 0), Object.Token);
    }

    public async Task TaskPlaySpineStaging(CChara chara, ResearchBattleAnimParameter parameter, CancellationToken skip)
    {
        (_chara, animParameter, skipCancellationToken) = (chara, parameter, skip);
        await Frames.Delay(Contact, skip);
        skeletonAnimation.Play(BattleMotion.Dash, true);
        await Task.WhenAll(StagingMoves.Dash(runner, DashStart(chara), Waiting, moveTime, skip), MoveStage(Facing, moveTime, skip, Near));
        // with the weapon raised, which would else lie across the enemy
        skeletonAnimation.Play(BattleMotion.PoseLoop, true, fade: Calming);
        _blow.PreparePicture();
        await TaskPause(() => ActionProgress(ProgressStatus.StartCutin), skip);
        await TaskCounterattack();
        await TaskPause(() => ActionProgress(ProgressStatus.WaitNext), skip);
        await TaskAttack();
        ResearchBattleCommon.PlayVoice0101(chara, WinVoice);
        LookAtWinner().Forget("camera");
        skeletonAnimation.Play(BattleMotion.Idle, true, fade: Calming);
        await Frames.Delay(Flourish, skip);
        var win = skeletonAnimation.Play(BattleMotion.Win, false, fade: Calming)!;
        win.Seek(Flourish);
        await Frames.While(() => win.Time < WinSeconds, skip);
    }

    protected override void SubAwake() =>
        (skeletonOriginalVector2, tupleOriginVector2) = (StagingMoves.PoseOf(runner).Position, StagingMoves.PoseOf(Transform));

    async Task TaskCounterattack()
    {
        var enemy = _activeEnemeys[0];
        foreach (var other in _activeEnemeys.Skip(1)) other.Stand();
        enemy.Figure.SortingOrder = OverHero;
        await Task.WhenAll(MoveStage(Beside, Aside, skipCancellationToken), enemy.Pounce(Reach, skipCancellationToken));
        skeletonAnimation.Play(BattleMotion.Flung, false);
        _blow.Suffer(Waiting + Belt, [skeletonAnimation, enemy.Figure], [skeletonAnimation], isClaw: true, Flight, Thrown, fells: true);
        await Frames.Delay(Stricken, skipCancellationToken);
        var recovery = skeletonAnimation.Play(BattleMotion.DamageOut, false)!;
        await Task.WhenAll(MoveStage(default, Back, skipCancellationToken), enemy.Return(skipCancellationToken));
        enemy.Figure.SortingOrder = 0;
        await Frames.Until(() => recovery.Progress >= 1, skipCancellationToken);
        skeletonAnimation.Play(BattleMotion.Idle, true, fade: Calming);
        await Frames.Delay(Ready, skipCancellationToken);
    }

    Task TaskAttack()
    {
        ResearchBattleCommon.PlayVoice0102(_chara, animParameter.AttackVoice);
        var attack = skeletonAnimation.Play(BattleMotion.AttackSp, false, fade: Calming)!;
        attack.Passed += (_, passed) => SpineAttackEvent(AttackCue.Of(passed.Name));
        StagingMoves.Dash(runner, Waiting, skeletonOriginalVector2, StepIn, skipCancellationToken).Forget("step towards the enemy");
        ActionAttackBgEffectPlay();
        ActionBgFrontMaterialAlphaTrigger(skipCancellationToken);
        return Frames.Until(() => attack.Progress >= 1, skipCancellationToken);
    }

    void SpineAttackEvent(AttackCue cue)
    {
        if (skipCancellationToken.IsCancellationRequested) return;
        switch (cue.Asks)
        {
            case AttackCue.Kind.Sound: cue.PlaySound(_chara); break;
            case AttackCue.Kind.Hit01:
                enemyEffectView.PlayEffectHit();
                LandBlow();
                break;
            case AttackCue.Kind.Explosion: TaskEnemiesDamageResult().Forget("last blow"); break;
            case AttackCue.Kind.ZoomIn: TaskZoom(_spineData.AttackStaging.ZoomIn).Forget("zoom"); break;
            case AttackCue.Kind.ZoomOut: TaskZoom(_spineData.AttackStaging.ZoomOut).Forget("zoom"); break;
            case AttackCue.Kind.DamageIn: _activeEnemeys.ForEach(static enemy => enemy.MotionDamageIn()); break;
            case AttackCue.Kind.DamageOut: _activeEnemeys.ForEach(static enemy => enemy.MotionDamageOut()); break;
        }
    }

    /// <summary>A zoom that is still running gives way, and the background goes on from where that one has brought it.</summary>
    Task TaskZoom(PelsoBattleAttackStagingUitlity.AttackStaging.Data steps)
    {
        if (!steps.IsLeft) return Task.CompletedTask;
        _zoom.CreateCancellationTokenSource(skipCancellationToken);
        return StagingMoves.Zoom(Transform, steps, tupleOriginVector2, FollowWithBackground, _zoom.Token);
    }

    /// <summary>Hero and enemy fill the picture at first, and then one sees where they are.</summary>
    void ComeNear()
    {
        Transform.LocalScale = new(tupleOriginVector2.Scale * Near, 1);
        FollowWithBackground(default, false);
    }

    /// <param name="way">from where it rests</param>
    Task MoveStage(Vector2 way, double seconds, CancellationToken token, float scale = 1) =>
        StagingMoves.Zoom(Transform, tupleOriginVector2.Position + way, tupleOriginVector2.Scale * scale, seconds, FollowWithBackground, token);

    /// <summary>Nobody else is left.</summary>
    Task LookAtWinner()
    {
        _zoom.CreateCancellationTokenSource(skipCancellationToken);
        return MoveStage(Winner, moveTime, _zoom.Token);
    }

    void FollowWithBackground((Vector2, Vector2) step, bool isLast)
    {
        var (position, scale) = StagingMoves.PoseOf(Transform);
        ActionBackgroundZoom?.Invoke((position - tupleOriginVector2.Position, scale / tupleOriginVector2.Scale - Vector2.One), false);
    }

    void LandBlow(bool isLast = false)
    {
        var struck = _activeEnemeys.ConvertAll(static enemy => enemy.Figure);
        _blow.Land(StagingMoves.PoseOf(enemyEffectView.Transform).Position, (int)_chara, [skeletonAnimation, .. struck], struck,
            StrikeWay.Of(++_blows), isLast: isLast);
    }

    async Task TaskEnemiesDamageResult()
    {
        LandBlow(isLast: true);
        if (animParameter.IsExplosion) enemyEffectView.PlayEffectExplosion();
        else enemyEffectView.PlayEffectHit();
        await Frames.Delay(EnemiesLastSeconds, skipCancellationToken);
        await Task.WhenAll(_activeEnemeys.Select((enemy, i) => i == 0 ? enemy.Rescue(Rescued, skipCancellationToken) : enemy.Hidden(skipCancellationToken)));
    }
}
