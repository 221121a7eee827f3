/*
 * Shows a gauge for each team and plays its gain in affinity. CreatePresenter makes the model and
 * Prepare connects it to the view, and both must have run before SetBackKeyAction, which starts
 * the staging instead of setting the key. While the gauges count, the caller's tap catcher is on;
 * afterwards the model releases the caller's hold on the back key and runs the base action that
 * was handed to it.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Counts up the affinity of the deck's teams. The back key first skips the count, then closes.</summary>
public sealed class DearnessClassDialog() : DialogBase<DearnessClassDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Scene/StandardBattle/Prefab/PrefabParts/Dialog/Dialog_ClassExp.prefab")
{
    public override string TitleText => StringCategory.UIStandardBattle.Text("Dialog_ClassExp");

    public static Task Open(DialogArgs args, CancellationToken cancellationToken) => DialogManager.Open<DearnessClassDialog>(args, cancellationToken);

    /// <param name="ActionScreenTouchActive">switches the caller's catcher of taps, which lies over the dialog</param>
    /// <param name="ActionDisposeBackKey">takes the caller's skip off the back key</param>
    public sealed record DialogArgs(List<StandardBattleIngameResult.ResultClassGaugeData> DearnessClassData, Action<bool> ActionScreenTouchActive,
        Action ActionDisposeBackKey, CancellationToken SkipCancellationToken) : IDialogArgs;
}

public sealed class DearnessClassDialogFacilitator : DialogFacilitatorBase<DearnessClassDialog.DialogArgs>
{
    DearnessClassDialogModelControl _modelControl = null!;

    protected override BotButton[] Buttons => [BotButton.Ok with { SE = DialogButtonSEType.Cancel }];

    /// <summary>The key stays the caller's until the count is over.</summary>
    public override void SetBackKeyAction(CancellationToken cancellationToken) => _modelControl.TaskStaging(cancellationToken).Forget("team affinity");

    /// <summary>
    /// The model is kept in the field as it is made, since SetBackKeyAction needs it later. It
    /// receives the base version of that method, because the override here no longer sets the key
    /// itself.
    /// </summary>
    protected override PresenterBase CreatePresenter() =>
        new DearnessClassDialogPresenter(Roles, _modelControl = new(Args) { ActionSetBackKeyClose = base.SetBackKeyAction });
}

public sealed class DearnessClassDialogModelControl(DearnessClassDialog.DialogArgs args) : ModelBase
{
    public List<StandardBattleIngameResult.ResultClassGaugeData> DearnessClassData => args.DearnessClassData;
    public required Action<CancellationToken> ActionSetBackKeyClose { get; init; }
    public Func<CancellationToken, Task> FuncTaskStaging { get; set; } = null!;

    public async Task TaskStaging(CancellationToken cancellationToken)
    {
        args.ActionScreenTouchActive(true);
        // The count gets the caller's skip token, not the dialog's own, so skipping the count does
        // not cancel the dialog.
        await FuncTaskStaging(args.SkipCancellationToken);
        args.ActionScreenTouchActive(false);
        // If the dialog's token was cancelled during the count, the back key is left as it is.
        cancellationToken.ThrowIfCancellationRequested();
        // The caller's skip comes off the key before the closing action goes on, so that the two
        // are not on it together.
        args.ActionDisposeBackKey();
        ActionSetBackKeyClose(cancellationToken);
    }
}

public sealed class DearnessClassDialogPresenter(Roles roles, DearnessClassDialogModelControl modelControl) : PresenterBase(roles)
{
    readonly DearnessClassDialogView _view = roles.View<DearnessClassDialogView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // TaskStaging calls this delegate without a null check, so it has to be set here, before
        // the staging begins.
        modelControl.FuncTaskStaging = _view.TaskUpdate;
        _view.SetResultData(modelControl.DearnessClassData);
        return Task.CompletedTask;
    }
}

public sealed class DearnessClassDialogView : ViewBase
{
    [Field] DearnessClassDialogDearnessClass[] _classes = null!;

    public void SetResultData(List<StandardBattleIngameResult.ResultClassGaugeData> teams) => StandardBattleIngameMainGaugeBase.Fill(_classes, teams);
    public Task TaskUpdate(CancellationToken skip) => StandardBattleIngameMainGaugeBase.TaskCountUp(_classes, skip);
}

public sealed class DearnessClassDialogDearnessClass : StandardBattleIngameMainGaugeBase
{
    [Field] Text _textClassName = null!;
    [Field] OskorImage _imageClassLogo1 = null!, _imageClassLogo2 = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    /// <summary>
    /// The cast holds because SetResultData accepts only a list of team data. The base fills the
    /// shared gauge parts first.
    /// </summary>
    protected override void SetInitData(StandardBattleIngameResult.ResultGaugeData data)
    {
        base.SetInitData(data);
        var team = (StandardBattleIngameResult.ResultClassGaugeData)data;
        (_textClassName.Value, _imageClassLogo1.Sprite, _imageClassLogo2.Sprite) = (team.ClassModel.ClassName, team.IconSprite, team.IconSprite);
        // The colour set is chosen by distance from the first team: Class01 gives index 0 and the
        // next value 1, so the sets must lie in the order of the enum.
        _colorSetController.applyingColorSetIndex = team.ClassModel.ClassType - CClassType.Class01;
    }
}
