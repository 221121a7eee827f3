/*
 * Opens the text dialogs of each size with the same title, body and pair of buttons, so that only
 * the layout differs; a new size needs no more than a class naming its dialog type.
 */
namespace Pelso.Playtest.Samples;

abstract class TextDialogSample<TDialog>() : DialogSample<TDialog>(static token => DialogManager.Open<TDialog>(
    new TextDialogBase.DialogArgs(NormalDialog.Title(7), NormalDialog.Body(8), DialogButtonType.Double, NormalDialog.CancelOrOk), token))
    where TDialog : TextDialogBase, new();

sealed class TextDialogSSample : TextDialogSample<TextDialogS>;
sealed class TextDialogMSample : TextDialogSample<TextDialogM>;
sealed class TextDialogLSample : TextDialogSample<TextDialogL>;
sealed class TextDialogWSample : TextDialogSample<TextDialogW>;
sealed class TextDialogEXSample : TextDialogSample<TextDialogEX>;
sealed class TextDialogEXNoTitleSample : TextDialogSample<TextDialogEXNoTitle>;
