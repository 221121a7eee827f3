using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>One of the steps before a run.</summary>
public abstract class ResearchDeckModelStep(DisplaySelectType step) : ModelBase
{
    TaskCompletionSource _next = new();

    public DisplaySelectType DisplaySelectType => step;
    public List<string> HeaderTicker { get; } = [ResearchDeckCommon.GetTickerString(2 * (int)step - 1), ResearchDeckCommon.GetTickerString(2 * (int)step)];
    public CancellationToken CancellationToken { get; set; }
    public ResourceSet ResourceHandler { get; set; } = null!;
    public ResearchDeckInfo ResearchDeckInfo { get; set; } = null!;

    /// <summary>Brings a step's page; the screen's first one stands at once.</summary>
    public Func<DisplaySelectType, bool, Task> FuncTaskDisplay { get; set; } = null!;

    /// <summary>The player has finished the step, forwards or back.</summary>
    public bool IsNext => _next.Task.IsCompleted;

    /// <summary>Names the pictures that it needs.</summary>
    public abstract void Prepare();

    /// <summary>Once they are loaded.</summary>
    public virtual void Initialize() { }

    /// <summary>Done when its page stands.</summary>
    public abstract Task Display();

    /// <returns>the step that follows</returns>
    public abstract DisplaySelectType Close();

    public abstract void HeaderButtonClickAction();

    public Task WaitNext() => _next.Task.WaitAsync(CancellationToken);

    protected void Finish() => _next.TrySetResult();

    protected Task ShowPage(bool isInit = false)
    {
        _next = new();
        return FuncTaskDisplay(step, isInit);
    }
}
