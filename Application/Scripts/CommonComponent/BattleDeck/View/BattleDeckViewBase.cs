/*
 * Shows decks on a few reused panels, while its owner chooses the decks and is reached through the
 * Action properties. These must be set before Initialize, which passes two of them on to the
 * scroll rect; TaskLoopStart comes after it. A deck given to SetDeckData waits in _due until Draw
 * puts it on its panel: at once for the active one, otherwise from OnLateUpdate or at the end of a
 * scroll. Clicks from the strip, its tabs and the active panel all go through ViewButtonClick.
 */
using Pelso.Engine.Templates;
using Pelso.Scene;
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The endless strip of decks with its arrows and tabs. A few panels serve all decks, and only those in sight are filmed.</summary>
public abstract class BattleDeckViewBase : Component
{
    [Field] LoopScrolllRect _loopScrollRect = null!;
    [Field] Template _panelView = null!;
    [Field] OskorToggle[] _deckTabs = [];
    [Field] BattleDeckPagenation[] _battleDeckPagenations = [];
    [Field] RectTransform _autoButton = null!;

    /// <summary>
    /// The place in this list is at once the row of the renderer, the node of the scroll rect and
    /// the index into _due and _wasSeen.
    /// </summary>
    readonly List<BattleDeckPanelView> _panelViews = [];

    /// <summary>A panel that slides away keeps its deck until it is out of sight.</summary>
    readonly (BattleDeckData Deck, int Attribute)?[] _due = new (BattleDeckData, int)?[DECK_DRAW_MAX_COUNT];

    /// <summary>
    /// From the last frame, to notice the moment a panel comes into sight.
    /// </summary>
    readonly bool[] _wasSeen = new bool[DECK_DRAW_MAX_COUNT];
    IRenderSpine? _renderSpine;
    IRenderParticle? _renderParticle;
    /// <summary>
    /// What to call when the move of a tab ends; DragEndAction calls it once and forgets it.
    /// </summary>
    Action? _tabMoved;
    /// <summary>
    /// Counts from 1, and is 0 until SetActiveTab is first called.
    /// </summary>
    int _activeTab;
    bool _isLooping;

    public Func<ButtonAction, int, Task> ActionViewButtonClick { get; set; } = null!;
    public Action<bool, int> ActionMoveElementDirection { get; set; } = null!;
    public Action<bool> ActionMoveActiveElement { get; set; } = null!;
    public Action<int> ActionMoveTabRefresh { get; set; } = null!;
    public int ActiveElementIndex => _loopScrollRect.ActiveNodeIndex;
    public BattleDeckPanelView ActivePanel => _panelViews[ActiveElementIndex];
    public RectTransform AutoButton => _autoButton;
    public RectTransform Strip => _loopScrollRect.Rect;

    protected IReadOnlyList<BattleDeckPanelView> PanelViews => _panelViews;

    public async Task Initialize(Template chaostoneIcon, int deckCount, CancellationToken cancellationToken)
    {
        await Frames.Until(() => _loopScrollRect.IsAbleToAddElements, cancellationToken);
        (_loopScrollRect.ActionMoveElementDirection, _loopScrollRect.ActionMoveActiveElement) = (ActionMoveElementDirection, ActionMoveActiveElement);
        _loopScrollRect.ActionDradEnd = DragEndAction;
        // The panels do not exist yet, so their buttons are left to
        // BattleDeckPanelView.Initialize, whose clicks pass the test for the active row in
        // CreatePanel.
        foreach (var button in Object.GetComponentsInChildren<BattleDeckButtonActionType>(true)) button.ActionSetButtonEvent = ViewButtonClick;
        foreach (var (index, tab) in _deckTabs.Index())
        {
            tab.Object.SetActive(index < deckCount);
            // Looked up by the index of the tab, so there must be at least as many dots as tabs.
            _battleDeckPagenations[index].Object.SetActive(index < deckCount);
            tab.ValueChanged += isOn =>
            {
                // Only a tab switched on by a tap counts; the first one sends 1.
                if (isOn && index + 1 != _activeTab) ViewButtonClick(ButtonAction.DeckTab, index + 1);
            };
        }
        // Before the panels, since CreatePanel adds columns to the renderer and takes the textures
        // from it.
        CreateRenderers();
        for (var row = 0; row < DECK_DRAW_MAX_COUNT; row++) _panelViews.Add(CreatePanel(row, chaostoneIcon));
        AddInitialize();
    }

    public async Task TaskLoopStart(CancellationToken cancellationToken)
    {
        await _loopScrollRect.LoopStart(cancellationToken);
        _isLooping = true;
    }

    public void SetActiveTab(int tabIndex)
    {
        // Set before the tab is switched on, or its ValueChanged would be taken for a tap.
        _activeTab = tabIndex;
        _deckTabs.ElementAtOrDefault(tabIndex - 1)?.IsOn = true;
        foreach (var dot in _battleDeckPagenations) dot.SetApplyIndex(tabIndex);
    }

    public void SetDeckData(int index, BattleDeckData deck, int effectiveAttribute)
    {
        // A deck that still waits for this panel is replaced and never drawn.
        _due[index] = (deck, effectiveAttribute);
        if (index == ActiveElementIndex) Draw(index);
    }

    public void SetDeckName(int index, string name) => _panelViews[index].SetDeckName(name);
    public void PlayTorixDearnessEffect() => ActivePanel.SetTorixDearnessEffect();

    public List<BattleDeckScrollNodeStatus> GetScrollNodeStatuses() =>
        _loopScrollRect.GetNodesStatus().ConvertAll(static node => new BattleDeckScrollNodeStatus(node.NodeIndex, node.Distance));

    public void ExecViewActionParameter(BattleDeckViewActionParameter parameter)
    {
        if (parameter.Tab is { } tab)
        {
            // Kept here, since a second move takes the place of the first one's end.
            _tabMoved = tab.MoveActionCallback;
            // The owner hears which panel comes next before the scroll starts, so that it can
            // still give it the right deck.
            ActionMoveTabRefresh(tab.IsRight ? _loopScrollRect.GetNextNodeIndex() : _loopScrollRect.GetPrevNodeIndex());
        }
        // False means to the left and still starts a move; only when neither part is set does
        // nothing happen.
        if ((parameter.Tab?.IsRight ?? parameter.Arrow?.IsRight) is { } isRight) _loopScrollRect.MoveScroll(isRight, DragEndAction);
    }

    protected virtual void AddInitialize() { }

    /// <summary>Of the panels out of sight one is drawn in a frame.</summary>
    protected override void OnLateUpdate()
    {
        if (!_isLooping) return;
        // Limits the drawing of hidden panels. If rows 1 and 2 wait out of sight and no other
        // does, row 1 is drawn now and row 2 in the next frame.
        var hasTime = true;
        for (var row = 0; row < _panelViews.Count; row++)
        {
            var isSeen = Math.Abs(Strip.ToLocal(_panelViews[row].Transform.ToWorld(default)).X) < Strip.Size.X - 1;
            // The active panel is drawn in any case, and a visible one only in the frame in which
            // it comes into sight. If it gets a deck later than that, it keeps the old one until
            // it is hidden or active.
            if (_due[row] != null && (row == ActiveElementIndex || (isSeen ? !_wasSeen[row] : hasTime)))
            {
                Draw(row);
                hasTime = false;
            }
            _wasSeen[row] = isSeen;
            // After Draw, so that HasFigure already belongs to the new deck. Hidden panels and
            // slots without a figure are not filmed.
            for (var column = 0; column < DECK_COL_MAX_COUNT; column++)
                _renderSpine!.SetFilmed(row, column, isSeen && _panelViews[row].GetPanelCharacter(column + 1).HasFigure);
        }
    }

    protected override void OnDestroyed() => BattleDeckDestroyRenderSpine();

    void BattleDeckDestroyRenderSpine()
    {
        _renderSpine?.DestroyRenderSpine();
        _renderParticle?.DestroyRenderParticle();
    }

    void CreateRenderers()
    {
        var canvas = Object.GetComponentInParent<Canvas>()!;
        (_renderSpine, _renderParticle) = (RenderSpineManager.CreateRenderSpine(canvas), RenderParticleManager.CreateRenderParticle(canvas));
        _renderSpine.Initialize(0);
        _renderSpine.AddRow(DECK_DRAW_MAX_COUNT);
        // The stones of the strong colour all glitter with one picture.
        _renderParticle.Initialize(0);
        _renderParticle.AddRow(1);
        _renderParticle.AddCol(0);
        _renderParticle.SetParticleObject();
    }

    BattleDeckPanelView CreatePanel(int row, Template chaostoneIcon)
    {
        var panel = _panelView.Create(Transform).GetComponent<BattleDeckPanelView>()!;
        _loopScrollRect.AddElementOfContent(panel.Rect);
        panel.Initialize(chaostoneIcon);
        // Row is a parameter of this method, so the callbacks of each panel keep their own row.
        panel.ActionSetSpineSkeletonDataAsset = (column, figure) => _renderSpine!.SetSkeletonDataAsset(row, column, figure);
        panel.ActionSetTorixDearnessPose = column => SetTorixDearnessEffectPose(row, column);
        // Another panel than the active one can be touched while it slides away.
        panel.ActionViewButtonClick = (action, arg) =>
        {
            if (row == ActiveElementIndex) ViewButtonClick(action, arg);
        };
        for (var column = 0; column < DECK_COL_MAX_COUNT; column++)
        {
            _renderSpine!.AddCol(row);
            // Nothing is filmed until OnLateUpdate has found the panel in sight.
            _renderSpine.SetFilmed(row, column, false);
            panel.GetPanelCharacter(column + 1).SetSpineRenderTexture(_renderSpine.GetRenderTexture(row, column));
            panel.GetChaostone(column + 1).SetParticleRenderTexture(_renderParticle!.GetRenderTexture(0, 0));
        }
        return panel;
    }

    void Draw(int row)
    {
        // Callers must have checked that a deck is waiting, since Value throws on null.
        var (deck, attribute) = _due[row]!.Value;
        _due[row] = null;
        _panelViews[row].SetDeckData(deck, attribute);
    }

    /// <summary>
    /// The second motion is started from the callback of the first, so the hero goes from striking
    /// the pose to holding it.
    /// </summary>
    void SetTorixDearnessEffectPose(int row, int column) =>
        _renderSpine!.PlayMotion(row, column, "01_Btlmtn_009_Pose_In", () => _renderSpine.PlayMotion(row, column, "01_Btlmtn_009_Pose_Loop", true));

    void DragEndAction()
    {
        // First, since the owner may hand over a deck in it, which is then drawn before the pose
        // is asked for. The pose comes last because drawing a deck lowers the panel's pose flag.
        _tabMoved?.Invoke();
        _tabMoved = null;
        if (_due[ActiveElementIndex] != null) Draw(ActiveElementIndex);
        PlayTorixDearnessEffect();
    }

    /// <summary>The finger that has held a stone must not drag the strip away behind what it has opened.</summary>
    void ViewButtonClick(ButtonAction action, int arg) => ButtonFlow.Start(async () =>
    {
        // Only this action locks the strip; for others scroll is null and the lines that set it do
        // nothing.
        var scroll = action == ButtonAction.ChaostoneDefail ? _loopScrollRect.GetComponent<OskorScrollRect>() : null;
        scroll?.Horizontal = false;
        try { await ActionViewButtonClick(action, arg); }
        finally { scroll?.Horizontal = true; }
    });
}
