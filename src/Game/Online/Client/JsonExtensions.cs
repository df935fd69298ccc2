using System.Diagnostics.CodeAnalysis;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Quarn.Online;

/// <summary>Reads JSON that comes from outside, and may be anything.</summary>
public static class JsonExtensions
{
    public sealed class RequiredValueMissingException(string message) : JsonException(message);

    /// <param name="problem">Says where the text is wrong, and quotes none of it.</param>
    public static bool TryParseObject(string text, [NotNullWhen(true)] out JsonObject? parsed, out string problem)
    {
        try
        {
            parsed = JsonNode.Parse(text, documentOptions: new() { AllowDuplicateProperties = false }) as JsonObject;
            problem = parsed is null ? "not an object" : "";
            // Texts are only decoded when they are wanted, and half a surrogate pair would throw then.
            _ = parsed?.ToJsonString();
        }
        catch (InvalidOperationException)
        {
            parsed = null;
            problem = "no valid text";
        }
        catch (JsonException error)
        {
            parsed = null;
            problem = $"not valid in line {error.LineNumber + 1} at byte {error.BytePositionInLine}";
        }
        return parsed is not null;
    }

    extension(JsonObject json)
    {
        /// <summary>Members of records are matched in any case: "giftId" fills GiftId.</summary>
        /// <exception cref="JsonException">The member is missing, or is no <typeparamref name="T"/>.</exception>
        public T? RequiredValue<T>(string key) => json.TryGetPropertyValue(key, out var value)
            ? value.Deserialize<T>(JsonSerializerOptions.Web)
            : throw new RequiredValueMissingException($"Missing key {key}  in token {json.ToJsonString()}");

        public T ValueOr<T>(string key, T otherwise) =>
            json[key] is JsonValue value && value.TryGetValue<T>(out var found) ? found : otherwise;
    }
}
