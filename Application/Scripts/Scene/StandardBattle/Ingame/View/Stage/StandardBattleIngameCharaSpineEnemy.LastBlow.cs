using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaSpineEnemy
{
    /// <summary>How small it is seen where the last blow has hurled it.</summary>
    const float Distant = .98f;

    /// <summary>How far it then staggers back into the picture, and how far off the weapon it keeps as the camera leaves both.</summary>
    const float Staggering = .8f, Wary = 1.6f;

    /// <summary>How it strikes back: from how far behind its place, and how far off the hero then is.</summary>
    const float DrawnBack = .2f, ClawReach = 12.9f;

    /// <summary>How far it turns back for that, and so that its claw comes up to the hero's chest, in degrees.</summary>
    const float Twisted = 4, Uplifted = 9;

    /// <summary>Where it then stands, behind the one whom it has beaten: how far off, how high up in the picture and how large.</summary>
    const float Beside = 10.7f, Deeper = 1.2f, Looming = 1.22f;

    /// <summary>The claw comes before the hero's chest.</summary>
    const int OverHeroes = 18;

    /// <summary>How large it is when it has outlived the last blow and then draws itself up, how slowly it meanwhile lifts its claws,
    /// and how far behind its place, as they are long.</summary>
    const float Woken = 1.16f, DrawnUp = 1.38f, Slowly = .22f;
    const float Behind = .3f;
    const double RiseSeconds = .5;

    /// <summary>How it goes when it has won: it becomes a shadow, which fades.</summary>
    const double DarkeningSeconds = .4, FadingSeconds = .6;
    const float Darkest = 225;

    /// <summary>The same before that, while it stands over the beaten one.</summary>
    const double ToweringSeconds = .5;
    const float Towering = 190;
    static readonly SKColor Shadow = new(0x1C, 0x0E, 0x3C);

    /// <summary>How its light dies under a last blow that it will outlive: how long that takes, from when on it is seen, and how dark it is then.</summary>
    const double DyingSeconds = 1.5;
    const float BlackShare = .7f, Burnt = 110;

    /// <summary>How dark it still is from close by, where one reads its face.</summary>
    const float Dim = 40;

    /// <summary>So long one then sees it lifeless from close by.</summary>
    const double LifelessSeconds = .42;

    const double AimSeconds = .42, PounceSeconds = .08;

    const double FlightSeconds = .3, Dazed = .7, ReturnSeconds = .4;

    /// <summary>The last blow hurls it far into the place; who has not fallen to pieces comes back.</summary>
    /// <param name="framing">ends when the camera places it anew</param>
    public async Task FlyOff(CancellationToken framing, CancellationToken token)
    {
        var before = TransformCharactor.LocalScale.X;
        Reel(true);
        if (!IsWin) GoOut(token).Forget("seems beaten");
        await Grow(before, before * Distant, FlightSeconds);
        await Frames.Delay(Dazed, token);
        if (!StagingMoves.IsBroken(Figure)) await Task.WhenAll(Grow(before * Distant, before, ReturnSeconds), ComeBack(Stance));

        Task Grow(float from, float to, double seconds) => StagingMoves.Over(seconds,
            share => TransformCharactor.LocalScale = new(new Vector2(float.Lerp(from, to, share * (2 - share))), 1), token);

        async Task ComeBack(Vector2 from)
        {
            await StagingMoves.Over(ReturnSeconds / 2, share => Stance = from + new Vector2(Staggering * share, 0), framing);
            await StagingMoves.Over(ReturnSeconds / 2, share => Stance = from + new Vector2(float.Lerp(Staggering, -Wary, share), 0), framing);
        }
    }

    /// <summary>The light in its eyes and body dies.</summary>
    async Task GoOut(CancellationToken token)
    {
        IsOut = true;
        // the last blow itself turns everybody black
        await Frames.Delay(DyingSeconds * BlackShare, token, unscaled: true);
        if (!IsOut) return;
        SetAnimation(BattleMotion.Expire + BattleMotion.Invert, false);
        await StagingMoves.Over(DyingSeconds * (1 - BlackShare), share =>
        {
            if (IsOut) Figure.Tint = Night.WithAlpha((byte)(Burnt * share));
        }, token);
    }

    /// <summary>It has outlived the last blow after all.</summary>
    public async Task TaskWake(double seconds, CancellationToken token)
    {
        IsOut = false;
        Figure.Tint = Night.WithAlpha((byte)Dim);
        await Frames.Delay(LifelessSeconds, token, unscaled: true);
        _waking.Play();
        SetAnimation(BattleMotion.Revive + BattleMotion.Invert, false);
        // its eyes come first
        await StagingMoves.Over(seconds - LifelessSeconds, share => Figure.Tint = Night.WithAlpha((byte)(Dim * (1 - share * share))), token);
        Shade(OwnShade);
    }

    /// <summary>Whoever has outlived the last blow shakes it off and draws itself up.</summary>
    public async Task TaskDefy(CancellationToken token)
    {
        _rubble.Play();
        SetAnimation(BattleMotion.Attack + BattleMotion.Invert, false);
        Figure.Player?.Speed = Slowly;
        await TaskStand(new(-Behind, 0), Woken, 0, token);
        await TaskStand(new(-Behind, 0), DrawnUp, RiseSeconds, token);
    }

    /// <summary>Then it ends the fight with a blow of its own. Done when that lands.</summary>
    public async Task TaskStrikeBack(Vector2 hero, CancellationToken token)
    {
        SetSortingOrder(OverHeroes);
        var (from, to) = (Stance, Before(Size, ClawReach));
        SetAnimation(BattleMotion.Avenge + BattleMotion.Invert, () =>
        {
            ResetSortingOrder();
            StagingMoves.Over(RiseSeconds, share => Figure.Transform.Angle = Uplifted * (1 - share), token).Forget("straightens up");
            Jeer(BattleMotion.Mock);
            TaskStand(Before(Looming, Beside) + new Vector2(0, Deeper), Looming, RiseSeconds, token).Forget("stands over the beaten one");
        });
        Figure.Player?.Speed = 1;
        await StagingMoves.Over(AimSeconds, share => Lean(from - new Vector2(DrawnBack * share, 0), Twisted * share), token);
        await StagingMoves.Over(PounceSeconds, share => Lean(Vector2.Lerp(from, to, share), float.Lerp(Twisted, Uplifted, share)), token);

        Vector2 Before(float size, float distance) => Stance with { X = (hero.X - GetOriginPosition().X - Offset.X) / size - distance };
        void Lean(Vector2 stance, float angle) => (Stance, Figure.Transform.Angle) = (stance, angle);
    }

    /// <summary>Over whom it has beaten it is hardly more than a shadow with burning eyes.</summary>
    public Task TaskTower(CancellationToken token) =>
        StagingMoves.Over(ToweringSeconds, share => Figure.Tint = Shadow.WithAlpha((byte)(Towering * share)), token);

    /// <summary>Whoever has won has no more business here.</summary>
    public async Task TaskGo(CancellationToken token)
    {
        _stare.Play();
        var dark = Figure.Tint.Alpha;
        try
        {
            await StagingMoves.Over(DarkeningSeconds, share => Figure.Tint = Shadow.WithAlpha((byte)float.Lerp(dark, Darkest, share)), token);
            _waking.Hide();
            await StagingMoves.Over(FadingSeconds, share => SetAlpha(1 - share * share), token);
        }
        finally
        {
            Shade(OwnShade);
        }
    }
}
