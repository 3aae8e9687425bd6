using System.Text.Json.Serialization;

namespace Ostrelle.Server;

/// <summary>
/// Reads and writes the stored documents with code made at build time: the first login comes right after the start. A document that lacks
/// what every account has is damaged, however well it reads.
/// </summary>
[JsonSourceGenerationOptions(RespectNullableAnnotations = true)]
[JsonSerializable(typeof(Account))]
sealed partial class AccountJson : JsonSerializerContext;
