using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <param name="Sprites">the first is the face at rest</param>
public sealed record AdvSubCharaFaceData(int FaceId, Sprite[] Sprites);

/// <summary>The faces of a sub-character, ready to be shown.</summary>
public sealed record AdvSubCharaData(AdvSubCharaFaceData[] Data)
{
    public static async Task<AdvSubCharaData?> Load(string path, CancellationToken loading, CancellationToken unload)
    {
        if (await ResourceManager.Load<AdvFaceSheet>(path, loading, unload) is not { } sheet) return null;
        return await Work.Run(() =>
            new AdvSubCharaData([.. sheet.Faces.Select(face => new AdvSubCharaFaceData(face.FaceId, [.. face.Pictures.Select(Decode)]))]));

        Sprite Decode(byte[] picture)
        {
            using var coded = SKImage.FromEncodedData(picture) ?? throw new InvalidDataException($"{path} holds something that is no picture");
            return new(path, coded.ToRasterImage(true));
        }
    }
}
