/*
 * Gives the editor's button a colour set and a test on its argument, which together let the view
 * mark the current deck's tab.
 */
using OskorUI.ColorManagement;

namespace Pelso.CommonComponent.ResearchDeckEdit;

public class ResearchDeckEditButtonWithColorSet : ResearchDeckEditButton
{
    [Field] OskorColorSetController _colorSetController = null!;

    public bool IsSameArg(int arg) => Arg == arg;
    public void SetColorController(int index) => _colorSetController.applyingColorSetIndex = index;
}
