namespace Pelso.Scene.Dialog.ResearchDeckCheck;

/// <summary>The same as the last question before a run, with its cost.</summary>
public sealed class ResearchDeckCheckDialogConfirm : ResearchDeckCheckDialog
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_FinalCheck");

    public static Task<DialogResult> Open(DialogArgsConfirm args, CancellationToken token) => Open<ResearchDeckCheckDialogConfirm, DialogResult>(args, token);

    public sealed class DialogArgsConfirm : DialogArgs
    {
        public override bool IsResearchStart => true;
    }
}
