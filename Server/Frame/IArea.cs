namespace Pelso.Server.Frame;

/// <summary>A feature of the server. Every class that implements this is found and asked once, at the start.</summary>
interface IArea
{
    void Add(Routes routes);
}
