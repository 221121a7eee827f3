using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Animation;
using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A hero on the stage, with the moves of a battle. Lengths are in units of the figures.</summary>
public sealed class StandardBattleIngameCharaSpinePlayer : StandardBattleIngameCharaSpineBase
{
    const float POSITION_ADD_X = 30, STANGING_ATTACK_POSITION_CORRECT = 6.15f;
    const double STANGING_STANDBY_TIME = .4, STANGING_BATTLESTART_TIME = .4, STANGING_ATTACK_MOVE_TIME = .35, STANGING_ATTACK_BACK_TIME = .25;
    const double STANGING_SUMMARIZE_MOVE_TIME = 2, GainMotionTime = 3;
    const int AttackVoice = 70, SpecialVoice = 72, OverFighters = 10;
    const string Attack = "01_Btlmtn_006_Attack", BackStep = "01_Btlmtn_008_BackStep", FrontStep = "01_Btlmtn_010_FrontStep";
    const string PoseIn = "01_Btlmtn_009_Pose_In", PoseLoop = "01_Btlmtn_009_Pose_Loop", PlainIdle = "02_Resmtn_001_Idol", Joy = "02_Resmtn_003_Joy";

    static readonly Vector2 Wings = new(POSITION_ADD_X, 0);

    [Field] CharaPosition _position;
    [Field] HitEffect _effectTransformCancel = null!;

    /// <summary>For a gain of its own, of all, and of some.</summary>
    [Field] Particles[] _particleEffects = null!;

    readonly Cancellation _gainMotion = new();
    bool _isGainOneShot, _isGainExecuted;

    public CharaPosition Position => _position;
    public CChara Chara { get; set; }
    public Rig? Clothes { get; set; }
    public bool IsGainMotionBattleSkill { get; set; }

    /// <summary>What its attacks ask of the stage, sounds apart.</summary>
    public Action<StandardBattleIngameCharaSpinePlayer, AttackCue.Kind> ActionEvent { get; set; } = null!;

    /// <summary>Its place, among those of the others.</summary>
    public Vector2 Home => StagingMoves.PoseOf(Transform).Position;

    public override void SetMotionIdle() => SetAnimation(BattleMotion.Idle, true);

    public void SetMotionDash()
    {
        _gainMotion.TaskCancel();
        SetAnimation(BattleMotion.Dash, true);
    }

    /// <summary>Once it has stepped out to attack, it shows one more gain, and that without a motion.</summary>
    public void PlayGainEffect(SkillTarget target)
    {
        if (_isGainExecuted) return;
        _isGainExecuted = _isGainOneShot;
        var particles = _particleEffects[target - SkillTarget.Self].Object;
        particles.SetActive(false);
        particles.SetActive(true);
        if (_isGainExecuted) return;
        if (IsGainMotionBattleSkill) SetAnimation(Joy, BattleMotion.Idle);
        else SetAnimation(BattleMotion.Win, false);
        _gainMotion.CreateCancellationTokenSource(Object.Token);
        Rest(_gainMotion.Token).Forget("gain");

        async Task Rest(CancellationToken token)
        {
            await Frames.Delay(GainMotionTime, token);
            SetMotionIdle();
        }
    }

    public Task TaskPlayStangingStandBy(CancellationToken token)
    {
        SetMotionDash();
        return MoveTo(Vector2.Zero, STANGING_STANDBY_TIME, token);
    }

    public Task TaskPlayStangingBattleStart(CancellationToken token) => StagingMoves.Over(STANGING_BATTLESTART_TIME, share =>
    {
        Offset = Wings * share;
        SetAlpha(1 - share);
    }, token);

    /// <param name="front">the place of the main hero, before which everybody strikes</param>
    public async Task TaskPlayStangingAttack(Vector2 front, CancellationToken token)
    {
        await TaskMoveAttack(front - Home - new Vector2(STANGING_ATTACK_POSITION_CORRECT, 0), token);
        Say(AttackVoice, 2);
        await Played(Strike(Attack), token);
    }

    /// <summary>Done when it is half way back, and the next one may start.</summary>
    public async Task TaskPlayStangingAttackBack(Action stonesOff, CancellationToken token)
    {
        SetAnimation(BackStep, BattleMotion.Idle);
        await Frames.Delay(.2, token);
        stonesOff();
        MoveTo(Vector2.Zero, STANGING_ATTACK_BACK_TIME, token).Forget("back step");
        await Frames.Delay(STANGING_ATTACK_BACK_TIME / 2, token, unscaled: true);
    }

    public async Task TaskPlayStagingSpecialAttackPrepare(Action finishBgDisplay, CancellationToken token)
    {
        await TaskMoveAttack(Vector2.Zero, token);
        finishBgDisplay();
        SetAnimation(PoseIn, PoseLoop);
        await Frames.Delay(1, token);
    }

    /// <summary>The motion strikes where it stands, so the hero is carried up to the enemy and back.</summary>
    public async Task TaskPlayStagingSpecialAttack(Action finishBgHidden, CancellationToken token)
    {
        var play = Strike(BattleMotion.AttackSp);
        await Frames.Delay(.32, token);
        finishBgHidden();
        Say(SpecialVoice, 3);
        await MoveTo(new(-STANGING_ATTACK_POSITION_CORRECT, 0), STANGING_ATTACK_MOVE_TIME, token);
        await Played(play, token);
        SetAnimation(BackStep, BattleMotion.Idle);
        await MoveTo(Vector2.Zero, STANGING_ATTACK_BACK_TIME, token);
    }

    public async Task TaskPlayStangingTransformCancel(CancellationToken token)
    {
        _effectTransformCancel.Play();
        await Frames.Delay(.2, token);
        SetSkeletonDataAsset(Clothes);
        if (Clothes != null) SetAnimation(PlainIdle, true);
        await Frames.While(() => _effectTransformCancel.Object.IsActive, token);
    }

    public void PlayStangingResultPose()
    {
        var key = IsWin ? "01_Btlmtn_011_ResultWin" : "01_Btlmtn_012_ResultLose";
        if (Object.ActiveSelf) SetAnimation(key + "_In", key + "_Loop");
    }

    /// <summary>Both points are given as the places are.</summary>
    public async Task TaskPlayStangingSummraize(Vector2 from, Vector2 to, CancellationToken token)
    {
        SetMotionDash();
        Offset = from + Wings - Home;
        await MoveTo(to - Home, STANGING_SUMMARIZE_MOVE_TIME, token);
        await Played(SetAnimation(PoseIn, PoseLoop), token);
    }

    public void StangingSkip(bool isFinish)
    {
        SetAlpha(1);
        Offset = Vector2.Zero;
        foreach (var particles in _particleEffects) particles.Object.SetActive(false);
        _gainMotion.TaskCancel();
        SetAnimation(isFinish || _position != CharaPosition.Chara1 ? BattleMotion.Idle : PoseLoop, true);
    }

    protected override void OnCreated()
    {
        Offset = Wings;
        foreach (var particles in _particleEffects) particles.SortingOrder = OverFighters;
    }

    Task TaskMoveAttack(Vector2 spot, CancellationToken token)
    {
        _isGainOneShot = true;
        Offset = spot + Wings;
        SetAlpha(1);
        SetAnimation(FrontStep, false);
        return MoveTo(spot, STANGING_ATTACK_MOVE_TIME, token);
    }

    Task MoveTo(Vector2 offset, double seconds, CancellationToken token) => StagingMoves.Dash(TransformCharactor, Offset, offset, seconds, token);

    void Say(int firstVoice, int choices) => SoundManager.PlayVoice01Type01((int)Chara, firstVoice + Dice.Shared.Next(choices), null);

    RigPlay Strike(string motion)
    {
        var play = SetAnimation(motion, false);
        play.Passed += (_, passed) =>
        {
            var cue = AttackCue.Of(passed.Name);
            if (cue.Asks == AttackCue.Kind.Sound) cue.PlaySound(Chara);
            else ActionEvent(this, cue.Asks);
        };
        return play;
    }
}
