/*
 * Holds the tables of the current script and brings in the files they name. Init must come first,
 * since LoadResource works from the tables that it builds; IsVoiceDL must also be set by then. The
 * other properties read through Tables, so a new Init changes them all at once.
 */
using Pelso.Live2D;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>The tables of the script that plays. It loads all that they name beforehand, so that no line waits for a file.</summary>
public sealed class AdvMasterData
{
    public AdvTables Tables { get; private set; } = new(new(), new());
    public Dictionary<string, AdvLayerData> LayerDatas => Tables.Layers;
    public Dictionary<string, AdvCharaData> CharaDatas => Tables.Charas;
    public Dictionary<string, AdvTextureData> TextureDatas => Tables.Textures;
    public Dictionary<string, AdvSoundData> SoundDatas => Tables.Sounds;
    public AdvScenarioDataList ScenarioDatas => Tables.Script;
    public int MaxScenarioDataCount => ScenarioDatas.scenarioDataList.Count;
    public AdvTitleData? TitleData { get; private set; }
    public bool IsVoiceDL { get; set; }

    public void Init(AdvBasicDataSet assetMaster, AdvScenarioDataSet assetScenario)
    {
        Tables = new(assetMaster, assetScenario);
        // Reads the sheet name through the tables just built, so it has to follow them; null when
        // no title belongs to the script.
        TitleData = assetMaster.storyTitleDataList.Find(title => title.scenarioTitle == ScenarioDatas.sheetName);
    }

    public async Task LoadResource()
    {
        var token = AdvUtil.AdvCancellationToken;
        token.ThrowIfCancellationRequested();
        var files = new AdvFiles(Tables);
        // The models get the token of the unload source, not the one that guards this download.
        Live2dController.SetCurrentToken(AdvUtil.AdvUnloadSource!.Token);
        // Held until the method ends, also when a download fails or is cancelled.
        using var loading = ResourceManager.HoldNowLoading();
        await ResourceManager.Download(files.Downloads(IsVoiceDL), true, true, token);
        await files.Load(token);
    }
}
