namespace Lumo.Metas;

/// <summary>What a category of the statistics counts for.</summary>
public enum StatCategoryType
{
    Entity = 0,
    Stage = 1,
}
