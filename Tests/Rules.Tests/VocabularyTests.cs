/*
 * Guards two lists that must be kept in step by hand: the save keys against the list used to
 * delete them, and the mission types against the notification ids computed from them. Reflection
 * and Enum.GetValues read the members at run time, so a newly added one is checked without
 * touching the test data.
 */
using System.Reflection;
using Pelso.Definitions;

namespace Pelso.Rules.Tests;

public class VocabularyTests
{
    [Fact]
    public void Deleting_all_saved_values_reaches_every_key()
    {
        var keys = typeof(PelsoLocalSaveKey).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(f => f.FieldType == typeof(string)).Select(f => (string)f.GetValue(null)!).ToList();

        // Distinct makes two fields with the same text count once, so a copied key value shows up
        // here. Adding a key means raising this number.
        Assert.Equal(52, keys.Distinct().Count());
        Assert.Equal(keys.Order(), PelsoLocalSaveKey.AllKeys.Order());
    }

    [Theory]
    [InlineData(typeof(CDailyMissionType), CMissionCategory.Daily)]
    [InlineData(typeof(CWeeklyMissionType), CMissionCategory.Weekly)]
    [InlineData(typeof(CStandardMissionType), CMissionCategory.Standard)]
    [InlineData(typeof(CBeginnerMissionType), CMissionCategory.Beginner)]
    [InlineData(typeof(CEventMissionType), CMissionCategory.Event)]
    public void Every_mission_type_has_its_notification(Type missionType, CMissionCategory category)
    {
        foreach (var type in Enum.GetValues(missionType))
        {
            // The id is the category times 1000 plus the type. An id without a member turns into
            // bare digits in ToString, so the name check below fails for it.
            var kind = (CNotificationContentId)(1000 * (int)category + (int)type);
            Assert.Contains($"{category}Mission", kind.ToString());
        }
    }
}
