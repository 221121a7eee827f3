using Pelso.ContentBuild.Composing.Notation;

namespace Pelso.ContentBuild.Composing.Recipes;

/// <summary>Kinds: tone, noise, play (notes of an instrument), spark (scattered notes), sound (all layers of another recipe).</summary>
public sealed record Layer(TextLine Line, Fields Settings)
{
    public string Kind => Line.Key;
}

/// <summary>One sound as layers, with its number on its sheet.</summary>
public sealed record Recipe(string Name, int Cue, Fields Settings, List<Layer> Layers)
{
    /// <summary>A recipe starts with <paramref name="word"/>, its name and settings; the following lines are its layers.</summary>
    public static List<Recipe> Read(string path, string word)
    {
        var recipes = new List<Recipe>();
        foreach (var line in TextLine.Read(path))
            if (line.Key == word)
            {
                var words = line.Text.Split(' ', 2, StringSplitOptions.RemoveEmptyEntries);
                var settings = line.Read(_ => new Fields(words.Length > 1 ? words[1] : ""));
                recipes.Add(new Recipe(words[0], (int)settings.Number("cue"), settings, []));
            }
            else if (recipes.Count == 0) throw line.Wrong($"'{line.Key}' stands before the first {word}");
            else recipes[^1].Layers.Add(new Layer(line, line.Read(text => new Fields(text))));
        return recipes;
    }
    /// <summary>Puts other recipes into the places that name them, and an instrument where the text leaves it open.</summary>
    public Recipe Fill(IReadOnlyList<Recipe> others, string own) => this with { Layers = [.. Layers.SelectMany(layer => Fill(layer, others, own))] };

    static IEnumerable<Layer> Fill(Layer layer, IReadOnlyList<Recipe> others, string own)
    {
        if (layer.Settings.Text("patch") == "own") return [layer with { Settings = layer.Settings.With(("patch", own)) }];
        if (layer.Kind != "sound") return [layer];
        var other = others.FirstOrDefault(recipe => recipe.Name == layer.Settings.Text("of"))
            ?? throw layer.Line.Wrong($"no effect '{layer.Settings.Text("of")}'");
        return other.Layers.Select(part => part with { Settings = part.Settings.With(Sum(part, "at"), Sum(part, "level")) });

        (string, string) Sum(Layer part, string name) => (name, $"{part.Settings.Number(name) + layer.Settings.Number(name)}");
    }
}
