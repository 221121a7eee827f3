/*
 * Draws one entry as a row and reports presses with the row's number. Initialize fixes that number
 * once, and Set may then be called again for whichever entry the row is to show. Nothing of the
 * entry is kept, so a later change to it appears only after another Set or SetReserveIcon.
 */
using OskorUI.ColorManagement;
using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.CommonComponent.ResearchRequestList;

/// <summary>One row of the request list.</summary>
public sealed class ResearchRequestListPanel : Component
{
    [Field] ResearchRequestListButton _button = null!;
    [Field] OskorText _textTitle = null!, _textAcceptNum = null!, _textPercent = null!;
    [Field] OskorImage _imageAreaLogo = null!, _imageIcon = null!, _atlasDifficulty = null!;
    [Field] OskorColorSetController _colorSetSelected = null!;
    [Field] SceneObject _objectMainChrPanel = null!, _objectRibbon = null!, _objectReserved = null!;

    /// <summary>
    /// The number is the row's position, which the model uses to find the entry in its shown list.
    /// </summary>
    public void Initialize(Action<ButtonActionType, int> action, int index) => _button.ActionButtonClick = type => action(type, index);
    public void SetReserveIcon(bool isShown) => _objectReserved.SetActive(isShown);

    public void Set(ResearchRequestListData entry)
    {
        var request = entry.ResearchRequest;
        (_textTitle.Value, _imageAreaLogo.Sprite, _imageIcon.Sprite) = (request.RequestName, entry.AreaLogo, entry.RequestIcon);
        // A display-only entry has a chance of 0 that means nothing, so a dash stands in its
        // place.
        _textPercent.Value = entry.IsDisplayOnly ? "-" : StringCategory.UIResearch.Text("SuccessPercentage", entry.Probability);
        _textAcceptNum.Value = entry.IsDisplayOnly ? $"{request.OrderCountMax}"
            : StringCategory.UIResearch.Text("Num_RequestAccept", request.OrderCount, request.OrderCountMax);
        // The number is padded to two digits: difficulty 3 ends in "03".
        _atlasDifficulty.ChangeSprite($"ResearchRequest_Difficulty{(int)request.Difficulty:D2}");
        // The character panel and the area logo exclude each other; just one is active for any
        // request type.
        _objectMainChrPanel.SetActive(request.RequestType == ResearchRequestType.Card);
        _imageAreaLogo.Object.SetActive(request.RequestType != ResearchRequestType.Card);
        // Selection outranks the disabled colour, so a selected disabled row looks selected.
        _colorSetSelected.applyingColorSetIndex = entry.IsSelected ? 2 : entry.IsDisabled ? 1 : 0;
        _objectRibbon.SetActive(request.IsFeatureRequest);
        SetReserveIcon(entry.IsReserve);
    }
}
