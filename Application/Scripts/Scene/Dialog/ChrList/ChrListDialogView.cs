/*
 * Draws a page of heroes into a row of cells, each with its own render texture. Initialize creates
 * the renderer and ties column to cell once; SetCharacterData then only swaps the skeleton in each
 * column. Initialize therefore has to run before the first page arrives.
 */
using Pelso.Scene.Dearness;
using static Pelso.Scene.Dialog.ChrList.ChrListDialogDefines;

namespace Pelso.Scene.Dialog.ChrList;

public sealed class ChrListDialogView : ViewBase
{
    [Field] ClassTabs _classTabs = null!;
    [Field] ChrListDialogCharacter[] _characters = null!;
    [Field] ChrListDialogButtonTypeArg[] _buttons = null!;
    [Field] ChrListDialogSlider _slider = null!;

    IRenderSpine _renderSpine = null!;

    public void Initialize()
    {
        _renderSpine = RenderSpineManager.CreateRenderSpine(Object.GetComponentInParent<Canvas>()!);
        // Ties the renderer's life to this object's token.
        Object.Token.Register(_renderSpine.DestroyRenderSpine);
        _renderSpine.Initialize(1);
        _renderSpine.AddRow(1);
        // The template needs CHARACTER_MAX_COL cells: fewer would fail here, and more would
        // address columns that were not added.
        for (var column = 0; column < CHARACTER_MAX_COL; column++)
        {
            _renderSpine.AddCol(0);
            _characters[column].SetTexture(_renderSpine.GetRenderTexture(0, column));
        }
    }

    public void SetActionButtonClick(Action<ButtonActionType, int> action)
    {
        _classTabs.SetBtnAction(classType => action(ButtonActionType.Class, (int)classType));
        foreach (var button in _buttons) button.ActionClick = action;
        foreach (var cell in _characters) cell.SetClickAction(action);
    }

    public void SetSliderAction(Action<bool> action) => _slider.ActionSlider = action;

    public void SetCharacterData(CClassType classType, List<ChrListDialogData> page, bool isClothes)
    {
        _classTabs.PlaySelectAnim(classType);
        foreach (var (column, cell) in _characters.Index())
        {
            // Null past the end of the page. With 3 heroes, column 3 hides its cell and gets a
            // null skeleton, so no figure of the previous page is kept.
            var data = page.ElementAtOrDefault(column);
            cell.Object.SetActive(data != null);
            _renderSpine.SetSkeletonDataAsset(0, column, data?.SkeletonDataAsset, isClothes ? GuideMotion.Idol : "01_Btlmtn_001_Idol");
            if (data != null) cell.SetData(data);
        }
    }
}
