namespace Pelso.Scene.Adv;

/// <summary>The numbers in a script's name.</summary>
/// <param name="First">of a story 1 main, 2 class, 3 event, 4 hero; of an episode 1 run, 2 hero, 3 support, 4 district</param>
/// <param name="Fifth">0 when the name has four numbers</param>
public readonly record struct AdvScenarioId(bool IsStory, int First, int Second, long Third, int Fourth, int Fifth = 0)
{
    public string Name => IsStory || Fifth == 0
        ? $"Adv{(IsStory ? 'S' : 'R')}{First:D2}_{Second:D4}_{Third:D4}_{Fourth:D4}"
        : $"AdvR{First:D2}_{Second:D4}_{Third:D4}_{Fourth:D2}_{Fifth:D2}";

    public string Path => $"{PelsoPathGetter.ScenarioDataBasePath}{Name}.asset";

    /// <param name="path">of a script, or just its name</param>
    public static AdvScenarioId Of(string path)
    {
        var name = System.IO.Path.GetFileNameWithoutExtension(path);
        var numbers = Array.ConvertAll(name["AdvS".Length..].Split('_'), static number => number.Int());
        return new(name.StartsWith("AdvS", StringComparison.Ordinal), numbers[0], numbers[1], numbers[2], numbers[3], numbers.ElementAtOrDefault(4));
    }
}
