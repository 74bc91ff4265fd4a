/*
 * Counts 60 updates from Init and then breaks the glass, with animation, sound, a shaking screen
 * and a white flash. The count is kept in a behaviour field and stops at 0, where Update returns
 * early; setting it above 0 again starts another countdown.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.nightmareGlass)]
public class NightmareGlass(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaEffectID.nightmareGlass;
    public static readonly VanillaEntityPropertyMeta<int> PROP_BREAK_TIMEOUT = new("BreakTimeout");

    private const int BREAK_TIME = 60;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetBreakTimeout(entity, BREAK_TIME);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var timeout = GetBreakTimeout(entity);
        if (timeout < 1)
            return;
        SetBreakTimeout(entity, timeout - 1);
        // The value from before the decrement is tested, so the glass breaks on the update that
        // takes the count from 1 to 0.
        if (timeout != 1)
            return;
        entity.TriggerModel("Break");
        entity.PlaySound(VanillaSoundID.glassBreakBig);
        entity.Level.ShakeScreen(10, 0, 15);
        WhiteFlashBuff.AddToEntity(entity, 2);
    }

    public static int GetBreakTimeout(Entity entity) => entity.GetBehaviourField(ID, PROP_BREAK_TIMEOUT);
    public static void SetBreakTimeout(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_BREAK_TIMEOUT, value);
}
