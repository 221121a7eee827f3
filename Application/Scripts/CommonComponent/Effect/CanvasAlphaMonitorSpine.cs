/*
 * Hands the canvas group's alpha on to figures, which stay active even at 0.
 */
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent;

public sealed class CanvasAlphaMonitorSpine : CanvasAlphaMonitorBase
{
    [Field] Figure[] _skeletons = null!;

    public override void SetAlpha(float alpha)
    {
        base.SetAlpha(alpha);
        foreach (var figure in _skeletons) Fade(figure);
    }
}
