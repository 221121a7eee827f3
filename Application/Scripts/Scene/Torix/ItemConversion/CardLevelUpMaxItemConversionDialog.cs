namespace Pelso.Scene.Torix;

/// <summary>Experience that was left over has become notebooks for which there was no room.</summary>
public sealed class CardLevelUpMaxItemConversionDialog()
    : ItemConversionDialogBase(DialogSize.DialogS, "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_MaxItemConversion.prefab")
{
    public override string TitleText => "上限素材変換確認";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<CardLevelUpMaxItemConversionDialog, DialogResult>(args, token);
}
