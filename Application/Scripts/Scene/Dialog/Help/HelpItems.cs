/*
 * Builds the two nested levels of the help list, topic rows holding question rows, both folding
 * through a shared toggle base. HelpMediumItem.SetUp makes the question rows, and ViewUpdate
 * refills those same rows for each topic it is given, hiding the ones without data and folding the
 * rest. ItemOpen unfolds a topic and one question, so it has to come after ViewUpdate, which would
 * fold them again.
 */
using Pelso.Engine.Templates;
using Pelso.ServerData;

namespace Pelso.Scene.Dialog.Help;

/// <summary>A row that opens and closes what lies below it.</summary>
public abstract class HelpItem : Component
{
    [Field] Text _titleTitle = null!;
    [Field] OskorToggle _toggle = null!;
    [Field] SceneObject _below = null!;

    protected override void OnCreated() => _toggle.ValueChanged += ToggleAct;

    void ToggleAct(bool isOn)
    {
        SoundManager.PlaySeTap();
        _below.SetActive(isOn);
    }

    protected void SetTitle(long stringId) => _titleTitle.Value = StringManager.GetString(stringId);

    /// <summary>Without a sound.</summary>
    protected void SetOpen(bool isOpen)
    {
        // The silent setter skips ToggleAct, which is why the next step has to switch the part
        // below itself.
        _toggle.SetIsOnWithoutNotify(isOpen);
        _below.SetActive(isOpen);
    }
}

/// <summary>A topic with its questions.</summary>
public sealed class HelpMediumItem : HelpItem
{
    [Field] Template _minorItemBase = null!;
    [Field] Transform _questions = null!;

    readonly List<HelpMinorItem> _minorItemList = [];

    /// <summary>
    /// Each call adds to the rows already there, so one call per topic row is enough.
    /// </summary>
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
        // Runs over the rows, not the data: with 5 rows and 3 questions, places 3 and 4 get null
        // and hide themselves. Questions beyond the last row would not be seen.
        for (var i = 0; i < _minorItemList.Count; i++) _minorItemList[i].ViewUpdate(data.MinorDatas.ElementAtOrDefault(i));
    }

    public void ItemOpen(int openMinorIndex)
    {
        SetOpen(true);
        // The index counts from 1. For 0 the lookup is at -1, which gives null, so the topic opens
        // with its questions still folded.
        _minorItemList.ElementAtOrDefault(openMinorIndex - 1)?.TextOn();
    }
}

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
