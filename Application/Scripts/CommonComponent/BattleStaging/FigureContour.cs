using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>A dark line round a small figure, as thick as those with which the enemies are drawn.</summary>
public sealed class FigureContour : WorldDrawn
{
    static readonly Vector2[] _sides = [new(.87f, .5f), new(-.87f, .5f), new(0, -1)];

    /// <summary>Below the sole lies the figure's own shadow, which needs none.</summary>
    static readonly RigFade _sole = new(-1.1f, -.5f);

    [Field] Figure _figure = null!;

    /// <summary>In units of the figure.</summary>
    [Field] float _width;

    protected override void OnUpdate() => SortingOrder = _figure.SortingOrder;

    protected override void Draw(Pen pen)
    {
        // Through a fading figure one would see it, and whoever has just changed places would be covered by it.
        if (!_figure.IsActive || _figure.Color.Alpha < 255 || SortingOrder != _figure.SortingOrder || _figure.Extent is not { } extent) return;
        extent.Inflate(_width, _width);
        pen.Enter(_figure.Transform);
        pen.DrawCoarsely(extent, () =>
        {
            foreach (var side in _sides)
            {
                pen.Enter(_figure.Transform);
                pen.Canvas.Translate(side.X * _width, side.Y * _width);
                _figure.DrawAgain(pen, pen.Alpha, Color, _sole);
            }
        });
    }
}
