/*
 * Exposes the four character ids and the privacy flag of the player's deck row, with a slot for
 * each linked character.
 */
namespace Pelso.DomainModel;

/// <summary>The four characters chosen for the affinity home.</summary>
public sealed class DearnessDeckModel(UDearnessDeck uDearnessDeck) : DomainModelBase<DearnessDeckModel>
{
    /// <summary>
    /// Throws, so this model cannot be used where code looks models up by ID.
    /// </summary>
    public override long ID => throw new NotSupportedException("The affinity deck has no id.");
    public bool IsPrivate => uDearnessDeck.IsPrivate;
    public long CharaId1 => uDearnessDeck.CharaId1;
    public long CharaId2 => uDearnessDeck.CharaId2;
    public long CharaId3 => uDearnessDeck.CharaId3;
    public long CharaId4 => uDearnessDeck.CharaId4;

    public CharaModel? CharaModel1 { get; set; }
    public CharaModel? CharaModel2 { get; set; }
    public CharaModel? CharaModel3 { get; set; }
    public CharaModel? CharaModel4 { get; set; }

    /// <summary>
    /// Changes the ids and IsPrivate only; the four CharaModel slots keep their values until
    /// assigned.
    /// </summary>
    public void SetUDearnessDeck(UDearnessDeck row) => uDearnessDeck = row;
}
