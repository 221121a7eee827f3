using System.Reflection;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Finds the class of a command by its keyword, which is the end of the class's name.</summary>
public static class AdvCommandRegistry
{
    static readonly Dictionary<string, ConstructorInvoker> _commands = typeof(AdvCommandBase).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(AdvCommandBase)))
        .ToDictionary(static type => type.Name[AdvCommandBase.ClassPrefix.Length..],
            static type => ConstructorInvoker.Create(type.GetConstructor([typeof(AdvScenarioData)])!));

    public static IEnumerable<string> Keywords => _commands.Keys;

    public static IAdvCommand? Create(string keyword, AdvScenarioData row) => (IAdvCommand?)_commands.GetValueOrDefault(keyword)?.Invoke(row);
}
