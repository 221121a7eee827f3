using Pelso.Engine.Rigs;

namespace Pelso.Live2D;

/// <summary>A living model that stands before a camera, or is parked.</summary>
public sealed class FilmedModel(ModelKey key, SceneObject body, Live2dAsset? clips)
{
    public ModelKey Key => key;
    public SceneObject Object => body;
    public Figure Figure { get; } = body.GetComponentInChildren<Figure>(true) ?? throw new InvalidDataException($"{key.Path} has no figure");

    /// <summary>None for models that only live by themselves.</summary>
    public Live2dAsset? Clips => clips;

    public int PositionId { get; set; } = FilmStage.Parking;

    /// <summary>States that a screen names freely go round when their name says so.</summary>
    public static bool Loops(string state) => state.EndsWith("loop", StringComparison.OrdinalIgnoreCase);
}
