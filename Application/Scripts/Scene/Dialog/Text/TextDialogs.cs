namespace Pelso.Scene.Dialog;

using ButtonContents = IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)>;
using SilentContents = IReadOnlyList<(DialogButtonColor Color, string Text)>;

public sealed class TextDialogS : TextDialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogS;
    public override string TitleText => "テキストダイアログS";
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog_Text/Dialog_TextS.prefab";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogS>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, SilentContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}

public sealed class TextDialogM : TextDialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogM;
    public override string TitleText => "テキストダイアログM";
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog_Text/Dialog_TextM.prefab";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogM>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, SilentContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}

public sealed class TextDialogL : TextDialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogL;
    public override string TitleText => "テキストダイアログL";
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog_Text/Dialog_TextL.prefab";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogL>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}

public sealed class TextDialogW : TextDialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogW;
    public override string TitleText => "テキストダイアログW";
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog_Text/Dialog_TextW.prefab";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogW>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}

public sealed class TextDialogEX : TextDialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogEX;
    public override string TitleText => "テキストダイアログEX";
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog_Text/Dialog_TextEX.prefab";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogEX>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}

public sealed class TextDialogEXNoTitle : TextDialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogEX_NoTitle;
    public override string TitleText => "テキストダイアログEXNoTitle";
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog_Text/Dialog_TextEx_NoTitle.prefab";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TextDialogEXNoTitle>(args, token);

    public static Task<DialogResult> Open(string titleText, string bodyText, DialogButtonType buttonType, ButtonContents buttons, CancellationToken token) =>
        Open(new DialogArgs(titleText, bodyText, buttonType, buttons), token);
}
