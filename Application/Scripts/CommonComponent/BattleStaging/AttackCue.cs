/*
 * Turns the event names of an attack motion into a small set of requests, and plays the sound if
 * one was asked for.
 */
namespace Pelso.CommonComponent.BattleStaging;

/// <summary>What an event in the motion of an attack asks of the stage.</summary>
public readonly record struct AttackCue(AttackCue.Kind Asks, string Sound = "")
{
    const string SoundPrefix = "se/";

    public enum Kind { None, Sound, Hit01, Explosion, Trial, ZoomIn, ZoomOut, DamageIn, DamageOut }

    /// <summary>
    /// The sound test comes first, and its prefix is cut off: "se/Sound01_A" gives Sound
    /// "Sound01_A". Unknown names, and camera events without a zoom, give None.
    /// </summary>
    public static AttackCue Of(string name) => name switch
    {
        _ when name.Contains(SoundPrefix) => new(Kind.Sound, name.Replace(SoundPrefix, "")),
        "effect/Btleff_Hit_01" => new(Kind.Hit01),
        "effect/Btleff_Exp" => new(Kind.Explosion),
        "effect/Btleff_Trial" => new(Kind.Trial),
        "motion/Damage_In" => new(Kind.DamageIn),
        "motion/Damage_Out" => new(Kind.DamageOut),
        _ when name.Contains("camera/") => new(name.Contains("Zoom_In") ? Kind.ZoomIn : name.Contains("Zoom_Out") ? Kind.ZoomOut : Kind.None),
        _ => new(Kind.None),
    };

    /// <summary>From the common effects, or from the attacker's own.</summary>
    public void PlaySound(CChara attacker)
    {
        // A name with neither mark stays silent. For the second kind the attacker's number is
        // padded, so 12 gives "Sound03_0012_0001".
        if (Sound.Contains("Sound01")) SoundManager.PlaySe01Common(Sound);
        else if (Sound.Contains("Sound03")) SoundManager.PlaySE($"Sound03_{(int)attacker:D4}_0001", Sound);
    }
}
