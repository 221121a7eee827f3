using Pelso.Scene.Dialog.Reward;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>How every bonus is staged: a greeting, today's stamp, which a tap cuts short, the receipt, and a look at tomorrow.</summary>
public abstract class TitleLoginBonusPresenter(Roles roles, TitleLoginBonusKindView page, IEnumerable<APIUserLogin.RewardInfo> rewards) : PresenterBase(roles)
{
    const double SecondsAfterStamp = 1, SecondsAtEnd = .5;

    readonly List<TitleLoginBonusIconView> _icons = [];

    protected TitleLoginBonusMainView Main { get; } = roles.View<TitleLoginBonusMainView>();
    protected TitleLoginBonusModelPrefab Files { get; } = roles.Model<TitleLoginBonusModelPrefab>();
    protected virtual string BackPath => LoginBonusCommon.NormalLoginBonusBG;

    /// <summary>A card that has no tomorrow gets the banner.</summary>
    protected virtual bool CanComplete => true;

    public sealed override async Task Prepare(CancellationToken cancellationToken)
    {
        var byDay = rewards.OrderBy(DayOf).ToList();
        var isOneDay = byDay.DistinctBy(DayOf).Count() == 1;
        page.Object.SetActive(true);
        _icons.AddRange(byDay.Select((_, index) => isOneDay ? Files.CreateIcon02(page.RowOf(index)) : Files.CreateIcon01(page.RowOf(index))));
        var back = Files.Load<Sprite>(BackPath, Token);
        await Task.WhenAll([back, TaskSetUp(), .. _icons.Zip(byDay, (icon, reward) => icon.Init(reward, Token))]);
        Main.SetBack(await back);
        Main.ScreenTouch.ScreenTouchActive(true);
        LoginBonusCommon.PlayBGM();

        static int DayOf(APIUserLogin.RewardInfo reward) => (reward as APIUserLogin.DayRewardInfo)?.Day ?? 0;
    }

    /// <summary>Done when the player wants to go on.</summary>
    public async Task StartFlow()
    {
        var today = _icons.FindAll(static icon => icon.IsToday);
        await TaskGreet();
        await TaskStamp(today);
        Main.ScreenTouch.ScreenTouchActive(false);
        await RewardReceiptCompleteDialog.Open(today.Select(static icon => icon.Info), Token);
        await TaskAfterReceipt();
    }

    protected virtual Task TaskSetUp() => Task.CompletedTask;
    protected virtual Task TaskGreet() => Task.CompletedTask;
    protected virtual void OnStamped() { }
    protected virtual Task TaskFarewell() => Frames.Delay(SecondsAtEnd, Token);

    protected virtual async Task TaskAfterReceipt()
    {
        var next = _icons.FindAll(static icon => icon.IsNext);
        if (next.Count > 0) LoginBonusCommon.PlaySeNext();
        else if (CanComplete) await Main.PlayCompleteIn(Token);
        await Task.WhenAll(next.ConvertAll(icon => icon.PlayAnimationNext(Token)));
        await TaskFarewell();
        Main.ScreenTouch.ScreenTouchActiveWithNext(true);
        await Main.ScreenTouch.OnClickScreen.FirstAsync(Token);
        SoundManager.Stop(SoundManager.PlayType.Voice);
    }

    async Task TaskStamp(List<TitleLoginBonusIconView> today)
    {
        using var race = CancellationTokenSource.CreateLinkedTokenSource(Token);
        await await Task.WhenAny(WaitGetAnimAndDelay(race.Token), Main.ScreenTouch.OnClickScreen.FirstAsync(race.Token));
        race.Cancel();
        today.ForEach(static icon => icon.SetGetIcon());
        OnStamped();

        async Task WaitGetAnimAndDelay(CancellationToken token)
        {
            if (today.Count > 0) LoginBonusCommon.PlaySeGet();
            await Task.WhenAll(today.ConvertAll(icon => icon.PlayAnimationGet(token)));
            OnStamped();
            await Frames.Delay(SecondsAfterStamp, token);
        }
    }
}
