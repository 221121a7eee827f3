using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Shows the message whose id the second column has, making it if it is new.</summary>
public abstract class AdvSnsCommand(AdvScenarioData row, bool isStamp, bool isOwn) : AdvItemCommand<AdvMobilePhone>(row)
{
    (bool IsShown, bool IsWait, AdvSnsItem? Focus) _origin;

    protected AdvSnsItem Message { get; private set; } = null!;
    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void SaveBeforeState()
    {
        Message = Item.GetSnsItem(Row.arg2) ?? Item.AddItem(Row.arg2, isStamp, isOwn);
        _origin = (Message.Object.ActiveSelf, Message.isWait, Item.Focus);
    }

    protected override void BeginDoCommand()
    {
        Item.Focus = null;
        Message.Object.SetActive(true);
    }

    protected override void BackCommand()
    {
        (Item.UpdateAct, Item.Focus) = (null, _origin.Focus);
        Message.TextFeedEnd();
        Message.SetWait(_origin.IsWait);
        Message.Object.SetActive(_origin.IsShown);
    }
}

public sealed class AdvCommandSnsMessageWait(AdvScenarioData row) : AdvSnsCommand(row, false, false)
{
    protected override void DoCommand() => Message.SetWait(true);
}

/// <summary>Somebody sends something. It waits for a tap even in auto mode, but not in speed-up.</summary>
public abstract class AdvSnsSendCommand(AdvScenarioData row, bool isStamp) : AdvSnsCommand(row, isStamp, row.arg3.IsBlank)
{
    const int SendSound = 57;

    protected override AdvPace Pace => commandNoWait ? AdvPace.Immediate : AdvPace.Hold;

    protected override void BeginDoCommand()
    {
        base.BeginDoCommand();
        Message.SetSender(ReplacePlayerName(Row.arg3), MasterData.Picture(Row.arg4));
        Message.ReadText = Row.arg6;
        if (Row.arg7.Or("On") == "On") PlayCommonSe(SendSound);
        Item.UpdateAct = commandNoWait ? null : WatchSpeedUp;
    }

    protected override void DoCommandInTapAction()
    {
        Complete();
        NextCommand();
    }

    void WatchSpeedUp()
    {
        if (!advView.IsSpeedUp) return;
        Complete();
        WaitClear();
    }

    void Complete()
    {
        Item.UpdateAct = null;
        Message.TextFeedEnd();
    }
}

public sealed class AdvCommandSnsMessage(AdvScenarioData row) : AdvSnsSendCommand(row, false)
{
    bool IsTextFeed => Row.arg5 == "On";

    protected override void DoCommand() => Message.SetText(ReplacePlayerName(Row.text), IsTextFeed);

    protected override bool BackCommandWait() => IsTextFeed;
}

public sealed class AdvCommandSnsStamp(AdvScenarioData row) : AdvSnsSendCommand(row, true)
{
    protected override void DoCommand() => Message.SetStamp(MasterData.Picture(Row.arg5));
}

public sealed class AdvCommandSnsFocus(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, AdvSnsItem?>(row, null, static phone => phone.Focus, static (phone, message) => phone.Focus = message)
{
    protected override AdvSnsItem? Wanted => Item.GetSnsItem(Row.arg2) ?? Item.Focus;
}

/// <summary>Sets the read mark of one message, or without an id of all that are there.</summary>
public sealed class AdvCommandSnsRead(AdvScenarioData row) : AdvItemCommand<AdvMobilePhone>(row)
{
    List<(AdvSnsItem Message, string Mark)> _origin = [];

    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void SaveBeforeState() =>
        _origin = [.. from message in Item.SnsItems where Row.arg2.IsBlank || message.snsId == Row.arg2 select (message, message.ReadText)];

    protected override void DoCommand() => _origin.ForEach(one => one.Message.ReadText = Row.arg3);

    protected override void BackCommand() => _origin.ForEach(static one => one.Message.ReadText = one.Mark);
}
