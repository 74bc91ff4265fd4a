/*
 * Overrides the faction of its entity and tints it while the buff lasts. SetPermanent fixes the
 * faction once; SetController instead ties it to another entity, whose faction PostUpdate copies
 * in each update until that entity is gone. One of the two has to be called after adding the buff.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Fights for somebody else: for good, or while its charmer lives.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.charm)]
public class CharmBuff : BuffDefinition
{
    public const int MODE_PERMANENT = 0;
    public const int MODE_CONTROLLED = 1;

    public static readonly VanillaBuffPropertyMeta<int> PROP_MODE = new("Mode");
    public static readonly VanillaBuffPropertyMeta<int> PROP_FACTION = new("Faction");
    public static readonly VanillaBuffPropertyMeta<EntityID> PROP_SOURCE = new("Source");

    public CharmBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, new Color(1, 0, 1, 0.5f), 0));
        // Takes its value from PROP_FACTION on the buff, so writing that property is enough to
        // change sides.
        AddModifier(new IntModifier(EngineEntityProps.FACTION, IntegerOperator.Set, PROP_FACTION, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } entity || buff.GetProperty(PROP_MODE) != MODE_CONTROLLED)
            return;
        if (buff.GetProperty(PROP_SOURCE)?.GetEntity(buff.Level) is { } source && source.ExistsAndAlive())
        {
            // Read anew each time, so the charmed entity follows when its controller changes
            // sides.
            buff.SetProperty(PROP_FACTION, source.GetFaction());
            return;
        }

        entity.PlaySound(VanillaSoundID.mindClear);
        buff.Remove();
    }

    public static void SetPermanent(Buff buff, int faction)
    {
        buff.SetProperty(PROP_MODE, MODE_PERMANENT);
        buff.SetProperty(PROP_FACTION, faction);
    }

    public static void SetController(Buff buff, Entity source)
    {
        buff.SetProperty(PROP_MODE, MODE_CONTROLLED);
        // The faction property isn't touched here; PostUpdate fills it in from the source.
        buff.SetProperty(PROP_SOURCE, new EntityID(source));
    }

    /// <summary>Charms another entity in the same way.</summary>
    public static void CloneCharm(Buff buff, Entity target)
    {
        // An existing charm is reused and overwritten, so cloning adds no second one.
        var clone = target.GetFirstBuff<CharmBuff>() ?? target.AddBuff<CharmBuff>();
        clone.SetProperty(PROP_MODE, buff.GetProperty(PROP_MODE));
        clone.SetProperty(PROP_FACTION, buff.GetProperty(PROP_FACTION));
        // A new EntityID is made so that the two buffs don't share one object; a permanent charm
        // may have no source at all.
        clone.SetProperty(PROP_SOURCE, buff.GetProperty(PROP_SOURCE) is { } source ? new EntityID(source.ID) : null);
    }
}
