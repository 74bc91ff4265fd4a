/*
 * Tints an entity red through a colour modifier and counts its timeout down by one on each update
 * until the buff removes itself.
 */
namespace Lumo.Logic.Entities;

/// <summary>The red flash of a hit. The dead keep it, but for bosses.</summary>
[AutoBuffDefinition(FrameworksBuffNames.Entity.damageColor)]
public class DamageColorBuff : BuffDefinition
{
    public static readonly PropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    /// <summary>
    /// Counted in updates: 2 becomes 1 on the first and 0 on the second, which removes the buff.
    /// </summary>
    private const int DURATION = 2;

    public DamageColorBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, new Color(1, 0, 0, 0.5f), 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMEOUT, DURATION);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var timeout = buff.GetProperty(PROP_TIMEOUT) - 1;
        buff.SetProperty(PROP_TIMEOUT, timeout);
        // A dead entity that is no boss fails this test, so its timeout runs on below zero and the
        // tint stays.
        if (timeout <= 0 && buff.GetEntity() is not { IsDead: true, Type: not EntityTypes.BOSS })
            buff.Remove();
    }
}
