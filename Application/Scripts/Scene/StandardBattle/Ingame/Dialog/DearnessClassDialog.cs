using OskorUI.ColorManagement;
using Pelso.Engine.Drawing;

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
    protected override BotButton[] Buttons => [BotButton.Ok with { SE = DialogButtonSEType.Cancel }];

    DearnessClassDialogDearnessClass[] Classes => Roles.View<DearnessClassDialogView>().Classes;

    public override async Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        await base.OnCreate(dialogBody, cancellationToken);
        StandardBattleIngameMainGaugeBase.Fill(Classes, Args.DearnessClassData);
    }

    public override void SetBackKeyAction(CancellationToken cancellationToken) => TaskStaging(cancellationToken).Forget("team affinity");

    async Task TaskStaging(CancellationToken cancellationToken)
    {
        Args.ActionScreenTouchActive(true);
        await StandardBattleIngameMainGaugeBase.TaskCountUp(Classes, Args.SkipCancellationToken);
        Args.ActionScreenTouchActive(false);
        cancellationToken.ThrowIfCancellationRequested();
        Args.ActionDisposeBackKey();
        base.SetBackKeyAction(cancellationToken);
    }
}

public sealed class DearnessClassDialogView : ViewBase
{
    [Field] DearnessClassDialogDearnessClass[] _classes = null!;

    public DearnessClassDialogDearnessClass[] Classes => _classes;
}

public sealed class DearnessClassDialogDearnessClass : StandardBattleIngameMainGaugeBase
{
    [Field] Text _textClassName = null!;
    [Field] OskorImage _imageClassLogo1 = null!, _imageClassLogo2 = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    protected override void SetInitData(StandardBattleIngameResult.ResultGaugeData data)
    {
        base.SetInitData(data);
        var team = (StandardBattleIngameResult.ResultClassGaugeData)data;
        (_textClassName.Value, _imageClassLogo1.Sprite, _imageClassLogo2.Sprite) = (team.ClassModel.ClassName, team.IconSprite, team.IconSprite);
        _colorSetController.applyingColorSetIndex = team.ClassModel.ClassType - CClassType.Class01;
    }
}
