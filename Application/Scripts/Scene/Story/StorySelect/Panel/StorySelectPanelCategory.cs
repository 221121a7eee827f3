/*
 * Decides whether a shelf wears the new badge, which the base class asks for in Show once Model is
 * set.
 */
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>A shelf, by the list that it opens.</summary>
public sealed class StorySelectPanelCategory : StorySelectPanel<PresenterType>
{
    /// <summary>
    /// Any type not named here counts as the event shelf, so a new shelf needs its own case.
    /// </summary>
    protected override bool IsNew => Model switch
    {
        PresenterType.mainChapter => AllStoryMainParagraphModelCollection.ExistsNewParagraphModel(),
        PresenterType.chrSelect => AllStoryDearnessModelCollection.ExistsNewParagraphModel(),
        PresenterType.classSelect => AllStoryClassModelCollection.ExistsNewParagraphModel(),
        _ => AllStoryEventParagraphModelCollection.ExistsNewParagraphModel(),
    };
}
