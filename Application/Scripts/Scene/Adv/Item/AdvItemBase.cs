/*
 * Gives commands one way to handle display objects: states through AdvAnimator, fades through
 * AdvFade, motion through AdvTweenPlayer, and the rest through Transform. In, On, Out, InOut and
 * Off all lead to the virtual Play, so a subclass that overrides it changes them too. Init records
 * the template's scale and rotation, to which the Reset methods return, so it has to run before
 * anything alters them. The pose getters and AdvItemState together let a command be undone.
 */
using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>Whatever a script can show or move. What needs a part that the object lacks has finished at once.</summary>
public abstract class AdvItemBase : Component
{
    [Field(Optional = true)] protected AdvFade? advFade;
    [Field(Optional = true)] protected AdvAnimator? advAnimator;
    /// <summary>
    /// Null until the first Tween, so objects that never move carry no such component.
    /// </summary>
    protected AdvTweenPlayer? advTweenPlayer;
    protected Vector3 prefabScaleOrigin = Vector3.One, prefabRotationOrigin;
    protected float positionZOrigin;

    /// <summary>
    /// ActiveSelf is the object's own switch, which undo saves and restores; ActiveInHierarchy
    /// reads IsActive, which AdvAnimator checks before it plays.
    /// </summary>
    public virtual bool ActiveSelf => Object.ActiveSelf;
    public virtual bool ActiveInHierarchy => Object.IsActive;

    /// <summary>
    /// Until this has run, the origins are scale one and no rotation, and the Reset methods would
    /// apply those. A second call after a scale change would make the changed scale the new origin.
    /// </summary>
    public virtual void Init() => (prefabScaleOrigin, prefabRotationOrigin) = (Transform.LocalScale, Transform.LocalAngles);

    public virtual void SetActive(bool enable) => Object.SetActive(enable);

    public virtual void ResetImageColor() { }

    public virtual void ResetImageColorAlpha() { }

    public virtual void SetImageColor(SKColor color) { }

    public virtual void In(Action? finishCallback = null, Action? updateCallback = null) => Play("In", finishCallback, updateCallback);

    public virtual void On(Action? finishCallback = null, Action? updateCallback = null) => Play("On", finishCallback, updateCallback);

    public virtual void Out(Action? finishCallback = null, Action? updateCallback = null) => Play("Out", finishCallback, updateCallback);

    public virtual void InOut(Action? finishCallback = null, Action? updateCallback = null) => Play("InOut", finishCallback, updateCallback);

    public virtual void Off(Action? finishCallback = null, Action? updateCallback = null) => Play("Off", finishCallback, updateCallback);

    /// <summary>
    /// The callback comes at once without an animator, and also when AdvAnimator refuses the state
    /// because it is inactive or somebody still waits for another one. A waiting script is
    /// therefore not held up by a state that cannot play.
    /// </summary>
    public virtual void Play(string animeName, Action? finishCallback = null, Action? updateCallback = null, int loopCount = 0)
    {
        if (advAnimator == null) finishCallback?.Invoke();
        else advAnimator.Play(animeName, finishCallback, updateCallback, loopCount);
    }

    /// <param name="time">1 is the last pose</param>
    public virtual void Play(string animeName, float time) => advAnimator?.Play(animeName, time);

    /// <summary>
    /// Whoever waits for the state is not told, because AdvAnimator.Stop drops the callbacks.
    /// </summary>
    public virtual void Stop() => advAnimator?.Stop();

    public virtual void FadeIn(float fadeTime, Action? finishCallback = null)
    {
        if (advFade == null) finishCallback?.Invoke();
        else advFade.FadeIn(fadeTime, finishCallback);
    }

    public virtual void FadeOut(float fadeTime, Action? finishCallback = null)
    {
        if (advFade == null) finishCallback?.Invoke();
        else advFade.FadeOut(fadeTime, finishCallback);
    }

    /// <summary>
    /// Drops the fade's callback as well, so a caller that waits for it has to go on by itself.
    /// </summary>
    public virtual void FadeStop() => advFade?.FadeStop();

    public virtual void Tween(string type, string arg, string easeType, Action? finishCallBack)
    {
        // One player is made on first use and serves later tweens too. Init gives it the new data
        // before Play starts it.
        advTweenPlayer ??= TweenedObject.Add<AdvTweenPlayer>();
        advTweenPlayer.Init(new AdvTweenData(type, arg, easeType), finishCallBack);
        advTweenPlayer.Play();
    }

    public virtual void TweenEnd() => advTweenPlayer?.ForceEndTween();

    public virtual bool IsTweenPlaying() => advTweenPlayer?.IsPlaying == true;

    /// <summary>During a tween, where that will leave it; so too scale and rotation.</summary>
    public virtual Vector3 GetPosition() => IsTweenPlaying() ? advTweenPlayer!.afterTransform.Position : Transform.LocalPosition;

    /// <summary>
    /// Reading the target instead of the scale of the moment keeps a command that follows a running
    /// tween from saving or building on a half-way value.
    /// </summary>
    public virtual Vector3 GetScale() => IsTweenPlaying() ? advTweenPlayer!.afterTransform.Scale : Transform.LocalScale;

    /// <summary>Degrees about the three axes.</summary>
    public virtual Vector3 GetRotation() => IsTweenPlaying() ? advTweenPlayer!.afterTransform.Angles : Transform.LocalAngles;

    public virtual void SetPosition(Vector3 position) => Transform.LocalPosition = position;

    /// <summary>
    /// Only stores the depth and does not move the object; PlaceAt calls it next to SetPosition.
    /// </summary>
    public virtual void SavePositionZ(float z) => positionZOrigin = z;

    public virtual void SetScale(Vector3 scale) => Transform.LocalScale = scale;

    public virtual void SetRotation(Vector3 angles) => Transform.LocalAngles = angles;

    public virtual void ResetScale() => SetScale(prefabScaleOrigin);

    public virtual void ResetRotation() => SetRotation(prefabRotationOrigin);

    /// <summary>Scripts may name a pivot, but every display object turns about the middle that its template gives it.</summary>
    public virtual Vector2 GetPivot() => default;

    public virtual void SetPivot(Vector2 pivot) { }

    public virtual void ResetPivot() { }

    public virtual Vector2 PositionToPivot(float addPositionY) => default;

    /// <summary>The story has ended.</summary>
    public virtual void AdvEndProcess() => Object.SetActive(false);

    public RectTransform? GetRectTransform() => Transform as RectTransform;

    public Transform? GetParent() => Transform.Parent;

    public void SetParent(Transform? parent) => Transform.SetParent(parent);

    public int GetSiblingIndex() => Transform.SiblingIndex;

    public void SetSiblingIndex(int index) => Transform.SetSiblingIndex(index);

    public void SetAsLastSibling() => Transform.SetAsLastSibling();

    /// <summary>What tweens move.</summary>
    protected virtual SceneObject TweenedObject => Object;
}
