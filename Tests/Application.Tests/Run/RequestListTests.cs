/*
 * Checks the list of research requests as a model without its view, and the stops of the auto mode
 * slider. WithList starts a game, brings a run to its first command and builds the list with
 * callbacks that do nothing, except the one that stores the refreshed entries in _shown. Tests act
 * through ButtonAction and then read _shown, which each refresh replaces.
 */
using Pelso.CommonComponent.ResearchRequestList;
using Pelso.Scene.Research.Dialog.SettingAuto;
using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.Application.Tests.Run;

public sealed class RequestListTests
{
    List<ResearchRequestListData> _shown = [];

    [Fact]
    public void A_reservation_that_the_filter_hides_ends_when_another_is_made() => WithList(list =>
    {
        var first = Reserve(list, static entry => entry.ResearchRequest is { RequestType: ResearchRequestType.Area, IsFeatureRequest: false });
        // Sets the filter to requests of the client category and makes sure that some remain, so
        // that a second one can be reserved once the list is rebuilt.
        Assert.True(list.GetFilterCount(1, [((int)FilterCategory.Client, 1)]) > 0);
        list.ListReCeate();
        Assert.DoesNotContain(first, _shown);
        var second = Reserve(list, static _ => true);
        // The first entry is no longer in the shown list, yet its reservation has to end, so
        // clearing just the visible entries would not do.
        Assert.Equal((false, true), (first.IsReserve, second.IsReserve));
    });

    [Fact]
    public void Featured_requests_stay_in_front_and_hopeless_ones_behind_in_either_order() => WithList(list =>
    {
        foreach (var sign in (int[])[1, -1])
        {
            // False sorts before true, so featured entries come first and disabled ones after the
            // enabled. The sign turns the difficulty round, so that a descending list also has to
            // equal its ascending sort.
            var keys = _shown.ConvertAll(entry => (!entry.ResearchRequest.IsFeatureRequest, entry.IsDisabled, sign * (int)entry.ResearchRequest.Difficulty));
            Assert.Equal(keys.Order(), keys);
            list.ButtonAction(ButtonActionType.Order, 0);
        }
    });

    [Theory]
    [InlineData(23, 20), InlineData(27, 25), InlineData(58, 50), InlineData(78, 75), InlineData(100, 100)]
    public void The_chance_of_auto_mode_rests_on_tens_and_on_two_quarters(float dragged, int shown) =>
        Assert.Equal(shown, SettingAutoDialogSlider.Snap(dragged));

    /// <summary>
    /// Picks the first entry that can be reserved and meets the condition. The entry is read from
    /// _shown again at the end, as the actions may have refreshed the list; without a match the
    /// index is -1 and that read throws.
    /// </summary>
    ResearchRequestListData Reserve(ResearchRequestListModel list, Predicate<ResearchRequestListData> isWanted)
    {
        var index = _shown.FindIndex(entry => entry.IsEnableReserve && isWanted(entry));
        list.ButtonAction(ButtonActionType.Select, index);
        list.ButtonAction(ButtonActionType.Reserve, 0);
        return _shown[index];
    }

    void WithList(Action<ResearchRequestListModel> check)
    {
        using var game = new PlayedGame(new());
        game.Play(async _ =>
        {
            var run = await Runs.To(1, 1);
            // The callbacks are set before the data, since the refresh that fills _shown comes
            // through one of them.
            var list = new ResearchRequestListModel(false)
            {
                ActionRefreshList = shown => _shown = shown, ActionSetRequestData = static _ => { }, ActionSetParamData = static _ => { },
                ActionSetOrderArrow = static _ => { }, ActionSetSortTypeText = static _ => { }, ActionScrollViewPositionReset = static () => { },
                FuncGetArea03Sprite = static () => null, FuncGetRequestIconSprite = static _ => null,
            };
            list.SetParamData(run);
            list.SetData(run.GetResearchRequestList(), true);
            check(list);
        });
    }
}
