using Pelso.Engine.Animation;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>One list of the library. It is filled unseen, takes taps only while it is shown, and sleeps once it has left.</summary>
public abstract class StorySelectPageView : ViewBase, IStorySelectView
{
    [Field] Animator _ctrlAnim = null!;
    [Field] CanvasGroup _canvasGroup = null!;

    protected StorySelectFacilitator Facilitator { get; private set; } = null!;
    protected StorySelectData Data => Facilitator.Data;
    protected CancellationToken Token => Object.Token;
    protected bool TakesTaps { set => _canvasGroup.BlocksRaycasts = value; }

    public void Init(StorySelectFacilitator facilitator)
    {
        Facilitator = facilitator;
        Wire();
    }

    public Task SetUp(CancellationToken cancellationToken)
    {
        TakesTaps = false;
        Object.SetActive(true);
        _ctrlAnim.Play("Off");
        _ctrlAnim.Update(0);
        return Fill(cancellationToken);
    }

    public virtual Task Move(CancellationToken cancellationToken)
    {
        TakesTaps = true;
        return _ctrlAnim.In(cancellationToken);
    }

    public async Task Leave(CancellationToken cancellationToken)
    {
        await _ctrlAnim.Out(cancellationToken);
        Object.SetActive(false);
    }

    /// <summary>Once for the scene.</summary>
    protected virtual void Wire() { }

    /// <summary>Before each showing.</summary>
    protected abstract Task Fill(CancellationToken cancellationToken);
}
