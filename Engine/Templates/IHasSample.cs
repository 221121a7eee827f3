namespace Pelso.Engine.Templates;

/// <summary>A view that can fill itself with something to look at, for those who work on its template.</summary>
public interface IHasSample
{
    void ShowSample();
}
