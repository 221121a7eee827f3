namespace Pelso.Scene.ResearchDeck;

/// <summary>What lies behind the pages. Its band comes and goes with the heroes.</summary>
public sealed class ResearchDeckBackView : ViewBase
{
    [Field] ResearchDeckBackBgView _backView = null!;

    public Task TaskPlayOn(CancellationToken token) => _backView.TaskPlayOn(token);
    public Task TaskPlayIn(CancellationToken token) => _backView.TaskPlayIn(token);
    public Task TaskPlayOut(CancellationToken token) => _backView.TaskPlayOut(token);
}
