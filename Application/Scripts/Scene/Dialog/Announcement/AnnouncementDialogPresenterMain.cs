/*
 * Fills the notice board, opens announcement pages and records what has been read. Prepare makes
 * the banners and panels and fills the first tab; StartDialog then opens the requested page and
 * starts to follow the scrolling. The panels are reused by all tabs, with _shown holding the
 * current tab's models in panel order. Closing runs through the shared dialog state, by way of
 * Cancel or DoCloseDialog.
 */
namespace Pelso.Scene.Dialog.Announcement;

using static AnnouncementDeginitions;

public sealed class AnnouncementDialogPresenterMain(Roles roles, AnnouncementDialog.DialogArgs args) : PresenterBase(roles)
{
    /// <summary>So many rows lie above the point at which scrolling marks one read.</summary>
    const int RowsReadAtOnce = 3;

    readonly AnnouncementDialogModelDialogState _modelState = roles.Model<AnnouncementDialogModelDialogState>();
    readonly AnnouncementDialogModelPrefab _modelPrefab = roles.Model<AnnouncementDialogModelPrefab>();
    readonly AnnouncementDialogModelCollection _modelCollection = roles.Model<AnnouncementDialogModelCollection>();
    readonly AnnouncementDialogModelSaveData _modelSaveData = roles.Model<AnnouncementDialogModelSaveData>();
    readonly AnnouncementDialogModelSprite _modelSprite = roles.Model<AnnouncementDialogModelSprite>();
    readonly AnnouncementDialogViewMain _viewMain = roles.View<AnnouncementDialogViewMain>();
    readonly List<AnnouncementDialogViewPanel> _panelList = [];
    /// <summary>
    /// Replaced at each change of tab; the panel at place i shows the model at place i.
    /// </summary>
    List<AnnouncementModel> _shown = [];

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Watch(_viewMain.OnClickButtonClose, _ => _modelState.Cancel());
        SetTabButton();
        SetBannerViewPanel();
        // The scroll view takes stock of its rows once, so all that any tab can need are made now.
        foreach (var index in Enumerable.Range(0, _modelCollection.AnnouncementModelAllList.Count))
        {
            _panelList.Add(_modelPrefab.CreatePanel(_viewMain.LinkObjPanel));
            // The model is looked up at the click, not at the binding, so a panel opens the right
            // page after a change of tab.
            Bind(_panelList[index].OnClickPannel, () => OpenPage(_shown[index]), DialogButtonSEType.None);
        }
        SetScrollViewPanel(args.TabType);
        return Task.CompletedTask;
    }

    public void StartDialog()
    {
        OpenAnnouncementDefault();
        Watch(_viewMain.OnRowCentered, index =>
        {
            // An index outside the current tab, below zero or past its end, gives null and marks
            // nothing.
            if (_shown.ElementAtOrDefault(index) is { } model) _modelSaveData.ReadAnnounce(model.AnnouncementId);
        });
    }

    void OpenAnnouncementDefault()
    {
        // An id that matches no announcement, as the default -1 is meant to be, opens no page.
        if (_modelCollection.AnnouncementModelAllList.Find(model => model.AnnouncementId == args.OpenAnnouncementId) is { } wanted)
            OpenPage(wanted).Forget("announcement");
    }

    /// <summary>
    /// The sound belongs to the press, so the first filling in Prepare stays silent.
    /// </summary>
    void SetTabButton() => Watch(_viewMain.OnClickTab, tab =>
    {
        SoundManager.PlaySeTabClick();
        SetScrollViewPanel(tab);
    });

    void SetBannerViewPanel()
    {
        foreach (var model in _modelCollection.BannerModelAllList)
        {
            var banner = _modelPrefab.CreateBanner(_viewMain.LinkObjBanner);
            banner.ImageBanner.ChangeSpriteNotUsingAtlas(_modelSprite.GetSprite(model), false);
            // With |= a transition that returns false cannot undo an earlier request to close.
            Bind(banner.OnClickBanner, () => _modelState.DoCloseDialog |= Banner.BannerCommon.Transition(model.AnnouncementBannerTransitionURL));
        }
        _viewMain.SetActiveTextNoBanner(_modelCollection.BannerModelAllList.Count == 0);
    }

    void SetScrollViewPanel(AnnouncementTabType tab)
    {
        _shown = _modelCollection.AnnouncementModelDic[tab];
        foreach (var (index, panel) in _panelList.Index())
        {
            // With 10 panels and 4 announcements, panels 0 to 3 are filled and 4 to 9 hidden.
            panel.Object.SetActive(index < _shown.Count);
            if (index >= _shown.Count) continue;
            panel.SetModel(_shown[index]);
            panel.SetActiveNew(!_modelSaveData.IsReaded(_shown[index].AnnouncementId));
        }
        _viewMain.SetActiveTextNoAnnouncement(_shown.Count == 0);
        _viewMain.SelectTab(tab);
        // Must follow the loop above: the top three rows are marked read after their new marks are
        // set, so they still show as new this time. A shorter tab marks as many as it has.
        foreach (var model in _shown.Take(RowsReadAtOnce)) _modelSaveData.ReadAnnounce(model.AnnouncementId);
    }

    async Task OpenPage(AnnouncementModel model)
    {
        // The dialog closes only if the page came back with a move to make. NextAction is assigned
        // before DoCloseDialog, so it is in place when the close is requested.
        if ((await Banner.BannerCommon.OpenWebView(model.WebViewURL, Token)).NextAction is { } next)
            (_modelState.NextAction, _modelState.DoCloseDialog) = (next, true);
    }
}
