/*
 * Turns a name such as "pos.x" or "Image.color" into a delegate that writes to a scene object, so
 * that a player looks it up once and pays little per frame. Find sends lower-case names to
 * OfObject and the others to components, where a component's own FindValue goes before its
 * properties. Numeric values travel as a Vector4 through Write, others as an object through Put,
 * and IsNumeric tells which of the two may be called. Number reads a key's text into the same
 * Vector4 layout that the writers expect.
 */
using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Animation;

/// <summary>A component with values that are no properties of its class, such as the parameters of a rig.</summary>
public interface IHasAnimatedValues
{
    /// <summary>
    /// The name comes without the class name and its dot. With null the search goes on to a
    /// property of that name.
    /// </summary>
    AnimatedValue? FindValue(string name);
}

/// <summary>One value of a scene object that curves or steps can drive: found once by its name, then only written.</summary>
public sealed class AnimatedValue
{
    /// <summary>
    /// Keyed by the component's actual type and the name as written. A null is kept too, so a name
    /// that was not found is not searched for again.
    /// </summary>
    static readonly ConcurrentDictionary<(Type, string), PropertyInfo?> Properties = new();

    /// <summary>
    /// How many parts of the Vector4 count, from X on; Number accepts that many numbers or a single
    /// one.
    /// </summary>
    readonly int _channels;
    /// <summary>
    /// Just one of _write and _put is set, depending on whether the value is numeric.
    /// </summary>
    readonly Action<Vector4>? _write;
    readonly Action<object?>? _put;

    AnimatedValue(Type type, int channels, Action<Vector4>? write, Action<object?>? put)
    {
        Type = type;
        _channels = channels;
        _write = write;
        _put = put;
    }

    public static AnimatedValue Of(Action<float> write) => new(typeof(float), 1, value => write(value.X), null);

    /// <summary>
    /// The channels arrive as red, green, blue and alpha from 0 to 255, not from 0 to 1.
    /// </summary>
    public static AnimatedValue OfColor(Action<SKColor> write) => new(typeof(SKColor), 4, value => write(ToColor(value)), null);

    /// <summary>
    /// For a nullable property this is the type inside, so a "float?" shows as float.
    /// </summary>
    public Type Type { get; }

    /// <summary>Whether it can lie between two keys.</summary>
    public bool IsNumeric => _write != null;

    /// <summary>
    /// Only for a numeric value; the delegate is null otherwise.
    /// </summary>
    public void Write(Vector4 value) => _write!(value);
    /// <summary>
    /// Only for a value that is not numeric. "active" needs a boxed bool, as it is cast.
    /// </summary>
    public void Put(object? value) => _put!(value);

    /// <summary>Reads a key's value; one number stands for all of several equal ones.</summary>
    public Vector4? Number(string words)
    {
        if (Type == typeof(SKColor)) return Values.Color(words) is { } color ? ToVector(color) : null;
        // The one number fills all four channels: "2" for a scale becomes (2, 2, 2, 2), of which
        // Place uses the first two.
        if (Values.Numbers(words, 1) is { } one) return new(one[0]);
        if (_channels == 2 && Values.Numbers(words, 2) is { } two) return new(two[0], two[1], 0, 0);
        if (_channels == 3 && Values.Numbers(words, 3) is { } three) return new(three[0], three[1], three[2], 0);
        return _channels == 4 && Values.Numbers(words, 4) is { } four ? new(four) : null;
    }

    /// <summary>
    /// "pos", "shift" (off that place), "scale", "angle", "size", "active" of the object itself, or "Image.color":
    /// a property of one of its components. ".x" and ".y" take one part of a place, ".alpha" a colour's opacity.
    /// </summary>
    public static AnimatedValue? Find(SceneObject target, string name)
    {
        var words = name.Split('.');
        // The case of the first letter alone decides between the object itself and a component.
        if (!char.IsUpper(words[0][0])) return OfObject(target, words[0], words.Length > 1 ? words[1] : "");
        if (words.Length < 2) return null;
        // A component of the right class that lacks the value does not end the search; a later one
        // may have it.
        foreach (var component in target.Components)
        {
            if (!Is(component.GetType(), words[0])) continue;
            // FindValue gets all that follows the first dot, further dots included: "Rig.Arm.Bend"
            // asks for "Arm.Bend".
            if (component is IHasAnimatedValues own && own.FindValue(name[(words[0].Length + 1)..]) is { } value) return value;
            if (OfComponent(component, words[1], words.Length > 2 ? words[2] : "") is { } found) return found;
        }
        return null;
    }

    /// <summary>
    /// Base classes count, so a name also reaches components derived from that class; interfaces do
    /// not.
    /// </summary>
    static bool Is(Type? type, string name)
    {
        for (; type != null; type = type.BaseType)
            if (type.Name == name) return true;
        return false;
    }

    static AnimatedValue? OfObject(SceneObject target, string name, string part)
    {
        // The writers below keep this transform, so they go on driving the one found at the
        // lookup.
        var place = target.Transform;
        var rect = place as RectTransform;
        // Writers of one part read the present value at each write and replace only their part, so
        // separate curves for x and y do not undo each other. The size exists only on a
        // RectTransform; an unknown name or part gives null.
        return (name, part) switch
        {
            ("active", "") => new(typeof(bool), 1, null, value => target.SetActive((bool)value!)),
            ("angle", "") => new(typeof(float), 1, value => place.Angle = value.X, null),
            ("angle", "x") => new(typeof(float), 1, value => place.LocalAngles = place.LocalAngles with { X = value.X }, null),
            ("angle", "y") => new(typeof(float), 1, value => place.LocalAngles = place.LocalAngles with { Y = value.X }, null),
            ("scale", "") => Place(value => place.LocalScale = new(value, place.LocalScale.Z)),
            ("scale", "x") => new(typeof(float), 1, value => place.LocalScale = place.LocalScale with { X = value.X }, null),
            ("scale", "y") => new(typeof(float), 1, value => place.LocalScale = place.LocalScale with { Y = value.X }, null),
            ("shift", "") => Place(value => place.Shift = value),
            ("shift", "x") => new(typeof(float), 1, value => place.Shift = place.Shift with { X = value.X }, null),
            ("shift", "y") => new(typeof(float), 1, value => place.Shift = place.Shift with { Y = value.X }, null),
            ("pos", "") => Place(value => SetPlace(value)),
            ("pos", "x") => new(typeof(float), 1, value => SetPlace(GetPlace() with { X = value.X }), null),
            ("pos", "y") => new(typeof(float), 1, value => SetPlace(GetPlace() with { Y = value.X }), null),
            ("size", "") when rect != null => Place(value => rect.SizeDelta = value),
            ("size", "x") when rect != null => new(typeof(float), 1, value => rect.SizeDelta = rect.SizeDelta with { X = value.X }, null),
            ("size", "y") when rect != null => new(typeof(float), 1, value => rect.SizeDelta = rect.SizeDelta with { Y = value.X }, null),
            _ => null,
        };

        Vector2 GetPlace() => rect?.AnchoredPosition ?? new(place.LocalPosition.X, place.LocalPosition.Y);
        void SetPlace(Vector2 value)
        {
            // A plain transform keeps its depth, since a place has only two parts.
            if (rect != null) rect.AnchoredPosition = value;
            else place.LocalPosition = new(value, place.LocalPosition.Z);
        }
    }

    static AnimatedValue Place(Action<Vector2> write) => new(typeof(Vector2), 2, value => write(new(value.X, value.Y)), null);

    static AnimatedValue? OfComponent(Component component, string name, string part)
    {
        // Null means that there is no usable property; further down it also means that the type
        // has no such part.
        if (Properties.GetOrAdd((component.GetType(), name), FindProperty) is not { } property) return null;
        var type = Nullable.GetUnderlyingType(property.PropertyType) ?? property.PropertyType;
        if (type == typeof(float)) return part == "" ? Typed<float>(1, static value => value.X) : null;
        if (type == typeof(double)) return part == "" ? Typed<double>(1, static value => value.X) : null;
        // Halves go to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
        if (type == typeof(int)) return part == "" ? Typed<int>(1, static value => (int)MathF.Round(value.X)) : null;
        if (type == typeof(SKColor))
        {
            if (part == "") return Typed(4, ToColor);
            if (part != "alpha") return null;
            // Opacity runs from 0 to 1, unlike the channels of a whole colour: .5 gives 127.5,
            // which ToByte makes 128. The colour is read at each write, so its other channels stay
            // as they are.
            var get = property.GetMethod!.CreateDelegate<Func<SKColor>>(component);
            var set = property.SetMethod!.CreateDelegate<Action<SKColor>>(component);
            return new(typeof(float), 1, value => set(get().WithAlpha(ToByte(value.X * 255))), null);
        }
        if (type == typeof(Vector2))
        {
            if (part == "") return Typed<Vector2>(2, static value => new(value.X, value.Y));
            var get = property.GetMethod!.CreateDelegate<Func<Vector2>>(component);
            var set = property.SetMethod!.CreateDelegate<Action<Vector2>>(component);
            return part switch
            {
                "x" => new(typeof(float), 1, value => set(get() with { X = value.X }), null),
                "y" => new(typeof(float), 1, value => set(get() with { Y = value.X }), null),
                _ => null,
            };
        }
        if (type == typeof(Vector3)) return part == "" ? Typed<Vector3>(3, static value => new(value.X, value.Y, value.Z)) : null;
        if (type == typeof(Vector4)) return part == "" ? Typed<Vector4>(4, static value => value) : null;
        // Other types, such as bool or string, cannot lie between keys and are put whole by
        // reflection.
        return part == "" ? new(type, 1, null, value => property.SetValue(component, value)) : null;

        AnimatedValue Typed<T>(int channels, Func<Vector4, T> convert)
        {
            // The types differ when the property is nullable. A delegate taking T does not fit its
            // setter, so reflection writes it; otherwise the bound setter spares that cost on each
            // write.
            if (property.PropertyType != typeof(T)) return new(type, channels, value => property.SetValue(component, convert(value)), null);
            var set = property.SetMethod!.CreateDelegate<Action<T>>(component);
            return new(type, channels, value => set(convert(value)), null);
        }
    }

    static PropertyInfo? FindProperty((Type Type, string Name) wanted)
    {
        // A template's "color" thus finds the property Color, while the exact spelling is accepted
        // as well.
        var name = char.ToUpperInvariant(wanted.Name[0]) + wanted.Name[1..];
        // A getter is required too, because writers of a single part read before they write.
        foreach (var property in wanted.Type.GetProperties(BindingFlags.Instance | BindingFlags.Public))
            if ((property.Name == name || property.Name == wanted.Name) && property is { CanRead: true, SetMethod.IsPublic: true }) return property;
        return null;
    }

    static Vector4 ToVector(SKColor color) => new(color.Red, color.Green, color.Blue, color.Alpha);
    internal static SKColor ToColor(Vector4 value) => new(ToByte(value.X), ToByte(value.Y), ToByte(value.Z), ToByte(value.W));
    /// <summary>
    /// The cast cuts off decimals, so the added half rounds to the nearest: 127.4 gives 127 and
    /// 127.6 gives 128. Values outside 0 to 255 stop at the ends.
    /// </summary>
    static byte ToByte(float value) => (byte)Math.Clamp(value + .5f, 0, 255);
}
