namespace Lumo.Metas;

/// <summary>What a category of the statistics shows for all its entries together.</summary>
public enum StatOperation
{
    Sum = 0,
    Max = 1,
}
