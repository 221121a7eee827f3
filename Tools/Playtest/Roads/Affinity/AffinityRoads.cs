/*
 * Plays the affinity screens by script: each Road hands one asynchronous script to game.Play.
 * Three of the scripts press visible controls, wait for the scene or dialog that must follow, and
 * check the domain models with Walk.Expect; the chat road needs no screen and steps through the
 * messages with a ChatReader. Steps build on the state that earlier ones left, such as an open
 * dialog or a chosen tab, so they cannot be reordered freely.
 */
using Pelso.Engine.Platform;
using Pelso.Scene.Dearness;
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.ChrList;
using Pelso.Scene.Dialog.RewardGet;
using Pelso.ServerData;

namespace Pelso.Playtest.Roads;

/// <summary>The guide leads a beginner through the base and the private room, and back.</summary>
sealed class AffinityGuideRoad : Road
{
    public override Setup Setup => new(FirstPlayer.Beginner);

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        // The call is not awaited, so the script relies on walk.Scene below before it touches a
        // control of the new scene.
        DearnessTopScene.ToNextScene();
        await walk.Scene(SceneType.DearnessTop);
        // Hear taps a fixed number of times, so these counts must match the guide: 2 lines and
        // then 6 in the base, 2 on arrival in the private room and 15 after the hero is tapped.
        await Hear(2);
        await Press(Walk.All<DearnessTopView>()[0].PrivateBtn.Object);
        await Hear(6);
        await Press(Walk.All<DearnessTopView>()[0].VipRoomBtn.Object);
        await walk.Scene(SceneType.DearnessVipRoop);
        await Hear(2);
        await Press(Walk.All<DearnessVipRoomView>()[0].CharaTapButton.Object);
        await Hear(15);
        await walk.ReadGuideHelp();
        await walk.Scene(SceneType.DearnessTop);
        // The guide's own tap on the hero must not be counted as a touch, so the count is still 0
        // at the end.
        Walk.Expect(DearnessCommon.IsTutorialEnd && DomainModelManager.GetVipRoomCharaModel().DearnessTouchCount == 0);

        // Taps without looking at what is shown. One line too many or too few would shift every
        // later step of the guide.
        async Task Hear(int lines)
        {
            for (var line = 0; line < lines; line++)
            {
                await walk.Wait(3);
                await walk.TapScreen();
            }
        }

        // Goes through the driver to the middle of the control. No scene or dialog is awaited
        // here, so the two waits are all that separates this tap from the steps around it.
        async Task Press(SceneObject control)
        {
            await walk.Wait(3);
            walk.Picture(control.Name);
            await walk.Driver.Tap(Driver.Middle(control));
            await walk.Wait(2);
        }
    });
}

/// <summary>A hero leaves the base, a chat is played to its end, and the private room's ways are gone.</summary>
sealed class AffinityRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        DearnessTopScene.ToNextScene();
        await walk.Scene(SceneType.DearnessTop);
        await walk.Tap("charaChangeBtn");
        await walk.Dialog<DearnessTopChangeChrDialog>();
        await walk.Tap("heroButton");
        await walk.Dialog<ChrListDialog>();
        await walk.Tap("pickButton");
        await walk.Answer<DearnessTopChangeChrDialog>(1);
        await Chat(walk);
        await walk.Tap("vipRoomBtn");
        await walk.Scene(SceneType.DearnessVipRoop);
        // Read only after the base has been left for the room, when the line-up with one hero
        // fewer must be stored.
        Walk.Expect(BaseLineUp.Stored.Heroes.Count == 3);
        await Room(walk);
    });

    static async Task Chat(Walk walk)
    {
        // Taken before the phone opens and read again after the chat, so both checks depend on the
        // chat updating this same model.
        var message = DomainModelManager.GetCharaModel(1)!.LimeMessageModelCollection[0];
        await walk.Tap("phoneBtn");
        await walk.Stop("Phone", "orderButton");
        await walk.Wait(1);
        await walk.Tap(Walk.All<HeroCell>()[0].Object);
        await walk.Stop("Choice", "choiceBtns.1");
        await walk.Tap("choiceBtns.1");
        await walk.Wait(1);
        await walk.Tap("choiceBtns.0");
        await walk.Until(() => message.IsRead, "read the message");
        await walk.Stop("Chat");
        // Button index 1 was tapped for this question and is stored as direction 2, one higher
        // than the index.
        Walk.Expect(message.LimeQuestionModelCollection[0].CurrentLimeAnswerModel!.LimeAnswerDirectionId == 2);
        // Two steps back are needed to get from the chat to the base, where Go taps vipRoomBtn
        // next.
        await Back(walk);
        await Back(walk);
    }

    static async Task Room(Walk walk)
    {
        var hero = DomainModelManager.GetVipRoomCharaModel();
        var points = hero.DearnessPt;
        // The fourth knock is one more than pays. Starting from 100 points, four knocks must end
        // at 100 + 3 * VIPTouchDearnessPt.
        for (var knock = 0; knock < 4; knock++)
        {
            await walk.Tap("charaTapButton");
            await walk.Tap("charaNextTextButton");
        }
        Walk.Expect(hero.DearnessPt == points + 3 * CDearnessPt.VIPTouchDearnessPt);
        await walk.Tap("presentButton");
        await walk.Wait(1);
        await walk.Tap(Walk.All<HeroCell>()[0].Object);
        await walk.Answer<VIPRoomPresentNumDialog>(1);
        await walk.Wait(.6);
        walk.Picture("Gift");
        await walk.Tap("cancelButton");
        await walk.Stop("Given", "presentButton");
        // Only a rise above the knocks' points is asked for, so this holds whatever the gift is
        // worth.
        Walk.Expect(hero.DearnessPt > points + 3 * CDearnessPt.VIPTouchDearnessPt);
        await walk.Tap("rewardButton");
        await walk.Dialog<LevelRewardDialog>();
        await walk.Press(1);
        // The reward dialog comes up over the level list, so it is answered first; the list must
        // then be closed too before the profile button can be tapped.
        await walk.Answer<RewardGetDialog>();
        await walk.Answer<LevelRewardDialog>();
        Walk.Expect(!new HeroLevel(hero).Rewards.Exists(static reward => reward.IsDue));
        await walk.Tap("profileButton");
        await Back(walk);
        await walk.Tap("dataBaseButton");
        await walk.Wait(1);
        await walk.Tap("tabs.1");
        await walk.Wait(1);
        await walk.Tap(Walk.All<LockedRow>()[0].Object);
        await walk.Wait(1);
        walk.Picture("Voice");
        await Back(walk);
        await walk.Tap("charaChangeButton");
        await walk.Dialog<VIPRoomChangeChrDialog>();
        await walk.Tap("panel.1");
        await walk.Answer<VIPRoomChangeChrDialog>();
        await walk.Wait(1);
        walk.Picture("Changed");
        await Back(walk);
        await walk.Scene(SceneType.DearnessTop);
        // The room's hero is read anew after the return to the base and compared with the one
        // fetched on entry.
        Walk.Expect(DomainModelManager.GetVipRoomCharaModel() != hero);
    }

    /// <summary>
    /// Waits a fixed time on both sides of the key and does not check where it led; a caller that
    /// needs a certain scene awaits it afterwards.
    /// </summary>
    static async Task Back(Walk walk)
    {
        await walk.Wait(2);
        await walk.Back();
        await walk.Wait(2);
    }
}

/// <summary>A costume is changed, and the database leads to a card's draw and to the stories, and back from both.</summary>
sealed class AffinityDataBaseRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        DearnessVipRoomScene.ToNextScene();
        await walk.Scene(SceneType.DearnessVipRoop);
        var hero = DomainModelManager.GetVipRoomCharaModel();
        await walk.Tap("costumeChangeButton");
        await walk.Dialog<DearnessChangeCostumeDialog>();
        // Index 1 is the second costume. It must differ from the default one, or the wait below
        // would never be satisfied.
        await walk.Tap(Walk.All<HeroCell>()[1].Object);
        await walk.Answer<DearnessChangeCostumeDialog>(1);
        // Being at rest is part of the condition, so that the next tap does not fall into a motion
        // that is still running.
        await walk.Until(() => hero.CostumeLive2DId != hero.DefaultCostumeLive2DId && Walk.IsAtRest, "change the costume");
        await walk.Tap("dataBaseButton");
        await walk.Wait(1);
        await walk.Tap("cardButton");
        await walk.Dialog<CardDetailDialog>();
        await walk.Tap("gashaBtn");
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.GashaReplay, "reach the replay");
        await walk.TapUntil(static () => SceneManager.CurrentSceneType == SceneType.DearnessVipRoop, "see the draw");
        // The card's dialog must be open again after the draw without another tap; the back key
        // then closes it and uncovers the database.
        await walk.Dialog<CardDetailDialog>();
        await walk.Back();
        await walk.Wait(1);
        await walk.Tap("tabs.2");
        await walk.Scene(SceneType.StorySelect);
        await walk.Wait(1);
        await walk.Back();
        await walk.Scene(SceneType.DearnessVipRoop);
    });
}

/// <summary>Every hero's message comes to its end in each branch, and each choice has a question on the server.</summary>
sealed class AffinityChatsRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async _ =>
    {
        // Each pass opens a reader of its own and gives the same option at every choice: 0
        // throughout, then 1 throughout. Mixed paths, such as 0 and then 1, are not played.
        foreach (var hero in DomainModelManager.GetAllCharaModelCollectionGroupIdAndCharaIdMatch())
            foreach (var message in hero.LimeMessageModelCollection)
                for (var option = 0; option < 2; option++) ReadThrough(await new TorixPhoneGroupData(hero).Open(message, default), option);
    });

    /// <summary>
    /// Chooses at a choice and advances at any other command. The limit of 500 steps keeps a chat
    /// that runs in a circle from holding up the road for ever.
    /// </summary>
    static void ReadThrough(ChatReader reader, int option)
    {
        for (var step = 0; step < 500 && !reader.IsEnded; step++)
        {
            var isChoice = reader.Current.CommandId == TorixPhoneSettingCommand.ChoiceCommand;
            // Reads as an implication: a choice needs a question with exactly two answers, so that
            // options 0 and 1 both exist, and any other command passes.
            Walk.Expect(!isChoice || reader.Question is { LimeAnswerModelCollection.Count: 2 });
            if (isChoice) reader.Choose(option);
            else reader.Advance();
        }
        // The loop also stops at the step limit, so the last command has to be checked separately.
        Walk.Expect(reader.Current.CommandId == TorixPhoneSettingCommand.EndCommand);
    }
}
