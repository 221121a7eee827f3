/*
 * Prepares the history view, then starts dealing its cards.
 */
namespace Pelso.Scene.Gasha.GashaHistory;

public sealed class GashaHistoryPresenterMain(Roles roles, GashaHistoryScene.SceneArgs args) : PresenterBase(roles)
{
    readonly GashaHistoryView _view = roles.View<GashaHistoryView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // Must come before SetUp, which reads the cards from these arguments.
        _view.SetArgs(args);
        _view.Init();
        return _view.SetUp(Token);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        // Not awaited, so Start completes while the cards are still being dealt.
        _view.Deal().Forget("history");
        return Task.CompletedTask;
    }
}
