using Pelso.ContentBuild.Composing.Notation;

namespace Pelso.ContentBuild.Composing.Recipes;

/// <summary>Kinds: tone, noise, play (notes of an instrument), spark (scattered notes).</summary>
public sealed record Layer(TextLine Line, Fields Settings)
{
    public string Kind => Line.Key;
}

/// <summary>One sound as layers.</summary>
public sealed record Recipe(string Name, Fields Settings, List<Layer> Layers)
{
    /// <summary>A recipe starts with <paramref name="word"/>, its name and settings; the following lines are its layers.</summary>
    public static List<Recipe> Read(string path, string word)
    {
        var recipes = new List<Recipe>();
        foreach (var line in TextLine.Read(path))
            if (line.Key == word)
            {
                var words = line.Text.Split(' ', 2, StringSplitOptions.RemoveEmptyEntries);
                recipes.Add(new Recipe(words[0], line.Read(_ => new Fields(words.Length > 1 ? words[1] : "")), []));
            }
            else if (recipes.Count == 0) throw line.Wrong($"'{line.Key}' stands before the first {word}");
            else recipes[^1].Layers.Add(new Layer(line, line.Read(text => new Fields(text))));
        return recipes;
    }
}
