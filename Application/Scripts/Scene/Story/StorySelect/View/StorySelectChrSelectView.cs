/*
 * Lets the player turn through five teams with only three pages. The ring tells of each step
 * through ActionMoveActiveElement, upon which Center changes the team, its name, music and tab.
 * Every late update then gives the middle, next and previous page the teams around _centerClassId,
 * so a page is refilled as it changes its place. Arrows and tabs both work by scrolling the ring
 * one step. A tapped hero is stored in the facilitator before the move to the hero's stories.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>The heroes, one team to a page of a ring: after the last team comes the first.</summary>
public sealed class StorySelectChrSelectView : StorySelectPageView
{
    const int ViewClassCount = 5, PageCount = 3;

    /// <summary>
    /// Indexed by team number less one: team 1 takes ClassAlphabetName6, team 2 takes
    /// ClassAlphabetName2. It needs ViewClassCount entries.
    /// </summary>
    static readonly int[] NameKeys = [6, 2, 7, 8, 9];

    [Field] OskorColorSetController _nameColor = null!;
    [Field] OskorText _classNameText = null!;
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] LoopScrolllRect _ring = null!;
    [Field] OskorButton _prevClassBtn = null!, _nextClassBtn = null!;
    [Field] Template _baseGroups = null!;
    [Field] ChrAffPanel[] _affPanels = null!;
    readonly List<StorySelectPaneGroupChrSelect> _panelLinkGroups = [];
    /// <summary>
    /// Counts from 1. It is kept between showings, so Fill returns to the team last looked at.
    /// </summary>
    int _centerClassId = 1;

    /// <summary>A tab has been tapped, and the team that was in the middle is still on its way out.</summary>
    bool _isMoveBtnAct;

    protected override void Wire()
    {
        _ring.ActionMoveActiveElement = isNext => Center(_centerClassId + (isNext ? 1 : -1));
        _prevClassBtn.OnClickAsObservable().Bind(PrevClassAct, Token, DialogButtonSEType.TabClick);
        _nextClassBtn.OnClickAsObservable().Bind(NextClassAct, Token, DialogButtonSEType.TabClick);
        // A tap on the tab of the middle team is dropped, as it would scroll the ring to the same
        // team.
        foreach (var tab in _affPanels)
            tab.OnClickButton.Where(_ => tab.ClassType != _centerClassId).Bind(() => ClassBtnProcess(tab.ClassType), Token, DialogButtonSEType.TabClick);
    }

    protected override async Task Fill(CancellationToken cancellationToken)
    {
        foreach (var tab in _affPanels) tab.BadgeUpdate();
        Center(_centerClassId);
        // The pages are made on the first showing only; later ones just refresh the badges and the
        // centre.
        if (_panelLinkGroups.Count > 0) return;
        await Frames.Until(() => _ring.IsAbleToAddElements, cancellationToken);
        for (var i = 0; i < PageCount; i++)
        {
            var page = _baseGroups.Create(_ring.Transform).GetComponent<StorySelectPaneGroupChrSelect>()!;
            page.Init(Facilitator.Model<StoryCharaSelectModelSprite>(), NextChrStory);
            _ring.AddElementOfContent(page.Rect);
            _panelLinkGroups.Add(page);
        }
        await _ring.LoopStart(cancellationToken);
    }

    protected override void OnLateUpdate()
    {
        // The flag falls as soon as the scroll no longer centres, and from then on the previous
        // page may be refilled.
        _isMoveBtnAct &= _scrollRect.isCentering;
        // While Fill is still adding pages, the ring's indices could point past the end of the
        // list.
        if (_panelLinkGroups.Count == PageCount) PanelGroupUpdate();
    }

    /// <summary>
    /// Brings a neighbour's number back into 1 to 5: 0 gives 4 % 5 + 1 = 5, and 6 gives 10 % 5 + 1
    /// = 1.
    /// </summary>
    static int Wrap(int classId) => (classId + ViewClassCount - 1) % ViewClassCount + 1;

    void PrevClassAct() => _ring.MoveScroll(false, null);
    void NextClassAct() => _ring.MoveScroll(true, null);

    /// <summary>However far away the team is, it comes as the next page.</summary>
    void ClassBtnProcess(int classId)
    {
        // Pretends that the team before the wanted one is in the middle, so that the step forward
        // lands on it: for team 4 this is 3, and Center(3 + 1) follows. Team 1 gives 0, which the
        // same step turns into 1.
        _centerClassId = classId - 1;
        NextClassAct();
        // Set after the scroll has been started, because Center clears the flag.
        _isMoveBtnAct = true;
    }

    void Center(int classId)
    {
        (_centerClassId, _isMoveBtnAct) = (Wrap(classId), false);
        StoryMusic.PlayClass(_centerClassId);
        _classNameText.Value = StringCategory.ClassAlphabetName.Text($"ClassAlphabetName{NameKeys[_centerClassId - 1]}");
        _nameColor.applyingColorSetIndex = _centerClassId - 1;
        foreach (var tab in _affPanels) tab.SetSelected(tab.ClassType == _centerClassId);
    }

    void PanelGroupUpdate()
    {
        _panelLinkGroups[_ring.ActiveNodeIndex].ChangeClassPanelView(_centerClassId);
        _panelLinkGroups[_ring.GetNextNodeIndex()].ChangeClassPanelView(Wrap(_centerClassId + 1));
        // After a tap on a tab, the previous page still shows the team that is leaving. Going from
        // 1 to 4 it would otherwise turn into team 3 before the player's eyes.
        if (!_isMoveBtnAct) _panelLinkGroups[_ring.GetPrevNodeIndex()].ChangeClassPanelView(Wrap(_centerClassId - 1));
    }

    Task NextChrStory(CharaModel chara)
    {
        // The hero has to be in Data before the move, since the list of stories that it opens
        // belongs to that choice.
        Facilitator.SetSelectCharaModel(chara);
        return Facilitator.SetMovePresenter(PresenterType.chrStory);
    }
}
