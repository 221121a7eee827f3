/*
 * Follows the guide by the clock: it taps through a fixed number of lines, then presses the one
 * control that is due, from the base to the room and back. The counts must match the guide's lines
 * exactly, as no step checks which line is shown.
 */
using Pelso.Engine.Platform;
using Pelso.Scene.Dearness;

namespace Pelso.Playtest.Roads;

/// <summary>The guide leads a beginner through the base and the private room, and back.</summary>
sealed class AffinityGuideRoad : Road
{
    public override Setup Setup => new(FirstPlayer.Beginner);

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.EnterBase();
        await Hear(2);
        await Press("privateBtn");
        await Hear(6);
        await Press("vipRoomBtn");
        await walk.Scene(SceneType.DearnessVipRoop);
        await Hear(2);
        await Press("charaTapButton");
        await Hear(15);
        await walk.ReadGuideHelp();
        await walk.Scene(SceneType.DearnessTop);
        // The tap on charaTapButton belonged to the guide and must not count as a touch.
        Walk.Expect(DearnessCommon.IsTutorialEnd && DomainModelManager.GetVipRoomCharaModel().DearnessTouchCount == 0);

        async Task Hear(int lines)
        {
            for (var line = 0; line < lines; line++)
            {
                await walk.Wait(3);
                walk.Picture("Line");
                await walk.TapScreen();
            }
        }

        async Task Press(string control)
        {
            await walk.Wait(3);
            walk.Picture(control);
            // Taps the button's place directly, without the wait for reach that a tap by name
            // includes; the fixed 3 s stand in for it.
            await walk.Driver.Tap(Driver.Middle(Walk.All<OskorButton>().Find(button => button.Object.Name == control)!.Object));
            await walk.Wait(2);
        }
    });
}
