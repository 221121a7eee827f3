using System.Globalization;
using Pelso.Engine.Templates;
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.ServerData;
using Pelso.SystemManager.HttpRequest.VIPRoom;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>One chat: its history, and the message that plays on below it.</summary>
public sealed class TorixPhoneChatView : Component
{
    const double AutoTime = 1;

    [Field] Text _messageName = null!;
    [Field] SceneObject _messageEmptyObj = null!;
    [Field] ScrollView _messageScrollRect = null!;
    [Field] RowList _bubbles = null!;
    [Field] Template _leftBubble = null!, _rightBubble = null!;
    [Field] OskorButton _messageBackBtn = null!, _messageListDialogBtn = null!;
    [Field] OskorButton[] _choiceBtns = null!;

    TorixPhoneGroupData _group = null!;
    CancellationTokenSource? _playing;
    bool _isClosed, _isHeld, _isListOpen;

    /// <summary>Done when the player has gone back, which is not possible while a reply is awaited or sent.</summary>
    public async Task View(TorixPhoneGroupData group)
    {
        (_group, _isClosed, _isHeld) = (group, false, false);
        Object.SetActive(true);
        using var open = CancellationTokenSource.CreateLinkedTokenSource(Object.Token);
        _messageBackBtn.OnClickAsObservable().Bind(Close, open.Token, DialogButtonSEType.Cancel);
        _messageListDialogBtn.OnClickAsObservable().Where(_ => !_isHeld).Bind(() => OpenMessageList(open.Token), open.Token);
        BackActionManager.SetBackButtonAction(Close);
        _messageName.Value = group.Hero.CharaName;
        _messageEmptyObj.SetActive(group.Unread == null && !group.Log.Any());
        _bubbles.Clear();
        foreach (var row in group.Log) Add(row);
        if (group.Unread is { } unread) Start(unread, isLive: true, open.Token);
        await Frames.Until(() => _isClosed, open.Token);
        open.Cancel();
        Object.SetActive(false);
    }

    void Close()
    {
        _isClosed = !_isHeld;
        if (_isHeld) BackActionManager.SetBackButtonAction(Close);
    }

    async Task OpenMessageList(CancellationToken token)
    {
        _isListOpen = true;
        var answer = await TorixPhoneMessageListDialog.Open(new(_group.Hero.CharaGroupId), token);
        if (answer.SceneMove)
        {
            _playing?.Cancel();
            DearnessVipRoomScene.ToNextScene();
        }
        else if (answer.MessageModel is { } old)
        {
            var reader = await _group.Open(old, Object.Token);
            _bubbles.Clear();
            Start(reader, isLive: false, token);
        }
        _isListOpen = false;
    }

    void Start(ChatReader reader, bool isLive, CancellationToken token)
    {
        _playing?.Cancel();
        _playing = CancellationTokenSource.CreateLinkedTokenSource(token);
        ButtonFlow.Start(() => Play(reader, isLive, _playing.Token));
    }

    async Task Play(ChatReader reader, bool isLive, CancellationToken token)
    {
        while (true)
        {
            await Frames.While(() => _isListOpen, token);
            if (reader.IsEnded) break;
            var (row, said) = (reader.Current, reader.Log.Count);
            if (row.CommandId == ChoiceCommand) await Hold(Choose(reader, isLive, token));
            else
            {
                if (row is { CommandId: TextCommand, Target: TorixPhoneCommandData.Player }) await Hold(Ask([row.Text], token));
                reader.Advance();
            }
            if (reader.Log.Count > said) Add(reader.Log[^1]);
            if (row.CommandId == JumpLabelCommand) continue;
            await Frames.Delay(AutoTime + (row.CommandId == WaitCommand ? double.Parse(row.Arg, CultureInfo.InvariantCulture) : 0), token);
        }
        if (isLive) await Hold(APILimeRead.Requesth(reader.Message.LimeMessageId, token));
    }

    async Task Choose(ChatReader reader, bool isLive, CancellationToken token)
    {
        var option = await Ask(reader.Current.Text.Split(','), token);
        if (isLive && reader.LabelOf(option) != null)
            await APILimeAnswer.Requesth(reader.Question!.LimeAnswerModelCollection.First(answer => answer.LimeAnswerDirectionId == option + 1).ID, token);
        reader.Choose(option);
    }

    async Task<int> Ask(string[] options, CancellationToken token)
    {
        foreach (var (button, option) in _choiceBtns.Zip(options))
        {
            button.Object.SetActive(true);
            button.Object.GetComponentsInChildren<Text>().First().Value = TorixPhoneGroupData.Personal(option);
        }
        var chosen = await _choiceBtns.Select(static (button, i) => button.OnClickAsObservable().Select(_ => i)).Merge().FirstAsync(token);
        SoundManager.PlaySeTap();
        foreach (var button in _choiceBtns) button.Object.SetActive(false);
        return chosen;
    }

    async Task Hold(Task step)
    {
        _isHeld = true;
        try { await step; }
        finally { _isHeld = false; }
    }

    void Add(TorixPhoneCommandData row)
    {
        _bubbles.Add<DearnessTorixPhoneMessage>(row.Target == TorixPhoneCommandData.Player ? _rightBubble : _leftBubble).Show(row).Forget("bubble");
        ScrollDown().Forget("chat");
    }

    // The list has its new height only after the next layout.
    async Task ScrollDown()
    {
        await Frames.Next(Object.Token);
        await Frames.Next(Object.Token);
        _messageScrollRect.VerticalNormalizedPosition = 0;
    }
}
