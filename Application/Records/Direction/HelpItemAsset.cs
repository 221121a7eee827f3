/*
 * Nests help entries in three levels, which MemoryPack writes and reads as one asset; titles and
 * texts are numeric keys, not words.
 */
using MemoryPack;

namespace Pelso.ServerData;

public enum HelpMajorType
{
    /// <summary>
    /// Runs from 1 to 7, so an unset MajorType of 0 names none. Data store the number, so an
    /// insertion would shift the later chapters.
    /// </summary>
    Question = 1, Story, ResearchAndBattle, Torix, GashaAndDia, Event, Others,
}

/// <summary>The help texts as a tree of chapters, sections and entries.</summary>
[MemoryPackable]
public sealed partial class HelpItemAsset
{
    public static string AssetPath => "Application/Resource/ServerData/Direction/DHelpItem.asset";

    public List<HelpMajorData> HelpMajorDatas { get; set; } = [];
}

[MemoryPackable]
public sealed partial class HelpMajorData
{
    public HelpMajorType MajorType;
    public long MajorTitlekey;
    public List<HelpMediumData> MediumDatas = [];
}

[MemoryPackable]
public sealed partial class HelpMediumData
{
    public long MediumTitleKey;
    public List<HelpMinorData> MinorDatas = [];
}

[MemoryPackable]
public sealed partial class HelpMinorData
{
    public long MinorTitleKey;
    public long MinorTextKey;
}
