using Pelso.Scene.Dialog.CardEvolution;
using Pelso.Scene.Dialog.Reward;
using Pelso.Scene.Gasha.GashaReplay;
using Pelso.Scene.Home.HomeTop;
using Pelso.SystemManager.HttpRequest.Card;
using Pelso.SystemManager.HttpRequest.PresentBox;
using static Pelso.Scene.Dialog.Reward.RewardReceiptCompleteCommon;

namespace Pelso.Scene.Dialog.PresentBox;

/// <summary>The receipt of presents, with all that follows from it.</summary>
public static class PresentBoxCommon
{
    const int YearOfNoLimit = 2999, MostCoins = 999_999_999, MostDiamonds = 999_999;

    /// <summary>Opens the box and receives the card whose draw has just been played.</summary>
    public static void OpenPresentBox(long presentBoxContentNo, Action<bool> refreshDel, CancellationToken token) =>
        ButtonFlow.Start(() => PresentBoxDialog.Open(new(PresentBoxDialog.DialogType.Present, refreshDel, presentBoxContentNo), token));

    /// <summary>A card that is taken alone is drawn first; the home screen receives it afterwards.</summary>
    public static async Task PlayDraw(APIPresentBox.PresentBoxInfo info, Action closeDialog, CancellationToken token)
    {
        var card = DomainModelManager.GetCardModel(info.OptionId)!;
        if (!card.HasCard) await ResourceManager.DownloadCardResources(card.CardId, true, true, token);
        closeDialog();
        GashaReplayScene.ToNextScene(new() { TargetCardModelList = [card], AfterPlaybackScene = SceneType.HomeTop, Obj = info.PresentBoxContentNo });
    }

    public static async Task OpenRewardDialog(List<long> idList, CardEvolutionDialogReleaseAnimationView view, CancellationToken token)
    {
        // The answer brings the new cards, so what was owned has to be noted before it.
        var owned = DomainModelManager.GetAllCardModelCollection().Where(static card => card.HasCard).Select(static card => card.CardId).ToHashSet();
        var result = await APIPresentBoxGet.Request(idList, token);
        List<APICardSynthesis.ResultCardInfo> synthesised = [];
        if (result.IsNeedSynthesis)
        {
            await Tell(6, NormalDialog.Body(7), token);
            synthesised = (await APICardSynthesis.Request(token)).ResultCardInfoList;
        }
        await PlayReleases(synthesised, view, token);
        if (result.RewardList.Count > 0) await RewardReceiptCompleteDialog.Open(GetRewardList(result.RewardList, owned.Contains, synthesised), token);
        if (result.UnreceivedCount != 0) await Tell(5, string.Format(NormalDialog.Body(5), result.UnreceivedCount), token);
        if (result.DeletedCount != 0) await Tell(5, string.Format(NormalDialog.Body(6), result.DeletedCount), token);
    }

    public static string GetLimitTime(DateTimeOffset due) => due.Year >= YearOfNoLimit
        ? StringCategory.UIMission.Text("ItemLimit_None")
        : (due - HttpRequestManager.LastRequestDate) switch
        {
            { Days: >= 1 and var days } => StringCategory.UIMission.Text("ItemLimit_Day", days),
            { Hours: >= 1 and var hours } => StringCategory.UIMission.Text("ItemLimit_Hour", hours),
            { Minutes: >= 1 and var minutes } => StringCategory.UIMission.Text("ItemLimit_Min", minutes),
            _ => StringCategory.UIMission.Text("ItemLimit_0"),
        };

    public static bool Fits(ICommonItemRewardInfo present)
    {
        var status = DomainModelManager.GetUserStatusModel();
        return present.RewardType switch
        {
            CCommonRewardType.Item when DomainModelManager.GetItemModel(present.OptionId) is { } item => present.Num <= item.MaxNum - item.Num,
            CCommonRewardType.Coin => present.Num <= MostCoins - status.Coin,
            CCommonRewardType.DiamondFree => present.Num <= MostDiamonds - status.DiamongFree,
            CCommonRewardType.DiamondPaid => present.Num <= MostDiamonds - status.DiamondPaid,
            _ => true,
        };
    }

    static List<RewardInfo> GetRewardList(List<ICommonItemRewardInfo> rewards, Func<long, bool> getHasCard, List<APICardSynthesis.ResultCardInfo> synthesised)
    {
        return rewards.ConvertAll(reward =>
            new RewardInfo(reward.RewardType, reward.Num, reward.OptionId, reward.RewardType == CCommonRewardType.Card ? InfoOf(reward.OptionId) : null));

        CardInfo InfoOf(long cardId) => synthesised.Find(result => result.CardModel.ID == cardId) is { } found
            ? new(getHasCard(cardId), found)
            : new(getHasCard(cardId), DomainModelManager.GetCardModel(cardId)!);
    }

    static async Task PlayReleases(List<APICardSynthesis.ResultCardInfo> synthesised, CardEvolutionDialogReleaseAnimationView view, CancellationToken token)
    {
        var released = synthesised.FindAll(static result => result is { BeforeEvolution: 0, CardModel.Rarity: CCardRarity.SSR });
        if (released.Count == 0) return;
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0025");
        foreach (var result in released)
        {
            using (ScreenTapManager.HoldTap()) await Frames.Delay(1, token);
            view.Object.SetActive(true);
            await view.PlayAnimInGashaResult(result.CardModel, token);
            view.Object.SetActive(false);
        }
        HomeTopCommon.PlayBGM(DomainModelManager.GetHomeSettingModel().HomeBGMModel);
    }

    static Task Tell(int title, string text, CancellationToken token) =>
        NormalDialog.Ask(NormalDialog.Title(title), text, [BotButton.Gray(StringManager.GetDialogStringOk())], token);
}
