using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The pages that follow a battle, and the buttons below them.</summary>
public sealed class StandardBattleIngameMainResultView : Component
{
    [Field] Canvas _canvas = null!;
    [Field] StandardBattleIngameMainResultCenterDamage _damage = null!;
    [Field] StandardBattleIngameMainResult01 _result01 = null!;
    [Field] StandardBattleIngameMainResult02 _result02 = null!;
    [Field] StandardBattleIngameMainResultSummarize _summarize = null!;
    [Field] StandardBattleIngameMainResultRightBottom _resultRightBottom = null!;
    [Field] Transform _linkPopUp = null!;

    StandardBattleIngameResult _ingameResult = null!;
    IRenderSpine? _renderSpine;

    public StandardBattleIngameMainResultCenterDamage Damage => _damage;
    public StandardBattleIngameMainResult01 Result01 => _result01;
    public StandardBattleIngameMainResult02 Result02 => _result02;
    public StandardBattleIngameMainResultSummarize Summarize => _summarize;
    public StandardBattleIngameMainResultRightBottom RightBottom => _resultRightBottom;

    public void SetResultData(StandardBattleIngameResult result, CancellationToken cancellationToken)
    {
        _ingameResult = result;
        _damage.Set(result.TotalDamage, result.Judge);
        _result01.SetResultData(result, _linkPopUp, cancellationToken);
        _result02.SetResultData(result);
        _summarize.SetResultData(result);
        _resultRightBottom.SetCurrentBp(DomainModelManager.GetUserStatusModel().BP);
    }

    public void SetRightButtonReplayDisplay()
    {
        if (_ingameResult.IsMulti || _ingameResult.Judge == TypeJudge.Win) _resultRightBottom.DisplayReplay();
    }

    public void InitializeRenderTexture(int renderSpineNumPlus)
    {
        _renderSpine = RenderSpineManager.CreateRenderSpine(_canvas);
        _renderSpine.Initialize(renderSpineNumPlus);
        _renderSpine.AddRow(1);
    }

    public void SetDearnessSkeletonDataAsset(List<Rig?> figures)
    {
        foreach (var (col, figure) in figures.Index())
        {
            _renderSpine!.AddCol(0);
            _renderSpine.SetSkeletonDataAsset(0, col, figure);
            _result02.SetRenderTexture(col, _renderSpine.GetRenderTexture(0, col));
        }
    }

    public void DestroyRenderSpine() => _renderSpine?.DestroyRenderSpine();
}
