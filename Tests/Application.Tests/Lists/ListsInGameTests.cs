/*
 * Checks list settings, filter toggles, banner links and announcement pages inside a running game.
 * Each test has its own PlayedGame, which Dispose ends. Tests without anything to await go through
 * the local Play, which wraps them as a finished task.
 */
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;
using Pelso.Scene.Banner;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.Dialog.SortFilterWithTab;
using static Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines;
using SortType = Pelso.Scene.Dialog.SortFilter.SortType;

namespace Pelso.Application.Tests.Lists;

public sealed class ListsInGameTests : IDisposable
{
    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_choice_is_saved_as_texts_within_a_text_and_what_cannot_be_read_gives_the_defaults() => Play(static () =>
    {
        SortFilterSettingSaveDataManager.Save("list", null, new() { SortOrder = SortOrder.Descending });
        // Each setting is turned into JSON and stored as a string inside the outer JSON, hence the
        // escaped quotes. A null filter becomes an empty text.
        Assert.Equal("""{"_filterSetting":"","_sortSetting":"{\"SelectedSortType\":-1,\"SortOrder\":1}"}""", LocalSaveManager.GetString("list", null));
        Assert.StartsWith("""{"SortFilterCardTypes":[3,0],"SortFilterChaoskillTypes":[],""",
            new FilterSetting { SortFilterCardTypes = [SortFilterCardType.Green, SortFilterCardType.Red] }.CreateSaveData());

        // The last text is readable outside but holds a null list inside; it too must give the
        // defaults instead of failing later.
        foreach (var broken in (string[])["", "null", "{}", "[1", """{"_filterSetting":"{\"SortFilterRarities\":null}","_sortSetting":""}"""])
        {
            LocalSaveManager.SetString("list", broken);
            var (filter, sort) = SortFilterSettingSaveDataManager.Load("list");
            Assert.Equal((false, SortType.None), (filter.IsSetFilter(), sort.SelectedSortType));
        }
    });

    [Fact]
    public void A_toggle_means_the_same_in_both_dialogs() => _game.Play(static async _ =>
    {
        using var resources = new ResourceSet();
        await Same<SortFilterSupportEffectType, FilterSupportSkill>(SortFilterDialogModelPrefab.SupportEffectPrefab);
        await Same<CCardRarity, CCardRarity>(SortFilterDialogModelPrefab.RarityPrefab);
        await Same<CChara, CChara>(SortFilterDialogModelPrefab.CharacterPrefab);
        await Same<SortFilterCardType, CAttributeType>(SortFilterDialogModelPrefab.CardTypePrefab);

        // Switches on all toggles of a panel and compares the names of its checked values with
        // those the toggles stand for in the tabbed dialog. Names are compared because the two
        // enums may number them differently.
        async Task Same<TPlain, TTabbed>(string path) where TPlain : struct, Enum where TTabbed : struct, Enum
        {
            await resources.Load<Template>(path, default);
            var panel = resources.Create(path).GetComponent<FilterPanelBase<TPlain>>()!;
            panel.SetPanel(new());
            var toggles = panel.Object.GetComponentsInChildren<SortFilterWithTabDialogToggle>().ToList();
            toggles.ForEach(static toggle => toggle.GetComponent<Toggle>()!.IsOn = true);

            // Without the count, a toggle missing from the template would go unnoticed, as both
            // lists would lack it.
            Assert.Equal(Enum.GetValues<TPlain>().Length, toggles.Count);
            Assert.Equal(panel.CheckedList.Select(Enum.GetName), toggles.Select(static toggle => Enum.GetName(typeof(TTabbed), toggle.GetToggleValueType())));
        }
    });

    /// <summary>
    /// GashaTop is readable only with a GashaId, in either order; 99999999999 is too large for a
    /// 32-bit number. A blank link asks for nothing and counts as readable.
    /// </summary>
    [Fact]
    public void A_link_that_cannot_be_read_leaves_one_line_and_one_that_asks_for_nothing_none() => Play(() =>
    {
        (string Link, bool IsReadable)[] links =
        [
            ("pelso", false), ("pelso://Scene", false), ("pelso://Scene?Scene", false), ("pelso://Scene?Scene=GashaTop", false),
            ("pelso://Announcement?AnnouncementId=99999999999", false), ("pelso://Browser?Url=pages/news", false), ("pelso://Browser?URL=http://[", false),
            (" ", true), ("pelso://scene?Scene=ExchangeList", true), ("pelso://Scene?GashaId=5&Scene=GashaTop", true),
            ("pelso://Scene?Scene=EventTop&EventId=999", true),
        ];
        var lines = 0;
        void Count(LogLevel level, string line) => lines++;
        Log.Written += Count;
        // ToList runs the transitions now, while Count is attached; a lazy query would run after
        // it was removed.
        var results = links.Select(static link => (link.Link, BannerCommon.Transition(link.Link))).ToList();
        Log.Written -= Count;

        Assert.Equal(links, results);
        // Seven unreadable links must give seven lines, and none of the eleven may start a move.
        Assert.Equal((links.Count(static link => !link.IsReadable), false), (lines, SceneManager.IsMoving));
        Assert.Empty(_game.Browsed);
        // The first EventId wins and its leading space is ignored, giving 12; text that is no
        // number, a missing query and null give -1.
        Assert.Equal([12, -1, -1, -1],
            ((string?[])["12345678Any?EventId= 12&EventId=3", "pelso://Scene?EventId=x1", "pelso", null]).Select(BannerCommon.GetEventId));
    });

    [Fact]
    public void Every_announcement_has_a_page_of_its_own_title() => _game.Play(static async _ =>
    {
        using var client = new HttpClient();
        foreach (var notice in DomainModelManager.AllAnnouncementModelCollection)
            Assert.Contains($"<h1>{notice.AnnouncementTitle}</h1>", await Work.Track(client.GetStringAsync(notice.WebViewURL)));
    });

    void Play(Action test) => _game.Play(_ =>
    {
        test();
        return Task.CompletedTask;
    });
}
