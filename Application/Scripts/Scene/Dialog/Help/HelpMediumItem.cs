/*
 * Shows one topic and reuses a fixed set of question rows for it: SetUp makes them, ViewUpdate
 * fills or hides them, and ItemOpen unfolds the topic after it has been filled.
 */
using Pelso.Engine.Templates;
using Pelso.ServerData;

namespace Pelso.Scene.Dialog.Help;

/// <summary>A topic with its questions.</summary>
public sealed class HelpMediumItem : HelpItem
{
    [Field] Template _minorItemBase = null!;
    [Field] Transform _questions = null!;

    readonly List<HelpMinorItem> _minorItemList = [];

    public void SetUp(int questions)
    {
        for (var i = 0; i < questions; i++) _minorItemList.Add(_minorItemBase.Create(_questions).GetComponent<HelpMinorItem>()!);
    }

    /// <summary>A row without a topic is not seen.</summary>
    public void ViewUpdate(HelpMediumData? data)
    {
        Object.SetActive(data != null);
        if (data == null) return;
        SetTitle(data.MediumTitleKey);
        SetOpen(false);
        // Every row is visited, so those left over from a longer topic receive null and disappear.
        for (var i = 0; i < _minorItemList.Count; i++) _minorItemList[i].ViewUpdate(data.MinorDatas.ElementAtOrDefault(i));
    }

    public void ItemOpen(int openMinorIndex)
    {
        SetOpen(true);
        // Question 2 is at place 1; 0 or a number past the last row finds nothing and opens only
        // the topic.
        _minorItemList.ElementAtOrDefault(openMinorIndex - 1)?.TextOn();
    }
}
