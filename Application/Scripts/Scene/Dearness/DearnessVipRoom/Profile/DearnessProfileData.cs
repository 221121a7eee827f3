/*
 * Fills one profile page from a hero, three pictures and a row of string ids. SetData overwrites
 * all fields at once, so the same page serves one hero after another. Age, height and weight pass
 * through Measure, which looks at the last character: a text ending in a digit from 0 to 9 is put
 * into the text with the unit, any other is shown as it is.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The pictures and labels of one profile.</summary>
public sealed class DearnessProfileData : Component
{
    /// <summary>
    /// Id of the name shown in place of the hero's own for the group DearnessCommon.FirstForm.
    /// </summary>
    const long NameOfBothForms = 661979155;

    [Field] OskorImage _profileBg = null!, _iconTorix = null!, _logoImage = null!;
    [Field] Text _torixName = null!, _voiceName = null!, _charaName = null!, _className = null!, _ageText = null!, _birthdayText = null!;
    [Field] Text _heightText = null!, _weightText = null!, _hobbyText = null!, _skillText = null!, _deathblowText = null!, _introductionText = null!;

    /// <summary>
    /// The pictures may be null, but hero and row must be given.
    /// </summary>
    public void SetData(CharaModel hero, Sprite? background, Sprite? logo, Sprite? torixIcon, DDearnessProfile row)
    {
        (_profileBg.Sprite, _logoImage.Sprite, _iconTorix.Sprite) = (background, logo, torixIcon);
        // The choice goes by the group, not by the single hero.
        _charaName.Value = hero.CharaGroupId == DearnessCommon.FirstForm ? Of(NameOfBothForms) : hero.CharaName;
        (_torixName.Value, _className.Value, _voiceName.Value) = (Of(row.TorixNameStringId), hero.ClassModel.ClassName, Of(row.VoiceActorStringId));
        (_ageText.Value, _birthdayText.Value) = (Measure("Num_Age", row.AgeStringId), Of(row.BirthdayStringId));
        (_heightText.Value, _weightText.Value) = (Measure("Num_Height", row.HeightStringId), Measure("Num_Weight", row.WeightStringId));
        (_hobbyText.Value, _skillText.Value, _deathblowText.Value) = (Of(row.HobbyStringId), Of(row.SpecialSkillStringId), Of(row.DeathblowStringId));
        _introductionText.Value = Of(row.CharaProfileStringId);
    }

    static string Of(long stringId) => StringManager.GetString(stringId);

    /// <summary>Only a number has a unit.</summary>
    static string Measure(string key, long stringId) =>
        Of(stringId) is [.., >= '0' and <= '9'] number ? StringCategory.UIDearness.Text(key, number) : Of(stringId);
}
