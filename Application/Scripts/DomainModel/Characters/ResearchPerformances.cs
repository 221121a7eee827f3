/*
 * Wraps the rows that give a character's voice cue, text, motion and face for commands and place
 * choices; CharaModel builds these wrappers and searches them.
 */
using Pelso.ServerData;

namespace Pelso.DomainModel;

public sealed class ResearchCommandCharaPerformance(DResearchCommandCharaPerformance row)
{
    public long PerformanceId => row.PerformanceId;
    public string CueName => row.CueName;
    public int TextId => row.Text;
    public string Motion => row.Motion;
    public string Face => row.Face;
}

public sealed class ResearchPlaceChoicePerformance(DResearchPlaceChoicePerformance row)
{
    /// <summary>
    /// Compared with CharaType in CharaModel's lookup, where only Main also requires area and place
    /// to match.
    /// </summary>
    public const int Main = 1;
    public const int Support = 2;

    public int CharaType => row.CharaType;
    public long AreaId => row.AreaId;
    public long PlaceId => row.PlaceId;
    public string CueName => row.CueName;
    public int TextId => row.Text;
    public string Motion => row.Motion;
    public string Face => row.Face;
}
