using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The phone and its list of chats, the unread ones first.</summary>
public sealed class DearnessTorixPhoneController : Component
{
    [Field] Animator _torixPhoneSlideAnim = null!;
    [Field] SceneObject _limeMessageGroup = null!;
    [Field] IconGrid _groupList = null!;
    [Field] OskorButton _orderButton = null!;
    [Field] Text _orderText = null!;
    [Field] TorixPhoneChatView _limeMessage = null!;

    List<TorixPhoneGroupData>? _groups;
    TaskCompletionSource<TorixPhoneGroupData> _tapped = new();
    bool _isAscendingOrder = true;

    /// <summary>Done when the player has put the phone away.</summary>
    public async Task View()
    {
        using (ScreenTapManager.HoldTap())
        {
            _groups ??= await LoadGroups();
            Object.SetActive(true);
            await Task.WhenAll(ShowGroups(), _torixPhoneSlideAnim.Play("In", Object.Token));
        }
        while (await Choice() is { } group)
        {
            _limeMessageGroup.SetActive(false);
            await _limeMessage.View(group);
            _limeMessageGroup.SetActive(true);
            ShowGroups(keepsPlace: true).Forget("chats");
        }
        using (ScreenTapManager.HoldTap()) await _torixPhoneSlideAnim.Play("Out", Object.Token);
        Object.SetActive(false);
    }

    async Task<TorixPhoneGroupData?> Choice()
    {
        _tapped = new();
        await await Task.WhenAny(BackButton.Pressed(Object.Token), _tapped.Task);
        return _tapped.Task.IsCompleted ? _tapped.Task.Result : null;
    }

    async Task<List<TorixPhoneGroupData>> LoadGroups()
    {
        List<TorixPhoneGroupData> groups =
            [.. DomainModelManager.GetAllCharaModelCollectionGroupIdAndCharaIdMatch().Select(static hero => new TorixPhoneGroupData(hero))];
        await Task.WhenAll(groups.ConvertAll(group => group.LoadScenarioData(Object.Token)));
        _orderButton.OnClickAsObservable().Bind(ChangeOrder, Object.Token);
        return groups;
    }

    Task ChangeOrder()
    {
        _isAscendingOrder = !_isAscendingOrder;
        _orderText.Value = _isAscendingOrder ? "昇順" : "降順";
        return ShowGroups();
    }

    Task ShowGroups(bool keepsPlace = false) => _groupList.Show<TorixPhoneGroupData, HeroCell>(
        [.. _groups!.OrderBy(static group => group.Unread == null).ThenBy(group => _isAscendingOrder ? group.Hero.CharaId : -group.Hero.CharaId)],
        (row, group, _) =>
        {
            row.Tapped = () => Task.FromResult(_tapped.TrySetResult(group));
            row.SetMarked(group.Unread != null);
            return row.Show(group.Hero.GetCharaIconTorixPhonePath(), group.Hero.CharaName, group.TitleText.ReplaceLineEndings(" "));
        }, keepsPlace);
}
