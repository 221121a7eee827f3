/*
 * Fills one panel from a BattleDeckData and lets it show off after a change. Initialize hands the
 * clicks of buttons and stones to ViewButtonClick, SetDeckData writes name, figures, stones and
 * numbers, and OnUpdate then works off the effects and poses that were asked for. The two figure
 * callbacks are invoked without a null check, so the owner must set them before the first deck and
 * the first pose.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>One deck: its name and figures, and four stones with their heroes. Slots count from 1, the columns of the figures from 0.</summary>
public partial class BattleDeckPanelView : Component
{
    [Field] Text _textDeckName = null!;
    [Field] OskorImage _imageDeckNum = null!;
    [Field] BattleDeckNum01 _numEmotion = null!, _numSkillCount = null!, _numSkillEffect = null!;
    [Field] BattleDeckPanelCharacterView[] _panelCharacters = [];
    [Field] BattleDeckPanelChaostoneView[] _chaostones = [];
    [Field] SceneObject _nameButton = null!;
    [Field] RectTransform _emotionPlate = null!, _skillPlate = null!, _characterRow = null!, _chaostoneRow = null!;

    IReadOnlyList<bool> _torixDearnessEffects = [];
    bool _isTorixDearnessEffectMonitor;
    /// <summary>
    /// The revision of Deck when it was last drawn in full; SetDeckData compares it to skip
    /// needless work.
    /// </summary>
    int _revision;

    public Action<ButtonAction, int>? ActionViewButtonClick { get; set; }
    public Action<int, Rig?> ActionSetSpineSkeletonDataAsset { get; set; } = null!;
    public Action<int> ActionSetTorixDearnessPose { get; set; } = null!;
    public BattleDeckData? Deck { get; private set; }
    public RectTransform EmotionPlate => _emotionPlate;
    public RectTransform SkillPlate => _skillPlate;
    public RectTransform CharacterRow => _characterRow;
    public RectTransform ChaostoneRow => _chaostoneRow;

    /// <summary>
    /// Slot 1 is element 0 of the array, so 0 throws.
    /// </summary>
    public BattleDeckPanelChaostoneView GetChaostone(int col) => _chaostones[col - 1];
    public BattleDeckPanelCharacterView GetPanelCharacter(int col) => _panelCharacters[col - 1];

    public void Initialize(Template chaostoneIcon)
    {
        foreach (var button in Object.GetComponentsInChildren<BattleDeckButtonActionType>(true)) button.ActionSetButtonEvent = ViewButtonClick;
        foreach (var stone in _chaostones)
        {
            stone.AddChaostoneIcon(chaostoneIcon);
            stone.ActionOnClick = ViewButtonClick;
        }
    }

    public void OfferRenaming() => _nameButton.SetActive(true);
    public void SetDeckName(string name) => _textDeckName.Value = name;

    public void SetDeckData(BattleDeckData deck, int effectiveAttribute)
    {
        SetDeckName(deck.DeckName);
        // The name is written before this test, so a new name appears even if the revision has not
        // moved. For the same deck and revision the rest is skipped, and effects that are running
        // go on undisturbed.
        if (deck == Deck && deck.Revision == _revision) return;
        (Deck, _revision, _torixDearnessEffects, _isTorixDearnessEffectMonitor) = (deck, deck.Revision, deck.TorixPoseList, false);
        _imageDeckNum.ChangeSprite($"StandardBattleDeck_Num03_{deck.DeckNo:D2}");
        for (var col = 1; col <= _chaostones.Length; col++)
        {
            var (slot, figure) = (deck.GetChaostoneModel(col), deck.GetSkeletonDataAsset(col));
            // The figures count from 0, so slot 1 goes to column 0.
            ActionSetSpineSkeletonDataAsset(col - 1, figure);
            GetPanelCharacter(col).SetCharaData(figure != null, deck.GetCharaModel(col), slot.IsBlank);
            GetPanelCharacter(col).SetStage(slot);
            GetChaostone(col).SetChaostoneData(slot, effectiveAttribute);
            SetAddChaostoneInfo(GetChaostone(col), deck, col);
        }
        SetNumData(deck.TotalValue, deck.ChaosSkillCount, deck.SkillValue);
        // Has to follow the assignment above that lowers the pose flag, because SetEmotionData may
        // raise it again for this deck.
        SetDeckDataAddition(deck);
    }

    /// <summary>The heroes strike their pose in the next frame.</summary>
    public void SetTorixDearnessEffect() => _isTorixDearnessEffectMonitor = true;

    protected virtual void SetNumData(int totalValue, int skillCount, int skillValue)
    {
        _numEmotion.SetValue(totalValue);
        _numSkillCount.SetValue(skillCount);
        _numSkillEffect.SetValue(skillValue);
    }

    protected virtual void SetDeckDataAddition(BattleDeckData deck) => SetEmotionData(deck);
    protected virtual void SetAddChaostoneInfo(BattleDeckPanelChaostoneView chaostoneView, BattleDeckData deck, int col) { }

    /// <summary>For a panel that has digits of its own.</summary>
    protected void HideNums()
    {
        foreach (var num in new[] { _numEmotion, _numSkillCount, _numSkillEffect }) num.Object.SetActive(false);
    }

    /// <summary>A deck that has just been changed shows off.</summary>
    protected void SetEmotionData(BattleDeckData deck)
    {
        if (!deck.IsPlaySkillEffect) return;
        deck.DataSetEnd();
        GetComponent<Animator>()!.Play("Changed");
        ListSkillEffects(deck);
        SetPlaySkillEffectData();
        SetTorixDearnessEffect();
    }

    protected override void OnUpdate()
    {
        // While this is false nothing is lost: the queue and the pose flag wait until effects are
        // allowed again.
        if (!IsPlayEffect) return;
        WatchEffects();
        WatchTorixDearness();
    }

    void WatchTorixDearness()
    {
        if (!_isTorixDearnessEffectMonitor) return;
        // Lowered before the callbacks, so one request gives one round of poses.
        _isTorixDearnessEffectMonitor = false;
        // The place in the list is the column from 0. A hero poses only if the list says so and
        // the slot shows a figure, so an empty slot or the second stone of one person is passed
        // over.
        foreach (var (column, poses) in _torixDearnessEffects.Index())
            if (poses && _panelCharacters[column].HasFigure) ActionSetTorixDearnessPose(column);
    }

    void ViewButtonClick(ButtonAction action, int arg) => ActionViewButtonClick?.Invoke(action, arg);
}
