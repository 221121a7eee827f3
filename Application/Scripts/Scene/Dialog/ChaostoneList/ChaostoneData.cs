/*
 * Pairs a stone with the dialog's arguments and works out how it stands to the deck. Nothing is
 * stored, so each read reflects the arguments as they are then.
 */
using static Pelso.Scene.Dialog.ChaostoneList.ChaostoneListDialogDefines;

namespace Pelso.Scene.Dialog.ChaostoneList;

/// <summary>A stone as it stands to the deck that the dialog's arguments describe.</summary>
public sealed class ChaostoneData(ChaostoneModel stone, ChaostoneListDialog.DialogArgs deck) : IChaostoneListData
{
    public ChaostoneModel ChaostoneModel => stone;
    public bool IsEmotionUp => deck.DeckChars.Contains(stone.CardModel.CharaModel.Chara);
    public bool IsDisable => ChaostoneStatus is ChaostoneStatus.Disable or ChaostoneStatus.Same;

    /// <summary>
    /// The first match wins: a stone numbered 7 with RemoveChaostoneNo 7 is Remove, and so can be
    /// picked, even if its card is in ExistsCardIds.
    /// </summary>
    public ChaostoneStatus ChaostoneStatus =>
        deck.IsDisableChaostone && stone.ChaostoneNo == deck.DisableChaostoneNo ? ChaostoneStatus.Disable
        : stone.ChaostoneNo == deck.RemoveChaostoneNo ? ChaostoneStatus.Remove
        : deck.ExistsChaostoneNos.Contains(stone.ChaostoneNo) ? ChaostoneStatus.Setting
        : deck.ExistsCardIds.Contains(stone.CardId) ? ChaostoneStatus.Same
        : ChaostoneStatus.None;

    public long GetEventId() => deck.ClassEventId;
}
