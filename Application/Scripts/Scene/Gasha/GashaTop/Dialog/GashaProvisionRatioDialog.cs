/*
 * Shows one of three sections of a prefab, chosen with three top buttons. BeforeDialogIn labels
 * the buttons and subscribes to their clicks; a click stores the new type in the facilitator and
 * passes it to the presenter, which has the view activate the matching section. The stored type
 * starts as Default and Prepare shows that same section, so buttons and content agree from the
 * start.
 */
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
    /// <summary>
    /// The order counts: BeforeDialogIn pairs these values with the buttons by position and builds
    /// the label key from the number, so Rare3, which is 1, gets WebView_02.
    /// </summary>
    public enum ViewType { Default, Rare3, Rare4 }

    GashaProvisionRatioPresenterMain _presenterMain = null!;
    ViewType _viewType;

    protected override BotButton[] Buttons => [BotButton.Close];
    /// <summary>
    /// Kept in a field because the tab handlers call Show on it later.
    /// </summary>
    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        var tabs = dialogFrame.TopButtonSet!;
        // GetValues yields ascending values while the buttons are listed backwards, so TopButton3
        // stands for Default, TopButton2 for Rare3 and TopButton1 for Rare4.
        foreach (var (tab, type) in ((IDialogTopButton[])[tabs.TopButton3!, tabs.TopButton2!, tabs.TopButton1!]).Zip(Enum.GetValues<ViewType>()))
        {
            tab.SetButtonText(StringCategory.UIGasha.Text($"WebView_{(int)type + 1:00}"));
            tab.SetSelected(type == _viewType);
            // _viewType is read at the moment of the click, so a tap on the current tab plays no
            // sound and changes nothing.
            tab.OnClickButton.Where(_ => type != _viewType).Subscribe(_ =>
            {
                SoundManager.PlaySeTabClick();
                _presenterMain.Show(_viewType = type);
            }).RegisterTo(Roles.Token);
        }
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}

public sealed class GashaProvisionRatioPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly GashaProvisionRatioViewMain _viewMain = roles.View<GashaProvisionRatioViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _viewMain.DefaultView();
        return Task.CompletedTask;
    }

    public void Show(GashaProvisionRatioFacilitator.ViewType type)
    {
        if (type == GashaProvisionRatioFacilitator.ViewType.Rare4) _viewMain.Rare4View();
        else if (type == GashaProvisionRatioFacilitator.ViewType.Rare3) _viewMain.Rare3View();
        else _viewMain.DefaultView();
    }
}

public sealed class GashaProvisionRatioViewMain : ViewBase
{
    [Field] SceneObject _default = null!, _rare3 = null!, _rare4 = null!;

    public void DefaultView() => ShowOnly(_default);
    public void Rare3View() => ShowOnly(_rare3);
    public void Rare4View() => ShowOnly(_rare4);

    void ShowOnly(SceneObject shown)
    {
        // Goes over all three sections, so one call both shows the new one and hides whichever was
        // active before.
        foreach (var section in (SceneObject[])[_default, _rare3, _rare4]) section.SetActive(section == shown);
    }
}
