/*
 * Gathers the pictures of the level scene in a ResourceSet. The Create methods queue a path and
 * the Get methods look up the same path after loading, so a picture has to be created before it is
 * asked for.
 */
namespace Pelso.Scene.Event.ClassEvent;

/// <summary>The pictures of the screens before an event's battle, by what they show.</summary>
public sealed class ClassEventBattleLevelResourceHandler : ResourceSet
{
    /// <summary>
    /// Set by the callback of the load, and left null if the event has no background row.
    /// </summary>
    Sprite? _background;

    public void CreateItemIcon(ItemModel ticket) => Add<Sprite>(ticket.GetIconExchangePath());
    public Sprite? GetItemIcon(ItemModel ticket) => Get<Sprite>(ticket.GetIconExchangePath());
    public void CreateEnemeisSdIcon(EventBattleModel battle) => Add<Sprite>(battle.GetIconPath());
    public Sprite? GetEnemeisSdIcon(EventBattleModel battle) => Get<Sprite>(battle.GetIconPath());
    public Sprite? GetBackground() => _background;

    public void CreateBackground(ClassEventModel classEvent)
    {
        if (ServerDataManager.GetDEventBattleSelectBgList(classEvent.EventDirectionId) is { } row)
            Add<Sprite>(row.BackgroundPath, sprite => _background = sprite);
    }
}
