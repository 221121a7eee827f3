using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaSpinePlayer
{
    const int SpecialVoice = 72;

    /// <summary>Of the one who awaits the finish, beside the enemy.</summary>
    static readonly Vector2 Last = new(10, 1);

    /// <summary>So that the camera, which is near then, has all of it below the gauge.</summary>
    const float BelowGauge = .94f;

    const double FlareSeconds = .8;

    /// <summary>On the wheel of colours, in degrees.</summary>
    const float Orange = 34;

    /// <summary>By which it grows for the moment of a flare.</summary>
    const float Swelling = .03f;

    /// <summary>How fast it then rises, and how far aside it then stands.</summary>
    const double RiseSeconds = .13;
    const float DrawnApart = -.6f;

    /// <summary>On its knee it has room above the head.</summary>
    const float Kneeling = 1.2f, Risen = 1.16f;

    /// <summary>By how much strength and breath then make it larger, and how often it breathes in that time.</summary>
    const float Growing = .07f, Breath = .012f, Breaths = 6;
    const double GrowingSeconds = 6;

    /// <summary>So long it lurks before its strength breaks out, so often it does so, each time after it has ducked, and how much longer it holds a
    /// pose that one has seen before.</summary>
    const double LurkSeconds = 1.4, SurgeSeconds = 1, DuckSeconds = .2, RestSeconds = .6;

    /// <summary>By turns, with how large it then becomes and where it stands: a weapon overhead needs room above, one that reaches ahead in front.</summary>
    static readonly (string Motion, float Size, Vector2 Step)[] _outbreaks =
        [(BattleMotion.Aloft, .98f, new(.6f, -.3f)), (BattleMotion.Loom, 1.07f, new(4.4f, .35f))];

    /// <summary>Where it stands until the first of them.</summary>
    static readonly Vector2 Lurking = new(2.1f, 0);

    /// <summary>By how much farther back it stands while the weapon hand is ahead of it.</summary>
    const float ReachingAhead = 1.8f;

    /// <summary>How fast it becomes so large, and comes there.</summary>
    const float Shooting = 5;

    /// <summary>How large the hero is who leaps at the enemy for the last blow, and who deals it.</summary>
    const float Aloft = .95f, Towering = 1.3f;

    /// <summary>How high above its shadow it then is, and how far it bends towards the enemy.</summary>
    const float Height = 1.5f, Dive = 20;

    /// <summary>
    /// The moments of the motion at which it begins, with the weapon drawn back, brings the camera near and sets out; at which it has thrown the enemy
    /// up; at which the hero is then in the air, the last blow falls and the way back begins.
    /// </summary>
    const float DrawsAt = .2f, NearsAt = .45f, SetsOutAt = .7f, SwingsAt = .78f, StrikesAt = .9f, StruckOnceAt = 1.04f;
    const float LeapsAt = 1.74f, FallsAt = 2.19f, StepsBackAt = 2.72f, SteppedBackAt = 2.99f;

    /// <summary>Between these it stays in the air, for twice as long as the motion does.</summary>
    const float HangsFrom = 2, HangsUntil = 2.07f;

    /// <summary>In the motion that has awaited the last blow, a moment at which the weapon is drawn back as far as it goes.</summary>
    const float CrouchedAt = 1.2f;

    /// <summary>Shares of the motion of its fire: the kneeling hero's flares are over, and all the strength has come.</summary>
    const float Flared = .3f, Full = .8f;

    const double LeapSeconds = .14, ChargeSeconds = .2;

    /// <summary>Of the way up to the enemy: so much lies behind it as the last blow begins, for nothing of it may be out of the picture.</summary>
    const float Ahead = .55f;

    /// <summary>The layer of motions that only move what hangs down.</summary>
    const int Hanging = 2;

    [Field] HitEffect _fire = null!, _charge = null!;

    [Field] FigureContour _contour = null!;
    [Field] FigureRim _rim = null!;

    readonly Cancellation _blazing = new();

    /// <summary>It has drawn the weapon back before the enemy; the token ends with the wait for the last blow.</summary>
    public Action<CancellationToken> ActionOverawe { get; set; } = null!;

    /// <summary>Its strength breaks out, and shakes all that is before it.</summary>
    public Action ActionSurge { get; set; } = null!;

    /// <summary>Asks for another shot.</summary>
    public Action<FinishShot> ActionLook { get; set; } = null!;

    public async Task TaskPlayStagingSpecialAttackPrepare(Action actionFinishBgDisplay, CancellationToken token)
    {
        AwaitFinish(kneels: true);
        await TaskMoveAttack(GetOriginPosition(), isPositionCorrect: false, token);
        actionFinishBgDisplay();
        SetAnimation(BattleMotion.Kneel, false);
        await Frames.Delay(1, token);
    }

    /// <summary>From close by to before the enemy, while nobody sees it.</summary>
    public void LeaveForeground()
    {
        EndBlaze();
        (Offset, Stance) = (Reach * Ahead, Last);
        Grow(1);
    }

    /// <summary>The motion strikes where it stands, so the hero is carried up to the enemy and back.</summary>
    /// <param name="filling">how large it may become before it is too tall for the picture</param>
    /// <param name="actionLeap">another shot, in which it is in the air at once</param>
    public async Task TaskPlayStagingSpecialAttack(Action actionFinishBgHidden, Func<float> filling, Action actionLeap, CancellationToken token)
    {
        _blazing.CreateCancellationTokenSource(Object.Token);
        Glow();
        var play = SetAnimation(BattleMotion.AttackSp);
        play.Seek(DrawsAt);
        DrawBack(play, token).Forget("weapon before the first blow");
        await Frames.Delay(.32, token);
        actionFinishBgHidden();
        Say(SpecialVoice, 3);
        // after a long frame the camera may not have been called yet
        await Frames.Until(() => play.Time > NearsAt || play.IsReplaced, token);
        GoOnFrom(SetsOutAt);
        await MoveTo(Reach, ChargeSeconds, token);
        await Frames.Until(() => play.Time >= StrikesAt || play.IsReplaced, token);
        EndBlaze();
        await Frames.Until(() => play.Time >= StruckOnceAt || play.IsReplaced, token);
        GoOnFrom(LeapsAt);
        actionLeap();
        var towering = Math.Clamp(filling(), 1, Towering);
        await LeapTo(MathF.Min(Aloft, towering));
        await Frames.Until(() => play.Time >= HangsUntil || play.IsReplaced, token);
        // a blow that has landed would land once more
        if (!play.IsReplaced && play.Time < FallsAt) play.Seek(HangsFrom);
        // in black it would melt into the enemy
        SetEdge(true);
        await Frames.Until(() => play.Time >= FallsAt || play.IsReplaced, token);
        Offset = Reach;
        Soar(0);
        Grow(towering);
        await Frames.Until(() => play.Time >= StepsBackAt || play.IsReplaced, token);
        SetEdge(false);
        GoOnFrom(SteppedBackAt);
        GrowTo(1, STANGING_ATTACK_BACK_TIME, token).Forget("after the leap");
        await Played(play, token);
        SetAnimation(BackStep, IsWin ? Triumph : SetMotionIdle);
        await MoveTo(Vector2.Zero, STANGING_ATTACK_BACK_TIME, token);
        ActionChaostoneActivation(Position, false);

        void GoOnFrom(float moment)
        {
            if (!play.IsReplaced && play.Time < moment) play.Seek(moment);
        }

        // a larger one would also stand farther from the enemy, out of the picture
        Task LeapTo(float size) => StagingMoves.Over(LeapSeconds, share =>
        {
            Grow(float.Lerp(1, size, share));
            Offset = Reach - Stance * (Size - 1);
            Soar(share);
        }, token);
    }

    void Soar(float share) => (Figure.Transform.LocalPosition, Figure.Transform.Angle) = (new(0, Height * share, 0), Dive * share);

    async Task DrawBack(RigPlay attack, CancellationToken token)
    {
        Overlay(BattleMotion.Brink);
        // it has been drawn back while the cut-in hid it
        Figure.Player?.Playing(1)?.Seek(CrouchedAt);
        try
        {
            await Frames.Until(() => attack.Time >= SwingsAt || attack.IsReplaced, token);
        }
        finally
        {
            Overlay(null);
        }
    }

    /// <summary>With all the strength that it has gathered, the weapon burns until it strikes.</summary>
    void Glow()
    {
        _charge.Play(Fire(_colour), Full);
        SetEdge(true);
        Frames.Each(FramePhase.LateUpdate, HoldCharge, _blazing.Token);
    }

    /// <summary>Its strength flares up while it kneels; then it draws the weapon back, and holds it there until it strikes.</summary>
    void AwaitFinish(bool kneels)
    {
        Stance = Last;
        Grow(BelowGauge);
        _blazing.CreateCancellationTokenSource(Object.Token);
        foreach (var burning in new[] { _fire, _charge }) burning.Play(Fire(_colour), kneels ? 0 : Flared);
        SetEdge(true);
        Figure.Player?.Switch(Hanging, true);
        Figure.Player?.Play(Hanging, BattleMotion.Updraft, true, fade: .5f);
        Frames.Each(FramePhase.LateUpdate, HoldCharge, _blazing.Token);
        var (goalSize, goalStep) = (1f, Lurking);
        Blaze(_blazing.Token).Forget("strength before the finish");

        async Task Blaze(CancellationToken token)
        {
            if (kneels)
            {
                await StagingMoves.Over(FlareSeconds, Swell, token);
                // as long as it kneels, the stage still moves
                await StagingMoves.Over(FlareSeconds, share =>
                {
                    Swell(share);
                    ActionLook(FinishShot.Knee);
                }, token);
            }
            // until a skip has put everybody in their places
            else await Frames.Next(token);
            PreparePicture();
            SetAnimation(BattleMotion.Wound, false);
            Figure.Player?.Blinks = false;
            ActionLook(FinishShot.Both);
            ActionOverawe(token);
            ActionSurge();
            Burst(token).Forget("strength breaks out");
            var aside = new Vector2(DrawnApart + _breadth, 0);
            await StagingMoves.Over(RiseSeconds, share =>
            {
                var size = float.Lerp(Kneeling, Risen, share);
                Grow(BelowGauge * size);
                Stance = (Last + aside * share) / size;
            }, token);
            var (stature, step) = (1f, Vector2.Zero);
            for (var start = Clock.UnscaledTime; ; await Frames.Next(token))
            {
                var grown = (float)((Clock.UnscaledTime - start) / GrowingSeconds);
                var shot = 1 - MathF.Exp(-Shooting * Clock.Delta);
                (stature, step) = (float.Lerp(stature, goalSize, shot), Vector2.Lerp(step, GetGrip() is { X: < 0 } ? goalStep * ReachingAhead : goalStep, shot));
                var size = Risen * stature * (1 + Growing * MathF.Min(1, grown) + Breath * MathF.Sin(grown * Breaths * MathF.Tau));
                Grow(BelowGauge * size);
                Stance = (Last + aside + step) / size;
            }
        }

        async Task Burst(CancellationToken token)
        {
            for (var i = 0; ; i++)
            {
                var still = i == 0 ? LurkSeconds : i < _outbreaks.Length ? SurgeSeconds : SurgeSeconds + RestSeconds;
                await Frames.Delay(still - DuckSeconds, token, unscaled: true);
                (var motion, goalSize, goalStep) = _outbreaks[i % _outbreaks.Length];
                SetAnimation(motion, false);
                await Frames.Delay(DuckSeconds, token, unscaled: true);
                _aura.Play(Fire(_colour));
                ActionSurge();
            }
        }

        void Swell(float share)
        {
            var size = Kneeling * (1 + Swelling * MathF.Sin(share * MathF.PI));
            Grow(BelowGauge * size);
            Stance = Last / size;
        }
    }

    /// <summary>What gathers in the weapon goes with the hand that holds it.</summary>
    void HoldCharge()
    {
        if (GetGrip() is { } grip) _charge.Transform.LocalPosition = new(grip, 0);
    }

    /// <summary>A red hero would melt into a fire of the same red.</summary>
    static SKColor Fire(SKColor colour)
    {
        colour.ToHsl(out var hue, out var saturation, out var light);
        return hue is < Orange or > 360 - Orange ? SKColor.FromHsl(Orange, saturation, light) : colour;
    }

    /// <summary>Parts a burning hero from the flames of the same colour. It covers the light of the place.</summary>
    void SetEdge(bool isShown)
    {
        _contour.HasEdge = isShown;
        _rim.Object.SetActive(!isShown);
    }

    void EndBlaze()
    {
        _blazing.TaskCancel();
        Figure.Player?.Blinks = true;
        Figure.Player?.Switch(Hanging, false);
        foreach (var burning in new[] { _fire, _charge, _aura }) burning.Hide();
        SetEdge(false);
    }
}
