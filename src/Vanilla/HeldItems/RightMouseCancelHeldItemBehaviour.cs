namespace Lumo.Vanilla.HeldItems;

/// <summary>The right mouse button empties the hand.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.rightMouseCancel)]
public class RightMouseCancelHeldItemBehaviour : HeldItemBehaviourDefinition
{
    public RightMouseCancelHeldItemBehaviour(string nsp, string name) : base(nsp, name) =>
        AddTrigger(LogicCallbacks.POST_POINTER_ACTION, PostPointerAction, 0, PointerPhase.Press);

    private void PostPointerAction(LogicCallbacks.PostPointerActionParams param, CallbackResult result)
    {
        if (param.type != PointerTypes.MOUSE || param.button != MouseButtons.RIGHT)
            return;
        if (Global.Level.GetLevel() is { } level && level.IsGameRunning()
            && level.GetHeldItemData() is { } data && data.GetDefinition(level)?.HasBehaviour(level, data, this) == true)
            HeldItemActions.CancelWithSound(level);
    }
}
