/*
 * Lays out the panels and effects that other screens are built from, filled with real skills and
 * cards. Each Lay places prefabs, gives them their data, and starts those that play; pictures and
 * rigs are loaded first and handed over. SkillPanelsSample uses the Panel helper for its grid, and
 * EnlargeTouchSample keeps working after Lay, through a callback run on each update.
 */
using static Pelso.Playtest.Samples.Specimens;

namespace Pelso.Playtest.Samples;

sealed class SkillPanelsSample : PartSample
{
    protected override async Task Lay()
    {
        var skills = DomainModelManager.GetAllResearchPartSkillModelCollection();
        // One card feeds the support panels, so level 50 and evolution 1 decide together what they
        // show as acquired.
        var card = Card(CCardRarity.SSR, level: 50, evolution: 1);
        // Must not be empty: the first effect goes to one panel and the one with the highest
        // AcquireCardLv to the next, so that an early and a late effect are seen against the same
        // card level.
        var effects = card.GetAllSupportEffectInfoWithAcquireCardLvList();
        await (await Panel<ResearchSkillPanel01View>("01_ResearchSkill", 0, 0)).SetResearchPartSkillData(skills[0], Token);
        await (await Panel<ResearchSkillPanel02View>("02_ResearchSkill", 0, 1)).SetResearchPartSkillData(skills[1], Token);
        await (await Panel<ResearchSkillPanel03View>("03_ResearchSkill", 0, 2)).SetResearchSkill(skills[2], Token);
        (await Panel<SupportEffectPanel03View>("03_SupportEffect", 0, 3)).SetSupportEffectInfo(card.GetCurrentSupportEffectInfoList()[0]);
        (await Panel<SupportEffectPanel01View>("01_SupportEffect", 1, 0)).SetSupportEffect(effects[0], card.CardLv);
        (await Panel<SupportEffectPanel01View>("01_SupportEffect", 1, 1)).SetSupportEffect(effects.MaxBy(static effect => effect.AcquireCardLv)!, card.CardLv);
        (await Panel<SupportEffectPanel01View>("01_SupportEffect", 1, 2)).SetBondStartDash(card.GetAllBondStartDashInfo()[^1], card.Evolution);
        var withCard = await Panel<SupportEffectPanel02View>("02_SupportEffect", 1, 3);
        withCard.SetBondStartDash(card.GetBondStartDashInfo());
        // Everything is hidden first and the card set afterwards, so that only what the No10
        // layout shows is left.
        withCard.CardIcon01.HideAllIcon();
        await withCard.CardIcon01.SetCardModelNo10(card, Token);

        // The card must teach at least one chaoskill, or the index throws.
        var taught = card.GetChaoskillListInSupportEp()[0];
        var teacher = await Place<SupportCardView>($"{Prefabs}SkillPanel/Panel_SupportCard.prefab", 0, -270);
        // The status marks are hidden before frame, icon and skill are filled in one by one from
        // the card.
        teacher.HideCardIconStatus();
        teacher.SetCardFrame(card.Rarity);
        teacher.SetCardIcon(await Picture(card.GetCard01Path()));
        teacher.SetChaoskillPanelData(taught, await Picture(taught.ChaoskillModel.GetChaoskillIconPath()),
            await Picture(taught.ChaoskillModel.GetChaoskillIconFramePath()));
    }

    /// <summary>
    /// The sample's token is passed for both token arguments, so the load and what it brings are
    /// bound to the sample.
    /// </summary>
    Task<Sprite?> Picture(string path) => ResourceManager.Load<Sprite>(path, Token, Token);

    /// <summary>
    /// Columns stand at x -300 and 300, rows 134 apart from 280 down: column 1, row 3 is at 300,
    /// -122. A row 4 would be at -256 and run into the support card at -270.
    /// </summary>
    Task<T> Panel<T>(string name, int column, int row) where T : Component =>
        Place<T>($"{Prefabs}SkillPanel/Panel{name}.prefab", column * 600 - 300, 280 - row * 134);
}

sealed class CardGrowthPartsSample : PartSample
{
    protected override async Task Lay()
    {
        const string Parts = $"{Prefabs}CardDetail/PrefabParts/";
        var card = Card(CCardRarity.SSR, 1, 50);
        await (await Place<CardImageView>($"{Parts}CardImage.prefab", -420)).SetCard(card, CardIllustrationType.Card, Token);
        (await Place<SelectValueView>($"{Parts}SelectValue.prefab", 200, 180)).Initialize(10, 10, 15, Token);
        (await Place<SupportEffectView>($"{Parts}SupportEffectLine.prefab", 200, 60)).SetBondStartDash(card.GetBondStartDashInfo(), card.Rarity);
        // The texts are set before the string is made active, so it starts with its content.
        var campaign = await Place<CampaignString>($"{Prefabs}Effect/CampaignString.prefab", 200, -30);
        campaign.SetText([StringCategory.UICommon.Text("Campaign_R01"), StringCategory.UICommon.Text("Campaign_R07")]);
        campaign.SetActive(true);
        var notice = await Place<EventCampaignNotice>($"{Prefabs}Effect/EventCampaignNotice.prefab", 200, -110);
        notice.Set(new() { IsExistDropCampaign = true, IsExistEvent = true });
        notice.Play();
        var gain = await Place<BattleDeckPlayEffect>($"{Prefabs}Effect/BattleDeckPlayEffect.prefab", 200, -200);
        gain.SetNum(12);
        gain.Play();
    }

    /// <summary>
    /// Lets the effects started in Lay run for a moment, so that they are seen under way.
    /// </summary>
    public override Task Pose(Walk walk) => walk.Wait(.6);
}

/// <summary>The picture of an ending, zoomed by the wheel and dragged.</summary>
sealed class EnlargeTouchSample : PartSample
{
    protected override async Task Lay()
    {
        var picture = await Place<CardImageView>($"{Prefabs}CardDetail/PrefabParts/CardImage.prefab");
        // As wide as the screen and 1.4 times as high: a width of 1000 gives a height of 1400,
        // more than a landscape screen shows, which leaves something to drag.
        picture.Rect.SizeDelta = new(Screen.Size.X, Screen.Size.X * 1.4f);
        await picture.SetCard(Card(CCardRarity.SSR), CardIllustrationType.EdEp1, Token);
        // One EnlargeTouch is made and its method is called on every update until the token ends
        // it, so what it remembers of a gesture lasts from frame to frame.
        Frames.Each(FramePhase.Update, new EnlargeTouch(picture.Rect).FreeCameraTouch, Token);
    }
}

sealed class BattleAttackBgEffectSample : PartSample
{
    protected override async Task Lay()
    {
        var effect = await Place<BattleAttackBgEffect>($"{Prefabs}Effect/BattleAttackBgEffect.prefab");
        // The rig must be loaded and set before Play; a missing one is not handled here.
        effect.SetSkeletonDataAsset((await ResourceManager.Load<Engine.Rigs.Rig>(BattleAttackBgEffect.BACKGROUND_EFFECT_PATH, Token, Token))!, 1);
        effect.Play();
    }
}
