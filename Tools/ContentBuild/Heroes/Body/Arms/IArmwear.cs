namespace Pelso.ContentBuild.Heroes;

/// <summary>What an arm looks like. Each half is painted hanging from its joint at 0,0, with the body on the left.</summary>
interface IArmwear
{
    /// <summary>Lies behind the body and gives the shoulder its line, wherever it stands out.</summary>
    void Rim(SKCanvas c);

    /// <summary>Lies behind both halves and gives a bent elbow its line.</summary>
    void ElbowRim(SKCanvas c);

    bool CoversElbow => true;

    /// <summary>A sleeve that is wide at its end grows no wider when it comes near.</summary>
    bool Flares => false;

    /// <summary>Whether stripes run down the whole arm, over the elbow.</summary>
    bool Striped => false;

    void Stripes(SKCanvas c, int side) { }

    void Upper(SKCanvas c, int side);
    void Lower(SKCanvas c, int side);

    /// <summary>What of a sleeve goes round the wrist.</summary>
    void Cuff(SKCanvas c) { }
}
