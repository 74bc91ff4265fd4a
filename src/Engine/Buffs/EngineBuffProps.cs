namespace Lumo.Engine.Buffs;

/// <summary>What the data say about a kind of buff. Nothing in the engine depends on them.</summary>
[PropertyRegistryRegion("buff")]
public static class EngineBuffProps
{
    /// <summary>One of <see cref="BuffClarity"/>.</summary>
    public static readonly PropertyMeta<int> BUFF_LEVEL = new("clarity");
    /// <summary>One of <see cref="BuffPolarity"/>.</summary>
    public static readonly PropertyMeta<int> POLARITY = new("polarity");

    public static int GetClarity(this Buff buff) => buff.GetProperty(BUFF_LEVEL);
    public static int IsPolarity(this Buff buff) => buff.GetProperty(POLARITY);
}
