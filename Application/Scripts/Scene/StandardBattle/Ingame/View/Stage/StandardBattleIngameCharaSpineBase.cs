using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A small figure at its place on the stage. It moves by a node of its own, below which the template mirrors it.</summary>
public abstract class StandardBattleIngameCharaSpineBase : Component, IStandardBattleIngameViewInitialize, IStandardBattleIngameSkip
{
    protected const float Blend = .08f;

    /// <summary>How fast whoever only looks on leaves the picture, in whose edge it would be cut off.</summary>
    const float Leaving = 30;

    /// <summary>Darker than any place, or they would look as if one saw it through them.</summary>
    protected static readonly SKColor Night = new(0x08, 0x04, 0x18);

    [Field] CharaPosition _position;
    [Field] Figure _skeletonAnimation = null!;
    [Field] Transform _transformCharactor = null!, _stance = null!;
    [Field] int _defaultSortOrder;

    /// <summary>The nearer, the larger.</summary>
    [Field] float _growth = 1;

    /// <summary>Whoever stands farther off is always a little in the dark.</summary>
    [Field] float _shade;

    float _alpha = 1, _sceneAlpha, _presence = 1;
    double _looksOnFrom, _looksOnUntil;

    public enum EventMotionType { None, Damage }
    public enum EventEffectType { None, Hit01, Explosion }

    public CharaPosition Position => _position;
    public Figure Figure => _skeletonAnimation;

    /// <summary>Away from its place.</summary>
    public Vector2 Offset
    {
        get => StagingMoves.PoseOf(_transformCharactor).Position;
        protected set => _transformCharactor.LocalPosition = new(value, 0);
    }

    /// <summary>How far it stands aside for the picture, in addition to where it goes by itself.</summary>
    public Vector2 Stance
    {
        get => StagingMoves.PoseOf(_stance).Position;
        set => _stance.LocalPosition = new(value, 0);
    }

    /// <summary>Beside its usual one.</summary>
    public float Size => _transformCharactor.LocalScale.X;

    protected float Growth => _growth;
    protected float OwnShade => _shade;
    protected int DefaultSortOrder => _defaultSortOrder;
    protected Transform TransformCharactor => _transformCharactor;
    protected bool IsWin { get; private set; }

    /// <summary>Its place, among those of the others.</summary>
    public Vector2 GetOriginPosition() => StagingMoves.PoseOf(Transform).Position;

    public virtual Task TaskInitialize(CancellationToken token)
    {
        SetAlpha(1);
        return Task.CompletedTask;
    }

    public virtual void StangingSkip(bool isFinish) { }

    /// <summary>Without a figure its place stays empty.</summary>
    public void SetSkeletonDataAsset(Rig? skeletonData)
    {
        Object.SetActive(skeletonData != null);
        _skeletonAnimation.Rig = skeletonData;
        ResetSortingOrder();
        if (skeletonData != null) SetInitMotion();
    }

    public void PreparePicture() => _skeletonAnimation.PreparePicture();
    public void SetSortingOrder(int order) => _skeletonAnimation.SortingOrder = order;
    public void ResetSortingOrder() => SetSortingOrder(_defaultSortOrder);
    public void SetWinOrLose(bool isWin) => IsWin = isWin;
    public void SetAlpha(float alpha) => Fade(alpha, _sceneAlpha);
    public void SetSceneAlpha(float alpha) => Fade(_alpha, alpha);

    /// <summary>While others act, it is not seen. Without any time it is there again at once.</summary>
    /// <param name="after">so long it still fills the stage, until whoever acts has come</param>
    public virtual void LookOn(double seconds, double after = 0)
    {
        (_looksOnFrom, _looksOnUntil) = (Clock.UnscaledTime + after, Clock.UnscaledTime + seconds);
        if (seconds > 0) return;
        _presence = 1;
        Fade(_alpha, _sceneAlpha);
    }

    /// <summary>It goes on moving unseen.</summary>
    public void SetHidden(bool isHidden) => SetAlpha(isHidden ? 0 : 1);

    protected override void OnCreated()
    {
        _skeletonAnimation.Transform.LocalScale *= new Vector3(_growth, _growth, 1);
        Shade(_shade);
    }

    protected void Shade(float share) => _skeletonAnimation.Tint = Night.WithAlpha((byte)(255 * share));

    protected override void OnUpdate()
    {
        var presence = Clock.UnscaledTime >= _looksOnFrom && Clock.UnscaledTime < _looksOnUntil ? 0 : 1;
        if (presence == _presence) return;
        _presence += Math.Clamp(presence - _presence, -Leaving * Clock.Delta, Leaving * Clock.Delta);
        Fade(_alpha, _sceneAlpha);
    }

    protected abstract void SetInitMotion();

    /// <returns>where the middle of the body is, from left to right; none for a figure without one</returns>
    protected Func<float>? GetCenterBone() => _skeletonAnimation.Player is { } figure && figure.Rig.FindNode("center") is >= 0 and var bone
        ? () => figure.Place(bone).X * _skeletonAnimation.Transform.LocalScale.X
        : null;

    /// <summary>Where the weapon is held now, a little beyond the wrist; none for a figure without hands.</summary>
    protected Vector2? GetGrip()
    {
        const float beyond = .4f;
        if (_skeletonAnimation.Player is not { } figure || figure.Rig.FindNode("handR") is not (>= 0 and var hand)) return null;
        var (wrist, elbow) = (figure.Place(hand), figure.Place(figure.Rig.FindNode("elbowR")));
        var size = _skeletonAnimation.Transform.LocalScale;
        // A figure counts its heights downwards.
        return (wrist + (wrist - elbow) * beyond) * new Vector2(size.X, -size.Y);
    }

    protected RigPlay SetAnimation(string key, bool isLoop) => _skeletonAnimation.Play(key, isLoop, fade: Blend)!;

    /// <summary>Once, and its events are answered.</summary>
    protected RigPlay SetAnimation(string key, Action? callbackComplete = null)
    {
        var play = SetAnimation(key, false);
        play.Completed += _ => callbackComplete?.Invoke();
        play.Passed += (_, passed) => EventAction(AttackCue.Of(passed.Name));
        return play;
    }

    protected static Task Played(RigPlay play, CancellationToken token) => Frames.Until(() => play.Progress >= 1 || play.IsReplaced, token);

    protected virtual void EventActionEffect(EventEffectType type) { }

    /// <summary>A blow before the battle, which only shows what it will be like.</summary>
    protected virtual void EventActionTrial() { }

    protected virtual void EventActionMotion(EventMotionType type, bool isIn) { }
    protected virtual void EventActionCamera(bool isZoomIn) { }

    /// <summary>A sound from the figure's own sheet.</summary>
    protected virtual void PlaySound03(AttackCue cue) { }

    void EventAction(AttackCue cue)
    {
        switch (cue.Asks)
        {
            case AttackCue.Kind.Sound when cue.Sound.StartsWith("Sound01_"): SoundManager.PlaySe01Common(cue.Sound); break;
            case AttackCue.Kind.Sound: PlaySound03(cue); break;
            case AttackCue.Kind.Hit01: EventActionEffect(EventEffectType.Hit01); break;
            case AttackCue.Kind.Explosion: EventActionEffect(EventEffectType.Explosion); break;
            case AttackCue.Kind.Trial: EventActionTrial(); break;
            case AttackCue.Kind.DamageIn or AttackCue.Kind.DamageOut: EventActionMotion(EventMotionType.Damage, cue.Asks == AttackCue.Kind.DamageIn); break;
            case AttackCue.Kind.ZoomIn or AttackCue.Kind.ZoomOut: EventActionCamera(cue.Asks == AttackCue.Kind.ZoomIn); break;
        }
    }

    void Fade(float alpha, float sceneAlpha)
    {
        (_alpha, _sceneAlpha) = (alpha, sceneAlpha);
        _skeletonAnimation.Color = SKColors.White.WithAlpha((byte)MathF.Round(255 * Math.Clamp(alpha * sceneAlpha * _presence, 0, 1)));
    }
}
