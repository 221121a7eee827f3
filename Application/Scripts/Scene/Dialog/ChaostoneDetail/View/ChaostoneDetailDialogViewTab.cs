/*
 * Switches between the three pages of the details and refuses taps on the current tab.
 */
namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class ChaostoneDetailDialogViewTab : TabPages
{
    /// <summary>
    /// The values serve as page indexes (ResearchInfo is 2), so their order must match the pages.
    /// </summary>
    public enum TabType { Chaoskill, ResearchPartSkill, ResearchInfo }

    public void ChangeTabType(TabType next) => Show((int)next);

    protected override bool TakesTap(int tab) => tab != Current;
}
