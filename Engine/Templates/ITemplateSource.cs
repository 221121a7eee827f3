using System.Xml.Linq;
using Pelso.Engine.Assets;

namespace Pelso.Engine.Templates;

/// <summary>Where a template finds what it names.</summary>
public interface ITemplateSource
{
    /// <summary>The template that a 'use' names, or none.</summary>
    Template? FindTemplate(string name);

    /// <summary>A picture, font or other asset for a field of <paramref name="type"/>, or none.</summary>
    object? FindAsset(Type type, string name);
}

/// <summary>A component that reads the elements inside its own, such as an animator's states.</summary>
public interface ITemplateContent
{
    /// <summary>Called after all fields and references are set. Names of nodes are their ids.</summary>
    void ReadContent(XElement content, TemplateNames names);
}

/// <summary>Finds nodes of one instance of a template by their ids, as seen from one component.</summary>
public sealed class TemplateNames(string file, Func<string, SceneObject?> find)
{
    public SceneObject? Find(string id) => find(id);

    public SceneObject this[XAttribute id] => find(id.Value)
        ?? throw new TextFileException(file, ((System.Xml.IXmlLineInfo)id).LineNumber, $"no node with the id '{id.Value}'");

    public TextFileException Wrong(XObject place, string message) =>
        new(file, ((System.Xml.IXmlLineInfo)place).LineNumber, message);
}
