using Api.App.Classes.Morvish;
using Api.App.Classes.PartsResponse;
using Pelso.Server.Frame;

namespace Pelso.Server.Areas;

/// <summary>What the player lets the fan community use.</summary>
static class MorvishArea
{
    const int NotAnswered = -1;
    static readonly int[] Asked = [1, 2];

    public static void Add(Endpoints endpoints) => endpoints
        .Add("/api/morvish/terms", static visit => new TermsResponse
        {
            TermList = [.. Enumerable.Range(0, 3).Select(type => new MorvishTerm { ConsentType = type, URL = $"{visit.Server.Origin}/pages/consent/{type}" })],
        })
        .Add("/api/morvish/consentinfos", static visit => new ConsentInfosResponse
        {
            ConsentList = [.. Asked.Select(type => new MorvishConsent
            {
                ConsentType = type, ConsentState = int.TryParse(visit.Player.Note(NoteOf(type)), out var state) ? state : NotAnswered,
            })],
        })
        .Add<ConsentRequestRequest, ConsentRequestResponse>("/api/morvish/consentrequest", static (visit, request) =>
        {
            var player = visit.Player;
            if (request.ConsentList == null || request.ConsentList.Contains(null!)) throw Refusal.Unreadable("no list of consents");
            foreach (var consent in request.ConsentList)
                if (Asked.Contains(consent.ConsentType)) player.SetNote(NoteOf(consent.ConsentType), consent.IsConsent ? "1" : "0");
            player.User.HasConsentRequested = true;
            player.Rows.Of<UUser>().Put(player.User);
            return new() { UUser = [player.User] };
        });

    static string NoteOf(int type) => $"consent {type}";
}
