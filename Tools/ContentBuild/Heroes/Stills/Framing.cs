namespace Pelso.ContentBuild.Heroes;

/// <summary>How a hero is shown on a picture.</summary>
/// <param name="View">units of the figure from one side of the picture to the other; a head is 210 wide</param>
/// <param name="X">where the face is, as a share of the width; y the same</param>
sealed record Framing(string Pose, string Face, float View, float X = .5f, float Y = .5f, int Costume = 1);
