using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Adv;

/// <summary>What outlives a story's view: which script is meant, and the assets that have been loaded for it.</summary>
public static partial class AdvUtil
{
    static readonly Dictionary<string, object> LoadAdvResource = [];

    /// <summary>In the game, not in the viewer.</summary>
    public static bool IsActual { get; set; }
    /// <summary>The last script ended in auto mode.</summary>
    public static bool IsAdvAuto { get; set; }
    public static bool IsStoryScenario { get; private set; }
    public static int scenarioNameFirstId { get; private set; }
    public static int scenarioNameSecondId { get; private set; }
    public static long scenarioNameThirdId { get; private set; }
    public static int scenarioNameFourthId { get; private set; }
    public static int scenarioNameFifthId { get; private set; }
    public static bool IsInitToken { get; private set; }
    /// <summary>Ends with the controller.</summary>
    public static CancellationToken AdvCancellationToken { get; private set; }
    /// <summary>Holds the text box and the menus, which serve script after script.</summary>
    public static CancellationTokenSource? AdvUnloadSourceUI { get; private set; }
    /// <summary>Holds what one script needs.</summary>
    public static CancellationTokenSource? AdvUnloadSource { get; private set; }

    /// <summary>Set by whoever starts a story or an episode.</summary>
    public static AdvScenarioId Scenario
    {
        get => new(IsStoryScenario, scenarioNameFirstId, scenarioNameSecondId, scenarioNameThirdId, scenarioNameFourthId, scenarioNameFifthId);
        set => (IsStoryScenario, scenarioNameFirstId, scenarioNameSecondId, scenarioNameThirdId, scenarioNameFourthId, scenarioNameFifthId) = value;
    }

    public static void InitToken(CancellationToken loading)
    {
        if (!IsInitToken || loading != AdvCancellationToken)
        {
            LoadAdvResource.Clear();
            (IsInitToken, AdvCancellationToken, AdvUnloadSource) = (true, loading, null);
            AdvUnloadSourceUI = CancellationTokenSource.CreateLinkedTokenSource(loading);
        }
        AdvUnloadSource ??= CancellationTokenSource.CreateLinkedTokenSource(loading);
    }

    public static void AdvResourceRelease(bool scenarioResourceOnly)
    {
        LoadAdvResource.Clear();
        End(AdvUnloadSource);
        AdvUnloadSource = null;
        if (scenarioResourceOnly) return;
        End(AdvUnloadSourceUI);
        (AdvUnloadSourceUI, IsInitToken) = (null, false);

        static void End(CancellationTokenSource? source)
        {
            source?.Cancel();
            source?.Dispose();
        }
    }

    public static Task ResourceSetupObject(string loadPath) => ResourceSetup(loadPath, ResourceManager.Load<Template>);

    public static Task ResourceSetupTexture2D(string loadPath) =>
        ResourceSetup(loadPath, static async (path, loading, unload) => (await ResourceManager.Load<Sprite>(path, loading, unload))?.Texture);

    public static Task ResourceSetupSprite(string loadPath) => ResourceSetup(loadPath, ResourceManager.Load<Sprite>);

    public static Task ResourceSetupSubCharaData(string loadPath) => ResourceSetup(loadPath, AdvSubCharaData.Load);

    public static Task ResourceSetupMovie(string loadPath) => ResourceSetup(loadPath, ResourceManager.Load<TextAsset>);

    /// <returns>none for what has not been loaded for this script, or is something else</returns>
    public static T? LoadResource<T>(string path) where T : class => LoadAdvResource.GetValueOrDefault(path) as T;

    public static SceneObject CreateGameObject(string path, SceneObject parent)
    {
        var created = (LoadResource<Template>(path) ?? throw new InvalidOperationException($"{path} has not been loaded for this script"))
            .Create(parent.Transform);
        created.SetLayer(parent.Layer, true);
        return created;
    }

    public static T CreateObject<T>(string path, SceneObject parent) where T : class =>
        CreateGameObject(path, parent).GetComponent<T>() ?? throw new InvalidOperationException($"{path} has no {typeof(T).Name} on its root");

    public static string ExtensionReplace(string path) => Path.ChangeExtension(path, null);

    /// <param name="count">of how many occurrences at most, from the start; below 0: of all</param>
    public static string StringReplace(string input, string oldValue, string newValue, int count) =>
        string.IsNullOrEmpty(input) || string.IsNullOrEmpty(oldValue) ? input
            : string.Join(newValue, input.Split(oldValue, count is < 0 or int.MaxValue ? int.MaxValue : count + 1));

    /// <summary>Only the viewer tells of every command that runs.</summary>
    public static void LogCommand(object message)
    {
        if (!IsActual) Log.Info($"{message}");
    }

    public static void LogWarning(object message) => Log.Warning($"{message}");

    public static void LogError(object message) => Log.Error($"{message}");

    public static void PrintException(object doer, Exception fault) => Log.Error($"{doer}", fault);

    /// <summary>A fault in one command or object must not keep the player in the story.</summary>
    public static void Attempt(object doer, Action step)
    {
        try { step(); }
        catch (Exception fault) { PrintException(doer, fault); }
    }

    static async Task ResourceSetup<T>(string loadPath, Func<string, CancellationToken, CancellationToken, Task<T?>> load) where T : class
    {
        AdvCancellationToken.ThrowIfCancellationRequested();
        if (LoadAdvResource.ContainsKey(loadPath)) return;
        if (await load(AdvSetting.Full(loadPath), AdvCancellationToken, AdvUnloadSource!.Token) is { } asset) LoadAdvResource[loadPath] = asset;
    }
}
