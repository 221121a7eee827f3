/*
 * Draws a level gauge from single moments: SetData shows the state before the run, and
 * SetGaugeData is then called for each later step. Subclasses supply the name and can extend the
 * drawing of a step.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchResult;

/// <summary>A level with its gauge, which shows what is new in another colour, and cheers whenever the level rises.</summary>
public abstract class ResearchResultLevelView : Component
{
    [Field] OskorImage gauge = null!, _before = null!;
    [Field] Animator _animator = null!;
    [Field] ResearchResultSpriteNumResultNum02View _rankNumView = null!;
    [Field] Text _textName = null!, _textAdd = null!;
    [Field] RectTransform _tip = null!;

    public virtual void SetGaugeData(ResearchResultGauge step)
    {
        gauge.FillAmount = step.Fill;
        // Keeps the tip at the end of the filled part: a fill of 0.25 on a gauge 400 wide puts it
        // at 100.
        _tip.AnchoredPosition = new(step.Fill * gauge.Rect.Size.X, 0);
        _rankNumView.SetSpriteValue(step.CountValue);
        if (!step.IsCountUp) return;
        // The old share belonged to the level just left, so all points in the new one count as
        // gained.
        _before.FillAmount = 0;
        PlayLevelUp();
    }

    protected void SetData(ResearchResultLevelRankAddData.AddData gain, string name)
    {
        (_textName.Value, _textAdd.Value) = (name, gain switch { { IsMax: true } => "MAX", { Add: 0 } => "", _ => $"+{gain.Add:N0}" });
        var before = ResearchResultGauge.Of(gain.Before);
        _before.FillAmount = before.Fill;
        // Of leaves IsCountUp false, so the opening state is drawn without a cheer.
        SetGaugeData(before);
    }

    void PlayLevelUp()
    {
        _animator.Play(nameof(ResearchResultDefine.PlayKey.In));
        ResearchResultCommon.PlaySE(ResearchResultCommon.LevelUpSound);
    }
}
