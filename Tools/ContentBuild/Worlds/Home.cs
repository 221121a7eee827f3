using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What a player can show: posts, rooms and music.</summary>
static class Home
{
    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["honors"])
        {
            var (id, category) = (row.Int("id"), row.Enum<CHonorCategory>("category"));
            world.Masters.Add(new MHonor
            {
                HonorId = id,
                HonorCategory = (int)category,
                NameStringId = world.Texts.Add(StringCategory.HonorName, id, row["name"]),
                DetailStringId = world.Texts.Add(StringCategory.HonorDetail, id, row["text"]),
                HonorImgVariationId = id,
                SortNo = id,
                StartDate = Calendar.Opening,
                EndDate = Calendar.Never,
                IsDelivery = true,
            });
        }
        foreach (var row in world.Sheets["backgrounds"])
            foreach (var hour in Enum.GetValues<CBgTimeFrame>())
            {
                var picture = $"Bg02_{row.Int("picture"):0000}_01_01_{(int)hour:00}";
                var id = row.Int("id") * 10 + (int)hour;
                world.Masters.Add(new MBg
                {
                    BgId = id, NameStringId = world.Texts.Add(StringCategory.BGName, id, row["name"]), BgGroupId = row.Int("picture"), BgCategory = (int)CBgCategory.Bg02,
                    BgFileName = picture, BgThumbnailFileName = picture, TimeFrameId = (int)hour, SortNo = id,
                });
            }
        foreach (var row in world.Sheets["music"])
            world.Masters.Add(new MBGM
            {
                BGMId = row.Int("id"),
                NameStringId = world.Texts.Add(StringCategory.BGMName, row.Int("id"), row["name"]),
                DetailStringId = world.Texts.Add(StringCategory.BGMDetail, row.Int("id"), row["text"]),
                BGMFileName = row["cue"],
                SortNo = row.Int("id"),
            });
    }
}
