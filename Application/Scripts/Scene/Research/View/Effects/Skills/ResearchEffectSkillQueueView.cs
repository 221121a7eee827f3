/*
 * Runs a list of skills through a single panel. PlayEffectPrepare queues them and shows the first,
 * and TaskPlayAfter waits for that one, shows the rest in turn and then closes the view. Derived
 * classes supply the list and fill the panel.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>Skills on one panel, one after another.</summary>
public abstract class ResearchEffectSkillQueueView<TSkill>(PlayEffect effectKey, int sound) : ResearchEffectViewBase(effectKey)
{
    [Field] Animator _panel = null!;
    [Field] OskorText _textName = null!, _textInfo = null!;

    Queue<TSkill> _skillDatas = [];

    protected abstract IEnumerable<TSkill> SkillsOf(DataEffect effect);
    protected abstract void SetSkillPanelData(TSkill skill);
    protected void SetTexts(string name, string info) => (_textName.Value, _textInfo.Value) = (name, info);

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        _skillDatas = new(SkillsOf(effect));
        _panel.Object.SetActive(_skillDatas.Count > 0);
        if (_skillDatas.Count > 0) ShowNext();
    }

    protected override async Task TaskPlayAfter(DataEffect effect)
    {
        // The first skill is already on the panel, so of three skills only two pass through the
        // loop. With an empty list the panel is hidden and the view goes straight to Out.
        if (_panel.IsActive) await TaskPlayWait(_panel);
        while (_skillDatas.Count > 0)
        {
            ShowNext();
            await _panel.InOut(Token);
        }
        await Animator.Out(Token);
    }

    /// <summary>
    /// Dequeue throws on an empty queue, so callers test the count first.
    /// </summary>
    void ShowNext()
    {
        ResearchCommon.PlaySE(sound);
        SetSkillPanelData(_skillDatas.Dequeue());
    }
}
