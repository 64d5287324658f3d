using System.Text.Json.Serialization;

namespace Tessary.Client.Core.Content.Localization;

[JsonSourceGenerationOptions(RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true)]
[JsonSerializable(typeof(LocalizationAssetBundleManifest))]
[JsonSerializable(typeof(AvailableLocalizationsData))]
internal sealed partial class LocalizationJson : JsonSerializerContext;
