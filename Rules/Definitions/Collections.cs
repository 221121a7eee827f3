/*
 * Names the categories by which voices, messages, honors, album entries and backgrounds are
 * sorted.
 */
namespace Pelso.Definitions;

public enum CVoiceGetType
{
    /// <summary>
    /// No member is 0, so an unset field of this type matches none of the names.
    /// </summary>
    StartDate = 1, DearnessLvChara = 2, BirthDayChara = 3, BirthDayUser = 4, ChaostoneRankChara = 5, CardGet = 6,
    EdEp = 7,
}

public enum CLimeMessageCategory { Chara = 1, Class = 2 }

public enum CHonorCategory { Main = 1, Event = 2 }

public enum CHonorFilterCategory { Chara = 1, Class = 2 }

public enum CAlbumCategory { StoryStil = 1, EventStil = 2, Movie = 3, AnotherStill = 4 }

public enum CBgCategory { Bg02 = 1, Bg02Anim = 2 }

public enum CBgTimeFrame { AfterNoon = 1, Evening = 2, Night = 3 }
