/*
 * Runs one chat of the phone from opening to closing. TorixPhoneMessageOn rebuilds the bubbles
 * from the group's log, starts the first unread message if there is one and then waits on _closed.
 * Going back completes that source through TorixPhoneMessageOff. The list dialog can put an old
 * message in place of the history, or leave for the VIP room. Add picks the side of a bubble by
 * its target and Fill its content.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.ServerData;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>One chat: its history, and the message that plays on below it.</summary>
public sealed partial class TorixPhoneChatView : Component
{
    const int RowsPerFrame = 10;

    [Field] Animator _messageFadeAnim = null!;
    [Field] Text _messageName = null!;
    [Field] SceneObject _messageEmptyObj = null!, _messageClassIconObj = null!;
    [Field] OskorImage _messageClassIcon = null!;
    [Field] ScrollView _messageScrollRect = null!;
    [Field] RowList _messageList = null!;
    [Field] Template _messageItemLBase = null!, _messageItemRBase = null!;
    [Field] OskorButton _messageBackBtn = null!, _messageListDialogBtn = null!;

    DearnessTorixPhoneModelIcon _iconModel = null!;
    TorixPhoneGroupData _openData = null!;
    /// <summary>
    /// Belongs to one opening: a completed source cannot wait again, so TorixPhoneMessageOn makes a
    /// new one before it sets the back action.
    /// </summary>
    TaskCompletionSource _closed = new();
    bool _isOpenLogDialog;

    bool IsHero => _openData.Type == DearnessTorixPhoneController.MessageGroupType.Chara;

    /// <summary>Done when the player has gone back, which is not possible while a reply is awaited or sent.</summary>
    public async Task TorixPhoneMessageOn(TorixPhoneGroupData group, DearnessTorixPhoneModelIcon iconModel)
    {
        (_openData, _iconModel, _closed) = (group, iconModel, new());
        BackActionManager.SetBackButtonAction(MassageOffAct);
        Object.SetActive(true);
        _messageFadeAnim.Play("In");
        (_messageName.Value, _messageClassIcon.Sprite) = (group.Name, iconModel.GetTorixIconSprite(group.Id));
        _messageClassIconObj.SetActive(IsHero);
        _messageEmptyObj.SetActive(group.IsMessageEmpty);
        await CreateLogMessage();
        if (group.MessageData is { } unread) Play(unread, isReConfirmationMessage: false);
        // The header's back button follows IsHeaderActionOff only during this wait. The
        // subscription is then gone, so the button is switched on by hand below.
        using (Observable.EveryValueChanged(this, static chat => !chat.IsHeaderActionOff).Subscribe(HeaderManager.SetEnableBackButton))
            await _closed.Task.WaitAsync(Object.Token);
        HeaderManager.SetEnableBackButton(true);
        Object.SetActive(false);
    }

    protected override void OnCreated()
    {
        _messageBackBtn.OnClickAsObservable().Where(_ => !IsHeaderActionOff).Bind(MassageOffAct, Object.Token, DialogButtonSEType.Cancel);
        _messageListDialogBtn.OnClickAsObservable().Where(_ => !IsHeaderActionOff).Bind(OpenMessageList, Object.Token);
    }

    async Task CreateLogMessage()
    {
        using var hold = ScreenTapManager.HoldTap();
        _messageList.Clear();
        // 25 rows go in as 10, 10 and 5 with a frame after each part, which spreads the work of a
        // long history.
        foreach (var rows in _openData.Log.Chunk(RowsPerFrame))
        {
            foreach (var row in rows) Fill(Add(row.Target), row);
            await Frames.Next(Object.Token);
        }
    }

    void MassageOffAct()
    {
        // The press is refused, but the action is registered again so that a later press still
        // arrives here.
        if (IsHeaderActionOff) BackActionManager.SetBackButtonAction(MassageOffAct);
        else TorixPhoneMessageOff();
    }

    void TorixPhoneMessageOff()
    {
        Stop();
        _closed.TrySetResult();
    }

    async Task OpenMessageList()
    {
        _isOpenLogDialog = true;
        try
        {
            var answer = await TorixPhoneMessageListDialog.Open(IsHero ? new(_openData.Id) : OfTeam(_openData.Id), Object.Token);
            if (answer.SceneMove)
            {
                Stop();
                DearnessVipRoomScene.ToNextScene();
            }
            else if (answer.MessageModel is { } old)
            {
                // Loaded before the list is cleared, so a failed load leaves the bubbles in place.
                // The talk is a new one at its first row and not among the group's own, so
                // replaying it does not add to the group's log.
                var talk = await _openData.ReConfirmationMessageLoad(old, Object.Token);
                _messageList.Clear();
                Play(talk, isReConfirmationMessage: true);
            }
        }
        finally
        {
            _isOpenLogDialog = false;
        }

        // The dialog reaches a team through one of its heroes, so the first member is passed for
        // it. A class without members would throw here.
        static TorixPhoneMessageListDialog.DialogArgs OfTeam(long classId) =>
            new(DomainModelManager.GetCharaModelCollectionGroupIdAndCharaIdMatchByClassId(classId)[0].CharaGroupId, CLimeMessageCategory.Class);
    }

    DearnessTorixPhoneMessage Add(string target)
    {
        // ScrollDown runs only as far as its frame wait before the bubble is added, so the scroll
        // itself comes afterwards.
        ScrollDown().Forget("chat");
        return _messageList.Add<DearnessTorixPhoneMessage>(target == TorixPhoneCommandData.Player ? _messageItemRBase : _messageItemLBase);
    }

    void Fill(DearnessTorixPhoneMessage bubble, TorixPhoneCommandData row)
    {
        var (isPlayer, icon) = (row.Target == TorixPhoneCommandData.Player, _iconModel.GetCharaIconSprite(row.IconId));
        if (row.CommandId == StampCommand)
        {
            // Resume logs a stamp only after IsPlayable has found its Arg to be an integer, so
            // history rows parse here.
            var stamp = _iconModel.GetStampSprite(int.Parse(row.Arg));
            if (isPlayer) bubble.PlayerImageItemInit(stamp);
            else bubble.CharaImageItemInit(row.Name, icon, stamp);
        }
        else if (isPlayer) bubble.PlayerTextItemInit(TorixPhoneGroupData.Personal(row.Text));
        else bubble.CharaTextItemInit(row.Name, TorixPhoneGroupData.Personal(row.Text), icon);
    }

    // The list has its new height only after the next layout.
    async Task ScrollDown()
    {
        await Frames.Next(Object.Token);
        _messageScrollRect.VerticalNormalizedPosition = 0;
    }
}
