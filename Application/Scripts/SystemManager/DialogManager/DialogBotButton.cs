/*
 * Adds a surface colour and an enabled state to the common dialog button. DialogFrame reads Color
 * from the last shown button to tint its accent.
 */
using System.ComponentModel;
using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

/// <summary>An action button. One surface takes every colour, so a mint button needs no twin of its own.</summary>
public sealed class DialogBotButton : DialogButtonBase, IDialogBotButton
{
    [Field] OskorImage _buttonImage = null!;

    public SKColor Color => _buttonImage.Color;

    /// <summary>
    /// Frames are used again, so this undoes what the last dialog set: enabled, pink and, through
    /// the base, without a sound.
    /// </summary>
    public override void Refresh()
    {
        SetEnable(true);
        SetButtonColor(DialogButtonColor.Pink);
        base.Refresh();
    }

    public void SetEnable(bool isEnable) => Button.Interactable = isEnable;

    /// <summary>
    /// Gray is the "paper" colour, which DialogFrame.In recognises and replaces with "blue" for its
    /// accent.
    /// </summary>
    public void SetButtonColor(DialogButtonColor buttonColor) => _buttonImage.Color = buttonColor switch
    {
        DialogButtonColor.Pink => Values.Colors["pink"],
        DialogButtonColor.Gray => Values.Colors["paper"],
        DialogButtonColor.Mint => Values.Colors["mint"],
        DialogButtonColor.Orange => Values.Colors["orange"],
        _ => throw new InvalidEnumArgumentException(nameof(buttonColor), (int)buttonColor, typeof(DialogButtonColor)),
    };
}
