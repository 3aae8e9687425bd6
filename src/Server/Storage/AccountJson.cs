using System.Text.Json.Serialization;

namespace Ostrelle.Server;

/// <summary>Reads and writes the stored documents with code made at build time: the first login comes right after the start.</summary>
[JsonSerializable(typeof(Account))]
sealed partial class AccountJson : JsonSerializerContext;
