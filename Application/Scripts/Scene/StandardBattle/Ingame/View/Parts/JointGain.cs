namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Heroes who gain at almost the same moment gain together.</summary>
sealed class JointGain
{
    const double Together = .1;

    double _begun;

    /// <summary>Whether whoever gains now is the first.</summary>
    public bool Begins()
    {
        if (Clock.UnscaledTime - _begun <= Together) return false;
        _begun = Clock.UnscaledTime;
        return true;
    }
}
