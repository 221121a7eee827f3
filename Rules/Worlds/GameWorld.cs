using Api.App.Classes.PartsResponse;
using MemoryPack;

namespace Pelso.ServerData;

/// <summary>How likely a card falls out of a card machine: its weight among all of the machine's cards.</summary>
[MemoryPackable]
public sealed partial record GashaPoolCard(long GashaId, long CardId, int Weight);

/// <summary>A reward of a login bonus: kind is normal, beginner, total or birthday.</summary>
[MemoryPackable]
public sealed partial record LoginReward(string Kind, int Day, int CommonRewardType, long OptionId, int Num);

/// <summary>Another player who lends a card and a stone, as long as no real ones do.</summary>
/// <param name="IdleMinutes">how long ago the last access seems, whenever somebody looks</param>
[MemoryPackable]
public sealed partial record Lender(UUser User, UCard Card, UChaostone Chaostone, int IdleMinutes);

/// <summary>Everything that the server knows before the first player comes, compiled from the sheets of World/.</summary>
[MemoryPackable]
public sealed partial class GameWorld
{
    public required BasicMaster Basic { get; init; }
    public required LowMaster Low { get; init; }
    public required EventMaster Event { get; init; }

    /// <summary>The rows of a new player; who it is and when it begins is for the server to fill in.</summary>
    public required BasicUser Start { get; init; }

    public required List<GashaPoolCard> GashaPools { get; init; }
    public required List<LoginReward> LoginRewards { get; init; }
    public required List<Lender> Lenders { get; init; }

    /// <summary>What the shop sells, where it stands on the shelf, and what comes with it.</summary>
    public List<MProduct> Products { get; init; } = [];
    public List<MProductDelivery> ProductDeliveries { get; init; } = [];
    public List<MProductRewardContent> ProductRewards { get; init; } = [];

    public static GameWorld Load(string path) =>
        MemoryPackSerializer.Deserialize<GameWorld>(File.ReadAllBytes(path)) ?? throw new InvalidDataException($"{path} holds no world");
}
