using System.Text.Json;

namespace Quarn.Bramkit;

/// <summary>Writes BundleId as bundle_id. Unlike the framework's snake case, it splits at every capital: o_s_version.</summary>
public sealed class UnderscoreNaming : JsonNamingPolicy
{
    public override string ConvertName(string name) => string.Concat(name.Select(
        (letter, index) => $"{(index > 0 && char.IsUpper(letter) ? "_" : "")}{char.ToLowerInvariant(letter)}"));
}
