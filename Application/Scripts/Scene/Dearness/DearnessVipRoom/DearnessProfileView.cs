/*
 * Shows a page for one hero at a time and lets the player switch by icon until the back button is
 * pressed. View creates the icons on the first opening, shows the requested hero, fades in, waits
 * and fades out. The cells stay in _cells for later openings, where Show uses them to move the
 * mark. Both View and an icon tap go through Show, which fills the texts and pictures in one
 * callback after loading.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The profiles of all heroes, leafed through by their icons.</summary>
public sealed class DearnessProfileView : Component
{
    /// <summary>
    /// String ID shown instead of the character's own name for heroes whose group is
    /// DearnessCommon.FirstForm.
    /// </summary>
    const long NameOfBothForms = 661979155;

    [Field] Animator _profileFadeAnim = null!, _bgFade = null!;
    [Field] OskorImage _profileBg = null!, _iconTorix = null!, _logoImage = null!;
    [Field] Text _torixName = null!, _charaName = null!, _introductionText = null!, _facts = null!;
    [Field] Transform _icons = null!;
    [Field] Template _baseItem = null!;

    readonly LatestLoad _pictures = new();
    readonly Dictionary<CharaModel, HeroCell> _cells = [];

    /// <summary>Done when the player has gone back.</summary>
    public async Task View(long charaId)
    {
        // Taps are held during loading and the fade-in. The hold ends before the wait for the back
        // button, which needs the player's input.
        using (ScreenTapManager.HoldTap())
        {
            Object.SetActive(true);
            // A filled _cells skips this step on later openings. It has to precede Show, which
            // marks the chosen hero among these cells.
            if (_cells.Count == 0) await Task.WhenAll([.. DomainModelManager.GetAllCharaModelCollectionGroupIdAndCharaIdMatch().Select(AddIcon)]);
            await Show(DomainModelManager.GetCharaModel(charaId)!);
            await _profileFadeAnim.Play("In", Object.Token);
        }
        await BackButton.Pressed(Object.Token);
        await _profileFadeAnim.Play("Out", Object.Token);
        Object.SetActive(false);
    }

    Task AddIcon(CharaModel hero)
    {
        // The cell is registered before its icon has loaded, so _cells is complete as soon as the
        // loads have been started.
        var cell = _cells[hero] = _baseItem.Create(_icons).GetComponent<HeroCell>()!;
        cell.Tapped = () => Show(hero);
        return cell.Show(hero.GetIconChrPath());
    }

    Task Show(CharaModel hero)
    {
        // The mark moves at once, while the previous page stays until the new pictures arrive.
        foreach (var (other, cell) in _cells) cell.SetMarked(other == hero);
        // First throws when the list has no row for this hero, so every selectable hero needs one.
        var row = ServerDataManager.GetAllDDearnessProfileList().First(row => row.CharaId == hero.CharaId);
        // The callback reads the sprites by position: background 0, icon 1, logo 2. A change of
        // order here must be repeated there.
        string[] paths = [$"{PelsoPathGetter.BgBasePath}DearnessBg02/{row.ProfileImg}.png", hero.GetIconTorixPath(), hero.ClassModel.GetLogoClass01Path()];
        return _pictures.Show(this, paths, sprites =>
        {
            (_profileBg.Sprite, _iconTorix.Sprite, _logoImage.Sprite) = (sprites[0], sprites[1], sprites[2]);
            _charaName.Value = hero.CharaGroupId == DearnessCommon.FirstForm ? Of(NameOfBothForms) : hero.CharaName;
            (_torixName.Value, _introductionText.Value) = (Of(row.TorixNameStringId), Of(row.CharaProfileStringId));
            // Measure looks at the last character: a text ending in a digit, such as "17", is
            // passed to the unit text of its key, while "?" or an empty text appears unchanged.
            _facts.Value = string.Join('\n', hero.ClassModel.ClassName, Of(row.VoiceActorStringId),
                Measure("Num_Age", row.AgeStringId), Of(row.BirthdayStringId),
                Measure("Num_Height", row.HeightStringId), Measure("Num_Weight", row.WeightStringId), Of(row.HobbyStringId), Of(row.SpecialSkillStringId),
                Of(row.DeathblowStringId));
            _bgFade.Play("In", Object.Token).Forget("profile");
        }, Object.Token);
    }

    static string Of(long stringId) => StringManager.GetString(stringId);

    /// <summary>Only a number has a unit.</summary>
    static string Measure(string key, long stringId) =>
        Of(stringId) is [.., >= '0' and <= '9'] number ? StringCategory.UIDearness.Text(key, number) : Of(stringId);
}
