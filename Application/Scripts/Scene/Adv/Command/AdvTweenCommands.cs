using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>The columns from the second on: type, arguments, ease, and the height about which it turns.</summary>
public abstract class AdvTweenCommand<TItem>(AdvScenarioData row) : AdvItemCommand<TItem>(row) where TItem : AdvItemBase
{
    readonly string _type = row.arg2, _arg = row.arg3, _easeType = row.arg4, _yParam = row.arg5;

    protected override void DoCommand()
    {
        if (!_yParam.IsBlank) Item.SetPivot(Item.PositionToPivot(_yParam.Float()));
        Item.Tween(_type, _arg, _easeType, finishCallBack);
    }

    protected override void BackCommand()
    {
        Item.TweenEnd();
        Before.Restore();
    }
}

/// <summary>A tween that still runs is taken to its end first.</summary>
public abstract class AdvSoleTweenCommand<TItem>(AdvScenarioData row) : AdvTweenCommand<TItem>(row) where TItem : AdvItemBase
{
    protected override void BeginDoCommand()
    {
        Item.TweenEnd();
        Before.Restore();
    }
}

public sealed class AdvCommandLive2DTween(AdvScenarioData row) : AdvSoleTweenCommand<AdvLive2dChr>(row);

public sealed class AdvCommandSubCharacterTween(AdvScenarioData row) : AdvSoleTweenCommand<AdvSubCharacter>(row);

public sealed class AdvCommandTween(AdvScenarioData row) : AdvTweenCommand<AdvItemBase>(row)
{
    protected override AdvItemBase? Find() => base.Find() is (AdvStandingPicture or AdvBg or AdvObj or AdvEffect) and var item ? item : null;
}
