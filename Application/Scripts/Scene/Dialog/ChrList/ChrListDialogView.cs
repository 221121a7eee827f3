using Pelso.Engine.Rigs;
using Pelso.Scene.Dearness;

namespace Pelso.Scene.Dialog.ChrList;

public enum ChrStatus { Setting, Remove, None }

public sealed class ChrListDialogView : ViewBase
{
    [Field] ClassTabs _classTabs = null!;
    [Field] ChrListDialogCell[] _cells = null!;
    [Field] OskorButton _arrowL = null!, _arrowR = null!;
    [Field] SwipeGesture _slider = null!;

    IRenderSpine _renderSpine = null!;
    Dictionary<CharaModel, Rig?> _figures = [];
    string _motion = "";

    public ClassTabs Tabs => _classTabs;
    public IReadOnlyList<ChrListDialogCell> Cells => _cells;

    public async Task Initialize(bool isClothes)
    {
        _motion = isClothes ? GuideMotion.Idol : "01_Btlmtn_001_Idol";
        _renderSpine = RenderSpineManager.CreateRenderSpine(Object.GetComponentInParent<Canvas>()!);
        Object.Token.Register(_renderSpine.DestroyRenderSpine);
        _renderSpine.Initialize(1);
        _renderSpine.AddRow(1);
        foreach (var (i, cell) in _cells.Index())
        {
            _renderSpine.AddCol(0);
            cell.SetTexture(_renderSpine.GetRenderTexture(0, i));
        }
        _arrowL.OnClickAsObservable().Merge(_slider.OnSwipeLeft).Bind(() => _classTabs.Turn(-1), Object.Token);
        _arrowR.OnClickAsObservable().Merge(_slider.OnSwipeRight).Bind(() => _classTabs.Turn(1), Object.Token);
        var heroes = DomainModelManager.GetAllCharaModelCollection();
        string[] paths = [.. heroes.Select(hero => isClothes ? hero.CostumeSDModel.GetSD01Path() : hero.GetSpineSd02Path())];
        _figures = heroes.Zip(await ResourceManager.LoadAll<Rig>(paths, Object.Token, Object.Token)).ToDictionary();
    }

    public void SetCharacterData(List<CharaModel> page, Func<CharaModel, ChrStatus> statusOf)
    {
        foreach (var (i, cell) in _cells.Index())
        {
            cell.Object.SetActive(i < page.Count);
            _renderSpine.SetSkeletonDataAsset(0, i, i < page.Count ? _figures[page[i]] : null, _motion);
            if (i < page.Count) cell.SetData(page[i], statusOf(page[i]));
        }
    }
}

public sealed class ChrListDialogCell : Component
{
    [Field] OskorRawImage _sdRawImage = null!;
    [Field] OskorButton _pickButton = null!, _switchButton = null!;
    [Field] Text _charaName = null!, _dearness = null!;
    [Field] SceneObject _setting = null!, _remove = null!;

    public OskorButton ChangeButton => _pickButton;
    public OskorButton SwitchButton => _switchButton;

    public void SetTexture(Engine.Drawing.RenderTexture figure) => _sdRawImage.RenderTexture = figure;

    public void SetData(CharaModel hero, ChrStatus status)
    {
        (_charaName.Value, _dearness.Value) = (hero.CharaName, $"親愛 Lv.{hero.DearnessLv}");
        _setting.SetActive(status == ChrStatus.Setting);
        _remove.SetActive(status == ChrStatus.Remove);
        _switchButton.Object.SetActive(hero.CharaGroupId == DearnessCommon.FirstForm);
    }
}
