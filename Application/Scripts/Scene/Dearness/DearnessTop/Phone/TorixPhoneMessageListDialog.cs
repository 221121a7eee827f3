using Pelso.Scene.Dialog;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>All messages of a hero: a read one is played again, any other tells how it is earned.</summary>
public sealed class TorixPhoneMessageListDialog() : DialogBase<TorixPhoneMessageListFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    DearnessCommon.Dialogs + "Dialog_MessageList.prefab")
{
    public override string TitleText => "メッセージ一覧";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TorixPhoneMessageListDialog, DialogResult>(args, token);

    public sealed record DialogArgs(long CharaGroupId) : IDialogArgs;
    public sealed record DialogResult(LimeMessageModel? MessageModel = null, bool SceneMove = false) : IDialogResult;
}

public sealed class TorixPhoneMessageListFacilitator : DialogFacilitatorBase<TorixPhoneMessageListDialog.DialogArgs>
{
    readonly TaskCompletionSource<TorixPhoneMessageListDialog.DialogResult> _chosen = new();

    CharaModel Hero => DomainModelManager.GetCharaModel(Args.CharaGroupId)!;

    protected override BotButton[] Buttons => [BotButton.Close];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        await Roles.View<TorixPhoneMessageListViewMain>().List.Show<LimeMessageModel, LockedRow>([.. Hero.LimeMessageModelCollection],
            (row, message, token) => row.Show(message.LimeMessageName, !message.IsOpen, () => Choose(message), token));
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        using var asking = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        await await Task.WhenAny(CurrentFrame.BotButtonSet!.WhenButtonTap(asking.Token), _chosen.Task);
        asking.Cancel();
        return _chosen.Task.IsCompleted ? _chosen.Task.Result : new();
    }

    async Task Choose(LimeMessageModel message)
    {
        if (message.IsRead) _chosen.TrySetResult(new(message));
        else if (Hero.DearnessLv < message.OpenCondition)
            await DearnessCommon.TellCondition(
                string.Format($"{NormalDialog.Body(41)}\n{NormalDialog.Body(42)}", Hero.CharaName, message.OpenCondition), Roles.Token);
        else if (await DearnessCommon.TellCondition(NormalDialog.Body(148), Roles.Token, BotButton.Pink(NormalDialog.Button(11))) == 1)
            _chosen.TrySetResult(new(SceneMove: true));
    }
}

public sealed class TorixPhoneMessageListViewMain : ViewBase
{
    [Field] IconGrid _list = null!;

    public IconGrid List => _list;
}
