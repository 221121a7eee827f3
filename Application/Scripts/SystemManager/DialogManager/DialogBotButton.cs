using System.ComponentModel;
using OskorUI;
using OskorUI.ColorManagement;
using Pelso.Definitions;
using Pelso.Engine;
using Pelso.Engine.Interface;
using R3;

namespace Pelso.SystemManager;

/// <summary>An action button. Mint is a second control in the same place, since its look differs in more than the colour.</summary>
public sealed class DialogBotButton : DialogButtonBase, IDialogBotButton
{
    const string PinkButtonSpriteName = "Dialog_Btn01";
    const string GrayButtonSpriteName = "Dialog_Btn02";
    const string MintButtonSpriteName = "Dialog_Btn06";
    const string OrangeButtonSpriteName = "Dialog_btn05";

    [Field] OskorImage _buttonImage = null!;
    [Field] OskorColorSetController _colorSetControllerEnable = null!;
    [Field] OskorButton _buttonGreen = null!;
    [Field] Text _buttonTextGreen = null!;
    [Field] OskorImage _buttonImageGreen = null!;
    [Field] OskorColorSetController _colorSetControllerEnableGreen = null!;

    readonly Subject<Unit> _onClickGreen = new();

    public override Observable<Unit> OnClickButton => base.OnClickButton.Merge(_onClickGreen);

    protected override void OnCreated()
    {
        base.OnCreated();
        _buttonGreen.Clicked += () => _onClickGreen.OnNext(Unit.Default);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _onClickGreen.Dispose();
    }

    public override void Refresh()
    {
        SetEnable(true);
        SetButtonColor(DialogButtonColor.Pink);
        base.Refresh();
    }

    public override void SetButtonText(string text)
    {
        base.SetButtonText(text);
        _buttonTextGreen.Value = text;
    }

    public void SetEnable(bool isEnable)
    {
        Button.Interactable = _buttonGreen.Interactable = isEnable;
        _colorSetControllerEnable.applyingColorSetIndex = isEnable ? 0 : 1;
        _colorSetControllerEnableGreen.applyingColorSetIndex = isEnable ? 0 : 1;
    }

    public void SetButtonColor(DialogButtonColor buttonColor)
    {
        var spriteName = buttonColor switch
        {
            DialogButtonColor.Pink => PinkButtonSpriteName,
            DialogButtonColor.Gray => GrayButtonSpriteName,
            DialogButtonColor.Mint => MintButtonSpriteName,
            DialogButtonColor.Orange => OrangeButtonSpriteName,
            _ => throw new InvalidEnumArgumentException(nameof(buttonColor), (int)buttonColor, typeof(DialogButtonColor)),
        };
        _buttonImage.ChangeSprite(spriteName, false);
        _buttonImageGreen.ChangeSprite(spriteName, false);
        Button.Object.SetActive(buttonColor != DialogButtonColor.Mint);
        _buttonGreen.Object.SetActive(buttonColor == DialogButtonColor.Mint);
    }
}
