/*
 * Lets ResearchDeckMainView find a page by its step and play it without knowing which page it is.
 */
namespace Pelso.Scene.ResearchDeck;

/// <summary>The page of a step.</summary>
public interface IResearchDeckViewDisplaySelectType
{
    ResearchDeckDefins.DisplaySelectType DisplaySelectType { get; }

    Task TaskInit(CancellationToken token);
    Task TaskPlayOn(CancellationToken token);
    Task TaskPlayIn(CancellationToken token);
    Task TaskPlayOut(CancellationToken token);
}
