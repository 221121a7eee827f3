using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>One deck: its name and figures, and four stones with their heroes.</summary>
public class BattleDeckPanelView : Component
{
    [Field] Text _textDeckName = null!;
    [Field] OskorImage _imageDeckNum = null!;
    [Field] BattleDeckNum01 _numEmotion = null!, _numSkillCount = null!, _numSkillEffect = null!;
    [Field] BattleDeckPanelCharacterView[] _panelCharacters = [];
    [Field] BattleDeckPanelChaostoneView[] _chaostones = [];
    [Field] OskorButton _nameButton = null!;
    [Field] RectTransform _emotionPlate = null!, _skillPlate = null!, _characterRow = null!, _chaostoneRow = null!;

    public BattleDeckData? Deck { get; private set; }

    /// <summary>Hidden unless the screen lets decks be renamed.</summary>
    public OskorButton NameButton => _nameButton;

    public RectTransform EmotionPlate => _emotionPlate;
    public RectTransform SkillPlate => _skillPlate;
    public RectTransform CharacterRow => _characterRow;
    public RectTransform ChaostoneRow => _chaostoneRow;

    public BattleDeckPanelChaostoneView GetChaostone(int col) => _chaostones[col - 1];
    public BattleDeckPanelCharacterView GetPanelCharacter(int col) => _panelCharacters[col - 1];

    public void Initialize(IRenderSpine figures, int row, RenderTexture glitter)
    {
        foreach (var character in _panelCharacters) character.Initialize(figures, row);
        foreach (var stone in _chaostones) stone.SetParticleRenderTexture(glitter);
    }

    public void SetDeckData(BattleDeckData deck, BattleDeckControl control)
    {
        (Deck, _textDeckName.Value) = (deck, deck.DeckName);
        _imageDeckNum.ChangeSprite($"StandardBattleDeck_Num03_{deck.DeckNo:D2}");
        SetNumData(deck.TotalValue, deck.ChaosSkillCount, deck.SkillValue);
        SetDeckDataAddition(deck);
        for (var col = 1; col <= _chaostones.Length; col++)
        {
            var (slot, chara) = (deck.GetChaostoneModel(col), deck.GetCharaModel(col));
            GetPanelCharacter(col).SetCharaData(chara, control.GetSkeletonDataAsset(chara), slot.IsBlank);
            GetChaostone(col).SetChaostoneData(slot, control.EffectiveAttribute, deck.ClassEvent?.EventId);
        }
    }

    public void SetTorixDearnessEffect()
    {
        GetComponent<Animator>()!.Play("Changed");
        foreach (var character in _panelCharacters) character.Pose();
    }

    public void SetFilmed(bool isFilmed)
    {
        foreach (var character in _panelCharacters) character.SetFilmed(isFilmed);
    }

    protected virtual void SetNumData(int totalValue, int skillCount, int skillValue)
    {
        _numEmotion.SetValue(totalValue);
        _numSkillCount.SetValue(skillCount);
        _numSkillEffect.SetValue(skillValue);
    }

    protected virtual void SetDeckDataAddition(BattleDeckData deck) { }
}
