using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The enemy while the heroes get ready: it threatens them, and gives way to their blows.</summary>
public sealed class StandardBattleIngameCharaMenace : Component
{
    const float Large = 1.16f;

    const float Crouched = .55f;

    const double Seconds = .3, StruckSeconds = .5;

    /// <summary>Before its first attack, without any blow before the next one, and from drawing back until it strikes.</summary>
    const double First = .35, Peace = 1.5, Aim = .3;

    const double Pounce = .16;
    const float Near = 2.5f, Closer = .5f;

    /// <summary>Where it strikes from, after it has leant back: its claw reaches far, and must leave the faces free.</summary>
    const float Lunge = -1.9f, Back = 2.6f, Leaning = .55f;

    const double Return = .4;

    /// <summary>When it leaps instead: how far, how high and how long, and how long it then sits there.</summary>
    const float LeapWay = 3.2f, LeapHeight = .6f;
    const double Leap = .42, Sitting = .42;

    /// <summary>So that its claws strike before the heroes' bodies.</summary>
    const int BeforeHeroes = 12;

    const double GlareSeconds = .86;

    /// <summary>Of its motion meanwhile: it draws back and does not strike yet.</summary>
    const float Slowly = .34f;

    /// <summary>Where its mask comes from, and the middle of what is free of panels; from the joint of its head to the middle of the mask.</summary>
    static readonly Vector2 GlareFrom = new(-4.5f, -1), GlareTo = new(0, .8f), Brow = new(0, .7f);

    readonly Cancellation _acting = new();

    [Field] Figure _figure = null!;

    double _last;
    int _attacks, _strikes;

    public Figure Figure => _figure;

    /// <summary>Its own blow lands among the heroes: its claw, or else all of it.</summary>
    public Action<bool> ActionAttack { get; set; } = static _ => { };

    public Vector2 Place => StagingMoves.PoseOf(Transform).Position;

    /// <summary>Where a blow meets it.</summary>
    public Vector2 Middle => Place + new Vector2(0, 4 * Transform.LocalScale.X);

    public void SetSkeletonDataAsset(Rig rig) => _figure.Rig = rig;

    /// <summary>An attack that it had begun lands nowhere.</summary>
    public void Hide()
    {
        _acting.TaskCancel();
        Object.SetActive(false);
    }

    /// <summary>Before anybody has come to face it.</summary>
    public void Loom()
    {
        Stand(Large);
        _acting.CreateCancellationTokenSource(Object.Token);
        Attack(false, _acting.Token).Forget("first threat");
    }

    public async Task TaskRise(CancellationToken token)
    {
        Stand(Large);
        var size = Transform.LocalScale;
        await StagingMoves.Over(Seconds,
            share => Transform.LocalScale = size with { Y = size.Y * float.Lerp(Crouched, 1, 1 - (1 - share) * (1 - share)) }, token);
        _last = Clock.UnscaledTime - Peace + First;
    }

    /// <summary>Its face fills the picture, until the place comes back.</summary>
    public async Task TaskGlare(CancellationToken token)
    {
        Stand(Near);
        var (place, head) = (Transform.LocalPosition, _figure.Rig!.FindNode("head"));
        try
        {
            _figure.Play(BattleMotion.Attack + BattleMotion.Invert, false);
            _figure.Player!.Speed = Slowly;
            await StagingMoves.Over(GlareSeconds, share =>
            {
                var slowing = 1 - MathF.Pow(1 - share, 6) + share * .03f;
                var mask = _figure.Player!.Place(head) * new Vector2(1, -1) + Brow;
                Transform.LocalPosition = new(Vector2.Lerp(GlareFrom, GlareTo, slowing) - mask * StagingMoves.PoseOf(_figure.Transform).Scale * Near, 0);
            }, token);
        }
        finally
        {
            Transform.LocalPosition = place;
            _figure.Player?.Speed = 1;
            Hide();
        }
    }

    /// <summary>While nobody sees it, or heroes are about to strike, it attacks nobody.</summary>
    public void Wait() => _last = Clock.UnscaledTime;

    public void Strike()
    {
        _last = Clock.UnscaledTime;
        _figure.SortingOrder = 0;
        StagingMoves.Crack(_figure, ++_strikes);
        _acting.CreateCancellationTokenSource(Object.Token);
        Recover(_acting.Token).Forget("struck enemy");

        async Task Recover(CancellationToken token)
        {
            _figure.Play(BattleMotion.DamageIn + BattleMotion.Invert, false, fade: .04f);
            await Frames.Delay(StruckSeconds, token, unscaled: true);
            Idle();
        }
    }

    protected override void OnUpdate()
    {
        if (_last <= 0 || Clock.UnscaledTime - _last < Peace) return;
        _last = Clock.UnscaledTime;
        _acting.CreateCancellationTokenSource(Object.Token);
        Attack(true, _acting.Token).Forget("attack of the enemy");
    }

    async Task Attack(bool lands, CancellationToken token)
    {
        var isLeap = lands && _attacks++ % 2 > 0;
        var play = lands ? _figure.Play((isLeap ? BattleMotion.Win : BattleMotion.Attack) + BattleMotion.Invert, false, fade: .08f) : null;
        if (!lands)
        {
            await Frames.Delay(Aim, token);
            await StagingMoves.Over(Pounce, Approach, token);
        }
        else
        {
            _figure.SortingOrder = BeforeHeroes;
            if (isLeap) await Drop(token);
            else
            {
                await StagingMoves.Over(Aim, Lean, token);
                ActionAttack(true);
                await StagingMoves.Over(Return, share => Advance(Lunge * (1 - share * share)), token);
            }
        }
        await Frames.Until(() => isLeap || play is not { Progress: < 1, IsReplaced: false }, token);
        Idle();

        // at whoever looks on; the claws stay down, so that one sees its mask
        void Approach(float share)
        {
            var size = Large * (1 + Closer * share);
            Transform.LocalScale = new(size, size, 1);
            Advance(Closer * 3.2f * share, Closer * -5.4f * share);
        }

        void Lean(float share) => Advance(share < Leaning ? Back * share / Leaning : float.Lerp(Back, Lunge, (share - Leaning) / (1 - Leaning)));
    }

    /// <summary>The floor throws the heroes up.</summary>
    async Task Drop(CancellationToken token)
    {
        await StagingMoves.Over(Aim / 2, share => Advance(Back * share), token);
        await StagingMoves.Over(Leap, share => Advance(float.Lerp(Back, LeapWay, share), LeapHeight * 4 * share * (1 - share)), token);
        ActionAttack(false);
        await Frames.Delay(Sitting, token, unscaled: true);
        await StagingMoves.Over(Return, share => Advance(LeapWay * (1 - share), LeapHeight * share * (1 - share)), token);
    }

    void Advance(float way, float height = 0) => _figure.Transform.LocalPosition = new(way, height, 0);

    void Stand(float size)
    {
        Object.SetActive(true);
        Transform.LocalScale = new(size, size, 1);
        Advance(0);
        _last = 0;
        Idle();
    }

    void Idle()
    {
        _figure.SortingOrder = 0;
        _figure.Play(BattleMotion.Idle + BattleMotion.Invert, true, fade: .12f);
    }
}
