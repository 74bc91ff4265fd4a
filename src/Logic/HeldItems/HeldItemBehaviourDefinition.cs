namespace Lumo.Logic.HeldItems;

/// <summary>One thing that held items do. It serves every level at once, so what it remembers is in the data or on the level.</summary>
public abstract class HeldItemBehaviourDefinition(string nsp, string name) : Definition(nsp, name)
{
    public override string GetDefinitionType() => LogicDefinitionTypes.HELD_ITEM_BEHAVIOUR;

    public virtual HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.None;
    public virtual bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) => false;
    public virtual HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) => HeldHighlight.None;
    public virtual void OnBegin(LevelEngine level, IHeldItemData data) { }
    public virtual void OnEnd(LevelEngine level, IHeldItemData data) { }
    public virtual void OnUpdate(LevelEngine level, IHeldItemData data) { }
    public virtual void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams) { }
    public virtual void OnSetModel(LevelEngine level, IHeldItemData data, IModelInterface model) { }
    public virtual void GetModelID(LevelEngine level, IHeldItemData data, CallbackResult result) { }
    public virtual void GetModelOffset(LevelEngine level, IHeldItemData data, CallbackResult result) { }
    public virtual void GetRadius(LevelEngine level, IHeldItemData data, CallbackResult result) { }

    /// <summary>Puts the item away after use, unless the player holds something else by now.</summary>
    protected static void ResetHeldItemIfType(LevelEngine level, NamespaceID? type)
    {
        if (NamespaceID.IsValid(type) && level.GetHeldItemType() == type)
            level.ResetHeldItem();
    }
}
