/*
 * Assembles the heroes' menu from its three models and one presenter, and starts its music.
 */
using Pelso.Scene.Header;

namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopFacilitator(SceneObject sceneRoot) : HeadedFacilitatorBase(sceneRoot, StringCategory.UITorix, "Title_TorixTop",
    ["Ticker_TorixTop01", "Ticker_TorixTop02"], new TorixTopModelPrefab(sceneRoot), new TorixTopModelScene(), new TorixTopModelChrSerif())
{
    public override HeaderType HeaderType => HeaderType.TypeA;

    protected override PresenterBase[] CreatePresenters()
    {
        HeaderRefills.Offer(Roles.Token);
        return [new TorixTopPresenterMain(Roles)];
    }

    /// <summary>
    /// The music is requested ahead of the base class's start, so it does not wait for that task to
    /// end.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken)
    {
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
        return base.Start(cancellationToken);
    }
}
