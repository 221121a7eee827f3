/*
 * Supplies the category panel pictures, keyed by the row's Id in the server data.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectModelCategoryPanel()
    : KeyedSpriteModel<long>(ServerDataManager.GetDStorySelectCategoryPanelList().Select(static row => (row.Id, row.BgPath)))
{
    public Sprite? GetCategoryPanelSprite(long panelId) => Find(panelId);
}
