using static Pelso.Definitions.CResearchLogCategory;

namespace Pelso.Scene.Research;

/// <summary>The log entries of one turn, or of one answer, and the order in which they are read.</summary>
/// <param name="isRunStart">the group that begins the run</param>
/// <param name="isSupportEffectEnd">the group begins with the support effects of a turn's start, so its command is still to come</param>
public sealed class ResumeLogData(bool isRunStart, bool isSupportEffectEnd)
{
    const int ClosingEpisode = 3;

    readonly List<ResearchLogModel> _logModels = [];
    readonly bool _iResearchStartTurn = isRunStart;
    bool _isTurnEndLock = isRunStart, _isSupportEffectEnd = isSupportEffectEnd, _oneshotTargetCheck = true;

    public long LastRequestId { get; private set; }

    /// <summary>In the order of reading; entries that no pattern takes are not written.</summary>
    public List<ResearchLogModel> LogModelDatas { get; } = [];
    public bool IsSupportEffectOnly { get; private set; }

    /// <summary>The run has begun, but its opening episode is still to be read.</summary>
    public bool IsLogListClear => _iResearchStartTurn && !LogModelDatas.Exists(IsResearchEp);

    public void Add(ResearchLogModel entry)
    {
        _logModels.Add(entry);
        LastRequestId = entry.RequestId;
        if (entry.LogCategory == TargetChek && _oneshotTargetCheck) (_oneshotTargetCheck, _isTurnEndLock) = (false, true);
    }

    /// <summary>A turn begins with the first support effect or command of a new request.</summary>
    /// <param name="isCommand">the entry's request was a command, whose own support effects stand before it</param>
    public bool IsTurnEnd(ResearchLogModel entry, bool isCommand, out bool isSupportEffect)
    {
        isSupportEffect = entry.LogCategory == SupportEffect && !isCommand;
        if (_isTurnEndLock) _isTurnEndLock = !isCommand;
        else if (entry.RequestId == LastRequestId) return false;
        else if (isCommand && _isSupportEffectEnd) _isSupportEffectEnd = false;
        else return isCommand || isSupportEffect;
        return false;
    }

    /// <summary>The skill that came with an episode's reward.</summary>
    public ResearchLogModel? EpRewardInheritanceChaoskill(ResearchLogModel reward) =>
        LogModelDatas.Find(entry => entry.LogCategory == InheritanceChaoskill && entry.RequestId == reward.RequestId);

    public void SetLogPattern()
    {
        if (_logModels.Count == 0 || SetTargetCheck()) return;
        if (_logModels.Find(IsResearchEp)?.ResearchEpModel?.Num != ClosingEpisode) SetPartStart();
        SetPartSkill();
        SetPattern();
    }

    public void SetLogPatternResume()
    {
        if (_logModels.Count == 0 || SetTargetCheck()) return;
        if (_iResearchStartTurn)
        {
            SetPartStart();
            SetPartSkill();
        }
        SetPattern();
    }

    public static bool IsTurnActionCategory(ResearchLogModel entry) => entry.LogCategory is ResearchArea or ResearchHoliday or ResearchRequest;
    static bool IsResearchEp(ResearchLogModel entry) => entry is { LogCategory: Ep, EpCategory: CEpCategory.ResearchEp };

    bool SetTargetCheck()
    {
        if (_logModels.Find(static entry => entry.LogCategory == TargetChek) is not { } check) return false;
        SetPattern(episodesBefore: check.RequestId);
        _logModels.Remove(check);
        LogModelDatas.Add(check);
        SetPartStart();
        SetPartSkill();
        SetPattern();
        return true;
    }

    /// <summary>The part's episode without its reward, and the support effects from before it.</summary>
    void SetPartStart()
    {
        if (_logModels.Find(IsResearchEp) is not { } episode) return;
        _logModels.Remove(episode);
        GetRemoveLogModel(EpRewardParameter, requestId: episode.RequestId);
        LogModelDatas.AddRange([episode, .. GetRemoveLogModel(SupportEffect, isWholeRequest: true, before: episode.RequestId)]);
    }

    void SetPartSkill()
    {
        if (GetRemoveLogModel(PartStart) is not [var start]) return;
        LogModelDatas.AddRange(
            [start, .. GetRemoveLogModel(ResearchPartSkill, isWholeRequest: true), .. GetRemoveLogModel(SupportEffect, isWholeRequest: true, start.RequestId)]);
    }

    /// <summary>What came before the command, its support effects, the command, then each episode with its reward.</summary>
    void SetPattern(long episodesBefore = 0)
    {
        var command = _logModels.Find(IsTurnActionCategory);
        if (command != null)
        {
            _logModels.Remove(command);
            LogModelDatas.AddRange(_logModels.Where(entry => entry.RequestId < command.RequestId).OrderBy(static entry => entry.LogNo));
            _logModels.RemoveAll(entry => entry.RequestId < command.RequestId);
        }
        LogModelDatas.AddRange(GetRemoveLogModel(SupportEffect, isWholeRequest: true, command?.RequestId ?? 0));
        if (command != null) LogModelDatas.Add(command);
        while (GetRemoveLogModel(Ep, before: episodesBefore) is [var episode])
        {
            LogModelDatas.AddRange([episode, .. GetRemoveLogModel(EpRewardParameter, requestId: episode.RequestId),
                .. GetRemoveLogModel(InheritanceChaoskill, requestId: episode.RequestId)]);
        }
        IsSupportEffectOnly = LogModelDatas.TrueForAll(static entry => entry.LogCategory == SupportEffect);
    }

    /// <summary>Takes the first such entry out of the pool: of that request, or of one before that, or of any.</summary>
    List<ResearchLogModel> GetRemoveLogModel(CResearchLogCategory category, bool isWholeRequest = false, long requestId = 0, long before = 0)
    {
        var first = _logModels.Find(entry => entry.LogCategory == category
            && (requestId != 0 ? entry.RequestId == requestId : before == 0 || entry.RequestId < before));
        if (first == null) return [];
        var taken = isWholeRequest ? _logModels.FindAll(entry => entry.LogCategory == category && entry.RequestId == first.RequestId) : [first];
        _logModels.RemoveAll(taken.Contains);
        return taken;
    }
}
