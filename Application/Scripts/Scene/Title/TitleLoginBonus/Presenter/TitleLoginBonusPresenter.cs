/*
 * Runs the common sequence of a login bonus and leaves the steps that differ to subclasses.
 * Prepare fills the view through TaskSetUp and starts the entrance; StartFlow waits for that
 * entrance and then runs greeting, stamp, receipt and TaskAfterReceipt. Prepare must come first,
 * since it creates the touch screen that the flow listens to. The scene arguments have already
 * lost the bonus staged here, so passing them on leads to the next one or home.
 */
using Pelso.Scene.Dialog.Reward;
using static Pelso.Scene.Title.TitleLoginBonus.TitleLoginBonusModelLoginStatus;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>How every bonus is staged: a greeting, today's stamp, which a tap cuts short, the receipt, and a look at tomorrow.</summary>
public abstract class TitleLoginBonusPresenter(Roles roles, TitleLoginBonusScene.SceneArgs sceneArgs) : PresenterBase(roles)
{
    /// <summary>It is the first tune of the home screen too, and plays on there.</summary>
    const string Music = "Sound02_0001_0021";
    const double SecondsAfterStamp = 1;

    readonly TitleLoginBonusMainView _mainView = roles.View<TitleLoginBonusMainView>();
    readonly TitleLoginBonusModelSprite _modelSprite = roles.Model<TitleLoginBonusModelSprite>();
    ScreenTouchView _screenTouchView = null!;
    /// <summary>
    /// Started in Prepare and awaited in StartFlow, where a failure of the animation comes to light
    /// as well.
    /// </summary>
    Task _entrance = Task.CompletedTask;

    protected TitleLoginBonusBackView BackView { get; } = roles.View<TitleLoginBonusBackView>();
    protected TitleLoginBonusModelPrefab ModelPrefab { get; } = roles.Model<TitleLoginBonusModelPrefab>();
    protected TitleLoginBonusModelLoginStatus ModelLoginStatus { get; } = roles.Model<TitleLoginBonusModelLoginStatus>();

    /// <summary>What the receipt lists.</summary>
    protected abstract IEnumerable<ICommonItemRewardInfo> TodayRewards { get; }

    /// <summary>The entrance is not waited for here, so that it is seen while the scene fades in.</summary>
    public sealed override async Task Prepare(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        BackView.Init(_modelSprite.NormalBg);
        SetActiveLoginBonusObject();
        CreateTouchScreen();
        await TaskSetUp();
        _entrance = _mainView.PlayInAnimation(Token);
        _screenTouchView.ScreenTouchActive(true);
        LoginBonusCommon.PlayBGM(Music);
    }

    public async Task StartFlow(CancellationToken cancellationToken)
    {
        await _entrance;
        await TaskUpdate(cancellationToken);
    }

    protected abstract Task TaskSetUp();
    protected virtual Task TaskGreet() => Task.CompletedTask;
    protected abstract Task PlayGetAnimation(CancellationToken cancellationToken);
    /// <summary>
    /// May come after the animation has ended, as a tap during the pause that follows it lands here
    /// too.
    /// </summary>
    protected abstract void SkipPlayingAnimation();
    /// <summary>
    /// Last step of the flow: it must arm the touch screen or change scene itself, as nothing after
    /// it leads on.
    /// </summary>
    protected abstract Task TaskAfterReceipt();

    /// <summary>The next tap leads on.</summary>
    protected void ArmTouchScreen()
    {
        _screenTouchView.ActionTouchScreen = () =>
        {
            SoundManager.Stop(SoundManager.PlayType.Voice);
            TitleLoginBonusScene.ToNextScene(sceneArgs);
        };
        _screenTouchView.ScreenTouchActiveWithNext(true);
    }

    void CreateTouchScreen() => _screenTouchView = ModelPrefab.CreateScreenTouchNext();

    void SetActiveLoginBonusObject()
    {
        var kind = ModelLoginStatus.CurrentLoginType;
        _mainView.SetActiveLimitLoginBonus(kind == LoginType.Limited);
        _mainView.SetActiveNewcomerLoginBonus(kind == LoginType.Beginner);
        _mainView.SetActiveNormalLoginBonus(kind == LoginType.Normal);
        _mainView.SetActivebirthdayLoginBonus(kind == LoginType.PlayerBirthday);
    }

    async Task TaskUpdate(CancellationToken cancellationToken)
    {
        using var tokenSource = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        await TaskGreet();
        // WhenAny yields the task that finished first, and the second await rethrows its failure.
        // With a stamp of 2 seconds the race ends after 3, or at the tap if that is earlier.
        await await Task.WhenAny(waitGetAnimAndDelay(tokenSource.Token), skipGetAnim(tokenSource.Token));
        // Stops the loser. If the wait for a tap lived on, the later tap that leads on would also
        // skip the animation.
        tokenSource.Cancel();
        _screenTouchView.ScreenTouchActive(false);
        // Takes the outer token, because the linked one is cancelled by now.
        await RewardReceiptCompleteDialog.Open(TodayRewards, cancellationToken);
        await TaskAfterReceipt();

        async Task waitGetAnimAndDelay(CancellationToken token)
        {
            await PlayGetAnimation(token);
            await Frames.Delay(SecondsAfterStamp, token);
        }

        async Task skipGetAnim(CancellationToken token)
        {
            await _screenTouchView.OnClickScreen.FirstAsync(token);
            SkipPlayingAnimation();
        }
    }
}
