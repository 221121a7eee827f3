/*
 * Builds the models of characters, classes, Live2D and SD costumes and voices from table rows, and
 * answers queries for them. Each set in ModelStore takes a function that makes models from rows
 * and, except for voices, a second one that points a finished model at models of other sets;
 * characters and costumes refer to each other, so those links have to wait until the models exist.
 * The Give overloads hand new player rows to the models that match them. DomainModelManager is the
 * static front: getters read the sets through Models, Update methods pass a Give call to Refresh,
 * and relation methods call Relate.
 */
using Pelso.ServerData;

namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    /// <summary>
    /// The master rows of MChara lead, and everything else is joined to them by key, so a character
    /// for whom the player has no rows is still made.
    /// </summary>
    public ModelSet<CharaModel, CharaModelCollection> Chara { get; } = new(
        rows =>
        {
            var mine = rows.MineBy((UDearnessChara u) => u.CharaId);
            // Keyed by group and not by character, unlike the row above: for CharaId 12 in
            // CharaGroupId 10, mine is asked for 12 and levels for 10, so the variants of a group
            // share one level row.
            var levels = rows.MineBy((UDearnessLvChara u) => u.CharaGroupId);
            // Asked with Need further down, where the player's rows are asked with Find: the start
            // row is treated as required, so a new MChara row calls for a matching
            // DResearchBattleStart row.
            var battleStarts = rows.By((DResearchBattleStart d) => d.CharaId);
            var commands = rows.Groups((DResearchCommandCharaPerformance d) => d.CharaId);
            var places = rows.Groups((DResearchPlaceChoicePerformance d) => d.CharaId);
            // The MDearnessLvChara table goes into each character whole; no filter by character or
            // group is applied here.
            return rows.All<MChara>().Select(m => new CharaModel(
                m, [.. rows.All<MDearnessLvChara>()], mine.Find(m.CharaId), levels.Find(m.CharaGroupId), battleStarts.Need(m.CharaId),
                commands[m.CharaId], places[m.CharaId], rows.Text(m.NameStringId), rows.Text(m.ShortNameStringId)));
        },
        (all, m) =>
        {
            // The ! in these links only quiets the compiler. If Find gives null, null is stored,
            // and the failure shows up later, where the link is read.
            m.ClassModel = all.Class.Find(m.ClassId)!;
            // Episodes, dearness stories, rewards and Lime messages are chosen by group, so
            // variants of one group get the same ones. Voices and holiday episodes below go by
            // CharaId and belong to the single variant.
            m.CharaEpModelCollection = all.CharaEp.All.FilterByCharaGroupId(m.CharaGroupId);
            // The current and the default costume are separate ids looked up in the same set; when
            // the ids are equal, both lookups ask for the same costume.
            m.CostumeLive2DModel = all.CostumeLive2D.Find(m.CostumeLive2DId)!;
            m.DefaultCostumeLive2DModel = all.CostumeLive2D.Find(m.DefaultCostumeLive2DId)!;
            m.CostumeSDModel = all.CostumeSD.Find(m.CostumeSDId)!;
            m.DefaultCostumeSDModel = all.CostumeSD.Find(m.DefaultCostumeSDId)!;
            // The numbers 1 and 2 are the two that the HolidayEp set makes for each MChara row.
            // The lookup goes through the collection, by character and number, because that set is
            // not kept in id order.
            m.HolidayEpModel1 = all.HolidayEp.All.Find(m.CharaId, 1)!;
            m.HolidayEpModel2 = all.HolidayEp.All.Find(m.CharaId, 2)!;
            m.StoryDearnessModelCollection = all.StoryDearness.All.FindByCharaGroupId(m.CharaGroupId);
            m.DearnessRewardCharaModelCollection = all.DearnessRewardChara.All.FilterBy(m.CharaGroupId);
            m.LimeMessageModelCollection = all.LimeMessage.All.FilterByCharaGroupId(m.CharaGroupId);
            m.VoiceModelCollection = all.Voice.All.FilterByCharaId(m.CharaId);
        });

    public ModelSet<ClassModel, ClassModelCollection> Class { get; } = new(
        rows =>
        {
            var levels = rows.MineBy((UDearnessLvClass u) => u.ClassId);
            return rows.All<MClass>().Select(m => new ClassModel(
                m, [.. rows.All<MDearnessLvClass>()], levels.Find(m.ClassId), rows.Text(m.StringId)));
        },
        (all, m) =>
        {
            // Stored as Find returns it, without the ! used for characters, so readers must reckon
            // with a class that has no area.
            m.AreaModel = all.Area.Find(m.AreaId);
            m.StoryClassModelCollection = all.StoryClass.All.FilterByClassId(m.ClassId);
            m.DearnessRewardClassModelCollection = all.DearnessRewardClass.All.FilterBy(m.ClassId);
            // The one link here that goes by ClassType; stories and rewards go by ClassId, so the
            // two values must not be exchanged.
            m.LimeMessageModelCollection = all.LimeMessage.All.FilterByClassType(m.ClassType);
        });

    /// <summary>
    /// The costume points back at its character by its own CharaId, so a costume that is neither
    /// worn nor a default still knows whose it is.
    /// </summary>
    public ModelSet<CostumeLive2DModel, CostumeLive2DModelCollection> CostumeLive2D { get; } = new(
        rows =>
        {
            // Fills only the player's part of the model. The set runs over the master rows, so
            // costumes without a UCostumeLive2D row are in it too, which is why there are separate
            // getters for those the player has.
            var mine = rows.MineBy((UCostumeLive2D u) => u.CostumeLive2DId);
            return rows.All<MCostumeLive2D>().Select(m => new CostumeLive2DModel(
                m, mine.Find(m.CostumeLive2DId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
        },
        (all, m) => m.CharaModel = all.Chara.Find(m.CharaId)!);

    /// <summary>
    /// Works like the Live2D set but with its own tables and ids: a CostumeSDId means nothing to
    /// the Live2D set, and the other way round.
    /// </summary>
    public ModelSet<CostumeSDModel, CostumeSDModelCollection> CostumeSD { get; } = new(
        rows =>
        {
            var mine = rows.MineBy((UCostumeSD u) => u.CostumeSDId);
            return rows.All<MCostumeSd>().Select(m => new CostumeSDModel(
                m, mine.Find(m.CostumeSDId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
        },
        (all, m) => m.CharaModel = all.Chara.Find(m.CharaId)!);

    /// <summary>
    /// Has no link step, because a voice is given no reference to other models here; the character
    /// gathers its voices by CharaId in its own link step.
    /// </summary>
    public ModelSet<VoiceModel, VoiceModelCollection> Voice { get; } = new(rows =>
    {
        var mine = rows.MineBy((UVoice u) => u.VoiceId);
        return rows.All<MVoice>().Select(m => new VoiceModel(m, mine.Find(m.VoiceId), rows.Text(m.NameStringId)));
    });

    /// <summary>
    /// The overloads of Give differ in their row type alone, so the lambda (m, r) =&gt; m.Give(r)
    /// in the Update methods is bound to the right one by the type of the list.
    /// </summary>
    public void Give(IEnumerable<UDearnessChara> rows) => Chara.Give(rows, r => r.CharaId, (m, r) => m.SetUDearnessChara(r));
    /// <summary>
    /// A level row belongs to a whole group, so a lookup by one key would not do. The test runs
    /// against the models instead: a row with CharaGroupId 10 reaches characters 10 and 11 if both
    /// are in that group.
    /// </summary>
    public void Give(IEnumerable<UDearnessLvChara> rows) =>
        Chara.GiveEach(rows, (r, m) => m.CharaGroupId == r.CharaGroupId, (m, r) => m.SetUDearnessLvChara(r));
    public void Give(IEnumerable<UDearnessLvClass> rows) => Class.Give(rows, r => r.ClassId, (m, r) => m.SetUDearnessLvClass(r));
    public void Give(IEnumerable<UCostumeLive2D> rows) => CostumeLive2D.Give(rows, r => r.CostumeLive2DId, (m, r) => m.SetUCostumeLive2D(r));
    public void Give(IEnumerable<UCostumeSD> rows) => CostumeSD.Give(rows, r => r.CostumeSDId, (m, r) => m.SetUCostumeSD(r));
    public void Give(IEnumerable<UVoice> rows) => Voice.Give(rows, r => r.VoiceId, (m, r) => m.SetUVoice(r));
}

public sealed partial class DomainModelManager
{
    /// <summary>
    /// Evaluated on each access and not kept, so it follows whatever Models holds at that moment.
    /// </summary>
    public static CharaModelCollection AllCharaModelCollection => Models.Chara.All;
    public static CharaModel? GetCharaModel(long charaId) => AllCharaModelCollection.FindById(charaId);
    /// <summary>
    /// The enum's number is used directly as the CharaId, so the values of CChara must agree with
    /// the ids in the master table.
    /// </summary>
    public static CharaModel? GetCharaModel(CChara chara) => GetCharaModel((long)chara);
    /// <summary>
    /// An episode belongs to a group, so several characters may fit. One of them is returned, not
    /// necessarily the one whose CharaId equals the group id; null if the group has no character.
    /// </summary>
    public static CharaModel? GetCharaModel(CharaEpModel charaEpModel) => AllCharaModelCollection.Find(c => c.CharaGroupId == charaEpModel.CharaGroupId);
    /// <summary>
    /// The spread fills a new collection, so a caller may sort or shorten it without touching the
    /// store. The models in it are still the shared ones.
    /// </summary>
    public static CharaModelCollection GetAllCharaModelCollection() => [.. AllCharaModelCollection];
    public static CharaModelCollection GetCharaModelCollectionByCharaGroupId(long charaGroupId) => AllCharaModelCollection.FilterByCharaGroupId(charaGroupId);
    public static CharaModelCollection GetCharaModelCollectionByClassId(long classId) => AllCharaModelCollection.FilterByClassId(classId);

    /// <summary>Of each group of variants the character that gives the group its id.</summary>
    public static CharaModelCollection GetAllCharaModelCollectionGroupIdAndCharaIdMatch() => AllCharaModelCollection.FindAll(c => c.CharaId == c.CharaGroupId);

    /// <summary>
    /// Narrows to the characters that give their group its id before filtering by class. If group
    /// 10 holds characters 10 and 11, only 10 can appear, even when 11 is in the class.
    /// </summary>
    public static CharaModelCollection GetCharaModelCollectionGroupIdAndCharaIdMatchByClassId(long classId) =>
        GetAllCharaModelCollectionGroupIdAndCharaIdMatch().FilterByClassId(classId);

    /// <summary>The character of the private room; the first one as long as none is chosen.</summary>
    public static CharaModel GetVipRoomCharaModel() => AllCharaModelCollection.Find(c => c.IsVIP) ?? AllCharaModelCollection[0];

    /// <summary>
    /// The list may be null and is passed on untested, so that case is left to Refresh; the lambda
    /// only says which Give is to run on the store.
    /// </summary>
    public static Task UpdateCharaModels(List<UDearnessChara>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateCharaModels(List<UDearnessLvChara>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// Nothing here names characters: it is the same Relate call that the other kinds make, so
    /// don't count on it to relink characters alone.
    /// </summary>
    public static Task UpdateCharaRelations(CancellationToken token) => Relate(token);

    public static ClassModelCollection AllClassModelCollection => Models.Class.All;
    public static ClassModel? GetClassModel(long classId) => AllClassModelCollection.FindById(classId);
    public static ClassModel? GetClassModel(CResearchArea researchArea) => AllClassModelCollection.FindByResearchArea(researchArea);
    public static ClassModelCollection GetAllClassModelCollection() => [.. AllClassModelCollection];
    public static Task UpdateClassModels(List<UDearnessLvClass>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateClassRelations(CancellationToken token) => Relate(token);

    public static CostumeLive2DModelCollection AllCostumeLive2DModelCollection => Models.CostumeLive2D.All;
    public static CostumeLive2DModel? GetCostumeLive2DModel(long costumeLive2DId) => AllCostumeLive2DModelCollection.FindById(costumeLive2DId);
    /// <summary>
    /// Both ids are long, so the compiler won't notice if they are swapped: the character comes
    /// first, then the variation.
    /// </summary>
    public static CostumeLive2DModel? GetCostumeLive2DModel(long charaId, long live2DVariationId) =>
        AllCostumeLive2DModelCollection.FindByCharaIdAndVariationId(charaId, live2DVariationId);
    public static CostumeLive2DModelCollection GetAllCostumeLive2DModelCollection() => [.. AllCostumeLive2DModelCollection];
    public static CostumeLive2DModelCollection GetCostumeLive2DModelsByCharaId(long charaId) => AllCostumeLive2DModelCollection.FilterByCharaId(charaId);
    public static CostumeLive2DModelCollection GetHasCostumeLive2DModelCollection() => AllCostumeLive2DModelCollection.FilterByHasCosutume();
    public static Task UpdateCostumeLive2DModels(List<UCostumeLive2D>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateCostumeLive2DRelations(CancellationToken token) => Relate(token);

    public static CostumeSDModelCollection AllCostumeSDModelCollection => Models.CostumeSD.All;
    public static CostumeSDModel? GetCostumeSDModel(long costumeSDId) => AllCostumeSDModelCollection.FindById(costumeSDId);
    public static CostumeSDModel? GetCostumeSDModel(long charaId, long sdVariationId) =>
        AllCostumeSDModelCollection.FindByCharaIdAndVariationId(charaId, sdVariationId);
    public static CostumeSDModelCollection GetAllCostumeSDModelCollection() => [.. AllCostumeSDModelCollection];
    public static CostumeSDModelCollection GetCostumeSDModelsByCharaId(long charaId) => AllCostumeSDModelCollection.FilterByCharaId(charaId);
    public static CostumeSDModelCollection GetHasCostumeSDModelCollection() => AllCostumeSDModelCollection.FilterByHasCostume();
    public static Task UpdateCostumeSDModels(List<UCostumeSD>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateCostumeSDRelations(CancellationToken token) => Relate(token);

    public static VoiceModelCollection AllVoiceModelCollection => Models.Voice.All;
    public static VoiceModel? GetVoiceModel(long voiceId) => AllVoiceModelCollection.FindById(voiceId);
    public static VoiceModelCollection GetAllVoiceModelCollection() => [.. AllVoiceModelCollection];
    public static Task UpdateVoiceModels(List<UVoice>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// Voices have no link step of their own, yet the call still goes to the common Relate.
    /// </summary>
    public static Task UpdateVoiceRelations(CancellationToken token) => Relate(token);
}
