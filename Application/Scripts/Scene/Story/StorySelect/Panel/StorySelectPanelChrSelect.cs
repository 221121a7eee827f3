/*
 * Adds the hero's name to the common picture panel, and wears the new badge while one of the
 * hero's stories is new.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectPanelChrSelect : StorySelectPanel<CharaModel>
{
    [Field] OskorText _charaName = null!;

    protected override bool IsNew => Model.StoryDearnessModelCollection.ExistsNewParagraphModel();

    public override void Show(CharaModel model, Sprite? picture, Func<CharaModel, Task> action)
    {
        base.Show(model, picture, action);
        _charaName.Value = model.CharaName;
    }
}
