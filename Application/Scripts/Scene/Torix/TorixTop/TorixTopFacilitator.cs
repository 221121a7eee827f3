using Pelso.Scene.Dialog;

namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopFacilitator(SceneObject sceneRoot) : HeadedFacilitatorBase(sceneRoot, StringCategory.UITorix, "Title_TorixTop",
    ["Ticker_TorixTop01", "Ticker_TorixTop02"], new TorixTopModelPrefab(sceneRoot), new TorixTopModelScene(), new TorixTopModelChrSerif())
{
    public override HeaderType HeaderType => HeaderType.TypeA;

    protected override PresenterBase[] CreatePresenters()
    {
        var token = Roles.Token;
        HeaderManager.SetBpRecoveryAction(Sounding(RecoveryItemListDialogBp.Open));
        HeaderManager.SetRpRecoveryAction(Sounding(RecoveryItemListDialogRp.Open));
        return [new TorixTopPresenterMain(Roles)];

        Action Sounding(Func<CancellationToken, Task> open) => () =>
        {
            SoundManager.PlaySeTap();
            open(token).Forget("refill");
        };
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
        return base.Start(cancellationToken);
    }
}
