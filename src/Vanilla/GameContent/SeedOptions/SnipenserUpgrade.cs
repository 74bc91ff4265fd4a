/*
 * Gives snipenser upgrades their common course: find the first gun the subclass accepts, let the
 * subclass upgrade it, then play the reload sound at the gun.
 */
namespace Lumo.Vanilla.GameContent.SeedOptions;

/// <summary>Makes the first gun better that can still be improved.</summary>
public abstract class SnipenserUpgrade(string nsp, string name) : ConditionalOption(nsp, name)
{
    protected sealed override bool IsValid(LevelEngine level) => FindTarget(level) is not null;

    protected sealed override void Use(LevelEngine level)
    {
        if (FindTarget(level) is not { } snipenser)
            return;
        Upgrade(snipenser);
        snipenser.PlaySound(VanillaSoundID.gunReload);
    }

    protected abstract bool CanUpgrade(Entity snipenser);
    protected abstract void Upgrade(Entity snipenser);

    /// <summary>
    /// The subclass's own test is part of the search, so a gun that is fully upgraded does not hide
    /// a later one.
    /// </summary>
    private Entity? FindTarget(LevelEngine level) =>
        level.FindFirstEntity(entity => entity.IsEntityOf(VanillaContraptionID.snipenser) && CanUpgrade(entity));
}
