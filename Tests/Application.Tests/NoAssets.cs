using Pelso.Engine.Templates;

namespace Pelso.Application.Tests;

/// <summary>For templates that name nothing outside themselves.</summary>
sealed class NoAssets : ITemplateSource
{
    public Template? FindTemplate(string name) => null;
    public object? FindAsset(Type type, string name) => null;
}
