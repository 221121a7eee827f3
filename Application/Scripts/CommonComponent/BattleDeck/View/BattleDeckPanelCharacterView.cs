using OskorUI.ColorManagement;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The hero of a slot, with the player's affinity.</summary>
public sealed class BattleDeckPanelCharacterView : Component
{
    [Field] OskorRawImage _rawImage = null!;
    [Field] SceneObject _objectDearness = null!, _objectBlank = null!;
    [Field] BattleDeckNum02 _numDearness = null!;
    [Field] OskorColorSetController _stage = null!;

    public RectTransform DearnessPlate => _objectDearness.Rect;
    public bool HasFigure { get; private set; }

    public void SetSpineRenderTexture(RenderTexture texture) => _rawImage.RenderTexture = texture;

    /// <summary>Lit in the stone's colour, which decides how well it reaches the opponent.</summary>
    public void SetStage(BattleDeckChaostone slot) => _stage.applyingColorSetIndex = slot.IsBlank ? 0 : slot.AttributeType;

    /// <summary>The second stone of one person shows neither a figure nor the blank mark.</summary>
    public void SetCharaData(bool isActive, CharaModel? chara, bool isBlankActive)
    {
        _rawImage.Object.SetActive(HasFigure = isActive);
        _objectDearness.SetActive(isActive);
        _objectBlank.SetActive(isBlankActive);
        SetDearnessValue(chara);
    }

    void SetDearnessValue(CharaModel? chara) => _numDearness.SetValue(chara?.DearnessLv ?? 0);
}
