/*
 * Presents a battle deck row with its deck number as identity. The stone numbers come from the
 * row, while the stone models are set from outside and are null until then.
 */
namespace Pelso.DomainModel;

public sealed class BattleDeckModel(UBattleDeck uBattleDeck) : DomainModelBase<BattleDeckModel>
{
    public override long ID => DeckNo;
    public int DeckNo => uBattleDeck.DeckNo;
    public string DeckName => uBattleDeck.DeckName ?? "";
    public long ChaostoneNo1 => uBattleDeck.ChaostoneNo1;
    public long ChaostoneNo2 => uBattleDeck.ChaostoneNo2;
    public long ChaostoneNo3 => uBattleDeck.ChaostoneNo3;
    public long ChaostoneNo4 => uBattleDeck.ChaostoneNo4;

    public ChaostoneModel? ChaostoneModel1 { get; set; }
    public ChaostoneModel? ChaostoneModel2 { get; set; }
    public ChaostoneModel? ChaostoneModel3 { get; set; }
    public ChaostoneModel? ChaostoneModel4 { get; set; }

    /// <summary>
    /// The properties read the new row from now on, but the four stone models stay until the caller
    /// sets them again.
    /// </summary>
    public void SetUBattleDeck(UBattleDeck row) => uBattleDeck = row;
}

public sealed class BattleDeckModelCollection : DomainModelCollectionBase<BattleDeckModel, BattleDeckModelCollection>;

public static class BattleDeckModelCollectionUtil
{
    /// <summary>
    /// Keeps the order of the sequence, which must ascend by DeckNo for FindById to work.
    /// </summary>
    public static BattleDeckModelCollection ToCollection(this IEnumerable<BattleDeckModel> models) => [.. models];
}
