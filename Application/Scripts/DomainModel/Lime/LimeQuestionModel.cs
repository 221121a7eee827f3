/*
 * Holds one question of a phone conversation with its possible answers and the chosen one. The
 * answer models are attached by the caller, while LimeAnswerId reads straight from the player's
 * row. The collection finds the questions of one conversation by its id.
 */
namespace Pelso.DomainModel;

public sealed class LimeQuestionModel(MLimeQuestion mLimeQuestion, ULimeQuestion? uLimeQuestion) : DomainModelBase<LimeQuestionModel>
{
    public override long ID => LimeQuestionId;
    public long LimeQuestionId => mLimeQuestion.LimeQuestionId;
    public long LimeMessageId => mLimeQuestion.LimeMessageId;
    public int QuestionNo => mLimeQuestion.QuestionNo;

    /// <summary>The chosen answer; -1 as long as there is none.</summary>
    public long LimeAnswerId => uLimeQuestion?.LimeAnswerId ?? -1;

    public LimeAnswerModelCollection LimeAnswerModelCollection { get; set; } = [];
    public LimeAnswerModel? CurrentLimeAnswerModel { get; set; }

    /// <summary>
    /// Replaces the row only; CurrentLimeAnswerModel keeps its value until the caller sets it to
    /// match.
    /// </summary>
    public void SetULimeQuestion(ULimeQuestion? row) => uLimeQuestion = row;
}

public sealed class LimeQuestionModelCollection : DomainModelCollectionBase<LimeQuestionModel, LimeQuestionModelCollection>
{
    public LimeQuestionModelCollection FilterBy(long limeMessageId) => FindAll(m => m.LimeMessageId == limeMessageId);
}

public static class LimeQuestionModelCollectionUtil
{
    public static LimeQuestionModelCollection ToCollection(this IEnumerable<LimeQuestionModel> models) => [.. models];
}
