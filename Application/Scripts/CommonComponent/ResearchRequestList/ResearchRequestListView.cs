/*
 * Draws the rows and the detail of the selected request, and passes presses on to one shared
 * action. SetList reuses its rows, growing their number when needed. The detail compares the
 * request with the player's values last given to SetRequestParamData and uses the last correction,
 * so both should be set before SetRequestListData. Neither setter redraws the detail by itself.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;
using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.CommonComponent.ResearchRequestList;

/// <summary>The requests in a column, and beside them the selected one against the player's values.</summary>
public sealed class ResearchRequestListView : Component
{
    [Field] Animator _animator = null!;
    [Field] CanvasGroup _canvasGroup = null!;
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] Template _requestPanel = null!;
    [Field] SceneObject _detail = null!, _objectRibbon = null!;
    [Field] OskorImage _atlasOrder = null!, _imageIcon = null!, _imageSdIcon = null!;
    [Field] OskorText _textSortType = null!, _textRequestTitle = null!, _textRequestFlavor = null!, _textReward = null!, _textReserve = null!;
    [Field] OskorColorSetController _colorSetReserve = null!, _colorSetAccept = null!;
    [Field] ResearchRequestListConditionAttribute[] _conditionAttributes = null!;
    [Field] ResearchRequestListUserParamNum[] _userParamNums = null!;
    [Field] ResearchRequestListButton[] _buttons = null!;

    /// <summary>
    /// A row's place here equals the index it reports, so rows must not be reordered or removed.
    /// </summary>
    readonly List<ResearchRequestListPanel> _panels = [];
    Action<ButtonActionType, int> _action = null!;
    ResearchRequestListParamData _paramData = new();
    /// <summary>
    /// Stays at 0, which leaves the reward's gains unraised, until a deck's percentage is given.
    /// </summary>
    int _effectValueCorrection;

    public Animator Animator => _animator;

    public Task TaskPlay(string key, CancellationToken token) => _animator.Play(key, token);
    public void SwitchBlockRaycast(bool takesTaps) => _canvasGroup.BlocksRaycasts = takesTaps;
    public void ScrollViewPositionReset() => _scrollRect.NormalizedPosition = new(1, 1);
    public void SetOrderArrow(bool isAscending) => _atlasOrder.SetOrder(isAscending);
    public void SetSortTypeText(string text) => _textSortType.Value = text;

    /// <param name="percent">by which the deck raises the colours that a request brings</param>
    public void SetEffectValueCorrection(int percent) => _effectValueCorrection = percent;

    /// <summary>
    /// Throws if the layout has no button of the Accept type.
    /// </summary>
    public void SetTutorialReciveButtonOverride(Action<OskorButton> take) =>
        _buttons.First(static button => button.ActionType == ButtonActionType.Accept).SetButton(take);

    public void ButtonClickAction(Action<ButtonActionType, int> action)
    {
        _action = action;
        // These buttons belong to no row and report index 0; the model acts on the selected entry
        // for them.
        foreach (var button in _buttons) button.ActionButtonClick = type => action(type, 0);
    }

    public void SetList(List<ResearchRequestListData> entries)
    {
        // Rows are only ever added: after 8 entries, a list of 5 keeps 8 rows and hides the last
        // 3.
        while (_panels.Count < entries.Count)
        {
            var panel = _requestPanel.Create(_scrollRect.Content!).GetComponent<ResearchRequestListPanel>()!;
            // The lambda reads _action at each press, so rows already made follow a later
            // ButtonClickAction. The count is taken before the row is added, which makes it the
            // row's own index.
            panel.Initialize((type, index) => _action(type, index), _panels.Count);
            _panels.Add(panel);
        }
        foreach (var (index, panel) in _panels.Index())
        {
            panel.Object.SetActive(index < entries.Count);
            // Surplus rows are hidden but not refilled, as they have no entry to read.
            if (index < entries.Count) panel.Set(entries[index]);
        }
    }

    public void SetPanelReserveIcon(int index, ResearchRequestListData entry)
    {
        // Clears the mark on the other rows as well, so an index of -1, for an entry not in the
        // list, leaves no row marked.
        foreach (var (at, panel) in _panels.Index()) panel.SetReserveIcon(at == index && entry.IsReserve);
    }

    public void SetRequestParamData(ResearchRequestListParamData player)
    {
        (_paramData, _imageSdIcon.Sprite) = (player, player.Icon);
        foreach (var value in _userParamNums) value.Set(player.Get(value.AttributeType));
    }

    /// <summary>
    /// Null means nothing is selected: the detail is hidden and its old contents stay unseen until
    /// the next entry.
    /// </summary>
    public void SetRequestListData(ResearchRequestListData? entry)
    {
        _detail.SetActive(entry != null);
        if (entry is not { ResearchRequest: var request }) return;
        // An existing reservation comes first, so its button keeps the cancel look even when
        // reserving anew would not be possible.
        _colorSetReserve.applyingColorSetIndex = entry.IsReserve ? 1 : entry.IsEnableReserve ? 0 : 2;
        _colorSetAccept.applyingColorSetIndex = entry.IsEnableAccept ? 0 : 1;
        // Before a run there is nothing to reserve or accept, so both buttons disappear.
        _colorSetReserve.Object.SetActive(!entry.IsDisplayOnly);
        _colorSetAccept.Object.SetActive(!entry.IsDisplayOnly);
        _textReserve.Value = StringCategory.UIResearch.Text(entry.IsReserve ? "Btn_ReserveCancel" : "Btn_Reserve");
        // Each condition finds its own colour. With 300 asked and 250 held, it is marked as
        // lacking in a run, but not in a display-only entry.
        foreach (var condition in _conditionAttributes)
            condition.Set(entry.GetAttributeTargetValue(condition.AttributeType), _paramData.Get(condition.AttributeType), !entry.IsDisplayOnly);
        (_imageIcon.Sprite, _textRequestTitle.Value, _textRequestFlavor.Value) = (entry.RequestIcon, request.RequestName, request.FlavorText);
        _textReward.Value = RequestRewardLine.Of(request, _effectValueCorrection);
        _objectRibbon.SetActive(request.IsFeatureRequest);
    }
}
