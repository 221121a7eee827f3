/*
 * Playtest samples for friends, the player's profile, honors and items. Most open a scene or
 * dialog straight from the current models. Where the picture needs other data, Prepare changes it
 * through the game's own requests or saved settings before the opener runs.
 */
using Pelso.Playtest.Roads;
using Pelso.Rules;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.Friend.FriendList;
using Pelso.Scene.Honor.HonorList;
using Pelso.Scene.Item.ItemList;
using Pelso.Scene.PlayerProfile.PlayerProfileTop;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest.Samples;

sealed class FriendListSample() : SceneSample<FriendListScene>(FriendListScene.ToNextScene);

sealed class FriendListEmptySample() : SceneSample<FriendListScene>(FriendListScene.ToNextScene)
{
    public override async Task Prepare(Walk walk)
    {
        // The followed players are fetched once and then unfollowed one at a time, so the loop
        // does not run over a list that shrinks. With nobody followed it does nothing.
        foreach (var friend in await PeopleWalk.Followed()) await APIFriendUnfollow.Request(friend.UserId, default);
    }
}

sealed class FriendListStonesSample() : SceneSample<FriendListScene>(FriendListScene.ToNextScene)
{
    public override Task Prepare(Walk walk)
    {
        // Written under the key of the friend list before the scene opens, so that the list starts
        // out sorted this way; no filter is saved with it.
        SortFilterSettingSaveDataManager.Save("FriendListSortFilter", null, new() { SelectedSortType = SortType.Emotion });
        return Task.CompletedTask;
    }
}

sealed class FriendProfileSample() : SceneSample<FriendProfileTopScene>(static () => FriendProfileTopScene.ToNextScene(_stranger!, false))
{
    /// <summary>
    /// Static because the opener is a static lambda passed to the base constructor and cannot reach
    /// the instance. It is null until Prepare has run, so the scene must not be opened before that.
    /// </summary>
    static FriendModel? _stranger;

    public override async Task Prepare(Walk walk) => _stranger = await PeopleWalk.Stranger();
}

sealed class FriendSearchSample : DialogSample<FriendSearchDialog>;

sealed class ProfileSample() : SceneSample<PlayerProfileTopScene>(PlayerProfileTopScene.ToNextScene);

/// <summary>The longest texts, and a moving stone.</summary>
sealed class ProfileFullSample() : SceneSample<PlayerProfileTopScene>(PlayerProfileTopScene.ToNextScene)
{
    public override Setup Setup => new(FirstPlayer.Hoarder);

    public override async Task Prepare(Walk walk)
    {
        // Both texts take the length limit of a name. The three requests are awaited in turn, and
        // a failing one leaves those after it unsent.
        await APIUserProfile.Request(new('鬱', PlayerTexts.LongestName), new('鬱', PlayerTexts.LongestName), (int)CFirstPersonType.Ore, default);
        await APIUserComment.Request(new('鬱', PlayerTexts.LongestComment), default);
        // Uses the same card as ProfileIllustSample, here with its second episode illustration.
        await APIUserProfileIllust.Request(PeopleWalk.TwoHeroCard, (int)CPlayerProfileIllustType.EdEp2, default);
    }
}

sealed class ProfileEditSample() : DialogSample<EditProfileDialog>(static token => EditProfileDialog.Open("まどぐち", "ナギ", CFirstPersonType.Ore, token));

sealed class ProfileCommentSample() : DialogSample<EditCommentDialog>(static token => EditCommentDialog.Open("本日も地下二階の窓口におります。番号札を取って、呼ばれるまでお待ちください。", token));

sealed class ProfileBirthdaySample() : DialogSample<BirthdaySettingDialog>(BirthdaySettingDialog.Open);

/// <summary>
/// Month and day without a year; 29 February checks the one date that not every year has.
/// </summary>
sealed class ProfileBirthdayConfirmSample() : DialogSample<BirthdaySettingConfirmDialog>(static token => BirthdaySettingConfirmDialog.Open("0229", token));

sealed class ProfileActivitySample : DialogSample<ActivityStatusDialog>;

sealed class ProfileActivityEmptySample : DialogSample<ActivityStatusDialog>
{
    /// <summary>
    /// Clears the records first; ProfileActivitySample shows the same dialog with them.
    /// </summary>
    public override Task Prepare(Walk walk) => PeopleWalk.ForgetRecords();
}

/// <summary>
/// Passes the current leader card, so the dialog opens with a choice already made; the stone dialog
/// below does the same with the rental stone.
/// </summary>
sealed class ProfileCardSample() : DialogSample<SelectCardDialog>(
    static token => SelectCardDialog.Open(SelectCardDialog.DialogType.FriendCard, DomainModelManager.GetLeaderCardModel(), token));

sealed class ProfileStoneSample() : DialogSample<SelectRentalChaostoneDialog>(
    static token => SelectRentalChaostoneDialog.Open(DomainModelManager.GetRentalChaostone(), token));

sealed class ProfileIllustSample() : DialogSample<SelectIllustDialog>(
    static token => SelectIllustDialog.Open(DomainModelManager.GetCardModel(PeopleWalk.TwoHeroCard)!, SelectIllustDialog.IllustType.Card, token));

sealed class HonorListSample() : SceneSample<HonorListScene>(HonorListScene.ToNextScene);

sealed class HonorInfoSample() : DialogSample<HonorInfoDialog>(static token =>
{
    /// <summary>
    /// The player must have a main honor, or the next line fails on null.
    /// </summary>
    var honor = DomainModelManager.GetUserStatusModel().MainHonorModel!;
    /// <summary>
    /// The flags are set by hand: the player's main honor is shown as one worn in a sub place,
    /// whatever its real state.
    /// </summary>
    return HonorInfoDialog.Open(new(honor.GetLogoHonorPath(), honor.HonorDetail, IsGet: true, IsMain: false, IsSub: true, SetSub: true), token);
});

sealed class ItemListSample() : SceneSample<ItemListScene>(ItemListScene.ToNextScene);

sealed class ItemLogSample() : SceneSample<ItemListScene>(ItemListScene.ToNextScene)
{
    public override async Task Pose(Walk walk)
    {
        // Switches from the list of items to the log of those received; ItemListSample shows the
        // screen without this tap.
        await walk.Tap("getLogItemButton");
        await walk.Wait(1);
    }
}

/// <summary>
/// Takes the first item there is, so the collection must not be empty.
/// </summary>
sealed class ItemDetailSample() : DialogSample<ItemListDetailDialog>(
    static token => ItemListDetailDialog.Open(new(DomainModelManager.GetAllItemModelCollection()[0]), token));

/// <summary>
/// Fills only the ticket by name and leaves the item at its default, so the same dialog shows a
/// gacha ticket instead of an item.
/// </summary>
sealed class ItemDetailLimitedSample() : DialogSample<ItemListDetailDialog>(
    static token => ItemListDetailDialog.Open(new(GashaTicketModel: DomainModelManager.GetGashaTicketModel(6)), token));
