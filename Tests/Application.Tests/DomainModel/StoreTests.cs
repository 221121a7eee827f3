namespace Pelso.Application.Tests.DomainModel;

/// <summary>Tests that read the models through their store, over made-up tables that each test can change first.</summary>
public abstract class StoreTests : IAsyncLifetime
{
    protected SampleTables Tables { get; } = new();
    protected DomainModelManager Manager { get; private set; } = null!;

    public ValueTask InitializeAsync()
    {
        DomainModelManager.Source = Tables;
        Manager = DomainModelManager.CreateManager();
        return ValueTask.CompletedTask;
    }

    public async ValueTask DisposeAsync()
    {
        await DomainModelManager.DeleteManager(default);
        GC.SuppressFinalize(this);
    }
}
