using Pelso.ContentBuild.Packing;
using Pelso.ContentBuild.Worlds;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.ContentBuild.Scripts;

/// <summary>Packs every story and episode that the world names, and the master of what they name in turn.</summary>
public sealed class ScenarioMaker : IMaker
{
    public IReadOnlyList<string> Sources => World.Sources;

    public IEnumerable<Product> Products(string root)
    {
        var folder = new ScriptFolder(root, PelsoPathGetter.ScenarioDataBasePath);
        var sheets = new Sheets(root);
        var pieces = new Repertoire(sheets, folder).Pieces();
        folder.RefuseOthers(AdvBasicDataSet.MasterPath);
        var props = new Lazy<Props>(() => new Props(sheets, folder.Load(AdvBasicDataSet.MasterPath), pieces));
        var inputs = Fingerprint.Of(World.Inputs(root), folder.Read(AdvBasicDataSet.MasterPath));
        return
        [
            Product.Record(AdvBasicDataSet.MasterPath, inputs, () => props.Value.Master),
            .. from piece in pieces
               group piece by piece.Source into sharing
               let text = folder.Read(sharing.Key)
               from piece in sharing
               select Product.Record(piece.Path, inputs + text, () => Story.Compile(props.Value, piece, folder.Load(piece.Source))),
        ];
    }
}
