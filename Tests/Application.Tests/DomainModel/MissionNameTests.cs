/*
 * Checks the names that `IMissionInfoUtil.GetMissionName` builds from a mission's category, type,
 * option and text template. Each test initializes the models over the sample tables of
 * `StoreTests`, wraps its arguments in the private `Mission` record and compares the returned name
 * or the type of the exception. The expected names therefore rest on how `SampleTables` makes up
 * its texts and rows, and on the clear count that `Mission` fixes.
 */
namespace Pelso.Application.Tests.DomainModel;

public sealed class MissionNameTests : StoreTests
{
    /// <summary>
    /// The 5 in these names is the record's fixed `ClearCount`. "text 661979155" is `GetText(long)`
    /// echoing the string id it was asked for, and "text Others Others66" is the other overload
    /// echoing its category and key. A change to either overload in `SampleTables` changes these
    /// expectations.
    /// </summary>
    [Theory]
    [InlineData(CMissionCategory.Daily, 2, 0, 0, "{0}", "5")]
    [InlineData(CMissionCategory.Weekly, 999, 0, 0, "All", "All")]
    [InlineData(CMissionCategory.Beginner, 9, 0, 0, "Birthday", "Birthday")]
    [InlineData(CMissionCategory.Standard, 13, 9, 0, "{0}/{1}", "text 661979155/5")]
    [InlineData(CMissionCategory.Standard, 21, 0, 14, "{0}", "SPlus")]
    [InlineData(CMissionCategory.Standard, 43, 0, 10, "{0}", "text Others Others66")]
    [InlineData(CMissionCategory.Standard, 91, 0, 40, "{0} cards at {1}", "5 cards at 40")]
    [InlineData(CMissionCategory.Standard, 999, 0, 0, "{0} {1}", "text MissionName MissionName3 5")]
    [InlineData(CMissionCategory.Event, 43, 0, 7000, "{0}/{1}", "7000/5")]
    [InlineData(CMissionCategory.Event, 999, 0, 0, "{0}", "text MissionName MissionName4")]
    public async Task A_name_tells_what_the_mission_asks_for(
        CMissionCategory category, int type, long optionId, int optionNum, string text, string name)
    {
        await Manager.Initialize();
        Assert.Equal(name, IMissionInfoUtil.GetMissionName(new Mission(category, type, optionId, optionNum, text)));
    }

    [Fact]
    public async Task Names_of_models_stand_in_the_names_of_missions()
    {
        await Manager.Initialize();
        // With option 3 and number 2, an event mission of type 91 yields the card, its character
        // and the 2, while a beginner mission of type 7 reads the same option as a story
        // paragraph.
        string Name(CMissionCategory category, int type) => IMissionInfoUtil.GetMissionName(new Mission(category, type, 3, 2, "{0}|{1}|{2}"));
        var card = DomainModelManager.GetCardModel(3)!;
        var paragraph = DomainModelManager.GetStoryMainParagraphModel(3)!;

        Assert.Equal($"{card.CardName}|{card.CharaModel.CharaName}|2", Name(CMissionCategory.Event, 91));
        Assert.Equal($"{paragraph.Chapter}|{paragraph.Paragraph}|{paragraph.Part}", Name(CMissionCategory.Beginner, 7));
    }

    /// <summary>
    /// Option 99 fails because the sample tables hold ids 1 to 12 only. Daily type 999 fails
    /// because it supplies no value for "{0}"; weekly type 999 above passes with a template that
    /// has no placeholder.
    /// </summary>
    [Theory]
    [InlineData(CMissionCategory.Beginner, 10, 0, 0, typeof(NotImplementedException))]
    [InlineData(CMissionCategory.Standard, 43, 0, 11, typeof(NotImplementedException))]
    [InlineData((CMissionCategory)6, 1, 0, 0, typeof(System.ComponentModel.InvalidEnumArgumentException))]
    [InlineData(CMissionCategory.Standard, 14, 99, 0, typeof(MissingRowException))]
    [InlineData(CMissionCategory.Daily, 999, 0, 0, typeof(FormatException))]
    public async Task A_mission_without_a_name_is_an_error(CMissionCategory category, int type, long optionId, int optionNum, Type fault)
    {
        await Manager.Initialize();
        // `Assert.Throws` wants exactly this type, so a derived exception would fail too.
        Assert.Throws(fault, () => IMissionInfoUtil.GetMissionName(new Mission(category, type, optionId, optionNum, "{0}")));
    }

    sealed record Mission(CMissionCategory MissionCategory, int MissionTypeIndex, long MissionOptionId, int MissionOptionNum, string MissionNameBase)
        : IMissionInfo
    {
        public long ID => 1;
        public int ClearCount => 5;
        public int ClearedCount => 0;
        public bool IsCleared => false;
        public bool IsReceived => false;
        public bool IsShow => true;
        public bool CanReceive => false;
        public CCommonRewardType RewardType => default;
        public int Num => 0;
        public long OptionId => 0;
    }
}
