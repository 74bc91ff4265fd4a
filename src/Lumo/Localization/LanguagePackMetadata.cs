using System.Text.Json.Serialization;

namespace Lumo.Localization;

/// <summary>What a language pack says about itself.</summary>
public sealed class LanguagePackMetadata
{
    public string? name { get; set; }
    public string? author { get; set; }
    public string? description { get; set; }
    public int dataVersion { get; set; }

    [JsonIgnore]
    public Sprite? icon { get; set; }
}

/// <summary>The packs that are used, the first of them before all others.</summary>
public sealed class EnabledLanguagePackList
{
    public string[]? enabled { get; set; }
}
