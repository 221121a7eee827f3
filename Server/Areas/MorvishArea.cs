/*
 * Serves the consent terms, reports the player's answers and stores new ones. Answers live in the
 * player's notes, one for each type, under the key that NoteOf builds for both reading and
 * writing.
 */
using Api.App.Classes.Morvish;

namespace Pelso.Server.Areas;

/// <summary>What the player lets the fan community use.</summary>
sealed class MorvishArea : IArea
{
    /// <summary>
    /// Told when a type has no note or one that is no number, to keep it apart from a stored 0 or
    /// 1.
    /// </summary>
    const int NotAnswered = -1;
    static readonly int[] Asked = [1, 2];

    public void Add(Routes routes) => routes
        .Add(MorvishApi.Terms, static visit => new TermsResponse
        {
            TermList = [.. Enumerable.Range(0, 3).Select(type => new MorvishTerm { ConsentType = type, URL = $"{visit.Server.Origin}/pages/consent/{type}" })],
        })
        .Add(MorvishApi.ConsentInfos, static visit => new ConsentInfosResponse
        {
            ConsentList = [.. Asked.Select(type => new MorvishConsent
            {
                ConsentType = type, ConsentState = int.TryParse(visit.Player.Note(NoteOf(type)), out var state) ? state : NotAnswered,
            })],
        })
        .Add(MorvishApi.ConsentRequest, static (visit, request) =>
        {
            var player = visit.Player;
            // Types outside Asked are passed over without a refusal.
            foreach (var consent in Refusal.Listed(request.ConsentList))
                if (Asked.Contains(consent.ConsentType)) player.SetNote(NoteOf(consent.ConsentType), consent.IsConsent ? "1" : "0");
            player.User.HasConsentRequested = true;
            return new();
        });

    static string NoteOf(int type) => $"consent {type}";
}
