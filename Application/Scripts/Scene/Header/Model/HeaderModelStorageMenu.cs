/*
 * Opens the storage menu on a tap. Subscribers of OnOpenStorageMenu are told first, so their
 * handlers run before the menu is asked to open.
 */
namespace Pelso.Scene.Header;

public sealed class HeaderModelStorageMenu : ModelBase
{
    readonly Subject<Unit> _onOpenStorageMenu = new();

    public Observable<Unit> OnOpenStorageMenu() => _onOpenStorageMenu;

    public Task OpenStorageMenu(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        SoundManager.PlaySeTap();
        _onOpenStorageMenu.OnNext(Unit.Default);
        return StorageMenuManager.Open(cancellationToken);
    }
}
