/*
 * Builds a three-level tree of messages, their questions and the answers to those, and offers each
 * level through static lookups. Linking functions fill in the children by the parent's id, and
 * each question also gets its current answer. Messages and questions take user rows, both when
 * built and later through their Update methods; answers come from master rows alone and are never
 * updated here.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    public ModelSet<LimeMessageModel, LimeMessageModelCollection> LimeMessage { get; } = new(
        rows =>
        {
            var mine = rows.MineBy((ULimeMessage u) => u.LimeMessageId);
            return rows.All<MLimeMessage>().Select(m => new LimeMessageModel(m, mine.Find(m.LimeMessageId), rows.Text(m.StringId)));
        },
        (all, m) => m.LimeQuestionModelCollection = all.LimeQuestion.All.FilterBy(m.LimeMessageId));

    public ModelSet<LimeQuestionModel, LimeQuestionModelCollection> LimeQuestion { get; } = new(
        rows =>
        {
            var mine = rows.MineBy((ULimeQuestion u) => u.LimeQuestionId);
            return rows.All<MLimeQuestion>().Select(m => new LimeQuestionModel(m, mine.Find(m.LimeQuestionId)));
        },
        (all, m) =>
        {
            // The first link holds all answers that belong to the question, the second only the
            // one named by its LimeAnswerId. If that id matches no answer, there is no current
            // one.
            m.LimeAnswerModelCollection = all.LimeAnswer.All.FilterBy(m.LimeQuestionId);
            // Depends on the id the question holds now, so it has to be looked up again after a
            // new ULimeQuestion row has changed that id.
            m.CurrentLimeAnswerModel = all.LimeAnswer.Find(m.LimeAnswerId);
        });

    public ModelSet<LimeAnswerModel, LimeAnswerModelCollection> LimeAnswer { get; } = new(
        rows => rows.All<MLimeAnswer>().Select(m => new LimeAnswerModel(m)));

    public void Give(IEnumerable<ULimeMessage> rows) => LimeMessage.Give(rows, r => r.LimeMessageId, (m, r) => m.SetULimeMessage(r));
    /// <summary>
    /// Hands over the row only. The link to the current answer is set in the linking function of
    /// LimeQuestion.
    /// </summary>
    public void Give(IEnumerable<ULimeQuestion> rows) => LimeQuestion.Give(rows, r => r.LimeQuestionId, (m, r) => m.SetULimeQuestion(r));
}

public sealed partial class DomainModelManager
{
    public static LimeMessageModelCollection AllLimeMessageModelCollection => Models.LimeMessage.All;
    public static LimeMessageModel? GetLimeMessageModel(long limeMessageId) => AllLimeMessageModelCollection.FindById(limeMessageId);
    public static LimeMessageModelCollection GetAllLimeMessageModelCollection() => [.. AllLimeMessageModelCollection];
    /// <summary>
    /// The argument type alone separates this from the next overload: 3L asks for character group
    /// 3, while a plain 3 is an int and asks for class type 3. A group id kept in an int would
    /// silently pick the wrong one.
    /// </summary>
    public static LimeMessageModelCollection GetLimeMessageCollection(long charaGroupId) => AllLimeMessageModelCollection.FilterByCharaGroupId(charaGroupId);
    /// <summary>
    /// The cast does not check that the number is a defined CClassType.
    /// </summary>
    public static LimeMessageModelCollection GetLimeMessageCollection(int classType) => AllLimeMessageModelCollection.FilterByClassType((CClassType)classType);
    public static Task UpdateLimeMessageModels(List<ULimeMessage>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateLimeMessageRelations(CancellationToken token) => Relate(token);

    public static LimeQuestionModelCollection AllLimeQuestionModelCollection => Models.LimeQuestion.All;
    public static LimeQuestionModel? GetLimeQuestionModel(long limeQuestionId) => AllLimeQuestionModelCollection.FindById(limeQuestionId);
    public static LimeQuestionModelCollection GetAllLimeQuestionModelCollection() => [.. AllLimeQuestionModelCollection];
    public static LimeQuestionModelCollection GetLimeQuestionModelCollection(long limeMessageId) => AllLimeQuestionModelCollection.FilterBy(limeMessageId);
    public static Task UpdateLimeQuestionModels(List<ULimeQuestion>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// Run this after new question rows, so that the current answers follow them.
    /// </summary>
    public static Task UpdateLimeQuestionRelations(CancellationToken token) => Relate(token);

    public static LimeAnswerModelCollection AllLimeAnswerModelCollection => Models.LimeAnswer.All;
    public static LimeAnswerModel? GetLimeAnswerModel(long limeAnswerId) => AllLimeAnswerModelCollection.FindById(limeAnswerId);
    public static LimeAnswerModelCollection GetAllLimeAnswerModelCollection() => [.. AllLimeAnswerModelCollection];
    /// <summary>
    /// Filters the full answer set by question, and so gives the possible answers, not the current
    /// one.
    /// </summary>
    public static LimeAnswerModelCollection GetLimeAnswerModelCollection(long limeQuestionId) => AllLimeAnswerModelCollection.FilterBy(limeQuestionId);
}
