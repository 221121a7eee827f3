using System.Globalization;
using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;

namespace Pelso.Engine.Templates;

/// <summary>Turns the words of text files into values. Colours and layers may have names.</summary>
public static class Values
{
    /// <summary>The names that templates use in place of colours; the look's token file fills it.</summary>
    public static Dictionary<string, SKColor> Colors { get; } = new(StringComparer.Ordinal)
    {
        ["white"] = SKColors.White, ["black"] = SKColors.Black, ["clear"] = SKColors.Transparent,
    };

    public static Dictionary<string, int> Layers { get; } = new(StringComparer.Ordinal);

    /// <summary>The names that templates use in place of seconds.</summary>
    public static Dictionary<string, float> Times { get; } = new(StringComparer.Ordinal);

    /// <summary>None when the words do not fit the type, or the type is not written as words.</summary>
    public static object? Read(Type type, string words)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return words;
        if (type == typeof(bool)) return words switch { "yes" => true, "no" => false, _ => null };
        if (type.IsEnum) return Enum.TryParse(type, words, out var value) && Enum.IsDefined(type, value!) ? value : null;
        if (type == typeof(int)) return int.TryParse(words, CultureInfo.InvariantCulture, out var number) ? number : null;
        if (type == typeof(uint)) return uint.TryParse(words, CultureInfo.InvariantCulture, out var number) ? number : null;
        if (type == typeof(long)) return long.TryParse(words, CultureInfo.InvariantCulture, out var number) ? number : null;
        if (type == typeof(float)) return Numbers(words, 1) is { } one ? one[0] : null;
        if (type == typeof(double)) return Numbers(words, 1) is { } one ? (double)one[0] : null;
        if (type == typeof(Vector2)) return Numbers(words, 2) is { } two ? new Vector2(two) : null;
        if (type == typeof(Vector3)) return Numbers(words, 3) is { } three ? new Vector3(three) : null;
        if (type == typeof(Vector4)) return Numbers(words, 4) is { } four ? new Vector4(four) : null;
        if (type == typeof(SKColor)) return Color(words);
        if (type == typeof(ColorWords)) return ColorWords.Parse(words);
        if (type == typeof(Sprite)) return Look.FindSprite(words);
        if (type == typeof(TextStyle)) return TextStyle.Known.GetValueOrDefault(words);
        if (type.IsArray && words.Length > 0)
        {
            var items = words.Split(',', StringSplitOptions.TrimEntries);
            var array = Array.CreateInstance(type.GetElementType()!, items.Length);
            for (var i = 0; i < items.Length; i++)
            {
                if (Read(type.GetElementType()!, items[i]) is not { } item) return null;
                array.SetValue(item, i);
            }
            return array;
        }
        return null;
    }

    /// <summary>A name or "#RRGGBB", and what <see cref="ColorWords"/> may add, such as an opacity in percent: "ink/68".</summary>
    public static SKColor? Color(string words) => ColorWords.Parse(words) is { IsFixed: true } color ? color.On(default) : null;

    /// <summary>A number or a name.</summary>
    public static float? Seconds(string words) =>
        Times.TryGetValue(words, out var seconds) ? seconds : Numbers(words, 1) is { } number ? number[0] : null;

    public static float[]? Numbers(string words, int count)
    {
        var parts = words.Split(',');
        if (parts.Length != count) return null;
        var numbers = new float[count];
        for (var i = 0; i < count; i++)
            if (!float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i])) return null;
        return numbers;
    }
}
