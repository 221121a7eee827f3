namespace Pelso.SystemManager;

public interface IDialogFrame
{
    IDialogTitle? Title { get; }
    IDialogTopButtonSet? TopButtonSet { get; }
    IDialogBotButtonSet? BotButtonSet { get; }

    /// <summary>For a body that brings a sheet of its own; lasts for this opening.</summary>
    void HideSheet();
}

public interface IDialogTitle
{
    void SetTitleText(string text);
}

public interface IDialogButton
{
    Observable<Unit> OnClickButton { get; }
    void SetActive(bool isActive);
    /// <summary>Like a tap, whatever the button's state.</summary>
    void Press();
    void SetButtonText(string text);
    void SetButtonSE(DialogButtonSEType seType);
}

public interface IDialogBotButton : IDialogButton
{
    void SetEnable(bool isEnable);
    void SetButtonColor(DialogButtonColor buttonColor);
}

public interface IDialogTopButton : IDialogButton
{
    void SetSelected(bool isSelected);
}

public interface IDialogButtonSet
{
    IDialogButton? Button1 { get; }
    IDialogButton? Button2 { get; }
    IDialogButton? Button3 { get; }
    DialogButtonType CurrentButtonType { get; }
    void SetButtonType(DialogButtonType buttonType);
    void SetButtonTexts(params string[] texts);
    IDialogButton[] GetDialogButtons();
    /// <summary>The place, from 0, of the button that is tapped first.</summary>
    Task<int> WhenButtonTap(CancellationToken cancellationToken);
}

public interface IDialogBotButtonSet : IDialogButtonSet
{
    IDialogBotButton? BotButton1 { get; }
    IDialogBotButton? BotButton2 { get; }
    IDialogBotButton? BotButton3 { get; }
    IDialogBotButton[] GetDialogBotButtons();
    void SetBotButtonContents(IReadOnlyList<(DialogButtonColor Color, string Text)> contents);
    void SetBotButtonContents(IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)> contents);
}

public interface IDialogTopButtonSet : IDialogButtonSet
{
    IDialogTopButton? TopButton1 { get; }
    IDialogTopButton? TopButton2 { get; }
    IDialogTopButton? TopButton3 { get; }
    void SetSelectedIndex(int index);
}

/// <summary>The dim layer beneath the top-most dialog, with holes over what stays bright.</summary>
public interface IDialogBg
{
    void EnableUnmaskItem(RectTransform itemImage, RectTransform itemNum);
    void DisableUnmaskItem();
    void EnableUnmaskSkill(RectTransform skillPanelTransform);
    void DisableSkillItem();
}
