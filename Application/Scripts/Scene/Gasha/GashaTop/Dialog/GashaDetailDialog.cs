namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The rules of the machine, as they are written in its template.</summary>
public sealed class GashaDetailDialog() : DialogBase<GashaDetailFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
    GashaCommon.Dialogs + "Dialog_GashaDetail.prefab")
{
    public override string TitleText => StringCategory.UIGasha.Text("Btn_GashaDetail");

    public static Task Open(CancellationToken token) => DialogManager.Open<GashaDetailDialog>(null, token);
}

public sealed class GashaDetailFacilitator : DialogFacilitatorBase
{
    protected override BotButton[] Buttons => [BotButton.Close];
}
