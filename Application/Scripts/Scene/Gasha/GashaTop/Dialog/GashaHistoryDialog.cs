/*
 * Lists past draws and lets the player pick one, answering with its time. The facilitator hands
 * ItemTapAction through the presenter and the view down to the rows. A tap completes a task that
 * races against the ordinary end of the dialog, and whichever finishes first gives the result.
 */
using Pelso.Engine.Templates;
using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>One row for each past draw; a tap on one answers with its time.</summary>
public sealed class GashaHistoryDialog() : DialogBase<GashaHistoryFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    GashaCommon.Dialogs + "Dialog_GashaHistoryList.prefab")
{
    public override string TitleText => StringCategory.UIGasha.Text("Btn_GashaHistory");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<GashaHistoryDialog, DialogResult>(args, token);

    public sealed record DialogArgs(Dictionary<DateTimeOffset, List<APIGashaHistory.GashaLogInfo>> HistoryLogData) : IDialogArgs;

    /// <summary>
    /// The time counts only when IsHistoryMove is true; closing the dialog answers false with a
    /// default time.
    /// </summary>
    public sealed record DialogResult(bool IsHistoryMove, DateTimeOffset DateTaimeOffset) : IDialogResult;
}

public sealed class GashaHistoryFacilitator : DialogFacilitatorBase<GashaHistoryDialog.DialogArgs>
{
    /// <summary>
    /// Completed by the first tap on a row, and left open if the dialog is closed instead.
    /// </summary>
    readonly TaskCompletionSource<IDialogResult> _chosen = new();

    protected override BotButton[] Buttons => [BotButton.Close];
    protected override IDialogResult Answer(int button) => new GashaHistoryDialog.DialogResult(false, default);

    protected override PresenterBase CreatePresenter() => new GashaHistoryPresenterMain(Roles, Args, ItemTapAction);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        await await Task.WhenAny(base.DialogMain(cancellationToken), _chosen.Task);

    void ItemTapAction(DateTimeOffset time)
    {
        // TrySetResult succeeds once, so of two quick taps on different rows the first decides and
        // the second is silent.
        if (_chosen.TrySetResult(new GashaHistoryDialog.DialogResult(true, time))) SoundManager.PlaySeTap();
    }
}

public sealed class GashaHistoryPresenterMain(Roles roles, GashaHistoryDialog.DialogArgs args, Action<DateTimeOffset> choose) : PresenterBase(roles)
{
    readonly GashaHistoryViewMain _viewMain = roles.View<GashaHistoryViewMain>();

    public override Task Start(CancellationToken cancellationToken)
    {
        // Must precede SetUp, which hands the stored action to the rows as it creates them.
        _viewMain.SetHistoryButtonAct(choose);
        _viewMain.SetUp(args);
        return Task.CompletedTask;
    }
}

public sealed class GashaHistoryViewMain : ViewBase
{
    [Field] Transform _content = null!;
    [Field] Template _baseItem = null!;
    [Field] SceneObject _empty = null!;

    Action<DateTimeOffset> _historyBtnAct = null!;

    public void SetHistoryButtonAct(Action<DateTimeOffset> action) => _historyBtnAct = action;

    public void SetUp(GashaHistoryDialog.DialogArgs args)
    {
        _empty.SetActive(args.HistoryLogData.Count == 0);
        // Draws without cards are left out, since a row reads its name and time from the first
        // card.
        foreach (var draw in args.HistoryLogData.Values.Where(static draw => draw.Count > 0))
        {
            var row = _baseItem.Create(_content).GetComponent<GashaHistoryItem>()!;
            row.Init(draw);
            row.SetButtonAct(_historyBtnAct);
        }
    }
}

public sealed class GashaHistoryItem : Component
{
    [Field] OskorButton _historyButton = null!;
    [Field] Text _gashaName = null!, _gashaTimeText = null!, _gashaCountText = null!;

    DateTimeOffset _dateTime;

    /// <summary>
    /// Needs at least one card. All cards are taken to share the name and time of the first, and
    /// their number is the count shown: ten entries give 10.
    /// </summary>
    public void Init(List<APIGashaHistory.GashaLogInfo> draw)
    {
        _dateTime = draw[0].InsDate;
        _gashaName.Value = draw[0].GashaName;
        _gashaTimeText.Value = GashaCommon.Time(_dateTime, "yyyy/MM/dd HH:mm:ss");
        _gashaCountText.Value = StringCategory.UIGasha.Text("Num_GashaRolled", draw.Count);
    }

    /// <summary>
    /// Answers with the time kept by Init, which is the first card's and not the key of the
    /// dictionary.
    /// </summary>
    public void SetButtonAct(Action<DateTimeOffset> action) => _historyButton.Clicked += () => action(_dateTime);
}
