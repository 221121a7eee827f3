namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>Picks the hero of the private room.</summary>
public sealed class VIPRoomChangeChrDialog() : DialogBase<VIPRoomChangeChrFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    DearnessCommon.Dialogs + "Dialog_VIPRoomChangeChr.prefab")
{
    public override string TitleText => "キャラクター変更";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<VIPRoomChangeChrDialog, DialogResult>(args, token);

    public sealed record DialogArgs(CharaModel CharaModel) : IDialogArgs;
    public sealed record DialogResult(CharaModel CharaModel) : IDialogResult;
}

public sealed class VIPRoomChangeChrFacilitator : DialogFacilitatorBase<VIPRoomChangeChrDialog.DialogArgs>
{
    VIPRoomChangeChrViewMain View => Roles.View<VIPRoomChangeChrViewMain>();

    protected override BotButton[] Buttons => [BotButton.Ok];

    protected override IDialogResult Answer(int button) => new VIPRoomChangeChrDialog.DialogResult(View.Selected);

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        await View.SetUp(Args.CharaModel);
    }
}

public sealed class VIPRoomChangeChrViewMain : ViewBase
{
    [Field] ClassTabs _classTabs = null!;
    [Field] HeroCell[] _panel = null!;
    [Field] OskorButton _changeBtn = null!;

    /// <summary>The form in which the person with two forms is shown.</summary>
    CharaModel _form = null!;

    public CharaModel Selected { get; private set; } = null!;

    public Task SetUp(CharaModel hero)
    {
        (Selected, _form) = (hero, hero.CharaGroupId == DearnessCommon.FirstForm ? hero : DomainModelManager.GetCharaModel(DearnessCommon.FirstForm)!);
        _changeBtn.OnClickAsObservable().Bind(SwitchForm, Object.Token);
        _classTabs.Init(hero.ClassId);
        _classTabs.Changed += () => Select(Selected).Forget("heroes");
        return Select(hero);
    }

    Task SwitchForm()
    {
        _form = DomainModelManager.GetCharaModel(_form.CharaId == DearnessCommon.FirstForm ? DearnessCommon.SecondForm : DearnessCommon.FirstForm)!;
        return Select(Selected.CharaGroupId == _form.CharaGroupId ? _form : Selected);
    }

    Task Select(CharaModel chosen)
    {
        Selected = chosen;
        var heroes = DomainModelManager.GetCharaModelCollectionGroupIdAndCharaIdMatchByClassId(_classTabs.ClassId)
            .ConvertAll(hero => hero.CharaGroupId == _form.CharaGroupId ? _form : hero);
        _changeBtn.Object.SetActive(heroes.Contains(_form));
        foreach (var (i, panel) in _panel.Index()) panel.Object.SetActive(i < heroes.Count);
        return Task.WhenAll([.. _panel.Zip(heroes, (panel, hero) =>
        {
            panel.Tapped = () => Select(hero);
            panel.SetMarked(hero == chosen);
            return panel.Show(hero.GetPanelChr01Path(), $"親愛 Lv.{hero.DearnessLv}");
        })]);
    }
}
