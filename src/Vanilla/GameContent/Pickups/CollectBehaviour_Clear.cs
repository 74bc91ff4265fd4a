/*
 * Pays the clear money as gem effects, marks the level as cleared, empties the hand and swaps the
 * music for the clear sound. The pickup is stopped but not removed here.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Ends the level: it is won.</summary>
[AutoEntityBehaviourDefinition("pickup_collect_clear")]
public class CollectBehaviour_Clear(string nsp, string name) : CollectBehaviour(nsp, name)
{
    private const int DEFAULT_RERUN_MONEY = 250;
    private const int GEM_TIMEOUT = 20;

    public override void PostCollect(Entity pickup)
    {
        base.PostCollect(pickup);
        var level = pickup.Level;
        pickup.Velocity = Vector3.Zero;
        GemEffect.SpawnGemEffects(level, GetClearMoney(level), pickup.Position, pickup, false, GEM_TIMEOUT);
        level.Clear();
        level.ResetHeldItem();
        level.StopMusic();
        level.PlaySoundIfNotNull(pickup.GetCollectSound());
        level.PlaySound(level.GetClearSound() ?? VanillaSoundID.winMusic);
        pickup.Spawn(VanillaEffectID.starParticles, pickup.Position);
    }

    /// <summary>
    /// A rerun pays its own amount, or 250 if the difficulty gives none. A first run pays puzzle
    /// money when the level drops a trophy and clear money otherwise, or 0 if that is missing.
    /// </summary>
    private static int GetClearMoney(LevelEngine level)
    {
        var difficulty = level.Content.GetDifficultyDefinition(level.Difficulty);
        if (level.IsRerun)
            return difficulty?.GetRerunClearMoney() ?? DEFAULT_RERUN_MONEY;
        return (level.DropsTrophy() ? difficulty?.GetPuzzleMoney() : difficulty?.GetClearMoney()) ?? 0;
    }
}
