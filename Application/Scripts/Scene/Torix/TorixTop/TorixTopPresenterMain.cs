/*
 * Runs the heroes' menu. Prepare binds the buttons and loads the guide; Start plays the entry,
 * lets her speak and shows the tutorial; Leave plays the exit. Speak picks a random line, writes
 * it into the one shared parameter and gives it to both the character and the balloon.
 */
using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopPresenterMain(Roles roles) : PresenterBase(roles)
{
    const int HelpGroup = 24;

    readonly TorixTopModelScene _modelScene = roles.Model<TorixTopModelScene>();
    readonly TorixTopMainView _viewMain = roles.View<TorixTopMainView>();
    readonly TorixTopCharacterView _characterView = roles.View<TorixTopCharacterView>();
    readonly TorixTopViewChrBalloon _chrBalloon = roles.View<TorixTopViewChrBalloon>();
    readonly List<MasterTorixTopCharacter> _charaDatas = roles.Model<TorixTopModelChrSerif>().GetMasterTorixTopCharacters();
    readonly TorixTopLive2DParameter _parameter = new();

    /// <summary>
    /// A paragraph that is not in the collection yields null, which is not Read, so the battle deck
    /// counts as closed. The answer is worked out anew at each access.
    /// </summary>
    static bool IsReleaseBattleDeck => DomainModelManager.GetAllStoryMainParagraphModelCollection()
        .Find(static paragraph => paragraph is { Part: 1, Chapter: 1, Paragraph: 9 })?.ReadState == CReadState.Read;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_viewMain.OnTorixListButtonClick, _modelScene.MoveTorixListButton, DialogButtonSEType.Confirm);
        Bind(_viewMain.OnChaostoneListButtonClick, _modelScene.MoveChaosstoneList, DialogButtonSEType.Confirm);
        Bind(_viewMain.OnResearchDeckButtonClick, _modelScene.MoveResearchDeck, DialogButtonSEType.Confirm);
        Bind(_viewMain.OnBattleDeckButtonClick, MoveBattleDeck, DialogButtonSEType.Confirm);
        Watch(_characterView.Observable, _ => Speak().Forget("guide"));
        _viewMain.SetBattleDeckButtonColor(IsReleaseBattleDeck);
        return _characterView.LoadGuide(Token);
    }

    public override async Task Start(CancellationToken cancellationToken)
    {
        await _viewMain.PlayInAnimation(Token);
        // Not awaited, so the tutorial need not wait for her line to end.
        Speak().Forget("guide");
        await ShowTutorial();
    }

    public override Task Leave(CancellationToken cancellationToken) => _viewMain.PlayOutAnimation(cancellationToken);

    async Task ShowTutorial()
    {
        if (DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.TorixTop)) return;
        // Held until the guide has ended, and released also when it is cancelled or fails.
        using var taps = ScreenTapManager.SuspendHolds();
        await new Guide().Help(HelpGroup).Then(static token => APITutorialSub.Request(CSubTutorialType.TorixTop, token)).Play(Token);
    }

    async Task MoveBattleDeck()
    {
        // Asks again at the click, since the colour set in Prepare does not block the button.
        if (IsReleaseBattleDeck) _modelScene.MoveBattleDeck();
        else await NormalDialog.Tell(24, 160, BotButton.Close with { Color = DialogButtonColor.Pink }, Token);
    }

    Task Speak()
    {
        // Without any lines there is nothing to index, so she stays silent.
        if (_charaDatas.Count == 0) return Task.CompletedTask;
        var line = _charaDatas[Dice.Shared.Next(_charaDatas.Count)];
        _parameter.SetMotion(new TorixTopParameter(line.Serif, line.VoiceId, line.MotionId, line.FaceId), null);
        return Task.WhenAll(_characterView.SetLive2D(_parameter), _chrBalloon.ChangeText(_parameter.Text, Token));
    }
}
