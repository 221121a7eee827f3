/*
 * Adds a chapter's number, name, progress and unlock condition to the common picture panel.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectPanelChapter : StorySelectPanel<StoryMainChapterModel>
{
    [Field] StorySelectChapterSptiteNum01View _num01View = null!;
    [Field] OskorText _titleText = null!, _conditionText = null!;
    [Field] SceneObject _condition = null!, _finished = null!, _unread = null!;
    [Field] StoryReadProgress _progress = null!;

    protected override bool IsNew => Model.IsNew;
    protected override bool IsLock => Model.IsLock;

    public override void Show(StoryMainChapterModel model, Sprite? picture, Func<StoryMainChapterModel, Task> action)
    {
        // This comes first, because it sets Model, from which IsNew and IsLock are read below.
        base.Show(model, picture, action);
        _num01View.SetValue(model.Chapter);
        _titleText.Value = model.ChapterName;
        // One call draws the progress and also tells whether the chapter is finished.
        _finished.SetActive(_progress.Show(model));
        _unread.SetActive(IsNew && !IsLock);
        _condition.SetActive(IsLock);
        _progress.Object.SetActive(!IsLock);
        // Takes the rank condition of the chapter's first story, so a locked chapter must have
        // one.
        if (IsLock) _conditionText.Value = StoryCondition.OfRank(model.StoryMainParagraphModelCollection.First()).Obstacle.Short;
    }
}
