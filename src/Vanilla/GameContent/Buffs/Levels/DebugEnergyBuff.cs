/*
 * Adds 9990 energy to the level on each update, so that it hardly runs short.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.debugEnergy)]
public class DebugEnergyBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    private const float ENERGY = 9990;

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.Level.AddEnergy(ENERGY);
    }
}
