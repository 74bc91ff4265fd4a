namespace Lumo.Engine.Tests.Battles;

/// <summary>Is collected by itself and flies to the counter. Some get lost on the way.</summary>
public class Coin() : EntityBehaviourDefinition("test", "shining")
{
    public override void Init(Entity entity) => entity.Velocity = new Vector3(entity.RNG.Next(-1f, 1f), 6, 0);

    public override void Update(Entity entity)
    {
        if (entity.GetEntityTime() == 30)
            entity.Level.AddEnergyDelayed(entity, 25);
        if (entity.GetEntityTime() == 50 && entity.RNG.Next(0, 4) == 0)
            entity.Remove();
        if (entity.GetEntityTime() == 60)
            entity.Level.RemoveEnergyDelayedEntity(entity);
        if (entity.GetEntityTime() == 75)
            entity.Remove();
    }
}
