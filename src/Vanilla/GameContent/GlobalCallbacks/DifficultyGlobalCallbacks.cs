/*
 * Gives the level the buff that belongs to its difficulty and remembers it in a level property.
 * Both the start of the level and the moment before battle run the same evaluation, which changes
 * nothing if the right buff is already there. Otherwise the old buff goes first and the new one is
 * added and recorded.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Keeps the one buff on the level that its difficulty names.</summary>
[ModGlobalCallbacks]
public class DifficultyGlobalCallbacks : VanillaGlobalCallbacks
{
    [LevelPropertyRegistry("difficulty")]
    public static readonly VanillaLevelPropertyMeta<BuffReference> PROP_DIFFICULTY_BUFF = new("DifficultyBuff");

    public override void Apply(Mod mod)
    {
        mod.AddTrigger(LogicLevelCallbacks.PRE_BATTLE, PreBattleCallback);
        mod.AddTrigger(LevelCallbacks.POST_LEVEL_START, PostLevelStartCallback);
    }

    private void PreBattleCallback(LevelCallbackParams param, CallbackResult result) => EvaluateDifficultyBuff(param.level);
    private void PostLevelStartCallback(LevelCallbackParams param, CallbackResult result) => EvaluateDifficultyBuff(param.level);

    private static void EvaluateDifficultyBuff(LevelEngine level)
    {
        var difficulty = level.Content.GetDifficultyDefinition(level.Difficulty);
        // The puzzle mode has its own buff ID per difficulty. An unknown difficulty gives a null
        // ID here instead of an exception.
        var wanted = level.Content.GetBuffDefinition(level.IsIZombie() ? difficulty?.GetIZombieBuffID() : difficulty?.GetBuffID());
        if (GetDifficultyBuff(level)?.GetBuff(level) is { } current)
        {
            // Makes repeated calls harmless: without this return, the second callback would remove
            // and add the same buff again.
            if (current.Definition == wanted)
                return;
            current.Remove();
        }

        if (wanted is not null)
            SetDifficultyBuff(level, level.GetBuffReference(level.AddBuff(wanted)));
    }

    public static BuffReference? GetDifficultyBuff(LevelEngine level) => level.GetProperty(PROP_DIFFICULTY_BUFF);
    public static void SetDifficultyBuff(LevelEngine level, BuffReference? value) => level.SetProperty(PROP_DIFFICULTY_BUFF, value);
}
