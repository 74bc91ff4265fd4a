namespace Lumo.Host.Components;

/// <summary>The player's hand.</summary>
public class TestHeldItem(LevelEngine level) : TestComponent(level, "heldItem"), IHeldItemComponent
{
    private readonly HeldItemData data = new(LogicHeldTypes.none);

    public TestModel Model { get; private set; } = new();
    public IHeldItemData Data => data;

    public override void PostAttach(LevelEngine level) => ResetHeldItem();
    public override void Update() => data.GetDefinition(Level)?.Update(Level, data);

    public void SetHeldItem(IHeldItemBuilder builder)
    {
        if (Level.IsHoldingItem() && builder.Priority < data.Priority)
            return;
        if (Take(builder) is { } definition)
            definition.Begin(Level, data);
    }

    public void ResetHeldItem() => Take(new HeldItemBuilder(LogicHeldTypes.none, 0));

    public bool CancelHeldItem()
    {
        if (!Level.IsHoldingItem() || data.CannotCancel())
            return false;
        ResetHeldItem();
        return true;
    }

    public IModelInterface GetHeldItemModelInterface() => Model;

    private HeldItemDefinition? Take(IHeldItemBuilder builder)
    {
        if (Level.Content.GetHeldItemDefinition(builder.Type) is not { } definition)
        {
            Log.LogException(new MissingDefinitionException($"Trying to set a missing held item definition {builder.Type}."));
            return null;
        }
        data.GetDefinition(Level)?.End(Level, data);
        data.Build(builder);
        Model = new();
        definition.PostSetModel(Level, data, Model);
        return definition;
    }
}
