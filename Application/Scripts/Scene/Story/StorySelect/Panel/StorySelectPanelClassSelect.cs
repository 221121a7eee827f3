/*
 * Wears the new badge while the class has a new story.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectPanelClassSelect : StorySelectPanel<ClassModel>
{
    protected override bool IsNew => Model.StoryClassModelCollection.ExistsNewParagraphModel();
}
