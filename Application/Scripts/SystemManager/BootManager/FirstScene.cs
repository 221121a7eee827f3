using Pelso.Engine;
using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

/// <summary>The scene "MainBoot": the residents, and the boot that runs when it is loaded.</summary>
public static class FirstScene
{
    static Func<string, Template>? _load;

    /// <summary>The program's own templates, which lie beside it and need no manager to be read.</summary>
    public static void Use(Func<string, Template> load) => _load = load;

    /// <summary>Replaces everything there is.</summary>
    public static void Load()
    {
        World.Clear();
        Create("MainBoot");
    }

    /// <summary>For the time when no dialog can be opened: a plain notice that starts anew at a tap.</summary>
    public static void ShowFailure() => Create("BootFailure");

    static void Create(string name) => (_load ?? throw new InvalidOperationException("no source of templates"))(name).Create();
}
