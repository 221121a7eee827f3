/*
 * Keeps the log of a run in step with the entries held by DomainModelManager. TaskSetLog writes
 * those added since the last call, while TaskLogResume rebuilds the log turn by turn; both gather
 * entries in a ResumeLogData and pass it to TaskSetResumuLogData, which picks a writer by
 * category. They share the count _written, which marks how many entries have been dealt with and
 * so relies on a list that grows at its end. Skipped or rebuilt episodes get their lines from the
 * script through TaskEpLog.
 */
using Pelso.Scene.Adv;

namespace Pelso.Scene.Research;

public sealed partial class ResearchProgressUserData
{
    /// <summary>Turns what the server has recorded of a run into the log that the player reads.</summary>
    /// <param name="run">none in the tutorial, which writes its texts itself</param>
    public sealed partial class DataLog(ResearchModel? run) : IResearchModelLog
    {
        int _written;
        bool _isResumeAddTurn;

        public long MainCardId { get; set; }

        /// <summary>Whether the rebuilt log has opened the present turn already; it says so once.</summary>
        public bool IsResumeAddTurn() => Interlocked.Exchange(ref _isResumeAddTurn, false);

        /// <summary>Writes the entries that have come since the last time.</summary>
        /// <param name="isEpSkipped">an episode that was played has written its own lines</param>
        public async Task TaskSetLog(CancellationToken token, bool isEpSkipped)
        {
            var (all, group) = (Entries(), new ResumeLogData(false, false));
            foreach (var entry in all.Skip(_written)) group.Add(entry);
            group.SetLogPattern();
            await TaskSetResumuLogData(group, token, isEpSkipped);
            // Moved on after the group is written, so its entries still count as new if the
            // writing is cancelled.
            _written = all.Count;
        }

        /// <summary>Writes the whole run so far, turn by turn.</summary>
        public async Task TaskLogResume(CancellationToken token)
        {
            var (all, turn) = (Entries(), new ResumeLogData(true, false));
            // The ids are gathered from the whole list first, so that an entry can be matched to a
            // turn action that stands after it.
            var commands = all.Where(ResumeLogData.IsTurnActionCategory).Select(static entry => entry.RequestId).ToHashSet();
            foreach (var entry in all)
            {
                // The entry that ends a turn belongs to the next one: the old group is written and
                // closed, and the entry is then added to the new group.
                if (turn.IsTurnEnd(entry, commands.Contains(entry.RequestId), out var isSupportEffect))
                {
                    turn.SetLogPatternResume();
                    // True, because a rebuilt log has no lines from playing, so the episodes'
                    // lines must come from their scripts.
                    await TaskSetResumuLogData(turn, token, true);
                    ResearchLogManager.AddTurn();
                    turn = new(false, isSupportEffect);
                }
                turn.Add(entry);
            }
            // What remains is the turn still in progress, so no AddTurn follows it.
            turn.SetLogPattern();
            // Returning here leaves the count and the resume flag as they were.
            if (turn.IsLogListClear) return;
            (_isResumeAddTurn, _written) = (turn.IsSupportEffectOnly, all.Count);
            await TaskSetResumuLogData(turn, token, true);
        }

        static List<ResearchLogModel> Entries() => [.. DomainModelManager.GetAllResearchLogModelCollection()];

        async Task TaskSetResumuLogData(ResumeLogData group, CancellationToken token, bool isEpSkipped)
        {
            token.ThrowIfCancellationRequested();
            foreach (var entry in group.LogModelDatas)
                switch (entry.LogCategory)
                {
                    // The bonus is read from the run and not from the entry, so the run must not
                    // be null when such an entry comes.
                    case CResearchLogCategory.PartStart: SetLogAmuletValue(run!.AmuletChaostoneModel.InheritanceBonus); break;
                    case CResearchLogCategory.ResearchPartSkill: SetLogAmuletEffect(entry.ResearchPartSkillModel!); break;
                    case CResearchLogCategory.SupportEffect: SetLogSupportEffect(entry); break;
                    case CResearchLogCategory.ResearchArea: SetLogAreaSuccess(entry); break;
                    case CResearchLogCategory.ResearchHoliday: SetLogHoliday(entry); break;
                    case CResearchLogCategory.ResearchRequest: SetLogRequest(entry); break;
                    case CResearchLogCategory.TargetChek: SetLogTargetCheck(entry); break;
                    // For an episode that was played the guard fails and no other case takes the
                    // entry, so its lines are not written twice. Its rewards are a separate entry
                    // and are logged either way.
                    case CResearchLogCategory.Ep when isEpSkipped: await TaskEpLog(entry, token); break;
                    case CResearchLogCategory.EpRewardParameter: SetLogEpReward(entry, group.EpRewardInheritanceChaoskill(entry)); break;
                }
        }

        /// <summary>The lines of an episode's script, along the option that was taken.</summary>
        async Task TaskEpLog(ResearchLogModel entry, CancellationToken token)
        {
            (long Owner, long Variation, int Story, int Step, long CardId, int Num)? script = entry switch
            {
                { EpCategory: CEpCategory.ResearchEp, ResearchEpModel: { } ep } => (ep.CharaId, ep.AdvVariationId, 1, ep.Num, ep.CardId, ep.Num),
                { EpCategory: CEpCategory.CharaEp, CharaEpModel: { } ep } => (ep.CharaGroupId, 1, ep.Num, 0, run!.MainCardId, ep.Num),
                { EpCategory: CEpCategory.SupportEp, SupportEpModel: { } ep } => (ep.CharaId, ep.AdvVariationId, ep.Num, 0, ep.CardId, ep.Num),
                { EpCategory: CEpCategory.AreaEp, AreaEpModel: { } ep } => (ep.ResearchAreaId, 1, ep.Num, 0, 0, ep.Num),
                _ => null,
            };
            // If the category and its model do not go together there is no script, and nothing is
            // written.
            if (script is not var (owner, variation, story, step, cardId, num)) return;
            // Opens the episode's part of the log, which DeleteResearchAdv ends below; the card,
            // the number and the lines have to be set in between.
            ResearchLogManager.CreateResearchAdv();
            // Area episodes carry 0 here, as they have no card.
            if (cardId > 0) ResearchLogManager.SetAdvStoryCardId(cardId);
            ResearchLogManager.SetAdvStoryNum(num);
            // These are the same five numbers that DataAdv.Set stores: a main card's episode has
            // story 1 and its number as the step. The recorded choice decides which branch is
            // followed.
            await AdvUtil.CreateAdvScenarioLog(new(false, (int)entry.EpCategory, (int)owner, variation, story, step), [entry.EpChoiceNo], token);
            ResearchLogManager.DeleteResearchAdv();
        }
    }
}
