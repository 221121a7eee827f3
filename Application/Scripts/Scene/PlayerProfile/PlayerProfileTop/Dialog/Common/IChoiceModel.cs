namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>What a dialog asks for with one tap in its body.</summary>
public interface IChoiceModel
{
    /// <summary>Done with that tap.</summary>
    Task Chosen { get; }

    /// <summary>Stores the choice.</summary>
    Task Request(CancellationToken cancellationToken);
}
