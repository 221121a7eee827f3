using MemoryPack;

namespace Pelso.ServerData;

/// <summary>What stories name by a label. As the master it holds everything that any of them may name, and all titles.</summary>
[MemoryPackable]
public partial class AdvBasicDataSet
{
    public const string MasterPath = "Application/Resource/ScenarioData/Master.asset";

    public List<AdvCharaData> storyCharaDataList = [];
    public List<AdvTextureData> storyTextureDataList = [];
    public List<AdvSoundData> storySoundDataList = [];
    public List<AdvLayerData> storyLayerDataList = [];
    public List<AdvTitleData> storyTitleDataList = [];

    public void ClearAllDataList() =>
        (storyCharaDataList, storyTextureDataList, storySoundDataList, storyLayerDataList, storyTitleDataList) = ([], [], [], [], []);
}

/// <summary>One story. Its lists hold every label that its rows use; the master fills in what they leave blank.</summary>
[MemoryPackable]
public sealed partial class AdvScenarioDataSet : AdvBasicDataSet
{
    public AdvScenarioDataList storyScenarioData = new("", []);

    public void Set(AdvScenarioDataList rows) => storyScenarioData = rows;

    public void Clear()
    {
        Set(new("", []));
        ClearAllDataList();
    }
}

[MemoryPackable]
public sealed partial record AdvScenarioDataList(string sheetName, List<AdvScenarioData> scenarioDataList);

[MemoryPackable]
public sealed partial record AdvAdvTitleDatasList(List<AdvTitleData> titleDataList);
