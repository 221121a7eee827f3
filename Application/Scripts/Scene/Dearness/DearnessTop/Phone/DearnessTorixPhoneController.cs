/*
 * Runs the phone that slides over the base: it loads the chats of heroes and classes, lists them
 * by tab and opens one when its row is tapped. Init and SetIconModel must come before
 * TorixPhoneOpenAct, which loads the groups that ModelChange then filters, sorts and shows.
 * Opening and closing each toggle the header text and change the back action, so the two must stay
 * paired. The opener is told of the closing through a callback.
 */
using Pelso.Engine.Animation;
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The phone and its list of chats, the unread heroes first.</summary>
public sealed class DearnessTorixPhoneController : Component
{
    public enum MessageGroupType { Chara = 1, Class, Other }

    [Field] Animator _torixPhoneFadeAnim = null!, _torixPhoneSlideAnim = null!, _messageGroupFadeAnim = null!;
    [Field] BlurredImage _blockTapImage = null!;
    [Field] Sprite _backdrop = null!;
    [Field] SceneObject _limeMessageGroup = null!;
    [Field] IconGrid _messageGroupScrollRect = null!;
    [Field] OskorButton _groupMessageFilterBtn = null!, _groupMessageOrderChangeBtn = null!;
    [Field] Text _orderText = null!;
    [Field] TorixPhoneGroupTabData _groupCharaTab = null!, _groupClassTab = null!, _groupOtherTab = null!;
    [Field] TorixPhoneChatView _limeMessage = null!;

    Action _changeHeaderText = null!, _closeAct = null!;
    DearnessTorixPhoneModelIcon _iconModel = null!;
    /// <summary>
    /// Null until the phone is first opened, then kept for later openings.
    /// </summary>
    List<TorixPhoneGroupData>? _groups;
    MessageGroupType _groupType;
    bool _isAscendingOrder = true;

    (TorixPhoneGroupTabData Tab, MessageGroupType Type)[] Tabs =>
        [(_groupCharaTab, MessageGroupType.Chara), (_groupClassTab, MessageGroupType.Class), (_groupOtherTab, MessageGroupType.Other)];

    public void Init(Action changeHeaderText, Action closeAct)
    {
        (_changeHeaderText, _closeAct) = (changeHeaderText, closeAct);
        foreach (var (tab, type) in Tabs)
        {
            // A tap on the tab already shown is ignored, so it neither plays a sound nor rebuilds
            // the list.
            tab.Btn.OnClickAsObservable().Where(_ => _groupType != type).Bind(() => ModelChange(type), Object.Token, DialogButtonSEType.TabClick);
            // Only the hero tab is made visible.
            tab.Object.SetActive(type == MessageGroupType.Chara);
        }
        _groupMessageOrderChangeBtn.OnClickAsObservable().Bind(MessageGroupOrderChangeAct, Object.Token);
        _groupMessageFilterBtn.OnClickAsObservable().Bind(MessageGroupFilterAct, Object.Token, DialogButtonSEType.None);
        _groupMessageFilterBtn.Object.SetActive(false);
    }

    public void SetIconModel(DearnessTorixPhoneModelIcon iconModel) => _iconModel = iconModel;

    public async Task TorixPhoneOpenAct()
    {
        using var hold = ScreenTapManager.HoldTap();
        // Done before the header changes. If loading fails the field stays null, and the next
        // opening tries again.
        _groups ??= await LoadGroups();
        _changeHeaderText();
        BackActionManager.SetBackButtonAction(TorixPhoneHeaderBackAct);
        await TorixPhoneMessageGroupOn();
    }

    /// <summary>
    /// Ends a chat that is still playing when the scene is left.
    /// </summary>
    public void Leave() => _limeMessage.Stop();

    static void DearnessHeaderBackAct() => HomeTopScene.ToNextScene();

    /// <summary>There is nothing to filter by yet, which is why the button is hidden.</summary>
    static void MessageGroupFilterAct() => SoundManager.PlaySeTap();

    async Task<List<TorixPhoneGroupData>> LoadGroups()
    {
        List<TorixPhoneGroupData> groups =
        [
            .. DomainModelManager.GetAllCharaModelCollectionGroupIdAndCharaIdMatch().Select(static hero => new TorixPhoneGroupData(hero)),
            .. DomainModelManager.GetAllClassModelCollection().Select(static team => new TorixPhoneGroupData(team)),
        ];
        // The groups load side by side, and the list waits for the slowest of them.
        await Task.WhenAll(groups.ConvertAll(group => group.LoadScenarioData(Object.Token)));
        return groups;
    }

    Task TorixPhoneMessageGroupOn()
    {
        _blockTapImage.Sharp = _backdrop;
        // The object has to be active before its animations are played.
        Object.SetActive(true);
        _torixPhoneFadeAnim.Play("In");
        return Task.WhenAll(ModelChange(MessageGroupType.Chara), _torixPhoneSlideAnim.In(Object.Token));
    }

    void TorixPhoneHeaderBackAct()
    {
        // The header changes back at once, while the slide out runs on its own.
        _changeHeaderText();
        ButtonFlow.Start(TorixPhoneOff);
    }

    async Task TorixPhoneOff()
    {
        using var hold = ScreenTapManager.HoldTap();
        // Called before the slide, so the base is drawn again by the time the phone uncovers it.
        _closeAct();
        // With the phone closed, the back button leads to the home scene again.
        BackActionManager.SetBackButtonAction(DearnessHeaderBackAct);
        _torixPhoneFadeAnim.Play("Out");
        await _torixPhoneSlideAnim.Out(Object.Token);
        Object.SetActive(false);
    }

    Task MessageGroupOrderChangeAct()
    {
        _isAscendingOrder = !_isAscendingOrder;
        _orderText.Value = _isAscendingOrder ? "昇順" : "降順";
        return ModelChange(_groupType);
    }

    /// <summary>
    /// False sorts before true, so groups with unread messages come first, and the chosen direction
    /// counts only within each half. With 3 read and 5 and 8 unread, ascending gives 5, 8, 3 and
    /// descending gives 8, 5, 3.
    /// </summary>
    List<TorixPhoneGroupData> SortCharaModel(List<TorixPhoneGroupData> groups) =>
        [.. groups.OrderBy(static group => group.IsUnreadEmpty).ThenBy(group => _isAscendingOrder ? group.Id : -group.Id)];

    /// <summary>
    /// Needs _groups to be loaded. Also serves as a plain refresh when called with the current
    /// type, as after a change of order or a closed chat.
    /// </summary>
    Task ModelChange(MessageGroupType groupType, bool keepsPlace = false)
    {
        _groupType = groupType;
        // Each tab is marked when any of its groups has something unread, whichever tab is open.
        foreach (var (tab, type) in Tabs) tab.Show(type == groupType, _groups!.Exists(group => group.Type == type && !group.IsUnreadEmpty));
        // Heroes are sorted below; the other types keep the order in which they were loaded.
        var groups = _groups!.FindAll(group => group.Type == groupType);
        return _messageGroupScrollRect.Show<TorixPhoneGroupData, DearnessTorixPhoneMessageGroupItem>(
            groupType == MessageGroupType.Chara ? SortCharaModel(groups) : groups, Fill, keepsPlace);
    }

    Task Fill(DearnessTorixPhoneMessageGroupItem row, TorixPhoneGroupData group, CancellationToken token)
    {
        row.Init(group.Type == MessageGroupType.Chara ? _iconModel.GetCharaIconSprite(group.Id) : _iconModel.GetClassIconSprite(group.Id), group.Name);
        row.SetTalkText(group.TitleText);
        row.SetReadActive(!group.IsUnreadEmpty);
        row.SetMessegeOpenAct(() => MessageOnAct(group), token);
        return Task.CompletedTask;
    }

    async Task MessageOnAct(TorixPhoneGroupData group)
    {
        // Read before the chat opens, because the chat can change it. A group that was unread may
        // move down the sorted list, so the scroll position is kept only for one that was already
        // read.
        var wasRead = group.IsUnreadEmpty;
        _limeMessageGroup.SetActive(false);
        await _limeMessage.TorixPhoneMessageOn(group, _iconModel);
        // Puts the phone's own back action in force again before the list returns.
        BackActionManager.SetBackButtonAction(TorixPhoneHeaderBackAct);
        _limeMessageGroup.SetActive(true);
        _messageGroupFadeAnim.Play("In");
        await ModelChange(_groupType, keepsPlace: wasRead);
    }
}
