/*
 * Wraps the master row of one answer in a phone conversation in read-only properties, with a typed
 * collection whose FilterBy picks the answers belonging to one question by its id.
 */
namespace Pelso.DomainModel;

public sealed class LimeAnswerModel(MLimeAnswer mLimeAnswer) : DomainModelBase<LimeAnswerModel>
{
    public override long ID => LimeAnswerId;
    public long LimeAnswerId => mLimeAnswer.LimeAnswerId;
    public long LimeQuestionId => mLimeAnswer.LimeQuestionId;

    /// <summary>The place of this answer in the talk's choice, which picks the branch that follows.</summary>
    public long LimeAnswerDirectionId => mLimeAnswer.LimeAnswerDirectionId;
}

public sealed class LimeAnswerModelCollection : DomainModelCollectionBase<LimeAnswerModel, LimeAnswerModelCollection>
{
    public LimeAnswerModelCollection FilterBy(long limeQuestionId) => FindAll(m => m.LimeQuestionId == limeQuestionId);
}

public static class LimeAnswerModelCollectionUtil
{
    /// <summary>
    /// Builds a new collection that holds the same model objects.
    /// </summary>
    public static LimeAnswerModelCollection ToCollection(this IEnumerable<LimeAnswerModel> models) => [.. models];
}
