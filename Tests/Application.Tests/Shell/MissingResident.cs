/*
 * Wraps the residents in a runtime proxy that passes calls on to the real object, except for one
 * property getter, which throws. In takes the plain property name and adds the "get_" that its
 * getter carries in reflection.
 */
using System.Reflection;

namespace Pelso.Application.Tests.Shell;

/// <summary>The residents without one of them.</summary>
public class MissingResident : DispatchProxy
{
    IRequiredPrefab _residents = null!;
    string _missing = "";

    public static IRequiredPrefab In(IRequiredPrefab residents, string missing)
    {
        var proxy = Create<IRequiredPrefab, MissingResident>();
        ((MissingResident)(object)proxy)._residents = residents;
        ((MissingResident)(object)proxy)._missing = "get_" + missing;
        return proxy;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments) =>
        method!.Name == _missing ? throw new InvalidDataException($"{method.Name} fails") : method.Invoke(_residents, arguments);
}
