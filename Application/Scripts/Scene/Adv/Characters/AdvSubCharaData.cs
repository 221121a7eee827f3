using Pelso.Engine.Drawing;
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
        var data = await Work.Run(() =>
        {
            var faces = Array.ConvertAll(sheet.Faces, face => new AdvSubCharaFaceData(face.FaceId, Array.ConvertAll(face.Pictures, Read)));
            // The others are made ready when it speaks.
            foreach (var face in faces) Pixels.Unpack(face.Sprites[0].Texture);
            return new AdvSubCharaData(faces);
        });
        unload.Register(() =>
        {
            foreach (var sprite in data.Data.SelectMany(static face => face.Sprites)) Pixels.Release(sprite.Texture);
        });
        return data;

        Sprite Read(byte[] picture) =>
            new(path, SKImage.FromEncodedData(picture) ?? throw new InvalidDataException($"{path} holds something that is no picture"));
    }
}
