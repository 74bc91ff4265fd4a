namespace Lumo.Host.SmallGame;

/// <summary>Keeps others off the cell.</summary>
public class TakeCellBehaviour() : EntityBehaviourDefinition(GameSetup.NAMESPACE, "take_cell")
{
    public static readonly NamespaceID LAYER = SmallMod.Get("main");

    public override void Init(Entity entity)
    {
        if (entity.GetGrid() is { } grid)
            entity.TakeGrid(grid, LAYER);
    }
}
