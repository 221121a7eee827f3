/*
 * Fills the row from a list: its length decides how many buttons are shown, and its entries go to
 * them in order.
 */
namespace Pelso.SystemManager;

public sealed class DialogBotButtonSet : DialogButtonSetBase<DialogBotButton>, IDialogBotButtonSet
{
    public IDialogBotButton? BotButton1 => All[0];
    public IDialogBotButton? BotButton2 => All[1];
    public IDialogBotButton? BotButton3 => All[2];

    public IDialogBotButton[] GetDialogBotButtons() => [.. Shown()];

    public void SetBotButtonContents(IReadOnlyList<(DialogButtonColor Color, string Text)> contents)
    {
        // Has to come first, since Shown() goes by this type. A count beyond Triple makes Shown()
        // throw.
        SetButtonType((DialogButtonType)contents.Count);
        foreach (var (button, (color, text)) in Shown().Zip(contents))
        {
            button.SetButtonColor(color);
            button.SetButtonText(text);
        }
    }

    public void SetBotButtonContents(IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)> contents)
    {
        // Sets the type too, so the sounds below reach the right buttons.
        SetBotButtonContents([.. contents.Select(static content => (content.Color, content.Text))]);
        foreach (var (button, content) in Shown().Zip(contents)) button.SetButtonSE(content.SE);
    }
}
