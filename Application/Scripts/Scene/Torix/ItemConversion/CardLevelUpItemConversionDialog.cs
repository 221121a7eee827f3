/*
 * Gives the medium-sized variant of the conversion notice its title, prefab and typed Open;
 * arguments, list, checkbox and result come from ItemConversionDialogBase.
 */
namespace Pelso.Scene.Torix;

/// <summary>Experience that was left over has become notebooks again.</summary>
public sealed class CardLevelUpItemConversionDialog()
    : ItemConversionDialogBase(DialogSize.DialogM, "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_ItemConversion.prefab")
{
    public override string TitleText => "素材変換確認";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<CardLevelUpItemConversionDialog, DialogResult>(args, token);
}
