/*
 * Makes one product for each row of the messages sheet, whose script Chat compiles when the
 * product's function is called.
 */
using Pelso.ContentBuild.Worlds;
using Pelso.Utility;

namespace Pelso.ContentBuild.Scripts;

/// <summary>Packs what the messages on the phone say.</summary>
public sealed class ChatMaker : IMaker
{
    public IReadOnlyList<string> Sources => World.Sources;

    public IEnumerable<Product> Products(string root)
    {
        var (sheets, inputs) = (new Sheets(root), World.Inputs(root));
        var folder = new ScriptFolder(root, PelsoPathGetter.TorixPhoneDataBasePath);
        var products = sheets["messages"].Select(row => (Path: Messages.PathOf(row), Script: Messages.ScriptOf(row, folder)))
            .Select(chat => Product.Record(chat.Path, inputs, () => Chat.Compile(sheets, folder.Load(chat.Script)))).ToList();
        // ToList has already run the query, so ScriptOf has been called with the folder for each
        // message by now.
        folder.RefuseOthers();
        return products;
    }
}
