using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>The columns from the second on: type, arguments, ease, and the height about which it turns.</summary>
public abstract class AdvTweenCommand<TItem>(AdvScenarioData row) : AdvItemCommand<TItem>(row) where TItem : AdvItemBase
{
    protected override void DoCommand()
    {
        if (!Row.arg5.IsBlank) Item.SetPivot(Item.PositionToPivot(Row.arg5.Float()));
        Item.Tween(Row.arg2, Row.arg3, Row.arg4, finishCallBack);
    }

    protected override void BackCommand()
    {
        Item.TweenEnd();
        Before.Restore(Item);
    }
}

/// <summary>A tween that still runs is taken to its end first.</summary>
public abstract class AdvSoleTweenCommand<TItem>(AdvScenarioData row) : AdvTweenCommand<TItem>(row) where TItem : AdvItemBase
{
    protected override void BeginDoCommand()
    {
        Item.TweenEnd();
        Before.Restore(Item);
    }
}

public sealed class AdvCommandLive2DTween(AdvScenarioData row) : AdvSoleTweenCommand<AdvLive2dChr>(row);

public sealed class AdvCommandSubCharacterTween(AdvScenarioData row) : AdvSoleTweenCommand<AdvSubCharacter>(row);

public sealed class AdvCommandTween(AdvScenarioData row) : AdvTweenCommand<AdvItemBase>(row)
{
    protected override AdvItemBase? Find() => base.Find() is (AdvStandingPicture or AdvBg or AdvObj or AdvEffect) and var item ? item : null;
}
