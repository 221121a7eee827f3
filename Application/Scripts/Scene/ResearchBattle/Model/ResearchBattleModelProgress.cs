/*
 * Carries a run's end from loading to its closing episode. The constructor builds one
 * transformation record from the ending and the main card and shares it with the resource handler,
 * so both work from the same paths. Download and Load must have finished before Initalize, which
 * hands the loaded assets to the views through delegates that the presenter has set by then.
 * TaskResearchAdv comes last: it opens the log, plays or passes over the episode, reports it to
 * the server and deletes the log entries.
 */
using Pelso.CommonComponent.ResearchLog;
using Pelso.Scene.Adv;
using Pelso.Scene.Research;
using Pelso.ServerData;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Scene.ResearchBattle;

/// <summary>What the end of a run shows and loads, and its closing episode.</summary>
public sealed partial class ResearchBattleModelProgress : CancellableModel, IResearchLogModel
{
    const int ClosingStoryNum = 4, RunEpisodes = 1, ClosingEpisodes = 2;

    readonly ResearchBattleScene.SceneArgs _sceneArgs;
    readonly ResearchBattleQuarvelEffect _quarvelEffect;

    public ResearchBattleModelProgress(ResearchBattleScene.SceneArgs sceneArgs)
    {
        (_sceneArgs, _quarvelEffect) = (sceneArgs, new(sceneArgs.EdEpType, sceneArgs.MainCard));
        // The handler's constructor reads paths from the effect at once, so the effect has to be
        // assigned first.
        Resources = new(sceneArgs, _quarvelEffect);
        LogControl = new()
        {
            FuncGetResouceTypeCard = Resources.GetLogCardIcon, FuncGetResouceTypeChrIcon = Resources.GetLogChrIcon,
            FuncGetResouceTypeAreaIcon = Resources.GetLogAreaIcon, FuncGetResouceTypeRestIcon = Resources.GetLogRestIcon,
        };
    }

    public ResearchBattleResourceHandler Resources { get; }
    public ResearchLogControl LogControl { get; }
    public bool IsAuto => _sceneArgs.AutoSkipType.HasFlag(AutoSkipType.Auto);

    /// <summary>Is told whether it plays by itself, and gives the marks back as the player has left them.</summary>
    public Func<AdvScenarioId, bool, (bool IsFavorite, bool IsBookmark), Task<(bool IsFavorite, bool IsBookmark)>> FuncAdvPlay { get; set; } = null!;
    public Action ActionDeactive { get; set; } = null!;
    public Action<ResearchBattleTorixSpineData> ActionSetStagingData { get; set; } = null!;
    public Action<ResearchBattleQuarvelEffectData> ActionQuarvelEffectInitilize { get; set; } = null!;
    public Action<DResearchBattleStart> ActionSetDResearchBattleStart { get; set; } = null!;

    CharaModel Hero => _quarvelEffect.CharaModel;
    /// <summary>
    /// Looked up on each use, so a state read here is that of the manager's present run, and a run
    /// must exist.
    /// </summary>
    static ResearchModel Run => DomainModelManager.GetResearchModel()!;

    public override Task Download(CancellationToken cancellationToken) => Resources.Download(cancellationToken);
    public override Task Load(CancellationToken cancellationToken) => Resources.TaskAllLoad(cancellationToken);

    public override Task Unload(CancellationToken cancellationToken)
    {
        Resources.Dispose();
        return Task.CompletedTask;
    }

    /// <summary>Hands the views what has been loaded.</summary>
    public void Initalize()
    {
        ActionSetStagingData(Resources.GetStagingData());
        ActionQuarvelEffectInitilize(Resources.GetEffectData());
        ActionSetDResearchBattleStart(Hero.DResearchBattleStart);
    }

    /// <summary>
    /// In debug each state counts as the current one, and the short circuit keeps Run from being
    /// read, since that route needs no run.
    /// </summary>
    public bool IsExecute(CResearchState state) => _sceneArgs.IsDebug || Run.CurrentResearchState == state;

    public Task TaskOpenLog() => LogControl.TaskLog(true, Token);

    /// <summary>The server is told of it also when it is passed over.</summary>
    public async Task TaskResearchAdv()
    {
        ActionDeactive();
        var (card, attribute, episode) = (_sceneArgs.MainCard, _quarvelEffect.QuarvelAttribute, DomainModelManager.GetResearchEpModel(Run.CurrentEpId)!);
        await TaskBeginLog(card);
        var marks = (episode.IsFavorite, episode.IsBookmark);
        // Tells which of the card's two attributes the ending has: 1 or 2, or 0 for neither. If
        // both are the same, 1 wins.
        var slot = attribute == card.AttributeType1 ? 1 : attribute == card.AttributeType2 ? 2 : 0;
        // HasFlag wants both bits at once. An open episode asks for Skip and Already, 2 + 4 = 6;
        // settings of Auto, Skip and Unready, 1 + 2 + 8 = 11, lack the 4, so it is played.
        if (!_sceneArgs.AutoSkipType.HasFlag(AutoSkipType.Skip | (episode.IsOpen ? AutoSkipType.Already : AutoSkipType.Unready)))
            marks = await FuncAdvPlay(new(false, RunEpisodes, (int)card.CharaModel.Chara, _sceneArgs.AdvVariation, ClosingEpisodes, slot), IsAuto, marks);
        // When the episode was passed over, marks still holds the values read from it, so the
        // request sends them unchanged.
        await APIReadResearchEp.Request(Run.CurrentEpId, EpChoiceType.Choice_1, marks.IsFavorite, marks.IsBookmark, Token);
        // Deleted only once the request has returned; if it throws, both entries stay.
        ResearchLogManager.DeleteResearchAdv();
        ResearchLogManager.DeleteResearchResearch();
    }

    async Task TaskBeginLog(CardModel card)
    {
        var log = ResearchScene.GetResearchLog(Run);
        log.MainCardId = card.CardId;
        await log.TaskLogResume(Token);
        ResearchLogManager.CreateResearchAdv();
        ResearchLogManager.SetAdvStoryCardId(card.CardId);
        ResearchLogManager.SetAdvStoryNum(ClosingStoryNum);
        ResearchLogManager.SetEpAttribute((int)_quarvelEffect.QuarvelAttribute);
    }
}
