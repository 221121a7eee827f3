/*
 * Supplies hero panel pictures by CharaId; heroes whose ClassId is 0 are left out, so none is
 * registered for them.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StoryCharaSelectModelSprite() : KeyedSpriteModel<long>(DomainModelManager.AllCharaModelCollection
    .Where(static chara => chara.ClassId != 0).Select(static chara => (chara.CharaId, chara.GetPanelStory02_01Path())))
{
    public Sprite? GetCharaSelectPanelSprite(long charaId) => Find(charaId);
}
