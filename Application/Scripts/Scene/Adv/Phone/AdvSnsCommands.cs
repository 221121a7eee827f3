/*
 * Script commands for the chat on a phone: typing dots, messages, stamps, focus and read marks. In
 * AdvSnsCommand, BeginDoCommand has Write find or make the message, shows it and moves the focus;
 * DoCommand then adds dots, sound or a text feed. A message can take over the item that a wait
 * command made under the same id, so the dots turn into words. While a sent message holds the
 * scenario, the phone's UpdateAct watches for speed-up; Complete and BackCommand both clear it.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Shows the message whose id the second column has, making it if it is new.</summary>
public abstract class AdvSnsCommand(AdvScenarioData row) : AdvItemCommand<AdvMobilePhone>(row)
{
    protected readonly string _snsId = row.arg2;
    /// <summary>
    /// Set in BeginDoCommand; DoCommand and BackCommand rely on it.
    /// </summary>
    protected AdvSnsItem _item = null!;
    bool _wasShown, _wasWait;
    string? _oldId;

    protected override AdvPace Pace => AdvPace.Immediate;

    /// <param name="known">the message that has this id already</param>
    protected abstract AdvSnsItem Write(AdvSnsItem? known);

    /// <summary>
    /// Read before Write can make the message. A new id counts as not shown, so stepping back hides
    /// the message but leaves it on the phone, where a second run finds it as known.
    /// </summary>
    protected override void SaveBeforeState() =>
        (_wasShown, _wasWait, _oldId) = (Item.GetSnsItem(_snsId)?.Object.ActiveSelf == true, Item.GetWaitFlag(_snsId), Item.FocusSnsItemId);

    protected override void BeginDoCommand()
    {
        _item = Write(Item.GetSnsItem(_snsId));
        _item.Object.SetActive(true);
        Item.FocusNewItems();
    }

    protected override void BackCommand()
    {
        // The watcher goes first, so that it cannot complete a command that is being undone.
        Item.UpdateAct = null;
        Item.TextFeedEnd();
        _item.SetWait(_wasWait);
        _item.Object.SetActive(_wasShown);
        Item.FocusItems(_oldId);
    }
}

public sealed class AdvCommandSnsMessageWait(AdvScenarioData row) : AdvSnsCommand(row)
{
    protected override AdvSnsItem Write(AdvSnsItem? known) => known ?? Item.WaitMessage(_snsId);

    /// <summary>
    /// Also turns a message that already has its words back into dots; _wasWait remembers which of
    /// the two it was.
    /// </summary>
    protected override void DoCommand() => _item.SetWait(true);
}

/// <summary>Somebody sends something. It waits for a tap even in auto mode, but not in speed-up.</summary>
public abstract class AdvSnsSendCommand(AdvScenarioData row) : AdvSnsCommand(row)
{
    const int SendSound = 57;

    protected readonly string _readText = row.arg6;
    readonly string _charaName = row.arg3, _icon = row.arg4, _sound = row.arg7.Or("On");

    protected override AdvPace Pace => commandNoWait ? AdvPace.Immediate : AdvPace.Hold;
    protected string Sender => ReplacePlayerName(_charaName);
    protected Sprite? Icon => MasterData.Picture(_icon);

    protected override void DoCommand()
    {
        if (_sound == "On") PlayCommonSe(SendSound);
        // Without a wait there is nothing to watch, and null also clears a watcher that was still
        // set.
        Item.UpdateAct = commandNoWait ? null : WatchSpeedUp;
    }

    protected override void DoCommandInTapAction()
    {
        Complete();
        NextCommand();
    }

    /// <summary>
    /// Does nothing and stays in place until speed-up is on. Complete then removes it, so the wait
    /// is cleared once and not on each later update.
    /// </summary>
    void WatchSpeedUp()
    {
        if (!advView.IsSpeedUp) return;
        Complete();
        WaitClear();
    }

    void Complete()
    {
        Item.UpdateAct = null;
        Item.TextFeedEnd();
    }
}

public sealed class AdvCommandSnsMessage(AdvScenarioData row) : AdvSnsSendCommand(row)
{
    readonly bool _isTextFeed = row.arg5 == "On";

    string Message => ReplacePlayerName(Row.text);

    /// <summary>
    /// A known item is filled in place, which keeps one item for each id. Only a new id adds a
    /// message.
    /// </summary>
    protected override AdvSnsItem Write(AdvSnsItem? known) =>
        known == null ? Item.AddMessage(Sender, _snsId, Icon, Message, _readText) : AdvMobilePhone.SetWaitMessage(known, Sender, Icon, Message, _readText);

    protected override void DoCommand()
    {
        // The feed is started by id, so the message must have been written in BeginDoCommand by
        // now.
        if (_isTextFeed) Item.TextFeedStart(_snsId);
        base.DoCommand();
    }

    protected override bool BackCommandWait() => _isTextFeed;
}

public sealed class AdvCommandSnsStamp(AdvScenarioData row) : AdvSnsSendCommand(row)
{
    readonly string _stamp = row.arg5;

    protected override AdvSnsItem Write(AdvSnsItem? known) => known ?? Item.AddStamp(Sender, _snsId, Icon, MasterData.Picture(_stamp), _readText);
}

public sealed class AdvCommandSnsFocus(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, string?>(row, row.arg2, static phone => phone.FocusSnsItemId, static (phone, id) => phone.FocusItems(id));

/// <summary>Sets the read mark of one message, or without an id of all that are there.</summary>
public sealed class AdvCommandSnsRead(AdvScenarioData row) : AdvItemCommand<AdvMobilePhone>(row)
{
    readonly string _snsId = row.arg2, _readText = row.arg3;
    readonly bool _isSetTextAll = row.arg2.IsBlank;
    List<string> _oldTextList = [];

    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void SaveBeforeState() => _oldTextList = Item.GetReadTextAll();

    protected override void DoCommand()
    {
        // The saved list also gives the count: with three messages the text is repeated three
        // times. SaveBeforeState must therefore have run.
        if (_isSetTextAll) Item.SetReadTextAll(Enumerable.Repeat(_readText, _oldTextList.Count));
        else Item.SetReadText(_snsId, _readText);
    }

    /// <summary>
    /// Writes the whole list back even if one mark was changed, so the changed one need not be
    /// remembered.
    /// </summary>
    protected override void BackCommand() => Item.SetReadTextAll(_oldTextList);
}
