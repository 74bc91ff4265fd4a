/*
 * Makes the fired zombie fly at a height of 20 from Init on and hides its shadow while it is dead.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>What the cannon fires.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.cannonballZombie)]
public class CannonballZombie(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    private const float FLY_HEIGHT = 20;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        FlyBuff.AddToEntity(entity, FLY_HEIGHT);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        // Written both ways, so a return to life would bring the shadow back.
        entity.SetShadowHidden(entity.IsDead);
    }
}
