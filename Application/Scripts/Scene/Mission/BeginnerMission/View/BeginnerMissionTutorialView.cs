/*
 * Gives the guide its targets, and shows or hides the copied mission row that holds the button to
 * press.
 */
namespace Pelso.Scene.Mission.BeginnerMission;

/// <summary>What the guide points at.</summary>
public sealed class BeginnerMissionTutorialView : ViewBase
{
    [Field] RectTransform _panelObj = null!, _btnHelp = null!;
    [Field] BeginnerMissionTutorialItemView _itemView = null!;

    public RectTransform Panel => _panelObj;
    public RectTransform Help => _btnHelp;
    public OskorButton Button => _itemView.Button;

    public Task Init(IMissionInfo mission, CancellationToken token)
    {
        Object.SetActive(true);
        // The view itself is active, but the row stays hidden until the guide calls PanelOn.
        PanelOff();
        return _itemView.Init(mission, token);
    }

    public void PanelOn() => _itemView.Object.SetActive(true);
    public void PanelOff() => _itemView.Object.SetActive(false);
}
