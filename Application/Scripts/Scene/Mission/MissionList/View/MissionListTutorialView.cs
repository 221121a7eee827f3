namespace Pelso.Scene.Mission.MissionList;

/// <summary>Unseen buttons over the event tab and over its first row.</summary>
public sealed class MissionListTutorialView : ViewBase
{
    [Field] OskorButton _tab = null!, _pannel = null!;
    [Field] RectTransform _unMaskObjectTab = null!, _unMaskObjectPanel = null!;

    public OskorButton Tab => _tab;
    public OskorButton Panel => _pannel;
    public RectTransform UnMaskObjectTab => _unMaskObjectTab;
    public RectTransform UnMaskObjectPanel => _unMaskObjectPanel;

    /// <summary>Where the event tab stands depends on the tab with which the list has opened.</summary>
    public void Init(RectTransform eventTab)
    {
        Object.SetActive(true);
        _unMaskObjectTab.Position = eventTab.Position;
    }
}
