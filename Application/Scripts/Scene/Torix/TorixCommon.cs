using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.Chaostone;

namespace Pelso.Scene.Torix;

/// <summary>What the heroes' lists share.</summary>
public static class TorixCommon
{
    const int AllEmotions = 4;

    /// <summary>Lets the value by which a list is sorted be read off its icons.</summary>
    public static void SetCardIconImageBySortType(CardModel cardModel, CardIcon01View icon, SortType sortType)
    {
        icon.HideAllIcon();
        icon.ShowMaskBase(true);
        if (sortType is not (>= SortType.Rarity and <= SortType.DearnessLevel or >= SortType.Emotion and <= SortType.Green)) return;
        icon.ShowMainAttributeImg(true);
        icon.ShowSubAttributeImg(true);
        icon.ShowFavoIcon(cardModel.IsFavorite);
        switch (sortType)
        {
            case SortType.Training: icon.ShowTraining(true); break;
            case SortType.SupportEffect: icon.ShowSupportEffect(true); break;
            case >= SortType.Emotion: SetEmotion(cardModel, icon, sortType); break;
            default:
                icon.ShowEvolution(true);
                icon.ShowLevelSpriteNum(true);
                icon.SetClassLog(cardModel.CharaModel.ClassModel.ClassType);
                icon.ShowClassIconImg(sortType == SortType.Character);
                break;
        }
    }

    /// <summary>Opens a stone's details, and sends the marks that the player has changed there.</summary>
    public static async Task OpenChaostoneDetailDialog(ChaostoneModel stone, CancellationToken cancellationToken)
    {
        var result = await ChaostoneDetailDialog.Open(stone, cancellationToken);
        if (result.IsFav != stone.IsFavorite) await APIChaostoneFavorite.Request(stone, result.IsFav, cancellationToken);
        if (result.IsLock != stone.IsLock) await APIChaostoneLock.Request(stone, result.IsLock, cancellationToken);
    }

    public static string CountText(int stones) => StringCategory.UITorix.Text("Num_Chaostone", stones, CChaostone.ChaostoneMaxPossession);

    static void SetEmotion(CardModel card, CardIconViewBase icon, SortType sortType)
    {
        int[] values = [card.CurrentRed, card.CurrentBlue, card.CurrentYellow, card.CurrentGreen];
        if (sortType == SortType.Emotion) icon.SetEmotion(values.Sum(), AllEmotions);
        else icon.SetEmotion(values[sortType - SortType.Red], sortType - SortType.Red);
        icon.ShowEmotion(true);
    }
}
