/*
 * Fills a fixed set of panels with the heroes of one class. Init hands over the pictures and the
 * tap action and must come before the first ChangeClassPanelView.
 */
namespace Pelso.Scene.Story.StorySelect;

/// <summary>One page of the ring: the heroes of a team.</summary>
public sealed class StorySelectPaneGroupChrSelect : Component
{
    [Field] StorySelectPanelChrSelect[] _panels = null!;
    StoryCharaSelectModelSprite _spriteModel = null!;
    Func<CharaModel, Task> _action = null!;
    int _classId;

    public void Init(StoryCharaSelectModelSprite spriteModel, Func<CharaModel, Task> action) => (_spriteModel, _action) = (spriteModel, action);

    public void ChangeClassPanelView(int classId)
    {
        // The same class again returns at once, so names and badges are not redrawn.
        if (classId == _classId) return;
        _classId = classId;
        // Two who share their stories have one panel.
        var charas = DomainModelManager.GetCharaModelCollectionGroupIdAndCharaIdMatchByClassId(classId);
        foreach (var (i, panel) in _panels.Index())
        {
            // Panels beyond the last hero get null and are hidden: with four heroes, the panel at
            // index 4 goes. Heroes beyond the last panel are not shown.
            var chara = charas.ElementAtOrDefault(i);
            panel.Object.SetActive(chara != null);
            if (chara != null) panel.Show(chara, _spriteModel.GetCharaSelectPanelSprite(chara.CharaId), _action);
        }
    }
}
