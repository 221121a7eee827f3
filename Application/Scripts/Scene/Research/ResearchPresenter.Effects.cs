namespace Pelso.Scene.Research;

public partial class ResearchPresenter
{
    void JoinEffects()
    {
        Router.FuncTaskCharaEffectUi = static (_, _) => Task.CompletedTask;
        Router.FuncTaskCharaEffectBackParameter = static _ => Task.CompletedTask;
        Router.FuncTaskEffectParameter = async _ =>
        {
            await Frames.Next(Token);
            Main.TextBoxWaitRelease();
        };
        Progress.FuncTaskResumeZoneDisplay = static _ => Task.CompletedTask;
    }
}
