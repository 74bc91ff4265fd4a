namespace Lumo.Vanilla.GameContent.Carts;

/// <summary>A cat that flies on its rainbow, and in a nightmare is no cat at all.</summary>
[AutoEntityBehaviourDefinition(VanillaCartNames.nyanCat)]
public class NyanCat(string nsp, string name) : CartBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        UpdateNyaightmareToLevel(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetAnimationBool("Running", entity.IsCartTriggered());
    }

    public static void UpdateNyaightmareToLevel(Entity entity)
    {
        var nightmare = Dream.IsNightmare(entity.Level);
        entity.SetModelProperty("Nyaightmare", nightmare);
        entity.SetCartTriggerSound(nightmare ? VanillaSoundID.nyaightmareScream : VanillaSoundID.meow);
    }
}
