using Pelso.Live2D;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>
/// How the rest of the game plays the script that <see cref="AdvUtil.Scenario"/> names: set up, initialise, wait for the assets, register, play.
/// The end task tells when it is over.
/// </summary>
public sealed class AdvController : Component
{
    [Field] AdvView _view = null!;
    [Field] bool _notViewScene = true;
    CancellationToken? _loading;
    AdvBasicDataSet? _assetMaster;
    AdvScenarioDataSet? _assetScenario;

    public AdvView View => _view;
    public bool NotViewScene { get => _notViewScene; set => _notViewScene = value; }
    public bool IsVoiceDL { get; set; } = true;
    /// <summary>Is told the answer of an episode by <see cref="SendResearchAdvChoice"/>.</summary>
    public Action<EpChoiceType>? ChoiceSelectAct { get; set; }
    public Func<Task>? ResearchLogOpenTask { get => _view.ResearchLogOpenTask; set => _view.ResearchLogOpenTask = value; }
    AdvCommandData Data => _view.CommandData;

    public void SetUpLibrary()
    {
        AdvView.Instance = _view;
        AdvUtil.InitToken((_loading = Object.Token).Value);
        AdvUtil.IsActual = _notViewScene;
    }

    /// <summary>The next initialisation takes these in place of the chosen script.</summary>
    public void SetDataSets(AdvBasicDataSet master, AdvScenarioDataSet script) => (_assetMaster, _assetScenario) = (master, script);

    public Task InitializeAdv() => Initialize(_view.InitializeAdv, AdvUtil.Scenario);

    public Task InitializeResearchAdv() => Initialize(_view.InitializeResearchAdv, AdvUtil.Scenario with { IsStory = false });

    public async Task WaitLoadAsset()
    {
        await _view.MasterData.LoadResource();
        Data.OnDataSet(_view.MasterData.Tables);
    }

    public void RegisterCommands()
    {
        _view.GetStartCommand =
            Data.AdvStartResumeCommandIndex != 0 ? Data.GetStartCommandView : Data.ResumeCommandIndex != 0 ? Data.GetReStartCommand : Data.GetStartCommand;
        (_view.GetNextCommand, _view.GetBackCommand, _view.GetEndCommand) = (Data.GetNextCommand, Data.GetBackCommand, Data.GetEndCommand);
    }

    public void AdvPlay() => _view.StartCommand();

    public void ResumeAdvAuto()
    {
        if (AdvUtil.IsAdvAuto) _view.ContinueAuto();
    }

    public void SetAdvEndTask(Func<Task> task) => _view.AdvEndTask = task;

    /// <summary>After one episode; the next may follow on the same view.</summary>
    public void Release()
    {
        _view.Release();
        Live2dController.UndoCurrentToken();
    }

    public void ReleaseAll()
    {
        _view.Release();
        AdvUtil.AdvResourceRelease(false);
    }

    public void SetResumeCommandIndex(int index) => Data.ResumeCommandIndex = index;

    /// <summary>Not 0 when the script has stopped at its battle.</summary>
    public int GetResumeCommandIndex() => Data.ResumeCommandIndex;

    public void SetAdvViewResumeCommandIndex(int battle) => Data.AdvStartResumeCommandIndex = battle;

    public void SetTutorial(bool isTutorial) => _view.IsTutorial = isTutorial;

    public void NextTutorialOff() => _view.NextTutorialOff();

    public void SetFavorite(bool isFavorite) => _view.SetAdvFavrite(isFavorite);

    public bool GetFavorite() => _view.IsFavoriteOn;

    public void SetBookMark(bool isBookMark) => _view.SetResearchAdvBookMark(isBookMark);

    public bool GetBookMark() => _view.IsBookMarkOn;

    public void SetContinuousPlay(bool isContinuous)
    {
        if (isContinuous) _view.AdvContinuousPlayToggle();
    }

    public bool GetContinuous() => _view.IsContinuousPlayOn;

    /// <param name="taken">bit n: special answer n has been given before</param>
    public void SetSpecialChoiced(long taken) => _view.SpecialChoicedNum = taken;

    public void SetSpecialChoiceAnswer(int answer)
    {
        if (answer != 0) _view.SpecialChoiceAnswerId = answer;
    }

    public int GetSelectSpecialChoice() => _view.SelectSpecialChoiceId;

    public bool GetAllSkip() => _view.IsAllSkip;

    public void SetAutoChoiceSelect(EpChoiceType choice) => _view.ResearchAutoChoiceSelect = choice;

    public void SendResearchAdvChoice()
    {
        ChoiceSelectAct?.Invoke(_view.EpChoiceType);
        ChoiceSelectAct = null;
        _view.EpChoiceType = _view.ResearchAutoChoiceSelect = EpChoiceType.None;
    }

    public void SetCardModel(CardModel? card) => _view.CardModel = card;

    /// <summary>What the answers of the episode bring, in their order. Of the four kinds only that of the episode at hand has a list.</summary>
    public void SetResearchEpRewardInfo(IReadOnlyList<ChoiceRewardInfo>? rewards) => _view.ResearchChoiceRewardList = rewards;

    public void SetCharaEpRewardInfo(IReadOnlyList<ChoiceRewardInfo>? rewards) => _view.CharaChoiceRewardList = rewards;

    public void SetSupportEpRewardInfo(IReadOnlyList<ChoiceRewardInfo>? rewards) => _view.SupportChoiceRewardList = rewards;

    public void SetAreaEpRewardInfo(IReadOnlyList<ChoiceRewardInfo>? rewards) => _view.AreaChoiceRewardList = rewards;

    /// <summary>A scene that is left in the middle of an episode has released nothing.</summary>
    protected override void OnDestroyed()
    {
        if (AdvUtil.AdvCancellationToken == _loading) AdvUtil.AdvResourceRelease(false);
    }

    async Task Initialize(Func<Task> initializeView, AdvScenarioId scenario)
    {
        AdvUtil.AdvCancellationToken.ThrowIfCancellationRequested();
        _view.IsVoiceDL = _view.MasterData.IsVoiceDL = IsVoiceDL;
        await initializeView();
        if (_assetScenario == null)
            (_assetMaster, _assetScenario) = await AdvUtil.LoadScript(scenario.Path, AdvUtil.AdvCancellationToken, AdvUtil.AdvUnloadSource!.Token);
        _view.Player = AdvUtil.IsActual ? AdvPlayer.Of(DomainModelManager.GetUserStatusModel()) : AdvPlayer.Default;
        _view.MasterData.Init(_assetMaster!, _assetScenario);
        (_assetMaster, _assetScenario) = (null, null);
        _view.SetAdvLogTitle();
    }
}
