/*
 * Leads through the pages after a battle: the centre with its figures, the summary of several
 * battles, and the buttons. SetResultData hands the result to both pages and keeps it for the
 * choice of the replay button, so it comes before SetRightButtonSubDisplay. The figures need
 * InitializeRenderTexture first, then SetDearnessSkeletonDataAsset; they are filmed only from the
 * moment TaskPlayResult02 brings their page in, and DestroyRenderSpine ends them.
 */
using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The pages that follow a battle, and the buttons below them.</summary>
public sealed class StandardBattleIngameMainResultView : Component, IStandardBattleIngameViewInitialize
{
    [Field] Canvas _canvas = null!;
    [Field] StandardBattleIngameMainResultCenter _resultCenter = null!;
    [Field] StandardBattleIngameMainResultSummarize _summarize = null!;
    [Field] StandardBattleIngameMainResultRightBottom _resultRightBottom = null!;

    StandardBattleIngameResult _ingameResult = null!;
    IRenderSpine? _renderSpine;

    public StandardBattleIngameMainResultCenter Center => _resultCenter;
    public StandardBattleIngameMainResultRightBottom RightBottom => _resultRightBottom;

    public Task TaskInitialize(CancellationToken token)
    {
        _resultRightBottom.SetCurrentBp(DomainModelManager.GetUserStatusModel().BP);
        return Task.CompletedTask;
    }

    public void SetResultData(StandardBattleIngameResult result, CancellationToken token)
    {
        _ingameResult = result;
        _resultCenter.SetResultData(result, token);
        _summarize.SetResultData(result);
    }

    /// <summary>A single battle that was lost is not offered again.</summary>
    public void SetRightButtonSubDisplay(bool isReplay, bool isSubButton)
    {
        // If a sub button is wanted but no replay may be offered, it is left as it stands. A
        // single battle needs a win for the replay, while several battles need only IsUseRetry.
        if (!isSubButton) _resultRightBottom.HiddenSubButton();
        else if (isReplay && _ingameResult is { IsUseRetry: true } and ({ IsMulti: true } or { Judge: TypeJudge.Win })) _resultRightBottom.DisplayReplay();
    }

    public void InitializeRenderTexture(int renderSpineNumPlus)
    {
        _renderSpine = RenderSpineManager.CreateRenderSpine(_canvas);
        _renderSpine.Initialize(renderSpineNumPlus);
        _renderSpine.AddRow(1);
    }

    public void SetDearnessSkeletonDataAsset(List<Rig?> figures)
    {
        // A missing figure still gets its column, so that the column number stays equal to the
        // place in the list and to the picture on the page.
        foreach (var (col, figure) in figures.Index())
        {
            _renderSpine!.AddCol(0);
            _renderSpine.SetSkeletonDataAsset(0, col, figure);
            _resultCenter.SetRenderTexture(col, _renderSpine.GetRenderTexture(0, col));
        }
        // They rest until their page comes.
        SetFilmed(false);
    }

    public void DestroyRenderSpine() => _renderSpine?.DestroyRenderSpine();

    public Task TaskPlayResult02(PlayKey key, CancellationToken token)
    {
        // Filming starts before the page moves in, and stops as soon as it begins to leave, not
        // when it has gone.
        SetFilmed(key != PlayKey.Out);
        return _resultCenter.TaskPlayResult02(key, token);
    }

    public async Task TaskPlayResultSummarize(PlayKey key, CancellationToken token)
    {
        await _summarize.TaskPlay(key, token);
        // The panels wait until the page itself has come in; on the way out there are none to
        // show.
        if (key != PlayKey.Out) await _summarize.TaskReportPanelDisplay(token);
    }

    /// <summary>The figures of the affinity page would cost the whole battle a share of each frame.</summary>
    void SetFilmed(bool isFilmed)
    {
        for (var col = 0; col < _renderSpine!.GetColCount(0); col++) _renderSpine.SetFilmed(0, col, isFilmed);
    }
}
