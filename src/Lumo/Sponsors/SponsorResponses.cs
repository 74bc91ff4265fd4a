using System.Text.Json.Serialization;

namespace Lumo.Sponsors;

/// <summary>An answer of the service.</summary>
public sealed class GenericResp<T>
{
    [JsonPropertyName("ec")] public int ErrorCode { get; set; }
    [JsonPropertyName("em")] public string? Message { get; set; }
    [JsonPropertyName("data")] public T? Result { get; set; }
}

/// <summary>A page of a list.</summary>
public sealed class ItemList<T>
{
    [JsonPropertyName("total_count")] public int TotalCount { get; set; }
    [JsonPropertyName("total_page")] public int TotalPage { get; set; }
    [JsonPropertyName("list")] public T[]? List { get; set; }
}

/// <summary>Somebody who pays. Much more is told of them that the game need not know.</summary>
public sealed class SponsorItem
{
    [JsonPropertyName("sponsor_plans")] public Plan[]? Plans { get; set; }
    [JsonPropertyName("user")] public User? User { get; set; }
}

public sealed class Plan
{
    [JsonPropertyName("plan_id")] public string? PlanID { get; set; }
}

public sealed class User
{
    [JsonPropertyName("name")] public string? Name { get; set; }
}

/// <param name="user_id">Those who are asked for, or nobody for all.</param>
public sealed record SponsorQueryParams(int page, int per_page, string user_id);
