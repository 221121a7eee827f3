using MemoryPack;

namespace Pelso.ServerData;

/// <summary>The packed pictures of a character who has no model.</summary>
[MemoryPackable]
public sealed partial record AdvFaceSheet(AdvFaceFrames[] Faces);

/// <param name="Pictures">coded; the first is the face at rest, the others move its mouth</param>
[MemoryPackable]
public sealed partial record AdvFaceFrames(int FaceId, byte[][] Pictures);
