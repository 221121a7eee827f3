/*
 * Turns a reward type and its option id into a picture path or a name to display. Both lookups are
 * switches over the type: some kinds have a fixed answer, and the others fetch a model by the id
 * and read the path or name from it. Known turns a missing model into an exception that tells the
 * type and the id. A new reward type needs an arm in both switches, or it ends in Unknown.
 */
using System.ComponentModel;

namespace Pelso.CommonComponent;

/// <summary>Which picture and which name every kind of reward has.</summary>
public sealed partial class IconItemView
{
    public static string GetIconPath(ICommonItemRewardInfo reward) => GetIconPath(reward.RewardType, reward.OptionId);

    /// <summary>
    /// Honor, Voice, BGM and the three story kinds get one picture for the whole kind, whatever the
    /// id, while GetRewradName looks up the single entry. An id without a row therefore passes here
    /// and throws there.
    /// </summary>
    public static string GetIconPath(CCommonRewardType type, long optionId) => type switch
    {
        // Both diamonds share one picture.
        CCommonRewardType.DiamondFree or CCommonRewardType.DiamondPaid => OfKind(CCommonRewardType.DiamondFree),
        CCommonRewardType.Coin or CCommonRewardType.Honor or CCommonRewardType.Voice or CCommonRewardType.BGM or CCommonRewardType.DearnessStory
            or CCommonRewardType.ClassStory or CCommonRewardType.LimeMessage or CCommonRewardType.EventStory => OfKind(type),
        CCommonRewardType.Item => Known(DomainModelManager.GetItemModel(optionId), type, optionId).GetItemIconPath(),
        CCommonRewardType.DearnessItem => Known(DomainModelManager.GetDearnessItemModel(optionId), type, optionId).GetDearnessItemIconPath(),
        CCommonRewardType.GashaTicket => Known(DomainModelManager.GetGashaTicketModel(optionId), type, optionId).GetItemIconPath(),
        CCommonRewardType.GashaTicketPaid => Known(DomainModelManager.GetGashaTicketPaidModel(optionId), type, optionId).GetItemIconPath(),
        CCommonRewardType.Sticker => Known(DomainModelManager.GetStickerModel(optionId), type, optionId).GetItemIconPath(),
        CCommonRewardType.BG => Background(optionId).GetItemIconPath(),
        CCommonRewardType.CostumeLive2D => Known(DomainModelManager.GetCostumeLive2DModel(optionId), type, optionId).GetCostumeDearnessIconPath(),
        CCommonRewardType.CostumeSD => Known(DomainModelManager.GetCostumeSDModel(optionId), type, optionId).GetCostumeDearnessIconPath(),
        CCommonRewardType.Card => Known(DomainModelManager.GetCardModel(optionId), type, optionId).GetCard01Path(),
        CCommonRewardType.GashaPt => PelsoPathGetter.GetIconExchangePath(type, 1),
        CCommonRewardType.CostumeSuit => throw new NotImplementedException($"{type} has no picture"),
        _ => throw Unknown(type),
    };

    public static string GetRewradName(ICommonItemRewardInfo reward) => GetRewradName(reward.RewardType, reward.OptionId);

    /// <summary>
    /// The id is ignored for diamonds, coins, GashaPt and LimeMessage, whose names are the same for
    /// the whole kind. CostumeSuit has an arm of its own, so it fails with NotImplementedException,
    /// which tells it apart from a type that the switch does not know.
    /// </summary>
    public static string GetRewradName(CCommonRewardType type, long optionId) => type switch
    {
        CCommonRewardType.DiamondFree or CCommonRewardType.DiamondPaid => StringManager.GetString(StringCategory.ItemName, "ItemName24"),
        CCommonRewardType.Coin => StringManager.GetString(StringCategory.ItemName, "ItemName25"),
        CCommonRewardType.Item => Known(DomainModelManager.GetItemModel(optionId), type, optionId).ItemName,
        CCommonRewardType.DearnessItem => Known(DomainModelManager.GetDearnessItemModel(optionId), type, optionId).ItemName,
        CCommonRewardType.GashaTicket => Known(DomainModelManager.GetGashaTicketModel(optionId), type, optionId).ItemName,
        CCommonRewardType.GashaTicketPaid => Known(DomainModelManager.GetGashaTicketPaidModel(optionId), type, optionId).ItemName,
        CCommonRewardType.Sticker => Known(DomainModelManager.GetStickerModel(optionId), type, optionId).StickerName,
        CCommonRewardType.GashaPt => "ガシャポイント",
        CCommonRewardType.Honor => Known(DomainModelManager.GetHonorModel(optionId), type, optionId).HonorName,
        CCommonRewardType.Voice => Known(DomainModelManager.GetVoiceModel(optionId), type, optionId).Name,
        CCommonRewardType.BG => Background(optionId).BgName,
        CCommonRewardType.CostumeLive2D => Known(DomainModelManager.GetCostumeLive2DModel(optionId), type, optionId).CostumeName,
        CCommonRewardType.CostumeSD => Known(DomainModelManager.GetCostumeSDModel(optionId), type, optionId).CostumeName,
        CCommonRewardType.BGM => Known(DomainModelManager.GetHomeBGMModel(optionId), type, optionId).BGMName,
        CCommonRewardType.DearnessStory => Known(DomainModelManager.GetStoryDearnessModel(optionId), type, optionId).ParagraphName,
        CCommonRewardType.ClassStory => Known(DomainModelManager.GetStoryClassModel(optionId), type, optionId).ParagraphName,
        CCommonRewardType.EventStory => Known(DomainModelManager.GetStoryEventParagraphModel(optionId), type, optionId).ParagraphName,
        CCommonRewardType.LimeMessage => "トリクスフォンメッセージ",
        CCommonRewardType.Card => Known(DomainModelManager.GetCardModel(optionId), type, optionId).CardName,
        CCommonRewardType.CostumeSuit => throw new NotImplementedException($"{type} has no name"),
        _ => throw Unknown(type),
    };

    /// <summary>
    /// Passes 1 in place of the option id, so a Coin reward with id 5 and one with id 9 get the
    /// same path.
    /// </summary>
    static string OfKind(CCommonRewardType type) => PelsoPathGetter.GetItemIconPath(type, 1);

    /// <summary>
    /// The option id of a background names a group, not a row. The first row in the order of the
    /// collection stands for the group, and an empty group throws MissingRowException by way of
    /// Known.
    /// </summary>
    static HomeBgModel Background(long groupId) =>
        Known(DomainModelManager.GetHomeBgModelCollection(groupId).FirstOrDefault(), CCommonRewardType.BG, groupId);

    /// <summary>
    /// Type and id serve only the message, such as "there is no Item 12". Callers read a member of
    /// the result straight away, so without this check a missing row would end in a
    /// NullReferenceException that does not say which reward was meant.
    /// </summary>
    static TModel Known<TModel>(TModel? model, CCommonRewardType type, long optionId) where TModel : class =>
        model ?? throw new MissingRowException($"there is no {type} {optionId}");

    /// <summary>
    /// Returns the exception instead of throwing it, so that a switch arm can throw it as an
    /// expression. It carries the type as a number, which even a value outside the enum has.
    /// </summary>
    static InvalidEnumArgumentException Unknown(CCommonRewardType type) => new("commonItemRewardInfo.RewardType", (int)type, typeof(CCommonRewardType));
}
