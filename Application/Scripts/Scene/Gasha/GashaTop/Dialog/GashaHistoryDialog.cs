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

    public sealed record DialogResult(bool IsHistoryMove, DateTimeOffset DateTaimeOffset) : IDialogResult;
}

public sealed class GashaHistoryFacilitator : DialogFacilitatorBase<GashaHistoryDialog.DialogArgs>
{
    readonly TaskCompletionSource<IDialogResult> _chosen = new();

    protected override BotButton[] Buttons => [BotButton.Close];
    protected override IDialogResult Answer(int button) => new GashaHistoryDialog.DialogResult(false, default);

    protected override PresenterBase? CreatePresenter()
    {
        Roles.View<GashaHistoryViewMain>().SetUp(Args, time => _chosen.TrySetResult(new GashaHistoryDialog.DialogResult(true, time)));
        return null;
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        await await Task.WhenAny(base.DialogMain(cancellationToken), _chosen.Task);
}

public sealed class GashaHistoryViewMain : ViewBase
{
    [Field] Transform _content = null!;
    [Field] Template _baseItem = null!;
    [Field] SceneObject _empty = null!;

    public void SetUp(GashaHistoryDialog.DialogArgs args, Action<DateTimeOffset> choose)
    {
        _empty.SetActive(args.HistoryLogData.Count == 0);
        foreach (var draw in args.HistoryLogData.Values.Where(static draw => draw.Count > 0))
            _baseItem.Create(_content).GetComponent<GashaHistoryItem>()!.Init(draw, choose);
    }
}

public sealed class GashaHistoryItem : Component
{
    [Field] OskorButton _historyButton = null!;
    [Field] Text _gashaName = null!, _gashaTimeText = null!, _gashaCountText = null!;

    public void Init(List<APIGashaHistory.GashaLogInfo> draw, Action<DateTimeOffset> choose)
    {
        _gashaName.Value = draw[0].GashaName;
        _gashaTimeText.Value = GashaCommon.Time(draw[0].InsDate, "yyyy/MM/dd HH:mm:ss");
        _gashaCountText.Value = StringCategory.UIGasha.Text("Num_GashaRolled", draw.Count);
        _historyButton.OnClickAsObservable().Bind(() => choose(draw[0].InsDate), Object.Token);
    }
}
