/*
 * Runs the models over the content built from the checkout, so these tests fail when content and
 * models no longer fit together. Before each test `InitializeAsync` builds the world, makes
 * `WorldTables` the source and initializes a new store, which `DisposeAsync` deletes again.
 * `WorldTables` answers from three places: the world's masters, the rows a new player starts with,
 * and the directions.
 */
using Pelso.ContentBuild;
using Pelso.ContentBuild.Worlds;
using World = Pelso.ContentBuild.Worlds.World;

namespace Pelso.Application.Tests.DomainModel;

/// <summary>The models over the game's own tables, as a new player finds them.</summary>
public sealed class WorldModelTests : IAsyncLifetime
{
    public async ValueTask InitializeAsync()
    {
        // The source has to be in place before `Initialize`, which reads the tables through it.
        DomainModelManager.Source = new WorldTables(World.Of(Checkout.Find()));
        await DomainModelManager.CreateManager().Initialize();
    }

    public async ValueTask DisposeAsync() => await DomainModelManager.DeleteManager(default);

    [Fact]
    public void Every_model_can_show_all_that_it_has()
    {
        // Nobody asks these: ids of what there is only one of, the event of a gacha without one, and a run before there is one.
        string[] withoutAnswer = [nameof(NotSupportedException),
            $"{nameof(DomainModelManager.GetAllResearchLogModelCollection)} = {nameof(InvalidOperationException)}"];

        var lines = ModelSnapshot.Take();

        // A floor for the size, because an empty or cut-off snapshot would pass the next check
        // without proving anything.
        Assert.True(lines.Count > 40_000);
        // `ModelSnapshot` writes a failed read as the exception's type name, so a line ending in
        // "Exception" marks a property that could not be read.
        Assert.DoesNotContain(lines, l => l.EndsWith("Exception") && !l.Contains(".EventInfo.") && !withoutAnswer.Any(l.EndsWith));
    }

    [Fact]
    public void The_open_event_has_its_team_its_story_its_battles_and_its_cards()
    {
        // `Assert.Single` also demands that no second event is open at the source's fixed time.
        var open = Assert.IsType<ClassEventModel>(Assert.Single(DomainModelManager.GetOpenEventModels(DomainModelManager.Source!.Now)));

        Assert.Equal((1, 2, 12), (open.ClassModel!.ClassId, open.ExchangeStickerModel!.ID, open.BossTicketItemModel!.ID));
        Assert.NotNull(open.StoryEventModel);
        // `Enum.GetValues` returns ascending values, so this asks for one battle of each
        // difficulty, in that order.
        Assert.Equal(Enum.GetValues<CEventBattleDifficulty>(), open.EventBattleModelCollection.Select(battle => battle.EventBattleDifficulty));
        Assert.Equal([1, 21, 25, 29], open.SpecialEffectCardModelCollectionCategoryFirst.Select(card => card.CardId));
        // Comparing the thresholds with their own sorted copy proves the order without fixing the
        // numbers.
        Assert.Equal(open.EventPtRewardModelCollection.Select(reward => reward.MinEventPt).Order(),
            open.EventPtRewardModelCollection.Select(reward => reward.MinEventPt));
        Assert.Equal([101, 102],
            open.EventPtRewardModelCollection.Where(reward => reward.RewardType == CCommonRewardType.EventStory).Select(reward => reward.OptionId));
    }

    [Fact]
    public void Every_hero_and_every_team_has_a_message_to_come_with_two_answers()
    {
        // The type of the argument selects the overload: a long asks for a hero's messages, an int
        // for a team's.
        var senders = Enumerable.Range(1, 16).Select(hero => DomainModelManager.GetLimeMessageCollection((long)hero))
            .Concat(Enumerable.Range(1, 5).Select(DomainModelManager.GetLimeMessageCollection));

        // `First` throws when a sender has no message, so an empty collection fails the test as
        // well.
        Assert.All(senders.Select(messages => messages.First()), message =>
        {
            Assert.False(message.IsOpen);
            Assert.Equal([1, 2], Assert.Single(message.LimeQuestionModelCollection).LimeAnswerModelCollection.Select(answer => answer.LimeAnswerDirectionId));
        });
    }

    sealed class WorldTables(World world) : IModelSource
    {
        readonly Masters _start = StartOf(world);

        /// <summary>
        /// Evaluated once, so time stands still for the whole test. The event test relies on this
        /// moment lying within exactly one event.
        /// </summary>
        public DateTimeOffset Now { get; } = Calendar.OfEvent(1, 2);
        public string GashaPages => "https://example.com/gasha/{0}/{1}";
        public string AnnouncementPages => "https://example.com/news/";
        public string IndividualMessagePages => "https://example.com/messages/";

        public Task WhenDelivered(CancellationToken token) => Task.CompletedTask;

        // Models are built side by side, and asking for a table that has no rows yet adds it.
        public IReadOnlyList<TRow>? GetTable<TRow>() where TRow : class
        {
            lock (world)
            {
                // The first letter of the row type's name picks the store, so a row class must
                // keep its prefix: any other letter is looked up among the directions. Those are
                // copied into a new list while the lock is still held.
                return typeof(TRow).Name[0] switch
                {
                    'M' => world.Masters.Of<TRow>(),
                    'U' => _start.Of<TRow>(),
                    _ => [.. world.Directions.Of<TRow>()],
                };
            }
        }

        public string GetText(long stringId) => $"{stringId}";
        public string GetText(StringCategory category, string key) => key;

        static Masters StartOf(World world)
        {
            var start = new Masters();
            // Generic property types are taken to be the row lists. A generic property that is not
            // an `IList`, such as a nullable number, would fail at the cast below.
            foreach (var list in world.Game.Start.GetType().GetProperties().Where(p => p.PropertyType.IsGenericType))
            {
                foreach (var row in (System.Collections.IList)list.GetValue(world.Game.Start)!)
                {
                    // Rows are filed under their own runtime type, which is the type that
                    // `GetTable` later asks for.
                    start.Of(row.GetType()).Add(row);
                }
            }
            return start;
        }
    }
}
