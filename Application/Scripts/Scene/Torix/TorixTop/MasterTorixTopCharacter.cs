namespace Pelso.Scene.Torix.TorixTop;

/// <summary>One thing that the guide may say.</summary>
public sealed record MasterTorixTopCharacter(int Id, string VoiceId, string Serif, string FaceId, string MotionId);

/// <summary>The line that has been chosen.</summary>
public sealed record TorixTopParameter(string Text, string CueName, string MotionId, string FaceId);
