/*
 * Keeps one HeldItemData for the whole level and refills it whenever the hand changes. The
 * behaviour lies in the definition that belongs to the data's type, which is looked up anew for
 * each call. Both taking and resetting go through Take, which ends the old item before the new one
 * is filled in.
 */
namespace Lumo.Logic.Levels.Components;

/// <summary>The player's hand: it always holds something, if only nothing.</summary>
/// <param name="model">What is seen of it.</param>
public sealed class HeldItemComponent(LevelEngine level, IModelInterface model) : LogicLevelComponent(level, componentID), IHeldItemComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "heldItem");

    private readonly HeldItemData info = new(LogicHeldTypes.none);

    /// <summary>Whoever shows it hears what the hand has taken, before that begins to work.</summary>
    public event Action<HeldItemDefinition, IHeldItemData>? OnTaken;

    public IHeldItemData Data => info;

    /// <summary>
    /// Goes through Take, so OnTaken is raised for the empty hand at the start.
    /// </summary>
    public override void PostAttach(LevelEngine level) => ResetHeldItem();
    public override void Update() => GetHeldItemDefinition()?.Update(Level, info);

    public void SetHeldItem(IHeldItemBuilder builder)
    {
        // An equal priority still replaces: against a held item of 5, a builder of 4 is refused
        // and one of 5 is taken. An empty hand takes any priority.
        if (IsHoldingItem() && builder.Priority < info.Priority)
            return;
        // An unknown type is logged and leaves the hand as it was.
        if (Find(builder.Type) is { } definition)
        {
            Take(builder, definition);
            definition.Begin(Level, info);
        }
    }

    public void ResetHeldItem()
    {
        if (Find(LogicHeldTypes.none) is { } definition)
            Take(new HeldItemBuilder(LogicHeldTypes.none, 0), definition);
    }

    /// <summary>
    /// True only if something was held and let go; an item may forbid this through CannotCancel.
    /// </summary>
    public bool CancelHeldItem()
    {
        if (!IsHoldingItem() || info.CannotCancel())
            return false;
        ResetHeldItem();
        return true;
    }

    public IModelInterface GetHeldItemModelInterface() => model;
    public HeldItemDefinition? GetHeldItemDefinition() => Level.Content.GetHeldItemDefinition(info.Type);
    public bool IsHoldingItem() => NamespaceID.IsValid(info.Type) && info.Type != LogicHeldTypes.none;

    private void Take(IHeldItemBuilder builder, HeldItemDefinition definition)
    {
        // Must come before Build, which changes the type by which the old definition is found.
        GetHeldItemDefinition()?.End(Level, info);
        info.Build(builder);
        OnTaken?.Invoke(definition, info);
    }

    private HeldItemDefinition? Find(NamespaceID type)
    {
        var definition = Level.Content.GetHeldItemDefinition(type);
        if (definition is null)
            Log.LogException(new MissingDefinitionException($"Trying to set a missing held item definition {type}."));
        return definition;
    }
}
