/*
 * Supplies the generated JSON metadata and the common options with which settings are saved and
 * read.
 */
using System.Text.Encodings.Web;
using System.Text.Json.Serialization;

namespace Pelso.Scene.Dialog.SortFilter;

[JsonSerializable(typeof(FilterSetting)), JsonSerializable(typeof(SortSetting)), JsonSerializable(typeof(SortFilterSettingSaveData))]
sealed partial class SortFilterJson : JsonSerializerContext
{
    public static SortFilterJson Plain { get; } = new(new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true,
    });
}
