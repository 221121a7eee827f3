using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Plays the state that the second column names; undone, the object stands as the state before has left it.</summary>
public abstract class AdvStateCommand<TItem>(AdvScenarioData row) : AdvItemCommand<TItem>(row) where TItem : AdvStatefulItem
{
    readonly string _animName = row.arg2;
    string _animNameOrigin = "";

    protected override void SaveBeforeState() => _animNameOrigin = Item.AnimName;

    protected override void DoCommand() => Item.Play(_animName, finishCallBack);

    protected override void BackCommand() => Item.Play(_animNameOrigin, 1f);
}
