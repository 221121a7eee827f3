using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Live2D;

namespace Pelso.SystemManager;

/// <summary>The guide's picture and speech balloon.</summary>
public sealed class TutorialSdChr : Component
{
    const float FaceGap = 12;

    [Field] OskorRawImage _rawImage = null!;
    [Field] Text _text = null!;
    [Field] Animator _animator = null!;
    [Field] Animator _animatorBalloon = null!;
    [Field] SceneObject _tapMark = null!;

    public bool HasLeft => _animator.GetState().Is("Out");

    public void SetRenderTexture(RenderTexture renderTexture) => _rawImage.RenderTexture = renderTexture;
    public void SetText(string text) => _text.Value = text;

    /// <summary>Tells a line that any tap ends from one that waits for a button.</summary>
    public void ShowTapMark(bool isShown) => _tapMark.SetActive(isShown);

    /// <summary>Comes in so low that what she says covers no hero's face.</summary>
    public void KeepFacesFree()
    {
        Object.Rect.AnchoredPosition = default;
        var paper = _animatorBalloon.Object.Rect;
        var (min, max) = (paper.ToWorld(paper.Area.Min), paper.ToWorld(paper.Area.Max));
        var above = Live2dController.Faces.Where(face => face.Min.X < max.X && face.Max.X > min.X && face.Min.Y < max.Y && face.Max.Y > min.Y).ToList();
        if (above.Count > 0) Object.Rect.AnchoredPosition = new(0, above.Min(static face => face.Min.Y) - FaceGap - max.Y);
    }

    public void SetInvert()
    {
        var scale = _rawImage.Transform.LocalScale;
        _rawImage.Transform.LocalScale = scale with { X = -scale.X };
    }

    public Task PlaySDChrAnimation(string key, CancellationToken cancellationToken) => PlayAnimation(_animator, key, cancellationToken);
    public Task PlaySerifAnimation(string key, CancellationToken cancellationToken) => PlayAnimation(_animatorBalloon, key, cancellationToken);

    /// <summary>What is shown already is not played again.</summary>
    static async Task PlayAnimation(Animator animator, string key, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (animator.Object.IsActive && animator.GetState().Is(key)) return;
        animator.Object.SetActive(true);
        animator.Play(key);
        await Frames.Next(cancellationToken);
        await Frames.While(() => animator.GetState().Time < 1, cancellationToken);
    }
}
