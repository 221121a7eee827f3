using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Live2D;

/// <summary>The rim of a stone that has come alive: it moves with the facets.</summary>
public sealed class LivingStoneRim : WorldDrawn
{
    const string Stone = "stone";
    const float MarkDistance = 100;

    /// <summary>The stone of a still picture leans by so many degrees.</summary>
    const float Lean = 3;

    static readonly SKRect Picture = SKRect.Create(-268, -375, 536, 750);

    Figure _figure = null!;
    Vector2 _rest;
    int _stone, _mark;

    protected override void OnCreated()
    {
        _figure = Object.GetComponent<Figure>()!;
        var rig = _figure.Rig!;
        (_stone, _mark) = (rig.FindNode(Stone), rig.Nodes.Count);
        var pivot = rig.Nodes[_stone].Pivot;
        _rest = (pivot - rig.Origin) * rig.Scale;
        // How the stone lies is told by a second place on it.
        _figure.Enabled = false;
        _figure.Rig = rig with { Nodes = [.. rig.Nodes, new("mark", _stone, pivot + new Vector2(MarkDistance, 0))] };
        _figure.Enabled = true;
    }

    protected override void Draw(Pen pen)
    {
        var (player, canvas) = (_figure.Player!, pen.Canvas);
        var middle = player.Place(_stone);
        var across = (player.Place(_mark) - middle) / (MarkDistance * player.Rig.Scale);
        canvas.Save();
        canvas.Concat(new SKMatrix(across.X, -across.Y, middle.X, across.Y, across.X, middle.Y, 0, 0, 1));
        canvas.RotateDegrees(Lean);
        canvas.Translate(-_rest.X, -_rest.Y);
        // A surface is painted as fine as its place is seen, and there the model stands much smaller than its own measures.
        var size = new Vector2(Transform.WorldMatrix.M11, Transform.WorldMatrix.M12).Length();
        canvas.Scale(1 / size);
        StoneRim.Surface.Draw(pen, SKRect.Create(Picture.Left * size, Picture.Top * size, Picture.Width * size, Picture.Height * size), Color);
        canvas.Restore();
    }
}
