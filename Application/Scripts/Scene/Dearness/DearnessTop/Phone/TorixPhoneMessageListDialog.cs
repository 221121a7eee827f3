/*
 * Lists the messages of a hero or a team and hands one answer back to the caller of Open. The
 * facilitator creates the presenter, whose Start picks the messages by category and has the view
 * fill the grid. A tap on a read message, or a confirmed wish to change scene, completes the
 * presenter's _choice. DialogMain waits for that or for the close button and returns the result.
 */
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>All messages of a sender: a read one is played again, any other tells how it is earned.</summary>
public sealed class TorixPhoneMessageListDialog() : DialogBase<TorixPhoneMessageListFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    DearnessCommon.Prefabs + "PrefabParts/TorixPhone/Dialog/Dialog_MessageList.prefab")
{
    public override string TitleText => "メッセージ一覧";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<TorixPhoneMessageListDialog, DialogResult>(args, token);

    /// <param name="Category">whether the hero's own messages are listed, or those of the hero's team</param>
    public sealed record DialogArgs(long CharaGroupId, CLimeMessageCategory Category = CLimeMessageCategory.Chara) : IDialogArgs;

    /// <summary>
    /// Both values at their defaults mean that the dialog was closed without a choice; the
    /// presenter sets one of them, not both.
    /// </summary>
    public sealed record DialogResult(LimeMessageModel? MessageModel = null, bool SceneMove = false) : IDialogResult;
}

public sealed class TorixPhoneMessageListFacilitator : DialogFacilitatorBase<TorixPhoneMessageListDialog.DialogArgs>
{
    TorixPhoneMessageListPresenterMain _presenterMain = null!;

    protected override BotButton[] Buttons => [BotButton.Close];

    /// <summary>
    /// Closing yields null, which becomes an empty result, so the caller need not check for null.
    /// CreatePresenter must have run before, as it sets _presenterMain.
    /// </summary>
    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        await CurrentFrame.ChoiceOrClose(_presenterMain.Choice, cancellationToken) ?? new();

    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles, Args);
}

public sealed class TorixPhoneMessageListPresenterMain(Roles roles, TorixPhoneMessageListDialog.DialogArgs args) : PresenterBase(roles)
{
    /// <summary>
    /// Completed with TrySetResult, so the first tap decides and a second one is ignored instead of
    /// throwing.
    /// </summary>
    readonly TaskCompletionSource<TorixPhoneMessageListDialog.DialogResult> _choice = new();

    public Task<TorixPhoneMessageListDialog.DialogResult> Choice => _choice.Task;

    public override Task Start(CancellationToken cancellationToken)
    {
        // The id must belong to a known hero even when a team is listed, because the team is
        // reached through the hero.
        var hero = DomainModelManager.GetCharaModel(args.CharaGroupId)!;
        var messages = args.Category == CLimeMessageCategory.Chara ? hero.LimeMessageModelCollection : hero.ClassModel.LimeMessageModelCollection;
        return Roles.View<TorixPhoneMessageListViewMain>().ScrollInit([.. messages], hero, MessageSelect, SceneMove);
    }

    void MessageSelect(LimeMessageModel message) => _choice.TrySetResult(new(message));
    void SceneMove() => _choice.TrySetResult(new(SceneMove: true));
}

public sealed class TorixPhoneMessageListViewMain : ViewBase
{
    [Field] IconGrid _itemList = null!;

    public Task ScrollInit(List<LimeMessageModel> messages, CharaModel hero, Action<LimeMessageModel> selectAct, Action moveSceneAct) =>
        _itemList.Show<LimeMessageModel, TorixPhoneMessageListItem>(messages, (row, message, token) =>
        {
            row.Init(message, hero, selectAct, moveSceneAct, token);
            return Task.CompletedTask;
        });
}

public sealed class TorixPhoneMessageListItem : LockedRow
{
    public void Init(LimeMessageModel message, CharaModel hero, Action<LimeMessageModel> btnAction, Action moveSceneAct, CancellationToken token)
    {
        Show(message.LimeMessageName, !message.IsOpen, message.IsRead);
        // Being open is not enough to be chosen: an arrived but unread message is shown unlocked,
        // yet its tap goes to DialogOpen.
        if (message.IsRead) OnClick.Bind(() => btnAction(message), token);
        else OnClick.Bind(() => DialogOpen(message, hero, moveSceneAct), token);
    }

    async Task DialogOpen(LimeMessageModel message, CharaModel hero, Action moveSceneAct)
    {
        var isOwn = message.LimeMessageCategory == CLimeMessageCategory.Chara;
        ILevelSource source = isOwn ? new HeroLevel(hero) : new TeamLevel(hero.ClassModel);
        // The reward that brings this message is found by its type and by its level equalling
        // OpenCondition. Without a match the tap does nothing.
        var reward = source.Rewards.Find(reward => reward.Info.RewardType == CCommonRewardType.LimeMessage && reward.Level == message.OpenCondition);
        if (reward is { IsOpen: false })
        {
            // Each condition is two texts in a row: 41 and 42 for a hero, 44 and 45 for a team,
            // with the name as {0} and the level as {1}.
            var (text, name) = isOwn ? (41, hero.CharaName) : (44, hero.ClassModel.ClassName);
            await TellCondition(string.Format($"{NormalDialog.Body(text)}\n{NormalDialog.Body(text + 1)}", name, message.OpenCondition));
        }
        else if (reward != null && await TellCondition(NormalDialog.Body(148), BotButton.Pink(NormalDialog.Button(11)))) moveSceneAct();
    }
}
