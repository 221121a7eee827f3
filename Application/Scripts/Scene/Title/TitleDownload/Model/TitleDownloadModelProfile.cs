/*
 * Builds one ProfileInfo for each row of the loading profile table and keeps one of them as
 * current, first chosen at random and then moved by single steps around the ring. A ProfileInfo
 * joins its row with the character's model to supply texts, pictures and voice. The picture
 * handlers are created with the object, but filled by Load and disposed by Unload, so the sprites
 * are meant to be read between those two calls.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Title.TitleDownload;

/// <summary>The heroes in a ring, beginning with any of them.</summary>
public sealed class TitleDownloadModelProfile : ModelBase
{
    readonly List<ProfileInfo> _profileInfoList = [.. ServerDataManager.GetTable<DLoadingProfile>()!.Select(static row => new ProfileInfo(row))];

    /// <summary>
    /// Field initializers run before this body, so the list is already filled. The table needs at
    /// least one row, because indexing an empty list throws.
    /// </summary>
    public TitleDownloadModelProfile() => CurrentProfileInfo = _profileInfoList[Dice.Shared.Next(_profileInfoList.Count)];

    public ProfileInfo CurrentProfileInfo { get; private set; }

    public void SetNextProfileInfo() => Turn(1);
    public void SetPrevProfileInfo() => Turn(-1);

    public override async Task Load(CancellationToken cancellationToken)
    {
        // The pictures of all heroes are loaded together beforehand, so turning to another hero
        // needs no waiting.
        await Task.WhenAll(_profileInfoList.Select(info => info.Load(cancellationToken)).ToArray());
        await base.Load(cancellationToken);
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        foreach (var info in _profileInfoList) info.Unload();
        return base.Unload(cancellationToken);
    }

    void Turn(int step)
    {
        // The place is looked up by character, so a character may have only one row; with two, the
        // search would keep finding the first.
        var place = _profileInfoList.FindIndex(info => info.ID == CurrentProfileInfo.ID) + step;
        // Adding the count keeps the index from going negative. With 5 heroes, a step back from 0
        // gives (-1 + 5) % 5 = 4, and a step on from 4 gives (5 + 5) % 5 = 0.
        CurrentProfileInfo = _profileInfoList[(place + _profileInfoList.Count) % _profileInfoList.Count];
    }

    public sealed class ProfileInfo
    {
        const string VoiceSheet = "Voice/Voice05_0001_0001";
        const long GroupWithOtherName = 9;
        const int OtherName = 661979155;

        readonly DLoadingProfile _dLoadingProfile;
        readonly CharaModel _charaModel;
        readonly ResourceHandler<Sprite> _classLogo, _torixIcon, _bgImg;
        readonly string[] _voiceTexts;

        public ProfileInfo(DLoadingProfile dLoadingProfile)
        {
            _dLoadingProfile = dLoadingProfile;
            // A row with an unknown character stops the whole model from being built, and the
            // message names the id, instead of a null turning up later.
            _charaModel = DomainModelManager.GetCharaModel(dLoadingProfile.CharaId)
                ?? throw new InvalidOperationException($"DLoadingProfile names the character {dLoadingProfile.CharaId}, whom nobody knows");
            _classLogo = ResourceManager.GetResourceHandler<Sprite>(_charaModel.ClassModel.GetLogoClass01Path());
            _torixIcon = ResourceManager.GetResourceHandler<Sprite>(_charaModel.GetIconTorixPath());
            _bgImg = ResourceManager.GetResourceHandler<Sprite>(PelsoPathGetter.GetTitleDownloadBg(dLoadingProfile.ProfileImg));
            // The pair "\r\n" comes first so that it counts as one break: "a\r\nb" gives two
            // lines, not three with an empty one between. Splitting yields at least one element
            // even for an empty text, which is why VoiceText1 can index without a check.
            _voiceTexts = StringManager.GetString(dLoadingProfile.VoiceStringId).Split(["\r\n", "\n", "\r"], StringSplitOptions.None);
        }

        public long ID => _dLoadingProfile.CharaId;
        public Sprite? ClassLogo => _classLogo.GetResource();
        public Sprite? TorixIcon => _torixIcon.GetResource();
        public Sprite? BgImg => _bgImg.GetResource();
        public string TorixName => StringManager.GetString(_dLoadingProfile.TorixNameStringId);
        public string CharaProfile => StringManager.GetString(_dLoadingProfile.CharaProfileStringId);
        public string BloodType => StringManager.GetString(_dLoadingProfile.BloodTypeStringId);
        public string Height => StringManager.GetString(_dLoadingProfile.HeightStringId);
        public string Age => StringManager.GetString(_dLoadingProfile.AgeStringId);
        public string Deathblow => StringManager.GetString(_dLoadingProfile.DeathblowStringId);
        public string VoiceActor => StringManager.GetString(_dLoadingProfile.VoiceActorStringId);
        public string VoiceText1 => _voiceTexts[0];
        /// <summary>
        /// A text of one line gives an empty second line, which the view hides. Lines after the
        /// second are not shown.
        /// </summary>
        public string VoiceText2 => _voiceTexts.ElementAtOrDefault(1) ?? "";
        public string VoiceCueName => _dLoadingProfile.VoiceCueName;
        /// <summary>
        /// One character group takes its name from a fixed text instead of from the character's
        /// model.
        /// </summary>
        public string CharaName => _charaModel.CharaGroupId == GroupWithOtherName ? StringManager.GetString(OtherName) : _charaModel.CharaName;

        public Task Load(CancellationToken cancellationToken) =>
            Task.WhenAll(_classLogo.Load(cancellationToken), _torixIcon.Load(cancellationToken), _bgImg.Load(cancellationToken));

        public void Unload()
        {
            _classLogo.Dispose();
            _torixIcon.Dispose();
            _bgImg.Dispose();
        }

        public void PlayVoice()
        {
            // Stops the voice that may still be speaking, so that quick page turns do not let two
            // heroes talk at once.
            SoundManager.Stop(SoundManager.PlayType.Voice);
            SoundManager.Play(SoundManager.PlayType.Voice, VoiceSheet, VoiceCueName);
        }
    }
}
