using Pelso.Engine.Templates;

namespace Pelso.Scene.ResearchResult;

/// <summary>Affinity with the hero and with the team, and the player's rank.</summary>
public sealed class ResearchResultMainRightResult05View() : ResearchResultMainRightResultBase(ResearchResultDefine.DisplayType.Result05)
{
    [Field] ResearchResultLevelView demss = null!, userRank = null!, _dearnessClassView = null!;
    [Field] OskorImage _imageIcon = null!;

    public override void SetResultData(ResearchResultProgressData data)
    {
        demss.SetData(data.Deames, data.Hero.CharaName);
        _dearnessClassView.SetData(data.DearnessClass, data.Hero.ClassModel.ClassName);
        userRank.SetData(data.UserRank, DomainModelManager.GetUserStatusModel().UserName);
        _imageIcon.Sprite = data.ClassSprite;
    }

    public GaugeData[] CreateGauges(ResearchResultProgressData data, Action rankUp) =>
    [
        new(data.Deames, demss.SetGaugeData), new(data.DearnessClass, _dearnessClassView.SetGaugeData),
        new(data.UserRank, gauge =>
        {
            userRank.SetGaugeData(gauge);
            if (gauge.IsCountUp) rankUp();
        }),
    ];
}
