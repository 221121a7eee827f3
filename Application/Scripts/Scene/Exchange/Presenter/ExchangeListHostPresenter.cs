using Pelso.ServerData;

namespace Pelso.Scene.Exchange;

/// <summary>The guide, who stands beside both pages.</summary>
public sealed class ExchangeListHostPresenter(Roles roles) : PresenterBase(roles)
{
    const int Greeting = 1, Tapped = 2, Exchanged = 3;

    readonly ExchangeListCharacterView _character = roles.View<ExchangeListCharacterView>();
    readonly ExchangeListBalloonView _balloon = roles.View<ExchangeListBalloonView>();
    readonly ILookup<int, DExchange> _charaDatas = ServerDataManager.GetDExchange().ToLookup(static row => row.Conditions);

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Watch(_character.Observable, _ => Speak(_charaDatas[Tapped].ElementAtOrDefault(Dice.Shared.Next(_charaDatas[Tapped].Count()))));
        return _character.LoadGuide(Token);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        Speak(_charaDatas[Greeting].FirstOrDefault());
        return Task.CompletedTask;
    }

    public void Thank() => Speak(_charaDatas[Exchanged].FirstOrDefault());

    void Speak(DExchange? line)
    {
        if (line == null) return;
        _character.SetLive2D(line.MotionId, line.FaceId, line.VoiceId).Forget("guide");
        _balloon.ChangeText(StringManager.GetString(int.Parse(line.Text)), Token).Forget("guide");
    }
}
