/*
 * Shows the cards of a past draw in a row and opens dialogs for the log and for single cards.
 */
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Gasha.GashaIngame;

namespace Pelso.Scene.Gasha.GashaHistory;

public sealed class GashaHistoryView : ViewBase
{
    [Field] OskorButton _historyButton = null!;
    [Field] GashaCardRow _row = null!;

    /// <summary>
    /// Shared by the history button and the card icons, so both kinds of tap pass through one
    /// guard.
    /// </summary>
    readonly TapGuard _taps = new();
    GashaHistoryScene.SceneArgs _args = null!;

    public void SetArgs(GashaHistoryScene.SceneArgs args) => _args = args;
    public void Init() => _historyButton.Clicked += HistoryButtonAct;
    public Task Deal() => _row.Deal(Object.Token);

    public Task SetUp(CancellationToken token)
    {
        GashaCommon.PlayBGM();
        // Slots are added in the order of Data while their contents load side by side. With no
        // cards, the task is complete at once.
        return Task.WhenAll(_args.Data.Select(data =>
        {
            var slot = _row.Add();
            slot.SetIconButtonAct(CardIconButtonAct);
            return slot.HistoryInit(data, token);
        }));
    }

    void HistoryButtonAct() => _taps.Start(() => _args.History.GashaHistoryDialogOpen(Object.Token));
    void CardIconButtonAct(CardModel card) => _taps.Start(() => CardDetailDialogOpen(card));
    Task CardDetailDialogOpen(CardModel card) => CardDetailDialog.Open(new() { CardModel = card }, Object.Token);
}
