namespace Lumo.Playthrough.Worth;

/// <summary>Enemies that keep coming, faster and faster, until nobody can hold them.</summary>
/// <param name="Kinds">By their names, one after the other.</param>
public sealed record Siege(params string[] Kinds)
{
    public int[] Lanes { get; init; } = [Garden.LANE];

    /// <summary>Seconds between the first two, and how much shorter the wait gets each time.</summary>
    public float Wait { get; init; } = 8;
    public float Haste { get; init; } = 0.94f;

    /// <summary>Those who are there from the beginning, in every lane, and the column where the first of them stands.</summary>
    public int Crowd { get; init; }
    public int CrowdColumn { get; init; } = 5;
}
