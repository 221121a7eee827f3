/*
 * Collects the paths of the files that one script needs, first to download them and then to load
 * them. The constructor walks the characters, sounds, textures and rows of the finished tables and
 * sorts what they name into sets by kind, so that a file named twice counts once. Downloads turns
 * the sets into full paths, with or without the voice sheets. Load hands the relative paths to the
 * loader of their kind and is meant to run after the download, as AdvMasterData does. The sets do
 * not change after construction.
 */
using Pelso.Live2D;
using Pelso.ServerData;
using static Pelso.Scene.Adv.AdvSetting;

namespace Pelso.Scene.Adv;

/// <summary>Every file that a script needs, each once, below the folder of all resources.</summary>
public sealed class AdvFiles
{
    /// <summary>
    /// Looked up by the keyword that KeywordOf gives, not by the raw command column; a keyword that
    /// is absent here adds no prefab. "EffMonitor" brings five: the plain one and those ending in
    /// _01 to _04.
    /// </summary>
    static readonly Dictionary<string, string[]> _templatesOf = new()
    {
        ["StoryEnd"] = [Part("Adv_End")], ["StoryClear"] = [Part("Adv_End")], ["StoryContinue"] = [Part("Adv_Continued")],
        ["Obj"] = [Part("Adv_CutIn")], ["StandingPicture"] = [PathStandChr], ["SubCharacter"] = [PathSubChr],
        ["Bg"] = [Part("Adv_Bg02")], ["ChaosWorldBg"] = [Part("Adv_ChaosWorldBg")], ["Onomatopoeia"] = [Part("Adv_Onomatope")],
        ["EffMonitor"] = [Effect("Adv_Eff_Monitor"), .. Enumerable.Range(1, 4).Select(static number => Effect($"Adv_Eff_Monitor_{number:D2}"))],
        ["Still"] = [Effect("Adv_Eff_Still")], ["AnimStill"] = [Part("Adv_Eff_AnimStill")], ["Movie"] = [Part("Adv_Movie")],
        ["CutIn"] = [Effect("Adv_Eff_CutInAccessory")], ["CutInFade"] = [Effect("Adv_Eff_CutInAccessory_Fade")],
        ["SmartPhone"] = [Part("Adv_SmartPhoneBg")], ["SmartPhoneBg"] = [Part("Adv_SmartPhone_ChaosWorldBg")],
        ["BgShatter"] = [Effect("Adv_Eff_BgShatter")], ["ChaosBgShatter"] = [Effect("Adv_Eff_ChaosBgShatter")],
        ["Choice"] = [Part("Adv_Choice")], ["SpecialChoice"] = [Part("Adv_ChoiceSp")], ["SpecialChoiceEffect"] = [Part("Adv_SpChoice")],
        ["SpecialTitle"] = [Part("Adv_EpTitleSp")], ["ResearchEpStart"] = [Part("Adv_ResearchStart")], ["Flashback"] = [Effect("Adv_Eff_Flashback")],
    };

    /// <summary>
    /// A model is kept in two forms: _live2DPaths has the name as the script gives it, for Load,
    /// and _live2DAssetPath the two files behind it, for Downloads. _notVoicePaths is the part of
    /// _soundPaths that is fetched when voices are not wanted.
    /// </summary>
    readonly HashSet<string> _live2DPaths = [], _live2DAssetPath = [], _soundPaths = [], _notVoicePaths = [];
    /// <summary>
    /// The prefab that carries Live2D characters is in the set from the start, so it is loaded even
    /// when no row names one.
    /// </summary>
    readonly HashSet<string> _objectPaths = [PathLive2DChr], _spritePaths = [], _subCharaPaths = [], _moviePaths = [];

    public AdvFiles(AdvTables tables)
    {
        foreach (var chara in tables.Charas.Values) AddChara(chara.fileName);
        foreach (var sound in tables.Sounds.Values.Where(static sound => !sound.cueSheet.IsBlank)) AddSound(sound.cueSheet);
        foreach (var texture in tables.Textures.Values) AddTexture(texture.type, texture.fileName);
        // Rows without a command matter too: one with only a first argument gets the keyword
        // StandingPicture, and so still brings the prefab for standing pictures.
        foreach (var row in tables.Script.scenarioDataList) AddCommand(tables.KeywordOf(row), row);
    }

    /// <summary>The picture on the title band of the chosen episode.</summary>
    public static string TitlePicture => (CEpCategory)AdvUtil.scenarioNameFirstId switch
    {
        CEpCategory.AreaEp => AreaLogo(AdvUtil.scenarioNameSecondId),
        CEpCategory.CharaEp => Face(AdvUtil.scenarioNameSecondId),
        CEpCategory.SupportEp when !DomainModelManager.GetUserStatusModel().IsMainTutorialEnd => Face(AdvUtil.scenarioNameSecondId),
        _ => CardPicture,
    };

    /// <summary>
    /// The ids are read from AdvUtil at each call, so the result follows the episode chosen at that
    /// moment.
    /// </summary>
    public static string CardPicture => Card(AdvUtil.scenarioNameSecondId, AdvUtil.scenarioNameThirdId);

    /// <summary>
    /// With their full paths. The heights of heroes come last: a new player's first stories are told before the home screen, with which they are downloaded.
    /// </summary>
    public List<string> Downloads(bool withVoices) =>
    [
        .. _live2DAssetPath.Concat([.. withVoices ? _soundPaths : _notVoicePaths, .. _objectPaths, .. _spritePaths, .. _subCharaPaths, .. _moviePaths])
            .Append("Live2D/Live2dHeightAsset.asset").Select(Full),
    ];

    /// <summary>All but the sounds, which the view registers when they are first played.</summary>
    public Task Load(CancellationToken token) => Task.WhenAll(
    [
        .. _live2DPaths.Select(path => LoadModel(path, token)), .. _objectPaths.Select(AdvUtil.ResourceSetupObject),
        .. _spritePaths.Select(AdvUtil.ResourceSetupSprite), .. _subCharaPaths.Select(AdvUtil.ResourceSetupSubCharaData),
        .. _moviePaths.Select(AdvUtil.ResourceSetupMovie),
    ]);

    /// <summary>
    /// The model must be in before its hidden instance is set up, hence one await after the other;
    /// different models still load side by side, because Load starts them together.
    /// </summary>
    static async Task LoadModel(string path, CancellationToken token)
    {
        await Live2dController.LoadModel(path, token);
        await Live2dController.InitNotView(path, 0, false);
    }

    /// <summary>
    /// The extension alone decides what a character is: a flat picture, a sub character's data or a
    /// Live2D model. A name with another extension, or with none, adds nothing.
    /// </summary>
    void AddChara(string file)
    {
        switch (Path.GetExtension(file))
        {
            case ".png": _spritePaths.Add(file); break;
            case ".asset": _subCharaPaths.Add(file); break;
            case ".prefab":
                var model = Live2dController.PathAdjustment(file);
                _live2DPaths.Add(file);
                _live2DAssetPath.UnionWith([model + ".prefab", model + "Asset.asset"]);
                break;
        }
    }

    /// <summary>
    /// A cue sheet is fetched as two files: "Bgm01" gives CRI/Bgm01.acb.bytes and
    /// CRI/Bgm01.awb.bytes.
    /// </summary>
    void AddSound(string sheet)
    {
        string[] banks = [$"CRI/{sheet}.acb.bytes", $"CRI/{sheet}.awb.bytes"];
        _soundPaths.UnionWith(banks);
        // The name is what marks a voice sheet, and the case of the letters counts: a sheet with
        // "voice" in small letters would be fetched even without voices.
        if (!sheet.Contains("Voice")) _notVoicePaths.UnionWith(banks);
    }

    /// <summary>
    /// The type decides both the set and the folder: emotions, effects and smartphone parts are
    /// named relative to their prefab folder, while animated backgrounds and sprites bring their
    /// own path. A type that is not listed is taken for a sprite.
    /// </summary>
    void AddTexture(string type, string file)
    {
        var stem = AdvUtil.ExtensionReplace(file);
        switch (type)
        {
            case "AnimBg": _objectPaths.Add(file); break;
            case "Emotion": _objectPaths.Add(PathFormatEmotion + file); break;
            case "Effect": _objectPaths.Add(PathFormatEffect + file); break;
            case "SmartPhone": _objectPaths.Add(PathFormatMain + file); break;
            case "Movie": _moviePaths.Add(Movie(file)); break;
            // The masks are separate pictures that lie beside the background and are found by its
            // name alone, so no row of the script lists them.
            case "ChaosBg": _spritePaths.UnionWith([file, stem + "_Mask_2ndCol.png", stem + "_Mask_AccentCol.png"]); break;
            case "ChaosBgBlack": _spritePaths.UnionWith([file, stem + "_Mask_Black.png"]); break;
            default: _spritePaths.Add(file); break;
        }
    }

    void AddCommand(string keyword, AdvScenarioData row)
    {
        _objectPaths.UnionWith(_templatesOf.GetValueOrDefault(keyword, []));
        // The picture depends on the ids in AdvUtil and not on the row, so they must be set before
        // this object is made.
        if (keyword == AdvSettingCommand.CommandResearchTitle && AdvUtil.IsActual) _spritePaths.Add(TitlePicture);
        if (keyword != AdvSettingCommand.CommandQuarvinBelt) return;
        // The second argument is the number of the belt, the third to sixth are the characters on
        // it, each with its own set of images.
        _objectPaths.Add(Belt(row.arg2.Int()));
        foreach (var charaId in (string[])[row.arg3, row.arg4, row.arg5, row.arg6]) QuarvinBeltImgLoad(charaId.Int());
    }

    void QuarvinBeltImgLoad(int charaId)
    {
        // 0 marks an empty place on the belt. Any other id adds eleven pictures: the belt, eight
        // lights and two signs.
        if (charaId != 0) _spritePaths.UnionWith(BeltImages(charaId));
    }
}
