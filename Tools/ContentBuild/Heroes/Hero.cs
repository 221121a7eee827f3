/*
 * Describes a hero as unchanging values: teams as shared instances, small marks that combine as
 * bit flags, and one record that ties both to face, hair, clothes, pose and mood.
 */
namespace Pelso.ContentBuild.Heroes;

enum TeamMark { Compass, Pulse, Tuner, Prism, Lantern, Guide }

sealed record Team(TeamMark Mark, string NameJa, string NameLatin, string Duty, string Color, string Deep)
{
    public static readonly Team
        Compass = new(TeamMark.Compass, "コンパス隊", "COMPASS", "街をさぐる", "#FF9A3C", "#D9602A"),
        Pulse = new(TeamMark.Pulse, "パルス隊", "PULSE", "前で戦う", "#FF5C93", "#C92F6E"),
        Tuner = new(TeamMark.Tuner, "チューナー隊", "TUNER", "心をしずめる", "#2ED3B7", "#138F86"),
        Prism = new(TeamMark.Prism, "プリズム隊", "PRISM", "石をしらべる", "#4BA8FF", "#2B66D4"),
        Lantern = new(TeamMark.Lantern, "ランタン隊", "LANTERN", "夜をまもる", "#9B7BFF", "#5B41C9"),
        Guide = new(TeamMark.Guide, "ペルソ案内人", "GUIDE", "みちびく", "#B9C4D8", "#6C6FA8");
    /// <summary>
    /// Guide is left out, so a loop over All does not meet the guides' team.
    /// </summary>
    public static readonly Team[] All = [Compass, Pulse, Tuner, Prism, Lantern];
}

/// Small things that make a face unmistakable.
[Flags] enum Mark { None = 0, Glasses = 1, Plaster = 2, Freckles = 4, Mole = 8, Fang = 16, Beret = 32, Earring = 64, HairClip = 128, Headset = 256, Buns = 512, Ribbon = 1024, Moon = 2048, Stubble = 4096 }

/// One hero is this record and nothing else; all painters read it.
sealed record Hero(string Id, string NameJa, string NameLatin, int Age, bool Female, Team Team, FaceLook Face, HairLook Hair, Outfit Outfit, Build Build, Pose Pose,
    Expression Mood, Mark Marks = Mark.None, string Accent = "#FF5C93")
{
    /// <summary>
    /// Returns a copy that differs in mood only; the hero it is called on stays as it was, so one
    /// hero can be painted with many faces.
    /// </summary>
    public Hero With(Expression mood) => this with { Mood = mood };
}
