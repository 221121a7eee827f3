/*
 * Builds the asset paths of a card by handing its ids to PelsoPathGetter. Card images combine the
 * character id with the card's image variation, while Live2D and Spine paths use variations of
 * their own. Stone paths for an episode type go through StoneChara, which takes the character from
 * the matching stone row, but they keep the card's image variation.
 */
namespace Pelso.DomainModel;

public sealed partial class CardModel
{
    long Image => _mCard.CardImgVariationId;

    public string GetCardDirectoryPath() => PelsoPathGetter.GetCardDirectoryPath(CharaId, Image);
    public string GetCard01Path() => PelsoPathGetter.GetCard01Path(CharaId, Image);
    public string GetCard02Path() => PelsoPathGetter.GetCard02Path(CharaId, Image);
    public string GetCard03Path() => PelsoPathGetter.GetCard03Path(CharaId, Image);
    public string GetCard04Path() => PelsoPathGetter.GetCard04Path(CharaId, Image);
    public string GetCard05Path() => PelsoPathGetter.GetCard05Path(CharaId, Image);
    public string GetCard06Path() => PelsoPathGetter.GetCard06Path(CharaId, Image);
    /// <summary>
    /// Goes through the linked CharaModel, which has to be assigned first. The paths around it need
    /// only the master rows given to the constructor.
    /// </summary>
    public string GetSDIcon01Path() => CharaModel.GetSDIcon01Path();
    public string GetLive2DDirectoryPath() => PelsoPathGetter.GetCostumeLive2DDirectoryPath(CharaId, _mCard.Live2DVariationId);
    public string GetLive2DLoadPath() => PelsoPathGetter.GetCostumeLive2DLoadPath(CharaId, _mCard.Live2DVariationId);
    public string GetSD01Path() => PelsoPathGetter.GetSpineSd01Path(CharaId, _mCard.SDVariationId);
    /// <summary>
    /// The id comes from the character row here, not from the card row as in the image paths.
    /// </summary>
    public string GetVoice01ACBPath(int number) => PelsoPathGetter.GetVoice01ACBPath(_mChara.CharaId, number);
    public string GetVoice01AWBPath(int number) => PelsoPathGetter.GetVoice01AWBPath(_mChara.CharaId, number);

    // A card's stones show the character that the stone's own row names, who may be another than the card's.
    public List<string> GetChaostoneDirectoryPathList() =>
        [.. _mChaostoneList.Select(c => PelsoPathGetter.GetChaostoneDirectoryPath(c.CharaId, Image))];
    public string GetChaostoneDirectoryPath(CResearchEdEpType edEpType) => PelsoPathGetter.GetChaostoneDirectoryPath(StoneChara(edEpType), Image);
    public string GetChaostone01Path(CResearchEdEpType edEpType, CAttributeType attributeType) =>
        PelsoPathGetter.GetChaostone01Path(StoneChara(edEpType), Image, attributeType);
    /// <summary>
    /// For callers that hold raw numbers. The episode type is cast to find the stone, while the
    /// attribute is passed on as an int.
    /// </summary>
    public string GetChaostone01Path(int edEpType, int attributeType) =>
        PelsoPathGetter.GetChaostone01Path(StoneChara((CResearchEdEpType)edEpType), Image, attributeType);
    public string GetChaostone02Path(CResearchEdEpType edEpType) => PelsoPathGetter.GetChaostone02Path(StoneChara(edEpType), Image);
    public string GetChaostone03Path(CResearchEdEpType edEpType) => PelsoPathGetter.GetChaostone03Path(StoneChara(edEpType), Image);
    public string GetChaostone04Path(CResearchEdEpType edEpType) => PelsoPathGetter.GetChaostone04Path(StoneChara(edEpType), Image);
    public string GetChaostone05Path(CResearchEdEpType edEpType) => PelsoPathGetter.GetChaostone05Path(StoneChara(edEpType), Image);
    public string GetChaostone05Path(int edEpType) => GetChaostone05Path((CResearchEdEpType)edEpType);
    public string GetChaostone06Path(CResearchEdEpType edEpType) => PelsoPathGetter.GetChaostone06Path(StoneChara(edEpType), Image);
    public string GetChaostone07Path(CResearchEdEpType edEpType) => PelsoPathGetter.GetChaostone07Path(StoneChara(edEpType), Image);
    public string GetChaostone07PrefabPath(CResearchEdEpType edEpType) => PelsoPathGetter.GetChaostone07PrefabPath(StoneChara(edEpType), Image);
    public string GetChaostone08Path(CResearchEdEpType edEpType) => PelsoPathGetter.GetChaostone08Path(StoneChara(edEpType), Image);
    public string GetChaostone08Path(int edEpType) => GetChaostone08Path((CResearchEdEpType)edEpType);

    /// <summary>
    /// Throws when the card has no stone row for the episode type, so no path is built without a
    /// character. If the card belongs to character 10 and the matching row names 12, the result is
    /// 12, and the path joins 12 with the card's image variation. GetChaostoneDirectoryPathList
    /// reads the rows directly and gives an empty list when there are none.
    /// </summary>
    long StoneChara(CResearchEdEpType edEpType) =>
        GetMChaostone(edEpType)?.CharaId
        ?? throw new InvalidOperationException($"Card {CardId} has no row in MChaostone for {edEpType}.");
}
