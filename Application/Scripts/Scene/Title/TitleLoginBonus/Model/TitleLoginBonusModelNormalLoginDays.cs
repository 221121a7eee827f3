namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>Where today lies in the week, from 0, and how far it is to the next reward for the days in all.</summary>
public sealed class TitleLoginBonusModelNormalLoginDays : ModelBase
{
    const int DaysOfWeek = 7;

    public int TotalLoginDays { get; private set; }
    public int NextBonusDay { get; private set; }
    public int NextBonusDayLeft => NextBonusDay - TotalLoginDays;
    public bool IsBonusDay => NextBonusDayLeft == 0;

    public int Today => (TotalLoginDays - 1) % DaysOfWeek;

    /// <summary>Lies outside the week on its last day.</summary>
    public int Tommorrow => Today + 1;
    public int Yesterday => Today - 1;

    public void SetBonusDay(int totalDay, int bonusDay) => (TotalLoginDays, NextBonusDay) = (totalDay, bonusDay);
}
