/*
 * Jolts a BattleLens towards points far outside its place for 160 frames and, after each frame,
 * maps the four corners of the view back into the lens's own space, where none may pass the
 * place's edge.
 */
using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Application.Tests.Fight;

public sealed class LensTests
{
    static readonly Vector2 _place = new(890, 490), _corner = new(667, 375);
    static readonly float[] _nearness = [-.2f, 1, 1.3f];

    [Fact]
    public void However_it_leans_one_never_sees_beyond_the_place()
    {
        using var host = new OffscreenHost();
        var lens = TemplateReader.Read("Lens.prefab", """<template><node><BattleLens growth="0.42" place="890,490"/></node></template>""", new NoAssets())
            .Create().GetComponent<BattleLens>()!;
        for (var frame = 0; frame < 160; frame++)
        {
            // A new jolt comes every tenth frame, with factors of -5 or 5 across and -15 to 15
            // upwards, so it aims several times beyond a corner.
            if (frame % 10 == 0) lens.Jolt(_corner * new Vector2(frame % 20 - 5, frame % 40 - 15), .3, _nearness[frame / 10 % _nearness.Length]);
            host.RunFrame();
            foreach (var side in new[] { -1, 1 })
            {
                var (seen, (sin, cos)) = (_corner with { X = side * _corner.X }, MathF.SinCos(-lens.Transform.Angle * MathF.PI / 180));
                foreach (var corner in new[] { seen, -seen })
                {
                    // Undoes the shift here, then the turn and the scale.
                    var at = corner - new Vector2(lens.Transform.LocalPosition.X, lens.Transform.LocalPosition.Y);
                    var onPlace = new Vector2(at.X * cos - at.Y * sin, at.X * sin + at.Y * cos) / lens.Transform.LocalScale.X;
                    Assert.True(MathF.Abs(onPlace.X) <= _place.X && MathF.Abs(onPlace.Y) <= _place.Y, $"{onPlace} in frame {frame}");
                }
            }
        }
    }
}
