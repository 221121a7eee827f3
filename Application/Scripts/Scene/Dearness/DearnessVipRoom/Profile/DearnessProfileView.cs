/*
 * Shows one hero's profile and a strip of icons to change it. SetModel must come before the first
 * View, which builds the icons from the model's pictures; later openings use them again. Choosing
 * an icon fades the page out, fills in the new hero and fades it in, while _isChangeProfile holds
 * off further choices.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The profiles of all heroes, leafed through by their icons.</summary>
public sealed class DearnessProfileView : Component
{
    const int ArrowScrollNum = 14;

    [Field] Animator _profileFadeAnim = null!, _bgFade = null!;
    [Field] DearnessProfileData _profileData = null!;
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] Template _baseItem = null!;
    [Field] OskorButton _arrowLButton = null!, _arrowRButton = null!;

    readonly List<ProfileCharaItem> _charaItemList = [];
    DeranessProfileModel _profileModel = null!;
    bool _isChangeProfile;

    public void SetModel(DeranessProfileModel profileModel) => _profileModel = profileModel;

    /// <summary>Done when the page has come in.</summary>
    public async Task View(long charaId)
    {
        if (_charaItemList.Count == 0) Init();
        // A hero without an icon in the strip falls back to the first one, so at least one icon
        // must exist.
        var selectItem = _charaItemList.Find(item => item.CharaModel.CharaId == charaId) ?? _charaItemList[0];
        SelectOn(selectItem);
        // Filled before the page is activated, so the previous hero is not seen.
        SetData(selectItem);
        Object.SetActive(true);
        // Two frames pass with the page active before it scrolls, which leaves time for new icons
        // to be laid out.
        await Frames.Next(Object.Token);
        await Frames.Next(Object.Token);
        _scrollRect.MoveToTarget(_charaItemList.IndexOf(selectItem), promptly: true);
        await _profileFadeAnim.In(Object.Token);
    }

    public async Task Leave()
    {
        await _profileFadeAnim.Out(Object.Token);
        Object.SetActive(false);
    }

    void Init()
    {
        var dDearnessProfiles = ServerDataManager.GetAllDDearnessProfileList();
        foreach (var hero in DomainModelManager.GetAllCharaModelCollectionGroupIdAndCharaIdMatch())
        {
            // A hero without a profile row gets no icon, so Profile is set for all items in the
            // list.
            if (dDearnessProfiles.Find(row => row.CharaId == hero.CharaId) is not { } profile) continue;
            var item = _baseItem.Create(_scrollRect.Content!).GetComponent<ProfileCharaItem>()!;
            item.Init(_profileModel.GetCharaIcon(hero.CharaId), hero, profile);
            // Taps during a change are dropped, or two fades would run over each other.
            item.OnSelect.Where(_ => !_isChangeProfile).Bind(() => CharaIconBtn(item), Object.Token);
            _charaItemList.Add(item);
        }
        _arrowLButton.OnClickAsObservable().Bind(ArrowLBtnAct, Object.Token);
        _arrowRButton.OnClickAsObservable().Bind(ArrowRBtnAct, Object.Token);
    }

    void ArrowLBtnAct() => ScrollBy(-ArrowScrollNum);
    void ArrowRBtnAct() => ScrollBy(ArrowScrollNum);

    /// <summary>
    /// From icon 20 of 40, the right arrow gives 34 / 40 = 0.85. From icon 5, the left one gives a
    /// negative share, clamped to 0. The cast keeps the fraction.
    /// </summary>
    void ScrollBy(int icons) =>
        _scrollRect.HorizontalNormalizedPosition = Math.Clamp((float)(_scrollRect.GetClosestNodeIndex() + icons) / _charaItemList.Count, 0, 1);

    async Task CharaIconBtn(ProfileCharaItem item)
    {
        _isChangeProfile = true;
        // The mark moves at once, before the fade, so the tap is answered without delay.
        SelectOn(item);
        await ChangeBg(item);
        _isChangeProfile = false;
    }

    async Task ChangeBg(ProfileCharaItem item)
    {
        await _bgFade.Out(Object.Token);
        // The data changes between the two fades, while the page is faded out.
        SetData(item);
        await _bgFade.In(Object.Token);
    }

    /// <summary>
    /// Goes over all icons, so the former choice is cleared in the same pass.
    /// </summary>
    void SelectOn(ProfileCharaItem chosen) => _charaItemList.ForEach(item => item.IsSelect = item == chosen);

    void SetData(ProfileCharaItem item)
    {
        var hero = item.CharaModel;
        // The logo is looked up by the team's id, the other pictures by the hero's.
        _profileData.SetData(hero,
            _profileModel.GetProfileBg(hero.CharaId), _profileModel.GetClassLogo(hero.ClassId), _profileModel.GetTorixIcon(hero.CharaId), item.Profile);
    }
}
