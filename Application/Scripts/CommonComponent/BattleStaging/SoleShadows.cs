using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Dark and tight under each foot, where the sole keeps all light away; whoever leaps has none.</summary>
public sealed class SoleShadows : WorldDrawn
{
    const int BelowFighters = -1;

    /// <summary>From the joint of the foot to the sole, and how high that is when nothing of the shadow is left, in units of the figure.</summary>
    const float Sole = .5f, Highest = 1.2f;

    static readonly Vector2 _size = new(.95f, .24f);

    static readonly string[] _feet = ["footL", "footR"];

    static readonly SKShader _soft = SKShader.CreateRadialGradient(default, 1, [SKColors.White, SKColors.White, SKColors.White.WithAlpha(0)], [0, .55f, 1],
        SKShaderTileMode.Clamp);

    [Field] Figure _figure = null!;

    protected override void OnCreated() => SortingOrder = BelowFighters;

    protected override void Draw(Pen pen)
    {
        if (!_figure.IsActive || _figure.Color.Alpha == 0 || _figure.Player is not { } player) return;
        using var dark = SKColorFilter.CreateBlendMode(Color.WithAlpha(255), SKBlendMode.SrcIn);
        pen.Enter(_figure.Transform);
        foreach (var foot in _feet)
        {
            if (player.Rig.FindNode(foot) is not (>= 0 and var node)) continue;
            var at = player.Place(node) + new Vector2(0, Sole);
            var nearness = Math.Clamp(1 + at.Y / Highest, 0, 1);
            var paint = pen.Fresh(Color.WithAlpha((byte)(Color.Alpha * nearness * _figure.Color.Alpha / 255)));
            (paint.Shader, paint.ColorFilter) = (_soft, dark);
            pen.Canvas.Save();
            pen.Canvas.Translate(at.X, at.Y);
            pen.Canvas.Scale(_size.X, _size.Y);
            pen.Canvas.DrawCircle(0, 0, 1, paint);
            pen.Canvas.Restore();
        }
    }
}
