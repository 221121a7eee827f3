namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The usual odds on three tabs, as they are written in its template.</summary>
public sealed class GashaProvisionRatioDialog() : DialogBase<GashaProvisionRatioFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    GashaCommon.Dialogs + "Dialog_GashaProvisionRatio.prefab")
{
    public override string TitleText => StringCategory.UIGasha.Text("Dialog_OfferRate");
    public override DialogButtonType TopButtonType => DialogButtonType.Triple;

    public static Task Open(CancellationToken token) => DialogManager.Open<GashaProvisionRatioDialog>(null, token);
}

public sealed class GashaProvisionRatioFacilitator : DialogFacilitatorBase
{
    public enum ViewType { Default, Rare3, Rare4 }

    ViewType _viewType;

    protected override BotButton[] Buttons => [BotButton.Close];

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        var (view, tabs) = (Roles.View<GashaProvisionRatioViewMain>(), dialogFrame.TopButtonSet!);
        foreach (var (tab, type) in ((IDialogTopButton[])[tabs.TopButton3!, tabs.TopButton2!, tabs.TopButton1!]).Zip(Enum.GetValues<ViewType>()))
        {
            tab.SetButtonText(StringCategory.UIGasha.Text($"WebView_{(int)type + 1:00}"));
            tab.SetSelected(type == _viewType);
            tab.OnClickButton.Where(_ => type != _viewType).Subscribe(_ =>
            {
                SoundManager.PlaySeTabClick();
                view.Show(_viewType = type);
            }).RegisterTo(Roles.Token);
        }
        view.Show(_viewType);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}

public sealed class GashaProvisionRatioViewMain : ViewBase
{
    [Field] SceneObject _default = null!, _rare3 = null!, _rare4 = null!;

    public void Show(GashaProvisionRatioFacilitator.ViewType type)
    {
        foreach (var (i, section) in ((SceneObject[])[_default, _rare3, _rare4]).Index()) section.SetActive(i == (int)type);
    }
}
