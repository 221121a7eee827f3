/*
 * Asks the game to move to a scene and waits until it is the current one, taking the target type
 * from a fresh TScene, so that subclasses need supply only the move.
 */
namespace Pelso.Playtest.Samples;

/// <param name="move">asks for the move, as the game does: the scene's <c>ToNextScene</c></param>
public abstract class SceneSample<TScene>(Action<Walk> move) : Sample where TScene : IScene, new()
{
    protected SceneSample(Action move) : this(_ => move()) { }

    public override Type Shows => typeof(TScene);
    /// <summary>
    /// Strictly between 0 and 1: a fade that is fully clear or fully closed does not count.
    /// </summary>
    public override bool IsSeen => Walk.All<FadeController>().Exists(static fade =>
        fade.Object.Name.StartsWith(new TScene().SceneType.ToString()) && fade.GetComponent<CanvasGroup>()!.Alpha is > 0 and < 1);

    public override Task Open(Walk walk)
    {
        var type = new TScene().SceneType;
        move(walk);
        return walk.Until(() => SceneManager.CurrentSceneType == type, $"reach {type}");
    }
}
