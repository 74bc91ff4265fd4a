namespace Lumo.Vanilla.Contraptions;

public static partial class VanillaContraptionExt
{
    public static bool CanEvoke(this Entity contraption) =>
        contraption.Definition.GetBehaviour<IContraptionEvokeBehaviour>()?.CanEvoke(contraption) == true;

    public static void Evoke(this Entity contraption)
    {
        contraption.Spawn(VanillaEffectID.evocationStar, contraption.GetCenter());
        foreach (var behaviour in contraption.Definition.GetBehaviours<IContraptionEvokeBehaviour>())
            behaviour.Evoke(contraption);
        contraption.Level.Triggers.RunCallbackFiltered(
            VanillaLevelCallbacks.POST_CONTRAPTION_EVOKE, new(contraption), contraption.GetDefinitionID());
    }

    public static bool CanTrigger(this Entity contraption) =>
        contraption.Definition.GetBehaviour<ITriggerableContraption>()?.CanTrigger(contraption) == true;

    public static void Trigger(this Entity contraption)
    {
        foreach (var behaviour in contraption.Definition.GetBehaviours<ITriggerableContraption>())
            behaviour.Trigger(contraption);
        contraption.Level.Triggers.RunCallback(VanillaLevelCallbacks.POST_CONTRAPTION_TRIGGER, new(contraption));
    }

    public static bool CanEmptyHandClick(this Entity contraption) =>
        contraption.Definition.GetBehaviour<IEmptyHandClickEntity>()?.CanEmptyHandClick(contraption) == true;

    public static void EmptyHandClick(this Entity contraption)
    {
        foreach (var behaviour in contraption.Definition.GetBehaviours<IEmptyHandClickEntity>())
            behaviour.EmptyHandClick(contraption);
        contraption.Level.Triggers.RunCallback(VanillaLevelCallbacks.POST_CONTRAPTION_EMPTY_HAND_CLICK, new(contraption));
    }

    public static bool IsImitated(this Entity contraption) => contraption.HasBuff<ImitatedBuff>();

    public static bool CanUpgradeToContraption(this Entity contraption, EntityDefinition target) =>
        target.GetUpgradeFromEntity() is { } from && contraption.IsEntityOf(from);

    /// <summary>
    /// Puts another contraption in the place of this one and the extra ones. When the new one is refused, everything stays as it was.
    /// </summary>
    public static Entity? UpgradeToContraption(this Entity contraption, NamespaceID target, params Entity[] extraEntities)
    {
        if (contraption.GetGrid() is not { } grid
            || contraption.Level.Content.GetEntityDefinition(target) is null
            || !grid.PrePlaceEntity(target))
            return null;

        var wasAsleep = contraption.HasBuff<NocturnalBuff>();
        contraption.Remove();
        foreach (var extra in extraEntities)
            extra.Remove();
        if (grid.SpawnAllowedEntity(target) is not { } upgraded)
            return null;
        if (!wasAsleep)
            upgraded.RemoveBuffs<NocturnalBuff>();
        upgraded.DestroyConflictGridEntities();
        return upgraded;
    }

    /// <summary>Makes a damaged contraption as good as new.</summary>
    public static void FirstAid(this Entity contraption)
    {
        contraption.HealEffects(contraption.GetMaxHealth(), contraption);
        contraption.PlaySoundIfNotNull(contraption.GetGrid()?.GetPlaceSound(contraption));
        contraption.Level.Triggers.RunCallbackFiltered(
            VanillaLevelCallbacks.POST_OBSIDIAN_FIRST_AID, new(contraption), contraption.GetDefinitionID());
    }
}
