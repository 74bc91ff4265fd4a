namespace Lumo.Sponsors;

/// <summary>Those who pay for the game, as they were last asked for.</summary>
public sealed class SponsorInfos
{
    /// <summary>In Unix seconds.</summary>
    public long lastUpdateTime;
    public SponsorSaveItem[]? sponsors;
}

public sealed class SponsorSaveItem
{
    public string? name;
    public SponsorPlanSaveItem[]? plans;
}

public sealed class SponsorPlanSaveItem
{
    public int rank;
    public int rankType;
}
