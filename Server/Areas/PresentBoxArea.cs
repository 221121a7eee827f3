using Api.App.Classes.PresentBoxContent;

namespace Pelso.Server.Areas;

sealed class PresentBoxArea : IArea
{
    public void Add(Routes routes) => routes
        .Add(PresentBoxContentApi.List, static visit => new() { UPresentBoxContent = Waiting(visit) })
        .Add(PresentBoxContentApi.History, static visit => new() { UPresentBoxContentLog = PresentBox.History(visit) })
        .Add(PresentBoxContentApi.Get, Get);

    /// <summary>A present that is not in the box is refused; one that has run out or does not fit is counted and passed over.</summary>
    static GetResponse Get(Visit visit, GetRequest request)
    {
        var answer = new GetResponse { RewardList = new() { ItemEventInfo = [] } };
        foreach (var no in Refusal.Listed(request.PresentBoxContentNoList).Select(static entry => entry.PresentBoxContentNo).Distinct())
        {
            var present = visit.Rows<UPresentBoxContent>().Need(no);
            if (present.ReceiptDueDate < visit.Now) answer.DeletedCount++;
            else if (PresentBox.TryReceive(visit, present)) answer.RewardList.ItemEventInfo.Add(PresentBox.RewardOf(present).ToInfo());
            else answer.UnreceivedCount++;
        }
        answer.UPresentBoxContent = Waiting(visit);
        return answer;
    }

    /// <summary>The newest first; those that have run out go to the history.</summary>
    static List<UPresentBoxContent> Waiting(Visit visit)
    {
        var presents = visit.Rows<UPresentBoxContent>().ToLookup(present => present.ReceiptDueDate < visit.Now);
        foreach (var expired in presents[true]) PresentBox.Remove(visit, expired, CPresentBoxLogType.Delete);
        return [.. presents[false].Reverse()];
    }
}
