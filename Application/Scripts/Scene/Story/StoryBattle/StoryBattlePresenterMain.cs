using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.FriendChaostoneDetail;
using Pelso.Scene.Dialog.RentalSelect;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using Pelso.Scene.Story.StoryAdv;
using Pelso.Scene.Story.StorySelect;
using Pelso.SystemManager.HttpRequest.StandardBattle;
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;

namespace Pelso.Scene.Story.StoryBattle;

/// <summary>The battle is fought before its story is read; the result travels through the playback to the staging. No deck is saved.</summary>
public class StoryBattlePresenterMain(Roles roles, StoryBattleScene.SceneArgs args) : BattleDeckPresenterBase(roles)
{
    const int SettingOutVoice = 63;

    protected StoryBattleMainView View { get; } = roles.View<StoryBattleMainView>();
    protected virtual bool IsTutorial => false;

    StoryMainBattleModel Battle => args.StoryMainBattleModel;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        View.SetBattleInfo(Battle, Roles.Model<StoryBattleModelPrefab>().Backdrop);
        await base.Prepare(cancellationToken);
        BackActionManager.SetBackButtonAction(() => StorySelectScene.ToNextScene(PresenterType.mainStory, args.BackArgs.StoryData));
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        TaskUpdate().Forget("story battle");
        return base.Start(cancellationToken);
    }

    protected virtual Task TaskUpdate()
    {
        Bind(View.StartButton.OnClickAsObservable(), TaskCheckAndStart, DialogButtonSEType.Confirm);
        return TaskEditSlot(1, isBorrowing: true);
    }

    /// <summary>A deck holds one borrowed stone at most.</summary>
    protected override void AddChaostoneDialogArg(ChaostoneListDialog.DialogArgs list, int col) =>
        (list.IsRentalDisplay, list.IsTutorial, list.IsDisableChaostone) =
            (!Deck.IsRentalDataWithOutTargetCol(col), IsTutorial, list.IsDisableChaostone && !IsTutorial);

    protected override async Task<(DialogCloseType, BattleDeckChaostone?)> TaskRentalChaostoneDialog(int col)
    {
        var result = await RentalSelectDialog.Open(new(Battle.StoryBattleId, Deck.GetAllChaostoneCardId(col), IsTutorial), Token);
        var slot = new BattleDeckChaostone(null);
        if (result.RentalChaostoneInfo is { } ofStory) slot.Set(ofStory);
        else if (result.FriendChaostoneInfo is { } ofFriend) slot.Set(ofFriend);
        return (result.IsClose ? DialogCloseType.Cancel : result.IsChaostone ? DialogCloseType.Next : DialogCloseType.Confirm, slot);
    }

    protected override Task TaskChaostoneDetailDialog(BattleDeckChaostone slot) =>
        slot.FriendChaostoneInfo is { } lent ? FriendChaostoneDetailDialog.Fetch(lent, Token) : base.TaskChaostoneDetailDialog(slot);

    protected async Task TaskMoveBattle()
    {
        using var hold = ScreenTapManager.HoldTap();
        var deck = Deck;
        var staging = new StandardBattleIngameScene.SceneArgsStoryBattle
        {
            BattleDeckModel = deck.BattleDeckModel, BattleLinkSkillModels = deck.LinkSkills, BattleDeckChaostone = deck.GetAllChaostoneModel(),
            StoryMainBattleModel = Battle,
            StoryBattleResult = await APIStoryBattleStart.Request(Battle,
                deck.GetRequestNo(1), deck.GetRequestNo(2), deck.GetRequestNo(3), deck.GetRequestNo(4),
                deck.FriendId, deck.FriendChaostoneNo, deck.RentalChaostoneId, deck.GetRentalPositionIndex(), deck.LinkSkills, Token),
        };
        if (args.NextArgs is { } story)
        {
            SoundManager.Stop(SoundManager.PlayType.BGM);
            staging.SetNextStoryAdv(args.BackArgs);
            StoryAdvScene.ToNextScene(story.ViewPresenterType, story.StoryData, staging);
            return;
        }
        staging.SetNextStorySelect(args.BackArgs);
        SoundManager.PlayVoice01Type01((int)deck.GetChaostoneModel(1).CharaModel.Chara, SettingOutVoice, null);
        StandardBattleIngameScene.ToNextScene(staging);
    }

    async Task TaskCheckAndStart()
    {
        if (Deck.IsExistOtherDataOnly) await NormalDialog.Tell(15, 21, BotButton.Ok, Token);
        else if (await CheckLeader()) await TaskMoveBattle();
    }
}
