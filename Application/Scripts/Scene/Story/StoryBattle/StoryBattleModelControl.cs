/*
 * Controls the deck screen before a story battle: it lends stones, checks the deck and starts the
 * battle. TaskMoveBattle requests the battle from the server and puts the result into the staging
 * arguments. These go either with the story that is to be read first or straight to the battle
 * scene. Initialize hooks the rental dialog into the shared deck control, which calls back for the
 * column that is being filled.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.FriendChaostoneDetail;
using Pelso.Scene.Dialog.RentalSelect;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using Pelso.Scene.Story.StoryAdv;
using Pelso.Scene.Story.StorySelect;
using Pelso.SystemManager.HttpRequest.StandardBattle;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;

namespace Pelso.Scene.Story.StoryBattle;

/// <summary>The battle is fought before its story is read; the result travels through the playback to the staging. No deck is saved.</summary>
public class StoryBattleModelControl(StoryBattleScene.SceneArgs sceneArgs, BattleDeckControl control) : BattleDeckModelControlBase(control)
{
    const int SettingOutVoice = 63, OnlyLoansTitle = 15, OnlyLoansText = 21;

    readonly StoryMainBattleModel _storyBattle = sceneArgs.StoryMainBattleModel;

    /// <summary>
    /// Must be assigned before Initialize, which calls it without a null check.
    /// </summary>
    public Action<StoryMainBattleModel> ActionSetBattleInfo { get; set; } = null!;

    /// <summary>Whether a deck needs a stone of the player's own.</summary>
    protected virtual bool IsRentalOnlyCheck => true;

    public override void Initialize(BattleDeckResourceHandler resourceHandler)
    {
        // Both settings are made before the base initialises the decks, so that they already hold
        // while it does so.
        BattleDeckControl.FuncTaskRentalChaostoneDialog = TaskDialogOpenRentalSelect;
        BattleDeckControl.SetEffectiveAttribute((int)_storyBattle.EffectiveAttributeType);
        base.Initialize(resourceHandler);
        ActionSetBattleInfo(_storyBattle);
    }

    public virtual void ButtonClickAction(StoryBattleDefines.ButtonAction action, int arg)
    {
        if (action != StoryBattleDefines.ButtonAction.BattleStart) return;
        SoundManager.PlaySeConfirm();
        ButtonFlow.Start(TaskMoveBattle);
    }

    public Task DialogOpenRentalSelect() => BattleDeckControl.TaskOpenDialogRentalChaostone(1, Token);
    /// <summary>
    /// Leads to the list of main stories, whatever list the arguments to go back to name.
    /// </summary>
    public void MoveBack() => StorySelectScene.ToNextScene(PresenterType.mainStory, sceneArgs.BackSceneArgs.StoryData);

    /// <summary>A deck holds one borrowed stone at most.</summary>
    protected override void AddChaostoneDialogArg(ChaostoneListDialog.DialogArgs dialogArgs, int col) =>
        dialogArgs.IsRentalDisplay = !Deck.IsRentalDataWithOutTargetCol(col);

    /// <summary>
    /// Does nothing here; a derived class can add to the arguments before the rental dialog opens.
    /// </summary>
    protected virtual void AddRentalSelectDialogArg(RentalSelectDialog.DialogArgs dialogArgs) { }

    /// <summary>
    /// A friend's stone has its details fetched from the server; any other is shown by the base
    /// class.
    /// </summary>
    protected override Task TaskChaostoneDetailDialog(int col) =>
        Deck.GetChaostoneModel(col).FriendChaostoneInfo is { } lent ? FriendChaostoneDetailDialog.Fetch(lent, Token) : base.TaskChaostoneDetailDialog(col);

    /// <summary>
    /// A failed check returns before anything is requested, and the player stays with the decks. If
    /// the request throws, no scene is left either, and the hold on taps is released.
    /// </summary>
    protected async Task TaskMoveBattle()
    {
        if (IsRentalOnlyCheck && Deck.IsExistOtherDataOnly)
        {
            await NormalDialog.Tell(OnlyLoansTitle, OnlyLoansText, BotButton.Ok, Token);
            return;
        }
        if (!await CheckLeader()) return;

        using var hold = ScreenTapManager.HoldTap();
        // The deck is taken once, so that the request and the voice use the same one.
        var (deck, staging) = (Deck, WithDeck(new StandardBattleIngameScene.SceneArgsStoryBattle { StoryMainBattleModel = _storyBattle }));
        // Awaited before either move, because both ways hand on a staging that already holds the
        // result.
        await WithoutNotices(async () => staging.StoryBattleResult = await APIStoryBattleStart.Request(_storyBattle,
            deck.GetRequestNo(1), deck.GetRequestNo(2), deck.GetRequestNo(3), deck.GetRequestNo(4),
            deck.FriendId, deck.FriendChaostoneNo, deck.RentalChaostoneId, deck.GetRentalPositionIndex(), deck.GetBattleLinkSkillModels(), Token));
        // With a story to read first, the staging travels as its battle arguments and
        // StoryAdvPresenterMain moves on to the battle at the script's mark. Without one, the
        // battle scene follows at once.
        if (sceneArgs.NextSceneArgs is { } story)
        {
            SoundManager.Stop(SoundManager.PlayType.BGM);
            staging.SetNextStoryAdv(sceneArgs.BackSceneArgs);
            StoryAdvScene.ToNextScene(story.ViewPresenterType, story.StoryData, staging);
            return;
        }
        staging.SetNextStorySelect(sceneArgs.BackSceneArgs);
        SoundManager.PlayVoice01Type01((int)deck.GetChaostoneModel(1).CharaModel.Chara, SettingOutVoice, null);
        StandardBattleIngameScene.ToNextScene(staging);
    }

    async Task<(DialogCloseType, BattleDeckChaostone?)> TaskDialogOpenRentalSelect(int col)
    {
        // The dialog is told the battle and the cards already in the active deck, as seen from
        // this column.
        var args = new RentalSelectDialog.DialogArgs(_storyBattle.StoryBattleId, BattleDeckControl.GetActiveDeckChaostoneCardIdExsistCol(col));
        AddRentalSelectDialogArg(args);
        var result = await RentalSelectDialog.Open(args, Token);
        // Neither case brings a stone: closing gives Cancel, and IsChaostone gives Next. IsClose
        // is looked at first and wins if both are set.
        if (result.IsClose || result.IsChaostone) return (result.IsClose ? DialogCloseType.Cancel : DialogCloseType.Next, null);

        var slot = new BattleDeckChaostone(null);
        // A friend's stone needs a second request, since its acquired skills come with the detail.
        // A rental stone is set from the dialog's result alone, which must hold one when there is
        // no friend's stone.
        if (result.FriendChaostoneInfo is { } lent)
            slot.Set(lent, (await APIFriendChaostoneDetail.Request(lent.UserId, lent.ChaostoneNo, Token)).FriendChaostoneModel.AcquiredChaoskillList);
        else slot.Set(result.RentalChaostoneInfo!);
        return (DialogCloseType.Confirm, slot);
    }
}
