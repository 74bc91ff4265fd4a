/*
 * Leads both public ways of using a blueprint, by seed pack or by definition, to one level-wide
 * method. Both are sealed and run the base first.
 */
namespace Lumo.Vanilla.GameContent.SeedOptions;

/// <summary>A blueprint that acts at once on the whole level.</summary>
public abstract class InstantOption(string nsp, string name) : SeedOptionDefinition(nsp, name)
{
    public sealed override void Use(SeedPack seedPack)
    {
        base.Use(seedPack);
        Use(seedPack.Level);
    }

    public sealed override void Use(LevelEngine level, SeedDefinition seedDefinition)
    {
        base.Use(level, seedDefinition);
        Use(level);
    }

    protected abstract void Use(LevelEngine level);
}
