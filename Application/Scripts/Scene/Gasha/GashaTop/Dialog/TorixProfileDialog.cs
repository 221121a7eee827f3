/*
 * Pages through the profiles of the heroes with two arrows that wrap around at the ends. The model
 * works out the paths of the class logos and hero pictures when it is created and registers them
 * as resources. On Start the presenter hands the model to the view, which fetches the heroes and
 * shows the first. Each arrow then calls ViewUpdate, which refills the page from the hero and its
 * profile row.
 */
namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The heroes, one after the other.</summary>
public sealed class TorixProfileDialog() : DialogBase<TorixProfileFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
    GashaCommon.Dialogs + "Dialog_TorixProfile.prefab")
{
    public override string TitleText => StringCategory.UIGasha.Text("DialogTitle_TorixProfile");

    public static Task Open(CancellationToken token) => DialogManager.Open<TorixProfileDialog>(null, token);
}

public sealed class TorixProfileFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// Added in the constructor so that the model is registered by the time the presenter asks
    /// Roles for it.
    /// </summary>
    public TorixProfileFacilitator() => AddModels(new TorixProfileModel());

    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new TorixProfilePresenterMain(Roles);
}

public sealed class TorixProfileModel : ResourceModel
{
    /// <summary>
    /// ToDictionary throws on a repeated key, so each ClassId may occur only once in the
    /// collection.
    /// </summary>
    readonly Dictionary<long, string> _classLogoSprites = DomainModelManager.GetAllClassModelCollection()
        .ToDictionary(static team => team.ClassId, static team => team.GetLogoClass01Path());

    /// <summary>
    /// Keyed by the group id, while the file name takes the CharaId, padded to four digits: 7 gives
    /// TorixProfile_0007.png. Lookups therefore have to pass the group id, which must be unique
    /// here.
    /// </summary>
    readonly Dictionary<long, string> _charaSprites = DomainModelManager.GetAllCharaModelCollectionGroupIdAndCharaIdMatch()
        .ToDictionary(static hero => hero.CharaGroupId, static hero => $"{GashaCommon.Pictures}TorixProfile/TorixProfile_{hero.CharaId:D4}.png");

    /// <summary>
    /// Field initialisers run before this body, so both dictionaries are already filled when their
    /// paths are registered.
    /// </summary>
    public TorixProfileModel() => Resources.Add<Sprite>([.. _classLogoSprites.Values, .. _charaSprites.Values]);

    public Sprite? GetClassLogo(long classId) => Resources.Get<Sprite>(_classLogoSprites.GetValueOrDefault(classId, ""));
    public Sprite? GetCharaSprite(long charaGroupId) => Resources.Get<Sprite>(_charaSprites.GetValueOrDefault(charaGroupId, ""));
}

public sealed class TorixProfilePresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly TorixProfileViewMain _viewMain = roles.View<TorixProfileViewMain>();

    public override Task Start(CancellationToken cancellationToken)
    {
        _viewMain.Init(Roles.Model<TorixProfileModel>());
        return Task.CompletedTask;
    }
}

public sealed class TorixProfileViewMain : ViewBase
{
    /// <summary>The group that goes by another name than its first member's.</summary>
    const int SharedGroup = 9, SharedNameStringId = 661979155;

    [Field] OskorImage _profileChara = null!, _classLogo = null!;
    [Field] Text _charaSerif1 = null!, _charaSerif2 = null!, _torixName = null!, _charaName = null!, _charaVoiceName = null!;
    [Field] Text _ageText = null!, _heightText = null!, _bloodTypeText = null!, _deathBlowText = null!, _introductionText = null!;
    [Field] OskorButton _arrowL = null!, _arrowR = null!;
    [Field] Engine.Animation.Animator _page = null!;

    CharaModelCollection _charaModels = [];
    TorixProfileModel _model = null!;
    int _viewCharaIndex;

    public void Init(TorixProfileModel model)
    {
        (_model, _charaModels) = (model, DomainModelManager.GetAllCharaModelCollectionGroupIdAndCharaIdMatch());
        _arrowL.OnClickAsObservable().Bind(LeftArrowButton, Object.Token);
        _arrowR.OnClickAsObservable().Bind(RightArrowButton, Object.Token);
        // Comes last because ViewUpdate reads both the model and the collection set above.
        ViewUpdate(0);
    }

    void LeftArrowButton() => ViewUpdate(_viewCharaIndex - 1);
    void RightArrowButton() => ViewUpdate(_viewCharaIndex + 1);

    /// <summary>
    /// Accepts an index one step outside the range and wraps it. Adding Count before the remainder
    /// keeps a step to the left from going negative: with 12 heroes, -1 becomes 11 and 12 becomes
    /// 0. It needs at least one hero, as a Count of 0 makes the remainder throw.
    /// </summary>
    void ViewUpdate(int index)
    {
        var hero = _charaModels[_viewCharaIndex = (index + _charaModels.Count) % _charaModels.Count];
        // The row's CharaId is compared with the hero's group id, not with the hero's own CharaId.
        // First throws when there is no such row, so each hero needs a profile.
        var profile = ServerDataManager.GetAllDLoadingProfileList().First(row => row.CharaId == hero.CharaGroupId);
        (_profileChara.Sprite, _classLogo.Sprite) = (_model.GetCharaSprite(hero.CharaGroupId), _model.GetClassLogo(hero.ClassId));
        // Line endings are made uniform first, so that no carriage return is left at the end of a
        // line. Only the first two lines have a place on the page; further ones are dropped.
        var speech = StringManager.GetString(profile.VoiceStringId).ReplaceLineEndings("\n").Split('\n');
        // The assignment sets the text and yields it for the length test. With a speech of one
        // line, the second text becomes empty and its parent object is hidden; a later hero with
        // two lines brings it back.
        foreach (var (i, line) in ((Text[])[_charaSerif1, _charaSerif2]).Index())
            line.Transform.Parent!.Object.SetActive((line.Value = speech.ElementAtOrDefault(i) ?? "").Length > 0);
        _torixName.Value = StringManager.GetString(profile.TorixNameStringId);
        _charaName.Value = hero.CharaGroupId == SharedGroup ? StringManager.GetString(SharedNameStringId) : hero.CharaName;
        _charaVoiceName.Value = StringCategory.UITitle.Text("CharacterVoice", StringManager.GetString(profile.VoiceActorStringId));
        _ageText.Value = StringCategory.UITitle.Text("Num_Age", StringManager.GetString(profile.AgeStringId));
        _heightText.Value = StringCategory.UITitle.Text("Num_Height", StringManager.GetString(profile.HeightStringId));
        _bloodTypeText.Value = StringManager.GetString(profile.BloodTypeStringId);
        _deathBlowText.Value = StringManager.GetString(profile.DeathblowStringId);
        _introductionText.Value = StringManager.GetString(profile.CharaProfileStringId);
        // Played once the texts and pictures are set, so the page comes in with the new hero
        // already on it.
        _page.Play("In");
    }
}
