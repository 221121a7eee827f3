using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>One of the steps before a run.</summary>
public interface IResearchDeckModel
{
    DisplaySelectType DisplaySelectType { get; }
    List<string> HeaderTicker { get; }
    CancellationToken CancellationToken { set; }
    ResearchDeckResourceHandler ResourceHandler { set; }
    ResearchDeckInfo ResearchDeckInfo { set; }

    /// <summary>Brings a step's page; the screen's first one stands at once.</summary>
    Func<DisplaySelectType, bool, Task> FuncTaskDisplay { set; }

    /// <summary>The player has finished the step, forwards or back.</summary>
    bool IsNext { get; }

    /// <summary>Names the pictures that it needs.</summary>
    void Prepare();

    /// <summary>Once they are loaded.</summary>
    void Initialize();

    /// <summary>Done when its page stands.</summary>
    Task Display();

    /// <summary>Done as soon as <see cref="IsNext"/> holds.</summary>
    Task WaitNext();

    /// <returns>the step that follows</returns>
    DisplaySelectType Close();

    void HeaderButtonClickAction();
}
