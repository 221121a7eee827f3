/*
 * Shows a team's name and whether its tab is chosen. ResearchDeck01View compares ClassIndex, taken
 * from the button's argument, with the chosen team and poses each tab accordingly.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchDeck;

/// <summary>A team's tab; its argument is the team.</summary>
public sealed class ResearchDeckMainCharaSelectClassPanel : ResearchDeckMainCharaSelectButton
{
    [Field] Animator _btnAnimator = null!;
    [Field] Text _textName = null!;

    public CClassType ClassIndex => (CClassType)Arg;

    public void SetName(string name) => _textName.Value = name;
    public void SetSelected(bool isSelected) => _btnAnimator.Pose(isSelected ? "Selected" : "UnSelected");
}
