/*
 * Maps each group of screens to the one screen that opens it, so that a button needs to know only
 * its group. Enter calls that screen's ToNextScene directly. EnterResearch stands before it for
 * research alone and turns to a dialog while a run exists.
 */
using Pelso.Scene.Album.AlbumList;
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.Scene.Exchange;
using Pelso.Scene.Friend.FriendList;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.Honor.HonorList;
using Pelso.Scene.Item.ItemList;
using Pelso.Scene.Mission.MissionList;
using Pelso.Scene.PlayerProfile.PlayerProfileTop;
using Pelso.Scene.ResearchDeck;
using Pelso.Scene.StandardBattle.StandardBattleLevel;
using Pelso.Scene.Story.StorySelect;
using Pelso.Scene.Title.TitleTop;
using Pelso.Scene.Torix.TorixTop;

namespace Pelso.Scene.Home;

/// <summary>The screen by which the home screen and the side menu enter each group of screens.</summary>
public static class SceneEntrance
{
    /// <summary>An unfinished run is asked about first: the start of the next one would give it up.</summary>
    public static Task EnterResearch(CancellationToken token)
    {
        // With a run under way the dialog's task is returned and Enter is not called from here.
        if (DomainModelManager.IsCreatedResearchModel) return DialogManager.OpenResearchReturnDialog(token);
        Enter(SceneGroupType.Research);
        // Enter is synchronous, so there is nothing left to wait for.
        return Task.CompletedTask;
    }

    /// <summary>
    /// A group without a case throws instead of doing nothing, so a new SceneGroupType needs its
    /// case here before a button may use it.
    /// </summary>
    public static void Enter(SceneGroupType sceneGroupType)
    {
        switch (sceneGroupType)
        {
            case SceneGroupType.Title: TitleTopScene.ToNextScene(); break;
            case SceneGroupType.Home: HomeTopScene.ToNextScene(); break;
            // Like the gasha and exchange cases below, this passes fixed arguments, so a caller
            // cannot choose a place inside the screen by way of Enter.
            case SceneGroupType.Story: StorySelectScene.ToNextScene(PresenterType.Enpty, null); break;
            case SceneGroupType.StandardBattle: StandardBattleLevelScene.ToNextScene(); break;
            // Does not look for an unfinished run. A button for research should go through
            // EnterResearch, or the player is not asked.
            case SceneGroupType.Research: ResearchDeckScene.ToNextScene(); break;
            case SceneGroupType.Torix: TorixTopScene.ToNextScene(); break;
            case SceneGroupType.Dearness: DearnessTopScene.ToNextScene(); break;
            case SceneGroupType.Gasha: GashaTopScene.ToNextScene(0); break;
            case SceneGroupType.Exchange: ExchangeListScene.ToNextScene(0); break;
            case SceneGroupType.Item: ItemListScene.ToNextScene(); break;
            case SceneGroupType.Album: AlbumListScene.ToNextScene(); break;
            case SceneGroupType.Mission: MissionListScene.ToNextScene(); break;
            case SceneGroupType.Honor: HonorListScene.ToNextScene(); break;
            case SceneGroupType.Friend: FriendListScene.ToNextScene(); break;
            case SceneGroupType.PlayerProfile: PlayerProfileTopScene.ToNextScene(); break;
            // Kept apart from the default: the boot is a wrong argument, while the default stands
            // for groups that have no way in from a button.
            case SceneGroupType.Boot: throw new ArgumentException("the boot cannot be entered", nameof(sceneGroupType));
            default: throw new NotImplementedException($"no button leads to {sceneGroupType}");
        }
    }
}
