using Pelso.Engine;
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.LookTool;

/// <summary>Where one template stands to be looked at and tried: a screen by itself, a widget on the game's calm ground.</summary>
public sealed class Stage(FolderSource source) : IDisposable
{
    /// <summary>Pages of living things, which need some of the running game behind them.</summary>
    public static readonly string[] LivingPages = ["Living/Character", "Living/Team", "Living/Fighter", "Living/Stone", "Living/Figures", "Living/Effects"];

    SceneObject? _shown;
    Backstage? _backstage;

    public void Dispose()
    {
        _shown?.Destroy();
        _backstage?.Dispose();
    }

    public SceneObject Show(string name)
    {
        _shown?.Destroy();
        _backstage?.Strike();
        var template = source.FindTemplate(name) ?? throw new Engine.Assets.TextFileException(name, 0, "there is no such template");
        if (LivingPages.Contains(name)) return _shown = (_backstage ??= new(source)).Show(template);
        if (EventSystem.Current == null) new SceneObject("events", null, false).Add<EventSystem>();
        var scene = new SceneObject("stage");
        scene.Add<Canvas>();
        scene.Add<GraphicRaycaster>();
        _shown = scene;
        if (Look.FindSprite("ground") is { } ground) scene.Add<Image>().Sprite = ground;
        var shown = template.Create(scene.Transform);
        foreach (var sampled in shown.GetComponentsInChildren<IHasSample>(true).ToArray()) sampled.ShowSample();
        foreach (var animator in shown.GetComponentsInChildren<Animator>().ToArray())
            if (animator.GetState().Is("Off") && animator.Has("In")) animator.Play("In");
        return shown;
    }
}
