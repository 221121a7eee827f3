/*
 * Maps a kind of list and a kind of dialog to the templates of its panels, registers them for
 * loading and later creates the panels. The constructor picks one array from the table and keeps
 * it, so the paths that are loaded and those that are created are the same, in the same order. The
 * facilitator adds this model while downloading, and the presenter calls CreatePanels afterwards.
 */
namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>The panels that a kind of list shows in one of the two dialogs; the others are not loaded.</summary>
public sealed class SortFilterDialogModelPrefab : ResourceModel
{
    /// <summary>
    /// SortFilterDialogBase builds the path of the dialog's own template from this too, so the
    /// dialog and its panels have to stay in one folder.
    /// </summary>
    public const string Folder = "Application/Resource/UI/Common/Prefab/Dialog/SortFilter/";

    /// <summary>
    /// The tabbed dialogs for rentals build their panel lists from these constants as well, so a
    /// changed path reaches both families of dialogs.
    /// </summary>
    public const string CardTypePrefab = Folder + "Panel_CardType.prefab";
    public const string ChaoskillPrefab = Folder + "Panel_Chaoskill.prefab";
    public const string ChaostoneTypePrefab = Folder + "Panel_ChaostoneType.prefab";
    public const string CharacterPrefab = Folder + "Panel_Chr.prefab";
    public const string FavoritePrefab = Folder + "Panel_Favorite.prefab";
    public const string InheritanceBonusPrefab = Folder + "Panel_InheritanceBonus.prefab";
    public const string PresentItemPrefab = Folder + "Panel_PresentItem.prefab";
    public const string PresentLimitPrefab = Folder + "Panel_PresentLimit.prefab";
    public const string RarityPrefab = Folder + "Panel_Rarity.prefab";
    public const string ResearchPartSkillPrefab = Folder + "Panel_ResearchPartSkill.prefab";
    public const string SupportEffectPrefab = Folder + "Panel_SupportEffect.prefab";
    public const string SpecialEffectPrefab = Folder + "Panel_SpEff.prefab";
    public const string HonorTypePrefab = Folder + "Panel_HonorType.prefab";
    public const string PossessionPrefab = Folder + "Panel_Possession.prefab";
    public const string CardClassPanelPrefab = Folder + "Panel_Class.prefab";
    public const string SortOrderItemCardListPrefab = Folder + "Panel_SortOrderItem_CardList.prefab";
    public const string SortOrderItemChaostoneListPrefab = Folder + "Panel_SortOrderItem_ChaostoneList.prefab";
    public const string SortOrderItemFollowPrefab = Folder + "Panel_SortOrderItem_Follow.prefab";
    public const string SortOrderItemRentalChaostonePrefab = Folder + "Panel_SortOrderItem_RentalChaostone.prefab";
    public const string SortOrderItemRentalChrCardPrefab = Folder + "Panel_SortOrderItem_RentalChrCard.prefab";
    public const string SortOrderItemChaostoneListParameterPrefab = Folder + "Panel_Parameter.prefab";

    /// <summary>
    /// The order in an array is the order in which the panels are created. An empty array gives a
    /// dialog without panels: Follow has no filters, Present and Honor have no sort. RentalCard,
    /// for example, filters like CardList but without the favourites.
    /// </summary>
    static readonly Dictionary<PanelType, (string[] Sort, string[] Filter)> Panels = new()
    {
        [PanelType.CardList] = ([SortOrderItemCardListPrefab],
            [RarityPrefab, CharacterPrefab, SpecialEffectPrefab, FavoritePrefab, CardTypePrefab, ChaoskillPrefab, SupportEffectPrefab]),
        [PanelType.RentalCard] = ([SortOrderItemRentalChrCardPrefab],
            [RarityPrefab, CharacterPrefab, SpecialEffectPrefab, CardTypePrefab, ChaoskillPrefab, SupportEffectPrefab]),
        [PanelType.Chaostone] = ([SortOrderItemChaostoneListPrefab, SortOrderItemChaostoneListParameterPrefab],
            [CharacterPrefab, SpecialEffectPrefab, FavoritePrefab, ChaostoneTypePrefab, ChaoskillPrefab, ResearchPartSkillPrefab, InheritanceBonusPrefab]),
        [PanelType.Follow] = ([SortOrderItemFollowPrefab], []),
        [PanelType.RentalChaostone] = ([SortOrderItemRentalChaostonePrefab], [CharacterPrefab, ChaostoneTypePrefab, ChaoskillPrefab]),
        [PanelType.Present] = ([], [PresentItemPrefab, PresentLimitPrefab]),
        [PanelType.Honor] = ([], [HonorTypePrefab, PossessionPrefab, CharacterPrefab, CardClassPanelPrefab]),
    };

    /// <summary>
    /// This is the table's own array, not a copy, and the table is static, so changing an element
    /// would change later dialogs too.
    /// </summary>
    readonly string[] _paths;

    public SortFilterDialogModelPrefab(PanelType panelType, DialogType dialogType)
    {
        // A type other than Sort takes the filter panels. Chaostone with Sort, for example, gives
        // two paths, and with Filter seven. A panel type without a row throws here, so a new kind
        // of list needs a row with both arrays, even if one is empty.
        _paths = dialogType == DialogType.Sort ? Panels[panelType].Sort : Panels[panelType].Filter;
        Resources.Add<Engine.Templates.Template>(_paths);
    }

    /// <summary>
    /// Creates a new set of objects at each call, so a second call would put the panels under the
    /// parent twice.
    /// </summary>
    public List<SceneObject> CreatePanels(Transform parent) => [.. _paths.Select(path => Resources.Create(path, parent))];
}
