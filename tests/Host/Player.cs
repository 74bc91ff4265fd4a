namespace Lumo.Host;

/// <summary>Presses cards, cells and entities with the left mouse button, or as a test says.</summary>
public sealed class Player(Battle battle)
{
    public static readonly PointerData LEFT_MOUSE = new(MouseButtons.LEFT, PointerTypes.MOUSE);

    public void PressCard(int slot) => Point(new HeldItemTargetBlueprint(battle.Level, slot, false));
    public void PressConveyorCard(int index) => Point(new HeldItemTargetBlueprint(battle.Level, index, true));
    public void PressCell(int column, int lane) => Point(new HeldItemTargetGrid(battle.Level.GetGrid(column, lane)!, Vector2.Zero, Vector3.Zero));
    public void PressEntity(Entity entity) => Point(new HeldItemTargetEntity(entity, Vector2.Zero, Vector3.Zero));
    public void PressLawn(LawnArea area) => Point(new HeldItemTargetLawn(battle.Level, area));

    /// <summary>Picks a card and puts it on a cell.</summary>
    public void Plant(int slot, int column, int lane)
    {
        PressCard(slot);
        PressCell(column, lane);
    }

    /// <summary>Takes a tool and presses somebody with it.</summary>
    public void Use(NamespaceID tool, Entity target)
    {
        battle.Game.Enter();
        battle.Level.SetHeldItem(tool, 0);
        PressEntity(target);
    }

    public void RightClick() => Click(MouseButtons.RIGHT);

    /// <summary>Presses somewhere, which no card and no cell notices.</summary>
    public void Click(int button) => UseMouse(button, Vector2.Zero, PointerPhase.Press);

    public void MoveMouse(Vector2 position) => UseMouse(MouseButtons.LEFT, position, PointerPhase.None);

    public void Point(IHeldItemTarget target, PointerInteraction interaction = PointerInteraction.Down) => Point(target, LEFT_MOUSE, interaction);

    public void Point(IHeldItemTarget target, PointerData pointer, PointerInteraction interaction)
    {
        battle.Game.Enter();
        battle.Level.DoHeldItemPointerEvent(target, new(pointer, interaction));
        battle.Game.ThrowErrors();
    }

    private void UseMouse(int button, Vector2 position, PointerPhase phase)
    {
        battle.Game.Enter();
        battle.Game.RunCallbackFiltered(LogicCallbacks.POST_POINTER_ACTION, new(PointerTypes.MOUSE, button, position, Vector2.Zero, phase), phase);
        battle.Game.ThrowErrors();
    }
}
