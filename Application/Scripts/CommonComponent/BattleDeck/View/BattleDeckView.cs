/*
 * Lets a fixed number of panels take turns in showing all decks of a BattleDeckControl. Initialize
 * waits for the scroll rect, creates the panels, starts the loop and only then connects arrows and
 * tabs; from there on OnLateUpdate calls Deal, which gives out decks by each panel's distance from
 * the active one. Arrows and tabs merely start a scroll, and the active deck changes when the
 * scroll rect calls MoveActiveElement.
 */
using Pelso.Engine.Templates;
using Pelso.Scene;
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The endless strip of decks with its arrows and tabs. A few panels serve all decks, and only those in sight are filmed.</summary>
public sealed class BattleDeckView : ViewBase
{
    [Field] LoopScrolllRect _loopScrollRect = null!;
    [Field] Template _panelView = null!;
    [Field] OskorToggle[] _deckTabs = [];
    [Field] OskorButton _nextButton = null!, _previousButton = null!, _linkSkillButton = null!, _autoButton = null!;

    /// <summary>
    /// In the order in which they were added to the scroll rect, because its node indexes are used
    /// to look them up here.
    /// </summary>
    readonly List<BattleDeckPanelView> _panelViews = [];
    BattleDeckControl _control = null!;
    IRenderSpine? _renderSpine;
    IRenderParticle? _renderParticle;
    /// <summary>
    /// The deck whose tab was tapped, kept until MoveActiveElement takes it; null means a step to
    /// the neighbour.
    /// </summary>
    int? _tappedTab;
    /// <summary>
    /// Holds OnLateUpdate back until the panels exist and the loop has started.
    /// </summary>
    bool _isLooping;

    public OskorButton LinkSkillButton => _linkSkillButton;
    public OskorButton AutoButton => _autoButton;
    public RectTransform Strip => _loopScrollRect.Rect;
    public BattleDeckPanelView ActivePanel => _panelViews[_loopScrollRect.ActiveNodeIndex];

    /// <summary>Only the panel of the active deck is listened to, since another one can be touched while it slides away.</summary>
    public Observable<Unit> OnPanels(Func<BattleDeckPanelView, Observable<Unit>> taps) =>
        _panelViews.Select(panel => taps(panel).Where(_ => panel == ActivePanel)).Merge();

    public async Task Initialize(BattleDeckControl control, CancellationToken cancellationToken)
    {
        _control = control;
        await Frames.Until(() => _loopScrollRect.IsAbleToAddElements, cancellationToken);
        CreatePanels();
        await _loopScrollRect.LoopStart(cancellationToken);
        _loopScrollRect.ActionMoveActiveElement = MoveActiveElement;
        _loopScrollRect.ActionDradEnd = SoundManager.PlaySeTabClick;
        _nextButton.OnClickAsObservable().Bind(() => _loopScrollRect.MoveScroll(true, null), Object.Token);
        _previousButton.OnClickAsObservable().Bind(() => _loopScrollRect.MoveScroll(false, null), Object.Token);
        foreach (var (index, tab) in _deckTabs.Index())
        {
            tab.Object.SetActive(index < control.Decks.Count);
            tab.IsOn = index == control.ActiveDeckIndex;
        }
        // Connected after the loop above has set the first states, so that setting them does not
        // reach MoveTab.
        foreach (var (index, tab) in _deckTabs.Index()) tab.ValueChanged += isOn => MoveTab(index, isOn);
        _isLooping = true;
        Deal();
    }

    /// <summary>After the active deck has changed.</summary>
    public void Redraw()
    {
        ActivePanel.SetDeckData(_control.ActiveDeckData, _control);
        PlayTorixDearnessEffect();
    }

    public void PlayTorixDearnessEffect() => ActivePanel.SetTorixDearnessEffect();
    public void OfferRenaming() => _panelViews.ForEach(static panel => panel.NameButton.Object.SetActive(true));

    /// <summary>The finger that has held a stone must not drag the strip away behind what it has opened.</summary>
    public async Task WhileStill(Task flow)
    {
        var scroll = _loopScrollRect.GetComponent<OskorScrollRect>()!;
        scroll.Horizontal = false;
        try { await flow; }
        finally { scroll.Horizontal = true; }
    }

    protected override void OnLateUpdate()
    {
        if (_isLooping) Deal();
    }

    protected override void OnDestroyed()
    {
        // Both are still null if the view goes before CreatePanels has run.
        _renderSpine?.DestroyRenderSpine();
        _renderParticle?.DestroyRenderParticle();
    }

    void CreatePanels()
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
        for (var row = 0; row < DECK_DRAW_MAX_COUNT; row++)
        {
            var panel = _panelView.Create(Transform).GetComponent<BattleDeckPanelView>()!;
            _loopScrollRect.AddElementOfContent(panel.Rect);
            panel.Initialize(_renderSpine, row, _renderParticle.GetRenderTexture(0, 0));
            _panelViews.Add(panel);
        }
    }

    /// <summary>A panel that slides away keeps its deck until it is out of sight.</summary>
    void Deal()
    {
        foreach (var (node, distance) in _loopScrollRect.GetNodesStatus())
        {
            var (panel, deck) = (_panelViews[node], _control.Decks[_control.IndexAt(distance)]);
            // One that rests a full strip width away is not seen; the 1 keeps rounding from making
            // it so.
            var isSeen = Math.Abs(panel.Transform.Position.X - Strip.Position.X) < Strip.Size.X - 1;
            // A new deck goes to the active panel at once, and to others only when they are out of
            // sight or still empty. If a tab moves the active index from 0 to 3, the panel at
            // distance 0 takes deck 3 right away, while one still sliding out keeps deck 0.
            if (panel.Deck != deck && (distance == 0 || !isSeen || panel.Deck == null)) panel.SetDeckData(deck, _control);
            panel.SetFilmed(isSeen);
        }
    }

    void MoveActiveElement(bool isNext)
    {
        (_control.ActiveDeckIndex, _tappedTab) = (_tappedTab ?? _control.IndexAt(isNext ? 1 : -1), null);
        // The active index is already the new one here, so MoveTab returns at its first test and
        // does not start another scroll. Decks beyond the last tab have none to switch on.
        _deckTabs.ElementAtOrDefault(_control.ActiveDeckIndex)?.IsOn = true;
        Greet().Forget("deck");

        async Task Greet()
        {
            await Frames.Next(Object.Token);
            Redraw();
        }
    }

    void MoveTab(int index, bool isOn)
    {
        // The tab that is switched off reports too, and only the one switched on may scroll.
        if (!isOn || index == _control.ActiveDeckIndex) return;
        SoundManager.PlaySeTabClick();
        // Must be set before the scroll starts, since MoveActiveElement reads it to learn where
        // the move leads.
        _tappedTab = index;
        // Only the direction depends on the tab: from deck 0 to deck 3 it is one move forward, and
        // back again one move backward.
        _loopScrollRect.MoveScroll(index > _control.ActiveDeckIndex, null);
    }
}
