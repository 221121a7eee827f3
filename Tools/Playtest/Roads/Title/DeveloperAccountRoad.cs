/*
 * Moves a running game to another player's account through the debug menu, then skips that
 * player's tutorial. The first play creates the other player at the server, types in the OpenId,
 * signs in and skips. The second play depends on what the first left behind: it expects one stone
 * and opens the home screen.
 */
using Api.App.Classes.User;
using Api.Serialization;
using Pelso.Scene.Debug.DebugMenu;

namespace Pelso.Playtest.Roads;

/// <summary>A developer takes over a player who has just registered, skips that player's tutorial, and finds a home with a stone in it.</summary>
sealed class DeveloperAccountRoad : Road
{
    public override Setup Setup => new(FirstPlayer.Beginner) { IsDevelopment = true };

    /// <summary>
    /// Looked up anew at each use, so after the sign-in it gives the player taken over.
    /// </summary>
    static UserStatusModel User => DomainModelManager.GetUserStatusModel();

    public override void Go(PlayedGame game)
    {
        game.Play(async walk =>
        {
            // The request goes straight to the server, so no second game has to run. The name
            // "tablet" ties it to the Arrange call that reads the new player's OpenId.
            game.Server.Game.Handle(new("tablet", UserApi.Register.Path,
                RecordSerializer.Serialize(new RegisterRequest { UserName = "ミオ", PlayerName = "ミオ", FirstPersonType = 1 })));
            var other = game.Server.Game.Arrange("tablet", static visit => visit.Player.User.OpenId);
            await OpenMenu(walk);
            await walk.Tap("transferButton");
            // The first entry is no number and must leave the form usable, since the second, the
            // real OpenId, is typed into the same field.
            foreach (var typed in new[] { "no number", $"{other}" })
            {
                await walk.Fill("openIdInputField", typed);
                await walk.Tap("executeTransferButton");
            }
            await walk.SignIn();
            Walk.Expect(User.OpenId == other && !User.IsMainTutorialEnd);
            await OpenMenu(walk);
            await walk.Tap("mainTutorialSkipButton");
            await walk.Until(static () => User.IsMainTutorialEnd, "skip the tutorial");
        });
        game.Play(static async walk =>
        {
            Walk.Expect(DomainModelManager.GetAllChaostoneModelCollection().Count == 1);
            Scene.Home.HomeTop.HomeTopScene.ToNextScene();
            await walk.Scene(SceneType.HomeTop);
        });
    }

    static Task OpenMenu(Walk walk)
    {
        DebugMenuScene.ToNextScene(false);
        return walk.Scene(SceneType.DebugMenu);
    }
}
