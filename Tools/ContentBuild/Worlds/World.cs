using Api.App.Classes.PartsResponse;
using Pelso.ContentBuild.Packing;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Everything that the sheets and texts of the checkout say, compiled into the rows of game and server.</summary>
public sealed class World
{
    static readonly Dictionary<string, Lazy<World>> _compiled = [];

    /// <summary>The folders whose sources decide what the compiled rows look like.</summary>
    public static readonly IReadOnlyList<string> Sources =
        ["Tools/ContentBuild/Scripts", "Tools/ContentBuild/Tables", "Tools/ContentBuild/Worlds", "Application/Records", "External/Ulvo/Api", "Rules"];

    /// <summary>The folders that it is compiled from.</summary>
    public static readonly IReadOnlyList<string> Folders = ["World", PelsoPathGetter.StringTableBasePath, PelsoPathGetter.TorixPhoneDataBasePath];

    readonly Lazy<GameWorld> _game;

    World(string root)
    {
        Sheets = new Sheets(root);
        Lines = new Lines(Sheets);
        foreach (var category in Enum.GetValues<StringCategory>())
            if (Path.Combine(root, PelsoPathGetter.GetStringTablePath(category)) is var file && File.Exists(file))
                Texts.Read(category, TextTable.Load(file));
        Cast.Compile(this);
        Items.Compile(this);
        SupportEffects.Compile(this);
        Skills.Compile(this);
        Cards.Compile(this);
        Growth.Compile(this);
        Districts.Compile(this);
        Episodes.Compile(this);
        Battles.Compile(this);
        Stories.Compile(this);
        Home.Compile(this);
        Help.Compile(this);
        Affinity.Compile(this);
        Performances.Compile(this);
        Gachas.Compile(this);
        Messages.Compile(this, root);
        Events.Compile(this);
        Album.Compile(this);
        Missions.Compile(this);
        Exchanges.Compile(this);
        Notices.Compile(this);
        Campaigns.Compile(this);
        _game = new(() => new GameWorld
        {
            Basic = Masters.Snapshot<BasicMaster>(),
            Low = Masters.Snapshot<LowMaster>(),
            Event = Masters.Snapshot<EventMaster>(),
            Start = Start.Compile(this),
            GashaPools = Pools,
            LoginRewards = [.. Start.LoginRewards(this)],
            Lenders = [.. Lenders.Of(this)],
            Products = Masters.Of<MProduct>(),
            ProductDeliveries = Masters.Of<MProductDelivery>(),
            ProductRewards = Masters.Of<MProductRewardContent>(),
        });
    }

    public Sheets Sheets { get; }
    public Lines Lines { get; }
    public Texts Texts { get; } = new();
    public Masters Masters { get; } = new();
    public Directions Directions { get; } = new();
    public HelpItemAsset Questions { get; } = new();
    public List<GashaPoolCard> Pools { get; } = [];

    /// <summary>What the server gets.</summary>
    public GameWorld Game => _game.Value;

    /// <summary>Changes with any of the files that the world is compiled from.</summary>
    public static string Inputs(string root) => Fingerprint.Of([.. Folders.Select(folder => Fingerprint.OfFolder(Path.Combine(root, folder)))]);

    /// <summary>Compiled at the first call only, since most builds need none of it.</summary>
    public static World Of(string root)
    {
        Lazy<World>? world;
        lock (_compiled)
            if (!_compiled.TryGetValue(root, out world)) _compiled[root] = world = new Lazy<World>(() => new World(root));
        return world.Value;
    }

    /// <summary>The key itself, when a table has it.</summary>
    public long Known<T>(long key, TextRow asking) where T : class =>
        Masters.Of<T>().Exists(row => Masters.KeyOf(row) == key) ? key : throw asking.Wrong($"there is no {typeof(T).Name[1..]} {key}");
}
