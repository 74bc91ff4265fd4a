namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Kills all of a sort.</summary>
[AutoCommandDefinition(VanillaCommandNames.kill)]
public class Kill(string nsp, string name) : LevelCommand(nsp, name)
{
    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        Func<Entity, bool> isMeant = parameters.FirstOrDefault() switch
        {
            "contraption" => entity => entity.Type == EntityTypes.PLANT,
            "obstacle" => entity => entity.Type == EntityTypes.OBSTACLE,
            "boss" => entity => entity.Type == EntityTypes.BOSS,
            "all" => LogicEntityExt.IsVulnerableEntity,
            _ => entity => entity.Type == EntityTypes.ENEMY,
        };
        foreach (var entity in level.FindEntities(entity => !entity.IsDead && isMeant(entity)))
            entity.Die();
    }
}
