using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaSpineEnemy : StandardBattleIngameCharaSpineBase
{
    const float Chill = .1f, AtFinish = 1.04f, GrownAtFinish = .96f;

    /// <summary>How far it ducks, leans back and gives way before the last blow.</summary>
    const float Ducking = .08f, Recoiling = 6;
    static readonly Vector2 GivingWay = new(-1.9f, .2f);
    const double CoweringSeconds = 3.6;

    static readonly Vector2 Thrown = new(-1.2f, 0);

    /// <summary>So long what it was before lies there.</summary>
    const double Remains = .85, Leaves = .2;

    /// <summary>How far it comes back into the picture, out of which a blow before the last one would bend it.</summary>
    const double StepSeconds = .08;
    const float Inwards = .1f;

    /// <summary>Where it half rises instead, so that its claw does not reach behind the hero, and how fast it goes there.</summary>
    const float Apart = -3.5f, Shifting = 20;

    /// <summary>How far and how fast it shivers then, how soon less, and what stays of it.</summary>
    const float Shiver = .22f, Shivers = 46, Calming = 3.4f, Faintest = .2f;

    /// <summary>So long it takes after a blow of the team before it begins to straighten up.</summary>
    const double Dizzy = .45;

    /// <summary>So long the light of a blow lies on its edges.</summary>
    const double LitSeconds = .6;

    [Field] StandardBattleIngameCharaSpineEffect[] _effect = null!;

    /// <summary>Of a blow that meets it, and of the hero who burns.</summary>
    [Field] FigureRim _firelight = null!;

    /// <summary>Of the place, which the hero's fire outshines.</summary>
    [Field] FigureRim _rim = null!;

    /// <summary>What is behind it is as cold as the hero is hot.</summary>
    [Field] HitEffect _chill = null!;

    /// <summary>Under its feet, with each step of the hero's strength more.</summary>
    [Field] FloorCracks _cracks = null!;

    /// <summary>Falls off it when a last blow has not beaten it.</summary>
    [Field] HitEffect _rubble = null!;

    /// <summary>Of a blow of the team.</summary>
    [Field] HitEffect _debris = null!;

    /// <summary>All that is seen of it at last when it has won.</summary>
    [Field] HitEffect _stare = null!;

    /// <summary>The light that comes back into its eyes after a last blow that has not beaten it.</summary>
    [Field] HitEffect _waking = null!;

    /// <summary>Beside its place: where it faces the last blow.</summary>
    [Field] Vector2 _finish;

    readonly Cancellation _lighting = new();

    /// <summary>It has half risen against the hero who burns before it.</summary>
    bool _isDaring;

    /// <summary>A last blow has put out its light, for good or not.</summary>
    public bool IsOut { get; private set; }

    /// <summary>Only the grown ones wear a second crown.</summary>
    bool IsGrown => Figure.Rig?.FindNode("crown") >= 0;

    /// <summary>The last blow that has met it.</summary>
    public StrikeWay Suffered { get; set; } = StrikeWay.Usual;

    /// <summary>Where its face is now, on the stage.</summary>
    public Vector2 Mask
    {
        get
        {
            var face = Figure.Player is { } enemy && enemy.Rig.FindNode("gaze") is >= 0 and var gaze ? enemy.Place(gaze) : default;
            return GetOriginPosition() + Offset + (Stance + StagingMoves.PointOf(Figure, face)) * Size;
        }
    }

    public bool IsExplosionEnd => EffectOf(EventEffectType.Explosion).IsPlayEnd;

    /// <summary>Stays hurt until it is told to recover, or wakes from the last blow.</summary>
    public void SetMotionDamage(bool isIn)
    {
        if (!isIn && IsOut) return;
        // once its eyes are open again, it stares at what has nailed it to where it stands
        StagingMoves.Frighten(Figure, !isIn && Suffered.Pins);
        Reel(isIn);
    }

    public void Jeer(string motion) => SetAnimation(motion + BattleMotion.Invert, SetInitMotion);

    void Reel(bool isIn)
    {
        if (StagingMoves.IsBroken(Figure)) return;
        if (isIn) SetAnimation(BattleMotion.DamageIn + BattleMotion.Invert, false);
        else StayDazed(SetAnimation(BattleMotion.DamageOut + BattleMotion.Invert, SetInitMotion)).Forget("recovery");
        if (Suffered.Reel != null) Cover(Suffered.Reel + (isIn ? BattleMotion.Arriving : BattleMotion.Passing) + BattleMotion.Invert);

        // when the next hero comes, it is still bent
        Task StayDazed(RigPlay recovery) => StagingMoves.Over(Dizzy, share =>
        {
            if (recovery.IsReplaced) return;
            recovery.Seek(0);
            Figure.Player?.Playing(1)?.Seek(0);
            if (share >= 1) StagingMoves.Frighten(Figure, false);
        }, Object.Token);
    }

    /// <summary>Is seen in place of the usual motion, which goes on below it until the next one begins.</summary>
    void Cover(string? motion)
    {
        if (motion != null) Figure.Player?.Play(1, motion, false, fade: Blend);
        Figure.Player?.Switch(0, motion == null);
        Figure.Player?.Switch(1, motion != null);
    }

    /// <summary>The hero's strength throws it back and breaks the floor under it; then it ducks behind its claws, or every other time dares
    /// to rise once more, however afraid.</summary>
    /// <param name="force">the colour of what it feels</param>
    public void Quail(SKColor force)
    {
        _cracks.Deepen(force);
        _isDaring = false;
        StagingMoves.Frighten(Figure, true);
        SetAnimation(BattleMotion.Quail + BattleMotion.Invert, () =>
        {
            _isDaring = _cracks.Steps % 2 == 0;
            SetAnimation((_isDaring ? BattleMotion.Dare : BattleMotion.Cower) + BattleMotion.Invert, false);
        });
    }

    /// <summary>It trembles before the drawn weapon until that strikes.</summary>
    public async Task Falter(CancellationToken token)
    {
        var start = Clock.UnscaledTime;
        try
        {
            await StagingMoves.Over(StepSeconds, share => Figure.Transform.LocalPosition = new(float.Lerp(Apart, Inwards, share), 0, 0), token);
            for (var inwards = Inwards; ; await Frames.Next(token))
            {
                inwards = float.Lerp(inwards, _isDaring ? Apart : Inwards, 1 - MathF.Exp(-Shifting * Clock.Delta));
                var time = (float)(Clock.UnscaledTime - start);
                var shiver = Faintest + (1 - Faintest) * MathF.Exp(-time * Calming);
                Figure.Transform.LocalPosition = new(inwards + Shiver * shiver * MathF.Sin(time * Shivers), 0, 0);
            }
        }
        finally
        {
            Figure.Transform.LocalPosition = default;
        }
    }

    public void PlayEffectAnimation(EventEffectType type) => EffectOf(type).PlayEffect();

    /// <summary>Whoever has lost falls to pieces, and only then is gone.</summary>
    public async Task SetHiddenTypeResult(CancellationToken token)
    {
        if (!IsWin) return;
        await StagingMoves.Shatter(TransformCharactor, Figure, Thrown, token);
        await Frames.Delay(Remains, token);
        await StagingMoves.Over(Leaves, share => SetAlpha(1 - share), token);
    }

    /// <summary>Comes forward until all of it is in the picture.</summary>
    /// <param name="fire">the colour of what burns before it</param>
    public Task TaskFaceFinish(SKColor fire, double seconds, CancellationToken token)
    {
        StagingMoves.Frighten(Figure, true);
        _lighting.TaskCancel();
        _firelight.Color = fire;
        _firelight.Object.SetActive(true);
        _rim.Object.SetActive(false);
        _chill.Play(StrokeField.NightFor(fire).Mix(SKColors.White, Chill));
        return TaskStand(_finish, IsGrown ? GrownAtFinish : AtFinish, seconds, token);
    }

    public Task TaskCower(CancellationToken token)
    {
        var from = Stance;
        return StagingMoves.Over(CoweringSeconds, share =>
        {
            var far = share * (2 - share);
            Stance = from + GivingWay * far;
            Figure.Transform.Angle = Recoiling * far;
            StagingMoves.Press(Figure, Ducking * far);
        }, token);
    }

    /// <summary>To be seen, and as large as it was before; where it stands is the camera's affair.</summary>
    public void AwaitBlow()
    {
        LookOn(0);
        LeaveFire();
        StagingMoves.Frighten(Figure, true);
        StagingMoves.Press(Figure, 0);
        SetInitMotion();
        (TransformCharactor.LocalScale, Figure.Transform.Angle) = (Vector3.One, 0);
    }

    /// <summary>On the side from which the blow has come.</summary>
    public async Task Catch(SKColor light)
    {
        _lighting.CreateCancellationTokenSource(Object.Token);
        var token = _lighting.Token;
        _firelight.Object.SetActive(true);
        await StagingMoves.Over(LitSeconds, share => _firelight.Color = light.WithAlpha((byte)(byte.MaxValue * (1 - share * share))), token);
        _firelight.Object.SetActive(false);
    }

    /// <summary>One still sees that it was struck when the blow itself has burnt out.</summary>
    public void Crumble() => _debris.Play();

    /// <param name="parent">a neighbour of the places, with which the figure moves from now on</param>
    public void SetParentTransform(Transform parent)
    {
        TransformCharactor.SetParent(parent);
        Offset = GetOriginPosition();
    }

    public void ResetEnemeySetting()
    {
        TransformCharactor.SetParent(Transform);
        (Offset, Stance, TransformCharactor.LocalScale, Figure.Transform.Angle) = (Vector2.Zero, Vector2.Zero, Vector3.One, 0);
        ResetSortingOrder();
    }

    public override void StangingSkip(bool isFinish)
    {
        StagingMoves.Frighten(Figure, false);
        StagingMoves.Press(Figure, 0);
        IsOut = false;
        Shade(OwnShade);
        _waking.Hide();
        _rubble.Hide();
        _debris.Hide();
        LeaveFire();
        Figure.Player?.Speed = 1;
        Object.SetActive(!(isFinish && IsWin));
        foreach (var effect in _effect) effect.Hide();
        SetInitMotion();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Figure.Started += _ => Cover(null);
    }

    protected override void SetInitMotion() => SetAnimation(BattleMotion.Idle + BattleMotion.Invert, true);

    /// <summary>The hero no longer burns before it, and the floor is whole.</summary>
    void LeaveFire()
    {
        _lighting.TaskCancel();
        _firelight.Object.SetActive(false);
        _rim.Object.SetActive(true);
        _chill.Hide();
        _cracks.Mend();
        _isDaring = false;
    }

    Task TaskStand(Vector2 stance, float size, double seconds, CancellationToken token)
    {
        var (from, before) = (Stance, TransformCharactor.LocalScale.X);
        return StagingMoves.Over(seconds, share =>
        {
            Stance = Vector2.Lerp(from, stance, share);
            TransformCharactor.LocalScale = new(new Vector2(float.Lerp(before, size, share)), 1);
        }, token);
    }

    StandardBattleIngameCharaSpineEffect EffectOf(EventEffectType type) => _effect.First(effect => effect.EffectType == type);
}
