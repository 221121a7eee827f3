/*
 * Hands the practice run's sprite data to the log model on Initialize.
 */
namespace Pelso.Scene.Research.Tutorial;

public sealed class ResearchModelLogTutorial(ResearchProgressUserDataTutorial data) : ResearchModelLog
{
    public override void Initialize() => SetSprites(data.Sprite);
}
