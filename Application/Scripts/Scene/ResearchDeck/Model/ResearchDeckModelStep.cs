/*
 * Carries a step from page to page with one completion source: ShowPage puts a fresh one in place,
 * WaitNext waits on it and Finish completes it.
 */
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>What the three steps have in common.</summary>
public abstract class ResearchDeckModelStep(DisplaySelectType step) : ModelBase, IResearchDeckModel
{
    TaskCompletionSource _next = new();

    public DisplaySelectType DisplaySelectType => step;
    /// <summary>
    /// Step n takes the texts 2n - 1 and 2n, so step 2 has 3 and 4.
    /// </summary>
    public List<string> HeaderTicker { get; } = [ResearchDeckCommon.GetTickerString(2 * (int)step - 1), ResearchDeckCommon.GetTickerString(2 * (int)step)];
    public CancellationToken CancellationToken { get; set; }
    public ResearchDeckResourceHandler ResourceHandler { get; set; } = null!;
    public ResearchDeckInfo ResearchDeckInfo { get; set; } = null!;
    public Func<DisplaySelectType, bool, Task> FuncTaskDisplay { get; set; } = null!;
    public bool IsNext => _next.Task.IsCompleted;

    public abstract void Prepare();
    public virtual void Initialize() { }
    public abstract Task Display();
    public abstract DisplaySelectType Close();
    public abstract void HeaderButtonClickAction();

    /// <summary>
    /// Waits on the source in place at the call, so it must come after ShowPage; a cancelled token
    /// ends the wait with an exception.
    /// </summary>
    public Task WaitNext() => _next.Task.WaitAsync(CancellationToken);

    /// <summary>
    /// TrySetResult lets a second call, as from a quick double tap, pass without an error.
    /// </summary>
    protected void Finish() => _next.TrySetResult();

    protected Task ShowPage(bool isInit = false)
    {
        // Renewed before the page is brought, or a step visited again would count as finished at
        // once.
        _next = new();
        return FuncTaskDisplay(step, isInit);
    }
}
