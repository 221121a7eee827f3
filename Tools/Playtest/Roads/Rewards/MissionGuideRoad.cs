/*
 * Takes a beginner from the mission list to story selection along the guide's own controls. Go
 * opens the list and hands over to Follow, which opens no scene itself and so needs the mission
 * list to be on its way when it is called.
 */
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.Carousel;

namespace Pelso.Playtest.Roads;

/// <summary>The guide leads from the mission list through the beginner missions to the story.</summary>
sealed class MissionGuideRoad : Road
{
    public override Setup Setup => new() { Player = FirstPlayer.Beginner };

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        Scene.Mission.MissionList.MissionListScene.ToNextScene();
        await Follow(walk);
    });

    public static async Task Follow(Walk walk)
    {
        await walk.Scene(SceneType.MissionList);
        await TapThrough(walk, "tab");
        await TapThrough(walk, "pannel");
        await walk.Scene(SceneType.BeginnerMission);
        for (var line = 1; line <= 4; line++)
        {
            await walk.Wait(3);
            walk.Picture($"line {line}");
            await walk.TapScreen();
        }
        await walk.Dialog<CarouselDialog>();
        // The number of carousel pages is not assumed: each round swipes left by 500 and tries to
        // go back, until the tutorial filter shows that the guide has moved on.
        while (!TutorialManager.IsFilterActive)
        {
            await walk.Driver.Drag(Screen.Size / 2 + new System.Numerics.Vector2(250, 0), Screen.Size / 2 - new System.Numerics.Vector2(250, 0));
            await walk.Back();
            await walk.Wait(1);
        }
        await TapThrough(walk, "itemView/buttonGetReward");
        await walk.Scene(SceneType.StorySelect);
    }

    static async Task TapThrough(Walk walk, string control)
    {
        await walk.Wait(3);
        // "itemView/buttonGetReward" is pictured as "itemView", which keeps the slash out of the
        // picture's name.
        walk.Picture(control.Split('/')[0]);
        await walk.Driver.Tap(Driver.Middle(walk.Driver.Find(control)!));
    }
}
