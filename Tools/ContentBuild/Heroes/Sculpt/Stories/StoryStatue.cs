namespace Pelso.ContentBuild.Heroes;

/// <summary>Somebody on a still as forms in space, seen from the side and the height that the scene's row tells.</summary>
abstract class StoryStatue(HeroLook look, Costume wear, Place view) : EverydayStatue(look, wear)
{
    /// <summary>Values of such a row: from how far to the side and from how far above we look, in degrees.</summary>
    public const string Yaw = "Yaw", Above = "Above";

    static readonly Dictionary<string, Func<HeroLook, Costume, Place, StoryStatue>> _poses = new()
    {
        ["phonesHome"] = static (look, wear, view) => new PhoningStatue(look, wear, view),
        ["hugsKnees"] = static (look, wear, view) => new HuggingKneesStatue(look, wear, view),
        ["salutes"] = static (look, wear, view) => new SalutingStatue(look, wear, view),
        ["explains"] = static (look, wear, view) => new ExplainingStatue(look, wear, view),
        ["takesOut"] = static (look, wear, view) => new TakingOutStatue(look, wear, view),
    };

    /// <summary>The ground's own right, up and front.</summary>
    protected Place View => view;

    public new static bool IsPose(string word) => _poses.ContainsKey(word);

    public new static StoryStatue? Of(SceneLayer layer, HeroLook look, Costume wear)
    {
        var values = layer.Values.ToDictionary();
        return layer.Manners.Select(word => _poses.GetValueOrDefault(word)).FirstOrDefault(pose => pose != null)
            ?.Invoke(look, wear, Place.World.Turned(0, values.GetValueOrDefault(Above)).Turned(values.GetValueOrDefault(Yaw)));
    }
}
