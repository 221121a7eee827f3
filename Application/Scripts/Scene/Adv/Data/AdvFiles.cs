using Pelso.Live2D;
using Pelso.ServerData;
using static Pelso.Scene.Adv.AdvPaths;

namespace Pelso.Scene.Adv;

/// <summary>Every file that a script needs, each once, below the folder of all resources.</summary>
public sealed class AdvFiles
{
    static readonly Dictionary<string, string[]> _templatesOf = new()
    {
        ["StoryEnd"] = [Part("Adv_End")], ["StoryClear"] = [Part("Adv_End")], ["StoryContinue"] = [Part("Adv_Continued")],
        ["Obj"] = [Part("Adv_CutIn")], ["StandingPicture"] = [Part("Adv_StandChr")], ["SubCharacter"] = [Part("Adv_SubChr")],
        ["Bg"] = [Part("Adv_Bg02")], ["ChaosWorldBg"] = [Part("Adv_ChaosWorldBg")], ["Onomatopoeia"] = [Part("Adv_Onomatope")],
        ["EffMonitor"] = [Effect("Adv_Eff_Monitor"), .. Enumerable.Range(1, 4).Select(static number => Effect($"Adv_Eff_Monitor_{number:D2}"))],
        ["Still"] = [Effect("Adv_Eff_Still")], ["AnimStill"] = [Part("Adv_Eff_AnimStill")], ["Movie"] = [Part("Adv_Movie")],
        ["CutIn"] = [Effect("Adv_Eff_CutInAccessory")], ["CutInFade"] = [Effect("Adv_Eff_CutInAccessory_Fade")],
        ["SmartPhone"] = [Part("Adv_SmartPhoneBg")], ["SmartPhoneBg"] = [Part("Adv_SmartPhone_ChaosWorldBg")],
        ["BgShatter"] = [Effect("Adv_Eff_BgShatter")], ["ChaosBgShatter"] = [Effect("Adv_Eff_ChaosBgShatter")],
        ["Choice"] = [Part("Adv_Choice")], ["SpecialChoice"] = [Part("Adv_ChoiceSp")], ["SpecialChoiceEffect"] = [Part("Adv_SpChoice")],
        ["SpecialTitle"] = [Part("Adv_EpTitleSp")], ["ResearchEpStart"] = [Part("Adv_ResearchStart")], ["Flashback"] = [Effect("Adv_Eff_Flashback")],
    };

    public AdvFiles(AdvTables tables)
    {
        foreach (var chara in tables.Charas.Values) AddChara(chara.fileName);
        foreach (var sound in tables.Sounds.Values.Where(static sound => !sound.cueSheet.IsBlank)) CueSheets.Add(sound.cueSheet);
        foreach (var texture in tables.Textures.Values) AddTexture(texture.type, texture.fileName);
        foreach (var row in tables.Script.scenarioDataList) AddCommand(tables.KeywordOf(row), row);
    }

    public HashSet<string> Models { get; } = [];
    public HashSet<string> CueSheets { get; } = [];
    public HashSet<string> Objects { get; } = [Part("Adv_Live2DChr")];
    public HashSet<string> Sprites { get; } = [];
    public HashSet<string> SubCharas { get; } = [];
    public HashSet<string> Movies { get; } = [];

    /// <summary>The picture on the title band of the chosen episode.</summary>
    public static string TitlePicture => AdvUtil.Scenario switch
    {
        { First: 4 } id => AreaLogo(id.Second),
        { First: 2 } id => Face(id.Second),
        { First: 3 } id when !DomainModelManager.GetUserStatusModel().IsMainTutorialEnd => Face(id.Second),
        var id => Card(id.Second, id.Third),
    };

    /// <summary>With their full paths.</summary>
    public List<string> Downloads(bool withVoices) =>
    [
        .. Models.Select(Live2dController.PathAdjustment).SelectMany(static model => (string[])[model + ".prefab", model + "Asset.asset"])
            .Concat(CueSheets.Where(sheet => withVoices || !sheet.Contains("Voice"))
                .SelectMany(static sheet => (string[])[$"CRI/{sheet}.acb.bytes", $"CRI/{sheet}.awb.bytes"]))
            .Concat([.. Objects, .. Sprites, .. SubCharas, .. Movies]).Select(Full),
    ];

    void AddChara(string file) => (Path.GetExtension(file) switch { ".prefab" => Models, ".png" => Sprites, ".asset" => SubCharas, _ => null })?.Add(file);

    void AddTexture(string type, string file)
    {
        var stem = AdvUtil.ExtensionReplace(file);
        switch (type)
        {
            case "AnimBg": Objects.Add(file); break;
            case "Emotion": Objects.Add(EmotionFolder + file); break;
            case "Effect": Objects.Add(EffectFolder + file); break;
            case "SmartPhone": Objects.Add(MainFolder + file); break;
            case "Movie": Movies.Add(Movie(file)); break;
            case "ChaosBg": Sprites.UnionWith([file, stem + "_Mask_2ndCol.png", stem + "_Mask_AccentCol.png"]); break;
            case "ChaosBgBlack": Sprites.UnionWith([file, stem + "_Mask_Black.png"]); break;
            default: Sprites.Add(file); break;
        }
    }

    void AddCommand(string keyword, AdvScenarioData row)
    {
        Objects.UnionWith(_templatesOf.GetValueOrDefault(keyword, []));
        if (keyword == "ResearchTitle" && AdvUtil.IsActual) Sprites.Add(TitlePicture);
        if (keyword != "QuarvelBelt") return;
        Objects.Add(Belt(row.arg2.Int()));
        Sprites.UnionWith(((string[])[row.arg3, row.arg4, row.arg5, row.arg6]).Where(static hero => !hero.IsBlank)
            .SelectMany(static hero => BeltImages(hero.Int())));
    }
}
