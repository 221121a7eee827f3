using Pelso.Engine.Templates;
using static Pelso.Scene.Mission.MissionCommon;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>The strip of tabs, in which the selected one stands at the mark.</summary>
public sealed class MissionListLeftView : ViewBase
{
    [Field] MissionTabScrollRect _oskorScrollRect = null!;
    [Field] Template _duplicateObj = null!;
    [Field] Transform _duplicateRoot = null!;

    readonly List<MissionListLeftViewPanel> _tabList = [];
    int _prevIndex;

    public IReadOnlyList<MissionListLeftViewPanel> TabList => _tabList;

    /// <param name="selected">after a tap, a drag or the wheel has brought another tab</param>
    /// <param name="periods">one for each tab of that kind</param>
    public void Init(Action<MissionListLeftViewPanel> selected, List<MissionTabType> kinds, Queue<(long Id, Sprite? Banner)> periods, CancellationToken token)
    {
        foreach (var (position, kind) in kinds.Index())
        {
            var tab = _duplicateObj.Create(_duplicateRoot).GetComponent<MissionListLeftViewPanel>()!;
            var (periodId, banner) = kind == MissionTabType.Banner ? periods.Dequeue() : default;
            tab.Init(kind, position + 1, periodId, banner);
            tab.OnClickButton.Bind(() => Choose(position), token, DialogButtonSEType.Confirm);
            _tabList.Add(tab);
        }
        _oskorScrollRect.Released += () => Slide(_oskorScrollRect.GetClosestNodeIndex());
        _oskorScrollRect.Turned += steps => Slide(_prevIndex + steps);
        TakeUpTabs(token).Forget("tabs");

        void Slide(int position)
        {
            if (Choose(Math.Clamp(position, 0, _tabList.Count - 1))) SoundManager.PlaySeTabClick();
        }

        bool Choose(int position)
        {
            var isOther = position != _prevIndex;
            var tab = SetTab(position);
            if (isOther) selected(tab);
            return isOther;
        }
    }

    /// <summary>A position outside the strip stands for the first tab.</summary>
    public MissionListLeftViewPanel SetTab(int position)
    {
        _tabList[_prevIndex].SetActive(false);
        _prevIndex = position >= 0 && position < _tabList.Count ? position : 0;
        _tabList[_prevIndex].SetActive(true);
        _oskorScrollRect.Choose(_prevIndex, false);
        return _tabList[_prevIndex];
    }

    public void SetBadge(List<bool> flags)
    {
        foreach (var (tab, isShown) in _tabList.Zip(flags)) tab.Badge.SetActive(isShown);
    }

    public MissionListLeftViewPanel GetEventBannerTab(long periodId) => _tabList.First(tab => tab.PeriodId == periodId);

    /// <summary>The strip can place a tab only when it has woken and the tabs are laid out.</summary>
    async Task TakeUpTabs(CancellationToken token)
    {
        await Frames.Next(token);
        await Frames.Until(() => _oskorScrollRect.isCompletedInitializing, token);
        foreach (var tab in _tabList) _oskorScrollRect.AddElementOfContent(tab.Object.Rect);
        _oskorScrollRect.Choose(_prevIndex, true);
    }
}
