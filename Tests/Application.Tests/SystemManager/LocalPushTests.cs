/*
 * Checks which local notifications are planned and when. `PushList` implements the hooks of
 * LocalPushControllerBase by keeping the planned entries in a list, which the tests compare with
 * pairs of day and time. The data folder and LocalSaveManager are set up before the controller is
 * initialized; tests that need an account change `_tables` and then call `Build`. The last two
 * tests look at the texts and at PlannedNotifications on their own.
 */
using Pelso.Engine.Events;
using Pelso.Application.Tests.DomainModel;

namespace Pelso.Application.Tests.SystemManager;

public sealed class LocalPushTests : IAsyncLifetime
{
    /// <summary>
    /// Eight in the evening, local time. This is later than the 19:01 of the notifications, so day
    /// 2 comes only 1 day, 23 hours and 1 minute after creation.
    /// </summary>
    static readonly DateTimeOffset Created = new(new DateTime(2026, 4, 28, 20, 0, 0));

    readonly string _folder = Directory.CreateTempSubdirectory("pelso-").FullName;
    readonly SampleTables _tables = new();
    readonly PushList _pushes = new();

    public async ValueTask InitializeAsync()
    {
        PelsoFileSystemUtility.UseDataFolder(_folder);
        await LocalSaveManager.CreateManager().Initialize();
        _pushes.Initialize();
    }

    public async ValueTask DisposeAsync()
    {
        // Both managers go before the folder that they work in.
        await DomainModelManager.DeleteManager(default);
        await LocalSaveManager.DeleteManager(default);
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>
    /// The rows sit on the edges: at an age of 1.23:01 the hint of day 2 is due that very minute
    /// and still planned, at 1.23:02 it is gone. The last one, of day 7, falls at 6.23:01.
    /// </summary>
    [Theory]
    [InlineData("0.00:00", 2, 3, 4, 5, 6, 7)]
    [InlineData("1.23:01", 2, 3, 4, 5, 6, 7)]
    [InlineData("1.23:02", 3, 4, 5, 6, 7)]
    [InlineData("3.00:00", 4, 5, 6, 7)]
    [InlineData("6.22:59", 7)]
    [InlineData("6.23:59")]
    [InlineData("7.00:00")]
    public async Task A_new_account_gets_the_hints_that_are_still_to_come(string age, params int[] days)
    {
        await Build();
        _pushes.RequestLoginPush(Created + TimeSpan.Parse(age));
        Assert.Equal(days.Select(EveningAfter), _pushes.Planned);
    }

    [Fact]
    public void Whoever_stays_away_hears_of_it_from_the_third_evening_on()
    {
        _pushes.RequestLogoutPush(Created);
        Assert.Equal(new[] { 3, 4, 5, 6, 7 }.Select(EveningAfter), _pushes.Planned);
    }

    [Fact]
    public async Task Full_RP_is_told_once_and_only_to_those_who_want_it()
    {
        var full = DateTimeOffset.Now.AddHours(1);
        // Has to be set before `Build`, which hands the tables to the model.
        _tables.Rows<UStatus>()[0].RPRecoveryDate = full;
        await Build();
        _pushes.RequestRpMaxPush();
        Assert.Equal([(0, full)], _pushes.Planned);

        _pushes.ToggleRpMaxPush();
        Assert.Empty(_pushes.Planned);
        // A second controller reads the setting from the local save, which proves that switching
        // off was stored.
        var next = new PushList();
        next.Initialize();
        Assert.False(next.IsEnableRpRequest);
        // Switching on again plans at once, without another request.
        _pushes.ToggleRpMaxPush();
        Assert.Equal([(0, full)], _pushes.Planned);

        // RP that is full already leaves nothing to announce, and the earlier plan must go as
        // well.
        DomainModelManager.GetUserStatusModel().SetUStatus(new() { RPRecoveryDate = DateTimeOffset.Now });
        _pushes.RequestRpMaxPush();
        Assert.Empty(_pushes.Planned);
    }

    [Fact]
    public void Every_hero_tells_of_full_RP_in_other_words()
    {
        var heroes = Enum.GetValues<CChara>();
        Assert.Equal(heroes.Length, heroes.Select(LocalPushText.RpMax).Distinct().Count());
        Assert.Throws<NotImplementedException>(() => LocalPushText.RpMax(0));
    }

    [Fact]
    public void A_planned_notification_comes_at_its_time_unless_replaced_or_cancelled()
    {
        var shown = new List<string>();
        var planned = new PlannedNotifications(shown.Add);
        planned.Plan(1, TimeSpan.FromHours(1), "old");
        // Planning the same number again replaces the earlier entry, so "old" must not appear
        // after one hour.
        planned.Plan(1, TimeSpan.FromHours(3), "new");
        planned.Plan(2, TimeSpan.FromHours(2), "unwanted");
        planned.Plan(3, TimeSpan.FromHours(2), "other");
        planned.Cancel(2);
        var loop = new FrameLoop();
        var byHour = Enumerable.Range(0, 5).Select(_ =>
        {
            // 3601 seconds carry each step just past a full hour: "other" is due in the second
            // step and "new" in the third.
            loop.Step(3601, InputState.None);
            planned.ShowDue();
            return string.Join(" ", shown);
        });
        Assert.Equal(["", "other", "other new", "other new", "other new"], byHour);
    }

    /// <summary>
    /// Builds the time from the local calendar date, as `Created` does.
    /// </summary>
    static (int, DateTimeOffset) EveningAfter(int day) => (day, new(new DateTime(2026, 4, 28, 19, 1, 0).AddDays(day)));

    async Task Build()
    {
        // The creation date and the source must be in place before the manager is initialized.
        _tables.Rows<UUser>()[0].InsDate = Created;
        DomainModelManager.Source = _tables;
        await DomainModelManager.CreateManager().Initialize();
    }

    sealed class PushList : LocalPushControllerBase
    {
        List<IdentifierData> _planned = [];

        public IEnumerable<(int Day, DateTimeOffset Time)> Planned => _planned.Select(static push => (push.ProgressDay, push.DateTimeOffset));

        /// <summary>
        /// A login or logout request replaces the whole plan, while one for RP is added to it.
        /// </summary>
        protected override void RequestLogin(List<IdentifierData> identifierDataList) => _planned = identifierDataList;
        protected override void RequestLogout(List<IdentifierData> identifierDataList) => _planned = identifierDataList;
        protected override void RequestRpMax(IdentifierData identifierData) => _planned.Add(identifierData);
        protected override void RemoveDeliveredNotificationRpRequest() => _planned.Clear();
    }
}
