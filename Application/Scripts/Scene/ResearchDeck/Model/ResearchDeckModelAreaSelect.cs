/*
 * Takes the deck that ResearchDeckInfo carries, lets the player pick a district and asks the
 * server to begin the run. Connect, Prepare and Initialize must have run, in that order, before
 * Display, which loads the main card's pictures and shows the page. After that, taps arrive
 * through ButtonAcion, and those that need a dialog, a slide or a request go on as tasks under
 * ButtonFlow. The step ends through Finish, on back or after the server's answer, and Close reads
 * APIResult to tell the two apart.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.CommonComponent.ResearchRequestList;
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.ResearchDeckCheck;
using Pelso.Scene.Dialog.SortFilterWithTab;
using Pelso.Scene.Dialog.SortFilterWithTab.ResearchRequestList;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>The last step: the district is chosen, its requests can be read, and the run is begun.</summary>
public class ResearchDeckModelAreaSelect() : ResearchDeckModelStep(DisplaySelectType.AreaSelect), IResearchRequestListModel
{
    const int HelpGroup = 9, MapVoice = 18, StartVoice = 19;

    readonly ResearchRequestListModel _requestListModel = new(isResearchDeck: true);
    readonly SortFilterWithTabDialogArgs _sortFilterDialogArgs = new() { ActiveType = SortFilterWithTabDialogDefines.ActiveType.Sort };
    ResearchDeck03View _view = null!;
    /// <summary>
    /// Set by Remember, first from Initialize; the request list and the start both read it, so
    /// neither may run earlier.
    /// </summary>
    ResearchDeckAreaData _selectedAreaData = null!;

    /// <summary>The requests lie over the map.</summary>
    bool _isActionLock;

    public List<ResearchDeckAreaData> AreaDatas { get; private set; } = [];

    /// <summary>Once the server has begun the run.</summary>
    public APIResearchStart.Result? APIResult { get; private set; }

    ResearchRequestListModel IResearchRequestListModel.List => _requestListModel;
    /// <summary>
    /// Filled in by the deck step before it finishes, hence no null check here.
    /// </summary>
    CardModel MainCard => ResearchDeckInfo.MainCard!;

    public void Connect(ResearchDeck03View view)
    {
        _view = view;
        view.SetButtonAction(ButtonAcion);
        IResearchRequestListModel.Connect(this, view);
        // The lambda looks up the selected district when it is called, so the list's logo follows
        // a later change of district without being connected again.
        _requestListModel.FuncGetArea03Sprite = () => ResourceHandler.GetArea03Logo(_selectedAreaData.AreaModel);
        _requestListModel.FuncGetRequestIconSprite = ResourceHandler.GetRequestReward;
        _requestListModel.FuncTaskOpenSortFilterDialog = TaskOpenSortFilterDialog;
        _sortFilterDialogArgs.FuncGetFilterResult = _requestListModel.GetFilterCount;
    }

    /// <summary>
    /// Names the pictures of every district but the central one, which is not on offer. The load
    /// comes later, so the sprites in AreaDatas are looked up on demand and not stored here.
    /// </summary>
    public override void Prepare()
    {
        AreaDatas =
        [
            .. DomainModelManager.GetAllAreaModelCollection().Where(static area => area.Area != CResearchArea.Central_Area)
                .Select(area => new ResearchDeckAreaData(area, ResourceHandler)),
        ];
        foreach (var area in AreaDatas.Select(static data => data.AreaModel))
        {
            ResourceHandler.CreateSelectedArea(area);
            ResourceHandler.CreateAreaLogo(area);
            ResourceHandler.CreateArea03Logo(area);
            ResourceHandler.CreateRequestReward(area.ResearchRequestModelCollection);
        }
    }

    public override void Initialize()
    {
        _view.SetAreaDatas(AreaDatas.ConvertAll(static area => area.AreaModel));
        _view.SetCampaignText(CampaignData.Current());
        // The saved number may be missing or name a district that is not on offer; Remember then
        // settles on the default and saves that instead.
        Remember((CResearchArea)LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearckDeckSelectedArea, (int)AREA_TYPE_DEFAULT));
    }

    public override async Task Display()
    {
        var (card, token) = (MainCard, CancellationToken);
        // The main card is known only once the deck step is done, and may differ on each visit, so
        // its pictures are named and loaded here and not in Prepare.
        ResourceHandler.CreateSpineSD01(card);
        ResourceHandler.CreateSdIcon(card);
        ResourceHandler.CreateRequestReward(card.ResearchRequestModelCollection);
        await ResourceHandler.TaskAllLoad(token);
        _view.SetSkeletonDataAsset(ResourceHandler.GetSpineSD01(card));
        _view.SetMainCardInfo(ResearchDeckInfo.MainDeckEditCardModel, ResearchDeckInfo.MainCardSprite);
        _requestListModel.SetSdIcon(ResourceHandler.GetSdIcon(card));
        // Must come before SetSelectedArea, which hands the district's data, SyncroNum included,
        // to the view.
        AreaDatas.ForEach(area => area.SetSyncroData(card));
        // Each visit starts with the requests closed; the flag and the view are reset together, or
        // taps on the map would be ignored with no list in sight.
        _isActionLock = false;
        _view.PutRequestsAway();
        // Selects the remembered district again, which also puts the list's sorting and filter
        // back to their defaults.
        SetSelectedArea(_selectedAreaData.AreaModel.Area);
        await ShowPage();
        SoundManager.PlayVoice01Type01((int)card.CharaModel.Chara, MapVoice, null);
        await FirstVisitHelp.Show(CSubTutorialType.ResearchAreaSelect, HelpGroup, token);
    }

    /// <summary>
    /// APIResult is set only by a start that the server has answered, so without one the step was
    /// left by back.
    /// </summary>
    public override DisplaySelectType Close() => APIResult != null ? DisplaySelectType.GoResearch : DisplaySelectType.DeckSelect;

    public override void HeaderButtonClickAction()
    {
        // With the requests open, back only closes them and the step goes on, so the handler is
        // registered again for the next press.
        if (_isActionLock) BackActionManager.SetBackButtonAction(HeaderButtonClickAction);
        ButtonAcion(_isActionLock ? ButtonActtionTypeAreaSelect.RequestBack : ButtonActtionTypeAreaSelect.Back, 0);
    }

    /// <param name="arg">the district that was tapped</param>
    public void ButtonAcion(ButtonActtionTypeAreaSelect action, int arg)
    {
        // The order of the cases matters: both ways back stand above the lock's case and work
        // while the requests are open, and everything below it is then ignored.
        switch (action)
        {
            case ButtonActtionTypeAreaSelect.Back:
                SoundManager.PlaySeCancel();
                Finish();
                break;
            case ButtonActtionTypeAreaSelect.RequestBack:
                SoundManager.PlaySeCancel();
                ButtonFlow.Start(() => TaskDisplayResearchRequestList(false));
                break;
            case var _ when _isActionLock: break;
            case ButtonActtionTypeAreaSelect.StartConfirm:
                SoundManager.PlaySeConfirm();
                ButtonFlow.Start(TaskStart);
                break;
            case ButtonActtionTypeAreaSelect.AreaSelect:
                SoundManager.PlaySeTap();
                SetSelectedArea((CResearchArea)arg);
                break;
            case ButtonActtionTypeAreaSelect.RequestList:
                SoundManager.PlaySeTap();
                ButtonFlow.Start(() => TaskDisplayResearchRequestList(true));
                break;
            case ButtonActtionTypeAreaSelect.CardDetail:
                SoundManager.PlaySeTap();
                ButtonFlow.Start(TaskOpenCardDetail);
                break;
        }
    }

    protected virtual void AddConfirmDialogArgs(ResearchDeckCheckDialogConfirm.DialogArgsConfirm args) { }

    /// <summary>
    /// Selects the district and saves the choice. A district that AreaDatas lacks, such as the
    /// central one, falls back to AREA_TYPE_DEFAULT, which must therefore be on offer. The value
    /// saved is that of the district found, not of the one asked for.
    /// </summary>
    void Remember(CResearchArea area)
    {
        _selectedAreaData = AreaDatas.Find(data => data.AreaModel.Area == area) ?? AreaDatas.Find(static data => data.AreaModel.Area == AREA_TYPE_DEFAULT)!;
        LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearckDeckSelectedArea, (int)_selectedAreaData.AreaModel.Area);
        LocalSaveManager.SaveBeside();
    }

    void SetSelectedArea(CResearchArea area)
    {
        Remember(area);
        // Requests differ by district, so a sorting or filter set for the last one is dropped.
        _requestListModel.SetFilter(ResearchRequestListModel.SortDefaultValue, ResearchRequestListModel.GetFilterDefaultValues());
        _view.SetAreaSelect(_selectedAreaData);
    }

    /// <summary>The list is made when it opens, as the main card may have been raised on this page.</summary>
    async Task TaskDisplayResearchRequestList(bool isIn)
    {
        // Taps are held until the method ends, so no second slide can be asked for by a tap while
        // this one runs.
        using var hold = ScreenTapManager.HoldTap();
        // The slide is started but not awaited yet, and the list is filled while it is under way.
        var slide = _view.TaskResearchRequestDisplay(isIn, CancellationToken);
        if (isIn)
        {
            _requestListModel.SetParamData(MainCard);
            // The district's requests come first and the main card's follow in the same list.
            _requestListModel.SetData([.. _selectedAreaData.AreaModel.ResearchRequestModelCollection, .. MainCard.ResearchRequestModelCollection], false);
            _requestListModel.ListReCeate();
        }
        await slide;
        // Changed only after the slide: on the way in the lock begins when the list stands, and on
        // the way out it ends when the list is gone.
        _isActionLock = isIn;
    }

    /// <summary>The card may be raised there, and the last question shows it as it is then.</summary>
    async Task TaskOpenCardDetail()
    {
        await CardDetailDialog.Open(new() { CardModel = MainCard }, CancellationToken);
        // The deck's entry is brought up to date before the view is given it again; TaskStart
        // passes the same entry to the last question.
        ResearchDeckInfo.MainDeckEditCardModel.UpdateSelfCardModel();
        _view.SetMainCardInfo(ResearchDeckInfo.MainDeckEditCardModel, ResearchDeckInfo.MainCardSprite);
    }

    async Task TaskOpenSortFilterDialog()
    {
        _sortFilterDialogArgs.SortValue = _requestListModel.SortValue;
        _sortFilterDialogArgs.SetFilterValue(_requestListModel.GetFilterCurrentValues());
        var answer = await SortFilterResearchRequestListDialog.Open(new(_sortFilterDialogArgs, ResearchRequestListModel.ConditionErrorNum), CancellationToken);
        // The dialog's active type is kept even after a cancel, so the next opening begins with
        // it, but only an accepted answer rebuilds the list.
        _sortFilterDialogArgs.ActiveType = answer.ActiveType;
        if (!answer.IsCancel) _requestListModel.ListReCeate();
    }

    /// <summary>
    /// Asks for confirmation, makes sure there is enough RP and then sends the start. Declining
    /// either dialog returns without Finish, so the player stays on the page. If the request
    /// throws, Finish is not reached either.
    /// </summary>
    async Task TaskStart()
    {
        var (info, token) = (ResearchDeckInfo, CancellationToken);
        var args = new ResearchDeckCheckDialogConfirm.DialogArgsConfirm
        {
            DeckEditCardModel = info.MainDeckEditCardModel, MainCardSprite = info.MainCardSprite, SupportCards = info.SupportCards,
            ChaostoneModel = info.ChaostoneModel!, ChaostoneSprite = info.ChaostoneSprite, AreaLogo = _selectedAreaData.AreaLogoSprite,
            ConsumRp = ResearchDeckCommon.GetConsumeRp(),
        };
        AddConfirmDialogArgs(args);
        if (!(await ResearchDeckCheckDialogConfirm.Open(args, token)).IsExecute) return;
        // A refill that is too small must not lead to a start that the server refuses.
        while (DomainModelManager.GetUserStatusModel().RP < args.ConsumRp)
            if (!(await RecoveryItemListDialogRp.Open(token)).IsExecuted) return;

        SoundManager.PlayVoice01Type01((int)MainCard.CharaModel.Chara, StartVoice, null);
        using var hold = ScreenTapManager.HoldTap();
        // Order counts: the request takes the ids at places 0 to 3, so the deck step must have
        // left at least four supports, or the indexing throws.
        var supports = info.SupportCards.ConvertAll(static support => support.Card.CardId);
        // The answer must be stored before Finish is called, since Close chooses between the run
        // and the deck step by it.
        APIResult = await APIResearchStart.Request(_selectedAreaData.AreaModel.Area, info.DeckNo, ResearchDeckEditDefines.NameToSend(info.DeckName),
            MainCard.CardId, supports[0], supports[1], supports[2], supports[3], args.ChaostoneModel.ChaostoneNo, info.RentalUseId, token);
        Finish();
    }
}
