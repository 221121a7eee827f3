using Pelso.Scene.Dearness;
using static Pelso.SystemManager.TutorialManager;

namespace Pelso.Scene.Dialog.ChrList;

public sealed class ChrListDialogFacilitator : DialogFacilitatorBase<ChrListDialog.DialogArgs>
{
    const int ChosenVoice = 55, GuideLine = 6;

    readonly TaskCompletionSource<CharaModel> _picked = new();
    List<CharaModel> _page = [];
    bool _isSecondForm;

    ChrListDialogView View => Roles.View<ChrListDialogView>();

    protected override BotButton[] Buttons => [BotButton.Close];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        _isSecondForm = Args.ExistsCharaIds.Contains(DearnessCommon.SecondForm);
        await View.Initialize(Args.IsClothes);
        foreach (var (i, cell) in View.Cells.Index())
        {
            cell.ChangeButton.OnClickAsObservable().Bind(() => Choose(_page[i]), Roles.Token);
            cell.SwitchButton.OnClickAsObservable().Bind(SwitchToggle, Roles.Token);
        }
        View.Tabs.Changed += ShowPage;
        View.Tabs.Init(DomainModelManager.GetCharaModel(Args.SelectedCharaId)?.ClassId ?? 1);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        if (Args.IsTutorial && !DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.StoryBattle))
        {
            View.Tabs.Select(1);
            var first = View.Cells[0].ChangeButton;
            await new Guide().Line(GuideLine).Hole(1, first.Rect).Finger(1, FingerDisplayType.C, FingerDislayPosition.RightTop).Press(first).HoleOff(1)
                .Play(cancellationToken);
            return new ChrListDialog.DialogResult(_page[0]);
        }
        using var asking = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        await await Task.WhenAny(CurrentFrame.BotButtonSet!.WhenButtonTap(asking.Token), _picked.Task);
        asking.Cancel();
        return new ChrListDialog.DialogResult(_picked.Task.IsCompleted ? _picked.Task.Result : null);
    }

    void SwitchToggle()
    {
        _isSecondForm = !_isSecondForm;
        ShowPage();
    }

    void ShowPage()
    {
        _page = [.. DomainModelManager.GetCharaModelCollectionGroupIdAndCharaIdMatchByClassId(View.Tabs.ClassId)
            .Select(hero => _isSecondForm && hero.CharaId == DearnessCommon.FirstForm ? DomainModelManager.GetCharaModel(DearnessCommon.SecondForm)! : hero)];
        View.SetCharacterData(_page, hero => hero.CharaId == Args.SelectedCharaId && !Args.IsLeader ? ChrStatus.Remove
            : Args.ExistsCharaIds.Contains(hero.CharaId) ? ChrStatus.Setting : ChrStatus.None);
    }

    void Choose(CharaModel hero)
    {
        if (hero.CharaId != Args.SelectedCharaId) SoundManager.PlayVoice01Type0101((int)hero.CharaId, ChosenVoice, null);
        if (!Args.Refuses(hero)) _picked.TrySetResult(hero);
    }
}
