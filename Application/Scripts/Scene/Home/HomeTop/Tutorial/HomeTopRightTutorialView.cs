/*
 * Holds the copies of the research and story buttons and names them for the guide's steps, while
 * the base class does the switching.
 */
namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopRightTutorialView : HomeTopTutorialPartView
{
    [Field] HomeTopTutorialObject _research = null!, _story = null!;

    public Observable<Unit> OnClickResearchButton => _research.Button.OnClickAsObservable();
    public Observable<Unit> OnClickStoryButton => _story.Button.OnClickAsObservable();

    protected override HomeTopTutorialObject[] TutorialObjectList => [_research, _story];

    public void PlayAnimResearch() => SetActive(_research);
    public void PlayAnimStory() => SetActive(_story);
    /// <summary>
    /// Pointing also moves the taps: research now takes them and story does not.
    /// </summary>
    public void DisplayFingerResearch() => SetDisplayFinger(_research);
    public void DisplayFingerStory() => SetDisplayFinger(_story);
}
