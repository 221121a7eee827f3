/*
 * Takes a small manager through two lives to pin down how SystemManagerBase handles creation,
 * readiness and deletion. The state is static for the manager type, so the test deletes whatever
 * is there before it begins and again at its end.
 */
namespace Pelso.Application.Tests.SystemManager;

public sealed class LampManager : SystemManagerBase<LampManager>
{
    public bool IsCleaned { get; private set; }
    public void Light() => SetReady(true);
    public static CancellationToken Token => CancellationTokenOnDeleteSystem;

    protected override Task OnDeleteManager(CancellationToken cancellationToken)
    {
        IsCleaned = true;
        return Task.CompletedTask;
    }
}

public sealed class SystemManagerBaseTests
{
    [Fact]
    public async Task A_manager_is_ready_by_its_own_word_and_gone_with_its_tasks()
    {
        await LampManager.DeleteManager(default);
        var waiting = LampManager.WhenReady(default);
        var first = LampManager.CreateManager();
        Assert.Equal((true, false, false), (LampManager.IsCreated, LampManager.IsReady, waiting.IsCompleted));
        first.Light();
        await waiting;
        var token = LampManager.Token;

        // A token that is already cancelled stops the deletion before OnDeleteManager runs, so the
        // manager is still ready and not cleaned.
        await Assert.ThrowsAsync<OperationCanceledException>(() => LampManager.DeleteManager(new(true)));
        Assert.Equal((true, false), (LampManager.IsReady, first.IsCleaned));
        await LampManager.DeleteManager(default);
        Assert.Equal((false, false, true, true), (LampManager.IsCreated, LampManager.IsReady, first.IsCleaned, token.IsCancellationRequested));

        // The second life must inherit neither the readiness nor the cancelled token of the first.
        LampManager.CreateManager();
        Assert.False(LampManager.IsReady);
        Assert.False(LampManager.Token.IsCancellationRequested);
        await LampManager.DeleteManager(default);
    }
}
