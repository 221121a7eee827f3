/*
 * Binds each route of the training run to the handler that carries it out. The handlers live in
 * classes by theme, such as Turns, Requests and Finale, and keep the rules of the run themselves;
 * the order of the lines here says nothing about the order of play.
 */
using Api.App.Classes.Research;
using Pelso.Server.Runs;

namespace Pelso.Server.Areas;

/// <summary>The training run. Its row names the step that is due, and any other is refused.</summary>
sealed class ResearchArea : IArea
{
    /// <summary>
    /// Handlers are passed as methods, so their parameters and results must match the types of the
    /// route.
    /// </summary>
    public void Add(Routes routes) => routes
        .Add(ResearchApi.Start, Departure.Start)
        .Add(ResearchApi.Return, Departure.Return)
        .Add(ResearchApi.TurnStart, Turns.Begin)
        .Add(ResearchApi.ResearchArea, Training.Train)
        .Add(ResearchApi.ResearchHoliday, Rest.Take)
        .Add(ResearchApi.ResearchRequestCard, Requests.TakeOfCard)
        .Add(ResearchApi.ResearchRequestResearchArea, Requests.TakeOfArea)
        .Add(ResearchApi.RequestReserve, Requests.Reserve)
        .Add(ResearchApi.RequestCancel, Requests.Cancel)
        .Add(ResearchApi.TargetCheck, Turns.CheckTarget)
        .Add(ResearchApi.ReadResearchEpisode, Readings.OfRun)
        .Add(ResearchApi.ReadCharaEpisode, Readings.OfHero)
        .Add(ResearchApi.ReadSupportEpisode, Readings.OfSupport)
        .Add(ResearchApi.ReadResearchAreaEpisode, Readings.OfArea)
        .Add(ResearchApi.Quarvel, Finale.Transform)
        .Add(ResearchApi.Battle, Finale.Fight)
        .Add(ResearchApi.Result, Homecoming.Settle)
        .Add(ResearchApi.Delete, static visit =>
        {
            // Needs nothing from a request and answers empty.
            Run.Drop(visit);
            return new();
        });
}
