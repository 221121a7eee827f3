/*
 * Tests three input forms without a screen or a running game: each test builds the model or calls
 * the reader directly, and checks only the verdict or number that comes back.
 */
using Pelso.CommonComponent;
using Pelso.Scene.PlayerProfile.PlayerProfileTop;

namespace Pelso.Application.Tests.People;

public class FormTests
{
    /// <summary>
    /// IsChanged doubles as the verdict on validity here. The four digits are month then day, and
    /// no year is typed, so 0229 has to pass while 0230 and 0431 fail. Month 13, day 15 of month
    /// 00, three digits, letters and an empty string leave the form unchanged.
    /// </summary>
    [Theory]
    [InlineData("0229", true), InlineData("1231", true), InlineData("0230", false), InlineData("0431", false), InlineData("1301", false)]
    [InlineData("0015", false), InlineData("031", false), InlineData("ab12", false), InlineData("", false)]
    public void A_birthday_is_a_day_of_a_leap_year(string typed, bool isValid)
    {
        var form = new PlayerProfileModelBirthdayData();
        form.SetBirthday(typed);
        Assert.Equal(isValid, form.IsChanged);
    }

    /// <summary>
    /// The form starts from "a", "b" and Watashi. One difference is enough to send, but a blank
    /// name outweighs it: " " with Ore has two changes and still gives false.
    /// </summary>
    [Theory]
    [InlineData("a", "b", CFirstPersonType.Watashi, false), InlineData("c", "b", CFirstPersonType.Watashi, true), InlineData("a", "b", CFirstPersonType.Ore,
        true)]
    [InlineData(" ", "b", CFirstPersonType.Ore, false), InlineData("c", "", CFirstPersonType.Watashi, false)]
    public void A_blank_name_holds_every_change_back(string user, string hero, CFirstPersonType firstPerson, bool canSend) => Assert.Equal(canSend,
        new EditProfileDialogModelUserData(new("a", "b", CFirstPersonType.Watashi)) { UserName = user, PlayerName = hero,
            FirstPersonType = firstPerson }.IsChanged);

    /// <summary>
    /// Spaces between groups are dropped before the digits are counted. The case with a minus sign
    /// has twelve characters but only eleven digits, so neither length alone nor a plain number
    /// parse would do.
    /// </summary>
    [Theory]
    [InlineData("123456789012", 123456789012), InlineData("123 456 789 012", 123456789012)]
    [InlineData("12345678901", null), InlineData("-12345678901", null), InlineData("12345678901x", null)]
    public void An_id_is_twelve_digits(string typed, long? id) => Assert.Equal(id, OwnId.Read(typed));
}
