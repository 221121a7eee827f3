/*
 * Supplies the hero picker with panel pictures and the heroes of one team. The constructor
 * registers the pictures of all heroes together, so a change of tab only has to look them up.
 */
using Pelso.Scene.Home;

namespace Pelso.Scene.Dialog.HomeSetting;

public sealed class HomeSettingSelectCharaDialogModelCharactor : ResourceModel
{
    readonly CharaModelCollection _charas = DomainModelManager.GetAllCharaModelCollection();

    public HomeSettingSelectCharaDialogModelCharactor() => Resources.Add<Sprite>(_charas.Select(static chara => chara.GetPanelChr01Path()));

    public List<CharaModel> GetChrDataList(CClassType type)
    {
        var team = _charas.FindAll(chara => chara.ClassModel.ClassType == type);
        // Class03 alone is sorted, by hero id; the other teams keep the order of the collection.
        return type == CClassType.Class03 ? team.InListedOrder(static chara => chara.CharaId) : team;
    }

    public Sprite? PanelOf(CharaModel chara) => Resources.Get<Sprite>(chara.GetPanelChr01Path());
}
