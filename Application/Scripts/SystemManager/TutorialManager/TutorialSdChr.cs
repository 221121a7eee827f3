using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;

namespace Pelso.SystemManager;

/// <summary>The guide's picture and speech balloon.</summary>
public sealed class TutorialSdChr : Component
{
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
