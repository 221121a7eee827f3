/*
 * Gathers the records for the three tabs and hands them out through callbacks. Prepare builds the
 * records and requests their pictures from the resource handler, whose callbacks write each
 * picture into its record. Once the handler has loaded, Initialize sends everything out and shows
 * the current tab; after that, only tab clicks and the value type toggle send updates. The Action
 * properties are called without a null check, so they must be set before Initialize.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using static Pelso.Scene.Dialog.ClassEventSpecialEffect.ClassEventSpecialEffectDialogDefines;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>The records of the three tabs, and which tab is on show.</summary>
public sealed class ClassEventSpecialEffectDialogModel : ModelBase
{
    readonly ClassEventSpecialEffectDialogDetailData _effectDialogDetailData = new();
    readonly ClassEventSpecialEffectDialogLinkSkillData _effectDialogLinkSkillData = new();
    ClassEventSpecialEffectDialogPosessionData _effectDialogPosessionData = null!;
    ClassEventSpecialEffectDialogResourceHandler? _resourceHandler;
    /// <summary>
    /// Null when the deck's main place is blank.
    /// </summary>
    ClassEventSpecialEffectDialogCardData? _mainCardData;
    List<ClassEventSpecialEffectDialogCardData> _supportCardDatas = [];
    /// <summary>
    /// The dialog highlights this same tab when it opens, and TabClick ignores a click on it until
    /// another tab was chosen.
    /// </summary>
    TabType _currentTab = TabType.Possession;

    public Action<TabType> ActionSwitchTabDislay { get; set; } = null!;
    public Action<ClassEventSpecialEffectDialogCardData?, List<ClassEventSpecialEffectDialogCardData>> ActionSetPosessionDeckData { get; set; } = null!;
    public Action<ClassEventSpecialEffectDialogPosessionData> ActionSetPosessionData { get; set; } = null!;
    public Action<ClassEventSpecialEffectDialogPosessionData> ActionSetPosessionValueTypeSelect { get; set; } = null!;
    public Action<ClassEventSpecialEffectDialogLinkSkillData> ActionSetLinkSkillData { get; set; } = null!;
    public Action<ClassEventSpecialEffectDialogDetailData> ActionSetEffectCardData { get; set; } = null!;

    /// <summary>The records have their pictures once the handler has loaded.</summary>
    public void Prepare(ClassEventSpecialEffectDialog.DialogArgs dialogArgs, ClassEventSpecialEffectDialogResourceHandler resourceHandler)
    {
        // Kept for Initialize, which fetches the hero icons from it, and for Unload, which
        // disposes it.
        _resourceHandler = resourceHandler;
        PreparePosession(dialogArgs, resourceHandler);
        PrepareCards(dialogArgs.ClassEventModel, resourceHandler);
        PrepareSkills(dialogArgs.ClassEventModel, resourceHandler);
        // One logo request fills two records, as the card tab and the skill tab each hold their
        // own reference.
        resourceHandler.CreateEventLogo(dialogArgs.ClassEventModel, logo => _effectDialogDetailData.EventLogo = _effectDialogLinkSkillData.EventLogo = logo);
    }

    public void Initialize()
    {
        // These icons are fetched only now, after loading, and follow the order of CharaModels.
        // AddRange appends, so a second call would add them again.
        foreach (var link in _effectDialogLinkSkillData.LinkSkillDatas.Select(static row => row.BattleLinkSkillDialogData))
            link.Sprites.AddRange(link.CharaModels.Select(_resourceHandler!.GetSdIcon));
        ActionSetPosessionDeckData(_mainCardData, _supportCardDatas);
        ActionSetPosessionData(_effectDialogPosessionData);
        ActionSetEffectCardData(_effectDialogDetailData);
        ActionSetLinkSkillData(_effectDialogLinkSkillData);
        ActionSwitchTabDislay(_currentTab);
    }

    public void TabClick(TabType tab)
    {
        // A tap on the open tab makes no sound and changes nothing.
        if (tab == _currentTab) return;
        SoundManager.PlaySeTabClick();
        // The assignment stores the tab and passes on the same value, so state and view agree.
        ActionSwitchTabDislay(_currentTab = tab);
    }

    public void ButtonAction()
    {
        // Has to come first, since the callback gets the same object and reads the new value type
        // from it.
        _effectDialogPosessionData.ToggleValueType();
        ActionSetPosessionValueTypeSelect(_effectDialogPosessionData);
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        // The handler is null if Prepare has not run.
        _resourceHandler?.Dispose();
        return base.Unload(cancellationToken);
    }

    void PreparePosession(ClassEventSpecialEffectDialog.DialogArgs args, ClassEventSpecialEffectDialogResourceHandler pictures)
    {
        var eventId = args.ClassEventModel.EventId;
        // The local name and the field refer to one object, so what is added below reaches
        // Initialize.
        var data = _effectDialogPosessionData = new(args.DeckName, eventId);
        // A blank place has no card to show, so it gets no record and requests no picture.
        _mainCardData = args.MainCard.IsBlank ? null : RecordOf(args.MainCard);
        _supportCardDatas = [.. args.SupportCards.Select(RecordOf)];
        // Takes the places themselves, with the main card first and even if blank, unlike the
        // value types below, which need a record.
        data.AddDeckValueData([args.MainCard, .. args.SupportCards]);
        if (_mainCardData != null) data.AddMainCardValueTypeData(_mainCardData.CardModel);
        // Support cards also pass on whether they are borrowed; the main card has no such flag
        // here.
        foreach (var support in _supportCardDatas) data.AddSupportCardValueTypeData(support.CardModel, support.IsRental);
        // Only cards that the player owns and that this event raises are listed.
        foreach (var card in DomainModelManager.GetAllCardModelCollection().Where(card => card.HasCard && card.HasEventSpecialEffect(eventId)))
            data.AddCardData(card);
        // Runs after the loop above, so the rows added there get their pictures too.
        foreach (var owned in data.CardValueDatas) pictures.CreateCard(owned.CardModel, sprite => owned.IconSprite = sprite);

        ClassEventSpecialEffectDialogCardData RecordOf(ResearchDeckEditCardModel place)
        {
            // Each call has its own record for the picture callback to hold on to, so a late
            // picture still lands in the right one.
            var record = new ClassEventSpecialEffectDialogCardData(place);
            pictures.CreateCard(record.CardModel, sprite => record.IconSprite = sprite);
            return record;
        }
    }

    void PrepareCards(ClassEventModel classEvent, ClassEventSpecialEffectDialogResourceHandler pictures)
    {
        _effectDialogDetailData.AddData(classEvent.SpecialEffectCardModelCollectionCategoryFirst);
        _effectDialogDetailData.AddData(classEvent.SpecialEffectCardModelCollectionCategorySecond);
        _effectDialogDetailData.AddData(classEvent.SpecialEffectCardModelCollectionCategoryThird);
        _effectDialogDetailData.AddData(classEvent.SpecialEffectCardModelCollectionCategoryFourth);
        // Runs after the four categories are added, because it walks through the cards they
        // brought in.
        foreach (var card in _effectDialogDetailData.EffectDatas.SelectMany(static category => category.CardModels))
            pictures.CreateCard(card.CardModel, sprite => card.IconSprite = sprite);
    }

    void PrepareSkills(ClassEventModel classEvent, ClassEventSpecialEffectDialogResourceHandler pictures)
    {
        foreach (var effect in classEvent.SpecialEffectBattleLinkSkillModelCollection) _effectDialogLinkSkillData.AddLinkSkillData(effect);
        // No callback stores these icons; Initialize looks them up by hero once they are loaded.
        foreach (var chara in _effectDialogLinkSkillData.LinkSkillDatas.SelectMany(static row => row.BattleLinkSkillDialogData.CharaModels))
            pictures.CreateSdIcon(chara);
        var cards = DomainModelManager.GetAllCardModelCollection();
        // Maps a skill's ID to the cards that teach it, research cards before support cards. If
        // card A teaches skill 5 in research and card B in support, taught[5] gives A, then B.
        // Building it once spares a search through all cards for each skill of the event.
        var taught = cards.SelectMany(static card => card.GetChaoskillListInResearchEp().Select(skill => (skill.ChaoskillModel.ChaoskillId, card)))
            .Concat(cards.SelectMany(static card => card.GetChaoskillListInSupportEp().Select(skill => (skill.ChaoskillModel.ChaoskillId, card))))
            .ToLookup(static pair => pair.ChaoskillId, static pair => pair.card);
        foreach (var effect in classEvent.SpecialEffectChaoskillModelCollection)
        {
            var skill = _effectDialogLinkSkillData.AddBattleSkillData(effect);
            // A lookup gives an empty sequence for an unknown ID, so a skill that no card teaches
            // simply gets no cards.
            foreach (var card in taught[effect.ChaoskillId]) skill.AddCardModel(card);
            pictures.CreateSkillFrame(skill.ChaoskillModel, sprite => skill.Frame = sprite);
            pictures.CreateSkillIcon(skill.ChaoskillModel, sprite => skill.Icon = sprite);
            // Goes over the skill's own card records, not the card models, because the picture is
            // stored per record.
            foreach (var card in skill.CardModels) pictures.CreateCard(card.CardModel, sprite => card.IconSprite = sprite);
        }
    }
}
