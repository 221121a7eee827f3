/*
 * Turns a script's three texts into a typed tween that AdvTweenPlayer can plan from. The
 * constructor settles the ease and the type, cuts the argument text into pairs and parses each by
 * its name. The results lie in one dictionary, from which Number, Path and OnUpdate give null or
 * an empty list for whatever is absent, so that the reader chooses the default.
 */
using System.Globalization;
using System.Numerics;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Adv;

/// <summary>A tween as scripts write it: a type, pairs such as "x=100 time=0.5", and an ease.</summary>
public sealed class AdvTweenData
{
    static readonly string[] Common = ["time", "delay", "x", "y", "z"];

    static readonly Dictionary<TweenType, string[]> ArgTbl = Enum.GetValues<TweenType>().ToDictionary(type => type, type => type switch
    {
        TweenType.MoveTo or TweenType.MoveFrom => [.. Common, "speed", "islocal", "path"],
        TweenType.RotateTo or TweenType.RotateFrom => [.. Common, "speed", "islocal"],
        TweenType.ScaleTo or TweenType.ScaleFrom => [.. Common, "speed"],
        TweenType.ShakePosition => [.. Common, "islocal"],
        TweenType.ValueTo => ["time", "to", "from", "onupdate"],
        TweenType.Stop or TweenType.Max => [],
        _ => Common,
    });

    readonly Dictionary<string, object?> hashObjects = [];

    /// <summary>What cannot be read is reported, and leaves a tween that changes nothing but still ends.</summary>
    public AdvTweenData(string type, string arg, string easeType)
    {
        Ease = Ease.Find(easeType) ?? Ease.Find("easeOutExpo")!;
        // TryParse also accepts numbers, so IsDefined is needed to turn away one such as 99, while
        // 3 passes as RotateTo.
        Type = Enum.TryParse<TweenType>(type, out var named) && Enum.IsDefined(named) ? named : TweenType.Max;
        if (Type == TweenType.Stop) return;
        // "x=100 time=0.5" gives x, 100, time and 0.5. Spaces and equals signs cut alike, so a
        // value can hold neither, and an odd count means a broken pair.
        var pieces = arg.Split([' ', '='], StringSplitOptions.RemoveEmptyEntries);
        try
        {
            if (Type == TweenType.Max || pieces.Length == 0 || pieces.Length % 2 != 0) throw new FormatException();
            foreach (var pair in pieces.Chunk(2)) hashObjects[pair[0]] = ParseValue(Type, pair[0], pair[1]);
        }
        catch (FormatException)
        {
            hashObjects.Clear();
            AdvUtil.LogWarning($"{type} {arg}内が、「パラメーター名=値」 の形式で書かれていません。");
        }
    }

    public TweenType Type { get; }
    public Ease Ease { get; }
    public IReadOnlyList<Vector3> Path => hashObjects.GetValueOrDefault("path") as Vector3[] ?? [];
    public string? OnUpdate => hashObjects.GetValueOrDefault("onupdate") as string;

    public float? Number(string name) => hashObjects.GetValueOrDefault(name) as float?;

    /// <summary>The axes that are named, and the others as they are.</summary>
    public Vector3 Over(Vector3 present) => new(Number("x") ?? present.X, Number("y") ?? present.Y, Number("z") ?? present.Z);

    static bool CheckArg(TweenType type, string name) => ArgTbl[type].Contains(name);

    /// <summary>
    /// A name that the type does not know gives null without its value being read, so it counts as
    /// absent and raises no warning. For a path, [1,2,3],[4,5,6] gives six numbers and so two
    /// points; a count that three does not divide is a format error.
    /// </summary>
    static object? ParseValue(TweenType type, string name, string value) => !CheckArg(type, name) ? null : name switch
    {
        "islocal" => bool.Parse(value),
        "onupdate" => value,
        "path" => value.Split(['[', ']', ','], StringSplitOptions.RemoveEmptyEntries).Select(Parse).Chunk(3)
            .Select(point => point.Length == 3 ? new Vector3(point) : throw new FormatException()).ToArray(),
        _ => Parse(value),
    };

    static float Parse(string number) => float.Parse(number, CultureInfo.InvariantCulture);
}
