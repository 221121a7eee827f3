/*
 * Groups the heroes into teams and shows them on a ring of pages, with _selectDeckIndex as the
 * team in front. Prepare builds the teams and names their panels, and Initialize fills the pages
 * once the pictures are there. The index then moves either by one through MoveActiveElement, when
 * the view reports a turn, or straight to a team through JumpTo. Every way forward ends in
 * GoOnWith, which leaves the chosen card, or none, in ResearchDeckInfo for the deck step.
 */
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Home.HomeTop;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>The first step: the teams on a ring of pages, from which a hero and then one of the hero's cards is picked.</summary>
public class ResearchDeckModelCharaSelect() : ResearchDeckModelStep(DisplaySelectType.CharactorSelect)
{
    const int ChosenVoice = 17;

    List<TeamData> _teamDatas = [];
    ResearchDeck01View _view = null!;
    int _selectDeckIndex;
    /// <summary>
    /// _isDirectClassChange mutes MoveActiveElement during a jump, _isDisplay tells that the page
    /// already stands, and _isInit holds until the page has been shown once.
    /// </summary>
    bool _isDirectClassChange, _isDisplay, _isInit = true;

    TeamData Selected => _teamDatas[_selectDeckIndex];

    public void Connect(ResearchDeck01View view)
    {
        _view = view;
        view.SetButtonAction(ButtonAcion);
        view.SetActionMoveActiveElement(MoveActiveElement);
    }

    public override void Prepare()
    {
        // The second hero of the shared body has no panel: the first one's picker offers the cards of both.
        var heroes = DomainModelManager.GetAllCharaModelCollection().Where(static hero => hero.Chara != CChara.Chara17);
        // Sorted by class type, so a team's place in the list, which the tabs and the ring both
        // count by, does not depend on the order of the heroes.
        _teamDatas = [.. heroes.GroupBy(static hero => hero.ClassModel)
            .Select(static team => new TeamData(team.Key, [.. team])).OrderBy(static team => team.ClassType)];
        foreach (var hero in heroes) ResourceHandler.CreateCharaPanel(hero);
    }

    public override void Initialize()
    {
        _view.SetClassNames(_teamDatas.Select(static team => team.Class));
        SetPanelData();
    }

    /// <summary>
    /// Shows the page and forgets the card of an earlier visit. It can be called ahead of Display,
    /// which then finds _isDisplay set and does not show the page twice.
    /// </summary>
    public async Task InitDisplay()
    {
        await ShowPage(_isInit);
        (_isInit, _isDisplay, ResearchDeckInfo.MainCard) = (false, true, null);
    }

    public override Task Display() => _isDisplay ? Task.CompletedTask : InitDisplay();

    /// <summary>
    /// Clearing _isDisplay makes the next Display show the page again; otherwise coming back from
    /// the deck step would show nothing and leave the old, finished wait in place.
    /// </summary>
    public override DisplaySelectType Close()
    {
        _isDisplay = false;
        return DisplaySelectType.DeckSelect;
    }

    public override void HeaderButtonClickAction() => HomeTopScene.ToNextScene();

    /// <param name="arg">a hero's place on the page from 1, 1 for the forward arrow, or a team</param>
    public void ButtonAcion(ButtonActtionTypeCharaSelect action, int arg)
    {
        switch (action)
        {
            // A page that is still sliding out may have more heroes than the one that counts.
            case ButtonActtionTypeCharaSelect.CharaSelect when arg <= Selected.Heroes.Count:
                SoundManager.PlaySeTap();
                // The voice is drawn from all heroes of the group, so where two share a panel
                // either may speak.
                var voices = DomainModelManager.GetAllCharaModelCollection().FilterByCharaGroupId(Selected.Heroes[arg - 1].CharaGroupId);
                SoundManager.PlayVoice01Type01((int)voices[Dice.Shared.Next(voices.Count)].Chara, ChosenVoice, null);
                ButtonFlow.Start(() => TaskCardSelectDialog(arg));
                break;
            case ButtonActtionTypeCharaSelect.Arrow:
                SoundManager.PlaySeTap();
                _view.MoveScroll(arg == 1);
                break;
            case ButtonActtionTypeCharaSelect.ClassSelect:
                SoundManager.PlaySeTabClick();
                JumpTo(arg - 1);
                break;
            case ButtonActtionTypeCharaSelect.DeckSelect:
                SoundManager.PlaySeConfirm();
                GoOnWith(null);
                break;
        }
    }

    public void MoveActiveElement(bool isForward)
    {
        // JumpTo sets the index itself, and a step counted here as well would be overwritten after
        // showing the wrong class.
        if (_isDirectClassChange) return;
        _selectDeckIndex = ToggleIndex(isForward ? 1 : -1);
        _view.SetSelectClass(Selected.ClassType);
    }

    protected virtual void AddCardListDialogArg(ListCard01Dialog.DialogArgs args) { }

    async Task TaskCardSelectDialog(int col)
    {
        var args = new ListCard01Dialog.DialogArgs(ListCard01DialogDefines.DialogType.CharacterExtract)
        {
            Chara = Selected.Heroes[col - 1].Chara, IsSamePairChara = true, IsEmotionDisplay = true,
        };
        AddCardListDialogArg(args);
        // A dialog closed without a card leaves the step as it was, and the player can pick again.
        if (await ListCard01Dialog.Open(args, CancellationToken) is { CardModel: { } card }) GoOnWith(card);
    }

    /// <summary>
    /// A null card means going on without a pick: the override flag is then false, and the deck
    /// step gets no main card to put first.
    /// </summary>
    void GoOnWith(CardModel? card)
    {
        (ResearchDeckInfo.MainCard, ResearchDeckInfo.IsMainOverRide) = (card, card != null);
        Finish();
    }

    /// <summary>However far the team is, the ring turns by one page, and the pages get other teams.</summary>
    void JumpTo(int index)
    {
        // The team in front needs no turn, and turning would bring in a page for nothing.
        if (index == _selectDeckIndex) return;
        _isDirectClassChange = true;
        _view.MoveScroll(index > _selectDeckIndex);
        (_isDirectClassChange, _selectDeckIndex) = (false, index);
        // The pages were filled for the old index, so all of them are filled again around the new
        // one.
        SetPanelData();
    }

    /// <summary>
    /// Wraps in both directions. The remainder of a negative number is negative in C#, hence the
    /// added count: with 5 teams, index 0 and offset -1 give (-1 + 5) % 5 = 4. There must be at
    /// least one team.
    /// </summary>
    int ToggleIndex(int offset) => ((_selectDeckIndex + offset) % _teamDatas.Count + _teamDatas.Count) % _teamDatas.Count;

    /// <summary>
    /// Each page gets the team at its distance from the front one, so distance 0 is the selected
    /// team.
    /// </summary>
    void SetPanelData()
    {
        foreach (var (node, distance) in _view.GetNodesStatus())
            _view.SetCharaPanelData(_teamDatas[ToggleIndex(distance)].Heroes.ConvertAll(hero =>
                new ResearchDeckCharaPanelData(hero, ResourceHandler.GetCharaPanel(hero))), node);
        _view.SetSelectClass(Selected.ClassType);
    }

    sealed record TeamData(ClassModel Class, List<CharaModel> Heroes)
    {
        public CClassType ClassType => Class.ClassType;
    }
}
