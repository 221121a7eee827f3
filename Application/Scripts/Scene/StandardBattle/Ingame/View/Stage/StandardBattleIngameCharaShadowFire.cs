/*
 * Draws the figure's current pose five times: four shifted copies make the rim, and the fifth
 * covers their middle. While IsAwake, two glowing eyes follow on top, placed by the head's node
 * and by the size of the mask. That size is measured once for each change of rig and kept between
 * frames.
 */
using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Draws a dark figure with a burning outline and burning eyes.</summary>
public sealed class StandardBattleIngameCharaShadowFire : WorldDrawn
{
    const string Head = "head", Mask = "blink";

    /// <summary>Enemies move in mirrored clips.</summary>
    static readonly Vector2 Turned = new(-1, 1);

    /// <summary>From the middle of the mask, as shares of its width.</summary>
    static readonly Vector2[] Eyes = [new(-.185f, -.08f), new(.225f, -.08f)];

    [Field] Figure _figure = null!;
    [Field] SKColor _eyes;

    /// <summary>Of the outline, in units of the figure.</summary>
    [Field] float _width;

    Rig? _rig;
    SKShader? _fire;
    Vector2 _middle;
    float _mask;

    /// <summary>Shut while it is hurt.</summary>
    public bool IsAwake { get; set; } = true;

    protected override void Draw(Pen pen)
    {
        // A figure that is fading gets neither rim nor eyes.
        if (_figure.Player is not { } player || _figure.Color.Alpha < 255) return;
        // Towards the four corners, so the rim stands out by _width both sideways and up and down.
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
        {
            pen.Canvas.Save();
            pen.Canvas.Translate(x * _width, y * _width);
            player.Draw(pen.Canvas, pen.Alpha, Color);
            pen.Canvas.Restore();
        }
        // After the copies, or they would cover it.
        player.Draw(pen.Canvas, pen.Alpha, _figure.Tint);
        if (IsAwake) DrawEyes(pen, player);
    }

    /// <summary>
    /// The gradient is made at the first sight of the eyes and kept for all later frames.
    /// </summary>
    protected override void OnDestroyed() => _fire?.Dispose();

    void DrawEyes(Pen pen, RigPlayer player)
    {
        if (_rig != player.Rig) Measure(player.Rig);
        if (_mask <= 0) return;
        var place = player.Place(_rig!.FindNode(Head));
        // A circle of radius 1 about the origin, which the canvas moves and stretches for each
        // eye. It is white up to .16, has the colour of the eyes at .3, and is clear at its edge.
        _fire ??= SKShader.CreateRadialGradient(default, 1, [SKColors.White, SKColors.White, _eyes, _eyes.WithAlpha(90), _eyes.WithAlpha(0)],
            [0, .16f, .3f, .5f, 1], SKShaderTileMode.Clamp);
        foreach (var eye in Eyes)
        {
            // With a mask 100 wide whose middle is at the head's joint, the first eye lies at
            // -18.5, and mirrored at 18.5; its height of -8 stays.
            var at = place + (_middle + eye * _mask) * Turned;
            pen.Canvas.Save();
            pen.Canvas.Translate(at.X, at.Y);
            // The glow is wider than high: a mask 100 wide gives radii of 26 and 20.
            pen.Canvas.Scale(_mask * .26f, _mask * .2f);
            var paint = pen.Fresh(SKColors.White);
            paint.Shader = _fire;
            pen.Canvas.DrawCircle(0, 0, 1, paint);
            pen.Canvas.Restore();
        }
    }

    /// <summary>
    /// The width is set to 0 first, so a rig without a head or mask gets no eyes, and is not
    /// measured again at each frame.
    /// </summary>
    void Measure(Rig rig)
    {
        (_rig, _mask) = (rig, 0);
        if (rig.FindNode(Head) < 0 || rig.Parts.FirstOrDefault(static part => part.Name == Mask) is not { } mask) return;
        Vector2 min = new(mask.Points.Min(static p => p.Place.X), mask.Points.Min(static p => p.Place.Y)),
            max = new(mask.Points.Max(static p => p.Place.X), mask.Points.Max(static p => p.Place.Y));
        // From the head's pivot, in scaled units: points from 40 to 140 with the pivot at 80 and a
        // scale of .01 give a middle of .1 and a width of 1.
        var head = rig.Nodes[rig.FindNode(Head)].Pivot;
        (_middle, _mask) = (((min + max) / 2 - head) * rig.Scale, (max.X - min.X) * rig.Scale);
    }
}
