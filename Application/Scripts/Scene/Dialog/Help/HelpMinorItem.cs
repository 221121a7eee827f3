/*
 * Fills one question row with its title and answer, folded at first, or hides the row when there
 * is no question for it; TextOn unfolds the answer without a sound.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Dialog.Help;

/// <summary>A question with its answer.</summary>
public sealed class HelpMinorItem : HelpItem
{
    [Field] Text _text = null!;

    public void ViewUpdate(HelpMinorData? data)
    {
        Object.SetActive(data != null);
        if (data == null) return;
        SetTitle(data.MinorTitleKey);
        _text.Value = StringManager.GetString(data.MinorTextKey);
        SetOpen(false);
    }

    public void TextOn() => SetOpen(true);
}
