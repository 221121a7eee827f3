using Pelso.Scene.Dialog;
using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.Torix.TorixBattleDeck;
using Pelso.Scene.Torix.TorixCardList;
using Pelso.Scene.Torix.TorixChaostoneList;
using Pelso.Scene.Torix.TorixResearchDeck;
using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopPresenterMain(Roles roles) : PresenterBase(roles)
{
    const int HelpGroup = 24;

    readonly TorixTopMainView _viewMain = roles.View<TorixTopMainView>();
    readonly TorixTopCharacterView _character = roles.View<TorixTopCharacterView>();
    readonly TorixTopViewChrBalloon _balloon = roles.View<TorixTopViewChrBalloon>();
    readonly List<MasterTorixTopCharacter> _charaDatas = MasterTorixTopCharacter.GetMasterTorixTopCharacters();

    static bool IsReleaseBattleDeck => DomainModelManager.GetAllStoryMainParagraphModelCollection()
        .Find(static paragraph => paragraph is { Part: 1, Chapter: 1, Paragraph: 9 })?.ReadState == CReadState.Read;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        BackActionManager.SetBackButtonAction(HomeTopScene.ToNextScene);
        Bind(_viewMain.OnTorixListButtonClick, TorixCardListScene.ToNextScene, DialogButtonSEType.Confirm);
        Bind(_viewMain.OnChaostoneListButtonClick, TorixChaostoneListScene.ToNextScene, DialogButtonSEType.Confirm);
        Bind(_viewMain.OnResearchDeckButtonClick, TorixResearchDeckScene.ToNextScene, DialogButtonSEType.Confirm);
        Bind(_viewMain.OnBattleDeckButtonClick, MoveBattleDeck, DialogButtonSEType.Confirm);
        Watch(_character.Observable, _ => Speak().Forget("guide"));
        _viewMain.SetBattleDeckButtonColor(IsReleaseBattleDeck);
        return _character.LoadGuide(Token);
    }

    public override async Task Start(CancellationToken cancellationToken)
    {
        await _viewMain.PlayInAnimation(Token);
        Speak().Forget("guide");
        if (DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.TorixTop)) return;
        using var taps = ScreenTapManager.SuspendHolds();
        await new Guide().Help(HelpGroup).Then(static token => APITutorialSub.Request(CSubTutorialType.TorixTop, token)).Play(Token);
    }

    public override Task Leave(CancellationToken cancellationToken) => _viewMain.PlayOutAnimation(cancellationToken);

    async Task MoveBattleDeck()
    {
        if (IsReleaseBattleDeck) TorixBattleDeckScene.ToNextScene();
        else await NormalDialog.Tell(24, 160, BotButton.Close with { Color = DialogButtonColor.Pink }, Token);
    }

    Task Speak()
    {
        if (_charaDatas.Count == 0) return Task.CompletedTask;
        var line = _charaDatas[Dice.Shared.Next(_charaDatas.Count)];
        return Task.WhenAll(_character.SetLive2D(line.MotionId, line.FaceId, line.VoiceId), _balloon.ChangeText(line.Serif, Token));
    }
}
