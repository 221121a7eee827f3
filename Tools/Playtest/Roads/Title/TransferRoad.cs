namespace Pelso.Playtest.Roads;

/// <summary>A player is taken over from another device, and forgotten on this one again.</summary>
sealed class TransferRoad : Road
{
    public override Setup Setup => Setup.Fresh with { Player = FirstPlayer.Linked };

    public override void Go(PlayedGame game) => game.Run(static async walk =>
    {
        await walk.TakeOver(Server.ServerOptions.SampleAccount);
        await walk.DeleteUserData();
        await walk.TapToStart();
        await walk.Stop("terms", "termsOfServiceButton");
    });
}
