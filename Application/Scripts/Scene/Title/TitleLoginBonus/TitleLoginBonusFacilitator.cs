namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>Takes the next bonus out of the arguments: limited ones first, then the beginner's, the week's and the birthday's.</summary>
public sealed class TitleLoginBonusFacilitator(TitleLoginBonusScene.SceneArgs sceneArgs, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new TitleLoginBonusModelPrefab(sceneRoot))
{
    TitleLoginBonusPresenter? _presenter;

    public override Task Start(CancellationToken cancellationToken)
    {
        StartMainFlow().Forget("login bonus");
        return base.Start(cancellationToken);
    }

    protected override PresenterBase[] CreatePresenters()
    {
        if (sceneArgs.LimitedLoginBonusInfos.TryDequeue(out var limited)) _presenter = new TitleLoginBonusPresenterLimited(Roles, limited);
        else if (sceneArgs.BeginnerLoginBonusInfos.TryDequeue(out var beginner)) _presenter = new TitleLoginBonusPresenterBeginner(Roles, beginner);
        else if (sceneArgs.NormalLoginBonusInfo is { } week)
            (_presenter, sceneArgs.NormalLoginBonusInfo) = (new TitleLoginBonusPresenterNormal(Roles, week, sceneArgs.TotalLoginBonusInfo), null);
        else if (sceneArgs.PlayerBirthdayLoginBonusInfos.TryDequeue(out var birthday)) _presenter = new TitleLoginBonusPresenterBirthday(Roles, birthday);
        return _presenter == null ? [] : [_presenter];
    }

    /// <summary>The bonus has been paid, so a staging that fails only leads on.</summary>
    async Task StartMainFlow()
    {
        await Frames.Until(static () => !SceneManager.IsMoving, GetCancellationTokenOnSceneUnload());
        try { await (_presenter?.StartFlow() ?? Task.CompletedTask); }
        catch (Exception fault) when (fault is not OperationCanceledException) { Log.Error("login bonus", fault); }
        TitleLoginBonusScene.ToNextScene(sceneArgs);
    }
}
