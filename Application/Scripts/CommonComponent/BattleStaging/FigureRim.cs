using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// The light of the place along one side of a figure: it lies just behind the figure, and looks out beside it. Or else the shadow that it throws
/// on the floor, or its reflection there.
/// </summary>
public sealed class FigureRim : WorldDrawn
{
    const int BelowFighters = -1;

    /// <summary>A reflection ends at the knee. Light is full on hair and shoulders and gone at the sole, below which lies the figure's own shadow.</summary>
    static readonly RigFade _knee = new(0, -2), _sole = new(-3.4f, -.5f);

    [Field] Figure _figure = null!;

    /// <summary>Towards the light, or down to where the soles stand, in units of the figure.</summary>
    [Field] Vector2 _shift;

    /// <summary>For what lies on the floor: how far it leans aside, and how long it is, as shares of the figure's height.</summary>
    [Field] Vector2 _fall;

    /// <summary>How much of its own colours is covered; a reflection keeps some.</summary>
    [Field] float _cover = 1;

    protected override void OnUpdate() => SortingOrder = _fall == default ? _figure.SortingOrder : BelowFighters;

    protected override void Draw(Pen pen)
    {
        // Through a fading figure one would see it.
        if (!_figure.IsActive || _figure.Color.Alpha < 255) return;
        // Whoever has just changed places would be covered by it.
        if (_fall == default && SortingOrder != _figure.SortingOrder) return;
        // In the air it has no reflection.
        if (_cover < 1 && _figure.Transform.Angle != 0) return;
        pen.Canvas.Save();
        pen.Enter(_figure.Transform);
        pen.Canvas.Translate(_shift.X, _shift.Y);
        if (_fall != default) pen.Canvas.Concat(new SKMatrix(1, _fall.X, 0, 0, -_fall.Y, 0, 0, 0, 1));
        _figure.DrawAgain(pen, pen.Alpha * Color.Alpha / 255f, Color.WithAlpha((byte)(255 * _cover)), _fall == default ? _sole : _cover < 1 ? _knee : null);
        pen.Canvas.Restore();
    }
}
