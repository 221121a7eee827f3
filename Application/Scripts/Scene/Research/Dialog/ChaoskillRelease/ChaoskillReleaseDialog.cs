namespace Pelso.Scene.Research;

/// <summary>Chaos skills to be marked for release. It lists what the run has, and changes nothing.</summary>
public sealed class ChaoskillReleaseDialog() : DialogBase<ChaoskillReleaseDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    ResearchDefinition.DialogPath("ChaoskillRelease"))
{
    public override string TitleText => "カオスキル解放";

    public static Task Open(DialogArgs args, CancellationToken token) => Open<ChaoskillReleaseDialog, IDialogResult>(args, token);

    public sealed record DialogArgs(ResearchProgressUserData ResearchProgressUserData) : IDialogArgs;
}

public static class ChaoskillReleaseDialogDefine
{
    public enum ButtonAction { Select, Level, Reset, Release, Order }
}

public sealed class ChaoskillReleaseDialogFacilitator : ClosingDialogFacilitator<ChaoskillReleaseDialog.DialogArgs, ChaoskillReleaseDialogView>
{
    protected override Task TaskCreate(CancellationToken unload)
    {
        var run = Args.ResearchProgressUserData;
        var model = new ChaoskillReleaseDialogModelControl(run.Point.Current, () => run.ResearchModel.ResearchChaoskillModelCollection!.Select(skill =>
            new ChaoskillReleaseDialogData(skill) { Sprites = run.Sprites.GetChaoSkillIconFrame(skill.ChaoskillId) }))
        {
            ActionSetPanelData = View.SetPanelData, ActionSetReleaseData = View.SetReleaseData,
        };
        View.SetButtonAction(model.ButtonAction);
        model.Initialize();
        return Task.CompletedTask;
    }
}
