using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>A command on one display object: finds or makes it, notes how it stands, waits unless "NoWait", and puts it back when undone.</summary>
public abstract class AdvItemCommand<TItem>(AdvScenarioData row) : AdvCommandBase(row) where TItem : AdvItemBase
{
    protected TItem Item { get; private set; } = null!;
    protected AdvItemState Before { get; private set; } = null!;
    protected virtual string ItemLabel => label;
    protected override AdvPace Pace => AdvPace.UnlessNoWait;

    protected virtual TItem? Find() => advView.GetItemBase(ItemLabel) as TItem;

    /// <summary>None: the command acts only on what an earlier row has made.</summary>
    protected virtual TItem? Create() => null;

    /// <summary>Makes the object, hidden, and registers it under the command's label.</summary>
    protected TItem CreateItem(string template, SceneObject parent) => advView.CreateItem<TItem>(template, parent, ItemLabel);

    protected override bool Init() => (Item = (Find() ?? Create())!) != null;

    protected override void SaveBeforeState() => Before = new(Item);

    protected override void BackCommand()
    {
        Item.Stop();
        Item.FadeStop();
        Item.TweenEnd();
        Before.Restore();
    }
}
