/*
 * Keeps the phone's messages, the player's answers to them, and a count of visits to parts of the
 * app. Greet puts the opening messages in the player's rows, Answer records a choice while a
 * message is unread, and Read closes it.
 */
using Api.App.Classes.Lime;
using Api.App.Classes.Move;

namespace Pelso.Server.Areas;

/// <summary>The phone's messages, and the player's moves that missions count.</summary>
sealed class LimeArea : IArea
{
    public void Add(Routes routes)
    {
        routes.Add(LimeApi.Read, Read).Add(LimeApi.Answer, Answer)
            .Add(MoveApi.Lime, static visit => Count<LimeResponse>(visit, Deed.OpenLime))
            .Add(MoveApi.Linkage, static visit => Count<LinkageResponse>(visit, Deed.Linkage))
            .Add(MoveApi.X, static visit => Count<XResponse>(visit, Deed.OpenX));
        routes.NewPlayer += Greet;
        // Run daily as well, so older players also receive opening messages added later. FindOrAdd
        // leaves those already there, with their date and read mark.
        routes.NewDay += Greet;
    }

    /// <summary>Whoever writes from the first level on does so without a reward that would have to be claimed.</summary>
    static void Greet(Visit visit)
    {
        foreach (var message in visit.Masters<MLimeMessage>().Where(static message => message.OpenCondition == 1))
            visit.Rows<ULimeMessage>().FindOrAdd(new() { LimeMessageId = message.LimeMessageId, InsDate = visit.Now });
    }

    static ReadResponse Read(Visit visit, ReadRequest request)
    {
        visit.Rows<ULimeMessage>().Need(request.LimeMessageId).IsRead = true;
        return new();
    }

    static AnswerResponse Answer(Visit visit, AnswerRequest request)
    {
        // The request names only the answer, which leads to its question and from there to the
        // message.
        var question = visit.Master<MLimeQuestion>(visit.Master<MLimeAnswer>(request.LimeAnswerId).LimeQuestionId);
        // Answers must arrive before Read, as reading ends the choice.
        if (visit.Rows<ULimeMessage>().Need(question.LimeMessageId).IsRead) throw Refusal.NotNow("the message is read");
        visit.Rows<ULimeQuestion>().Put(new ULimeQuestion { LimeQuestionId = question.LimeQuestionId, LimeAnswerId = request.LimeAnswerId });
        return new();
    }

    /// <summary>
    /// These moves have no effect of their own: the deed is reported and the answer is empty.
    /// </summary>
    static TResponse Count<TResponse>(Visit visit, Deed deed) where TResponse : new()
    {
        visit.Report(deed);
        return new();
    }
}
