/*
 * Recharges a contraption's blueprint when the contraption takes damage, by the share of its
 * maximum health that the damage makes up. The damage callback looks for a matching pack that is
 * not yet charged, then each copy of the artifact adds its part and glows. PostUpdate puts the
 * glow out again.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter6;

/// <summary>What hurts a contraption recharges its blueprint.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.brokenLock)]
public class BrokenLock : ArtifactDefinition
{
    public static readonly VanillaArtifactPropertyMeta<float> PROP_RECHARGE_MULTIPLIER = new("recharge_multiplier", 1);

    public BrokenLock(string nsp, string name) : base(nsp, name) => AddTrigger(
        VanillaLevelCallbacks.POST_ENTITY_TAKE_DAMAGE, PostContraptionTakeDamageCallback, 0, CallbackFilter.Of(EntityTypes.PLANT));

    public override void PostUpdate(Artifact artifact)
    {
        base.PostUpdate(artifact);
        // Limits the glow to the time between a hit and the next update.
        artifact.SetGlowing(false);
    }

    private void PostContraptionTakeDamageCallback(VanillaLevelCallbacks.PostTakeDamageParams param, CallbackResult result)
    {
        var contraption = param.output.Entity;
        var level = contraption.Level;
        // The search through the seed slots stands last, so it runs only when the other conditions
        // have passed.
        if (!level.HasArtifact(GetID()) || param.output.BodyResult?.HasEffect(VanillaDamageEffects.NO_BROKEN_LOCK) == true || level.IsConveyorMode()
            || FindRechargingPack(contraption) is not { } pack)
            return;
        // Capped at 1, so damage beyond the maximum health counts as one full recharge at most. 50
        // damage out of 200 gives 0.25, which at a multiplier of 1 is a quarter of the pack's
        // maximum.
        var share = Math.Clamp(param.output.GetTotalAmount() / contraption.GetMaxHealth(), 0, 1);
        foreach (var artifact in level.GetCopies(this))
        {
            // The parts add up, so two copies with a multiplier of 1 ask for twice the recharge.
            pack.AddRecharge(share * GetRechargeMultiplier(artifact) * pack.GetMaxRecharge());
            artifact.SetGlowing(true);
        }
    }

    private static SeedPack? FindRechargingPack(Entity contraption)
    {
        // A command block stands for the entity it targets. It and an imitated contraption both
        // match only packs marked as command block, while a plain contraption matches only packs
        // without that mark.
        var isCommandBlock = contraption.IsEntityOf(VanillaContraptionID.commandBlock);
        var id = isCommandBlock ? CommandBlock.GetTargetEntity(contraption) : contraption.GetDefinitionID();
        var isImitated = isCommandBlock || contraption.IsImitated();
        for (var i = 0; i < contraption.Level.GetSeedSlotCount(); i++)
        {
            // Takes the first match in slot order. Charged packs are passed over, so a second pack
            // of the same kind can still gain.
            if (contraption.Level.GetSeedPackAt(i) is { } pack && pack.GetSeedType() == SeedTypes.ENTITY && pack.GetSeedEntityID() == id
                && pack.IsCommandBlock() == isImitated && !pack.IsCharged())
                return pack;
        }

        return null;
    }

    public static float GetRechargeMultiplier(Artifact artifact) => artifact.GetProperty(PROP_RECHARGE_MULTIPLIER);
    public static void SetRechargeMultiplier(Artifact artifact, float value) => artifact.SetProperty(PROP_RECHARGE_MULTIPLIER, value);
}
