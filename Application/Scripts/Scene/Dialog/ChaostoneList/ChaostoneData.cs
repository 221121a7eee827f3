namespace Pelso.Scene.Dialog.ChaostoneList;

public sealed record ChaostoneData(ChaostoneModel ChaostoneModel, ChaostoneStatus ChaostoneStatus, bool IsEmotionUp)
{
    public bool IsDisable => ChaostoneStatus is ChaostoneStatus.Disable or ChaostoneStatus.Same;

    public static ChaostoneData Of(ChaostoneModel stone, ChaostoneListDialog.DialogArgs deck) => new(stone,
        deck.IsDisableChaostone && stone.ChaostoneNo == deck.DisableChaostoneNo ? ChaostoneStatus.Disable
        : stone.ChaostoneNo == deck.RemoveChaostoneNo ? ChaostoneStatus.Remove
        : deck.ExistsChaostoneNos.Contains(stone.ChaostoneNo) ? ChaostoneStatus.Setting
        : deck.ExistsCardIds.Contains(stone.CardId) ? ChaostoneStatus.Same
        : ChaostoneStatus.None,
        deck.DeckChars.Contains(stone.CardModel.CharaModel.Chara));
}
