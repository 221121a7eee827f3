using MemoryPack;
using Pelso.ContentBuild.Worlds;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Tests.Worlds;

public sealed class WorldTests
{
    static readonly World _world = World.Of(Checkout.Find());

    public static TheoryData<string> Rules => [.. WorldRules.All.Select(r => r.Name)];

    [Theory]
    [MemberData(nameof(Rules))]
    public void WorldOfTheSheetsKeepsTheRule(string rule) => Assert.Empty(WorldRules.All.Single(r => r.Name == rule).Faults(_world));

    [Theory]
    [InlineData("start.tsv", "card\t4\t", "card\t999\t", "start.tsv:11: there is no Card 999")]
    [InlineData("cards.tsv", "1\t1\t1\tyellow red", "1\t1\t9\tyellow red", "cards.tsv:4: looks/cards.tsv has no picture 9")]
    [InlineData("chaoskills.tsv", "\tred\t", "\trot\t", "chaoskills.tsv:7: 'rot' is no colour")]
    [InlineData("lines.tsv", "1\tevening\t", "1\tnight\t", "'night' stands in no row of moments.tsv")]
    [InlineData("gachas.tsv", "|1 5 9 13 17|", "|1 5 9 13 999|", "every reference leads to a row: MGashaPickup 105: CardId 999")]
    [InlineData("start.tsv", "card|8|1", "item|31|1", "a new player has what the tutorial needs: card 8 is missing")]
    [InlineData("gachas.tsv", "1|2|Tutorial", "1|2|Standard", "no tutorial gacha")]
    public void MistakeInASheetIsNamed(string sheet, string from, string to, string message)
    {
        using var folder = new TemporaryFolder();
        foreach (var part in new[] { "World", "Application/Resource/StringTables" })
            foreach (var file in Directory.GetFiles(Path.Combine(Checkout.Find(), part), "*", SearchOption.AllDirectories))
                folder.Write(Path.GetRelativePath(Checkout.Find(), file), File.ReadAllText(file));
        var path = Path.Combine(folder.Path, "World", sheet);
        var text = File.ReadAllText(path);
        Assert.Contains(from.Replace('|', '\t'), text);
        File.WriteAllText(path, text.Replace(from.Replace('|', '\t'), to.Replace('|', '\t')));

        string faults;
        try { faults = string.Join('\n', WorldRules.Check(World.Of(folder.Path))); }
        catch (Exception e) when (e is ContentException or Engine.Assets.TextFileException) { faults = e.Message; }
        Assert.Contains(message, faults);
    }

    [Fact]
    public void ServerReadsBackWhatWasCompiledWithoutAMissingList()
    {
        var game = MemoryPackSerializer.Deserialize<GameWorld>(MemoryPackSerializer.Serialize(_world.Game))!;
        Assert.Equal(_world.Masters.Of<Api.App.Classes.PartsResponse.MCard>().Count, game.Basic.MCard!.Count);
        foreach (var part in new object[] { game.Basic, game.Low, game.Event, game.Start })
            Assert.All(part.GetType().GetProperties().Where(p => p.PropertyType.IsGenericType), p => Assert.NotNull(p.GetValue(part)));
    }
}
