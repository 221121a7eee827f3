/*
 * Fills the help window: category buttons choose which topics the list shows. SetUp loads the
 * data, makes enough rows for the largest category, wires the buttons, shows the first category
 * and then unfolds the requested topic. A later tap goes through SetViewMajorType to Show, which
 * refills the same rows instead of making new ones. The colour set of each button also records
 * which category is chosen.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Templates;
using Pelso.ServerData;

namespace Pelso.Scene.Dialog.Help;

public sealed class HelpViewMain : ViewBase
{
    [Field] HelpLeftBtnData[] _leftButtons = [];
    [Field] Template _mediumItemBase = null!;
    [Field] OskorScrollRect _list = null!;

    readonly List<HelpMediumItem> _mediumItemList = [];
    HelpItemAsset _helpItemAsset = new();

    /// <summary>Rows are made for the longest category, and filled anew for each.</summary>
    public async Task SetUp(HelpDialog.DialogArgs args, CancellationToken cancellationToken)
    {
        // If the load gives null, the asset made with the field stays, so the code below still has
        // an object to read.
        _helpItemAsset = await ResourceManager.Load<HelpItemAsset>(HelpItemAsset.AssetPath, cancellationToken, cancellationToken) ?? _helpItemAsset;
        var topics = _helpItemAsset.HelpMajorDatas.SelectMany(static major => major.MediumDatas).ToArray();
        // Topics with 2, 5 and 3 questions give 5. DefaultIfEmpty supplies a 0 when there are no
        // topics, as Max would throw on an empty sequence of numbers.
        var questions = topics.Select(static topic => topic.MinorDatas.Count).DefaultIfEmpty().Max();
        // Categories of 4 and 7 topics make 7 rows; shorter ones hide the surplus in Show.
        for (var i = _helpItemAsset.HelpMajorDatas.Select(static major => major.MediumDatas.Count).DefaultIfEmpty().Max(); i > 0; i--)
        {
            var item = _mediumItemBase.Create(_list.Content).GetComponent<HelpMediumItem>()!;
            item.SetUp(questions);
            _mediumItemList.Add(item);
        }
        foreach (var button in _leftButtons) button.Init(SetViewMajorType);
        // Has to come before ItemOpen, because filling a row folds it. It also makes no tab sound,
        // unlike SetViewMajorType.
        Show(args.OpenMajorType);
        // Topic 1 is row 0; an index of 0 looks up -1, finds nothing and leaves all topics folded.
        if (_mediumItemList.ElementAtOrDefault(args.OpenMediumIndex - 1) is { } open) open.ItemOpen(args.OpenMinorIndex);
    }

    void SetViewMajorType(HelpMajorType majorType)
    {
        SoundManager.PlaySeTabClick();
        Show(majorType);
    }

    void Show(HelpMajorType majorType)
    {
        foreach (var button in _leftButtons)
        {
            if (button.MajorType == majorType) button.ColorSetOn();
            else button.ColorSetOff();
        }
        // A category missing from the data gives an empty list, which hides every row.
        var topics = _helpItemAsset.HelpMajorDatas.Find(major => major.MajorType == majorType)?.MediumDatas ?? [];
        for (var i = 0; i < _mediumItemList.Count; i++) _mediumItemList[i].ViewUpdate(topics.ElementAtOrDefault(i));
        // The rows are shared by all categories, so the scroll offset of the previous one would
        // otherwise remain.
        _list.Content!.AnchoredPosition = default;
    }
}

/// <summary>One category.</summary>
public sealed class HelpLeftBtnData : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] Text _text = null!;
    [Field] HelpMajorType _majorType;

    public HelpMajorType MajorType => _majorType;

    public void Init(Action<HelpMajorType> choose)
    {
        // The text key is made from the enum's number: a category of value 2 reads
        // "HelpPrimaryType2".
        _text.Value = StringCategory.HelpPrimaryType.Text($"HelpPrimaryType{(int)_majorType}");
        _button.Clicked += () =>
        {
            // Index 0 means this category is already shown, so a second tap on it neither plays a
            // sound nor folds the open rows.
            if (_colorSetController.applyingColorSetIndex != 0) choose(_majorType);
        };
    }

    /// <summary>
    /// The index is state as well as colour: the click handler in Init compares it with 0, so the
    /// numbers here and there must change together.
    /// </summary>
    public void ColorSetOn() => _colorSetController.applyingColorSetIndex = 0;
    public void ColorSetOff() => _colorSetController.applyingColorSetIndex = 1;
}
