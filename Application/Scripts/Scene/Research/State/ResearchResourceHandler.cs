/*
 * Collects the files for a run and says where each one goes once it is loaded. The Add methods
 * take a request, card, area or skill, ask it for its paths, and pair each path with a callback
 * from DataSprite or DataSkeletonDataAsset. ResearchProgressUserData calls them all and then
 * starts the load, so the sprites are read from those stores and not from here. Only the prefabs
 * are used through this class, by the Create methods for icon views.
 */
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;
using static Pelso.Scene.Research.ResearchProgressUserData;

namespace Pelso.Scene.Research;

/// <summary>Everything that the run screen needs before its first turn, so that no turn waits for a file.</summary>
public sealed class ResearchResourceHandler : ResourceSet
{
    const string RestLogoPath = "Application/Resource/Symbols/Logo/Rest/LogoRest01_0001.png";

    /// <summary>
    /// A Create method for a further ObjectType needs its path here first: CreateHandlerObject
    /// registers just these values, and the indexer throws for a missing key.
    /// </summary>
    static readonly Dictionary<ObjectType, string> Templates = new()
    {
        [ObjectType.ResearchSdIcon] = "Application/Resource/UI/Scene/Research/Prefab/PrefabParts/Main/Research_Area/Research_SdIcon.prefab",
        [ObjectType.CardIcon] = "Application/Resource/UI/Common/Prefab/Icon/Icon_Card01.prefab",
        [ObjectType.CardIconNoRarity] = "Application/Resource/UI/Common/Prefab/Icon/Icon_Card01_NoRarity.prefab",
    };

    public enum ObjectType { ResearchSdIcon, RequestPanel, ChaoskillReleasePanel, CardIcon, CardIconNoRarity }

    public void CreateHandlerSprite(string path, Action<Sprite> loaded) => Add(path, loaded);
    public void CreateHandlerSkeletonDataAsset(string path, Action<Rig> loaded) => Add(path, loaded);
    public void CreateHandlerObject() => Add<Template>(Templates.Values);

    public ResearchMainRightSdIconView CreateSdIconView() => Create<ResearchMainRightSdIconView>(Templates[ObjectType.ResearchSdIcon]);
    public CardIcon01View CreateCardIcon01View(Transform parent) => Create<CardIcon01View>(Templates[ObjectType.CardIcon], parent);
    public CardIcon01NoRarityView CreateCardIcon01NoRarityView(Transform parent) =>
        Create<CardIcon01NoRarityView>(Templates[ObjectType.CardIconNoRarity], parent);

    /// <summary>
    /// The icon is stored by reward type, so requests with the same reward share the one that is
    /// stored first.
    /// </summary>
    public void AddRequest(IResearchRequest request, DataSprite sprites) =>
        CreateHandlerSprite(request.GetIconResearchRequestPath(), sprites.CreateRequestSection(request.RewardType));

    public void AddArea(AreaModel area, DataSprite sprites)
    {
        // The icon goes by the colour of the place and the background by the place itself, so two
        // places of one colour share an icon but not a background.
        foreach (var place in area.GetPlaceModelCollection())
        {
            CreateHandlerSprite(place.GetResearchIconPlace(), sprites.CreatePlaceIcon(place.AttributeType));
            CreateHandlerSprite(place.GetResearchAreaBgPath(), sprites.CreatePlace(place.Place));
        }
        // Most of the area's pictures have one slot without an area key, so this is meant for the
        // single area of the run; a second one would not replace what is stored.
        CreateHandlerSprite(area.GetLogoArea01Path(), sprites.CreateAreaEpIcon());
        CreateHandlerSprite(PelsoPathGetter.GetAreaResearchBtnPath(area.Area), sprites.CreateAreaResearchBtn());
        CreateHandlerSprite(area.GetLogoArea03Path(), sprites.CreateAreaLogo3(area.Area));
        CreateHandlerSprite(area.GetResearchAreaBgPath(), sprites.CreateMainArea());
        CreateHandlerSprite(RestLogoPath, sprites.CreateRestEpIcon());
    }

    public void AddCard(CardModel card, bool isMain, DataSprite sprites, DataSkeletonDataAsset figures)
    {
        // The main card's icon has a slot of its own without an id, so it can be read without
        // knowing the card. The flag must be true for one card only, or the later icon is dropped.
        CreateHandlerSprite(card.GetSDIcon01Path(), isMain ? sprites.CreateMainSdIcon() : sprites.CreateSupportSdIcon(card.CardId));
        if (!isMain) CreateHandlerSprite(card.GetCard05Path(), sprites.CreateSupportEp(card.CardId));
        CreateHandlerSprite(card.GetCard01Path(), sprites.CreateCard01(card.CardId));
        // The picture belongs to the character but is stored by card id, so readers need only the
        // card.
        CreateHandlerSprite(card.CharaModel.GetIconChrPath(), sprites.CreateChrIcon(card.CardId));
        CreateHandlerSkeletonDataAsset(card.GetSD01Path(), figures.CreateSkeletonDataAsset(card.CardId));
    }

    public void AddChaostone(ChaostoneModel stone, DataSprite sprites)
    {
        CreateHandlerSprite(stone.GetChaostone01Path(), sprites.CreateChaostoneIcon());
        // OfType leaves out null entries and other types of skill, so an empty place in the stone
        // adds no files.
        foreach (var skill in stone.GetAllResearchPartSkillModelCollection().OfType<ResearchPartSkillModel>())
        {
            CreateHandlerSprite(skill.GetResearchPartSkillIconPath(), sprites.CreatePartSkillIcon(skill.ID));
            CreateHandlerSprite(skill.GetResearchPartSkillFramePath(), sprites.CreatePartSkillFrame(skill.ID));
        }
    }

    public void AddChaoskill(ChaoskillModel skill, DataSprite sprites)
    {
        // Icon and frame must be stored under the same id, because GetChaoSkillIconFrame reads
        // both with one.
        CreateHandlerSprite(skill.GetChaoskillIconPath(), sprites.CreateChaoskillIcon(skill.ChaoskillId));
        CreateHandlerSprite(skill.GetChaoskillIconFramePath(), sprites.CreateChaoskillFrame(skill.ChaoskillId));
    }
}
