namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Plants small machines on enemies. Evoked, all of them go off.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.infectenser)]
public class Infectenser(string nsp, string name) : ShortRangeDispenser(nsp, name)
{
    public const int MAX_EXPLOSION_TIMEOUT = 24;

    private static readonly Func<Entity, bool> isInfected = static entity => entity.HasBuff<ParabotBuff>();

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        var armed = false;
        foreach (var host in entity.Level.FindEntities(isInfected))
        {
            foreach (var buff in host.GetBuffs<ParabotBuff>())
            {
                if (buff.GetProperty(ParabotBuff.PROP_FACTION) != entity.GetFaction())
                    continue;
                buff.SetProperty(ParabotBuff.PROP_EXPLODE_TIME, MAX_EXPLOSION_TIMEOUT);
                armed = true;
            }
        }
        if (armed)
            entity.PlaySound(VanillaSoundID.parabotTick);
    }
}
