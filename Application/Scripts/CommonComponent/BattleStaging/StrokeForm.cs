namespace Pelso.CommonComponent.BattleStaging;

/// <summary>What a blow looks like while it crosses the picture.</summary>
public enum StrokeForm { Claws, Wave, Needle, Glass, Moon, Arrows, Smash, Quake, Bolts, Stars, Rings, Petals, Beam }
