/*
 * A working card list with sort and filter buttons, built from markup instead of a game screen.
 * Open loads the two templates, creates the screen, restores the saved settings and connects the
 * buttons. From then on each closed dialog leads to Show, which saves the settings, computes Cards
 * anew and refills the list. The list's cells read Cards by index, so it has to be replaced before
 * the list is told its new count.
 */
using Pelso.Engine.Templates;
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Playtest.Samples;

/// <summary>The player's cards under a list's buttons, as a screen wires them.</summary>
sealed class SortedCardsSample : Sample, ITemplateSource
{
    /// <summary>
    /// Buttons serves twice: as the template name in the markup and, with folder and extension
    /// added, as the path to load.
    /// </summary>
    const string Key = "SortedCardsSample", Buttons = "UI/Common/Prefab/Dialog/SortFilter/SortFilterButton";
    const string Icon = Specimens.Prefabs + "Icon/Icon_Card01.prefab";

    const string Screen = $"""
        <template>
          <node at="fill">
            <use template="{Buttons}" at="top-right" pos="-30,-24" panelType="CardList"/>
            <node id="cards" at="fill" inset="24,0,24,108"><Image color="clear"/> <ScrollView/> <ListView cellSize="150,166" spacing="12,12" columns="8"/>
              <node id="viewport" at="fill"><Mask/> <node id="content" at="top-fill"/></node>
            </node>
          </node>
        </template>
        """;

    /// <summary>
    /// Owns both loaded templates and is disposed when the ground's token ends.
    /// </summary>
    readonly ResourceSet _resources = new();
    FilterSetting _filter = new();
    SortSetting _sort = new();
    ListView _list = null!;
    Template? _buttons;

    /// <summary>
    /// Replaced as a whole by Show; the cells look it up at each call and so never hold on to an
    /// old collection.
    /// </summary>
    public CardModelCollection Cards { get; private set; } = [];

    /// <summary>
    /// Ignores the name, as the markup uses a single template. Open must have loaded it before the
    /// markup is read, or null is returned.
    /// </summary>
    public Template? FindTemplate(string name) => _buttons;
    public object? FindAsset(Type type, string name) => null;

    public override async Task Open(Walk walk)
    {
        var ground = Backdrop.Create();
        // Registered before the first load, so that ending the sample halfway through loading
        // still frees what was loaded.
        ground.Token.Register(_resources.Dispose);
        // The icon is loaded ahead because the list creates its cells synchronously from it.
        await _resources.Load<Template>(Icon, ground.Token);
        _buttons = await _resources.Load<Template>($"Application/Resource/{Buttons}.prefab", ground.Token);
        var screen = TemplateReader.Read(Name, Screen, this).Create(ground.Transform);

        _list = screen.GetComponentInChildren<ListView>()!;
        // The first function makes a cell, the second fills it again for each index as cells are
        // reused.
        _list.Recycle(parent => _resources.Create<CardIcon01View>(Icon, parent), (icon, index) => icon.SetCardModel(Cards[index], ground.Token).Forget(Name));
        var button = screen.GetComponentInChildren<SortFilterButton>()!;
        (_filter, _sort) = SortFilterSettingSaveDataManager.Load(Key);
        // The button gets the restored settings before its handlers are attached and before the
        // first Show.
        button.SetButton(_filter, _sort, ground.Token);
        // Closing one dialog keeps the other's setting: here the current filter, below the current
        // sort.
        button.OnCloseSortDialog = sort => Show(_filter, sort);
        button.OnCloseFilterDialog = filter =>
        {
            Show(filter, _sort);
            // Asked only after filtering, since sorting cannot empty a list. Show has already run,
            // so the count is the new one.
            if (Cards.Count == 0) button.OpenFilterConditionMismatchDialog("NormalDialogText19", ground.Token).Forget(Name);
        };
        Show(_filter, _sort);
    }

    void Show(FilterSetting filter, SortSetting sort)
    {
        // The fields are assigned inside the call, so what is saved and what the handlers use next
        // stay the same.
        SortFilterSettingSaveDataManager.Save(Key, _filter = filter, _sort = sort);
        Cards = SortFilterDialogCommon.GetSortedAndFilteredCardList(filter, sort);
        _list.TotalCount = Cards.Count;
        // Setting the count alone does not suffice when it is unchanged but the order differs; the
        // refill binds the cells anew.
        _list.RefillCells();
    }
}
