/*
 * Drives the friend, profile, record and picker screens in a running game that each test gets
 * fresh and disposes afterwards. Some tests open a screen with prepared data and look at what it
 * shows. The refusal tests share SeeRefusal, which opens the profile, runs the given edit, expects
 * the server's error dialog and compares the user model before and after. In those, client and
 * server are made to disagree or the text is one the server rejects, so that the client lets the
 * request go out.
 */
using Pelso.CommonComponent;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;
using Pelso.Playtest.Roads;
using Pelso.Scene;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.Friend.FriendList;
using Pelso.Scene.Honor.HonorList;
using Pelso.Scene.PlayerProfile.PlayerProfileTop;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Application.Tests.People;

public sealed class PeopleScreenTests : IDisposable
{
    /// <summary>
    /// An honor the server has not given the player; the client is made to believe otherwise.
    /// </summary>
    const int NotEarned = 3;
    /// <summary>
    /// U+2028 is Unicode's line separator. The client forms let it through, so the refusal comes
    /// from the server.
    /// </summary>
    const string Unshowable = "二\u2028行";

    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Up_to_ten_of_all_strangers_are_recommended() => _game.Play(static async walk =>
    {
        // The list is read once and followed from its end. The wanted counts have to fall, 11, 2,
        // 0, because each follow takes a stranger away and nothing here brings one back.
        var strangers = await PeopleWalk.Strangers();
        var left = strangers.Count;
        foreach (var wanted in new[] { 11, 2, 0 })
        {
            while (left > wanted) await APIFriendFollow.Request(strangers[--left].UserId, default);
            FriendListScene.ToNextScene();
            // From the second round on the friend list is already the current scene, so waiting
            // for the scene alone could end before the reload has begun.
            await walk.Until(static () => SceneManager.IsMoving, "move");
            await walk.Scene(SceneType.FriendList);
            await walk.Tap("recommendTabButton");
            await walk.Wait(1);
            // 11 strangers give 10 rows, 2 give 2, and 0 gives none together with the text for an
            // empty list.
            Assert.Equal(Math.Min(wanted, 10), Walk.All<ListView>().Single().TotalCount);
            Assert.Equal(wanted == 0, walk.IsShown("ここには、まだだれもいません。"));
        }
    });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_friends_card_gleams_once_its_owner_has_raised_its_limit(bool isRaised) => _game.Play(async walk =>
    {
        // Picks the first stranger whose card has an Evolution above zero, or one at zero, as the
        // case asks. The hologram must be shown for the former only.
        FriendProfileTopScene.ToNextScene((await PeopleWalk.Strangers()).First(friend => friend.LeaderCardInfo.Evolution > 0 == isRaised), false);
        await walk.Scene(SceneType.FriendProfileTop);
        Assert.Equal(isRaised, walk.IsShown("cardHologram"));
    });

    [Fact]
    public void A_lent_stone_without_a_colour_has_no_value_of_its_own() => _game.Play(static async _ =>
    {
        const string Path = "Application/Resource/UI/Scene/Friend/Prefab/PrefabParts/Panel_Friend.prefab";
        using var resources = new ResourceSet();
        await resources.Load<Template>(Path, default);
        var panel = resources.Create<FriendPanel>(Path);
        // Red 300 and Green 200 already make up the whole Score of 500, which leaves nothing for a
        // third colour.
        var friend = DomainModelManager.CreateFriendModel(new()
        {
            CardId = 1, ChaostoneId = ServerDataManager.GetTable<MChaostone>()![0].ChaostoneId, ChaostoneRank = 1, Score = 500, Red = 300, Green = 200,
        });
        await panel.SetPanel(friend, SortType.Red, false, default);

        var power = panel.Object.GetComponentsInChildren<ChaostoneTotalCombatPowerSpriteNumView>().Single();
        // Exactly one image may remain below the number view; a further digit or sign would make
        // Single fail.
        Assert.Single(power.Object.GetComponentsInChildren<Image>());
        // The panel was created outside any scene, so no scene change would remove it.
        panel.Object.Destroy();
    });

    [Fact]
    public void The_record_opens_without_a_run_or_a_win() => _game.Play(static async walk =>
    {
        // The records must be gone before the dialog opens, since it is the empty state that is
        // tested.
        await PeopleWalk.ForgetRecords();
        // Kept as a task and awaited after the back key: awaiting it here would wait for a dialog
        // that nothing has closed yet.
        var opening = ActivityStatusDialog.Open(default);
        await walk.Dialog<ActivityStatusDialog>();
        Assert.False(walk.IsShown("viewChaostone") || walk.IsShown("imageSdIcon"));
        await walk.Back();
        await opening;
    });

    [Fact]
    public void A_saved_filter_that_leaves_nothing_can_be_answered() => _game.Play(static async walk =>
    {
        // 999 stands for no character, so the filter matches nothing. It is saved under both
        // pickers' keys because each picker reads its own.
        FilterSetting nobody = new() { SortFilterCharacterTypes = [(CChara)999] };
        SortFilterSettingSaveDataManager.Save(SelectCardDialogPresenterMain.SortFilterKey, nobody, null);
        SortFilterSettingSaveDataManager.Save(SelectRentalChaostoneDialogPresenterMain.SortFilterKey, nobody, null);

        var card = SelectCardDialog.Open(SelectCardDialog.DialogType.FriendCard, null, default);
        await GiveUp<SelectCardDialog>();
        Assert.True((await card).IsCancel);

        var stone = SelectRentalChaostoneDialog.Open(null, default);
        await GiveUp<SelectRentalChaostoneDialog>();
        Assert.True((await stone).IsCancel);

        // An empty result first brings a notice and then the filter. Leaving the filter unchanged
        // returns to the picker, which must still be there to be answered; its result then counts
        // as cancelled.
        async Task GiveUp<TPicker>() where TPicker : IDialog
        {
            await walk.Answer<TextDialogM>();
            await walk.Dialog<FilterDialog>();
            await walk.Back();
            await walk.Answer<TPicker>();
        }
    });

    [Fact]
    public void Names_that_the_server_refuses_leave_the_old_ones() => SeeRefusal("NormalDialogText58", static async walk =>
    {
        await walk.Tap("buttonEditProfile");
        await walk.Dialog<EditProfileDialog>();
        // Only the user name is changed, yet the comparison in SeeRefusal covers it together with
        // the other profile values.
        await walk.Fill("textUserName", Unshowable);
        await walk.Press(1);
    });

    [Fact]
    public void A_comment_that_the_server_refuses_leaves_the_old_one() => SeeRefusal("NormalDialogText54", static async walk =>
    {
        await walk.Tap("buttonEditComment");
        await walk.Dialog<EditCommentDialog>();
        await walk.Fill("textComment", Unshowable);
        await walk.Press(1);
    });

    [Fact]
    public void A_birthday_that_another_device_has_told_stays() => SeeRefusal("NormalDialogText64", static async walk =>
    {
        // Set on the server after the profile has opened, so the client still offers the form and
        // sends 0315 against the 0101 already stored.
        walk.Game.Arrange(static visit => visit.Player.User.PlayerBirthday = "0101");
        await walk.Tap("buttonEditBirthday");
        await walk.Dialog<BirthdaySettingDialog>();
        await walk.Fill("textBirthday", "0315");
        await walk.Answer<BirthdaySettingDialog>(1);
        await walk.Answer<BirthdaySettingConfirmDialog>(1);
    });

    [Fact]
    public void An_honor_that_the_server_refuses_leaves_the_old_one() => SeeRefusal("NormalDialogText55", static async walk =>
    {
        // Changes the client's model only. Without it the honor would not count as earned on the
        // client and the choice would not reach the server.
        await DomainModelManager.UpdateHonorModel([new() { HonorId = NotEarned }], default);
        await walk.Tap("buttonHonor");
        await walk.Scene(SceneType.HonorList);
        // Cells count from zero, so honor 3 is looked for at index 2 of the cells now shown.
        await walk.Tap(Walk.All<HonorListViewMain>()[0].List.Shown<HonorListPanel>().First(static cell => cell.Index == NotEarned - 1).Icon.Object);
        await walk.Answer<HonorInfoDialog>(2);
        await walk.Back();
    });

    /// <summary>
    /// The profile is opened here, so ask starts on that screen and must end with its request sent.
    /// The expected reason is a key into the dialog texts, not the text itself.
    /// </summary>
    void SeeRefusal(string reasonKey, Func<Walk, Task> ask) => _game.Play(async walk =>
    {
        // Taken before the profile opens, so anything that the edit changes in the client's model
        // shows up in the later comparison.
        var before = Told();
        PlayerProfileTopScene.ToNextScene();
        await walk.Scene(SceneType.PlayerProfileTop);
        await ask(walk);
        await walk.Dialog<HttpRequestErrorDialog>();
        // The refusal is expected here, so what it recorded is cleared from the game's error list.
        walk.Game.Errors.Clear();
        Assert.True(walk.IsShown(StringCategory.NormalDialogText.Text(reasonKey)));
        Assert.Equal(before, Told());
        await walk.Answer<HttpRequestErrorDialog>();
        // Answering the error leads back to the start of the game, and the walk goes through it so
        // that the test ends in a settled state.
        await walk.Boot();

        // A var pattern matches whatever it is given, so it only names the model inside the
        // expression; the default branch is there for the compiler. Tuples compare by value, which
        // lets two snapshots be compared directly.
        static (string, string?, string, long?) Told() => DomainModelManager.GetUserStatusModel() is var user
            ? (user.UserName, user.PlayerBirthday, user.ProfileComment, user.MainHonorModel?.HonorId) : default;
    });
}
