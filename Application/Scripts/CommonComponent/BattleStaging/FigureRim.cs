using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The light of the place along one side of a figure. It lies just behind the figure, and looks out beside it.</summary>
public sealed class FigureRim : WorldDrawn
{
    [Field] Figure _figure = null!;

    /// <summary>Towards the light, in units of the figure.</summary>
    [Field] Vector2 _shift;

    protected override void OnUpdate() => SortingOrder = _figure.SortingOrder;

    protected override void Draw(Pen pen)
    {
        // Through a fading figure one would see it.
        if (!_figure.IsActive || _figure.Color.Alpha < 255 || _figure.Player is not { } player) return;
        pen.Canvas.Save();
        pen.Enter(_figure.Transform);
        pen.Canvas.Translate(_shift.X, _shift.Y);
        player.Draw(pen.Canvas, pen.Alpha, Color);
        pen.Canvas.Restore();
    }
}
