namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>The base of what one boss does.</summary>
public abstract class BossBehaviour(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    /// <summary>A generator of its own for one kind of decision, so that others do not disturb it.</summary>
    protected static RandomGenerator NewRNG(Entity boss) => new(boss.RNG.Next());
}
