namespace Lumo.Engine.Collisions;

/// <summary>What a query asks of each target it meets. A struct, so that a query needs no delegate.</summary>
public interface IQuadTreeFilter<in T>
{
    bool Accepts(T target);
}
