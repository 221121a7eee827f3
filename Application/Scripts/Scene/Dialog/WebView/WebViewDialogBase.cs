namespace Pelso.Scene.Dialog;

using TopButtons = List<(string Label, string URL)>;
using BottomButtons = List<(string Text, Action? Action)>;

/// <summary>Morvish asks for the player's consent and has a toggle on two of its tabs.</summary>
public enum WebViewDialogType { Normal, Morvish }

/// <summary>A page in a frame. The family differs in size and body.</summary>
public abstract class WebViewDialogBase(DialogSize size, string body)
    : DialogBase<WebViewDialogFacilitator>(size, DialogButtonType.Triple, $"Application/Resource/UI/Common/Prefab/Dialog_WebView/{body}.prefab")
{
    public override string TitleText => "WebView";

    /// <summary>Opens one of the framed sizes, whose results differ by name alone.</summary>
    protected static async Task<TResult> Open<TDialog, TResult>(DialogArgs args, CancellationToken cancellationToken)
        where TDialog : WebViewDialogBase, new() where TResult : DialogResultBase, new()
    {
        cancellationToken.ThrowIfCancellationRequested();
        var result = (DialogResultBase)await DialogManager.Open<TDialog>(args, cancellationToken);
        return new() { ClickButttonIndex = result.ClickButttonIndex, IsOnToggles = result.IsOnToggles };
    }

    public class DialogArgs : IDialogArgs
    {
        /// <param name="topButtonTupleList">a label and a page for each tab; the first page is the one that opens</param>
        public DialogArgs(string title, DialogButtonType topButtonType, DialogButtonType bottomButtonType,
            TopButtons? topButtonTupleList, BottomButtons? bottomButtonTupleList, List<DialogButtonColor>? bottomButtonColorList)
        {
            Title = title;
            TopButtonType = topButtonType;
            BottomButtonType = bottomButtonType;
            // A copy, so that a caller may open the same list again.
            TopButtonTupleList = [.. topButtonTupleList ?? []];
            TopButtonTupleList.Reverse();
            BottomButtonTupleList = bottomButtonTupleList ?? [];
            BottomButtonColorList = bottomButtonColorList ?? [];
        }

        /// <summary>Asks for consent.</summary>
        public DialogArgs(DialogButtonType topButtonType, TopButtons? topButtonTupleList, List<DialogButtonColor>? bottomButtonColorList)
            : this(Text("DialogTitle_PersonalInformation"), topButtonType, DialogButtonType.Triple, topButtonTupleList,
                [.. new[] { "Btn_Disagree", "Btn_PartialAgreement", "Btn_Agree" }.Select(static key => (Text(key), (Action?)SoundManager.PlaySeConfirm))],
                bottomButtonColorList) => DialogType = WebViewDialogType.Morvish;

        public string Title { get; }
        public DialogButtonType TopButtonType { get; }
        public DialogButtonType BottomButtonType { get; }

        /// <summary>From the last tab to the first.</summary>
        public TopButtons TopButtonTupleList { get; }
        public BottomButtons BottomButtonTupleList { get; }
        public List<DialogButtonColor> BottomButtonColorList { get; }
        public WebViewDialogType DialogType { get; }

        static string Text(string key) => StringCategory.UITitle.Text(key);
    }

    public class DialogResultBase : IDialogResult
    {
        public int ClickButttonIndex { get; init; }

        /// <summary>What was agreed to, a value for each toggle; none unless consent was asked for.</summary>
        public bool[]? IsOnToggles { get; init; }
    }
}
