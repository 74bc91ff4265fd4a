/*
 * Runs one random event when evoked and leaves one random contraption when it dies. OnEvoke picks
 * by weight among the event definitions, runs the choice and shows its name and description as
 * floating text. DeathEffects frees the cells and draws from the unlocked contraptions that
 * CanTurnInto lets through.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Special;

/// <summary>Nobody knows what it will do, or what it will leave behind.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.velmora)]
public class Velmora(string nsp, string name) : ContraptionBehaviour(nsp, name), IDeathEffectsBehaviour
{
    private const string EVENT_TEXT = "<color=#824400>{0}</color>\n{1}";

    protected override void OnEvoke(Entity contraption)
    {
        base.OnEvoke(contraption);
        // One draw from the entity seeds a separate generator, which serves both the choice and
        // the event.
        var rng = new RandomGenerator(contraption.RNG.Next());
        var events = contraption.Level.Content.GetDefinitions<VelmoraEventDefinition>(VelmoraEventDefinition.DEFINITION_TYPE);
        if (events.IsEmpty)
            return;
        var chosen = events.WeightedRandom(static definition => definition.Weight, rng);
        chosen.Run(contraption, rng);

        var localization = Global.Localization;
        var text = localization.GetText(
            EVENT_TEXT,
            localization.GetTextParticular(chosen.EventName, VelmoraEventDisplayNames.CONTEXT_EVENT_NAME),
            localization.GetTextParticular(chosen.EventDescription, VelmoraEventDescriptions.CONTEXT_EVENT_DESCRIPTION));
        var param = contraption.GetSpawnParams();
        param.SetProperty(FloatingText.PROP_TEXT, text);
        contraption.Spawn(VanillaEffectID.floatingText, contraption.GetCenter(), param);
    }

    public void DeathEffects(Entity entity, DeathInfo deathInfo)
    {
        if (entity.GetGrid() is not { } grid)
            return;
        // The cells must be given up before CanTurnInto asks the grid, or the dying entity could
        // block candidates.
        entity.ClearTakenGrids();
        var candidates = Global.Saves.GetUnlockedContraptions().Where(id => CanTurnInto(grid, id)).ToArray();
        // No candidate means that nothing is left behind.
        if (candidates.Length > 0)
            entity.SpawnWithParams(candidates.Random(entity.RNG), entity.Position)?.RemoveBuffs(VanillaBuffID.Contraption.nocturnal);
    }

    /// <summary>
    /// Upgrade blueprints are left out, even if the cell would take them.
    /// </summary>
    private static bool CanTurnInto(LawnGrid grid, NamespaceID id) =>
        Global.Almanac.IsContraptionInAlmanac(id)
        && grid.Level.Content.GetEntityDefinition(id) is { } definition
        && !definition.IsUpgradeBlueprint()
        && grid.CanSpawnEntity(id);
}
