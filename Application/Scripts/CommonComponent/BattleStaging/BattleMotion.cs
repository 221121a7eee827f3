namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The motions of a small figure in a fight.</summary>
public static class BattleMotion
{
    public const string Idle = "01_Btlmtn_001_Idol", Dash = "01_Btlmtn_002_Dash", Win = "01_Btlmtn_003_Win", AttackSp = "01_Btlmtn_005_AttackSp",
        Attack = "01_Btlmtn_006_Attack";
    public const string DamageIn = "01_Btlmtn_007_Damage_In", DamageOut = "01_Btlmtn_007_Damage_Out";

    /// <summary>How an enemy takes what pierces it, and what carries it off, in place of the usual damage.</summary>
    public const string Pierced = "pierced", Swept = "swept";

    /// <summary>Appended for the two halves of such a motion: struck, and coming to itself.</summary>
    public const string Arriving = "_In", Passing = "_Out";

    public const string Break = "01_Btlmtn_013_Break", Fallen = "01_Btlmtn_014_Fallen";
    public const string StrikeFalling = "strike_Falling", StrikeRising = "strike_Rising";
    public const string Brace = "brace";

    /// <summary>It crouches, with the weapon low behind it, and stays so.</summary>
    public const string Wound = "wound";

    /// <summary>From there its strength breaks out with a shout, and the weapon goes up.</summary>
    public const string Aloft = "aloft";

    /// <summary>It leans at the enemy, and the weapon reaches far ahead.</summary>
    public const string Loom = "loom";

    /// <summary>As low as it can get, with the weapon drawn back and nearest to us.</summary>
    public const string Brink = "brink";

    /// <summary>Thrown back by that, and after it small behind its arms, or half risen against it.</summary>
    public const string Quail = "quail", Cower = "cower", Dare = "dare";

    /// <summary>All point their weapons at the enemy.</summary>
    public const string Rally = "rally";

    /// <summary>On one knee, with closed eyes at first.</summary>
    public const string Kneel = "kneel";

    /// <summary>Has no strength left, and sees that it was not enough.</summary>
    public const string Spent = "spent";

    /// <summary>With its last strength it raises the weapon against a blow.</summary>
    public const string Guard = "guard";

    /// <summary>On its knee, it takes hold of what is left of its light.</summary>
    public const string Grasp = "grasp";

    /// <summary>An enemy rears up, and strikes whoever thought that it was beaten.</summary>
    public const string Avenge = "avenge";

    /// <summary>An enemy sinks down with empty eyes, and straightens up again after all.</summary>
    public const string Expire = "expire", Revive = "revive";

    /// <summary>After the last blow that was needed, the weapon goes up with a shout.</summary>
    public const string Triumph = "triumph";

    /// <summary>An enemy laughs at whoever lies before it.</summary>
    public const string Mock = "mock";

    /// <summary>Thrown off its feet by the blow that ends the fight, and then with all limbs loose.</summary>
    public const string Felled = "felled";

    /// <summary>The same, but the hand keeps the weapon: this one will fight on.</summary>
    public const string Flung = "flung";

    /// <summary>Lies over another one: hair and cloth fly up.</summary>
    public const string Updraft = "updraft";

    public const string PoseIn = "01_Btlmtn_009_Pose_In", PoseLoop = "01_Btlmtn_009_Pose_Loop", PlainIdle = "02_Resmtn_001_Idol";

    /// <summary>Appended for a figure that looks the other way, as enemies do.</summary>
    public const string Invert = "_Invert";
}
