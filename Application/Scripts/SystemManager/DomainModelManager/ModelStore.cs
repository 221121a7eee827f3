using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;

namespace Pelso.SystemManager;

/// <summary>
/// All models of the game, linked to one another. A store is built as a whole and shown when it is complete;
/// from then on it follows the server's answers, one change at a time.
/// </summary>
internal sealed partial class ModelStore
{
    readonly Lock _changing = new();
    readonly List<IModelSet> _sets;

    public ModelStore(IModelSource source)
    {
        Rows = new ModelRows(source, this);
        _sets = [.. typeof(ModelStore).GetProperties().Select(p => p.GetValue(this)).OfType<IModelSet>()];
    }

    public ModelRows Rows { get; }

    /// <summary>A run that is open in the store before this one stays open.</summary>
    public void Build(ModelStore? previous)
    {
        var sets = _sets.Where((set, i) => !set.IsOfRun || previous is { } old && old._sets[i].IsPresent).ToList();
        InParallel(sets, set => set.Build(Rows));
        InParallel(sets, set => set.Link(this));
    }

    public void Change(Action<ModelStore> change)
    {
        lock (_changing)
        {
            change(this);
        }
    }

    /// <summary>Links what has changed since the last time, of every kind.</summary>
    public void Link() => _sets.ForEach(set => set.Link(this));

    public void Create(IModelSet set)
    {
        set.Build(Rows);
        foreach (var other in _sets.Where(s => s.IsOfRun))
        {
            other.LinkAllAgain();
        }
    }

    public void Give(RewardUpdate update)
    {
        Give(Given(update.UStatus));
        Give(Given(update.UItem));
        Give(Given(update.UDearnessItem));
        Give(Given(update.UGashaTicket));
        Give(Given(update.UGashaTicketPaid));
        Give(Given(update.UExchangeSticker));
        Give(Given(update.UGasha));
        Give(Given(update.UDearnessStory));
        Give(Given(update.UClassStory));
        Give(Given(update.UCard));
        Give(Given(update.UHonor));
        Give(Given(update.UCostumeLive2D));
        Give(Given(update.UCostumeSD));
        Give(Given(update.UVoice));
        Give(Given(update.UBgGroup));
        Give(Given(update.UAlbum));
        Give(Given(update.UBGM));
        Give(Given(update.ULimeMessage));
        Give(Given(update.UEventStoryParagraph));
    }

    public void Give(MissionUpdate update)
    {
        Give(Given(update.UBeginnerMission));
        Give(Given(update.UDailyMission));
        Give(Given(update.UWeeklyMission));
        Give(Given(update.UStandardMission));
        Give(Given(update.UEventMission));
    }

    /// <summary>An answer without one of its lists is broken, not empty.</summary>
    public static T Given<T>(T? part, [CallerArgumentExpression(nameof(part))] string name = "") where T : class =>
        part ?? throw new MissingRowException($"The server's answer has no {name}.");

    static void InParallel(IEnumerable<IModelSet> sets, Action<IModelSet> work)
    {
        try
        {
            Parallel.ForEach(sets, work);
        }
        catch (AggregateException faults)
        {
            ExceptionDispatchInfo.Throw(faults.InnerExceptions[0]);
        }
    }
}
