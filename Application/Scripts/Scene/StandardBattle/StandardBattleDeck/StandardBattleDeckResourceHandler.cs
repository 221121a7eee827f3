/*
 * Queues the enemy's picture and keeps it; it is null until the load has delivered it.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

public sealed class StandardBattleDeckResourceHandler : ResourceSet
{
    Sprite? _enemy;

    public void CreateEnemeisSdIcon(string path) => Add<Sprite>(path, sprite => _enemy = sprite);
    public Sprite? GetEnemeisSdIcon() => _enemy;
}
