/*
 * Receives presents and shows what comes of it, and supplies the texts and the room check that the
 * lists use. A single card goes to the draw scene without being received; other presents are
 * requested by number, then synthesis, release animations, the reward list and notices follow one
 * after another. Each step awaits the one before, so the dialogs do not overlap. The caller's
 * finishDel comes last and can reload its list.
 */
using Pelso.Rules;
using Pelso.Scene.Dialog.CardEvolution;
using Pelso.Scene.Dialog.Reward;
using Pelso.Scene.Gasha.GashaReplay;
using Pelso.Scene.Home.HomeTop;
using Pelso.SystemManager.HttpRequest.Card;
using Pelso.SystemManager.HttpRequest.PresentBox;
using static Pelso.Scene.Dialog.Reward.RewardReceiptCompleteCommon;
using static Pelso.SystemManager.HttpRequest.PresentBox.APIPresentBox;

namespace Pelso.Scene.Dialog.PresentBox;

/// <summary>The receipt of presents, with all that follows from it.</summary>
public static class PresentBoxCommon
{
    /// <summary>Opens the box and receives the card whose draw has just been played.</summary>
    public static void OpenPresentBox(long presentBoxContentNo, Action<bool> refreshDel, CancellationToken token) =>
        ButtonFlow.Start(() => PresentBoxDialog.Open(new(PresentBoxDialog.DialogType.Present, refreshDel, presentBoxContentNo), token));

    /// <summary>A card that is taken alone is drawn first; the home screen receives it afterwards.</summary>
    public static Task OpenRewardDialog(
        List<PresentBoxInfo> presents, CardEvolutionDialogReleaseAnimationView view, Action closeDialog, Func<Task> finishDel, CancellationToken token) =>
        presents switch
        {
            [] => Task.CompletedTask,
            [{ RewardType: CCommonRewardType.Card } card] => PlayDraw(card, closeDialog, token),
            _ => OpenRewardDialog(GetContentIdList(presents), view, finishDel, token),
        };

    /// <summary>
    /// Also serves a card whose draw has been played: called with its number, it skips the switch
    /// above that would send a single card to the draw again.
    /// </summary>
    public static async Task OpenRewardDialog(List<long> idList, CardEvolutionDialogReleaseAnimationView view, Func<Task> finishDel, CancellationToken token)
    {
        // The answer brings the new cards, so what was owned has to be noted before it.
        var owned = GetCardList();
        // The answer carries the rewards, the counts of presents left or deleted, and whether a
        // synthesis is due.
        var result = await APIPresentBoxGet.Request(idList, token);
        // Stays empty when no synthesis is due; then no release is played and each card reward is
        // shown from its own card model.
        List<APICardSynthesis.ResultCardInfo> synthesised = [];
        if (result.IsNeedSynthesis)
        {
            // The player is told first, and the synthesis is requested only once that dialog has
            // been answered.
            await OpenCardSynthesisDialog(token);
            synthesised = await CardSynthesisRequest(token);
        }
        await PlayReleases(synthesised, view, token);
        // Here owned still holds the state before the receipt, so a card that has just come counts
        // as not owned.
        var rewards = GetRewardList(result.RewardList, owned.Contains, cardId => synthesised.Find(card => card.CardModel.ID == cardId));
        // Nothing may have been received, for instance if all was left in the box, and then no
        // empty list is opened.
        if (rewards.Count > 0) await RewardReceiptCompleteDialog.Open(rewards, token);
        if (result.UnreceivedCount != 0) await OpenPresentUnreceivedDialog(result.UnreceivedCount, token);
        if (result.DeletedCount != 0) await OpenPresentDeleteDialog(result.DeletedCount, token);
        // Reached only if no step above throws or is cancelled.
        await finishDel();
    }

    /// <summary>
    /// Public because the box also uses it, with a count of 1, for a drawn card that is no longer
    /// in the list.
    /// </summary>
    public static Task OpenPresentDeleteDialog(int deleteCount, CancellationToken token) =>
        OpenTextDialogS(NormalDialog.Title(5), string.Format(NormalDialog.Body(6), deleteCount), token);

    public static string GetInfoText(PresentBoxInfo info) => RouteText.OfPresent(info.RouteType, info.RouteOptionId, info.PresentBoxContentMessage);
    public static string GetInfoText(PresentBoxHistoryInfo info) => RouteText.OfPresent(info.RouteType, info.RouteOptionId, info.PresentBoxContentMessage);

    /// <summary>A list of receipts leaves points and bought tickets nameless, but they can wait in the box.</summary>
    public static string GetItemName(CCommonRewardType rewardType, long optionId) =>
        rewardType is CCommonRewardType.GashaPt or CCommonRewardType.GashaTicketPaid
            ? IconItemView.GetRewradName(rewardType, optionId)
            : RewardReceiptCompleteCommon.GetItemName(rewardType, optionId);

    /// <summary>
    /// Shows only the largest unit that is at least 1, rounded down: 36 hours left gives 1 day, and
    /// 90 minutes give 1 hour. Less than a minute, or a due time already past, falls to
    /// ItemLimit_0. The time left is counted from the date of the last request and not from the
    /// device clock.
    /// </summary>
    public static string GetLimitTime(DateTimeOffset due) => GameCalendar.IsNever(due)
        ? StringCategory.UIMission.Text("ItemLimit_None")
        : (due - HttpRequestManager.LastRequestDate) switch
        {
            { Days: >= 1 and var days } => StringCategory.UIMission.Text("ItemLimit_Day", days),
            { Hours: >= 1 and var hours } => StringCategory.UIMission.Text("ItemLimit_Hour", hours),
            { Minutes: >= 1 and var minutes } => StringCategory.UIMission.Text("ItemLimit_Min", minutes),
            _ => StringCategory.UIMission.Text("ItemLimit_0"),
        };

    /// <summary>
    /// Tells whether the whole amount fits below the ceiling. With 95 of at most 99 items, a
    /// present of 4 fits and one of 5 does not. Free and paid diamonds are each measured against
    /// the same ceiling on their own. Other types, and an item whose model is not found, count as
    /// receivable.
    /// </summary>
    public static bool CanReciept(ICommonItemRewardInfo present)
    {
        var status = DomainModelManager.GetUserStatusModel();
        return present.RewardType switch
        {
            CCommonRewardType.Item when DomainModelManager.GetItemModel(present.OptionId) is { } item => present.Num <= item.MaxNum - item.Num,
            CCommonRewardType.Coin => present.Num <= Ceilings.Coins - status.Coin,
            CCommonRewardType.DiamondFree => present.Num <= Ceilings.Diamonds - status.DiamongFree,
            CCommonRewardType.DiamondPaid => present.Num <= Ceilings.Diamonds - status.DiamondPaid,
            _ => true,
        };
    }

    /// <summary>
    /// Sends no receipt request. The number of the present goes along with the scene change, so
    /// that the present can be received after the playback.
    /// </summary>
    static async Task PlayDraw(PresentBoxInfo info, Action closeDialog, CancellationToken token)
    {
        var card = DomainModelManager.GetCardModel(info.OptionId)!;
        // Done before the box closes and the scene changes, so the playback finds the resources of
        // a card the player does not yet have.
        if (!card.HasCard) await ResourceManager.DownloadCardResources(card.CardId, true, true, token);
        closeDialog();
        GashaReplayScene.ToNextScene(new() { TargetCardModelList = [card], AfterPlaybackScene = SceneType.HomeTop, Obj = info.PresentBoxContentNo });
    }

    static List<long> GetContentIdList(List<PresentBoxInfo> presents) => presents.ConvertAll(static present => present.PresentBoxContentNo);

    /// <summary>
    /// Copies the numbers into a set at once, so that later changes to the card models do not alter
    /// it.
    /// </summary>
    static HashSet<long> GetCardList() =>
        [.. DomainModelManager.GetAllCardModelCollection().Where(static card => card.HasCard).Select(static card => card.CardId)];

    static async Task<List<APICardSynthesis.ResultCardInfo>> CardSynthesisRequest(CancellationToken token) =>
        (await APICardSynthesis.Request(token)).ResultCardInfoList;

    /// <summary>
    /// Builds the entries of the receipt dialog in the order of the answer. Only cards get a
    /// CardInfo; other types carry null.
    /// </summary>
    static List<RewardInfo> GetRewardList(
        List<ICommonItemRewardInfo> rewardInfoList, Func<long, bool> getHasCard, Func<long, APICardSynthesis.ResultCardInfo?> getSynthesisCard)
    {
        return rewardInfoList.ConvertAll(reward =>
            new RewardInfo(reward.RewardType, reward.Num, reward.OptionId, reward.RewardType == CCommonRewardType.Card ? InfoOf(reward.OptionId) : null));

        // A synthesised card is described by its synthesis result, any other by its model, which
        // must exist.
        CardInfo InfoOf(long cardId) =>
            getSynthesisCard(cardId) is { } found ? new(getHasCard(cardId), found) : new(getHasCard(cardId), DomainModelManager.GetCardModel(cardId)!);
    }

    /// <summary>
    /// Plays the release animation, one after another, for SSR cards whose BeforeEvolution is 0,
    /// and leaves out other results.
    /// </summary>
    static async Task PlayReleases(List<APICardSynthesis.ResultCardInfo> synthesised, CardEvolutionDialogReleaseAnimationView view, CancellationToken token)
    {
        // Doubles as a flag: OnceInvoke sets it to null when the first animation starts, so the
        // music changes once however many cards follow.
        Action? switchMusic = static () => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0025");
        foreach (var result in synthesised.Where(static result => result is { BeforeEvolution: 0, CardModel.Rarity: CCardRarity.SSR }))
        {
            PresentBoxExtansions.OnceInvoke(ref switchMusic);
            // Taps are held back for this one frame only; the hold ends before the animation
            // starts.
            using (ScreenTapManager.HoldTap()) await Frames.Delay(1, token);
            view.Object.SetActive(true);
            await view.PlayAnimInGashaResult(result.CardModel, token);
            // Hidden again after each card, so the view is switched on afresh for the next.
            view.Object.SetActive(false);
        }
        // Null means that at least one animation was played. Otherwise the music was never changed
        // and the home music need not start again.
        if (switchMusic == null) HomeTopCommon.PlayBGM(DomainModelManager.GetHomeSettingModel().HomeBGMModel);
    }

    static Task OpenCardSynthesisDialog(CancellationToken token) => OpenTextDialogS(NormalDialog.Title(6), NormalDialog.Body(7), token);

    static Task OpenPresentUnreceivedDialog(int unreceivedCount, CancellationToken token) =>
        OpenTextDialogS(NormalDialog.Title(5), string.Format(NormalDialog.Body(5), unreceivedCount), token);

    static Task OpenTextDialogS(string title, string text, CancellationToken token) =>
        NormalDialog.Ask(title, text, [BotButton.Gray(StringManager.GetDialogStringOk())], token);
}
