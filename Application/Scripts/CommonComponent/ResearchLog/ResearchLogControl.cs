namespace Pelso.CommonComponent.ResearchLog;

/// <summary>Opens the last turns of the run's log in a window, and waits until the player has closed it.</summary>
public sealed class ResearchLogControl
{
    const long GuideCardId = 1001;

    ResearchLogView _view = null!;
    bool _isClose;

    public Func<long, Sprite?> FuncGetResouceTypeCard { get; set; } = null!;
    public Func<long, Sprite?> FuncGetResouceTypeChrIcon { get; set; } = null!;
    public Func<Sprite?> FuncGetResouceTypeRestIcon { get; set; } = null!;
    public Func<Sprite?> FuncGetResouceTypeAreaIcon { get; set; } = null!;

    public void Connect(ResearchLogView view)
    {
        _view = view;
        view.SetCloseButtonAction(LogClose);
    }

    public void LogClose()
    {
        SoundManager.PlaySeCancel();
        _isClose = true;
    }

    /// <summary>Leaves the tap gate as it has found it.</summary>
    /// <param name="isAdv">opened from an episode, whose lines are then unfolded</param>
    public async Task TaskLog(bool isAdv, CancellationToken token)
    {
        using var open = CancellationTokenSource.CreateLinkedTokenSource(token);
        _isClose = false;
        using (ScreenTapManager.HoldTap())
            await _view.TaskOpen(Array.ConvertAll(ResearchLogManager.GetResearchTextDataList(), WithIcon), isAdv, open.Token);
        BackActionManager.SetBackKeyAction(LogClose, open.Token);
        await Frames.Until(() => _isClose, token);
        open.Cancel();
        using (ScreenTapManager.HoldTap()) await _view.TaskClose(token);
        SoundManager.Stop(SoundManager.PlayType.Voice);
    }

    LogData WithIcon(ResearchLogManager.ResearchLogTextData row) => row switch
    {
        { isAdv: true } and ({ cardId: GuideCardId } or { EpType: CEpCategory.CharaEp }) => new(row, FuncGetResouceTypeChrIcon(row.cardId), IsTypeNoRarity: true),
        { isAdv: true, EpType: CEpCategory.HolidayEp } => new(row, FuncGetResouceTypeRestIcon()),
        { isAdv: true, EpType: CEpCategory.AreaEp } => new(row, FuncGetResouceTypeAreaIcon()),
        _ => new(row, FuncGetResouceTypeCard(row.cardId), DomainModelManager.GetCardModel(row.cardId)?.Rarity),
    };

    /// <param name="Rarity">of a card's frame; without one and without <paramref name="IsTypeNoRarity"/> the picture is a plain logo</param>
    public sealed record LogData(ResearchLogManager.ResearchLogTextData Row, Sprite? IconSprite, CCardRarity? Rarity = null, bool IsTypeNoRarity = false);
}
