/*
 * Checks the rules of a run from start to end: which steps are accepted, what a start demands,
 * what is stored and what is offered. The runner plays random due calls and keeps the rows it was
 * told, while the device gives access to the server, to arranged state and to stored rows. Several
 * tests compare the two sides after every step, so they cover whatever states the random play
 * passes through.
 */
using Api.App.Classes.Deck;
using Api.App.Classes.Info;
using Api.App.Classes.Research;
using MemoryPack;
using Pelso.Rules;

namespace Pelso.Server.Tests;

public sealed class RunTests : IDisposable
{
    /// <summary>
    /// Status and error code of a call that does not fit the run's state, and of a start that is
    /// not allowed.
    /// </summary>
    static readonly (int, int) WrongStep = (480, 2), CannotStart = (480, 11);

    readonly Device _device = new(FirstPlayer.Experienced);
    readonly Runner _runner;

    public RunTests() => _runner = new(_device);

    public void Dispose() => _device.Dispose();

    /// <summary>
    /// Plays 500 runs, every other one with a borrowed card, and collects which actions led to
    /// which chance episodes. The exact sets at the end need that many runs, since a rare
    /// combination that never occurred would fail the test too.
    /// </summary>
    [Fact]
    public void Runs_of_random_legal_choices_end_without_a_refusal_and_offer_only_episodes_that_the_screen_plays()
    {
        HashSet<(int Action, int Episode)> offered = [];
        HashSet<int> results = [];
        for (var run = 0; run < 500; run++)
        {
            _runner.Start(_runner.Ready(borrows: run % 2 == 0));
            _runner.PlayUntil(CResearchState.Result);
            var log = _runner.Rows<UResearchLog>().OrderBy(static entry => entry.LogNo).ToList();
            // The numbers must run from 1 without a gap, so no log entry was lost on its way to
            // the runner.
            Assert.Equal(Enumerable.Range(1, log.Count), log.Select(static entry => (int)entry.LogNo));
            // An action can write several entries under one RequestId, so distinct ids are
            // counted: 24 actions in a run.
            Assert.Equal(24, log.Where(IsAction).DistinctBy(static entry => entry.RequestId).Count());
            // Zipping the log with itself shifted by one pairs each entry with the next. What
            // remains are actions followed directly by an episode of category 2 to 4, and a failed
            // action must not have one.
            foreach (var (action, next) in log.Zip(log.Skip(1)).Where(static pair => IsAction(pair.First) && pair.Second.EpCategory is >= 2 and <= 4))
            {
                Assert.NotEqual((int)CResearchAreaResultType.Failure, action.ResearchAreaResultType);
                offered.Add((action.LogCategory, next.EpCategory));
            }

            results.UnionWith(log.Select(static entry => entry.ResearchAreaResultType));
            // Collecting the result also ends the run, and the stone must carry the score that the
            // runner last saw.
            Assert.Equal(_runner.Run.Score, Assert.Single(_device.Server.Ask(ResearchApi.Result).UChaostone!).Score);
        }

        Assert.Equal([(5, 2), (5, 3), (5, 4), (6, 2), (7, 2), (7, 3)], offered.Order());
        Assert.Equal([0, 1, 2, 3, 4, 5], results.Order());

        static bool IsAction(UResearchLog entry) => entry.LogCategory is >= 5 and <= 7;
    }

    [Fact]
    public void After_any_step_a_restarted_server_tells_the_run_as_the_device_knew_it()
    {
        _runner.Start(_runner.Ready());
        while (_runner.State != CResearchState.Result)
        {
            _runner.Step();
            // Restarting after each step shows that nothing about the run lives in memory alone.
            _device.Server.Restart();
            var back = _device.Server.Ask(ResearchApi.Return);
            Same(_device.Server.Ask(InfoApi.Basic).User!.UResearch);
            Same(back.UResearchLog);
            Same(back.UResearchChaoskill);
            Same(back.UResearchResearchPlace);
            Same(back.UResearchResearchRequest);
            Same(back.UResearchEventItemBox);
            Same(back.UResearchActivatedSupportEffect);
        }

        // Compares rows by their serialized content and regardless of order, as the two sides need
        // not list them alike.
        void Same<TRow>(List<TRow>? told) => Assert.Equal(Texts(_runner.Rows<TRow>()), Texts(told!));
        static IEnumerable<string> Texts<TRow>(IEnumerable<TRow> rows) =>
            rows.Select(static row => Convert.ToHexString(MemoryPackSerializer.Serialize(row))).Order();
    }

    [Fact]
    public void A_call_that_is_not_due_is_refused_and_changes_nothing()
    {
        _runner.Start(_runner.Ready());
        for (; ; _runner.Step())
        {
            // From a chance episode the device may also go on to what follows it.
            var mayPass = _runner.State == CResearchState.Ep && _runner.Run.EpCategory is >= 2 and <= 4;
            var before = Stored();
            // One call for each path that is not due is sent in the current state. During Command
            // a request call can only be undue because it was ordered twice already, which has its
            // own code, 433-11, in place of the wrong step.
            foreach (var (path, _, body, _) in _runner.Calls().Where(static call => !call.IsDue).DistinctBy(static call => call.Path))
                if (!mayPass || (path != ResearchApi.TurnStart.Path && path != ResearchApi.TargetCheck.Path))
                    Assert.Equal(_runner.State == CResearchState.Command && path.Contains("researchrequest") ? (433, 11) : WrongStep,
                        _device.Server.Refused(path, body));
            // A rest in turn 13 is refused in every state, even in Command, where resting itself
            // is due.
            Assert.Equal(WrongStep, _device.Server.Refused(ResearchApi.ResearchHoliday, new() { ResearchPart = _runner.Run.ResearchPart, ResearchTurn = 13 }));
            Assert.Equal(before, Stored());
            // Leaving here and not in the loop's head means that the Result state is tested as
            // well.
            if (_runner.State == CResearchState.Result) return;
        }

        // The stored rows as bytes, with the log represented by its count.
        byte[] Stored() => _device.Look(static visit => MemoryPackSerializer.Serialize((visit.Player.Rows.ToSnapshot(), visit.Rows<UResearchLog>().Count)));
    }

    [Fact]
    public void An_episode_that_is_never_reported_does_not_hold_the_run_up()
    {
        _runner.Start(_runner.Ready());
        // The turn must be below 12, as the next one would otherwise be 13, which is not a valid
        // turn.
        _runner.PlayUntil(() => _runner.State == CResearchState.Ep && _runner.Run.EpCategory is >= 2 and <= 4 && _runner.Run.ResearchTurn < 12);
        var (part, turn) = (_runner.Run.ResearchPart, _runner.Run.ResearchTurn);
        // Starting the next turn without reporting the episode is accepted and leads straight to
        // Command.
        var run = _device.Server.Ask(ResearchApi.TurnStart, new() { ResearchPart = part, ResearchTurn = turn }).UResearch![0];
        Assert.Equal((turn + 1, (int)CResearchState.Command), (run.ResearchTurn, run.NextState));
    }

    /// <summary>
    /// The expected skill level is the number of limit breaks plus one.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 3)]
    [InlineData(4, 5)]
    public void A_card_teaches_its_skills_at_the_level_that_its_details_promise(int limitBreaks, int level)
    {
        _device.Arrange(visit =>
        {
            foreach (var card in visit.Rows<UCard>()) card.Evolution = limitBreaks;
        });
        HashSet<CEpCategory> taught = [];
        // Plays as many runs as it takes until both kinds of episode have taught a skill. A run is
        // left at its Result step, and the next start replaces it.
        while (taught.Count < 2)
        {
            // Without a borrowed card the whole deck consists of the player's own cards, whose
            // Evolution was set above.
            _runner.Start(_runner.Ready(borrows: false));
            while (_runner.State != CResearchState.Result)
            {
                // Both are read before the step, because the step replaces the run row and adds
                // the new skill.
                var (category, known) = ((CEpCategory)_runner.Run.EpCategory,
                    _runner.Rows<UResearchChaoskill>().Select(static skill => skill.ChaoskillId).ToHashSet());
                var isOfCard = _runner.State == CResearchState.Ep && category is CEpCategory.ResearchEp or CEpCategory.SupportEp;
                _runner.Step();
                if (!isOfCard || _runner.Rows<UResearchChaoskill>().FirstOrDefault(skill => !known.Contains(skill.ChaoskillId)) is not { } skill) continue;
                Assert.Equal(level, skill.ChaoskillLv);
                taught.Add(category);
            }
        }
    }

    [Fact]
    public void No_run_starts_with_what_the_player_may_not_take()
    {
        // Each entry spoils one thing, in the request or in the player. Cards 1 and 2 are refused
        // together here, although a deck with both can be saved.
        Action<StartRequest>[] faults =
        [
            static request => request.UResearchDeck!.MainCardId = 65,
            static request => request.UResearchDeck!.SupportCardId2 = -1,
            static request => request.UResearchDeck!.ChaostoneNo = -1,
            static request => (request.UResearchDeck!.MainCardId, request.UResearchDeck.SupportCardId1) = (1, 2),
            static request => (request.UResearchDeck!.MainCardId, request.UResearchDeck.SupportCardId1) = (33, 68),
            static request => request.UResearchDeck!.SupportCardId4++,
            static request => request.RentalUserId = 0,
            static request => request.UseDeckNo = 99,
            _ => _device.Arrange(static visit => visit.PayRP(81)),
            request =>
            {
                request.ResearchAreaId = (long)CResearchArea.Business_Area;
                _device.Arrange(static visit => visit.Player.User.UserRank = 1);
            },
        ];
        foreach (var spoil in faults)
        {
            // A fresh request for each case keeps a fault in one request from reaching the next.
            // The fault is applied after Ready, so it is what the start meets.
            var request = _runner.Ready();
            spoil(request);
            Assert.Equal(CannotStart, _device.Refused(ResearchApi.Start, request));
        }
    }

    [Fact]
    public void A_start_takes_RP_saves_the_deck_and_replaces_an_old_run_and_giving_up_returns_nothing()
    {
        _runner.Start(_runner.Ready());
        _runner.PlayUntil(CResearchState.TargetCheck);
        var request = _runner.Ready();
        var started = _device.Call(ResearchApi.Start, request);
        Assert.Equal(("夜勤", request.UResearchDeck!.SupportCardId3), (started.UResearchDeck![0].DeckName, started.UResearchDeck[0].SupportCardId3));
        // The new run's log holds entries of request 1 alone, so nothing of the replaced run is
        // left in it.
        Assert.All(started.UResearchLog!, static entry => Assert.Equal(1, entry.RequestId));
        Assert.Equal([0, 0, 0, 0], started.UResearchResearchPlace!.Select(static place => place.ResearchCount));

        // A run stored under another version cannot be returned to, but it can still be given up.
        _device.Arrange(static visit => visit.Rows<UResearch>().Single.ResearchVersionId--);
        Assert.Equal((480, 21), _device.Refused(ResearchApi.Return));
        _device.Call(ResearchApi.Delete);
        // Giving up when there is no run left is accepted too.
        _device.Call(ResearchApi.Delete);
        _device.StartUp();
        // The RP stays at 80 after giving up, so the price of the start is not paid back.
        Assert.Equal((0, 80), (_device.Rows<UResearch>().Count, Stamina.RP(_device.Status, _device.Now)));
    }

    [Fact]
    public void Requests_come_from_the_main_card_and_the_district_alone()
    {
        var request = _runner.Ready();
        var offered = _device.Call(ResearchApi.Start, request).UResearchResearchRequest!
            .ToLookup(static row => row.ResearchRequestCategory, static row => row.ResearchRequestId);
        // The offered ids are traced to the card or district that owns them. After Distinct,
        // exactly one of each may remain: the deck's main card and the chosen area.
        var (cards, areas) = _device.Look(visit => (offered[1].Select(id => visit.Master<MResearchRequestCard>(id).CardId).Distinct().ToList(),
            offered[2].Select(id => visit.Master<MResearchRequestResearchArea>(id).ResearchAreaId).Distinct().ToList()));
        Assert.Equal([request.UResearchDeck!.MainCardId, request.ResearchAreaId], [.. cards, .. areas]);
    }

    /// <summary>
    /// An id of -1 marks an empty place. Saving accepts gaps and the leader's own id as support,
    /// both of which a start would refuse.
    /// </summary>
    [Theory]
    [InlineData(1), InlineData(2)]
    public void A_saved_deck_may_have_gaps_and_its_leader_twice(long support) => Assert.Equal(support, _device.Call(DeckApi.Research, new()
    {
        UResearchDeck =
            [new() { DeckNo = 1, DeckName = "", MainCardId = 1, SupportCardId1 = support, SupportCardId2 = -1, SupportCardId3 = -1, ChaostoneNo = -1 }],
    }).UResearchDeck![0].SupportCardId1);
}
