/*
 * Calls the public static parameterless getters of `DomainModelManager` whose names start with
 * "Get" and contain "Model", and writes what they return as "path = value" lines. `Take` runs the
 * getters and `Write` walks each result by reflection, while `Try` turns a thrown exception into
 * its type name so that one failing property does not end the snapshot.
 */
using System.Collections;
using System.Reflection;

namespace Pelso.Application.Tests.DomainModel;

/// <summary>All that the models show, as lines of text, so that two states of the game can be compared.</summary>
internal static class ModelSnapshot
{
    public static List<string> Take()
    {
        var lines = new List<string>();
        foreach (var get in typeof(DomainModelManager).GetMethods(BindingFlags.Public | BindingFlags.Static)
            .Where(m => m.GetParameters().Length == 0 && m.Name.StartsWith("Get") && m.Name.Contains("Model")))
        {
            // A string here is a fault's name from `Try`. It has to be matched before
            // `IEnumerable`, which strings also implement. A getter that returns null matches no
            // case and leaves no line.
            switch (Try(() => get.Invoke(null, null)))
            {
                case string fault:
                    lines.Add($"{get.Name} = {fault}");
                    break;
                case IEnumerable models:
                    foreach (var model in models)
                    {
                        Write(lines, $"{get.Name} {Name(model)}", model, 0);
                    }
                    break;
                case { } model:
                    Write(lines, get.Name, model, 0);
                    break;
            }
        }
        return lines;
    }

    static void Write(List<string> lines, string path, object? value, int depth)
    {
        switch (value)
        {
            // Strings must be caught here, or the `IEnumerable` case would write them character by
            // character.
            case null or string or ValueType:
                lines.Add($"{path} = {value}");
                break;
            // A model inside another is written as type and id only, which keeps models that refer
            // to each other from recursing without end.
            case IDomainModel when depth > 0:
                lines.Add($"{path} = {Name(value)}");
                break;
            // An empty collection leaves no line at all.
            case IEnumerable items:
                var i = 0;
                foreach (var item in items)
                {
                    Write(lines, $"{path}[{i++}]", item, depth + 1);
                }
                break;
            default:
                foreach (var property in value.GetType().GetProperties().Where(p => p.GetIndexParameters().Length == 0))
                {
                    Write(lines, $"{path}.{property.Name}", Read(property, value), depth + 1);
                }
                break;
        }
    }

    static object? Read(PropertyInfo property, object value) => Try(() => property.GetValue(value));

    static object? Try(Func<object?> read)
    {
        try
        {
            return read();
        }
        catch (TargetInvocationException fault)
        {
            // Reflection wraps what the getter threw, so the inner exception is the one worth
            // naming.
            return fault.InnerException!.GetType().Name;
        }
    }

    static string Name(object model) => $"{model.GetType().Name} {Read(model.GetType().GetProperty("ID")!, model)}";
}
