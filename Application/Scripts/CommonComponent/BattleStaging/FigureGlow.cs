using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>A strong light from one side: it lies on the body along that whole side, with one clear edge.</summary>
public sealed class FigureGlow : WorldDrawn
{
    [Field] Figure _figure = null!;

    /// <summary>Towards the light, as far as it reaches into the body, in units of the figure.</summary>
    [Field] Vector2 _shift;

    protected override void OnUpdate() => SortingOrder = _figure.SortingOrder;

    protected override void Draw(Pen pen)
    {
        if (!_figure.IsActive || _figure.Color.Alpha < 255 || _figure.Extent is not { } extent) return;
        using var light = new SKPaint { Color = SKColors.White.WithAlpha(Color.Alpha), BlendMode = SKBlendMode.Plus };
        pen.Enter(_figure.Transform);
        pen.DrawCoarsely(extent, () =>
        {
            pen.Enter(_figure.Transform);
            pen.DrawCopies(extent, () =>
            {
                pen.Enter(_figure.Transform);
                _figure.DrawAgain(pen, pen.Alpha, Color.WithAlpha(255));
            }, new(default), new(-_shift, SKBlendMode.DstOut));
        }, light);
    }
}
