/*
 * Draws the cards when the pot is evoked. GetBlueprintsToCopy fills a fixed number of places,
 * leaving null where there is no card; SpawnBlueprintPickups throws out a copy for each card and
 * counts the gaps, and ApplyFatigue makes the player pay for them.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

public partial class DesirePot
{
    private const int ADVICE_TIME = 150;
    private const float PICKUP_SPEED = 3;
    private const float PICKUP_RISE = 7;

    private static SeedPack?[] GetBlueprintsToCopy(LevelEngine level)
    {
        // On a conveyor each pack will do. Otherwise only charged packs count, and empty slots
        // drop out as well.
        SeedPack?[] charged = level.IsConveyorMode()
            ? level.GetAllConveyorSeedPacks()
            : [.. level.GetAllSeedPacks().Where(pack => pack?.IsCharged() == true)];
        // The last two are taken, and the resize fills up with null: a single charged pack gives
        // that pack and one gap.
        var last = charged.TakeLast(EVOCATION_CARD_COUNT).ToArray();
        Array.Resize(ref last, EVOCATION_CARD_COUNT);
        return last;
    }

    private static void SpawnBlueprintPickups(Entity entity, SeedPack?[] cards)
    {
        var missed = 0;
        var pots = 0;
        for (var i = 0; i < cards.Length; i++)
        {
            if (cards[i] is not { } card || !NamespaceID.IsValid(card.GetDefinitionID()))
            {
                missed++;
                continue;
            }
            // Spreads the cards evenly from -3 to 3; with two, the first flies at -3 and the
            // second at 3. The division needs more than one place in the array.
            SpawnPickup(entity, card, -PICKUP_SPEED + i / (float)(cards.Length - 1) * PICKUP_SPEED * 2);
            // A classic pack pays for its copy by starting its recharge from zero.
            if (card is ClassicSeedPack)
            {
                card.SetStartRecharge(false);
                card.SetRecharge(0);
            }
            if (card.GetDefinitionID() == LogicBlueprintID.FromEntity(ID))
                pots++;
        }

        if (missed > 0)
            ApplyFatigue(entity, missed);
        if (pots > 1)
            Global.Saves.UnlockAndSave(VanillaUnlockID.overdraw);
    }

    private static void SpawnPickup(Entity entity, SeedPack card, float speed)
    {
        var param = entity.GetSpawnParams();
        param.SetProperty(VanillaPickupProps.CONTENT_ID, card.GetDefinitionID());
        param.SetProperty(BlueprintPickup.PROP_COMMAND_BLOCK, card.IsCommandBlock());
        entity.Spawn(VanillaPickupID.blueprintPickup, entity.GetCenter(), param)?.Velocity = new Vector3(speed, PICKUP_RISE, 0);
    }

    private static void ApplyFatigue(Entity entity, int missed)
    {
        var level = entity.Level;
        // A conveyor level only shows the advice: no energy is taken and the fatigue doesn't grow.
        if (level.IsConveyorMode())
        {
            level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, VanillaStrings.ADVICE_NO_CARD_DRAWN_CONVEYOR, 0, ADVICE_TIME);
            return;
        }

        var total = 0f;
        for (var i = 0; i < missed; i++)
        {
            // Each miss costs 25 more than the one before. From a fresh start two misses cost 25
            // and 50, and the next one 75.
            var damage = GetFatigueDamage(level) + FATIGUE_INCREAMENT;
            SetFatigueDamage(level, damage);
            level.AddEnergy(-damage);
            total += damage;
        }
        level.ShakeScreen(10, 0, 15);
        // The advice names the sum of this draw, 75 in that case, and not the last step.
        var count = (int)total;
        level.ShowAdvicePlural(
            LogicStrings.CONTEXT_ADVICE, VanillaStrings.ADVICE_NO_CARD_DRAWN, VanillaStrings.ADVICE_NO_CARD_DRAWN, count, 0, ADVICE_TIME, count.ToString());
        entity.PlaySound(VanillaSoundID.fatigue);
    }
}
