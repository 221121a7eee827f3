/*
 * Merges the rows of one script with those of the master into dictionaries by label, and answers
 * questions about them. The four dictionaries are built once, at construction, all by way of
 * Complete. KeywordOf and Speaker then look characters up in Charas, to tell a Live2D line from a
 * plain one and to find the name and colour of a plate.
 */
using Pelso.ServerData;
using static Pelso.Scene.Adv.AdvSettingCommand;

namespace Pelso.Scene.Adv;

/// <summary>What one script names, by label. The master fills in what the script's own rows leave blank.</summary>
public sealed class AdvTables(AdvBasicDataSet master, AdvScenarioDataSet script)
{
    public const string Narration = "Togaki", PlayerPlate = "Player", DefaultPlate = "Default", MobPlate = "Mob";

    /// <summary>
    /// Holds only labels that the script itself lists; a master row that the script does not name
    /// is left out, and so its files are not downloaded either.
    /// </summary>
    public Dictionary<string, AdvLayerData> Layers { get; } = CreateLayerData(master, script);
    public Dictionary<string, AdvCharaData> Charas { get; } = CreateCharData(master, script);
    public Dictionary<string, AdvTextureData> Textures { get; } = CreateTextureData(master, script);
    public Dictionary<string, AdvSoundData> Sounds { get; } = CreateSoundData(master, script);
    public AdvScenarioDataList Script => script.storyScenarioData;

    /// <summary>What the name plate says for these labels or names, and the colour that the last one gives it.</summary>
    public (string Name, string Plate) Speaker(IReadOnlyList<string> names, AdvPlayer player) =>
        names is [] or [Narration] ? ("", "") : (GetCharaName(names, player), GetNameBoxInfoString(names[^1]));

    /// <summary>The first of a line's voices that the script has.</summary>
    public AdvSoundData? GetCue(string voiceLabel) => voiceLabel.Labels().Select(Sounds.GetValueOrDefault).FirstOrDefault(static sound => sound != null);

    /// <summary>The keyword of a row's command, also of the rows that are written without one.</summary>
    public string KeywordOf(AdvScenarioData row) => row switch
    {
        { command: AdvCommandData.StartLabel } => "Start",
        { command: ['*', ..] } => "Instance",
        { command.Length: > 0 } => row.command,
        _ when row.text.IsBlank => row.arg1.IsBlank ? "" : CommandStandingPicture,
        _ => Path.GetExtension(Charas.GetValueOrDefault(row.arg1.Split(',')[0])?.fileName) == ".prefab" ? CommandCharacterLText : CommandText,
    };

    /// <summary>
    /// A label without a character is itself shown as the name, once the player's tokens are
    /// replaced. Several names are joined, so "A" and "B" read "A＆B".
    /// </summary>
    string GetCharaName(IEnumerable<string> names, AdvPlayer player) =>
        string.Join('＆', names.Select(name => Charas.GetValueOrDefault(name)?.nameText ?? player.ReplaceName(name)));

    /// <summary>
    /// The player's tokens are tested first, as they need no character row. After that only colour
    /// 1 gives the default plate; an unknown label, a blank colour or one that is no number falls
    /// to the mob plate.
    /// </summary>
    string GetNameBoxInfoString(string nameLabel) => AdvPlayer.IsMeant(nameLabel) ? PlayerPlate
        : int.TryParse(Charas.GetValueOrDefault(nameLabel)?.nameBoxColorId, out var color) && color == 1 ? DefaultPlate : MobPlate;

    /// <summary>
    /// Only the first master row of a label counts here. In the other tables a later row with the
    /// same label may still fill what the earlier ones left blank.
    /// </summary>
    static Dictionary<string, AdvLayerData> CreateLayerData(AdvBasicDataSet master, AdvScenarioDataSet script) =>
        Complete(script.storyLayerDataList, master.storyLayerDataList.DistinctBy(static row => row.label), static row => row.label,
            static (row, known) => row with { posX = row.posX.Or(known.posX), posY = row.posY.Or(known.posY), posZ = row.posZ.Or(known.posZ) });

    static Dictionary<string, AdvCharaData> CreateCharData(AdvBasicDataSet master, AdvScenarioDataSet script) =>
        Complete(script.storyCharaDataList, master.storyCharaDataList, static row => row.label, static (row, known) => row with
        {
            nameText = row.nameText.Or(known.nameText), charId = row.charId.Or(known.charId), fileName = row.fileName.Or(known.fileName),
            nameBoxColorId = row.nameBoxColorId.Or(known.nameBoxColorId), emotionPos = row.emotionPos.Or(known.emotionPos),
        });

    static Dictionary<string, AdvTextureData> CreateTextureData(AdvBasicDataSet master, AdvScenarioDataSet script) =>
        Complete(script.storyTextureDataList, master.storyTextureDataList, static row => row.label,
            static (row, known) => row with { type = row.type.Or(known.type), fileName = row.fileName.Or(known.fileName) });

    static Dictionary<string, AdvSoundData> CreateSoundData(AdvBasicDataSet master, AdvScenarioDataSet script) =>
        Complete(script.storySoundDataList, master.storySoundDataList, static row => row.label, static (row, known) =>
            row with { cueSheet = row.cueSheet.Or(known.cueSheet), cueName = row.cueName.Or(known.cueName), streaming = row.streaming.Or(known.streaming) });

    /// <summary>
    /// Starts from the script's row and lets each master row with its label fill the blanks in
    /// turn, so the first value found stays. With a blank fileName and master rows "a.png" and
    /// "b.png", the result is "a.png".
    /// </summary>
    static Dictionary<string, TRow> Complete<TRow>(List<TRow> own, IEnumerable<TRow> known, Func<TRow, string> label, Func<TRow, TRow, TRow> fill)
    {
        // A lookup allows a label to occur several times in the master, and gives an empty
        // sequence for an unknown one, which leaves the script's row as it is.
        var byLabel = known.ToLookup(label);
        // A label that occurs twice in the script's own rows throws here.
        return own.ToDictionary(label, row => byLabel[label(row)].Aggregate(row, fill));
    }
}
