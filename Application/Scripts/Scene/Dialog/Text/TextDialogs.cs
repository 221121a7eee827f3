/*
 * Gives each size of message box its own type, which pairs a DialogSize with a prefab name and
 * leaves the rest to TextDialogBase. A caller either passes finished DialogArgs or passes the
 * title, body, button type and buttons, from which the overload builds them. Both ways end in the
 * inherited generic Open, which returns the index of the tapped button. Only S and M also take
 * buttons without a sound.
 */
namespace Pelso.Scene.Dialog;

using ButtonContents = IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)>;
using SilentContents = IReadOnlyList<(DialogButtonColor Color, string Text)>;

public sealed class TextDialogS() : TextDialogBase(DialogSize.DialogS, "Dialog_TextS")
{
    /// <summary>
    /// A fixed name of the type; the title that BeforeDialogIn writes into the frame comes from the
    /// arguments instead.
    /// </summary>
    public override string TitleText => "テキストダイアログS";

    /// <summary>
    /// The explicit type argument selects the generic Open of the base class, so this does not call
    /// itself.
    /// </summary>
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogS>(args, token);

    /// <summary>
    /// The button type and the list are not compared here, so the caller has to keep them in step.
    /// NormalDialog.Ask does so by casting the number of buttons to the type.
    /// </summary>
    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);

    /// <summary>
    /// Chosen when the tuples hold only a colour and a text; DialogArgs then gives each button the
    /// sound type None.
    /// </summary>
    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, SilentContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}

public sealed class TextDialogM() : TextDialogBase(DialogSize.DialogM, "Dialog_TextM")
{
    public override string TitleText => "テキストダイアログM";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogM>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, SilentContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}

/// <summary>
/// Buttons need a sound type here; to open this size with silent ones, build the DialogArgs with
/// its two-part tuples and pass them to the first overload.
/// </summary>
public sealed class TextDialogL() : TextDialogBase(DialogSize.DialogL, "Dialog_TextL")
{
    public override string TitleText => "テキストダイアログL";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogL>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}

public sealed class TextDialogW() : TextDialogBase(DialogSize.DialogW, "Dialog_TextW")
{
    public override string TitleText => "テキストダイアログW";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogW>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}

public sealed class TextDialogEX() : TextDialogBase(DialogSize.DialogEX, "Dialog_TextEX")
{
    public override string TitleText => "テキストダイアログEX";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogEX>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}

/// <summary>
/// The title still has to be given, since DialogArgs takes one, but the facilitator writes it only
/// where the frame has a title.
/// </summary>
public sealed class TextDialogEXNoTitle() : TextDialogBase(DialogSize.DialogEX_NoTitle, "Dialog_TextEx_NoTitle")
{
    public override string TitleText => "テキストダイアログEXNoTitle";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogEXNoTitle>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}
