namespace Lumo.Vanilla.HeldItems;

/// <summary>Takes a blueprint from the bar, the belt or the lawn into the hand.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.selectBlueprint)]
public class SelectBlueprintHeldItemBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Pickup;

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) =>
        target is HeldItemTargetBlueprint || (target is HeldItemTargetEntity { Target: var entity } && entity.IsBlueprintPickup());

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton() || !CanSelect(pointerParams))
            return;
        var released = pointerParams.interaction == PointerInteraction.Release;
        var level = target.GetLevel();
        if (target is HeldItemTargetBlueprint slot && slot.GetSeedPack() is { } pack)
        {
            var pick = GetBlueprintPickData(level, pack.WillInstantEvoke(), pack.CanInstantTrigger());
            if (pick.IsEnchanted || !released)
                PickupBlueprint(pack, pick);
        }
        else if (target is HeldItemTargetEntity { Target: var pickup } && BlueprintPickup.GetSeedDefinition(pickup) is { } seed)
        {
            var pick = GetBlueprintPickData(level, seed.WillInstantEvoke(level), seed.IsTriggerActive() && seed.CanInstantTrigger());
            if (pick.IsEnchanted || !released)
                PickupBlueprintPickup(pickup, seed, pick);
        }
    }

    private static bool CanSelect(PointerInteractionData pointer) => pointer.pointer.type switch
    {
        PointerTypes.MOUSE => pointer.interaction == PointerInteraction.Down,
        PointerTypes.KEY => pointer.interaction == PointerInteraction.Key,
        PointerTypes.TOUCH => pointer.interaction is PointerInteraction.Down or PointerInteraction.Release,
        _ => true,
    };

    public static PickData GetBlueprintPickData(LevelEngine level, bool canInstantEvoke, bool canInstantTrigger)
    {
        var holdingTrigger = level.IsHoldingTrigger();
        var swapped = Global.Saves.IsTriggerUnlocked() && Global.Options.IsTriggerSwapped();
        return new PickData
        {
            instantEvoke = canInstantEvoke && level.IsHoldingStarshard(),
            instantTrigger = canInstantTrigger && holdingTrigger,
            triggerValue = canInstantTrigger && (holdingTrigger ^ swapped),
        };
    }

    private static void PickupBlueprint(SeedPack pack, PickData pick)
    {
        var level = pack.Level;
        if (PutsAwayInstead(level, pick))
            return;
        // A second press may come before the next tick, and what the first one did cannot always be done again.
        pack.Definition.Update(pack, 0);
        if (pack.GetPickError() is { } error)
        {
            if (error == LogicBlueprintErrors.notEnoughEnergy)
                level.FlickerEnergy();
            level.PlaySound(VanillaSoundID.buzzer);
            return;
        }

        switch (pack.Definition.GetSeedType())
        {
            case SeedTypes.OPTION:
                if (level.Content.GetSeedOptionDefinition(pack.Definition.GetSeedOptionID()) is not { } option)
                    return;
                option.Use(pack);
                level.AddEnergy(-pack.GetCost());
                break;
            case SeedTypes.ENTITY:
                var (type, index) = pack is ConveyorSeedPack conveyorPack
                    ? (LogicHeldTypes.conveyor, conveyorPack.GetIndex())
                    : (LogicHeldTypes.blueprint, (pack as ClassicSeedPack)?.GetIndex() ?? -1);
                if (Hold(level, type, pick, builder => builder.SetSeedPackIndex(index)))
                    level.PlaySound(VanillaSoundID.pick);
                break;
        }
    }

    private static void PickupBlueprintPickup(Entity pickup, SeedDefinition seed, PickData pick)
    {
        var level = pickup.Level;
        if (PutsAwayInstead(level, pick))
            return;
        switch (seed.GetSeedType())
        {
            case SeedTypes.OPTION:
                level.Content.GetSeedOptionDefinition(seed.GetSeedOptionID())?.Use(level, seed);
                break;
            case SeedTypes.ENTITY:
                if (HoldPickup(pickup, pick))
                    pickup.PlaySound(VanillaSoundID.pick);
                break;
        }
    }

    /// <summary>Takes a blueprint on the lawn into the hand. It stays there until it is planted.</summary>
    public static bool HoldPickup(Entity pickup, PickData pick) =>
        Hold(pickup.Level, VanillaHeldTypes.blueprintPickup, pick, builder => builder.SetEntityID(pickup.ID));

    // With something else in hand the first press only puts that away.
    private static bool PutsAwayInstead(LevelEngine level, PickData pick)
    {
        if (pick.IsEnchanted || !level.IsHoldingExclusiveItem())
            return false;
        HeldItemActions.CancelWithSound(level);
        return true;
    }

    /// <summary>False when the hand did not let go of what it held.</summary>
    private static bool Hold(LevelEngine level, NamespaceID type, PickData pick, Action<IHeldItemBuilder> configure)
    {
        level.SetHeldItem(type, 0, builder =>
        {
            configure(builder);
            builder.SetInstantTrigger(pick.triggerValue);
            builder.SetInstantEvoke(pick.instantEvoke);
        });
        return level.GetHeldItemType() == type;
    }

    /// <summary>What comes with the blueprint, by what was in the hand before.</summary>
    public struct PickData
    {
        public bool instantEvoke;
        public bool instantTrigger;
        public bool triggerValue;

        public readonly bool IsEnchanted => instantEvoke || instantTrigger;
    }
}
