using Pelso.ServerData;

namespace Pelso.Scene.Dialog.Help;

/// <summary>Questions and answers: a category, its topics, their questions.</summary>
public sealed class HelpDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogEX;
    public override string TitleText => StringManager.GetString(StringCategory.UICommonDialog, "DialogTitle_Help");
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Single;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog/HelpSupport/Dialog_Help.prefab";
    public override IDialogFacilitator CreateFacilitator() => new HelpFacilitator();

    /// <param name="openMediumIndex">the topic to open, from 1; 0 for none</param>
    /// <param name="openMinorIndex">its question to open, from 1; 0 for none</param>
    public static Task Open(HelpMajorType openMajorType, int openMediumIndex, int openMinorIndex, CancellationToken cancellationToken) =>
        Open(new(openMajorType, openMediumIndex, openMinorIndex), cancellationToken);

    public static async Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<HelpDialog>(args, cancellationToken);

    public sealed record DialogArgs(HelpMajorType OpenMajorType, int OpenMediumIndex, int OpenMinorIndex) : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class HelpFacilitator : DialogFacilitatorBase
{
    HelpPresenterMain _presenterMain = null!;

    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        _presenterMain = new(ViewHolder, GetCancellationTokenOnDialogUnload());
        ActivatePresenter(_presenterMain);
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetBotButtonContents([(DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetDialogStringClose())]);
        _presenterMain.SetDialogArgs((HelpDialog.DialogArgs)dialogArgs!);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken);
        return new HelpDialog.DialogResult();
    }
}

public sealed class HelpPresenterMain(ViewHolder views, CancellationToken cancellationTokenOnDialogUnload) : PresenterBase(cancellationTokenOnDialogUnload)
{
    readonly HelpViewMain _viewMain = views.GetView<HelpViewMain>()!;
    HelpDialog.DialogArgs _args = null!;

    public void SetDialogArgs(HelpDialog.DialogArgs args) => _args = args;

    public override Task Start(CancellationToken cancellationToken) => _viewMain.SetUp(_args, CancellationTokenOnSceneUnload);
}
