namespace Lumo.Logic.Entities;

/// <summary>What the framework knows of bosses.</summary>
[PropertyRegistryRegion("entity")]
public static class LogicBossProps
{
    /// <summary>The boss's health is left out of the progress bar.</summary>
    public static readonly PropertyMeta<bool> DONT_COUNT_BOSS_HP = new("dont_count_boss_hp");

    public static bool DontCountBossHP(this Entity entity) => entity.GetProperty(DONT_COUNT_BOSS_HP);
}
