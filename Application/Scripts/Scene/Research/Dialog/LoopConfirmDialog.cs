namespace Pelso.Scene.Research;

/// <summary>Asks before repeat mode is switched on; the box starts auto mode with it.</summary>
public sealed class LoopConfirmDialog() : CheckBoxDialog<LoopConfirmDialogFacilitator>("LoopConfirm")
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_LoopConfirm");

    public static Task<CheckBoxResult> Open(CheckBoxArgs args, CancellationToken token) => Open<LoopConfirmDialog, CheckBoxResult>(args, token);
}

public sealed class LoopConfirmDialogFacilitator : CheckBoxDialogFacilitator
{
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok];
}
