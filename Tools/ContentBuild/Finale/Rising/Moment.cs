namespace Pelso.ContentBuild.Finale;

/// <summary>A moment of a film before a fight in which somebody may move in a way of their own.</summary>
enum Moment { Any, Raised, Named, Heaved, Dive, Coiled, Strike, Through, Taking, Suited, Guarding, Glance, Delight }
