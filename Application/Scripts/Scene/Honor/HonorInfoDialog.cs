using static Pelso.Scene.Honor.HonorList.HonorInfoDialog.DialogResult;

namespace Pelso.Scene.Honor.HonorList;

/// <summary>Says how an honor is earned, and offers what can be done with it. The list carries that out.</summary>
public sealed class HonorInfoDialog() : DialogBase<HonorInfoDialogFacilitor>(DialogSize.DialogM, DialogButtonType.Triple,
    "Application/Resource/UI/Scene/Honor/Prefab/PrefabParts/Dilaog/Dialog_HonorInfo.prefab")
{
    public override string TitleText => "称号";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) => Open<HonorInfoDialog, DialogResult>(args, cancellationToken);

    /// <param name="SetSub">some sub honor is chosen</param>
    public sealed record DialogArgs(string HonorPath, string HonorDescription, bool IsGet, bool IsMain, bool IsSub, bool SetSub) : IDialogArgs;

    public sealed record DialogResult(HonorDialogBottomButtonType ClickButtonType) : IDialogResult
    {
        public enum HonorDialogBottomButtonType { Close, Release, Trade, SetMain, SetSub }
    }
}

public sealed class HonorInfoDialogFacilitor : DialogFacilitatorBase<HonorInfoDialog.DialogArgs>
{
    (string Key, HonorDialogBottomButtonType Type)[] Offers => Args switch
    {
        { IsGet: false } or { IsMain: true, SetSub: false } => [],
        { IsMain: true } => [("Btn_SubReplace", HonorDialogBottomButtonType.Trade)],
        { IsSub: true } => [("Btn_Off", HonorDialogBottomButtonType.Release), ("Btn_MainReplace", HonorDialogBottomButtonType.SetMain)],
        _ => [("Btn_SubSet", HonorDialogBottomButtonType.SetSub), ("Btn_MainSet", HonorDialogBottomButtonType.SetMain)],
    };

    protected override BotButton[] Buttons =>
        [BotButton.Close, .. Offers.Select(static offer => BotButton.Pink(StringCategory.UIHonor.Text(offer.Key)) with { Color = DialogButtonColor.Mint })];

    protected override IDialogResult Answer(int button) =>
        new HonorInfoDialog.DialogResult(button == 0 ? HonorDialogBottomButtonType.Close : Offers[button - 1].Type);

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetButtonType((DialogButtonType)Buttons.Length);
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        await Roles.View<HonorInfoDialogView>().Show(Args, Roles.Token);
    }
}

public sealed class HonorInfoDialogView : ViewBase
{
    [Field] OskorImage _honorImage = null!;
    [Field] SceneObject _nonHonorImage = null!;
    [Field] Text _honorDescription = null!;

    public async Task Show(HonorInfoDialog.DialogArgs honor, CancellationToken cancellationToken)
    {
        _honorDescription.Value = honor.HonorDescription;
        _nonHonorImage.SetActive(!honor.IsGet);
        _honorImage.Object.SetActive(honor.IsGet);
        if (honor.IsGet) _honorImage.Sprite = await ResourceManager.Load<Sprite>(honor.HonorPath, cancellationToken, cancellationToken);
    }
}
