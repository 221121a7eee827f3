using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>A dark line round a small figure, as thick as those with which the enemies are drawn.</summary>
public sealed class FigureContour : WorldDrawn
{
    static readonly Vector2[] _sides = [new(.87f, .5f), new(-.87f, .5f), new(0, -1)];

    /// <summary>Below the sole lies the figure's own shadow, which needs none.</summary>
    static readonly RigFade _sole = new(-.75f, -.5f);

    [Field] Figure _figure = null!;

    /// <summary>In units of the figure.</summary>
    [Field] float _width;

    /// <summary>The line round this one that parts a burning figure from its flames: in one picture, both take little more than one.</summary>
    [Field] SKColor _edge;
    [Field] float _edgeWidth;

    public bool HasEdge { get; set; }

    protected override void OnUpdate() => SortingOrder = _figure.SortingOrder;

    protected override void Draw(Pen pen)
    {
        // Through a fading figure one would see it, and whoever has just changed places would be covered by it.
        if (!_figure.IsActive || _figure.Color.Alpha < 255 || SortingOrder != _figure.SortingOrder || _figure.Extent is not { } extent) return;
        // two black shapes would melt into one
        var colour = HasEdge && _figure.Tint == SKColors.Black ? _edge : Color;
        var reach = HasEdge ? _edgeWidth : _width;
        extent.Inflate(reach, reach);
        pen.Enter(_figure.Transform);
        pen.DrawCoarsely(extent, () =>
        {
            pen.Enter(_figure.Transform);
            pen.DrawCopies(_figure.Extent!.Value, () =>
            {
                pen.Enter(_figure.Transform);
                _figure.DrawAgain(pen, pen.Alpha, SKColors.White, _sole);
            }, HasEdge ? [.. Line(_edgeWidth, _edge), .. Line(_width, colour)] : [.. Line(_width, colour)]);
        });
    }

    static IEnumerable<PenCopy> Line(float width, SKColor color) => _sides.Select(side => new PenCopy(side * width, Color: color));
}
