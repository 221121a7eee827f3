/*
 * Lets the guide speak: a greeting at the start, a random line at a tap, and thanks when
 * ExchangeListPresenter calls Thank after an exchange. The rows are grouped once by Conditions,
 * and Speak turns one row into motion, face, voice and balloon text.
 */
using Pelso.Scene.Mission;
using Pelso.ServerData;

namespace Pelso.Scene.Exchange;

/// <summary>The guide, who stands beside both pages.</summary>
public sealed class ExchangeListHostPresenter(Roles roles) : PresenterBase(roles)
{
    const int Greeting = 1, Tapped = 2, Exchanged = 3;

    readonly ExchangeListMainView _mainView = roles.View<ExchangeListMainView>();
    /// <summary>
    /// A lookup gives an empty group for a missing condition, so FirstOrDefault returns null and
    /// Speak stays silent.
    /// </summary>
    readonly ILookup<int, DExchange> _charaDatas = ServerDataManager.GetDExchange().ToLookup(static row => row.Conditions);

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Watch(_mainView.CharacterView.Observable, _ => Speak(_charaDatas[Tapped].ToList().Random()));
        return _mainView.CharacterView.LoadGuide(Token);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        Speak(_charaDatas[Greeting].FirstOrDefault());
        return Task.CompletedTask;
    }

    public void Thank() => Speak(_charaDatas[Exchanged].FirstOrDefault());

    void Speak(DExchange? row)
    {
        if (row == null) return;
        var line = new ExchangeListTopParameter(row);
        _mainView.CharacterView.SetLive2D(line.MotionId, line.FaceId, line.CueName).Forget("guide");
        _mainView.BalloonView.ChangeText(line.Text, Token).Forget("guide");
    }
}
