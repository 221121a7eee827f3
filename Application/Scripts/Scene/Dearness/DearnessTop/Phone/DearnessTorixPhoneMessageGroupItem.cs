/*
 * Shows a chat's icon, name, preview text and unread mark in a list row, and runs the action it is
 * given when tapped. It holds no link to the chat itself; the phone controller fills it.
 */
namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>One chat in the phone's list.</summary>
public sealed class DearnessTorixPhoneMessageGroupItem : Component
{
    [Field] OskorButton _messageBtn = null!;
    [Field] OskorImage _torixIcon = null!;
    [Field] Text _charaName = null!, _talkText = null!;
    [Field] SceneObject _unReadObj = null!;

    public void Init(Sprite? icon, string name) => (_torixIcon.Sprite, _charaName.Value) = (icon, name);

    /// <summary>
    /// Line breaks become spaces to keep the preview on one line, and an empty text hides its
    /// object.
    /// </summary>
    public void SetTalkText(string text)
    {
        _talkText.Value = text.ReplaceLineEndings(" ");
        _talkText.Object.SetActive(text.Length > 0);
    }

    public void SetReadActive(bool isUnread) => _unReadObj.SetActive(isUnread);

    public void SetMessegeOpenAct(Func<Task> open, CancellationToken token) =>
        _messageBtn.OnClickAsObservable().Bind(open, token, DialogButtonSEType.Confirm);
}
