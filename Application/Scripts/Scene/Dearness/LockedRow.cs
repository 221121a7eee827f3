using OskorUI.ColorManagement;

namespace Pelso.Scene.Dearness;

/// <summary>A row for something that has to be earned before it can be played.</summary>
public abstract class LockedRow : Component
{
    [Field] OskorButton _button = null!;
    [Field] Text _text = null!;
    [Field] SceneObject _lockIcon = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    protected Observable<Unit> OnClick => _button.OnClickAsObservable();

    protected void Show(string title, bool isLocked, bool isPlayable)
    {
        _text.Value = title;
        _lockIcon.SetActive(isLocked);
        _colorSetController.applyingColorSetIndex = isPlayable ? 0 : 1;
    }

    /// <returns>whether the player has taken the offer</returns>
    protected async Task<bool> TellCondition(string body, params BotButton[] offer) =>
        (await Dialog.TextDialogM.Open(Dialog.NormalDialog.Title(24), body, (DialogButtonType)(offer.Length + 1),
            [BotButton.Gray(Dialog.NormalDialog.Button(4)), .. offer], Object.Token)).ButtonIndex == 1;
}
