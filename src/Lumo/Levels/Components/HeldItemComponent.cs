/*
 * Holds a single HeldItemData and swaps its contents when the player takes or drops something.
 * SetHeldItem, ResetHeldItem and CancelHeldItem lead to Take, which ends the old item, fills in
 * the new one and updates the screen and the entity colliders. Find supplies the definition and
 * logs an exception when there is none; the hand then stays as it was.
 */
namespace Lumo.Levels.Components;

/// <summary>The player's hand: it always holds something, if only nothing.</summary>
public sealed class HeldItemComponent(LevelEngine level, LevelController controller) : LumoComponent(level, componentID, controller), IHeldItemComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "heldItem");

    private readonly HeldItemData info = new(LogicHeldTypes.none);

    public IHeldItemData Data => info;

    public override void PostAttach(LevelEngine level) => ResetHeldItem();
    public override void Update() => GetHeldItemDefinition()?.Update(Level, info);

    public void SetHeldItem(IHeldItemBuilder builder)
    {
        // Only a lower priority is refused: an equal one replaces the held item, and an empty hand
        // takes any.
        if (IsHoldingItem() && builder.Priority < info.Priority)
            return;
        if (Find(builder.Type) is { } definition)
            Take(builder, definition, true);
    }

    public void ResetHeldItem()
    {
        if (Find(LogicHeldTypes.none) is { } definition)
            Take(new HeldItemBuilder(LogicHeldTypes.none, 0), definition, false);
    }

    /// <summary>
    /// False means that nothing changed, either because the hand was empty or because the item
    /// forbids it.
    /// </summary>
    public bool CancelHeldItem()
    {
        if (!IsHoldingItem() || info.CannotCancel())
            return false;
        ResetHeldItem();
        return true;
    }

    public IModelInterface GetHeldItemModelInterface() => Controller.GetHeldItemModelInterface();
    public HeldItemDefinition? GetHeldItemDefinition() => Level.Content.GetHeldItemDefinition(info.Type);
    public bool IsHoldingItem() => NamespaceID.IsValid(info.Type) && info.Type != LogicHeldTypes.none;

    private void Take(IHeldItemBuilder builder, HeldItemDefinition definition, bool begins)
    {
        // End must come before Build, since both the lookup of the old definition and the call
        // itself use the old contents of info.
        GetHeldItemDefinition()?.End(Level, info);
        info.Build(builder);
        Controller.SetHeldItemUI(info);
        if (begins)
            definition.Begin(Level, info);
        Controller.UpdateEntityHeldTargetColliders(definition.GetHeldTargetMask(Level));
    }

    private HeldItemDefinition? Find(NamespaceID type)
    {
        var definition = Level.Content.GetHeldItemDefinition(type);
        if (definition is null)
            Log.LogException(new MissingDefinitionException($"Trying to set a missing held item definition {type}."));
        return definition;
    }
}
