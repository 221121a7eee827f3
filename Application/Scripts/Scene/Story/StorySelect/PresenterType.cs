/*
 * Names the lists the library can show; Enpty stands for no choice, which StorySelectFacilitator
 * turns into mainCategory.
 */
namespace Pelso.Scene.Story.StorySelect;

/// <summary>The lists of the library.</summary>
public enum PresenterType
{
    Enpty = 0, mainCategory = 1, mainChapter = 2, mainStory = 3, chrSelect = 4, chrStory = 5, classSelect = 6, classStory = 7,
    eventSelect = 8, eventStory = 9, favStory = 10,
}
