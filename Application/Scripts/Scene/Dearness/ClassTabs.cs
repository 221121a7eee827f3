/*
 * Labels the team tabs, reports taps and animates the selection. A tap only calls back; the
 * selection moves when PlaySelectAnim is called, and the team it stores is what makes further taps
 * on that tab count for nothing.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness;

/// <summary>One tab for each team.</summary>
public sealed class ClassTabs : Component
{
    [Field] OskorButton[] _tabs = null!;

    CClassType _classType;

    public void SetBtnAction(Action<CClassType> tapped)
    {
        foreach (var (tab, team) in _tabs.Zip(DomainModelManager.GetAllClassModelCollection()))
        {
            tab.Object.GetComponentsInChildren<Text>(true).First().Value = team.ClassName;
            tab.OnClickAsObservable().Where(_ => _classType != team.ClassType).Bind(() => tapped(team.ClassType), Object.Token, DialogButtonSEType.TabClick);
        }
    }

    public void PlaySelectAnim(CClassType classType)
    {
        _classType = classType;
        // The tabs have to follow the enum's values from 1: index 0 lights up for value 1.
        foreach (var (i, tab) in _tabs.Index()) tab.Object.GetComponent<Animator>()!.Play(i + 1 == (int)classType ? "Selected" : "UnSelected");
    }

    // A dialog is filled while it is hidden, when no animator plays.
    protected override void OnStart() => PlaySelectAnim(_classType);
}
