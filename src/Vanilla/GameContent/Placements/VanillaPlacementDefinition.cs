namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>A placement made of a spawn condition and the ways tried in turn.</summary>
public abstract class VanillaPlacementDefinition : PlacementDefinition
{
    protected VanillaPlacementDefinition(
        string nsp, string name, SpawnCondition spawnCondition, PlaceMethod[] methods, NamespaceID? almanacTag = null)
        : base(nsp, name, spawnCondition)
    {
        foreach (var method in methods)
            AddMethod(method);
        this.SetAlmanacTag(almanacTag);
    }
}
