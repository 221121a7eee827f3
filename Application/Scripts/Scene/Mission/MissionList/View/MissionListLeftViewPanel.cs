/*
 * Shows one tab of the strip and keeps what identifies it. MissionListLeftView creates the tabs,
 * calls Init once on each, listens to the button and then switches the selected look with
 * SetActive.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.Mission.MissionCommon;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>One tab: its name, or the banner of its period.</summary>
public sealed class MissionListLeftViewPanel : Component
{
    [Field] OskorButton _button = null!;
    [Field] Text _caption = null!;
    [Field] OskorImage _banner = null!;
    [Field] SceneObject _badge = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    /// <summary>
    /// The kind decides between caption and banner.
    /// </summary>
    public MissionTabType MissionCategory { get; private set; }

    /// <summary>The place in the strip, from 1.</summary>
    public int Index { get; private set; }

    /// <summary>0 for a tab that is no period's.</summary>
    public long PeriodId { get; private set; }

    public SceneObject Badge => _badge;
    public Observable<Unit> OnClickButton => _button.OnClickAsObservable();

    public void Init(MissionTabType missionCategory, int index, long periodId, Sprite? banner)
    {
        (MissionCategory, Index, PeriodId) = (missionCategory, index, periodId);
        // Daily looks up the key Tab_Daily, while a Banner tab gets no caption because its picture
        // takes that place.
        _caption.Value = missionCategory == MissionTabType.Banner ? "" : StringCategory.UIMission.Text($"Tab_{missionCategory}");
        SetSprite(banner);
        // Tabs start unselected; MissionListLeftView.SetTab lights the chosen one.
        SetActive(false);
    }

    /// <summary>
    /// Changes the colours alone: set 0 is the selected look, set 1 the other. The tab stays
    /// visible either way.
    /// </summary>
    public void SetActive(bool isSelected) => _colorSetController.applyingColorSetIndex = isSelected ? 0 : 1;

    void SetSprite(Sprite? sprite)
    {
        _banner.Sprite = sprite;
        // Without a sprite the image object is hidden.
        _banner.Object.SetActive(sprite != null);
    }
}
