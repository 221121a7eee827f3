using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Live2D;

namespace Pelso.SystemManager;

/// <summary>The guide's picture and speech balloon.</summary>
public sealed class TutorialSdChr : Component
{
    /// <summary>Under a chin, and on either side of her in her picture.</summary>
    const float FaceGap = 12, FigureMargin = 90;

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

    /// <summary>Comes in so low that neither she nor what she says covers a hero's face.</summary>
    public void KeepFacesFree()
    {
        Object.Rect.AnchoredPosition = default;
        Object.Rect.AnchoredPosition = new(0, -Math.Max(Excess(_animatorBalloon.Object.Rect, 0), Excess(_animator.Object.Rect, FigureMargin)));
    }

    /// <summary>How far the upper edge stands above the lowest face that the rectangle covers.</summary>
    static float Excess(RectTransform part, float margin)
    {
        var (min, max) = (part.ToWorld(part.Area.Min), part.ToWorld(part.Area.Max));
        return FilmController.Faces
            .Where(face => face.Min.X < max.X - margin && face.Max.X > min.X + margin && face.Min.Y < max.Y && face.Max.Y > min.Y)
            .Select(face => max.Y - face.Min.Y + FaceGap).DefaultIfEmpty().Max();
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
