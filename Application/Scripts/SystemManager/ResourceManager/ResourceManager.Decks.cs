/*
 * Builds download decks from lists of files and folders. The methods that return an AssetFamily
 * gather one kind of content each, from fixed paths and from what DomainModelManager holds at the
 * moment of the call, and DeckOf joins them and passes them to CreateDeck. The result depends on
 * the cards and costumes the player owns just then, so a deck made before a new card arrives does
 * not name that card's own files. The download methods build such a deck and hand it to the
 * general Download.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.SystemManager;

/// <summary>What the player's screens need of the content: all that everybody sees, and what belongs to the cards and stones they own.</summary>
public sealed partial class ResourceManager
{
    const int Suit = 1;

    /// <summary>
    /// Taken whole as directories, so a file under one of them needs no entry of its own.
    /// </summary>
    static readonly string[] _foldersForEverybody =
    [
        UIBasePath, BannerBasePath, CarouselBasePath, EventBasePath, FontBasePath, QuarvelEffectBasePath, PanelChrBasePath, PanelStoryBasePath,
        TorixPhoneDataBasePath, ScenarioDataBasePath, ShopBasePath, SnsBasePath, StringTableBasePath, SymbolsBasePath, SystemBasePath,
        TimelineBasePath, ExternalBasePath, Films,
    ];

    public static DownloadDeckProgress GetDownloadDeckProgressServerData() => GetDownloadDeckProgressDirectory(ServerDataBasePath);

    /// <summary>The first large download.</summary>
    public static DownloadDeckProgress GetDownloadDeckProgressTitleDownload() =>
        DeckOf(Backgrounds(), Cards(), Chaostones(), Sounds(), Live2D(), SDs(), new([], [ServerDataBasePath, LoginBonusPath, .. _foldersForEverybody]));

    public static DownloadDeckProgress GetDownloadDeckProgressTitleDownloadScene() => GetDownloadDeckProgress(TitleDownloadSceneResources);

    /// <summary>
    /// The part of the title's deck that can grow with the player's cards, and so without
    /// backgrounds, sounds and common folders.
    /// </summary>
    internal static DownloadDeckProgress GetDownloadDeckProgressCardResources() => DeckOf(Cards(), Chaostones(), Live2D(), SDs());

    public static DownloadDeckProgress GetDownloadDeckProgressCardResources(long cardId)
    {
        // All paths below come from the card's model, so an unknown id ends here, before there is
        // a deck.
        var card = DomainModelManager.GetCardModel(cardId) ?? throw new MissingRowException($"MCard has no row {cardId}.");
        return CreateDeck([card.GetSD01Path()], [card.GetCardDirectoryPath(), .. card.GetChaostoneDirectoryPathList(), card.GetLive2DDirectoryPath()]);
    }

    internal static DownloadDeckProgress GetDownloadDeckProgressTutorialCardResources() => GetDownloadDeckProgress(GetTutorialCardResourcePaths());

    /// <summary>Only what the tutorial shows of the player's cards and stones.</summary>
    internal static List<string> GetTutorialCardResourcePaths() =>
    [
        .. DomainModelManager.AllChaostoneModelCollection.Select(stone => stone.GetChaostone01Path()),
        .. DomainModelManager.GetHasCardModelCollection().SelectMany(TutorialPathsOf),
    ];

    internal static async Task DownloadCardResources(bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken)
    {
        // Checked before the deck is built, because building it walks through all card, stone and
        // character models.
        cancellationToken.ThrowIfCancellationRequested();
        await Download(GetDownloadDeckProgressCardResources(), showDownloadProgress, showNowloading, cancellationToken);
    }

    public static async Task DownloadCardResources(long cardId, bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        await Download(GetDownloadDeckProgressCardResources(cardId), showDownloadProgress, showNowloading, cancellationToken);
    }

    public static async Task DownloadTutorialCardResources(bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        await Download(GetDownloadDeckProgressTutorialCardResources(), showDownloadProgress, showNowloading, cancellationToken);
    }

    /// <summary>
    /// Files and folders stay apart because CreateDeck looks them up in different ways. Nothing is
    /// made distinct here, so two families may name the same path.
    /// </summary>
    static DownloadDeckProgress DeckOf(params AssetFamily[] families) =>
        CreateDeck(families.SelectMany(family => family.Files), families.SelectMany(family => family.Folders));

    internal static AssetFamily Backgrounds() => new([], [BgBasePath]);

    internal static AssetFamily Cards()
    {
        // Two pictures for every card there is, but the whole folder only for those the player
        // owns. With 300 cards, 20 of them owned, that makes 600 files and 20 folders.
        var all = DomainModelManager.AllCardModelCollection;
        return new(
            [.. all.Select(card => card.GetCard01Path()), .. all.Select(card => card.GetCard02Path())],
            [.. DomainModelManager.GetHasCardModelCollection().Select(card => card.GetCardDirectoryPath())]);
    }

    internal static AssetFamily Chaostones() => new(
        [],
        [
            .. DomainModelManager.AllChaostoneModelCollection.Select(stone => stone.GetChaostoneDirectoryPath()),
            .. DomainModelManager.GetHasCardModelCollection().SelectMany(card => card.GetChaostoneDirectoryPathList()),
        ]);

    /// <summary>
    /// Each voice number stands for two files, so the five numbers give ten paths for a character,
    /// and the guide's two numbers give four.
    /// </summary>
    internal static AssetFamily Sounds() => new(
        [
            .. DomainModelManager.AllCharaModelCollection.SelectMany(chara => VoicesOf(chara.CharaId, 1, 2, 3, 4, 101)),
            .. VoicesOf(GuideCharaId, 1, 101),
            GetVoice05ACBPath(1), GetVoice05AWBPath(1), GetVoice05ACBPath(2), GetVoice05AWBPath(2),
        ],
        [CriBGMBasePath, CriMovieBasePath, CriSEBasePath]);

    internal static AssetFamily Live2D()
    {
        var charas = DomainModelManager.AllCharaModelCollection;
        // OfType drops the characters whose default costume model is null, which would otherwise
        // fail in GetLive2DDirectoryPath. The folders for Suit are taken for every character,
        // whether or not the player owns a costume.
        return new(
            [.. In(Live2DBasePath, "Live2dPartsData.asset", "Live2dHeightAsset.asset", "Live2dFaceAsset.asset")],
            [
                GetCostumeLive2DDirectoryPath(GuideCharaId, 1),
                .. charas.Select(chara => chara.DefaultCostumeLive2DModel).OfType<CostumeLive2DModel>().Select(costume => costume.GetLive2DDirectoryPath()),
                .. charas.Select(chara => GetSuitLive2DDirectoryPath(chara.CharaId, Suit)),
                .. charas.Select(chara => GetBattleLevelLive2DDirectoryPath(chara.CharaId, Suit)),
                .. DomainModelManager.GetHasCardModelCollection().Select(card => card.GetLive2DDirectoryPath()),
                .. DomainModelManager.GetHasCostumeLive2DModelCollection().Select(costume => costume.GetLive2DDirectoryPath()),
            ]);
    }

    internal static AssetFamily SDs()
    {
        const int everyday = 3;
        var charas = DomainModelManager.AllCharaModelCollection;
        var cards = DomainModelManager.GetHasCardModelCollection();
        // An owned card without a ResearchBattleModel adds no enemies, thanks to the empty list.
        // The enemies of standard, story and event battles are taken from all battles, whatever
        // the player owns.
        return new(
            [
                .. charas.Select(chara => GetSpineSd01Path(chara.CharaId, everyday)),
                .. charas.Select(chara => chara.DefaultCostumeSDModel).OfType<CostumeSDModel>().Select(costume => costume.GetSD01Path()),
                .. charas.Select(chara => chara.GetSpineSd02Path()),
                .. cards.Select(card => card.GetSD01Path()),
                .. cards.SelectMany(card => card.ResearchBattleModel?.GetEnemySDPathList() ?? []),
                .. DomainModelManager.GetHasCostumeSDModelCollection().Select(costume => costume.GetSD01Path()),
                .. DomainModelManager.AllStandardBattleModelCollection.SelectMany(battle => battle.Enemy.GetSDPathList()),
                .. DomainModelManager.AllStoryMainBattleModelCollection.SelectMany(battle => battle.Enemy.GetSDPathList()),
                .. DomainModelManager.AllEventBattleModelCollection.SelectMany(battle => battle.Enemy.GetSDPathList()),
            ],
            [SpineEffectBasePath, SpineStagingBackgroundBasePath]);
    }

    static List<string> TutorialPathsOf(CardModel card)
    {
        // The load path has no extension yet: a path ending in Model becomes Model.prefab and
        // ModelAsset.asset.
        var live2D = card.GetLive2DLoadPath();
        // Six single files and three voices of two files each make twelve paths. An SSR card adds
        // three stone paths, fifteen in all.
        return
        [
            card.GetCard01Path(), card.GetCard02Path(), card.GetSDIcon01Path(), live2D + ".prefab", live2D + "Asset.asset", card.GetSD01Path(),
            .. VoicesOf(card.CharaId, 1, 2, 3),
            .. card.Rarity != CCardRarity.SSR ? Array.Empty<string>() :
            [
                card.GetChaostone01Path(CResearchEdEpType.EdEp1, CAttributeType.Red), card.GetChaostone05Path(CResearchEdEpType.EdEp1),
                card.GetChaostone06Path(CResearchEdEpType.EdEp1),
            ],
        ];
    }

    /// <summary>
    /// Files holds resource paths, Folders holds directories to be taken whole. Either may be
    /// empty, as in Backgrounds and Chaostones.
    /// </summary>
    internal readonly record struct AssetFamily(IReadOnlyList<string> Files, IReadOnlyList<string> Folders);
}
