/*
 * Builds the asset paths of card pictures and of chaostone pictures and prefabs from a character
 * id and an image variation id. The public getters hand a two-digit kind to Card or Chaostone,
 * which put the directory before a file name that repeats both ids. Only text is put together
 * here; no file is looked up.
 */
using Pelso.Definitions;

namespace Pelso.Utility;

public static partial class PelsoPathGetter
{
    public const string CardBasePath = ResourceBasePath + "Card/";
    public const string ChaostoneBasePath = ResourceBasePath + "Chaostone/";

    /// <summary>
    /// D4 pads to four digits but cuts nothing: ids 12 and 3 give 0012/0012_0003/ below the card
    /// folder, while 12345 stays as it is.
    /// </summary>
    public static string GetCardDirectoryPath(long charaId, long imgVariationId) => $"{CardBasePath}{charaId:D4}/{charaId:D4}_{imgVariationId:D4}/";
    public static string GetCard01Path(long charaId, long imgVariationId) => Card("01", charaId, imgVariationId);
    public static string GetCard02Path(long charaId, long imgVariationId) => Card("02", charaId, imgVariationId);
    public static string GetCard03Path(long charaId, long imgVariationId) => Card("03", charaId, imgVariationId);
    public static string GetCard04Path(long charaId, long imgVariationId) => Card("04", charaId, imgVariationId);
    public static string GetCard05Path(long charaId, long imgVariationId) => Card("05", charaId, imgVariationId);
    public static string GetCard06Path(long charaId, long imgVariationId) => Card("06", charaId, imgVariationId);

    public static string GetChaostoneDirectoryPath(long charaId, long imgVariationId) => $"{ChaostoneBasePath}{charaId:D4}/{charaId:D4}_{imgVariationId:D4}/";
    /// <summary>
    /// The attribute goes behind the shared name, so attribute 3 ends the path in _03.png.
    /// </summary>
    public static string GetChaostone01Path(long charaId, long imgVariationId, int attributeType) =>
        $"{Chaostone("01", charaId, imgVariationId)}_{attributeType:D2}.png";
    public static string GetChaostone01Path(long charaId, long imgVariationId, CAttributeType attributeType) =>
        GetChaostone01Path(charaId, imgVariationId, (int)attributeType);
    public static string GetChaostone02Path(long charaId, long imgVariationId) => $"{Chaostone("02", charaId, imgVariationId)}.png";
    public static string GetChaostone03Path(long charaId, long imgVariationId) => $"{Chaostone("03", charaId, imgVariationId)}.png";
    public static string GetChaostone04Path(long charaId, long imgVariationId) => $"{Chaostone("04", charaId, imgVariationId)}.png";
    public static string GetChaostone05Path(long charaId, long imgVariationId) => $"{Chaostone("05", charaId, imgVariationId)}.png";
    public static string GetChaostone06Path(long charaId, long imgVariationId) => $"{Chaostone("06", charaId, imgVariationId)}.png";
    /// <summary>
    /// Here the kind 07 name serves as a folder, and the file inside repeats the ids. The path has
    /// no ending; GetChaostone07PrefabPath adds it.
    /// </summary>
    public static string GetChaostone07Path(long charaId, long imgVariationId) =>
        $"{Chaostone("07", charaId, imgVariationId)}/Chaostone07_{charaId:D4}_{imgVariationId:D4}";
    public static string GetChaostone07PrefabPath(long charaId, long imgVariationId) => $"{GetChaostone07Path(charaId, imgVariationId)}.prefab";
    public static string GetChaostone08Path(long charaId, long imgVariationId) => $"{Chaostone("08", charaId, imgVariationId)}.prefab";

    static string Card(string kind, long charaId, long imgVariationId) =>
        $"{GetCardDirectoryPath(charaId, imgVariationId)}Card{kind}_{charaId:D4}_{imgVariationId:D4}.png";
    /// <summary>
    /// Leaves the ending open, unlike Card, because the kinds go on differently: with an attribute,
    /// a subfolder, .png or .prefab.
    /// </summary>
    static string Chaostone(string kind, long charaId, long imgVariationId) =>
        $"{GetChaostoneDirectoryPath(charaId, imgVariationId)}Chaostone{kind}_{charaId:D4}_{imgVariationId:D4}";
}
