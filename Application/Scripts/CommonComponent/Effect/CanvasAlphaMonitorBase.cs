using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent;

/// <summary>Lets things that stand in no canvas fade with a canvas group. They are unseen until there is a group.</summary>
public abstract class CanvasAlphaMonitorBase : Component
{
    [Field(Optional = true)] CanvasGroup? _canvasGroup;

    /// <summary>As it was last applied.</summary>
    public float Alpha { get; private set; }

    public void SetCanvasGrous(CanvasGroup? canvasGroup) => _canvasGroup = canvasGroup;
    public float GetAlpha() => _canvasGroup?.Alpha ?? 0;

    public virtual void SetAlpha(float alpha) => Alpha = alpha;

    protected void Fade(Drawn drawn) => drawn.Color = drawn.Color.WithAlpha((byte)MathF.Round(Math.Clamp(Alpha, 0, 1) * 255));

    protected override void OnCreated()
    {
        // Not the update hook: this object may be one of those that are hidden at 0.
        Frames.Each(FramePhase.LateUpdate, () =>
        {
            if (Alpha != GetAlpha()) SetAlpha(GetAlpha());
        }, Object.Token);
        SetAlpha(0);
    }
}
