using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Live2D;
using Pelso.Utility;

namespace Pelso.LookTool;

/// <summary>A page on which something living is tried through the game's own controllers.</summary>
public abstract class LivingPage : Component
{
    [Field] ChoicePanel _panel = null!;

    Task _busy = Task.CompletedTask;

    /// <summary>Nothing is being painted or loaded.</summary>
    public bool IsReady => _busy.IsCompleted;

    protected Backstage Backstage { get; private set; } = null!;
    protected ChoicePanel Panel => _panel;

    public void Open(Backstage backstage)
    {
        Backstage = backstage;
        Load(Prepare);
    }

    protected abstract Task Prepare();

    /// <summary>One thing at a time; meanwhile the choices rest.</summary>
    protected void Load(Func<Task> work)
    {
        if (IsReady) (_busy = Run()).Forget(Object.Name);

        async Task Run()
        {
            _panel.IsWaiting = true;
            try { await work(); }
            finally { _panel.IsWaiting = false; }
        }
    }

    /// <summary>Lets the user leaf through a list, and shows its first entry.</summary>
    protected Task Leaf(string heading, IReadOnlyList<string> paths, Func<string, Task> show)
    {
        var place = 0;
        Text caption = null!;
        caption = _panel.Offer(heading, 4, [("first", () => Turn(-place)), ("before", () => Turn(-1)), ("next", () => Turn(1)), ("five on", () => Turn(5))]);
        return Show();

        void Turn(int by) => Load(() =>
        {
            place = (place + by + paths.Count) % paths.Count;
            return Show();
        });

        Task Show()
        {
            caption.Value = $"{heading}: {Path.GetFileNameWithoutExtension(paths[place])}";
            return show(paths[place]);
        }
    }

    /// <summary>Fails as cancelled when the page has been left meanwhile.</summary>
    protected async Task Need(params string[] beginnings)
    {
        await Backstage.Need(beginnings);
        Object.Token.ThrowIfCancellationRequested();
    }

    protected async Task LoadCharacters(params string[] paths)
    {
        string[] tables = ["Live2DFace", "Live2DParts", "Live2DHeight"];
        await Need([.. tables.Select(static table => PelsoPathGetter.Live2DBasePath + table),
            .. paths.Select(static path => Path.ChangeExtension(path, null))]);
        foreach (var path in paths) await Live2dController.LoadModel(path, Object.Token);
    }
}
