/*
 * Runs the log window from opening to closing. TaskLog turns the stored rows into entries with
 * pictures, lets the view build them during the opening animation, and then waits for LogClose,
 * which the close button and the back key both call. The animation, the building and the pictures
 * come through delegates that must be set before TaskLog; only ActionStoryLogClose may be missing.
 */
namespace Pelso.CommonComponent.ResearchLog;

/// <summary>Opens the last turns of the run's log in a window, and waits until the player has closed it.</summary>
public sealed class ResearchLogControl
{
    const long GuideCardId = 1001;

    /// <summary>
    /// Set by LogClose and polled by TaskLog, which alone does the closing.
    /// </summary>
    bool _isClose;

    public Func<bool, Action?, CancellationToken, Task> FuncTaskPlayAnimation { get; set; } = null!;
    public Action<IResearchLogLines[], bool> CreateLogData { get; set; } = null!;
    public Action? ActionStoryLogClose { get; set; }
    public Action<CancellationToken> ActionSetCloseCancellationToken { get; set; } = null!;
    public Func<long, Sprite?> FuncGetResouceTypeCard { get; set; } = null!;
    public Func<long, Sprite?> FuncGetResouceTypeChrIcon { get; set; } = null!;
    public Func<Sprite?> FuncGetResouceTypeRestIcon { get; set; } = null!;
    public Func<Sprite?> FuncGetResouceTypeAreaIcon { get; set; } = null!;

    /// <summary>
    /// A call during the opening animation is not lost: the flag stays set and the window closes as
    /// soon as the animation ends.
    /// </summary>
    public void LogClose()
    {
        SoundManager.PlaySeCancel();
        _isClose = true;
    }

    /// <summary>Leaves the tap gate as it has found it.</summary>
    /// <param name="isAdv">opened from an episode, whose lines are then unfolded</param>
    public async Task TaskLog(bool isAdv, CancellationToken token)
    {
        // Lives as long as the window is open, and also ends if the caller's token does.
        using var open = CancellationTokenSource.CreateLinkedTokenSource(token);
        var entries = Array.ConvertAll(ResearchLogManager.GetResearchTextDataList(), WithIcon);
        // Reset before the back key is bound, or a flag left from the last visit would close the
        // window at once.
        _isClose = false;
        BackActionManager.SetBackKeyAction(LogClose, open.Token);
        // Taps are held only while the animation runs; the entries are built by the callback
        // within it.
        using (ScreenTapManager.HoldTap()) await FuncTaskPlayAnimation(true, () => CreateLogData(entries, isAdv), token);
        // Comes after the opening because the panels that take the token are built during it.
        ActionSetCloseCancellationToken(open.Token);
        await Frames.Until(() => _isClose, token);
        // Releases the back key and ends pending voice replays before the window starts to close.
        open.Cancel();
        ActionStoryLogClose?.Invoke();
        using (ScreenTapManager.HoldTap()) await FuncTaskPlayAnimation(false, null, token);
        SoundManager.Stop(SoundManager.PlayType.Voice);
    }

    /// <summary>
    /// The order of the cases matters: episodes with a picture of their own come before the card
    /// lookup, which would otherwise catch them. An episode row with card 1001 gets the character
    /// icon, whatever its EpType, while a plain row with 1001 goes on to the lookup. If no card is
    /// found either, the entry has no sprite and its icon stays hidden.
    /// </summary>
    IResearchLogLines WithIcon(ResearchLogManager.ResearchLogTextData row) => row switch
    {
        { isAdv: true } and ({ cardId: GuideCardId } or { EpType: CEpCategory.CharaEp }) =>
            new LogData(row) { IconSprite = FuncGetResouceTypeChrIcon(row.cardId), IsTypeNoRarity = true },
        { isAdv: true, EpType: CEpCategory.HolidayEp } => new(row) { IconSprite = FuncGetResouceTypeRestIcon(), IsTypeCardIcon = false },
        { isAdv: true, EpType: CEpCategory.AreaEp } => new(row) { IconSprite = FuncGetResouceTypeAreaIcon(), IsTypeCardIcon = false },
        _ when DomainModelManager.GetCardModel(row.cardId) is { } card => new(row) { IconSprite = FuncGetResouceTypeCard(row.cardId), Rarity = card.Rarity },
        _ => new LogData(row) { IsTypeCardIcon = false },
    };

    /// <summary>
    /// Reads through to the row and adds only what the picture needs.
    /// </summary>
    sealed class LogData(ResearchLogManager.ResearchLogTextData row) : IResearchLogLines
    {
        public bool IsAdv => row.isAdv;
        public string TextTitle => row.TextResearchTtitle;
        public string TextResearch => row.textResearch.TrimEnd();
        public string Title => row.title;
        public string EpTypeName => row.epTypeName;
        public int EpAttribute => row.EpAttribute;
        /// <summary>
        /// A row without lines gives an empty array, so panels can loop without a null check.
        /// </summary>
        public (string Text, string Speaker, bool IsChoice, string? SpeakerType, string? CueSheet, string? CueName)[] TextAdv => row.textAdv ?? [];
        public Sprite? IconSprite { get; init; }
        public bool IsTypeCardIcon { get; init; } = true;
        public bool IsTypeNoRarity { get; init; }
        public CCardRarity Rarity { get; init; }
    }
}
