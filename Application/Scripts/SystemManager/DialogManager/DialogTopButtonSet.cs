/*
 * Keeps a dialog's tabs exclusive: a click on one selects its place and unselects the rest,
 * skipping places without a tab.
 */
namespace Pelso.SystemManager;

public class DialogTopButtonSet : DialogButtonSetBase<DialogTopButton>, IDialogTopButtonSet
{
    public IDialogTopButton? TopButton1 => All[0];
    public IDialogTopButton? TopButton2 => All[1];
    public IDialogTopButton? TopButton3 => All[2];

    protected override void OnCreated()
    {
        var all = All;
        for (var i = 0; i < all.Length; i++)
        {
            // Each handler needs a copy of its own, since i has moved on by the time of a click.
            var index = i;
            all[i]?.OnClickButton.Subscribe(_ => SetSelectedIndex(index));
        }
    }

    public void SetSelectedIndex(int index)
    {
        var all = All;
        for (var i = 0; i < all.Length; i++) all[i]?.SetSelected(i == index);
    }
}
