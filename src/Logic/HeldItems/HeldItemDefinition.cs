/*
 * Answers questions about a held item and passes its events on by looping over behaviours.
 * AddBehaviour stores identifiers only; CacheContents resolves them into behavioursCache, and the
 * events and queries read that list, so until it has run the definition acts as if it had no
 * behaviours. Events go to the behaviours one after another. Queries either merge the answers,
 * stop at the first fitting one, or hand one shared CallbackResult from behaviour to behaviour.
 */
namespace Lumo.Logic.HeldItems;

/// <summary>A kind of thing that the player can hold. What it does is the sum of its behaviours, asked in their order.</summary>
public class HeldItemDefinition(string nsp, string name) : Definition(nsp, name), ICachedDefinition
{
    private readonly List<NamespaceID> behaviours = [];
    private readonly List<HeldItemBehaviourDefinition> behavioursCache = [];

    /// <summary>Choosing a blueprint puts the item away instead of replacing it.</summary>
    public bool Exclusive { get; set; } = true;

    public override string GetDefinitionType() => LogicDefinitionTypes.HELD_ITEM;

    /// <summary>
    /// Appends to the cache without emptying it, so ClearCaches has to come before a repeated call,
    /// or the same behaviour would be asked twice.
    /// </summary>
    public virtual void CacheContents(IGameContent content)
    {
        foreach (var id in behaviours)
        {
            // An identifier that the content cannot resolve is skipped without an error; the rest
            // keep the order in which they were added.
            if (content.GetHeldItemBehaviourDefinition(id) is { } behaviour)
                behavioursCache.Add(behaviour);
        }
    }

    public virtual void ClearCaches() => behavioursCache.Clear();

    public void AddBehaviour(NamespaceID id) => behaviours.Add(id);
    public IReadOnlyList<HeldItemBehaviourDefinition> GetBehaviours() => behavioursCache;
    /// <summary>
    /// T may also be an interface, as when LogicHeldItemExt.GetSeedPack looks for
    /// IBlueprintHeldItemBehaviour. If several behaviours match, the one added first wins.
    /// </summary>
    public T? GetBehaviour<T>() => behavioursCache.OfType<T>().FirstOrDefault();
    public bool HasBehaviour(LevelEngine level, IHeldItemData data, HeldItemBehaviourDefinition behaviour) => behavioursCache.Contains(behaviour);

    public void Begin(LevelEngine level, IHeldItemData data)
    {
        foreach (var behaviour in behavioursCache)
            behaviour.OnBegin(level, data);
    }

    public void End(LevelEngine level, IHeldItemData data)
    {
        foreach (var behaviour in behavioursCache)
            behaviour.OnEnd(level, data);
    }

    public void Update(LevelEngine level, IHeldItemData data)
    {
        foreach (var behaviour in behavioursCache)
            behaviour.OnUpdate(level, data);
    }

    /// <summary>The kinds of entities that it can point at.</summary>
    public HeldTargetFlag GetHeldTargetMask(LevelEngine level)
    {
        // The behaviours' bits are united: one that answers Plant (1) and one that answers Enemy
        // (2) give 3. Without behaviours the mask stays None.
        var mask = HeldTargetFlag.None;
        foreach (var behaviour in behavioursCache)
            mask |= behaviour.GetHeldTargetMask(level);
        return mask;
    }

    /// <summary>
    /// The question is put as a hover, whatever the pointer is really doing. One behaviour that
    /// agrees is enough, and those after it are not asked.
    /// </summary>
    public bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerData pointer)
    {
        var hover = new PointerInteractionData(pointer, PointerInteraction.Hover);
        foreach (var behaviour in behavioursCache)
        {
            if (behaviour.IsValidFor(target, data, hover))
                return true;
        }

        return false;
    }

    public HeldHighlight GetHighlight(IHeldItemTarget target, IHeldItemData data, PointerData pointer)
    {
        var hover = new PointerInteractionData(pointer, PointerInteraction.Hover);
        foreach (var behaviour in behavioursCache)
        {
            if (!behaviour.IsValidFor(target, data, hover))
                continue;
            // A behaviour that accepts the target but returns mode None does not end the search,
            // so a later one can still supply the highlight.
            var highlight = behaviour.GetHighlight(target, data, hover);
            if (highlight.mode != HeldHighlightMode.None)
                return highlight;
        }

        return HeldHighlight.None;
    }

    /// <summary>
    /// Unlike IsValidFor, this checks with the interaction that really happened, and it does not
    /// stop at the first match: several behaviours can react to one event. Each check comes right
    /// before its own event, so it already sees what earlier behaviours have changed.
    /// </summary>
    public void DoPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        foreach (var behaviour in behavioursCache)
        {
            if (behaviour.IsValidFor(target, data, pointerParams))
                behaviour.OnPointerEvent(target, data, pointerParams);
        }
    }

    public void PostSetModel(LevelEngine level, IHeldItemData data, IModelInterface model)
    {
        foreach (var behaviour in behavioursCache)
            behaviour.OnSetModel(level, data, model);
    }

    /// <summary>The model that follows the pointer.</summary>
    public NamespaceID? GetModelID(LevelEngine level, IHeldItemData data) =>
        Ask(new CallbackResult(), (behaviour, result) => behaviour.GetModelID(level, data, result)).GetValue<NamespaceID>();

    public Vector3 GetModelOffset(LevelEngine level, IHeldItemData data) =>
        Ask(new CallbackResult(), (behaviour, result) => behaviour.GetModelOffset(level, data, result)).GetValue<Vector3>();

    /// <summary>How wide the pointer reaches.</summary>
    public float GetRadius(LevelEngine level, IHeldItemData data) =>
        Ask(new CallbackResult(0f), (behaviour, result) => behaviour.GetRadius(level, data, result)).GetValue<float>();

    /// <summary>
    /// One result object travels through the behaviours in order, so a later one can replace what
    /// an earlier one left there. GetRadius starts it at 0, which remains the answer if no
    /// behaviour sets another value.
    /// </summary>
    private CallbackResult Ask(CallbackResult result, Action<HeldItemBehaviourDefinition, CallbackResult> question)
    {
        foreach (var behaviour in behavioursCache)
        {
            // Tested before the next question, so the behaviour that requests the break still has
            // its answer kept, and only those after it are left out.
            if (result.IsBreakRequested)
                break;
            question(behaviour, result);
        }

        return result;
    }
}
