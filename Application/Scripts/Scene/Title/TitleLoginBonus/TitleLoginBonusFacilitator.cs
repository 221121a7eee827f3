/*
 * Builds the models and the one presenter for this visit's bonus and runs its flow. The
 * constructor lets the login status take a bonus out of the arguments, then adds the models of
 * that kind. CreatePresenters makes the matching presenter, which looks those models up through
 * Roles. Start launches the flow without waiting for it to end.
 */
using Pelso.Scene.Dialog.Reward;
using static Pelso.Scene.Title.TitleLoginBonus.TitleLoginBonusModelLoginStatus;

namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusFacilitator : SceneFacilitatorBase
{
    readonly TitleLoginBonusScene.SceneArgs _sceneArgs;
    readonly TitleLoginBonusModelLoginStatus _status;
    TitleLoginBonusPresenter? _presenter;

    public TitleLoginBonusFacilitator(TitleLoginBonusScene.SceneArgs sceneArgs, SceneObject sceneRoot) : base(sceneRoot)
    {
        // One draw serves both the spoken lines and the figure loaded below, so that they belong
        // to the same hero.
        var chara = new TitleLoginBonusModelDLoginChara();
        (_sceneArgs, _status) = (sceneArgs, new(sceneArgs));
        AddModels(chara, _status, new TitleLoginBonusModelPrefab(sceneRoot), new TitleLoginBonusModelSprite());
        // A new kind needs its models here and its presenter in CreatePresenters, because a
        // presenter looks up its models as it is constructed.
        AddModels(_status switch
        {
            { LimitedLoginBonusInfo: { } limited } =>
                [new TitleLoginBonusModelLimitedReward(limited), new TitleLoginBonusModelLimitedSprite(limited.LimitedLoginBonusDirectionId)],
            { BeginnerLoginBonusInfo: { } beginner } => [new TitleLoginBonusModelBeginnerReward(beginner)],
            { CurrentLoginType: LoginType.PlayerBirthday } => [new TitleLoginBonusModelLive2dMotion()],
            { CurrentLoginType: LoginType.Normal } =>
                [new TitleLoginBonusModelNormalLoginDays(), new TitleLoginBonusModelNormalReward(), new TitleLoginBonusModelSkeletonAsset(chara.CharaId)],
            _ => Array.Empty<ModelBase>(),
        });
    }

    /// <summary>It leads on by itself, and only once.</summary>
    public override bool CanStay => false;

    public override async Task Start(CancellationToken cancellationToken)
    {
        await base.Start(cancellationToken);
        MethodCompiler.CompileAround(typeof(RewardReceiptCompleteDialog));
        // Uses the unload token, since the flow outlasts Start and leaving the scene has to end
        // it.
        StartMainFlow(GetCancellationTokenOnSceneUnload()).Forget("login bonus");
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        // The view may be missing, and is then passed over.
        GetView<TitleLoginBonusNormalView>()?.Destory();
        return base.Unload(cancellationToken);
    }

    protected override PresenterBase[] CreatePresenters()
    {
        _presenter = _status.CurrentLoginType switch
        {
            LoginType.Limited => new TitleLoginBonusPresenterLimited(Roles, _sceneArgs),
            LoginType.Beginner => new TitleLoginBonusPresenterBeginner(Roles, _sceneArgs),
            LoginType.PlayerBirthday => new TitleLoginBonusPresenterBirthday(Roles, _sceneArgs),
            LoginType.Normal => new TitleLoginBonusPresenterNormal(Roles, _sceneArgs),
            _ => null,
        };
        return _presenter == null ? [] : [_presenter];
    }

    /// <summary>The bonus has been paid, so a staging that fails only leads on, as does a visit with nothing to stage.</summary>
    async Task StartMainFlow(CancellationToken cancellationToken)
    {
        // Neither the staging nor a move onward begins while the move into this scene is still
        // running.
        await Frames.Until(static () => !SceneManager.IsMoving, cancellationToken);
        try
        {
            if (_presenter == null) TitleLoginBonusScene.ToNextScene(_sceneArgs);
            else await _presenter.StartFlow(cancellationToken);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            // Cancellation is not caught here, so unloading the scene does not start another move.
            // The failed bonus has already left the arguments and is not staged again.
            Log.Error("login bonus", fault);
            TitleLoginBonusScene.ToNextScene(_sceneArgs);
        }
    }
}
