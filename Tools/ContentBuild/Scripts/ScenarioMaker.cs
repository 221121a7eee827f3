/*
 * Turns the scripts that the world names into products: the master's record, and one compiled
 * script for each piece. Both entry points begin with Open, which finds the pieces and puts off
 * the Props until something is compiled. Products hands out the scripts, Speeches the spoken lines
 * for the voices.
 */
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
        var (folder, pieces, props) = Open(root);
        var inputs = Fingerprint.Of(World.Inputs(root), folder.Read(AdvBasicDataSet.MasterPath), folder.Read(Commands.Table));
        return
        [
            Product.Record(AdvBasicDataSet.MasterPath, inputs + pieces.Count, () => props.Value.Master),
            .. from piece in pieces
               group piece by piece.Source into sharing
               let text = folder.Read(sharing.Key)
               from piece in sharing
               select Product.Record(piece.Path, inputs + text, () => Story.Compile(props.Value, piece, folder.Load(piece.Source)).Script),
        ];
    }

    internal static IEnumerable<Speeches> Speeches(string root)
    {
        var (folder, pieces, props) = Open(root);
        // Cues count up within the name of the source, so pieces that share one give the same
        // speeches, and the first stands for them all.
        return pieces.DistinctBy(piece => piece.Source).Select(piece => Story.Compile(props.Value, piece, folder.Load(piece.Source)).Speeches);
    }

    static (ScriptFolder Folder, List<Piece> Pieces, Lazy<Props> Props) Open(string root)
    {
        var (folder, sheets) = (new ScriptFolder(root, PelsoPathGetter.ScenarioDataBasePath), new Sheets(root));
        var pieces = new Repertoire(sheets, folder).Pieces();
        // Comes after the pieces are found, since a script that nobody has opened by now is
        // refused.
        folder.RefuseOthers(AdvBasicDataSet.MasterPath);
        return (folder, pieces, new(() => new Props(sheets, folder.Load(AdvBasicDataSet.MasterPath), pieces, new(root))));
    }
}
