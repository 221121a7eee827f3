/*
 * Runs the game twice for one player: the first run registers and arrives, the second starts with
 * the player already known.
 */
namespace Pelso.Playtest.Roads;

/// <summary>A stranger reads the help, registers, and comes back another time.</summary>
sealed class RegistrationRoad : Road
{
    public override Setup Setup => Setup.Fresh;

    public override void Go(PlayedGame game)
    {
        game.Run(static async walk =>
        {
            await walk.Stop("splash", "Splash");
            await walk.ReachTitle();
            await walk.ReadHelpAndTerms();
            await walk.Register("ミドリ Midori");
            await walk.ConfirmSize();
            await walk.Arrive();
        });
        // Terms, consent and names are not asked again, so the size dialog follows the tap
        // directly.
        game.Run(static async walk =>
        {
            await walk.TapToStart();
            await walk.ConfirmSize();
            await walk.Arrive();
        });
    }
}
