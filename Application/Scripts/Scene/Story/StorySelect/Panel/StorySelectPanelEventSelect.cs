/*
 * Adds the start date to an event's picture panel.
 */
using System.Globalization;

namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectPanelEventSelect : StorySelectPanel<StoryEventModel>
{
    [Field] OskorText _startDate = null!;

    protected override bool IsNew => Model.IsNew;
    /// <summary>
    /// One unlocked story lifts the lock; an event without stories counts as locked.
    /// </summary>
    protected override bool IsLock => Model.StoryEventParagraphModelCollection.All(static paragraph => paragraph.IsLock);

    public override void Show(StoryEventModel model, Sprite? picture, Func<StoryEventModel, Task> action)
    {
        base.Show(model, picture, action);
        // The invariant culture keeps the slashes and the calendar the same under any device
        // setting.
        _startDate.Value = model.StartDate.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);
    }
}
