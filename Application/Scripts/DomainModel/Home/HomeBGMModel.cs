namespace Pelso.DomainModel;

public sealed class HomeBGMModel(MBGM mBGM, UBGM? uBGM, string bgmName, string bgmDetail) : DomainModelBase<HomeBGMModel>
{
    const int SheetNameLength = 12;

    public override long ID => BGMId;
    public long BGMId => mBGM.BGMId;
    public string BGMName => bgmName;
    public string BGMDetail => bgmDetail;

    /// <summary>The cue sheet is named by the beginning of the file name, the cue within it by the whole.</summary>
    public string CueSheetName => "BGM/" + (CueName.Length >= SheetNameLength ? CueName[..SheetNameLength] : "Sound02_0001");

    public string CueName => mBGM.BGMFileName ?? "";
    public bool HasBGM => uBGM != null;
    public long SortNo => mBGM.SortNo;

    public void SetUBGM(UBGM? row) => uBGM = row;
}

public sealed class HomeBGMModelCollection : DomainModelCollectionBase<HomeBGMModel, HomeBGMModelCollection>;

public static class HomeBGMModelCollectionUtil
{
    public static HomeBGMModelCollection ToCollection(this IEnumerable<HomeBGMModel> models) => [.. models];
}
