/*
 * Tests how heroes and their costumes are placed in the base, partly on the line-up model and
 * partly by walking through the dialogs. xUnit makes a new instance for each test, so each one
 * plays its own game, disposed of afterwards. Store sets the costume hero 1 starts with, and
 * PickCostume leads the walk up to the point where the tests confirm or cancel.
 */
using Pelso.Playtest.Roads;
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.Scene.Dialog.ChrList;
using Pelso.SystemManager.HttpRequest.Deck;

namespace Pelso.Application.Tests.Affinity;

public sealed class BaseTests : IDisposable
{
    const long Hoodie = 101;

    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    static CharaModel Hero(long id) => DomainModelManager.GetCharaModel(id)!;
    /// <summary>
    /// An id of 0 leaves the place empty. Heroes come in their default costume and the line-up is
    /// not private, so a test of private placing has to switch that on before Place.
    /// </summary>
    static BaseLineUp LineUp(params long[] ids) => new([.. ids.Select(static id => id == 0 ? null : Hero(id).DefaultCostumeSDModel)], false);
    static Task Store(long costume) => APIDeckDearness.Request(1, 2, -1, -1, costume, 2, -1, -1, true, default);
    static List<SkiaSharp.SKImage?> Figures() => Walk.All<Engine.Rigs.Figure>().ConvertAll(static figure => figure.Rig?.Atlas);

    /// <summary>
    /// Returns with the hero dialog still open and the new costume chosen but not confirmed, so
    /// that the caller can answer either way.
    /// </summary>
    static async Task PickCostume(Walk walk, int place)
    {
        await walk.EnterBase();
        await walk.Tap("charaChangeBtn");
        await walk.Dialog<DearnessTopChangeChrDialog>();
        await walk.Tap("costumeChangeBtn");
        await walk.Dialog<DearnessChangeCostumeDialog>();
        await walk.TapOf<ChangeCostumeItem>(place);
        await walk.Answer<DearnessChangeCostumeDialog>(1);
        await walk.Dialog<DearnessTopChangeChrDialog>();
    }

    [Fact]
    public void Nobody_stands_twice_in_either_form() => _game.Play(static _ =>
    {
        // Every case starts from 1, 9, 3, empty. A hero put on its own place leaves it, one who
        // stands elsewhere swaps with whoever is there, and an empty place takes a hero away from
        // the old one. Heroes 9 and 17 exclude each other: 17 in the last place clears 9 from the
        // second.
        foreach (var (slot, hero, after) in new (int, long, long[])[]
        {
            (0, 1, [0, 9, 3, 0]), (0, 3, [3, 9, 1, 0]), (3, 1, [0, 9, 3, 1]), (3, 17, [1, 0, 3, 17]), (1, 17, [1, 17, 3, 0]), (2, 4, [1, 9, 4, 0]),
        })
            Assert.Equal(after, LineUp(1, 9, 3, 0).Place(slot, Hero(hero)).Slots.Select(static costume => costume?.CharaId ?? 0));
        return Task.CompletedTask;
    });

    [Fact]
    public void A_team_talks_only_when_all_of_it_is_there() => _game.Play(static _ =>
    {
        Assert.NotEmpty(BaseTalks.OfTeam(LineUp(1, 6, 7, 8)));
        Assert.NotEmpty(BaseTalks.OfTeam(LineUp(4, 1, 14, 15)));
        Assert.Empty(BaseTalks.OfTeam(LineUp(1, 6, 7, 0)));
        Assert.Empty(BaseTalks.OfTeam(LineUp(0, 0, 0, 0)));
        return Task.CompletedTask;
    });

    [Fact]
    public void A_hero_placed_in_private_is_saved_in_the_costume_shown() => _game.Play(static async _ =>
    {
        // The stored costume differs from the default one, so a Place that ignored IsPrivate would
        // show the wrong figure. Both the saved costume and the stored figure's path are checked.
        await Store(Hoodie);
        var placed = (LineUp(2, 0, 0, 0) with { IsPrivate = true }).Place(3, Hero(1));
        await placed.Save(default);
        Assert.Equal((Hoodie, placed.FigurePath(3)), (Hero(1).CostumeSDId, BaseLineUp.Stored.Slots[3]!.GetSD01Path()));
    });

    [Fact]
    public void A_change_of_costume_alone_can_be_confirmed() => _game.Play(static async walk =>
    {
        await Store(1);
        await PickCostume(walk, 1);
        await walk.Answer<DearnessTopChangeChrDialog>(1);
        await walk.Wait(1);
        await walk.EnterRoom();
        Assert.Equal(Hoodie, Hero(1).CostumeSDId);
    });

    [Fact]
    public void Cancel_puts_the_worn_costume_back() => _game.Play(static async walk =>
    {
        await Store(Hoodie);
        await PickCostume(walk, 0);
        var worn = (await ResourceManager.Load<Engine.Rigs.Rig>(Hero(1).CostumeSDModel.GetSD01Path(), default, default))!.Atlas;
        // Shows that the preview really took the worn costume off; without this the last check
        // could pass though nothing had changed. The comparison needs Load to return the same
        // image that the figure holds.
        Assert.DoesNotContain(worn, Figures());
        await walk.Answer<DearnessTopChangeChrDialog>();
        await walk.Wait(1);
        Assert.Contains(worn, Figures());
    });

    [Fact]
    public void The_hero_list_keeps_a_leader_in_place() => _game.Play(static _ =>
    {
        // The last value is the hero the dialog ends with, or null if the tap is ignored. A leader
        // cannot be chosen away, yet with hero 3 selected and 17 leading, cell 2 gives 9.
        foreach (var (args, cell, chosen) in new (ChrListDialog.DialogArgs, int, long?)[]
        {
            (new(true) { SelectedCharaId = 3 }, 1, 3), (new(true) { SelectedCharaId = 3, IsLeader = true }, 1, null),
            (new(true) { SelectedCharaId = -1, LeaderId = 17 }, 2, null), (new(true) { SelectedCharaId = 3, LeaderId = 17 }, 2, 9),
            (new(true) { ExistsCharaIds = [17] }, 2, 17), (new(true) { OverrideCharas = [12] }, 3, null),
        })
        {
            // Declared anew for each case, so an ignored tap is seen as null and not as the choice
            // before.
            long? ended = null;
            var list = new ChrListDialogModelControl(args) { ActionDialogEnd = hero => ended = hero.CharaId };
            list.SetCharacterDataList((CClassType)3);
            list.ViewButtonClickAction(ChrListDialogDefines.ButtonActionType.CharacterSelect, cell);
            Assert.Equal(chosen, ended);
        }
        return Task.CompletedTask;
    });
}
