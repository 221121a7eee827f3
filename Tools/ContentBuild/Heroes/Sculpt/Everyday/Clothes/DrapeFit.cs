namespace Pelso.ContentBuild.Heroes;

/// <summary>What cloth does at its hem: it is held by a belt, drawn in by ribbing, or free.</summary>
enum DrapeFit { Free, Gathered, Tucked }
