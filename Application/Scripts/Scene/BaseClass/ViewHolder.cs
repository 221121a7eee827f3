/*
 * Stores a screen's views under their exact class, so adding a second view of one class throws.
 */
namespace Pelso.Scene;

public sealed class ViewHolder : RoleHolder<ViewBase>
{
    public IReadOnlyList<ViewBase> Views => Parts;
    public void AddViews(params ViewBase[] views) => AddParts(views);
    public TView? GetView<TView>() where TView : ViewBase => GetPart<TView>();
    public bool TrySetView<TView>(ref TView view) where TView : ViewBase => TrySetPart(ref view);
}
