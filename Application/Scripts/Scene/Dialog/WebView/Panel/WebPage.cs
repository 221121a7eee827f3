using System.Xml.Linq;

namespace Pelso.Scene.Dialog;

static class WebPage
{
    /// <summary>In place of a page that cannot be had.</summary>
    public static XElement Failure(Uri page) => new("html", new XElement("body",
        new XElement("h2", "ページを開けませんでした"),
        new XElement("p", "ゲームのデータは変わっていません。もう一度お試しください。"),
        new XElement("a", new XAttribute("href", page.AbsoluteUri), "もう一度開く")));
}
