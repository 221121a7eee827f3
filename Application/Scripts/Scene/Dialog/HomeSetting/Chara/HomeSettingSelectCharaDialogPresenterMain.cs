/*
 * Runs the hero picker: tabs choose a team, panels show its heroes, and a tap on a panel opens the
 * costume dialog. Prepare wires tabs and panels once and then shows the first team; after that
 * each tab tap calls SetTab and SetPanel again. The list _shown links the two, since a panel finds
 * its hero by its place in it. A confirmed costume completes Chosen, which ends the dialog.
 */
namespace Pelso.Scene.Dialog.HomeSetting;

public sealed class HomeSettingSelectCharaDialogPresenterMain(Roles roles, CClassType firstClass) : PresenterBase(roles)
{
    readonly HomeSettingSelectCharaDialogModelCharactor _dialogModelChara = roles.Model<HomeSettingSelectCharaDialogModelCharactor>();
    readonly HomeSettingSelectCharaDialogViewMain _view = roles.View<HomeSettingSelectCharaDialogViewMain>();
    readonly TaskCompletionSource<IDialogResult> _chosen = new();
    /// <summary>
    /// The heroes of the open tab, in panel order. SetPanel replaces the list and the tap handlers
    /// read it.
    /// </summary>
    List<CharaModel> _shown = [];

    /// <summary>Done when a costume has been confirmed.</summary>
    public Task<IDialogResult> Chosen => _chosen.Task;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        SetTabButton();
        SetPanelButton();
        SetTab(firstClass);
        SetPanel(firstClass);
        return Task.CompletedTask;
    }

    void SetTabButton()
    {
        foreach (var tab in _view.SabButtonList)
        {
            // A team without a class model gets an empty label instead of failing.
            tab.SetName(DomainModelManager.GetAllClassModelCollection().Find(team => team.ClassType == tab.ClassType)?.ClassName ?? "");
            Watch(tab.OnClick, _ =>
            {
                SoundManager.PlaySeTabClick();
                SetTab(tab.ClassType);
                SetPanel(tab.ClassType);
            });
        }
    }

    void SetPanelButton()
    {
        // The hero is looked up at the tap, not at binding, so one binding per panel serves every
        // team. Hidden panels are those whose place lies outside _shown.
        foreach (var (place, panel) in _view.PanelList.Index()) Bind(panel.OnClick, () => SelectCostume(_shown[place]));
        // The slider lies over the panels and receives their taps, so it needs the buttons it may
        // pass them to.
        _view.Slider.SetButtonTarget(_view.PanelList.Select(static panel => panel.Button));
    }

    void SetTab(CClassType type)
    {
        foreach (var tab in _view.SabButtonList) tab.SetSelected(tab.ClassType == type);
    }

    void SetPanel(CClassType type)
    {
        _shown = _dialogModelChara.GetChrDataList(type);
        foreach (var (place, panel) in _view.PanelList.Index())
        {
            // The number of panels is fixed: with 6 panels and 4 heroes, places 4 and 5 are
            // hidden. The same test guards the lookup in the next step.
            panel.Object.SetActive(place < _shown.Count);
            if (place < _shown.Count) panel.Show(_dialogModelChara.PanelOf(_shown[place]), _shown[place].CharaName);
        }
    }

    async Task SelectCostume(CharaModel chara)
    {
        // On cancel, or without a costume, nothing is completed and the player can choose another
        // hero here.
        if (await HomeSettingSelectCharaCostumeDialog.Open(chara, Token) is { IsCancel: false, CostumeModel: { } costume })
            _chosen.TrySetResult(new HomeSettingSelectCharaDialog.DialogResult(costume));
    }
}
