using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The hero of a slot, with the player's affinity.</summary>
public sealed class BattleDeckPanelCharacterView : Component
{
    [Field] OskorRawImage _rawImage = null!;
    [Field] SceneObject _objectDearness = null!, _objectBlank = null!;
    [Field] BattleDeckNum02 _numDearness = null!;

    IRenderSpine _figures = null!;
    int _row, _col;
    Rig? _figure;

    public RectTransform DearnessPlate => _objectDearness.Rect;

    public void Initialize(IRenderSpine figures, int row)
    {
        (_figures, _row, _col) = (figures, row, figures.GetColCount(row));
        figures.AddCol(row);
        _rawImage.RenderTexture = figures.GetRenderTexture(row, _col);
    }

    public void SetCharaData(CharaModel? chara, Rig? figure, bool isBlank)
    {
        _figures.SetSkeletonDataAsset(_row, _col, _figure = figure);
        _rawImage.Object.SetActive(figure != null);
        _objectDearness.SetActive(figure != null);
        _objectBlank.SetActive(isBlank);
        _numDearness.SetValue(chara?.DearnessLv ?? 0);
    }

    public void SetFilmed(bool isFilmed) => _figures.SetFilmed(_row, _col, isFilmed && _figure != null);

    public void Pose()
    {
        if (_figure != null) _figures.PlayMotion(_row, _col, "01_Btlmtn_009_Pose_In", () => _figures.PlayMotion(_row, _col, "01_Btlmtn_009_Pose_Loop", true));
    }
}
