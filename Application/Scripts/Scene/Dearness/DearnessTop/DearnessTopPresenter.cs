using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Home.HomeTop;
using Pelso.SystemManager.HttpRequest.Deck;

namespace Pelso.Scene.Dearness.DearnessTop;

public sealed class DearnessTopPresenter(Roles roles, Action<bool> changeHeaderText) : PresenterBase(roles)
{
    readonly DearnessTopView _view = roles.View<DearnessTopView>();
    BaseLineUp _lineUp = BaseLineUp.Stored;
    List<BaseTalks.Line> _classTalk = [];

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        BackActionManager.SetBackButtonAction(HomeTopScene.ToNextScene);
        foreach (var (slot, figure) in _view.Slots.Index()) Bind(figure.OnClick, () => TapTalk(slot), DialogButtonSEType.None);
        Bind(_view.ClassTalkBtn.OnClickAsObservable(), ClassTalk);
        Bind(_view.PrivateBtn.OnClick, async () => await Show(await _lineUp.ChangeAccess(Token)));
        Bind(_view.CharaChangeBtn.OnClickAsObservable(), ChangeHeroes);
        Bind(_view.PhoneBtn.OnClickAsObservable(), OpenPhone);
        Bind(_view.UIOffBtn.OnClickAsObservable(), _view.HideControlsUntilTap);
        Bind(_view.VipRoomBtn.OnClickAsObservable(), static () => DearnessVipRoomScene.ToNextScene(), DialogButtonSEType.Confirm);
        Offer(BaseTalks.ClassCheck(_lineUp));
        _view.UpdatePhoneBadge();
        await _view.SetUp(_lineUp);
        AdjustManager.SendMoveDearness();
    }

    public Task SaveDeck(CancellationToken cancellationToken)
    {
        if (_lineUp.IsSame(BaseLineUp.Stored)) return Task.CompletedTask;
        return APIDeckDearness.Request(Hero(0), Hero(1), Hero(2), Hero(3),
            Costume(0), Costume(1), Costume(2), Costume(3), _lineUp.IsPrivate, cancellationToken);

        long Hero(int slot) => _lineUp.Slots[slot]?.CharaId ?? -1;
        long Costume(int slot) => _lineUp.Slots[slot]?.CostumeSDId ?? -1;
    }

    Task Show(BaseLineUp lineUp) => _view.Show(_lineUp = lineUp);

    void Offer(List<BaseTalks.Line> talk) => _view.ClassTalkBtn.Object.SetActive((_classTalk = talk).Count > 0);

    Task TapTalk(int slot)
    {
        if (_classTalk.Count > 0) return ClassTalk();
        SoundManager.PlaySe01Common(DearnessCommon.KnockSound);
        return Talk(BaseTalks.OfHero(_lineUp.Slots[slot]!.CharaModel));
    }

    Task ClassTalk()
    {
        var talk = _classTalk;
        Offer([]);
        return Talk(talk);
    }

    async Task Talk(List<BaseTalks.Line> lines)
    {
        var player = Text.Literal(DomainModelManager.GetUserStatusModel().PlayerName);
        foreach (var line in lines) await _view.Say(_lineUp.SlotOf(line.CharaId), StringManager.GetString(line.Text).Replace("{0}", player), line.Motion);
    }

    async Task ChangeHeroes()
    {
        await Show((await DearnessTopChangeChrDialog.Open(new(_view.Figures, _lineUp), Token)).LineUp);
        if (!BaseTalks.CanBeHeld(_classTalk, _lineUp)) Offer([]);
    }

    async Task OpenPhone()
    {
        changeHeaderText(true);
        await _view.Phone.View();
        changeHeaderText(false);
        BackActionManager.SetBackButtonAction(HomeTopScene.ToNextScene);
        _view.UpdatePhoneBadge();
    }
}
