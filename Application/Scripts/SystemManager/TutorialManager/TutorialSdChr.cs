/*
 * Shows the guide with her balloon and moves them to a place that suits the lit things. FindPlace
 * measures picture and balloon together and stores the offset found; OnLateUpdate then glides
 * there, unless she is entering and jumps. Two animators carry the entrances and exits of picture
 * and balloon, and their states also tell what is shown.
 */
using System.Numerics;
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;

namespace Pelso.SystemManager;

/// <summary>The guide's picture and speech balloon.</summary>
public sealed class TutorialSdChr : Component
{
    /// <summary>Seconds in which she steps aside.</summary>
    const float StepTime = .12f;

    [Field] OskorRawImage _rawImage = null!;
    [Field] Text _text = null!;
    [Field] Animator _animator = null!;
    [Field] Animator _animatorBalloon = null!;
    [Field] SceneObject _tapMark = null!;

    /// <summary>
    /// _place is her offset from the anchor she hangs under; _speed is the spring's memory between
    /// frames.
    /// </summary>
    Vector2 _place, _speed;

    /// <summary>
    /// True from the start of the exit, not only after its end.
    /// </summary>
    public bool HasLeft => _animator.GetState().Is("Out");

    public void SetRenderTexture(RenderTexture renderTexture) => _rawImage.RenderTexture = renderTexture;
    public void SetText(string text) => _text.Value = text;

    /// <summary>Tells a line that any tap ends from one that waits for a button.</summary>
    public void ShowTapMark(bool isShown) => _tapMark.SetActive(isShown);

    /// <summary>Looks for the best place for her and for what she says, and goes there.</summary>
    /// <param name="lit">what the holes of the filter show</param>
    /// <returns>all that is lit</returns>
    public List<RectTransform> FindPlace(IEnumerable<RectTransform> lit, bool isEntering)
    {
        // Layout runs first, so that the areas below fit a text just set.
        LayoutQueue.Run();
        var anchor = Transform.Parent!;
        var screen = (RectTransform)anchor.Parent!;
        var home = screen.ToLocal(anchor.ToWorld(default));
        var (portrait, balloon) = (Around(_animator), Around(_animatorBalloon));
        // The box round both: 0 to 100 and 80 to 300 give 0 to 300.
        var (min, max) = (Vector2.Min(portrait.Min, balloon.Min), Vector2.Max(portrait.Max, balloon.Max));
        var places = new GuidePlace(screen, screen.Parent!, lit);
        // GuidePlace deals in the box's Min corner on the screen, so home and min come off again:
        // corner 130, home 100 and min -20 give an offset of 50.
        _place = places.Find(max - min, home + min, isEntering ? null : home + _place + min) - home - min;
        if (isEntering) Rect.AnchoredPosition = _place;
        return places.LitThings;

        static Area Around(Animator part)
        {
            var rect = part.Object.Rect;
            return rect.Area with { Min = rect.Area.Min + new Vector2(rect.LocalPosition.X, rect.LocalPosition.Y) };
        }
    }

    public void SetInvert()
    {
        var scale = _rawImage.Transform.LocalScale;
        _rawImage.Transform.LocalScale = scale with { X = -scale.X };
    }

    public Task PlaySDChrAnimation(string key, CancellationToken cancellationToken) => PlayAnimation(_animator, key, cancellationToken);
    public Task PlaySerifAnimation(string key, CancellationToken cancellationToken) => PlayAnimation(_animatorBalloon, key, cancellationToken);

    protected override void OnLateUpdate()
    {
        var at = Rect.AnchoredPosition;
        if (at == _place) return;
        // Within about .45 units she is set down exactly and the speed cleared, so the test above
        // ends the movement.
        if (Vector2.DistanceSquared(at, _place) < .2f) (Rect.AnchoredPosition, _speed) = (_place, default);
        else Rect.AnchoredPosition = new(Spring.Damp(at.X, _place.X, ref _speed.X, StepTime, Clock.Delta),
            Spring.Damp(at.Y, _place.Y, ref _speed.Y, StepTime, Clock.Delta));
    }

    /// <summary>What is shown already is not played again.</summary>
    static async Task PlayAnimation(Animator animator, string key, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (animator.Object.IsActive && animator.GetState().Is(key)) return;
        animator.Object.SetActive(true);
        animator.Play(key);
        // A frame passes first, so that the loop does not read the former state, whose Time may be
        // past 1 already.
        await Frames.Next(cancellationToken);
        await Frames.While(() => animator.GetState().Time < 1, cancellationToken);
    }
}
