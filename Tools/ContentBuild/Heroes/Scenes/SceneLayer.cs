using System.Globalization;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One layer of a scene: a row of scenes.tsv.</summary>
/// <param name="Scene">hero and variation of a card, or the name of a still</param>
/// <param name="What">the place, the light, the card's hero, somebody else, or a thing by its name</param>
/// <param name="Colour">of the thing; transparent where the sheet names none</param>
sealed record SceneLayer(string Scene, string What, float X, float Y, float Size, float Turn, float Blur, SKColor Colour, string[] Words)
{
    static readonly string[] _manners = ["hands", "right", "palm", "cuff", "thumb", "free", "head", "dark", "dim", "spoon"];

    public static SceneLayer Read(TextRow row) => new(row["scene"], row["what"], row.Float("x"), row.Float("y"), row.Float("size", 1),
        row.Float("turn"), row.Float("blur"), row.ColorOrNone("colour") ?? SKColors.Transparent, row.Words("words"));

    public SKColor Or(SKColor usual) => Colour.Alpha == 0 ? usual : Colour;

    /// <summary>One that the layer cannot do without.</summary>
    public string Word(int place) => place < Words.Length ? Words[place]
        : throw new ContentException($"scenes.tsv, {Scene}: '{What}' needs more words than '{string.Join(' ', Words)}'");

    /// <summary>Somebody else who is a hero; none for townspeople and things.</summary>
    public (int Hero, int Costume)? Who => What == "someone" && Word(0).Split('/') is [var hero, var costume] ? (int.Parse(hero), int.Parse(costume)) : null;

    /// <summary>Those of the rig that differ from what pose and face say.</summary>
    public IEnumerable<KeyValuePair<string, float>> Values => Words.Select(static word => word.Split('=')).Where(static word => word.Length == 2)
        .Select(static word => KeyValuePair.Create(word[0], float.Parse(word[1], CultureInfo.InvariantCulture)));

    /// <summary>Where somebody stands who throws a shadow on the ground.</summary>
    public float? Floor => Value("Floor");

    /// <summary>Where the table begins on which an arm lies.</summary>
    public float? Edge => Value("Edge");

    /// <summary>Where a wall or the back of a bench begins that is close behind somebody.</summary>
    public float? Wall => Value("Wall");

    /// <summary>From what a loupe shows to its glass.</summary>
    public SKPoint Aside => new(Value("Right") ?? 0, -Value("Up") ?? 0);

    float? Value(string name) => Values.Where(value => value.Key == name).Select(static value => (float?)value.Value).FirstOrDefault();

    /// <summary>What one of the words names; the default if none does.</summary>
    public T Named<T>() where T : struct, Enum =>
        Words.Select(static word => RowWords.TryWord<T>(word, out var named) ? named : default).DefaultIfEmpty().Max();

    public bool Has(string word) => Words.Contains(word);

    /// <summary>Whether a word tells how somebody is seen, poses, or what they hold.</summary>
    public static bool Tells(string word) => _manners.Contains(word) || EverydayStatue.IsPose(word)
        || RowWords.TryWord<Seen>(word, out _) || RowWords.TryWord<PropKind>(word, out _);
}
