namespace Pelso.Scene.Gasha;

/// <summary>Of a dialog that is filled once, before it comes in.</summary>
public sealed class GashaDialogPresenter(Roles roles, Func<CancellationToken, Task> fill) : PresenterBase(roles)
{
    public override Task Start(CancellationToken cancellationToken) => fill(Token);
}
