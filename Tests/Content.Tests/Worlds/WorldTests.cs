/*
 * Tests the World compiled from the sheets: that it keeps the rules, that mistakes in a sheet are
 * reported in words that lead to them, that its products do not depend on the folder, and that the
 * server can read it back. Tests that need altered or moved sheets work on a temporary copy, so
 * the checkout is only read. The others share one World built from the checkout.
 */
using MemoryPack;
using Pelso.ContentBuild.Packing;
using Pelso.ContentBuild.Worlds;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.Content.Tests.Worlds;

public sealed class WorldTests
{
    /// <summary>
    /// Static because xUnit makes a new instance of the class for each test case, and the world
    /// would otherwise be compiled anew for every rule.
    /// </summary>
    static readonly World _world = World.Of(Checkout.Find());

    /// <summary>
    /// Only the names are handed over, so each rule shows up as a test case of its own; the test
    /// finds the rule again by name. Single demands that names are unique, so two rules of one name
    /// would fail here.
    /// </summary>
    public static TheoryData<string> Rules => [.. WorldRules.All.Select(r => r.Name)];

    [Theory]
    [MemberData(nameof(Rules))]
    public void World_of_the_sheets_keeps_the_rule(string rule) => Assert.Empty(WorldRules.All.Single(r => r.Name == rule).Faults(_world));

    /// <summary>
    /// Each case gives a sheet, the text to find, its replacement and a part of the expected
    /// message. A '|' stands for a tab: "|0720|" finds the cell 0720 between two tabs and makes it
    /// 0732, which is refused because no month has 32 days. The cases depend on the present content
    /// of the sheets, and on line numbers where the message has one, so a row added above such a
    /// place means changing the case as well.
    /// </summary>
    [Theory]
    [InlineData("start.tsv", "card\t4\t", "card\t999\t", "start.tsv:11: there is no Card 999")]
    [InlineData("cards.tsv", "1|1|1|||yellow red", "1|1|9|||yellow red", "cards.tsv:6: looks/cards.tsv has no picture 9")]
    [InlineData("chaoskills.tsv", "\tred\t", "\trot\t", "chaoskills.tsv:7: 'rot' is no colour")]
    [InlineData("lines.tsv", "1\tevening\t", "1\tnight\t", "'night' stands in no row of moments.tsv")]
    [InlineData("gachas.tsv", "|1 5 9 13 17|", "|1 5 9 13 999|", "gachas.tsv:7: there is no Card 999")]
    [InlineData("start.tsv", "card|8|1", "card|7|1", "a new player has what the tutorial needs: card 8 is missing")]
    [InlineData("gachas.tsv", "1|2|Tutorial", "1|2|Standard", "no tutorial gacha")]
    [InlineData("chaoskills.tsv", "2|R|2|", "1|R|2|", "chaoskills.tsv:6: '1' stands in line 5 already")]
    [InlineData("chaoskills.tsv", "400 500 600 800 1000", "400 500", "chaoskills.tsv:5: column 'values' has 2 numbers, but needs 5")]
    [InlineData("battles.tsv", "1|yellow", "1|7", "battles.tsv:5: '7' is no colour")]
    [InlineData("characters.tsv", "|0720|", "|0732|", "characters.tsv:5: '0732' is no month and day")]
    [InlineData("areas.tsv", "6|green", "7|green", "areas.tsv:10: places.tsv has 0 places in district 7, not 4")]
    [InlineData("chaoskills.tsv", "11|N|11|red", "10|N|11|red", "every reference leads to a row: MResearchEpRewardChaoskill 1012: ChaoskillId 11")]
    [InlineData("characters.tsv", "11|4|砂原", "11|2|砂原", "every team can be heard talking: team 4")]
    [InlineData("talks.tsv", "3|1|1|3|Fun", "3|1|1|17|Fun", "every team can be heard talking: team 3")]
    [InlineData("episodes.tsv", "hero|9|2", "hero|17|1", "there is no group of heroes 17")]
    [InlineData("offers.tsv", "gift 3 1", "gift 1 1", "whatever is asked for can be had: DearnessItem 3")]
    [InlineData("gachas.tsv", "|1|event 1 +0|", "||event 1 +0|", "whatever is asked for can be had: GashaPt 11")]
    [InlineData("cards.tsv", "16|4|2||51", "16|4|2||", "a great success likelier: card 16")]
    [InlineData("lenders.tsv", "310482905117", "900001", "a public id has 12 digits")]
    [InlineData("missions.tsv", "standard|ResearchArea|3", "standard|ResearchArea|1", "the district without runs: missions.tsv:35")]
    [InlineData("campaigns.tsv", "turn +3", "8 January", "campaigns.tsv:6: '8 January' in column 'from' is no day")]
    [InlineData("stories.tsv", "event|5|1", "event|4|2", "every event has a story, a card in each of its four sets, and a reward to aim at: event 5")]
    [InlineData("chaoskills.tsv", "74|15 16", "74|1 16", "chaoskills.tsv: hero 15 has no pair")]
    [InlineData("messages.tsv", "Chara|4|1|2", "Chara|4|2|2", "messages.tsv:11: the messages of a sender are numbered from 1")]
    [InlineData("messages.tsv", "Chara|6|1|2", "Chara|4|2|3",
        "messages.tsv:14: its script Application/Resource/TorixPhoneData/TorixPhone_0001_0004_0002.asset is missing")]
    public void Mistake_in_a_sheet_is_named(string sheet, string from, string to, string message)
    {
        using var folder = TemporaryFolder.WithCopiesOf(World.Folders);
        var path = Path.Combine(folder.Path, "World", sheet);
        var text = File.ReadAllText(path);
        // Were the text gone from the sheet, Replace would change nothing; this check shows that
        // the case is out of date and not the rule broken.
        Assert.Contains(from.Replace('|', '\t'), text);
        // Replaces every occurrence in the sheet, so the searched text must be long enough to hit
        // only the rows that are meant.
        File.WriteAllText(path, text.Replace(from.Replace('|', '\t'), to.Replace('|', '\t')));

        string faults;
        // A mistake can surface in two ways: reading stops with an exception, or the world is
        // built and the rules list their faults. Both end up in one string, while any other
        // exception fails the test.
        try { faults = string.Join('\n', WorldRules.Check(World.Of(folder.Path))); }
        catch (Exception e) when (e is ContentException or Engine.Assets.TextFileException) { faults = e.Message; }
        Assert.Contains(message, faults);
    }

    [Fact]
    public void Same_sheets_in_another_folder_give_the_same_bytes()
    {
        using var folder = TemporaryFolder.WithCopiesOf([.. World.Folders, PelsoPathGetter.ScenarioDataBasePath, "Tools/ContentBuild/Scripts",
            "Application/Resource/UI/Adv/Prefab/PrefabParts"]);
        // Compares path, inputs and fingerprint of the products, in order. A trace of the root
        // folder in any of them, or an order that differs between folders, would make the lists
        // unequal.
        Assert.Equal(Made(Checkout.Find()), Made(folder.Path));

        static List<(string, string, string)> Made(string root) =>
        [
            .. ContentSources.FindMakers().Where(maker => maker.Sources == World.Sources).SelectMany(maker => maker.Products(root))
                .Select(product => (product.Path, product.Inputs, Fingerprint.Of(product.Make()))),
        ];
    }

    [Fact]
    public void Server_reads_back_what_was_compiled_without_a_missing_list()
    {
        // Goes through the bytes and back, since the object in memory would not show what
        // serialization loses.
        var game = MemoryPackSerializer.Deserialize<GameWorld>(MemoryPackSerializer.Serialize(_world.Game))!;
        Assert.Equal(_world.Masters.Of<Api.App.Classes.PartsResponse.MCard>().Count, game.Basic.MCard!.Count);
        // Looks at the properties of generic type, the lists among them; one that was left out
        // would come back as null. The count above shows for the cards that the content has
        // survived too.
        foreach (var part in new object[] { game.Basic, game.Low, game.Event, game.Start })
            Assert.All(part.GetType().GetProperties().Where(p => p.PropertyType.IsGenericType), p => Assert.NotNull(p.GetValue(part)));
    }
}
