using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Lighting;

namespace Pelso.ContentBuild.Scenery;

/// <summary>One background, painted in day colours; the hours come from the colour script.</summary>
sealed record Place
{
    /// <summary>Number in the names of its pictures.</summary>
    public required int Picture { get; init; }

    public required string Name { get; init; }
    public required Kind Kind { get; init; }

    /// <summary>How far the vanishing point stands beside the middle: a room seen from the door, not from a throne.</summary>
    public required float Shift { get; init; }

    public required Attr Colour { get; init; }
    public required Action<Stage> Draw { get; init; }

    /// <summary>The lines of the sheets from which it is painted.</summary>
    public required string Source { get; init; }

    /// <summary>Fills 1334 x 750 units of the canvas.</summary>
    /// <param name="signs">takes the outlines of what there is to read</param>
    public void Paint(SKCanvas canvas, Hour hour, SKPathBuilder? signs = null)
    {
        var light = Light.At(hour);
        using var tracing = Kind == Kind.Stone ? null : new Tracing(canvas, Space.Width / 2 + Shift, Kind == Kind.Street ? light.Fall : Light.RoomFall);
        var stage = new Stage(canvas, light, Kind, Picture * 7 + 1, Shift) { Tracing = tracing, Signs = signs };
        Draw(stage);
        stage.Finish();
    }
}
