/*
 * Shows the map with the hero on it, the details of the chosen district, the campaign balloons and
 * the request list that can cover it all. TaskSubInit makes one spine renderer, whose single
 * texture is shared by all district widgets. SetAreaDatas fills the widgets, and SetAreaSelect
 * then marks one and writes its details. ShowMap switches the map and the filming of the hero
 * together, so the two stay in step while the list comes and goes.
 */
using OskorUI.ColorManagement;
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.CommonComponent.ResearchRequestList;
using Pelso.Engine.Animation;
using Pelso.Engine.Rigs;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>The map, on whose chosen district the hero stands, and what there is to say of that district.</summary>
public sealed class ResearchDeck03View : ResearchDeckViewBase, IResearchDeckViewDisplaySelectType, IResearchRequestListView
{
    [Field] ResearchDeckMainAreaSelectAreaDetail _selectAreaDetail = null!;
    [Field] Text _textArea = null!, _textFlavor = null!, _textClassName = null!;
    [Field] FormatLabel _textReadEndPercent = null!, _textAreaBonus = null!, _textDisable = null!;
    [Field] OskorImage _imageBgAreaSelect = null!, _imageBonusEmotion1 = null!, _imageBonusEmotion2 = null!;
    [Field] OskorColorSetController _colorSet = null!;
    [Field] CampaignString _campaign = null!;
    [Field] ResearchRequestListView _researchRequestListView = null!;
    [Field] Animator _animatorBack = null!;
    [Field] SceneObject _map = null!;
    [Field] ResearchDeckMainAreaData[] _areaDatas = null!;
    [Field] ResearchDeckMainAreaSelectButton _back = null!, _requests = null!, _start = null!, _closeRequests = null!;

    /// <summary>
    /// Exists from TaskSubInit until the component is destroyed. SetSkeletonDataAsset and ShowMap
    /// use it unchecked, so they may be called only in between.
    /// </summary>
    IRenderSpine? _renderSpine;
    List<CampaignData> _campaigns = [];
    /// <summary>
    /// Index into _campaigns of the one whose balloons are out. SetAreaBalloon keeps it in range.
    /// </summary>
    int _shownCampaign;

    public DisplaySelectType DisplaySelectType => DisplaySelectType.AreaSelect;
    public ResearchRequestListView RequestListView => _researchRequestListView;

    public void SetButtonAction(Action<ButtonActtionTypeAreaSelect, int> action)
    {
        // The district widgets derive from this button class, so they can stand in one array with
        // the page's own four buttons.
        foreach (var button in (ResearchDeckMainAreaSelectButton[])[.. _areaDatas, _back, _requests, _start, _closeRequests])
            button.ActionSetButtonEvent = action;
        // The main card's icon isn't in that array; its tap is wired inside the detail.
        _selectAreaDetail.SetButtonAction(action);
    }

    public void SetSkeletonDataAsset(Rig? figure) => _renderSpine!.SetSkeletonDataAsset(0, 0, figure, "02_Resmtn_001_Idol");
    public void SetMainCardInfo(ResearchDeckEditCardModel card, Sprite? sprite) => _selectAreaDetail.SetMainCardInfo(card, sprite);

    public void SetAreaDatas(List<AreaModel> areas)
    {
        // A district missing from the list gives null, and its widget hides itself.
        foreach (var widget in _areaDatas) widget.SetAreaData(areas.Find(area => area.Area == widget.ResearchArea));
    }

    public void SetAreaSelect(ResearchDeckAreaData data)
    {
        var area = data.AreaModel;
        foreach (var widget in _areaDatas) widget.SetSelect(widget.ResearchArea == area.Area);
        (_textArea.Value, _textFlavor.Value, _textClassName.Value) = (data.AreaName, data.FlavorText, data.AffiliationClassName ?? "");
        // Written for open districts too, but seen only while the district is closed.
        _textDisable.Set(area.OpenRank);
        _textReadEndPercent.Set(data.ReadEndPercent);
        _textAreaBonus.Set(data.AreaBonusValue);
        _imageBgAreaSelect.Sprite = data.SelectedAreaSprite;
        _imageBonusEmotion1.SetImageEmotion(data.AreaBonusAttributeType1);
        _imageBonusEmotion2.SetImageEmotion(data.AreaBonusAttributeType2);
        _selectAreaDetail.SetCardInfoSyncro(data.SyncroNum);
        // Districts count from 1 and colour sets from 0, so district 2 takes set 1.
        _colorSet.applyingColorSetIndex = (int)area.Area - 1;
        // The two texts take turns: an open district shows its flavour text, a closed one the rank
        // that opens it, and then the start button is off as well.
        _textFlavor.Object.SetActive(area.IsOpen);
        _textDisable.Object.SetActive(!area.IsOpen);
        _start.SetEnable(area.IsOpen);
    }

    /// <summary>With two campaigns the balloons change places as the caption changes.</summary>
    public void SetCampaignText(List<CampaignData> campaigns)
    {
        // Stored first, because SetAreaBalloon reads the list, both below and whenever the caption
        // switches.
        _campaigns = campaigns;
        _campaign.SetText(campaigns.Select(static campaign => campaign.CampaingText));
        _campaign.SetActive(campaigns.Count > 0);
        // Passes an index that may be one past the end; SetAreaBalloon wraps it, so two campaigns
        // go 0, 1, 0.
        _campaign.ActionSwitchTrigger = () => SetAreaBalloon(_shownCampaign + 1);
        // An empty list must not get there: the remainder would be taken by zero.
        if (campaigns.Count > 0) SetAreaBalloon(0);
    }

    /// <summary>
    /// Ends where an Out of the request list ends for backdrop and map, but at once and without an
    /// animation.
    /// </summary>
    public void PutRequestsAway()
    {
        _animatorBack.Object.SetActive(false);
        ShowMap(true);
    }

    /// <summary>
    /// Slides the request list in or out together with its backdrop. Both the backdrop and the map
    /// are on while it moves, whichever way it goes; only afterwards is the one that is no longer
    /// needed switched off.
    /// </summary>
    public async Task TaskResearchRequestDisplay(bool isIn, CancellationToken token)
    {
        var key = isIn ? "In" : "Out";
        _animatorBack.Object.SetActive(true);
        // Going out, the map has to be back before the list uncovers it. Going in, it stays until
        // the list has covered it.
        ShowMap(true);
        await Task.WhenAll(_researchRequestListView.TaskPlay(key, token), _animatorBack.Play(key, token));
        _researchRequestListView.SwitchBlockRaycast(isIn);
        _animatorBack.Object.SetActive(isIn);
        ShowMap(!isIn);
    }

    protected override Task TaskSubInit(CancellationToken token)
    {
        _renderSpine = RenderSpineManager.CreateRenderSpine(Object.GetComponentInParent<Canvas>()!);
        _renderSpine.Initialize(0);
        _renderSpine.AddRow(1);
        _renderSpine.AddCol(0);
        // Every widget gets the same texture, so one rendered figure serves whichever district is
        // chosen.
        foreach (var widget in _areaDatas) widget.SetRendetTexture(_renderSpine.GetRenderTexture(0, 0));
        return Task.CompletedTask;
    }

    /// <summary>
    /// Stops the filming when the page is switched off. In this class only ShowMap starts it again.
    /// The null check covers a page that is disabled before its setup or after its renderer is
    /// gone.
    /// </summary>
    protected override void OnDisabled() => _renderSpine?.SetFilmed(0, 0, false);
    protected override void OnDestroyed() => DestroySpine();

    /// <summary>
    /// Clearing the field makes a second call, or an OnDisabled that comes later, do nothing.
    /// </summary>
    void DestroySpine()
    {
        _renderSpine?.DestroyRenderSpine();
        _renderSpine = null;
    }

    /// <summary>Nothing of it is drawn while the requests cover it.</summary>
    void ShowMap(bool isShown)
    {
        _map.SetActive(isShown);
        _renderSpine!.SetFilmed(0, 0, isShown);
    }

    /// <summary>
    /// Shows the balloons of one campaign, given by a turn that may run past the end of the list:
    /// with two campaigns, turn 2 is campaign 0 again. The list must not be empty.
    /// </summary>
    void SetAreaBalloon(int turn)
    {
        var campaign = _campaigns[_shownCampaign = turn % _campaigns.Count];
        // The && binds first: a district gets a balloon if the campaign names it, or if the mask
        // is 0 and there is another campaign to take turns with. With a mask of 0 and no second
        // campaign, Names alone decides.
        foreach (var widget in _areaDatas) widget.PlayBalloon(campaign.Names(widget.ResearchArea) || campaign.AreaMask == 0 && _campaigns.Count > 1);
    }
}
