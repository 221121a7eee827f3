/*
 * Changes names, comment, birthday, leader card and lent stone on the profile, and compares both
 * the user model and the card on the screen. The four parts share one session and run in a fixed
 * order: ReadCard looks for the name and the birthday that the two parts before it have entered.
 * After the return to the home screen the server's books are checked for the whole walk.
 */
using System.Numerics;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.PlayerProfile.PlayerProfileTop;

namespace Pelso.Playtest.Roads;

/// <summary>The player changes all that others see.</summary>
sealed class ProfileRoad : Road
{
    /// <summary>
    /// Both properties look up their object at each use, so a check does not read one that was
    /// replaced by an edit or a scene change.
    /// </summary>
    static UserStatusModel User => DomainModelManager.GetUserStatusModel();
    static PlayerProfileTopViewProfileUser Card => Walk.All<PlayerProfileTopViewProfileUser>()[0];

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.ByMenu("profileButton", SceneType.PlayerProfileTop);
        await EditTexts(walk);
        await TellBirthday(walk);
        await ReadCard(walk);
        await Lend(walk);
        await walk.Back();
        await walk.Scene(SceneType.HomeTop);
        walk.Game.CheckBooks();
    });

    static async Task EditTexts(Walk walk)
    {
        await walk.Tap("buttonEditProfile");
        await walk.Dialog<EditProfileDialog>();
        await walk.Fill("textUserName", "夜勤");
        await walk.Tap("toggleBoku");
        await walk.Answer<EditProfileDialog>(1);
        await walk.Settle("renamed");
        // Model and screen are compared separately. The toggle named toggleBoku sets the value
        // Ore, and the card shows it as 僕.
        Walk.Expect(User is { UserName: "夜勤", FirstPersonType: CFirstPersonType.Ore } && Card.TextUserName.Text == "夜勤" && Card.TextFirstPerson.Text == "僕");

        // The edit is not ended: one click has to do both.
        await walk.Tap("buttonEditComment");
        await walk.Dialog<EditCommentDialog>();
        await walk.Tap("textComment");
        // Selects the old comment, so that the typed text replaces it instead of being added to
        // it.
        await walk.Driver.Press(Key.SelectAll);
        await walk.Driver.Type("本日も窓口におります");
        await walk.Answer<EditCommentDialog>(1);
        await walk.Settle("commented");
        Walk.Expect(User.ProfileComment == "本日も窓口におります" && Card.TextComment.Value == User.ProfileComment);
    }

    static async Task TellBirthday(Walk walk)
    {
        await walk.Tap("buttonEditBirthday");
        // Button 0 declines the first date, and the setting dialog has to come back for the second
        // round. Button 1 then accepts 02/29. The two entries also try the input without and with
        // a slash.
        foreach (var (typed, button) in new[] { ("0315", 0), ("02/29", 1) })
        {
            await walk.Dialog<BirthdaySettingDialog>();
            await walk.Fill("textBirthday", typed);
            await walk.Answer<BirthdaySettingDialog>(1);
            await walk.Answer<BirthdaySettingConfirmDialog>(button);
        }
        await walk.Stop("birthday", static () => Card.TextBirthday.Text == "02/29");
        // The model keeps the date without its slash, and the edit button is gone once a birthday
        // is set, so this part can run once per player.
        Walk.Expect(User.PlayerBirthday == "0229" && !walk.IsShown("buttonEditBirthday"));
    }

    static async Task ReadCard(Walk walk)
    {
        await walk.Tap("buttonDisplay");
        await walk.Stop("covered");
        // Covering hides the birthday but leaves the name, so both are looked for.
        Walk.Expect(!walk.IsShown("02/29") && walk.IsShown("夜勤"));
        await walk.Tap("buttonDisplay");
        await walk.Stop("uncovered", "02/29");

        await walk.Tap("buttonCopy");
        await walk.Answer<TextDialogS>();
        Walk.Expect(Clipboard.Text == User.OpenId.ToString());

        await walk.Tap("buttonActivity");
        await walk.Dialog<ActivityStatusDialog>();
        await walk.Tap("viewChaostone/iconButton");
        await walk.Dialog<ChaostoneDetailDialog>();
        await walk.Back();
        await walk.Answer<ActivityStatusDialog>();
        await walk.Settle("read");
    }

    static async Task Lend(Walk walk)
    {
        // Remembered before the changes, as the checks below merely ask for a different card and
        // stone. The ones picked by index must therefore not be those already set.
        var (card, stone) = (DomainModelManager.GetLeaderCardModel()!.CardId, DomainModelManager.GetRentalChaostone()!.ChaostoneNo);
        await walk.Tap("buttonChangeCard");
        await walk.Dialog<SelectCardDialog>();
        // Holding an icon opens its details, while a tap further down picks it. The walk returns
        // to the selection dialog in between.
        await walk.Driver.Hold(Driver.Middle(Walk.All<CardIcon02View>()[2].Object));
        await walk.Dialog<CardDetailDialog>();
        await walk.Back();
        await walk.Dialog<SelectCardDialog>();
        await walk.Driver.Tap(Driver.Middle(Walk.All<CardIcon02View>()[2].Object));
        await walk.Settle("card");
        Walk.Expect(DomainModelManager.GetLeaderCardModel()!.CardId != card);

        await walk.Tap("buttonChangeChaostone");
        await walk.Dialog<SelectRentalChaostoneDialog>();
        await walk.Driver.Tap(PlaceOf(2));
        await walk.Settle("stone");
        var picked = DomainModelManager.GetRentalChaostone()!;
        Walk.Expect(picked.ChaostoneNo != stone);

        await walk.Tap("buttonChangeChaostone");
        await walk.Dialog<SelectRentalChaostoneDialog>();
        // This stone is lent from its details dialog, which stays open after the confirmation. It
        // is left first and then the selection beneath it.
        await walk.Driver.Hold(PlaceOf(12));
        await walk.Dialog<ChaostoneDetailDialog>();
        await walk.Tap("rentalBtn");
        await walk.Answer<TextDialogM>(1);
        await walk.Dialog<ChaostoneDetailDialog>();
        await walk.Back();
        await walk.Answer<SelectRentalChaostoneDialog>();
        await walk.Settle("stone lent from its details");
        var (lent, rank) = (DomainModelManager.GetRentalChaostone()!, Card.ChaostoneIcon.Object.FindBelow("rankImg")!.GetComponent<OskorUI.OskorImage>()!);
        // The rank has to differ from the last stone's, or an icon that was never redrawn would
        // pass too. The sprite name has two digits, so a rank of 5 gives IconChaostoneRank_05.
        Walk.Expect(lent.Rank != picked.Rank && rank.currentSpriteName == $"IconChaostoneRank_{(int)lent.Rank:D2}");

        // Computed at each call, since the grid belongs to the dialog open at that time. The
        // number is the cell's index in the list, and a cell that is not shown makes First throw.
        static Vector2 PlaceOf(int stone) =>
            Driver.Middle(Walk.All<PickerView>()[0].Grid.Shown<ChaostoneIcon01View>().First(cell => cell.Index == stone).Icon.Object);
    }
}
