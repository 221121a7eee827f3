namespace Pelso.SystemManager;

/// <summary>The arguments a scene is started with.</summary>
public interface ISceneArgs;

public interface IScene
{
    SceneType SceneType { get; }
    ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot);
}

/// <summary>The life of one scene on the screen, step by step.</summary>
public interface ISceneFacilitator
{
    HeaderType HeaderType { get; }
    string CurrentHeaderTitle { get; }
    List<string> CurrentHeaderTicker { get; }

    /// <summary>Whether the player can go on here when the move to the next scene fails.</summary>
    bool CanStay { get; }

    /// <summary>Ends when the scene has been unloaded.</summary>
    CancellationToken GetCancellationTokenOnSceneUnload();

    Task Download(CancellationToken cancellationToken);
    Task Load(CancellationToken cancellationToken);
    Task Init(CancellationToken cancellationToken);
    Task FadeIn(CancellationToken cancellationToken);
    Task Start(CancellationToken cancellationToken);
    Task BeforeSceneChange(CancellationToken cancellationToken);
    Task End(CancellationToken cancellationToken);
    Task FadeOut(CancellationToken cancellationToken);
    Task Unload(CancellationToken cancellationToken);
}
