using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Sets one thing about a display object and goes on at once; undone, it sets what was there before.</summary>
public abstract class AdvValueCommand<TItem, TValue>(AdvScenarioData row, TValue wanted, Func<TItem, TValue> get, Action<TItem, TValue> set)
    : AdvItemCommand<TItem>(row) where TItem : AdvItemBase
{
    TValue _origin = default!;

    protected override AdvPace Pace => AdvPace.Immediate;
    protected virtual TValue Wanted => wanted;

    protected override void SaveBeforeState() => _origin = get(Item);

    protected override void DoCommand() => set(Item, Wanted);

    protected override void BackCommand() => set(Item, _origin);
}

/// <summary>Shows or hides a display object without a fade.</summary>
public abstract class AdvActiveCommand<TItem>(AdvScenarioData row, bool isShown)
    : AdvValueCommand<TItem, bool>(row, isShown, static item => item.ActiveSelf, static (item, isOn) => item.SetActive(isOn)) where TItem : AdvItemBase;
