/*
 * Checks the life of the domain models: the first build, updates from answers, the switch to
 * downloaded tables, faults and deletion. The central test finds the manager's create and update
 * methods by reflection, runs them on random answers and compares the outcome with a build from
 * nothing. Other tests hold back the delivery of tables with unfinished tasks to see what the
 * manager does in between. The manager's methods are static, so the tests share it through the
 * StoreTests base.
 */
using System.Reflection;

namespace Pelso.Application.Tests.DomainModel;

public sealed class DomainModelManagerTests : StoreTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public async Task Models_that_followed_the_answers_equal_models_built_from_nothing(int seed)
    {
        await Manager.Initialize();
        // All creators are started before any is awaited, so they must not depend on one another's
        // results; the links between models are made by the call that follows.
        await Task.WhenAll(DoorsOf("Create").Select(door => (Task)door.Invoke(null, [default(CancellationToken)])!));
        await DomainModelManager.UpdateDomainModelRelations(new UpdateInfo(), default);
        // The seed makes the answers repeatable, so a failing case can be run again with the same
        // number.
        var answers = new SampleAnswers(Tables, new Random(seed));
        var doors = DoorsOf("Update", typeof(List<>));
        // If a rename left the search with few or no methods, the loop below would check almost
        // nothing and still pass; this guards against that.
        Assert.True(doors.Count > 50);
        for (var round = 0; round < 8; round++)
        {
            // One batch is drawn for each row type and shared by all methods that take it, so
            // models built from the same rows see the same answer.
            var rows = doors.Select(d => d.GetParameters()[0].ParameterType.GenericTypeArguments[0]).Distinct().ToDictionary(t => t, answers.Next);
            foreach (var door in doors)
            {
                await (Task)door.Invoke(null, [rows[door.GetParameters()[0].ParameterType.GenericTypeArguments[0]], default(CancellationToken)])!;
            }
            // Links are renewed once after all the updates of a round, when each model already has
            // its new rows.
            await DomainModelManager.UpdateDomainModelRelations(new UpdateInfo(), default);
        }

        // The first snapshot must be taken before the switch, which replaces the models by a fresh
        // build.
        var followed = ModelSnapshot.Take();
        await DomainModelManager.SwitchToDownloadResource(default);
        var built = ModelSnapshot.Take();

        // Shows at most 20 differing entries, which keeps a failure readable. The full comparison
        // after it also catches entries that are missing or out of order.
        Assert.Equal([], followed.Except(built).Take(20));
        Assert.Equal(built, followed);
    }

    /// <summary>
    /// Each row gives the table that must be named, a part of the reason and the change that causes
    /// it. An empty table and one that is null are different faults: the first has no row, the
    /// second was not delivered.
    /// </summary>
    public static TheoryData<string, string, Action<SampleTables>> Faults => new()
    {
        { "UStatus", "no row", t => t.Set<UStatus>([]) },
        { "MItem", "not been delivered", t => t.Set<MItem>(null) },
        { "MChaostone", "99", t => t.Set<UChaostone>([new UChaostone { ChaostoneNo = 1, ChaostoneId = 99 }]) },
        { "MChara", "99", t => t.Set<MCard>([new MCard { CardId = 1, CharaId = 99 }]) },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public async Task Tables_that_contradict_one_another_are_named_to_all_who_wait(string table, string reason, Action<SampleTables> spoil)
    {
        spoil(Tables);
        // One waiter starts before the build and another after it has failed. Both must get the
        // same fault, so nobody is left waiting.
        var waiting = DomainModelManager.WhenReady(default);

        await Assert.ThrowsAsync<MissingRowException>(Manager.Initialize);

        foreach (var waiter in new[] { waiting, DomainModelManager.WhenReady(default) })
        {
            var fault = await Assert.ThrowsAsync<MissingRowException>(() => waiter);
            Assert.Contains(table, fault.Message);
            Assert.Contains(reason, fault.Message);
        }
        Assert.False(DomainModelManager.IsReady);
    }

    [Fact]
    public async Task An_answer_that_is_incomplete_or_names_the_unknown_is_an_error()
    {
        await Manager.Initialize();

        var unknown = await Assert.ThrowsAsync<MissingRowException>(() => DomainModelManager.UpdateItemModels([new UItem { ItemId = 99 }], default));
        // A bare MissionUpdate has none of its parts filled, and the error must name the missing
        // table.
        var incomplete = await Assert.ThrowsAsync<MissingRowException>(() => DomainModelManager.UpdateDomainModels(new MissionUpdate(), default));
        // A token that is already cancelled must stop the call even when there are no rows to work
        // on.
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => DomainModelManager.UpdateItemModels([], new CancellationToken(true)));

        Assert.Contains("UItem names 99", unknown.Message);
        Assert.Contains("UBeginnerMission", incomplete.Message);
    }

    [Fact]
    public async Task The_switch_to_downloadedTables_follows_the_first_build_and_replaces_all_models()
    {
        var (atStart, downloaded) = (new TaskCompletionSource(), new TaskCompletionSource());
        // Delivery is exchanged between the two calls, so each build waits for its own task and
        // the test decides when each may go on. The switch is asked for while the first build is
        // still held back.
        Tables.Delivery = atStart.Task;
        var first = Manager.Initialize();
        Tables.Delivery = downloaded.Task;
        var switched = DomainModelManager.SwitchToDownloadResource(default);
        Assert.False(DomainModelManager.IsReady);

        atStart.SetResult();
        await first;
        // Fetched between the two builds, so NotSame below proves that the switch made new models
        // instead of refilling the old.
        var item = DomainModelManager.GetItemModel(1);
        downloaded.SetResult();
        await switched;

        Assert.True(DomainModelManager.IsReady);
        Assert.NotSame(item, DomainModelManager.GetItemModel(1));
    }

    [Fact]
    public async Task A_deleted_store_builds_nothing_more()
    {
        // This task can never finish, so only the deletion can end the build, and it has to end as
        // a cancellation.
        Tables.Delivery = new TaskCompletionSource().Task;
        var building = Manager.Initialize();
        await DomainModelManager.DeleteManager(default);
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => building);
    }

    [Fact]
    public async Task Models_are_found_by_id_and_copies_of_their_collection_are_free_to_change()
    {
        Tables.Set<MItem>([new MItem { ItemId = 30 }, new MItem { ItemId = 10 }, new MItem { ItemId = 20 }]);
        await Manager.Initialize();
        var all = DomainModelManager.GetAllItemModelCollection();

        Assert.Equal([10, 20, 30], all.Select(i => i.ID));
        Assert.All(all, item => Assert.Same(item, DomainModelManager.GetItemModel(item.ID)));
        // The ids lie below, between and above the existing ones, which covers each place where a
        // search in a sorted list can miss.
        Assert.All([0, 15, 40], id => Assert.Null(DomainModelManager.GetItemModel(id)));

        // The caller receives a list of its own, so clearing it must leave the manager's three
        // models in place.
        all.Clear();
        Assert.Equal(3, DomainModelManager.GetAllItemModelCollection().Count);
    }

    /// <summary>
    /// Picks the public static methods whose name starts with the verb and whose parameters are
    /// exactly the given types followed by a CancellationToken. Generic parameters are reduced to
    /// their definition, so List&lt;UItem&gt; matches List&lt;&gt;. A method with one parameter
    /// more is passed over without notice.
    /// </summary>
    static List<MethodInfo> DoorsOf(string verb, params Type[] rows) =>
    [
        .. typeof(DomainModelManager).GetMethods(BindingFlags.Public | BindingFlags.Static).Where(m => m.Name.StartsWith(verb)
            && m.GetParameters().Select(p => p.ParameterType).Select(t => t.IsGenericType ? t.GetGenericTypeDefinition() : t)
                .SequenceEqual([.. rows, typeof(CancellationToken)])),
    ];
}
