using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The soft dark on the floor below a figure, which becomes smaller and fainter as the figure leaps.</summary>
public sealed class FloorShadow : WorldDrawn
{
    const int BelowFighters = -1;

    /// <summary>At which nothing of it is left, in units of the stage.</summary>
    const float Highest = 6;

    const float Flatness = .2f;

    static readonly SKShader _soft = SKShader.CreateRadialGradient(default, 1, [SKColors.White, SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(0)],
        [0, .5f, 1], SKShaderTileMode.Clamp);

    [Field] Figure _figure = null!;

    /// <summary>Half of it, in units of the figure.</summary>
    [Field] float _width;

    protected override void OnCreated() => SortingOrder = BelowFighters;

    protected override void Draw(Pen pen)
    {
        if (!_figure.IsActive || _figure.Color.Alpha == 0) return;
        var (place, scale) = (_figure.Transform.LocalPosition, _figure.Transform.LocalScale);
        var nearness = Math.Clamp(1 - place.Y / Highest, 0, 1);
        var width = _width * scale.Y * (.5f + .5f * nearness);
        var paint = pen.Fresh(Color.WithAlpha((byte)(Color.Alpha * nearness * _figure.Color.Alpha / 255)));
        using var dark = SKColorFilter.CreateBlendMode(Color.WithAlpha(255), SKBlendMode.SrcIn);
        (paint.Shader, paint.ColorFilter) = (_soft, dark);
        pen.Canvas.Translate(place.X, 0);
        pen.Canvas.Scale(width, width * Flatness);
        pen.Canvas.DrawCircle(0, 0, 1, paint);
    }
}
