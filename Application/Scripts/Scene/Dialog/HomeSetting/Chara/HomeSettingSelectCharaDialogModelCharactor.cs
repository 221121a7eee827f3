using Pelso.Engine.Drawing;
using Pelso.Scene.Home;

namespace Pelso.Scene.Dialog.HomeSetting;

public sealed class HomeSettingSelectCharaDialogModelCharactor : ResourceModel
{
    readonly CharaModelCollection _charas = DomainModelManager.GetAllCharaModelCollection();

    public HomeSettingSelectCharaDialogModelCharactor() => Resources.Add<Sprite>(_charas.Select(static chara => chara.GetPanelChr01Path()));

    public List<CharaModel> GetChrDataList(CClassType type) =>
        _charas.Where(chara => chara.ClassModel.ClassType == type).WithTwinBeside(static chara => chara.CharaId);

    public Sprite? PanelOf(CharaModel chara) => Resources.Get<Sprite>(chara.GetPanelChr01Path());
}
