namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>The panels that a kind of list shows in one of the two dialogs.</summary>
public sealed class SortFilterDialogModelPrefab : ResourceModel
{
    public const string Folder = "Application/Resource/UI/Common/Prefab/Dialog/SortFilter/";

    static readonly Dictionary<PanelType, (string[] Sort, string[] Filter)> Panels = new()
    {
        [PanelType.CardList] = (["SortOrderItem_CardList"], ["Rarity", "Chr", "SpEff", "Favorite", "CardType", "Chaoskill", "SupportEffect"]),
        [PanelType.RentalCard] = (["SortOrderItem_RentalChrCard"], ["Rarity", "Chr", "SpEff", "CardType", "Chaoskill", "SupportEffect"]),
        [PanelType.Chaostone] = (["SortOrderItem_ChaostoneList", "Parameter"],
            ["Chr", "SpEff", "Favorite", "ChaostoneType", "Chaoskill", "ResearchPartSkill", "InheritanceBonus"]),
        [PanelType.Follow] = (["SortOrderItem_Follow"], []),
        [PanelType.RentalChaostone] = (["SortOrderItem_RentalChaostone"], ["Chr", "ChaostoneType", "Chaoskill"]),
        [PanelType.Present] = ([], ["PresentItem", "PresentLimit"]),
        [PanelType.Honor] = ([], ["HonorType", "Possession", "Chr", "Class"]),
    };

    readonly string[] _paths;

    public SortFilterDialogModelPrefab(PanelType panelType, DialogType dialogType)
    {
        _paths = [.. (dialogType == DialogType.Sort ? Panels[panelType].Sort : Panels[panelType].Filter).Select(PathOf)];
        Resources.Add<Engine.Templates.Template>(_paths);
    }

    public static string PathOf(string panel) => $"{Folder}Panel_{panel}.prefab";

    public List<SceneObject> CreatePanels(Transform parent) => [.. _paths.Select(path => Resources.Create(path, parent))];
}
