/*
 * Switches a filter canvas on and off, sets its sorting order and fits its unmask shapes to given
 * rectangles. Item and skill shapes hang under separate roots, so one can be shown without the
 * other.
 */
namespace Pelso.SystemManager;

public sealed class DialogBG : Component, IDialogBg
{
    [Field] Canvas _filterCanvas = null!;
    [Field] SceneObject _unmastItemRoot = null!;
    [Field] Unmask _unmaskItemImage = null!;
    [Field] Unmask _unmaskItemNum = null!;
    [Field] SceneObject _unmastSkillRoot = null!;
    [Field] Unmask _unmaskSkillImage = null!;

    public void SetActive(bool isActive) => Object.SetActive(isActive);
    public void SetOrderInLayer(int sortingOrder) => _filterCanvas.SortingOrder = sortingOrder;

    public void EnableUnmaskItem(RectTransform itemImage, RectTransform itemNum)
    {
        // The targets are set before the root is shown, so the shapes do not appear at the last
        // item's place.
        _unmaskItemImage.FitTarget = itemImage;
        _unmaskItemNum.FitTarget = itemNum;
        _unmastItemRoot.SetActive(true);
    }

    public void DisableUnmaskItem() => _unmastItemRoot.SetActive(false);

    public void EnableUnmaskSkill(RectTransform skillPanelTransform)
    {
        _unmaskSkillImage.FitTarget = skillPanelTransform;
        _unmastSkillRoot.SetActive(true);
    }

    public void DisableSkillItem() => _unmastSkillRoot.SetActive(false);
}
